/*
 * Checks that the device store encrypts values, returns them unchanged, keeps the order of calls
 * and survives errors of the device. Storing returns at once and only queues the write, so a test
 * awaits a later `getPrefData` or removal before it looks into AsyncStorage directly, which
 * bypasses the queue.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { keyValueStore } from '#/core/platform/keyValueStore';
import { getPrefData, isSet, removePrefData, storePrefData, storeValues } from './deviceStore';

beforeEach(() => AsyncStorage.clear());
afterEach(() => jest.restoreAllMocks());

test('values are encrypted, but their keys are not', async () => {
  storePrefData('signin_otp_verified', true);
  storePrefData('account_type', 'INDIVIDUAL');
  // Waits for both writes as well, so the direct reads below find them.
  expect(await getPrefData('account_type')).toBe('INDIVIDUAL');
  // The exact text is compared, so a change of cipher, key or vector that would make values
  // already on devices unreadable fails here.
  expect(await AsyncStorage.getItem('signin_otp_verified')).toBe('XS7MHz3lF9M+7sPVXVkvsg==');
  expect(await AsyncStorage.getItem('account_type')).toBe('Mu2yLqXwwpjega/OAmP89w==');
});

test('stored values are read back unchanged, and missing ones as undefined', async () => {
  expect(await getPrefData('router')).toBeUndefined();
  storePrefData('signin_otp_verified', false);
  storePrefData('is_footer_visible', 'true');
  storePrefData('router', 'Zürich € 😀');
  // False must not be mistaken for a missing value: only null becomes undefined. The text 'true'
  // likewise stays a text, since values are stored as JSON.
  expect(await getPrefData('signin_otp_verified')).toBe(false);
  expect(await getPrefData('is_footer_visible')).toBe('true');
  expect(await getPrefData('router')).toBe('Zürich € 😀');
  // Storing undefined writes nothing, so the earlier value remains.
  storePrefData('router', undefined);
  expect(await getPrefData('router')).toBe('Zürich € 😀');
  // The service can send null in place of a text.
  storeValues(JSON.parse('{"csrf_token":null}'));
  expect(await getPrefData('csrf_token')).toBeUndefined();
  await removePrefData('router');
  expect(await getPrefData('router')).toBeUndefined();
});

test('operations run in the order of their calls, even if the device is slow', async () => {
  // Keeps the real function, which the mock below calls after its delay.
  const { setItem } = keyValueStore;
  jest.spyOn(keyValueStore, 'setItem').mockImplementation(async (key, value) => {
    // The length is that of the encrypted text. "second" fits into 24 characters and is written
    // without delay, while the long token takes 20 ms. Without the queue, the second write would
    // overtake the first.
    await new Promise((resolve) => setTimeout(resolve, value.length > 24 ? 20 : 0));
    await setItem(key, value);
  });
  storePrefData('csrf_token', 'a long first token, slow to write');
  const first = getPrefData('csrf_token');
  storePrefData('csrf_token', 'second');
  const second = getPrefData('csrf_token');
  // Queued after the second read and before the third, which therefore finds nothing.
  void removePrefData('csrf_token');
  expect(await Promise.all([first, second, getPrefData('csrf_token')])).toEqual([
    'a long first token, slow to write',
    'second',
    undefined,
  ]);
});

test('altered values, unencrypted ones and storage errors are read as undefined', async () => {
  storePrefData('router', 'a route name of more than one block');
  await getPrefData('router');
  const kept = (await AsyncStorage.getItem('router')) ?? '';
  // In turn: a changed first character, a missing beginning, JSON that was never encrypted, and an
  // empty text.
  for (const altered of [`B${kept.slice(1)}`, kept.slice(4), '"HomePage"', '']) {
    await AsyncStorage.setItem('router', altered);
    expect(await getPrefData('router')).toBeUndefined();
  }
  // Each mock fails once, so the write, the removal and the read below each meet one error.
  jest.spyOn(keyValueStore, 'getItem').mockRejectedValueOnce(new Error('disk'));
  jest.spyOn(keyValueStore, 'setItem').mockRejectedValueOnce(new Error('disk'));
  jest.spyOn(keyValueStore, 'removeItem').mockRejectedValueOnce(new Error('disk'));
  storePrefData('router', 'HomePage');
  await removePrefData('router');
  expect(await getPrefData('router')).toBeUndefined();
  // A failed operation must not block the queue: the next write and read work again.
  storePrefData('router', 'HomePage');
  expect(await getPrefData('router')).toBe('HomePage');
});

// The text 'undefined' is truthy in JavaScript, so `isSet` has to exclude it by name.
test.each([
  [true, true],
  ['true', true],
  [false, false],
  ['', false],
  ['undefined', false],
  [undefined, false],
])('isSet(%j) is %s', (value, result) => {
  expect(isSet(value)).toBe(result);
});
