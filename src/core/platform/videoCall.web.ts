/*
 * Opens an empty window during the press and sends it to the identification page once the address
 * is known. Call `prepareVideoCall` before awaiting anything; afterwards, either run the function
 * from `wayTo` or call `cancel`, which closes the window.
 */
import { safeUrl } from '#/core/url';
import { Refusal } from '#/core/screen/failures';
import type { prepareVideoCall as prepareOnPhone } from './videoCall';

export const NO_VIDEO_CALL =
  'We could not open the video identification. If your browser blocked the new window, please allow it and try again.';

const WINDOW_CLOSED = 'The video identification window was closed. Please log in and start again.';

/** Browsers open a window only during a press, when its address is not known yet. */
export const prepareVideoCall: typeof prepareOnPhone = () => {
  const opened = window.open('', '_blank');
  if (!opened) return undefined;
  // Passing `noopener` to `window.open` would return null instead of the window that is needed
  // later.
  opened.opener = null;
  opened.document.title = 'Tarvelo';
  opened.document.body.textContent = 'Your video identification will open here in a moment…';
  return {
    wayTo({ redirect_url: address = '' }) {
      const safe = safeUrl(address);
      if (!safe || opened.closed) return undefined;
      return async () => {
        // The customer may have closed the window since `wayTo` checked it.
        if (opened.closed) throw new Refusal(WINDOW_CLOSED);
        opened.location.replace(safe);
      };
    },
    cancel: () => opened.close(),
  };
};
