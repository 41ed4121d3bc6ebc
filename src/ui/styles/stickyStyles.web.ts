/**
 * Builds the styles that pin headers and footers, reading the browser's vendor at each call.
 */
const sticky = () => ({
  position: navigator.vendor === 'Apple Computer, Inc.' ? '-webkit-sticky' : 'sticky',
  width: '100%',
  zIndex: 999999999,
});

export const stickyHeaderStyle = () => ({ ...sticky(), top: '0px' });

export const stickyFooterStyle = () => ({ ...sticky(), bottom: '0px' });
