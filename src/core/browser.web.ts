import { isMobileBrowser } from './mobileBrowsers';

declare global {
  interface Window {
    safari?: { pushNotification?: object };
  }
}

/** Whether the page shows in a browser on a phone or a tablet. */
export const mobileCheck = (): boolean =>
  isMobileBrowser(navigator.userAgent || navigator.vendor || '');

// No page asks for the next four.

/** Whether the browser is Safari on a desktop. */
export function isSafariBrowser(): boolean {
  return (
    /constructor/i.test(String(window.HTMLElement)) ||
    String(window.safari?.pushNotification) === '[object SafariRemoteNotification]'
  );
}

/** Internet Explorer cannot show the app. */
export const browserSupport = (userAgent: string): boolean =>
  !/msie/i.test(userAgent) && !userAgent.includes('Trident/');

/** The width of the browser's scroll bars in pixels. */
export function getScrollbarWidth(): number {
  const outer = document.createElement('div');
  outer.style.visibility = 'hidden';
  outer.style.overflow = 'scroll';
  const inner = outer.appendChild(document.createElement('div'));
  document.body.appendChild(outer);
  const width = outer.offsetWidth - inner.offsetWidth;
  outer.remove();
  return width;
}

/** The last segment of the page's path. */
export const getURLPathname = (): string => window.location.pathname.split('/').pop() ?? '';
