/*
 * Drives RequestRunner through a mocked callApi, so each test decides the outcome that the runner
 * must handle. start() builds a runner on a fake host whose methods, apart from isLeft, append to
 * one calls array. Callbacks made with note() append to the same array, which shows their order
 * relative to the host. The tests compare that array, often filtered to toasts or stripped of
 * loader entries. The signed-in flag lives in the shared tabSession, not in the runner.
 */
import { updateTabSession } from '#/core/store/tabSession';
import { callApi } from '#/core/transport/callApi';
import { Types, type ApiResponse, type Request } from '#/core/transport/request';
import { RequestRunner } from './requestRunner';

jest.mock('#/core/transport/callApi');
const send = jest.mocked(callApi);

const request = (): Request<ApiResponse> => ({ url: '/x', type: Types.POST, payload: {} });

function start({ isLeft = false } = {}) {
  const calls: unknown[][] = [];
  const note =
    (name: string) =>
    (...values: unknown[]) =>
      void calls.push([name, ...values]);
  const runner = new RequestRunner({
    setLoading: note('loading'),
    keep: note('keep'),
    ShowToast: ({ message }) => calls.push(['toast', message]),
    isLeft: () => isLeft,
    signOut: note('signOut'),
  });
  return { runner, calls, note };
}

const answer = { status: 'success' };
const taggedAnswer = { status: 'success', tag: 'price' };

test.each([
  [
    'the loader is hidden before onSuccess runs',
    ['onSuccess'],
    [
      ['loading', true],
      ['loading', false],
      ['onSuccess', taggedAnswer],
    ],
  ],
  [
    'onLoading replaces the loader and ends after onSuccess',
    ['onSuccess', 'onLoading'],
    [
      ['onLoading', true],
      ['onSuccess', taggedAnswer],
      ['onLoading', false],
    ],
  ],
  [
    'a response without a callback is kept by the screen',
    [],
    [
      ['loading', true],
      ['loading', false],
      ['keep', { data: taggedAnswer }],
    ],
  ],
])('%s', async (_case, callbacks, expected) => {
  const { runner, calls, note } = start();
  send.mockResolvedValue({ tag: 'price', data: answer });
  await runner.run(request(), Object.fromEntries(callbacks.map((name) => [name, note(name)])));
  // The runner also sets a message key on the answer, here undefined. toEqual ignores such keys;
  // toStrictEqual would fail.
  expect(calls).toEqual(expected);
});

test('a numeric message in a response becomes a string, an object stays unchanged', async () => {
  const { runner, calls, note } = start();
  for (const message of [7, { purposeMessage: 'x' }]) {
    // The round trip through JSON yields the type any, so a message that ApiResponse doesn't allow
    // still passes the type check.
    send.mockResolvedValue(JSON.parse(JSON.stringify({ data: { message } })));
    await runner.run(request(), { onSuccess: note('onSuccess') });
  }
  const arrived = calls.flatMap(([name, answer]) => (name === 'onSuccess' ? [answer] : []));
  expect(arrived).toEqual([{ message: '7' }, { message: { purposeMessage: 'x' } }]);
});

const offline = 'Please check internet connection, we are unable to reach our servers';
const broken = 'Unable to process the request, please try after some time';

test.each([
  [{ code: 401, message: 'Unauthorized' }, [['toast', 'Unauthorized'], ['signOut']]],
  [{ code: 403, message: 'Blocked' }, [['toast', 'Blocked'], ['signOut']]],
  [{ code: 405 }, [['toast', 'Logged out due to inactivity'], ['signOut']]],
  [{ code: 406, message: '' }, [['toast', 'Logged out due to inactivity'], ['signOut']]],
  [
    { code: 500, message: 'x' },
    [
      ['toast', broken],
      ['onError', { code: 500, message: 'x' }],
    ],
  ],
  [
    { code: 498 },
    [
      ['toast', offline],
      ['onError', { code: 498 }],
    ],
  ],
  [{ code: 9999 }, [['onError', { code: 9999 }]]],
  [{ data: undefined }, [['onError', {}]]],
])('a request with the outcome %j results in %j', async (outcome, expected) => {
  const { runner, calls, note } = start();
  send.mockResolvedValue(outcome);
  await runner.run(request(), { onSuccess: note('onSuccess'), onError: note('onError') });
  // With code 9999 or unreadable data, the runner has no immediate text and schedules its usual
  // toast with setTimeout. That timer hasn't fired yet, so only onError is expected.
  expect(calls.filter(([name]) => name !== 'loading')).toEqual(expected);
  expect(calls).toContainEqual(['loading', false]);
});

test.each([
  [
    'a refused request shows nothing to a customer who has left the login',
    false,
    [['onError', { code: 401 }]],
  ],
  [
    'a refused request signs the customer out even after they have left its page',
    true,
    [['toast', 'Logged out due to inactivity'], ['signOut']],
  ],
])('%s', async (_case, isSignedIn, expected) => {
  // A refusal is dropped only if the page was left and nobody is signed in, so the two rows differ
  // in this flag alone. In the first, 401 has no usual text either, and the delayed toast is
  // skipped because isLeft is true.
  updateTabSession({ isSignedIn });
  const { runner, calls, note } = start({ isLeft: true });
  send.mockResolvedValue({ code: 401 });
  await runner.run(request(), { onError: note('onError') });
  expect(calls.filter(([name]) => name !== 'loading')).toEqual(expected);
});

test('any lost response shows the textIfLost of its request', async () => {
  for (const code of [500, 498, 9999]) {
    const { runner, calls } = start();
    send.mockResolvedValue({ code });
    await runner.run({ ...request(), textIfLost: 'Look first.' }, { onError: () => {} });
    expect(calls.filter(([name]) => name === 'toast')).toEqual([['toast', 'Look first.']]);
  }
});

test.each([
  ['Look first.', [['toast', offline]]],
  ['', []],
])('an unsent request with the textIfLost %j shows %j', async (textIfLost, told) => {
  const { runner, calls } = start();
  // An unsent request can't have changed anything, so advice to look first would mislead: the
  // usual text for 498 replaces it.
  send.mockResolvedValue({ code: 498, isUnsent: true });
  await runner.run({ ...request(), textIfLost }, { onError: () => {} });
  expect(calls.filter(([name]) => name === 'toast')).toEqual(told);
});

test('each request has its own id, even if two share a payload', async () => {
  const { runner } = start();
  const ids: unknown[] = [];
  send.mockImplementation(async ({ payload }) => {
    // Copies the payload because both runs write their id into the same object. Without the copy,
    // both entries would be that one object, showing the second id twice.
    ids.push({ ...payload });
    return { data: answer };
  });
  const shared = request();
  await Promise.all([runner.run(shared, {}), runner.run(shared, {})]);
  expect(new Set(ids.map((payload) => JSON.stringify(payload))).size).toBe(2);
  expect(shared.payload).toHaveProperty('requestId');
});

test('a response to one request is not accepted for another', async () => {
  const { runner } = start();
  const opened: string[] = [];
  // Both requests are pending when the responses arrive, swapped.
  send.mockImplementation(async ({ payload }, lookup) => {
    // The mock is called while the runs are being started, before sentIds is initialised. This
    // pause lets the synchronous code below finish first; without it, reading sentIds would throw
    // and nothing would be recorded.
    await Promise.resolve();
    const other = sentIds.find((id) => id !== idOf(payload)) ?? '';
    opened.push(lookup(other));
    return { data: answer };
  });
  const [one, other] = [request(), request()];
  const runs = [runner.run(one, {}), runner.run(other, {})];
  // Each payload starts empty and the runner adds only the request id, so the first entry's value
  // is that id.
  const idOf = (payload: object = {}) => String(Object.entries(payload)[0]?.[1]);
  const sentIds = [one, other].map(({ payload }) => idOf(payload));
  await Promise.all(runs);
  expect(opened).toEqual(['', '']);
});
