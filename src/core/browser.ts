// The phone has no browser; `browser.web.ts` answers for the web app.

export const mobileCheck = (): boolean => false;

// No page asks for the next four.

export const isSafariBrowser = (): boolean | undefined => undefined;

export const browserSupport = (_userAgent: string): boolean => true;

export const getScrollbarWidth = (): number | undefined => undefined;

export const getURLPathname = (): string | undefined => undefined;
