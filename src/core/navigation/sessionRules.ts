import { type PageName, pageOf } from './pages';

/** The browser tab's storage holds this entry while the signed-in side shows. */
export const sessionMark = 'signed_in_side';

interface PageLoad {
  /** The store holds a session. */
  isSignedIn: boolean;
  /** This tab showed the signed-in side last. */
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
