import { isMobileBrowser } from './mobileBrowsers';

declare global {
  interface Window {
    safari?: { pushNotification?: object };
  }
}

/** Whether this is a browser on a phone or a tablet. */
export const mobileCheck = (): boolean =>
  isMobileBrowser(navigator.userAgent || navigator.vendor || '');

// The next four are unused.

/** Whether this is Safari on a desktop. */
export function isSafariBrowser(): boolean {
  return (
    /constructor/i.test(String(window.HTMLElement)) ||
    String(window.safari?.pushNotification) === '[object SafariRemoteNotification]'
  );
}

/** Internet Explorer can't run the app. */
export const browserSupport = (userAgent: string): boolean =>
  !/msie/i.test(userAgent) && !userAgent.includes('Trident/');

/** In pixels; 0 for overlay scroll bars. */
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

/** Returns only the last segment of the path. */
export const getURLPathname = (): string => window.location.pathname.split('/').pop() ?? '';
