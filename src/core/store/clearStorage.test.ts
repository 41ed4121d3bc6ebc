import AsyncStorage from '@react-native-async-storage/async-storage';
import { Platform } from 'react-native';
import { beginSession, clearStorage } from './clearStorage';
import { getPrefData, storePrefData } from './deviceStore';
import { ownSession } from './ownSession';
import { StorageKey, tabKeys } from './storageKeys';

const removedOnThePhone = [
  ...['cust_id', 'auth_token', 'sessionId', 'first_name', 'account_type', 'currencyConverter'],
  ...['signin_otp_verified', 'signup_otp_verified', 'promo_code', 'bene_id', 'Account_No'],
  ...['Account_Name', 'acc_id', 'notification_count', 'user_detail', 'promo_detail', 'login_id'],
  ...['transfer_type', 'cust_cat_id', 'pword', 'yodlee_info', 'primary_detail', 'acn_ach_id'],
  ...['validation_transaction_flag', 'Name_of_the_biller', 'sender_amount_without_promo'],
  ...['close_ticker_flag', 'close_ticker_login_flag', 'account_redirection_flag', 'ach_verify'],
  ...['country flag', 'Customer_risk_rate_flag', 'csrf_token', 'firefox info'],
];

const keys = [...new Set<string>(Object.values(StorageKey)), 'fcmToken'];

test.each([
  ['ios', removedOnThePhone],
  ['web', [...new Set([...removedOnThePhone, 'user_id', ...tabKeys])]],
] as const)('a sign-out on %s removes the session and nothing else', async (platform, removed) => {
  jest.replaceProperty(Platform, 'OS', platform);
  await AsyncStorage.multiSet(keys.map((key) => [key, 'x']));
  await clearStorage('test');
  const left = await AsyncStorage.getAllKeys();
  expect(keys.filter((key) => !left.includes(key)).sort()).toEqual([...removed].sort());
  jest.restoreAllMocks();
});

test('the session of another tab stays; the next one here takes its place', async () => {
  storePrefData('auth_token', 'of another tab');
  storePrefData('cust_id', 1);
  ownSession.authToken = 'of this tab';
  await clearStorage();
  expect(await getPrefData('cust_id')).toBe(1);

  beginSession({ auth_token: 'new', user_id: 'asha', cust_id: undefined });
  expect(ownSession.authToken).toBe('new');
  expect(await getPrefData('auth_token')).toBe('new');
  expect(await getPrefData('user_id')).toBe('asha');
  expect(await getPrefData('cust_id')).toBeUndefined();
});

test('what is stored while the store is being cleared stays', async () => {
  storePrefData('csrf_token', 'old');
  const cleared = clearStorage();
  storePrefData('csrf_token', 'new');
  await cleared;
  expect(await getPrefData('csrf_token')).toBe('new');
});

test('what is left of bank accounts and of an MPIN is for the same customer alone', async () => {
  const kept = ['aba_routing', 'Mpin_status', 'Mpin_status_Check', 'pref mpin check'];
  const signIn = async (custId: number, values = {}) => {
    beginSession({ auth_token: `session of ${custId}`, cust_id: custId, ...values });
    await getPrefData('accounts_of');
    await new Promise(setImmediate);
    const left = await AsyncStorage.getAllKeys();
    return [...kept, 'Mpin_mobile_number'].filter((key) => left.includes(key));
  };
  await signIn(1);
  await AsyncStorage.multiSet([...kept, 'Mpin_mobile_number'].map((key) => [key, 'x']));
  await clearStorage();
  expect(await signIn(1)).toEqual(kept);
  await clearStorage();
  const brought = { Mpin_status: 'mpin exists', Mpin_mobile_number: '15112345602' };
  expect(await signIn(2, brought)).toEqual(Object.keys(brought));
});
