import { toBase64 } from '#/core/base64';
import { sha256, utf8ToBytes } from '#/core/cipherLibraries';
import { type PageName, pageOf } from './pages';

/** The session-storage key for the mark of a tab's session, set while the signed-in side shows. */
export const sessionMark = 'signed_in_side';

/** Identifies a session without revealing its token. */
export const markOf = (authToken = '') => toBase64(sha256(utf8ToBytes(authToken)));

interface PageLoad {
  /** The store holds a session that was used within the idle limit. */
  isSignedIn: boolean;
  /** This tab last showed the signed-in side, in that session. */
  isMarked: boolean;
  /** An account-verification partner is about to send the customer back. */
  hasHandOff: boolean;
  /** A bank is about to send the customer back, possibly in another tab. */
  isPaying: boolean;
  page?: PageName;
}

export const needsSignIn = (page: PageName) =>
  pageOf(page).side === 'signedIn' || pageOf(page).needs === 'signIn';

/** Whether a page load continues the stored session. If not, it ends, except during a hand-off. */
export function isSessionKept({ isSignedIn, isMarked, hasHandOff, isPaying, page }: PageLoad) {
  if (!isSignedIn) return false;
  const isPaymentResult = page === 'ThankYouPage' || page === 'TrustlyFailure';
  return (
    isMarked ||
    (hasHandOff && page !== undefined && needsSignIn(page)) ||
    (isPaying && isPaymentResult)
  );
}
