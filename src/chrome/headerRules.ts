/** The layout of a header with this width in points. */
export function layoutOf(width: number): 'mobile' | 'tablet' | 'desktop' {
  if (width < 768) return 'mobile';
  return width < 992 ? 'tablet' : 'desktop';
}

export const wideLogo = (window: { width: number; height: number }) => ({
  width: window.width * 0.18,
  height: window.height > 1024 ? 80 : window.height * 0.12,
});

/** The size of the logo in the header for visitors. */
export function landingLogo(width: number, window: { width: number; height: number }) {
  if (width < 768) return { width: window.width * 0.4, height: 40 };
  return width < 992 ? { width: 140, height: 38 } : wideLogo(window);
}
