import { Platform } from 'react-native';
import { forgetTraces } from '#/core/platform/customerTraces';
import { removeSession } from '#/core/platform/sessionStorage';
import { getPrefData, removeStoredValues, storePrefData, type StoredValues } from './deviceStore';
import { isOfAnother } from './ownSession';
import { StorageKey, tabKeys, visitorKeys, type StoredKey } from './storageKeys';

// What the device store forgets of a customer, and when.

const sharedKeys: StoredKey[] = [
  StorageKey.CUST_ID,
  StorageKey.PREF_AUTH_TOKEN,
  StorageKey.SESSION_ID,
  StorageKey.FIRST_NAME,
  StorageKey.ACCOUNT_TYPE,
  StorageKey.SIGNIN_OTP_VERIFIED,
  StorageKey.ACCNUMB,
  StorageKey.ACCNAME,
  StorageKey.ACCID,
  StorageKey.NOTIFICATION_COUNT,
  StorageKey.USER_DETAIL,
  StorageKey.LOGIN_ID,
  StorageKey.TRANSFER_TYPE,
  StorageKey.CUST_CAT_ID,
  StorageKey.PWORD,
  StorageKey.YODLEE_INFO,
  StorageKey.PRIMARY_DETAIL,
  StorageKey.ACHACN_ID,
  StorageKey.VALIDATION_TRANSACTION_FLAG,
  StorageKey.BILLER_NAME,
  StorageKey.CLOSE_TICKER_FLAG,
  StorageKey.CLOSE_TICKER_LOGIN_FLAG,
  StorageKey.ACCOUNT_REDIRECTION_FLAG,
  StorageKey.ACH_REVERIFY,
  StorageKey.COUNTRY_FLAG,
  StorageKey.CUST_RISK_RATE_FLAG,
  StorageKey.FIREFOX_INFO,
  StorageKey.CONTEXT_STORAGE,
  StorageKey.CONFIRMED_TRANSFERS,
];

/** What goes with a session. On the phone the user id stays, which the biometric login reads. */
const sessionKeys = () => [
  ...sharedKeys,
  ...tabKeys,
  ...(Platform.OS === 'web' ? [StorageKey.USER_ID] : []),
];

/** What stays until the next sign-in, which may not bring it: the number for an MPIN, and word of papers. */
const lastingKeys: StoredKey[] = [StorageKey.MOBILE_MPIN, StorageKey.LN_SUCCESS_FILE_STATUS];

/** What stays for the same customer alone: the own bank accounts, and word of an MPIN. */
const ownKeys: StoredKey[] = [
  StorageKey.ABA_ROUTING_NO,
  StorageKey.REM_BANK_NAME,
  StorageKey.YODLEESUPFLAG,
  StorageKey.YODNICKNAME,
  StorageKey.FROM_SCREEN,
  StorageKey.CHECK_MPIN,
  StorageKey.MPIN_EXIST,
  StorageKey.PREF_MPIN_CHECK,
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
export const forgetTab = () => removeStoredValues(tabKeys);

async function clear(isMeant: (authToken?: string) => boolean) {
  // What was left beside the store goes even when another tab's customer holds the store by now.
  forgetTraces();
  if (await removeStoredValues(sessionKeys(), isMeant)) removeSession(StorageKey.SESSION_ID);
}

/** Empties the store for whoever signs in, and whose token it holds already. */
export async function clearForNext(next: Partial<StoredValues>): Promise<void> {
  const replaced = [...sessionKeys(), ...visitorKeys, ...lastingKeys];
  void removeStoredValues(replaced.filter((key) => key !== StorageKey.PREF_AUTH_TOKEN));
  // Another customer's transfers must not name the accounts of the one before, nor the login ask for that
  // one's MPIN. What the sign-in has brought itself stays.
  const last = await getPrefData('accounts_of');
  if (last === undefined || String(last) !== String(next.cust_id)) {
    await removeStoredValues(ownKeys.filter((key) => !(key in next)));
  }
  storePrefData('accounts_of', next.cust_id);
}
