import { Linking } from 'react-native';
import { isContact, safeAddress } from '#/core/address';

interface Options {
  /** Tells the opened page in the browser where the customer comes from. */
  keepReferrer?: boolean;
}

/**
 * Opens a page outside the app: in the phone's browser, or in a new tab that knows nothing of this one.
 * Also begins a letter (`mailto:`) or a call (`tel:`, `telprompt:`).
 */
export function openAddress(address: string, _options: Options = {}): void {
  const safe = isContact(address) ? address : safeAddress(address);
  if (safe) Linking.openURL(safe).catch(() => {});
}
