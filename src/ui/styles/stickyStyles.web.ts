const sticky = () => ({
  position: navigator.vendor === 'Apple Computer, Inc.' ? '-webkit-sticky' : 'sticky',
  width: '100%',
  zIndex: 999999999,
});

/** Keeps a page's header at the top of the window while the page scrolls. */
export const stickyHeaderStyle = () => ({ ...sticky(), top: '0px' });

/** Keeps a page's footer at the bottom of the window. */
export const stickyFooterStyle = () => ({ ...sticky(), bottom: '0px' });
