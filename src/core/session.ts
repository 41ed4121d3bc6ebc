import { readCustomer } from './customer';
import { isWithinIdleTime } from './idleTime';
import { forgetLoadedQuery } from './pageQuery';
import { readLastUse, storeLastUse } from '#/core/platform/lastUse';
import { clearForNext, clearStorageOf } from '#/core/store/clearStorage';
import {
  getAuthToken,
  getPrefData,
  storePrefData,
  storeValues,
  type ServiceId,
  type StoredValues,
} from '#/core/store/deviceStore';
import { updateTabSession, belongsToOtherSession, tabSession } from '#/core/store/tabSession';
import { StorageKey } from '#/core/store/storageKeys';
import { callLogout } from '#/core/transport/callLogout';

/** A session, as its sign-out request describes it. */
export interface Session {
  custId?: ServiceId;
  countryId?: ServiceId;
  loginId?: string;
  userId?: string;
  authToken: string;
}

/**
 * Replaces the session in the store, and makes this tab act for the new one. The token is stored
 * first, so that no other tab takes the values that follow for its own.
 */
export function beginSession(values: Partial<StoredValues> & { auth_token: string }) {
  const { auth_token: authToken, signin_otp_verified: isSignedIn = false } = values;
  updateTabSession({ authToken, isSignedIn });
  storeLastUse(Date.now());
  forgetLoadedQuery();
  storePrefData(StorageKey.PREF_AUTH_TOKEN, authToken);
  void clearForNext(values);
  storeValues(values);
}

/** Makes this tab, or this run of the app, act for the session that is already in the store. */
export async function resumeSession({ isSignedIn }: { isSignedIn: boolean }) {
  updateTabSession({ authToken: await getAuthToken(), isSignedIn });
}

/** Whether the session in the store was used within the idle limit; only for browsers. */
export const isSessionFresh = () => isWithinIdleTime(readLastUse());

/** Returns this tab's session if it is still in the store, and the customer is signed in. */
async function readSession(): Promise<Session | undefined> {
  if (!(await getPrefData(StorageKey.SIGNIN_OTP_VERIFIED))) return undefined;
  const { custId, resCountryId: countryId, loginId, userId } = await readCustomer();
  const authToken = await getAuthToken();
  if (!authToken || belongsToOtherSession(authToken)) return undefined;
  return { custId, countryId, loginId, userId, authToken };
}

/** Whether the customer has signed out in another tab, or somebody else has signed in there. */
export const isSessionLost = async () =>
  tabSession.isSignedIn && belongsToOtherSession(await getAuthToken());

/** Milliseconds between attempts to end a session at the service: the first pause, the longest. */
const RETRY = 15_000;
const LONGEST_RETRY = 300_000;

/**
 * Ends a session: at once on the device, and at the service as soon as it can be reached. Until
 * then, its token is kept in memory only. Callers need not wait for this.
 */
export async function endSession(session: Session) {
  await clearStorageOf(session.authToken);
  let pause = RETRY;
  while (!(await callLogout(session))) {
    await new Promise((resolve) => setTimeout(resolve, pause));
    pause = Math.min(2 * pause, LONGEST_RETRY);
  }
}

/** Ends this tab's session; returns false if there is none. */
export async function endTabSession(): Promise<boolean> {
  const session = await readSession();
  if (session) void endSession(session);
  return session !== undefined;
}
