import { type CSSProperties, useImperativeHandle, useLayoutEffect, useRef, useState } from 'react';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { useMeasure } from '#/core/screen/useMeasure';
import { PageTitle } from '#/ui/PageTitle';
import { stickyFooterStyle, stickyHeaderStyle } from '#/ui/styles/stickyStyles';
import type { PageFrameProps } from './PageFrame';

const heightOf = ({ nativeEvent }: LayoutChangeEvent) => nativeEvent.layout.height;

/** The whole page scrolls, with its header and, where it is pinned, its footer in sight. */
export function PageFrame({
  title,
  header,
  footer,
  isFooterPinned,
  children,
  ref,
}: PageFrameProps) {
  const page = useRef<HTMLDivElement>(null);
  const [headerHeight, setHeaderHeight] = useState(0);
  const [footerHeight, setFooterHeight] = useState(0);
  const measure = useMeasure();

  useImperativeHandle(ref, () => ({
    scrollToTop: () => page.current?.scrollTo({ top: 0, behavior: 'smooth' }),
    scrollTo: (part: unknown) => {
      if (part instanceof HTMLElement) part.scrollIntoView({ behavior: 'smooth' });
    },
  }));

  useLayoutEffect(() => {
    // Keys scroll the new page at once, and a screen reader starts at its top.
    if (document.activeElement === document.body) page.current?.focus({ preventScroll: true });
  }, []);

  // A control that the keyboard reaches comes to lie between the two bars, not behind one.
  const scrollPadding = {
    scrollPaddingTop: headerHeight,
    scrollPaddingBottom: isFooterPinned ? footerHeight : 0,
  };
  return (
    <div ref={page} tabIndex={-1} style={{ ...pageStyle, ...scrollPadding }}>
      <View
        role="banner"
        style={stickyHeaderStyle()}
        onLayout={(event) => setHeaderHeight(heightOf(event))}
      >
        {header}
      </View>
      <View role="main" style={styles.content}>
        {title && <PageTitle title={title} measure={measure} />}
        {children}
      </View>
      <View
        role="contentinfo"
        style={isFooterPinned && stickyFooterStyle()}
        onLayout={(event) => setFooterHeight(heightOf(event))}
      >
        {footer}
      </View>
    </div>
  );
}

const pageStyle: CSSProperties = {
  // Menus find their field by the boxes that it is positioned in, and by how far these are scrolled.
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

const styles = StyleSheet.create({ content: { flexGrow: 1 } });
