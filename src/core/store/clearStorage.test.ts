import AsyncStorage from '@react-native-async-storage/async-storage';
import { Platform } from 'react-native';
import { clearStorage } from './clearStorage';
import { getPrefData, storePrefData } from './deviceStore';
import { changeOwnSession } from './ownSession';
import { StorageKey, tabKeys } from './storageKeys';

const removedOnThePhone = [
  ...['cust_id', 'auth_token', 'sessionId', 'first_name', 'account_type', 'signin_otp_verified'],
  ...['Account_No', 'Account_Name', 'acc_id', 'notification_count', 'user_detail', 'login_id'],
  ...['transfer_type', 'cust_cat_id', 'pword', 'yodlee_info', 'primary_detail', 'acn_ach_id'],
  ...['validation_transaction_flag', 'Name_of_the_biller', 'close_ticker_flag'],
  ...['close_ticker_login_flag', 'account_redirection_flag', 'ach_verify', 'country flag'],
  ...[
    'Customer_risk_rate_flag',
    'firefox info',
    'context storage',
    'confirmed_transfers',
    ...tabKeys,
  ],
];

const keys = [...new Set<string>(Object.values(StorageKey)), 'fcmToken'];

test.each([
  ['ios', removedOnThePhone],
  ['web', [...removedOnThePhone, 'user_id']],
] as const)('a sign-out on %s removes the session and nothing else', async (platform, removed) => {
  jest.replaceProperty(Platform, 'OS', platform);
  await AsyncStorage.multiSet(keys.map((key) => [key, 'x']));
  await clearStorage('test');
  const left = await AsyncStorage.getAllKeys();
  expect(keys.filter((key) => !left.includes(key)).sort()).toEqual([...removed].sort());
  jest.restoreAllMocks();
});

test('the session of another tab stays', async () => {
  storePrefData('auth_token', 'of another tab');
  storePrefData('cust_id', 1);
  changeOwnSession({ authToken: 'of this tab' });
  await clearStorage();
  expect(await getPrefData('cust_id')).toBe(1);
});

test('what is stored while the store is being cleared stays', async () => {
  storePrefData('csrf_token', 'old');
  const cleared = clearStorage();
  storePrefData('csrf_token', 'new');
  await cleared;
  expect(await getPrefData('csrf_token')).toBe('new');
});
