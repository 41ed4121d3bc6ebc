import {
  Activity,
  type ComponentProps,
  type CSSProperties,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { type LayoutChangeEvent, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useMeasure } from '#/core/screen/useMeasure';
import { AppText } from '#/ui/AppText';
import { prefersReducedMotion } from '#/ui/motion';
import { PageMeta } from '#/ui/PageMeta';
import { PageTitle } from '#/ui/PageTitle';
import { stickyFooterStyle, stickyHeaderStyle } from '#/ui/styles/stickyStyles';
import type { PageFrameProps } from './PageFrame';

const scrolling = () => (prefersReducedMotion() ? 'auto' : 'smooth');

/**
 * Names the frame after the page while it has the focus, so that screen readers announce the title
 * first. A permanent name would be repeated again and again.
 */
const titleOnFocus: Pick<ComponentProps<'div'>, 'onFocus' | 'onBlur'> = {
  onFocus: ({ target, currentTarget }) => {
    if (target === currentTarget) currentTarget.setAttribute('aria-label', document.title);
  },
  onBlur: ({ currentTarget }) => currentTarget.removeAttribute('aria-label'),
};

const heightOf = ({ nativeEvent }: LayoutChangeEvent) => nativeEvent.layout.height;

/** The whole page scrolls. The header stays in view, and so does a pinned footer. */
export function PageFrame({
  title,
  header,
  footer,
  isFooterPinned,
  detail,
  children,
  ref,
}: PageFrameProps) {
  const page = useRef<HTMLDivElement>(null);
  const content = useRef<View>(null);
  const [headerHeight, setHeaderHeight] = useState(0);
  const [footerHeight, setFooterHeight] = useState(0);
  const measure = useMeasure();
  // In a low or zoomed window, pinned bars would leave hardly any room for the content.
  const isLow = useWindowDimensions().height <= LOW_WINDOW;

  useImperativeHandle(ref, () => ({
    scrollToTop: () => page.current?.scrollTo({ top: 0, behavior: scrolling() }),
    scrollTo: (part: unknown) => {
      if (part instanceof HTMLElement) part.scrollIntoView({ behavior: scrolling() });
    },
  }));

  const hasDetail = Boolean(detail);
  const scrolled = useRef(0);
  /** The scroll position and the focused element from before the detail was shown. */
  const left = useRef<{ top: number; focused: Element | null }>(undefined);
  useLayoutEffect(() => {
    if (hasDetail) {
      left.current = { top: scrolled.current, focused: document.activeElement };
      content.current?.focus();
      page.current?.scrollTo({ top: 0 });
    } else if (left.current) {
      const { top, focused } = left.current;
      page.current?.scrollTo({ top });
      if (focused instanceof HTMLElement) focused.focus({ preventScroll: true });
    }
  }, [hasDetail]);

  useLayoutEffect(() => {
    // Lets keys scroll the new page at once, and screen readers start at its top.
    if (document.activeElement === document.body) page.current?.focus({ preventScroll: true });
  }, []);

  // Keeps controls that get the focus by keyboard from being hidden behind the header or footer.
  const scrollPadding = {
    scrollPaddingTop: isLow ? 0 : headerHeight,
    scrollPaddingBottom: isFooterPinned && !isLow ? footerHeight : 0,
  };
  return (
    <div
      ref={page}
      role="group"
      tabIndex={-1}
      {...titleOnFocus}
      style={{ ...pageStyle, ...scrollPadding }}
      onScroll={({ currentTarget }) => {
        if (!hasDetail) scrolled.current = currentTarget.scrollTop;
      }}
    >
      <PageMeta title={title} />
      <SkipLink onPress={() => content.current?.focus()} />
      <View
        role="banner"
        style={!isLow && stickyHeaderStyle()}
        onLayout={(event) => setHeaderHeight(heightOf(event))}
      >
        {header}
      </View>
      <View ref={content} role="main" tabIndex={-1} style={styles.content}>
        {title && <PageTitle title={title} measure={measure} />}
        <Activity mode={hasDetail ? 'hidden' : 'visible'}>{children}</Activity>
        {detail}
      </View>
      <View
        role="contentinfo"
        style={isFooterPinned && !isLow && stickyFooterStyle()}
        onLayout={(event) => setFooterHeight(heightOf(event))}
      >
        {footer}
      </View>
    </div>
  );
}

/** Lets keyboard users skip the header. It is only visible while it has the focus. */
function SkipLink({ onPress }: { onPress: () => void }) {
  const [isShown, setShown] = useState(false);
  return (
    <a
      href="#content"
      style={{ ...skipLinkStyle, ...(!isShown && hidden) }}
      onFocus={() => setShown(true)}
      onBlur={() => setShown(false)}
      onClick={(event) => {
        event.preventDefault();
        onPress();
      }}
    >
      <AppText>Skip to content</AppText>
    </a>
  );
}

const skipLinkStyle: CSSProperties = {
  position: 'absolute',
  top: 8,
  left: 8,
  zIndex: 10 ** 9,
  padding: '8px 16px',
  backgroundColor: 'white',
};

const hidden: CSSProperties = { opacity: 0, pointerEvents: 'none' };

const LOW_WINDOW = 450;

const pageStyle: CSSProperties = {
  // Menus position themselves by the positioned ancestors of their field and their scroll offsets.
  position: 'relative',
  display: 'flex',
  flexDirection: 'column',
  flex: '1 1 0',
  minHeight: 0,
  overflowX: 'hidden',
  overflowY: 'auto',
  outline: 'none',
  backgroundColor: 'white',
};

const styles = StyleSheet.create({
  // A width alone wouldn't remove the browser's own focus ring.
  content: { flexGrow: 1, outlineStyle: 'solid', outlineWidth: 0 },
});
