import { readCustomer } from './customer';
import { getAuthToken, getPrefData, type ServiceId } from '#/core/store/deviceStore';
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
  const { custId, resCountryId: countryId, loginId, userId } = await readCustomer();
  const authToken = await getAuthToken();
  // Without its token the service cannot end it; a sign-out may be emptying the store right now.
  return authToken ? { custId, countryId, loginId, userId, authToken } : undefined;
}

/** The tokens of the sessions that are being ended. */
const ending = new Set<string | undefined>();

/**
 * Ends a session at the service, without waiting; the store is cleared when the answer comes. The idle
 * app and the sign-out page that it opens may both ask for it.
 */
export function endSession({ loginId, custId, countryId, userId, authToken }: StoredSession) {
  if (ending.has(authToken)) return;
  ending.add(authToken);
  void callLogout(loginId, custId, countryId, userId, authToken).then(() =>
    ending.delete(authToken),
  );
}
