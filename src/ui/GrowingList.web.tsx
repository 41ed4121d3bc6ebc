import { useEffect, useEffectEvent, useRef, useState, type ReactNode } from 'react';
import { View } from 'react-native';
import { useGrowingRows, type GrowingListProps } from './growingRows';

/** So many rows are drawn, or left out, together. */
const GROUP = 10;

/** Rows that follow one another as the page is scrolled, of which only those near the window are drawn. */
export function GrowingList<Row>(props: GrowingListProps<Row>) {
  const { rows, renderRow, keyOf, header, footer, empty, style } = props;
  const { shown, grow } = useGrowingRows(props);
  const groups = Array.from(
    { length: Math.ceil(shown.length / GROUP) },
    (_, place) => place * GROUP,
  );
  return (
    <View style={style}>
      {header}
      {rows.length === 0 && empty}
      <View role={rows.length ? 'list' : undefined}>
        {groups.map((start) => (
          <Group key={start}>
            {() =>
              shown.slice(start, start + GROUP).map((row, place) => (
                <div
                  key={keyOf?.(row, start + place) ?? place}
                  role="listitem"
                  aria-setsize={rows.length}
                  aria-posinset={start + place + 1}
                >
                  {renderRow(row, start + place)}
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

/** Draws its rows while they are near the window, and keeps their place while they are not. */
function Group({ children }: { children: () => ReactNode }) {
  const box = useRef<HTMLDivElement>(null);
  const [heldHeight, holdHeight] = useState<number>();
  useEffect(() => {
    const element = box.current;
    if (!element) return;
    return watch(element, '150% 0px', (isNear) => {
      // The keyboard would be lost with the row that it is in.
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

/** Stands behind the last row, anew after each growth: it may still be near then. */
function End({ onNear }: { onNear: () => void }) {
  const box = useRef<HTMLDivElement>(null);
  const tell = useEffectEvent(onNear);
  useEffect(() => {
    if (box.current) return watch(box.current, '0px 0px 70%', (isNear) => isNear && tell());
  }, []);
  return <div ref={box} />;
}

/** Tells when an element comes near the visible part of what it scrolls in, and when it leaves. */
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
