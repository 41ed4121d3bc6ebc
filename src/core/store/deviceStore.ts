import type { AccountType } from '#/core/AppContext';
import { toJson } from '#/core/json';
import { keyValueStore, tabStore } from '#/core/platform/keyValueStore';
import { settings } from '#/core/settings';
import { StorageKey, storedKeys, type StoredKey } from './storageKeys';
import { decryptStoreValue, encryptStoreValue } from './valueCipher';

/** The service gives its ids as numbers or as their digits. */
export type ServiceId = number | string;

/**
 * The values of the device store by their keys. Features add theirs with
 * `declare module '#/core/store/deviceStore'`.
 */
export interface StoredValues {
  auth_token: string;
  csrf_token: string;
  sessionId: string;
  cust_id: ServiceId;
  /** Whose bank accounts and MPIN the store speaks of; stays at the sign-out, as they do. */
  accounts_of: ServiceId;
  user_id: string;
  login_id: string;
  email_Id: string;
  account_type: AccountType;
  signin_otp_verified: boolean;
  signup_otp_verified: boolean;
  INSTID: ServiceId;
  RESCOUNTRYID: ServiceId;
  /** "US", "UK", "CAN", "AUS", "SIN", "UAE" or another country code. */
  user_current_location: string;
  /** The route that shows. */
  router: string;
  is_footer_visible: 'true' | 'false';
}

type Named<Key extends StoredKey> = Key;
/** The compiler names a value without a key in `StorageKey`, whose group says how long the value lives. */
type ValueKey = Named<keyof StoredValues>;

const ofTab = new Set<string>([...storedKeys.ofTab, ...storedKeys.ofVisitor]);
/** What the device has refused to store of this tab's own values. The tab knows it all the same, until it reloads. */
const unstored = new Map<string, string>();
const ownStore: typeof tabStore = {
  getItem: async (key) => unstored.get(key) ?? tabStore.getItem(key),
  setItem: async (key, text) => {
    unstored.delete(key);
    await tabStore.setItem(key, text).catch(async () => {
      // This fails where the browser blocks site data: nobody can sign in there.
      await tabStore.getItem(key);
      unstored.set(key, text);
    });
  },
  removeItem: async (key) => {
    unstored.delete(key);
    await tabStore.removeItem(key);
  },
};
const storeOf = (key: string) => (ofTab.has(key) ? ownStore : keyValueStore);

let lastOperation: Promise<unknown> = Promise.resolve();

/** Runs the operations in the order of the calls, one after the other; a failed one gives nothing. */
function inOrder<Result>(operation: () => Promise<Result>): Promise<Result | undefined> {
  const result = lastOperation.then(operation).catch(() => undefined);
  lastOperation = result;
  return result;
}

async function read<Key extends ValueKey>(key: Key): Promise<StoredValues[Key] | undefined> {
  const value = await storeOf(key).getItem(key);
  if (value === null) return undefined;
  // The service may have given null for what it does not know.
  return JSON.parse(decryptStoreValue(value, settings.storeKey, settings.storeVector)) ?? undefined;
}

/** Stores a value as it is now, without waiting; operations that are issued later see it. */
export function storePrefData<Key extends ValueKey>(
  key: Key,
  value: StoredValues[Key] | undefined,
): void {
  storeValues({ [key]: value });
}

/** As `storePrefData`, for several values; those that are absent keep what they hold. */
export function storeValues(values: Partial<StoredValues>): void {
  Object.entries(values).forEach(([key, value]) => write(key, value));
}

/**
 * Stores what a value becomes, in one step with reading it. Done when it is stored; false when the device has
 * refused it.
 */
export async function changePrefData<Key extends ValueKey>(
  key: Key,
  become: (value?: StoredValues[Key]) => StoredValues[Key],
): Promise<boolean> {
  const isStored = await inOrder(async () => {
    const value = become(await read(key).catch(() => undefined));
    await storeOf(key).setItem(key, encipher(JSON.stringify(value)));
    return true;
  });
  return isStored === true;
}

const encipher = (text: string) => encryptStoreValue(text, settings.storeKey, settings.storeVector);

function write(key: string, value: unknown) {
  const text = toJson(value);
  if (text === undefined) return;
  void inOrder(async () => storeOf(key).setItem(key, encipher(text)));
}

/** The stored value, or nothing when there is none or it cannot be read. */
export function getPrefData<Key extends ValueKey>(
  key: Key,
): Promise<StoredValues[Key] | undefined> {
  return inOrder(() => read(key));
}

/** Removes a value; done when it is gone. */
export async function removePrefData(key: StoredKey): Promise<void> {
  await inOrder(() => storeOf(key).removeItem(key));
}

/** The bearer token of the signed-in customer. */
export const getAuthToken = () => getPrefData(StorageKey.PREF_AUTH_TOKEN);

/**
 * Removes values one after the other, in a single step: what is stored after the call stays. It removes
 * nothing when `isMeant` says no to the bearer token that is stored by then. True when it removed.
 */
export async function removeStoredValues(
  keys: readonly StoredKey[],
  isMeant: (authToken?: string) => boolean = () => true,
): Promise<boolean> {
  const removed = await inOrder(async () => {
    const authToken = await read(StorageKey.PREF_AUTH_TOKEN).catch(() => undefined);
    if (!isMeant(authToken)) return false;
    for (const key of keys)
      await storeOf(key)
        .removeItem(key)
        .catch(() => {});
    return true;
  });
  return removed === true;
}

/** Whether a stored flag counts as set. */
export const isSet = (value: unknown) => Boolean(value) && value !== 'undefined';

/** The stored account type, in whichever spelling it came. */
export const readAccountType = (stored?: string | null): AccountType =>
  stored?.toUpperCase() === 'BUSINESS' ? 'BUSINESS' : 'INDIVIDUAL';
