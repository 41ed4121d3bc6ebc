/*
 * Checks what beginSession and endSession leave in the device's storage, in tabSession and at the
 * service. Storage is emptied before each test, while fetch is spied on so that the logout test
 * can script the replies. Stored values are read back through getPrefData or as raw AsyncStorage
 * keys.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { beginSession, endSession } from './session';
import { clearStorage } from './store/clearStorage';
import { getPrefData, storePrefData } from './store/deviceStore';
import { tabSession } from './store/tabSession';

const fetchMock = jest.spyOn(globalThis, 'fetch');
const noLine = () => Promise.reject(new TypeError('Network request failed'));

beforeEach(() => AsyncStorage.clear());

test('a new session replaces the previous one, even if it began in another tab', async () => {
  storePrefData('auth_token', 'of another tab');
  storePrefData('cust_id', 1);
  beginSession({ auth_token: 'new', user_id: 'asha', cust_id: undefined });
  expect(tabSession).toEqual({ authToken: 'new', isSignedIn: false });
  expect(await getPrefData('auth_token')).toBe('new');
  expect(await getPrefData('user_id')).toBe('asha');
  expect(await getPrefData('cust_id')).toBeUndefined();
});

test('a session ends at once on the device, and at the service once it can be reached', async () => {
  jest.useFakeTimers();
  beginSession({ auth_token: 'old', csrf_token: 'csrf' });
  fetchMock
    .mockImplementationOnce(noLine)
    // For example, the login page of a hotel's Wi-Fi.
    .mockImplementationOnce(async () => new Response('<html>'))
    .mockImplementationOnce(async () => new Response('', { status: 401 }));
  // Not awaited yet: the retries wait on fake timers, which move only when the test advances them.
  const ended = endSession({
    loginId: 'login',
    custId: 7,
    countryId: 80,
    userId: 'a',
    authToken: 'old',
  });
  // Lets pending promises settle without moving the clock, so the tokens must be gone while the
  // service is still unreachable.
  await jest.advanceTimersByTimeAsync(0);
  expect([await getPrefData('auth_token'), await getPrefData('csrf_token')]).toEqual([
    undefined,
    undefined,
  ]);
  // The next session starts between two logout attempts. The later ones must still send the old
  // token and must not erase the new one.
  beginSession({ auth_token: 'next' });
  await jest.advanceTimersByTimeAsync(45_000);
  await ended;
  // The failed connection and the HTML page each lead to another attempt; the 401 ends them.
  expect(fetchMock).toHaveBeenCalledTimes(3);
  const [address, init] = fetchMock.mock.lastCall ?? [];
  expect(address).toBe('http://service.test/signup/logoutApplication');
  expect(init?.headers).toMatchObject({ Authorization: 'Bearer old' });
  expect(JSON.parse(String(init?.body))).toEqual({
    loginId: 'login',
    custId: 7,
    countryId: 80,
    emailId: 'LD==',
  });
  expect(await getPrefData('auth_token')).toBe('next');
  jest.useRealTimers();
});

test('stored details of bank accounts and the MPIN are kept only for the same customer', async () => {
  const kept = ['aba_routing', 'Mpin_status', 'Mpin_status_Check', 'pref mpin check'];
  const signIn = async (custId: number, values = {}) => {
    beginSession({ auth_token: `session of ${custId}`, cust_id: custId, ...values });
    await getPrefData('accounts_of');
    await new Promise(setImmediate);
    const left = await AsyncStorage.getAllKeys();
    // Filtering this fixed list makes the result independent of the order in which storage returns
    // its keys.
    return [...kept, 'Mpin_mobile_number'].filter((key) => left.includes(key));
  };
  await signIn(1);
  await AsyncStorage.multiSet([...kept, 'Mpin_mobile_number'].map((key) => [key, 'x']));
  await clearStorage();
  expect(await signIn(1)).toEqual(kept);
  await clearStorage();
  const brought = { Mpin_status: 'mpin exists', Mpin_mobile_number: '15112345602' };
  // For another customer, only the keys that came with the new sign-in remain.
  expect(await signIn(2, brought)).toEqual(Object.keys(brought));
});
