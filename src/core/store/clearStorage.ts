import { Platform } from 'react-native';
import { forgetTraces } from '#/core/platform/customerTraces';
import { removeSession } from '#/core/platform/sessionStorage';
import { removeStoredValues } from './deviceStore';
import { isOfAnother } from './ownSession';
import { StorageKey, tabKeys, type StoredKey } from './storageKeys';

const sessionKeys: StoredKey[] = [
  StorageKey.CUST_ID,
  StorageKey.PREF_AUTH_TOKEN,
  StorageKey.SESSION_ID,
  StorageKey.FIRST_NAME,
  StorageKey.ACCOUNT_TYPE,
  StorageKey.PREF_CURRENCY_CON,
  StorageKey.SIGNIN_OTP_VERIFIED,
  StorageKey.SIGNUP_OTP_VERIFIED,
  StorageKey.PROMO_CODE,
  StorageKey.BENEID,
  StorageKey.ACCNUMB,
  StorageKey.ACCNAME,
  StorageKey.ACCID,
  StorageKey.NOTIFICATION_COUNT,
  StorageKey.USER_DETAIL,
  StorageKey.PROMO_DETAIL,
  StorageKey.LOGIN_ID,
  StorageKey.TRANSFER_TYPE,
  StorageKey.CUST_CAT_ID,
  StorageKey.PWORD,
  StorageKey.YODLEE_INFO,
  StorageKey.PRIMARY_DETAIL,
  StorageKey.ACHACN_ID,
  StorageKey.VALIDATION_TRANSACTION_FLAG,
  StorageKey.BILLER_NAME,
  StorageKey.AMOUNT_WITHOUT_PROMO,
  StorageKey.CLOSE_TICKER_FLAG,
  StorageKey.CLOSE_TICKER_LOGIN_FLAG,
  StorageKey.ACCOUNT_REDIRECTION_FLAG,
  StorageKey.ACH_REVERIFY,
  StorageKey.COUNTRY_FLAG,
  StorageKey.CUST_RISK_RATE_FLAG,
  StorageKey.CSRF_TOKEN,
  StorageKey.FIREFOX_INFO,
  StorageKey.CONTEXT_STORAGE,
  StorageKey.NEW_ACCOUNT,
];

/**
 * Empties the customer's entries of the device store at sign-out; what the next sign-in on this device
 * needs stays, and so does the session of another tab. The label names the caller and has no effect.
 */
export const clearStorage: (label?: string) => Promise<void> = async () => {
  const left = forgetTab();
  await clear((authToken) => !authToken || !isOfAnother(authToken));
  await left;
};

/** What this tab of the browser keeps goes with its session, whoever holds the store by now. */
export async function forgetTab() {
  if (Platform.OS === 'web') await removeStoredValues(tabKeys);
}

/** As `clearStorage`, for the session of this token, wherever it was begun. */
export const clearStorageOf = (ended?: string) => clear((authToken) => authToken === ended);

async function clear(isMeant: (authToken?: string) => boolean) {
  const isCleared = await removeStoredValues(customerKeys(), isMeant);
  if (!isCleared) return;
  if (Platform.OS === 'web') removeSession(StorageKey.SESSION_ID);
  forgetTraces();
}

/** On the phone the biometric login reads the user id. */
export const customerKeys = () =>
  Platform.OS === 'web' ? [...sessionKeys, StorageKey.USER_ID] : sessionKeys;

/** What stays at the sign-out for the same customer alone: the own bank accounts, and word of an MPIN. */
export const ownKeys: StoredKey[] = [
  StorageKey.ABA_ROUTING_NO,
  StorageKey.REM_BANK_NAME,
  StorageKey.YODLEESUPFLAG,
  StorageKey.YODNICKNAME,
  StorageKey.FROM_SCREEN,
  StorageKey.CHECK_MPIN,
  StorageKey.MPIN_EXIST,
  StorageKey.PREF_MPIN_CHECK,
];
