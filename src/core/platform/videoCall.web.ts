import { safeAddress } from '#/core/address';
import type { prepareVideoCall as prepareOnPhone } from './videoCall';

export const NO_VIDEO_CALL =
  'The video identification cannot be opened. If your browser has blocked a new window, please allow it and try again.';

/** Browsers open a window only during a press, when the address is not known yet. */
export const prepareVideoCall: typeof prepareOnPhone = () => {
  const opened = window.open('', '_blank');
  if (!opened) return undefined;
  opened.opener = null;
  opened.document.title = 'Tarvelo';
  opened.document.body.textContent = 'The video identification opens here in a moment…';
  return {
    wayTo({ redirect_url: address = '' }) {
      const safe = safeAddress(address);
      return safe && !opened.closed ? async () => opened.location.replace(safe) : undefined;
    },
    cancel: () => opened.close(),
  };
};
