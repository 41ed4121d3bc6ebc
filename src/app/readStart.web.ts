import { getSession } from '#/core/platform/sessionStorage';
import { isSessionFresh } from '#/core/session';
import { forgetTab } from '#/core/store/clearStorage';
import { getAuthToken, getPrefData, isSet, readAccountType } from '#/core/store/deviceStore';
import { StorageKey } from '#/core/store/storageKeys';
import { isSessionKept, markOf, sessionMark } from '#/core/navigation/sessionRules';
import type { Start } from '#/core/navigation/start';
import { pageAt } from '#/core/navigation/webPaths';
import { findPayment } from '#/payment/payments';

/** Reads how the app starts. Call it before the first page shows, which may clear the store. */
export async function readStart(): Promise<Start> {
  const mark = getSession(sessionMark);
  const isMarked = mark === markOf(await getAuthToken());
  // The tab's data belongs to a session that has ended elsewhere. A visitor's tab has no mark.
  if (mark && !isMarked) void forgetTab();
  const isFresh = isSessionFresh();
  const hasHandOff = isFresh && isSet(await getPrefData(StorageKey.YODLEE_INFO));
  const isKept = isSessionKept({
    isSignedIn: isFresh && isSet(await getPrefData(StorageKey.SIGNIN_OTP_VERIFIED)),
    isMarked,
    hasHandOff,
    isPaying: (await findPayment()) !== undefined,
    page: pageAt(window.location.pathname),
  });
  const accountType = isKept
    ? await getPrefData(StorageKey.ACCOUNT_TYPE)
    : (await getPrefData(StorageKey.SIGN_UP))?.values.account_type;
  return {
    endsSession: !isKept && !hasHandOff,
    isSessionKept: isKept,
    wasIdle: isMarked && !isFresh,
    hasSignUpCode: isSet(await getPrefData(StorageKey.SIGNUP_OTP_VERIFIED)),
    isBusiness: readAccountType(accountType) === 'BUSINESS',
    location: await getPrefData(StorageKey.USER_LOCATION),
  };
}
