import { Platform } from 'react-native';
import { forgetTraces } from '#/core/platform/customerTraces';
import { removeSession } from '#/core/platform/sessionStorage';
import { getPrefData, removeStoredValues, storePrefData, type StoredValues } from './deviceStore';
import { isOfAnother } from './ownSession';
import { StorageKey, storedKeys } from './storageKeys';

// What the device store forgets of a customer, and when.

/** What goes with a session. */
const sessionKeys = () => [
  ...storedKeys.ofSession,
  ...storedKeys.ofTab,
  ...(Platform.OS === 'web' ? storedKeys.ofLogin : []),
];

/**
 * Empties the customer's entries of the device store at sign-out; what the next sign-in on this device
 * needs stays, and so does the session of another tab. The label names the caller and has no effect.
 */
export const clearStorage: (label?: string) => Promise<void> = async () => {
  void forgetTab();
  await clear((authToken) => !authToken || !isOfAnother(authToken));
};

/** As `clearStorage`, for the session of this token, wherever it was begun. */
export const clearStorageOf = (ended?: string) => clear((authToken) => authToken === ended);

/** What this tab of the browser keeps goes with its session, whoever holds the store by now. */
export const forgetTab = () => removeStoredValues(storedKeys.ofTab);

async function clear(isMeant: (authToken?: string) => boolean) {
  // What was left beside the store goes even when another tab's customer holds the store by now.
  forgetTraces();
  if (await removeStoredValues(sessionKeys(), isMeant)) removeSession(StorageKey.SESSION_ID);
}

/** Empties the store for whoever signs in, and whose token it holds already. */
export async function clearForNext(next: Partial<StoredValues>): Promise<void> {
  const { ofVisitor, ofLogin, untilNextSignIn, ofCustomer } = storedKeys;
  const replaced = [...sessionKeys(), ...ofVisitor, ...ofLogin, ...untilNextSignIn];
  void removeStoredValues(replaced.filter((key) => key !== StorageKey.PREF_AUTH_TOKEN));
  // Another customer's transfers must not name the accounts of the one before, nor the login ask for that
  // one's MPIN. What the sign-in has brought itself stays.
  const last = await getPrefData(StorageKey.ACCOUNTS_OF);
  if (last === undefined || String(last) !== String(next.cust_id)) {
    await removeStoredValues(ofCustomer.filter((key) => !(key in next)));
  }
  storePrefData(StorageKey.ACCOUNTS_OF, next.cust_id);
}
