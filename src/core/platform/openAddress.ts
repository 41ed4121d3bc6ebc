import { Linking } from 'react-native';
import { isContact, safeAddress } from '#/core/address';

interface Options {
  /** In the browser, sends the referrer to the page that opens. */
  keepReferrer?: boolean;
}

/**
 * Opens a page outside the app: in the phone's browser, or in a new tab without access to this one.
 * Also starts an e-mail (`mailto:`) or a call (`tel:`, `telprompt:`).
 */
export function openAddress(address: string, _options: Options = {}): void {
  const safe = isContact(address) ? address : safeAddress(address);
  if (safe) Linking.openURL(safe).catch(() => {});
}
