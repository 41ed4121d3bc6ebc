import { readCustomer } from './customer';
import { getAuthToken, getPrefData, type ServiceId } from '#/core/store/deviceStore';
import { isOfAnother, ownSession } from '#/core/store/ownSession';
import { StorageKey } from '#/core/store/storageKeys';
import { callLogout } from '#/core/transport/callLogout';

/** A session, as its sign-out request names it. */
export interface Session {
  custId?: ServiceId;
  countryId?: ServiceId;
  loginId?: string;
  userId?: string;
  authToken: string;
}

/** Makes this tab, or this run of the app, act for the session that the store holds from before. */
export async function takeUpSession({ isSignedIn }: { isSignedIn: boolean }) {
  ownSession.authToken = await getAuthToken();
  ownSession.isSignedIn = isSignedIn;
}

/** The session of this tab while the store holds it; nothing when nobody is signed in, or somebody else. */
export async function readSession(): Promise<Session | undefined> {
  if (!(await getPrefData(StorageKey.SIGNIN_OTP_VERIFIED))) return undefined;
  const { custId, resCountryId: countryId, loginId, userId } = await readCustomer();
  const authToken = await getAuthToken();
  if (!authToken || isOfAnother(authToken)) return undefined;
  return { custId, countryId, loginId, userId, authToken };
}

/** Whether the customer has signed out in another tab, or somebody else has signed in there. */
export const isSessionLost = async () => ownSession.isSignedIn && isOfAnother(await getAuthToken());

/** The tokens of the sessions that are being ended. */
const ending = new Set<string>();

/**
 * Ends a session at the service, without waiting; the store is cleared when the answer comes. The idle
 * app and the sign-out page that it opens may both ask for it.
 */
export function endSession({ loginId, custId, countryId, userId, authToken }: Session) {
  if (ending.has(authToken)) return;
  ending.add(authToken);
  void callLogout(loginId, custId, countryId, userId, authToken).then(() =>
    ending.delete(authToken),
  );
}
