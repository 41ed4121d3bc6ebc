/*
 * Runs `callApi` against a mocked `fetch`, with real encryption under the fixed pass phrase
 * "phrase". Before each test, the store and the tab session get the same token and `fetch` gets a
 * successful encrypted answer, so a test sets up just what differs. `call` sends the base request
 * with changes, `answer` sets what comes back, and `sent` reads the last `fetch` call. The checks
 * cover both directions: headers and body on the way out, the outcome on the way back.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { generateKeyPairSync } from 'node:crypto';
import { keyValueStore } from '#/core/platform/keyValueStore';
import { setTraceService } from '#/core/platform/performanceTraces';
import { settings } from '#/core/settings';
import { storePrefData } from '#/core/store/deviceStore';
import { updateTabSession } from '#/core/store/tabSession';
import { callApi } from './callApi';
import { decrypt, encrypt } from './envelope';
import { Types, type Request } from './request';
import { generateCaptcha, getCSRF, verifyCaptcha } from './sessionRequests';

/**
 * `encrypt` reads the key from the settings at each call, so setting it once here is enough. The
 * private half is dropped, as these tests open `part1` with the pass phrase and never open
 * `part2`.
 */
const { publicKey } = generateKeyPairSync('rsa', { modulusLength: 2048 });
settings.servicePublicKey = publicKey.export({ type: 'spki', format: 'pem' }).toString();

const fetchMock = jest.spyOn(globalThis, 'fetch');
/**
 * Knows one pending request, "r1". Any other id gives an empty pass phrase, with which decryption
 * fails.
 */
const lookup = jest.fn((requestId: string) => (requestId === 'r1' ? 'phrase' : ''));

const request: Request = { url: '/login/x', type: Types.POST, payload: { a: 1 }, tag: 'X' };

const call = (changes: Partial<Request> = {}) =>
  callApi({ ...request, ...changes }, lookup, 'phrase');

function answer(body: object | string, status = 200, statusText = '') {
  // A string goes out as it is, so that a test can answer with HTML or with an empty body.
  const text = typeof body === 'string' ? body : JSON.stringify(body);
  // Builds a new `Response` for each call, because a response body can be read only once.
  fetchMock.mockImplementation(async () => new Response(text, { status, statusText }));
}

/**
 * A response carries the id of its request in `part2`, where `encrypt` puts the encrypted pass
 * phrase, so just `part1` is taken from it.
 */
const sealed = (body: object, part2 = 'r1') => ({ part1: encrypt(body, 'phrase')?.part1, part2 });

/**
 * `Headers` turns the names into lower case, which is why the expected headers are written that
 * way.
 */
function sent() {
  const [address, init] = fetchMock.mock.lastCall ?? [];
  return { address, ...init, headers: Object.fromEntries(new Headers(init?.headers)) };
}

beforeEach(async () => {
  // Clears the recorded calls but keeps the implementations, so `lookup` still answers for "r1".
  jest.clearAllMocks();
  await AsyncStorage.clear();
  storePrefData('auth_token', 'bearer');
  // The tab holds the same token as the store. If a test changes one for a signed-in tab,
  // `callApi` sees a foreign session and sends nothing.
  updateTabSession({ authToken: 'bearer', isSignedIn: false });
  storePrefData('csrf_token', 'csrf');
  answer(sealed({ status: 'success' }));
});

const json = { 'content-type': 'application/json' };
/**
 * The form that `encodeBase64` gives an id of 58 characters: 57 fill the first line of 76, and the
 * last one needs four more.
 */
const longId = `${'A'.repeat(76)}\nBB==`;

// Each row lists the headers expected besides the content type. The first rule that applies in
// `tokenHeaders` wins, so a user id counts only if `authRequired` is false.
test.each<[string, Partial<Request>, object]>([
  ['the bearer token', {}, { authorization: 'Bearer bearer' }],
  [
    'only the bearer token, even if it names a user',
    { userId: 'u', csrfToken: true },
    { authorization: 'Bearer bearer' },
  ],
  ['CSRF token and user', generateCaptcha('ID=='), { 'x-csrf-token': 'csrf', 'user-id': 'ID==' }],
  [
    'a long user id on one line',
    { authRequired: false, userId: longId },
    { 'x-csrf-token': 'csrf', 'user-id': longId.replace('\n', '') },
  ],
  ['the CSRF token', { authRequired: false, csrfToken: true }, { 'x-csrf-token': 'csrf' }],
  ['no token', getCSRF('ID==', 1, 'REGISTRATION', 'E'), {}],
  [
    'the bearer token for a captcha',
    verifyCaptcha(1, '2', 'x'),
    { authorization: 'Bearer bearer' },
  ],
])('a request carries %s', async (_, changes, headers) => {
  await call(changes);
  // Compares the complete set, so a token too many fails as well as a missing one.
  expect(sent().headers).toEqual({ ...json, ...headers });
});

test('a request is encrypted with the payload that it had when it was made', async () => {
  const payload = { a: 1, requestId: 'r1' };
  storePrefData('auth_token', 'newest');
  updateTabSession({ authToken: 'newest' });
  // The path has no leading slash here, yet the address checked below has exactly one between host
  // and path.
  const answered = call({ payload, url: 'login/x' });
  // `callApi` has already serialised the payload before its first `await`, so "r2" must not reach
  // the body.
  payload.requestId = 'r2';
  expect(await answered).toEqual({ tag: 'X', data: { status: 'success' } });
  const { address, method, credentials, body, headers } = sent();
  expect([address, method, credentials]).toEqual(['http://service.test/login/x', 'POST', 'omit']);
  expect(headers).toMatchObject({ authorization: 'Bearer newest' });
  expect(decrypt(JSON.parse(String(body)).part1, 'phrase')).toEqual({ a: 1, requestId: 'r1' });
});

test('forms and requests that opt out of encryption are sent and answered unencrypted', async () => {
  answer({ status: 'success' });
  expect(await call({ removeEncyption: true })).toEqual({ tag: 'X', data: { status: 'success' } });
  expect(sent().body).toBe('{"a":1}');
  const form = new FormData();
  expect(await call({ payload: form })).toEqual({ tag: 'X', data: { status: 'success' } });
  expect(sent().body).toBe(form);
  // No content type is set for a form, since `fetch` has to add it together with the boundary.
  expect(sent().headers).toEqual({ authorization: 'Bearer bearer' });
  // An unencrypted success returns before the pass phrase is looked up.
  expect(lookup).not.toHaveBeenCalled();
});

// An unreadable answer with status 200 still counts as an answer, with its tag but without data.
// For failures, the body's message is used for 403 alone; an encrypted 403 has no readable
// message, and an empty one falls back to the status text.
test.each<[string, object | string, number, string, object]>([
  ['a response to an unknown request', sealed({}, 'r2'), 200, '', { tag: 'X', data: undefined }],
  ['a damaged response', { part1: 'x', part2: 'r1' }, 200, '', { tag: 'X', data: undefined }],
  ['a response that is not JSON', '<html>', 200, '', { tag: 'X', data: undefined }],
  [
    'status 401',
    { part2: 'r1', message: 'no' },
    401,
    'Unauthorized',
    { code: 401, message: 'Unauthorized' },
  ],
  [
    'status 403 with a message',
    { part2: 'r1', message: 'no' },
    403,
    'F',
    { code: 403, message: 'no' },
  ],
  ['status 403 without a body', '', 403, 'Forbidden', { code: 403, message: 'Forbidden' }],
  [
    'status 403 with an encrypted body',
    sealed({ message: 'no' }),
    403,
    'F',
    { code: 403, message: undefined },
  ],
  ['status 500', '<html>', 500, 'Server Error', { code: 500, message: 'Server Error' }],
])('callApi returns the right outcome for %s', async (_, body, status, statusText, outcome) => {
  answer(body, status, statusText);
  expect(await call()).toEqual(outcome);
});

test('a 401 that arrives after the next sign-in does not end the new session', async () => {
  fetchMock.mockImplementation(async () => {
    // The token changes while the request is under way. `callApi` sent "bearer" but finds "new"
    // afterwards, so it reports 9999 with `isRefused` and not 401.
    storePrefData('auth_token', 'new');
    return new Response('', { status: 401 });
  });
  expect(await call()).toEqual({ code: 9999, isRefused: true });
});

test.each([
  ['another session has replaced this one', 'new'],
  ['another tab has signed out', undefined],
])('nothing is sent once %s', async (_case, token) => {
  updateTabSession({ isSignedIn: true });
  await keyValueStore.removeItem('auth_token');
  // Without a token the store stays empty, as after a sign-out in another tab.
  if (token) storePrefData('auth_token', token);
  expect(await call()).toEqual({ code: 9999 });
  expect(fetchMock).not.toHaveBeenCalled();
  // A login in progress has its own token.
  await call({ authToken: 'login' });
  // A token given with the request skips the session check and takes precedence over the stored
  // one.
  expect(sent().headers).toMatchObject({ authorization: 'Bearer login' });
});

test('an error response also completes its pending request', async () => {
  // The status is an error, but `part2` still names the request, whose pass phrase has to be
  // looked up so that it can be forgotten.
  answer({ part2: 'r1' }, 500);
  await call();
  expect(lookup).toHaveBeenCalledWith('r1');
});

test('the code is 498 without a connection, and 9999 after a timeout of 80 seconds', async () => {
  fetchMock.mockRejectedValueOnce(new TypeError('Network request failed'));
  expect(await call()).toEqual({ code: 498 });

  // Has to come before the call, so that the time limit in `exchange` runs on the fake clock.
  jest.useFakeTimers();
  // The response starts, but never ends.
  fetchMock.mockImplementationOnce(async (_, init) =>
    Object.assign(new Response(), {
      // Rejects when the signal aborts, as a real body would. This shows that the limit covers
      // reading the body and not just the wait for the headers.
      text: () =>
        new Promise((_resolve, reject) =>
          init?.signal?.addEventListener('abort', () => reject(new Error())),
        ),
    }),
  );
  const late = call();
  await jest.advanceTimersByTimeAsync(79_000);
  // `late` comes first in the race, so it would win if it had already settled; "waiting" proves
  // that it is still pending after 79 seconds.
  expect(await Promise.race([late, 'waiting'])).toBe('waiting');
  await jest.advanceTimersByTimeAsync(1_000);
  expect(await late).toEqual({ code: 9999 });
  jest.useRealTimers();
});

test('a failing trace does not stop a request, but an unsupported type does', async () => {
  setTraceService(() => {
    throw new Error('no trace');
  });
  expect(await call()).toMatchObject({ data: { status: 'success' } });
  // The first call did reach `fetch`, so its record has to go before the check that the second one
  // does not.
  fetchMock.mockClear();
  await expect(call({ type: Types.MULTIPART })).rejects.toThrow(TypeError);
  expect(fetchMock).not.toHaveBeenCalled();
});
