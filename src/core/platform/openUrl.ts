import { Linking } from 'react-native';
import { isContactUrl, safeUrl } from '#/core/url';

interface Options {
  /** In the browser, sends the referrer to the page that opens. */
  keepReferrer?: boolean;
}

/**
 * Opens a page outside the app: in the phone's browser, or in a new tab without access to this one.
 * Also starts an email (`mailto:`) or a call (`tel:`, `telprompt:`).
 */
export function openUrl(address: string, _options: Options = {}): void {
  const safe = isContactUrl(address) ? address : safeUrl(address);
  if (safe) Linking.openURL(safe).catch(() => {});
}
