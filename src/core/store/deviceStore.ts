import type { AccountType } from '#/core/AppContext';
import { toJson } from '#/core/json';
import { keyValueStore, tabStore } from '#/core/platform/keyValueStore';
import { settings } from '#/core/settings';
import { StorageKey, storedKeys, type StoredKey } from './storageKeys';
import { decryptStoreValue, encryptStoreValue } from './valueCipher';

/** The service sends ids as numbers or strings. A recipient's may begin with "P". */
export type ServiceId = number | string;

/**
 * The values in the device store, by key. Features add theirs with
 * `declare module '#/core/store/deviceStore'`.
 */
export interface StoredValues {
  auth_token: string;
  csrf_token: string;
  sessionId: string;
  cust_id: ServiceId;
  /** Whose bank accounts and MPIN status are stored. Like them, it survives the sign-out. */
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
  /** The name of the current page. */
  router: string;
  is_footer_visible: 'true' | 'false';
}

type Named<Key extends StoredKey> = Key;
/** Fails to compile for a value without a key in `StorageKey`, whose group sets its lifetime. */
type ValueKey = Named<keyof StoredValues>;

const ofTab = new Set<string>([...storedKeys.ofTab, ...storedKeys.ofVisitor]);
/** This tab's own values that the device refused to store, kept in memory until it reloads. */
const unstored = new Map<string, string>();
const ownStore: typeof tabStore = {
  getItem: async (key) => unstored.get(key) ?? tabStore.getItem(key),
  setItem: async (key, text) => {
    unstored.delete(key);
    await tabStore.setItem(key, text).catch(async () => {
      // Throws if the browser blocks site data, where nobody can sign in.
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

/** Runs operations one after the other, in call order; a failed one resolves to undefined. */
function inOrder<Result>(operation: () => Promise<Result>): Promise<Result | undefined> {
  const result = lastOperation.then(operation).catch(() => undefined);
  lastOperation = result;
  return result;
}

async function read<Key extends ValueKey>(key: Key): Promise<StoredValues[Key] | undefined> {
  const value = await storeOf(key).getItem(key);
  if (value === null) return undefined;
  // The service can have sent null for an unknown value.
  return JSON.parse(decryptStoreValue(value, settings.storeKey, settings.storeVector)) ?? undefined;
}

/** Stores the value's current state. No need to wait: later operations see it. */
export function storePrefData<Key extends ValueKey>(
  key: Key,
  value: StoredValues[Key] | undefined,
): void {
  storeValues({ [key]: value });
}

/** Like `storePrefData`, for several values; undefined ones leave the store as it is. */
export function storeValues(values: Partial<StoredValues>): void {
  Object.entries(values).forEach(([key, value]) => write(key, value));
}

/**
 * Replaces a value with what `become` returns for it, with no other operation in between. Resolves
 * once it is stored, to false if the device refuses to store it.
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

/** The stored value; undefined if there is none or it can't be read. */
export function getPrefData<Key extends ValueKey>(
  key: Key,
): Promise<StoredValues[Key] | undefined> {
  return inOrder(() => read(key));
}

export async function removePrefData(key: StoredKey): Promise<void> {
  await inOrder(() => storeOf(key).removeItem(key));
}

/** The bearer token of the signed-in customer. */
export const getAuthToken = () => getPrefData(StorageKey.PREF_AUTH_TOKEN);

/**
 * Removes several values in a single operation: anything stored after the call stays. Removes
 * nothing, and returns false, if `isMeant` rejects the bearer token that is in the store by then.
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

/** Whether a stored flag is set; the text "undefined" counts as unset. */
export const isSet = (value: unknown) => Boolean(value) && value !== 'undefined';

/** Reads a stored account type in upper or lower case; individual by default. */
export const readAccountType = (stored?: string | null): AccountType =>
  stored?.toUpperCase() === 'BUSINESS' ? 'BUSINESS' : 'INDIVIDUAL';
