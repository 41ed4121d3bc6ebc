import { getPrefData, type ServiceId } from '#/core/store/deviceStore';
import { StorageKey } from '#/core/store/storageKeys';
import { callLogout } from '#/core/transport/callLogout';

/** What the sign-out request says of the session that it ends. */
export interface StoredSession {
  custId?: ServiceId;
  countryId?: ServiceId;
  loginId?: string;
  userId?: string;
  authToken?: string;
}

/** The session that the store holds, or nothing when nobody is signed in. */
export async function readSession(): Promise<StoredSession | undefined> {
  if (!(await getPrefData(StorageKey.SIGNIN_OTP_VERIFIED))) return undefined;
  return {
    custId: await getPrefData(StorageKey.CUST_ID),
    countryId: await getPrefData(StorageKey.RESCOUNTRYID),
    loginId: await getPrefData(StorageKey.LOGIN_ID),
    userId: await getPrefData(StorageKey.USER_ID),
    authToken: await getPrefData(StorageKey.PREF_AUTH_TOKEN),
  };
}

/** Ends a session at the service, without waiting; the store is cleared when the answer comes. */
export function endSession({ loginId, custId, countryId, userId, authToken }: StoredSession) {
  callLogout(loginId, custId, countryId, userId, authToken);
}
