/*
 * Checks which stored values survive a sign-out and the next sign-in, against the in-memory
 * AsyncStorage. Writes are not awaited: the store queues its operations, so a later clearing or
 * reading sees them.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { Platform } from 'react-native';
import { clearForNext, clearStorage } from './clearStorage';
import { getPrefData, storePrefData, storeValues } from './deviceStore';
import { updateTabSession } from './tabSession';

/** One value of each group in `storageKeys.ts`. */
const stored = {
  ...{ cust_id: 1, bene_id: 1001, utm_code: {}, user_id: 'asha', currency_value: 'EUR' },
  ...{ aba_routing: '900000022', router: 'Logout' },
};

test.each([
  ['ios', ['utm_code', 'user_id', 'currency_value', 'aba_routing', 'router']],
  ['web', ['utm_code', 'currency_value', 'aba_routing', 'router']],
] as const)(
  'on %s, each value is kept for as long as its group requires',
  async (platform, staying) => {
    // `sessionKeys` reads the platform at each call, so replacing it here is enough. On the web
    // the login's `user_id` goes too.
    jest.replaceProperty(Platform, 'OS', platform);
    const left = async () => {
      const keys = await AsyncStorage.getAllKeys();
      return Object.keys(stored).filter((key) => keys.includes(key));
    };
    await AsyncStorage.clear();
    storeValues(stored);
    // No token is stored, so the values count as this tab's and may be removed.
    await clearStorage('test');
    expect(await left()).toEqual(staying);
    // No previous owner of the accounts is recorded yet, so customer 2 counts as a different
    // customer.
    await clearForNext({ cust_id: 2 });
    expect(await left()).toEqual(['router']);
    jest.restoreAllMocks();
  },
);

test('the session of another tab is kept', async () => {
  storePrefData('auth_token', 'of another tab');
  storePrefData('cust_id', 1);
  // The tokens differ, so `clearStorage` must leave the customer's values alone.
  updateTabSession({ authToken: 'of this tab' });
  await clearStorage();
  expect(await getPrefData('cust_id')).toBe(1);
});

test('a value stored while the store is being cleared is kept', async () => {
  storePrefData('csrf_token', 'old');
  // Not awaited on purpose: the removals are already queued when the call returns, and the next
  // write lines up behind them.
  const cleared = clearStorage();
  storePrefData('csrf_token', 'new');
  await cleared;
  expect(await getPrefData('csrf_token')).toBe('new');
});
