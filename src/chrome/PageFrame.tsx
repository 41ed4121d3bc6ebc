import { type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { KeyboardAwareScrollView } from '#/ui/KeyboardAwareScrollView';
import { PageArea } from '#/ui/PageArea';

/** What a page can ask of the frame around it. */
export interface PageHandle {
  scrollToTop(): void;
  /** Brings a part of the page to its upper edge. */
  scrollTo(part: View | null): void;
}

export interface PageFrameProps {
  /** The title over the content in the browser; on the phone it stands in the navigator's header. */
  title?: string;
  /** What the browser's page bears at its top and its foot. */
  header?: ReactNode;
  footer?: ReactNode;
  /** The footer stays at the window's lower edge while the page scrolls. */
  isFooterPinned?: boolean;
  /** The news over the content on the phone. */
  ticker?: ReactNode;
  /** The content is a list that scrolls on its own on the phone. In the browser the whole page scrolls. */
  hasOwnScroll?: boolean;
  /** Shows in the place of the content, which is there again as it was left when this has gone. */
  detail?: ReactNode;
  children: ReactNode;
  ref?: Ref<PageHandle>;
}

/** What lies around a page's content. The phone's header is the navigator's; there is no footer. */
export function PageFrame({ ticker, hasOwnScroll, detail, children, ref }: PageFrameProps) {
  return (
    <PageArea>
      {ticker}
      <View style={styles.fill}>
        <View aria-hidden={Boolean(detail)} style={styles.fill}>
          {hasOwnScroll ? children : <Scroll ref={detail ? undefined : ref}>{children}</Scroll>}
        </View>
        {/* A list that is taken away and drawn again would start at its top. */}
        {detail && (
          <View style={styles.detail}>
            <Scroll ref={ref}>{detail}</Scroll>
          </View>
        )}
      </View>
    </PageArea>
  );
}

/** Scrolls what the frame holds, by hand or as the page asks. */
function Scroll({ children, ref }: Pick<PageFrameProps, 'children' | 'ref'>) {
  // It scrolls whenever this value changes, so the top has two values that look the same.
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
