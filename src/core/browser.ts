// Phone apps don't run in a browser; the real checks are in `browser.web.ts`.

export const mobileCheck = (): boolean => false;

// The next four are unused.

export const isSafariBrowser = (): boolean | undefined => undefined;

export const browserSupport = (_userAgent: string): boolean => true;

export const getScrollbarWidth = (): number | undefined => undefined;

export const getURLPathname = (): string | undefined => undefined;
