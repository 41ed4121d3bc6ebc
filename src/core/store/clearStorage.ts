import { Platform } from 'react-native';
import { forgetTraces } from '#/core/platform/customerTraces';
import { removeSession } from '#/core/platform/sessionStorage';
import { getPrefData, removeStoredValues, storePrefData, type StoredValues } from './deviceStore';
import { belongsToOtherSession } from './tabSession';
import { StorageKey, storedKeys } from './storageKeys';

// Decides which customer data is removed from the device store, and when.

/** What is removed when a session ends. */
const sessionKeys = () => [
  ...storedKeys.ofSession,
  ...storedKeys.ofTab,
  ...(Platform.OS === 'web' ? storedKeys.ofLogin : []),
];

/**
 * Removes the customer's values at sign-out, unless the store holds another tab's session. What the
 * next sign-in on this device needs stays. The label names the caller and has no effect.
 */
export const clearStorage: (label?: string) => Promise<void> = async () => {
  void forgetTab();
  await clear((authToken) => !authToken || !belongsToOtherSession(authToken));
};

/** Like `clearStorage`, for the session with this token, whichever tab began it. */
export const clearStorageOf = (ended?: string) => clear((authToken) => authToken === ended);

/** Removes this browser tab's own values, even if the store already holds another session. */
export const forgetTab = () => removeStoredValues(storedKeys.ofTab);

async function clear(isMeant: (authToken?: string) => boolean) {
  // Traces outside the store go even if it already holds another tab's session.
  forgetTraces();
  if (await removeStoredValues(sessionKeys(), isMeant)) removeSession(StorageKey.SESSION_ID);
}

/** Clears the store at a sign-in. The new session's token is already in it, and stays. */
export async function clearForNext(next: Partial<StoredValues>): Promise<void> {
  const { ofVisitor, ofLogin, untilNextSignIn, ofCustomer } = storedKeys;
  const replaced = [...sessionKeys(), ...ofVisitor, ...ofLogin, ...untilNextSignIn];
  void removeStoredValues(replaced.filter((key) => key !== StorageKey.PREF_AUTH_TOKEN));
  // A different customer's transfers must not name the previous one's bank accounts, and the login
  // must not ask for that one's MPIN. Values that the sign-in itself brings stay.
  const last = await getPrefData(StorageKey.ACCOUNTS_OF);
  if (last === undefined || String(last) !== String(next.cust_id)) {
    await removeStoredValues(ofCustomer.filter((key) => !(key in next)));
  }
  storePrefData(StorageKey.ACCOUNTS_OF, next.cust_id);
}
