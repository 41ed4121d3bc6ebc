/*
 * Signs out against a mocked `fetch` and compares what the store holds afterwards. Each test
 * starts with the tokens "old" and "csrf"; `signOut` plays one answer and returns both values as
 * they are then. The expected result depends on whether a JSON answer came and whether the token
 * changed meanwhile.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { getPrefData, storePrefData } from '#/core/store/deviceStore';
import { callLogout } from './callLogout';

const fetchMock = jest.spyOn(globalThis, 'fetch');

beforeEach(async () => {
  await AsyncStorage.clear();
  storePrefData('auth_token', 'old');
  storePrefData('csrf_token', 'csrf');
});

/** Signs out and waits until everything that follows the answer is done. */
async function signOut(answer: () => Promise<Response>) {
  fetchMock.mockImplementationOnce(answer);
  await callLogout('login', 7, 80, 'a', 'old');
  return [await getPrefData('auth_token'), await getPrefData('csrf_token')];
}

test('the session ends at the service, then the store is cleared', async () => {
  // Even status 500 counts as an answer from the service here, because its body is JSON.
  expect(await signOut(async () => new Response('{}', { status: 500 }))).toEqual([
    undefined,
    undefined,
  ]);
  const [address, init] = fetchMock.mock.lastCall ?? [];
  expect(address).toBe('http://service.test/signup/logoutApplication');
  expect(init?.headers).toMatchObject({ Authorization: 'Bearer old' });
  // "LD==" is "a" in Base64, "YQ==", with its letters rotated by 13.
  expect(JSON.parse(String(init?.body))).toEqual({
    loginId: 'login',
    custId: 7,
    countryId: 80,
    emailId: 'LD==',
  });
});

test('a late answer leaves the next session alone', async () => {
  const signInMeanwhile = async () => {
    // Another sign-in replaces the token before the answer arrives.
    storePrefData('auth_token', 'new');
    return new Response('{}');
  };
  expect(await signOut(signInMeanwhile)).toEqual(['new', 'csrf']);
});

test.each([
  ['no connection', () => Promise.reject(new TypeError('Network request failed'))],
  ['no JSON', async () => new Response('<html>')],
])('%s: the store keeps its values for the next try', async (_, answer) => {
  expect(await signOut(answer)).toEqual(['old', 'csrf']);
});
