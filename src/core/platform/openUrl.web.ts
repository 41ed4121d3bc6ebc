import { isContactUrl, safeUrl } from '#/core/url';

interface Options {
  /** In the browser, sends the referrer to the page that opens. */
  keepReferrer?: boolean;
}

/**
 * Opens a page outside the app: in the phone's browser, or in a new tab without access to this one.
 * Also starts an email (`mailto:`) or a call (`tel:`, `telprompt:`).
 */
export function openUrl(address: string, { keepReferrer = false }: Options = {}): void {
  if (isContactUrl(address)) {
    window.location.assign(address);
    return;
  }
  const safe = safeUrl(address);
  if (safe) window.open(safe, '_blank', keepReferrer ? 'noopener' : 'noopener,noreferrer');
}
