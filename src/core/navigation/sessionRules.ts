import { toBase64 } from '#/core/base64';
import { sha256, utf8ToBytes } from '#/core/cipherLibraries';
import { type PageName, pageOf } from './pages';

/** The browser tab's storage holds the mark of its session here while the signed-in side shows. */
export const sessionMark = 'signed_in_side';

/** Tells a session from others without giving its token away. */
export const markOf = (authToken = '') => toBase64(sha256(utf8ToBytes(authToken)));

interface PageLoad {
  /** The store holds a session, and it was used within the idle minutes. */
  isSignedIn: boolean;
  /** This tab showed the signed-in side last, in that session. */
  isMarked: boolean;
  /** An account-verification partner is about to send the customer back. */
  hasHandOff: boolean;
  /** A bank is about to send the customer back, perhaps in another tab. */
  isPaying: boolean;
  page?: PageName;
}

export const needsSignIn = (page: PageName) =>
  pageOf(page).side === 'signedIn' || pageOf(page).needs === 'signIn';

/** Whether loading the web app's page continues the stored session; otherwise the session ends. */
export function isSessionKept({ isSignedIn, isMarked, hasHandOff, isPaying, page }: PageLoad) {
  if (!isSignedIn) return false;
  const isPaymentResult = page === 'ThankYouPage' || page === 'TrustlyFailure';
  return (
    isMarked ||
    (hasHandOff && page !== undefined && needsSignIn(page)) ||
    (isPaying && isPaymentResult)
  );
}
