import { type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { KeyboardAwareScrollView } from '#/ui/KeyboardAwareScrollView';
import { PageArea } from '#/ui/PageArea';

/** Lets a page scroll the frame around it. */
export interface PageHandle {
  scrollToTop(): void;
  /** Scrolls until this part is at the top. */
  scrollTo(part: View | null): void;
}

export interface PageFrameProps {
  /** The title above the content in browsers; on phones it is in the navigator's header. */
  title?: string;
  /** The header and the footer are for browsers only. */
  header?: ReactNode;
  footer?: ReactNode;
  /** Keeps the footer at the window's lower edge while the page scrolls. */
  isFooterPinned?: boolean;
  /** The news above the content; phones only. */
  ticker?: ReactNode;
  /** The content is a list that scrolls by itself on phones. In browsers the whole page scrolls. */
  hasOwnScroll?: boolean;
  /** Replaces the content while it is set. The content keeps its state in the meantime. */
  detail?: ReactNode;
  children: ReactNode;
  ref?: Ref<PageHandle>;
}

/** The frame around a page's content. Phones use the navigator's header, and have no footer. */
export function PageFrame({ ticker, hasOwnScroll, detail, children, ref }: PageFrameProps) {
  return (
    <PageArea>
      {ticker}
      <View style={styles.fill}>
        <View aria-hidden={Boolean(detail)} style={styles.fill}>
          {hasOwnScroll ? children : <Scroll ref={detail ? undefined : ref}>{children}</Scroll>}
        </View>
        {/* Covers a list instead of unmounting it, so that it keeps its scroll position. */}
        {detail && (
          <View style={styles.detail}>
            <Scroll ref={ref}>{detail}</Scroll>
          </View>
        )}
      </View>
    </PageArea>
  );
}

/** Scrolls the frame's content, by touch or through `ref`. */
function Scroll({ children, ref }: Pick<PageFrameProps, 'children' | 'ref'>) {
  // The view only scrolls when this value changes, so a repeated scroll adds half a point.
  const [top, setTop] = useState(0);
  const view = useRef<View>(null);
  const scrolled = useRef(0);
  useImperativeHandle(
    ref,
    () => ({
      scrollToTop: () => setTop((y) => (y ? 0 : 0.5)),
      scrollTo: (part) =>
        view.current?.measureInWindow((_x, edge) =>
          part?.measureInWindow((_x, place) => {
            const y = Math.max(0, scrolled.current + place - edge);
            setTop((before) => (before === y ? y + 0.5 : y));
          }),
        ),
    }),
    [],
  );
  return (
    <View ref={view} style={styles.fill}>
      <KeyboardAwareScrollView
        style={styles.fill}
        contentContainerStyle={styles.content}
        contentOffset={{ x: 0, y: top }}
        onScroll={({ nativeEvent }) => {
          scrolled.current = nativeEvent.contentOffset.y;
        }}
      >
        {children}
      </KeyboardAwareScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  detail: { ...StyleSheet.absoluteFill, backgroundColor: 'white' },
  content: { flexGrow: 1 },
});
