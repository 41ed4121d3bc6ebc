import { safeAddress } from '#/core/address';

interface Options {
  /** Tells the opened page in the browser where the customer comes from. */
  keepReferrer?: boolean;
}

/** Opens a page outside the app: in the phone's browser, or in a new tab that knows nothing of this one. */
export function openAddress(address: string, { keepReferrer = false }: Options = {}): void {
  const safe = safeAddress(address);
  if (safe) window.open(safe, '_blank', keepReferrer ? 'noopener' : 'noopener,noreferrer');
}
