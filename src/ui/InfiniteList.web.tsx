import { useEffect, useEffectEvent, useRef, useState, type ReactNode } from 'react';
import { View } from 'react-native';
import { useInfiniteRows, type InfiniteListProps } from './infiniteRows';

/** How many rows are mounted and unmounted together. */
const GROUP = 10;

export function InfiniteList<Row>(props: InfiniteListProps<Row>) {
  const { rows, renderRow, keyOf, header, footer, empty, style } = props;
  const { shown, grow } = useInfiniteRows(props);
  const groups = Array.from(
    { length: Math.ceil(shown.length / GROUP) },
    (_, index) => index * GROUP,
  );
  return (
    <View style={style}>
      {header}
      {rows.length === 0 && empty}
      <View role={rows.length ? 'list' : undefined}>
        {groups.map((start) => (
          <Group key={start}>
            {() =>
              shown.slice(start, start + GROUP).map((row, index) => (
                <div
                  key={keyOf?.(row, start + index) ?? index}
                  role="listitem"
                  aria-setsize={rows.length}
                  aria-posinset={start + index + 1}
                >
                  {renderRow(row, start + index)}
                </div>
              ))
            }
          </Group>
        ))}
      </View>
      <End key={shown.length} onNear={grow} />
      {footer}
    </View>
  );
}

/** Renders its rows while they are near the window, and otherwise reserves their height. */
function Group({ children }: { children: () => ReactNode }) {
  const box = useRef<HTMLDivElement>(null);
  const [heldHeight, holdHeight] = useState<number>();
  useEffect(() => {
    const element = box.current;
    if (!element) return;
    return watch(element, '150% 0px', (isNear) => {
      // Unmounting the row with the focus would lose the focus.
      const isNeeded = isNear || element.contains(document.activeElement);
      holdHeight(isNeeded ? undefined : element.offsetHeight);
    });
  }, []);
  return (
    <div ref={box} style={{ height: heldHeight }}>
      {heldHeight === undefined && children()}
    </div>
  );
}

/** Marks the end of the rows. Remounted after each growth, as it may still be near the window. */
function End({ onNear }: { onNear: () => void }) {
  const box = useRef<HTMLDivElement>(null);
  const tell = useEffectEvent(onNear);
  useEffect(() => {
    if (box.current) return watch(box.current, '0px 0px 70%', (isNear) => isNear && tell());
  }, []);
  return <div ref={box} />;
}

/** Reports when an element comes near the visible part of its scroll container, or leaves it. */
function watch(element: Element, margin: string, onChange: (isNear: boolean) => void) {
  let root = element.parentElement;
  while (root && !/auto|scroll/.test(getComputedStyle(root).overflowY)) root = root.parentElement;
  const observer = new IntersectionObserver(
    (entries) => onChange(entries.at(-1)?.isIntersecting ?? false),
    { root, rootMargin: margin },
  );
  observer.observe(element);
  return () => observer.disconnect();
}
