/*
 * Runs a wrapped page against a fake service and watches what reaches the app: loader requests,
 * toasts, navigation and the callbacks of each call. Rendering the page hands its makeAPICall to
 * the tests, so a page must be open before anything is sent. The first tests call it directly; the
 * later ones go through `ask` and send the page focus and blur events, to see when a chain of
 * requests pauses, ends or continues. Responses arrive after the sending helpers return, so the
 * tests wait for the effects.
 */
import { act, render, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { AppContext, initialContext } from '#/core/AppContext';
import { navigate } from '#/core/navigation/NavigationService';
import { updateTabSession } from '#/core/store/tabSession';
import { post, type MakeAPICall } from '#/core/transport/request';
import { serviceForTests, signInAsha } from '../../../service/serviceForTests';
import { ask, type AskOptions } from './ask';
import { hocComponentFetcherWithLoader, type ScreenWrapperProps } from './hoc';
import { PageLeftError } from './PageVisits';

// Jest moves this call above the imports, so the wrapper gets the mocked navigate too and signing
// out only records a call.
jest.mock('#/core/navigation/NavigationService');

const service = serviceForTests();
const path = '/commons/TICKEREUROLOGIN';

/**
 * Set on each render of the page, so it belongs to the page rendered last.
 */
let makeAPICall: MakeAPICall;
const Page = hocComponentFetcherWithLoader()((props: ScreenWrapperProps) => {
  makeAPICall = props.makeAPICall;
  return <Text>{props.isLoading ? 'loading' : 'ready'}</Text>;
});

const ShowToast = jest.fn();
const ShowLoader = jest.fn();

async function openPage(props = {}) {
  signInAsha(service());
  return render(
    <AppContext value={{ ...initialContext, ShowToast, ShowLoader }}>
      <Page {...props} />
    </AppContext>,
  );
}

/**
 * Returns without waiting for the response; the callbacks may still be uncalled.
 */
async function send() {
  const onSuccess = jest.fn();
  const onError = jest.fn();
  await act(async () => {
    makeAPICall(post(path, { instanceId: 1771601921 }), onSuccess, onError);
  });
  return { onSuccess, onError };
}

// Unmounting a page also calls ShowLoader, so the cleanup after one test would otherwise add to
// the calls counted in the next.
beforeEach(() => jest.clearAllMocks());

test('the loader shows until the decrypted response arrives', async () => {
  await openPage();
  const { onSuccess } = await send();
  await waitFor(() => expect(onSuccess).toHaveBeenCalled());
  expect(onSuccess.mock.lastCall[0]).toMatchObject({ status: 'success' });
  expect(ShowLoader.mock.calls.map(([request]) => request.isLoading)).toEqual([true, false]);
  // Matching against an array also checks its length: exactly one request was sent.
  expect(service().requests).toMatchObject([{ path, isEnciphered: true }]);
  expect(screen.getByText('ready')).toBeOnTheScreen();
});

test('the loader shows until the last of several responses arrives', async () => {
  await openPage();
  const onSuccess = jest.fn();
  await act(async () => {
    const request = post(path, { instanceId: 1771601921 });
    for (const sent of [request, request]) makeAPICall(sent, onSuccess);
  });
  await waitFor(() => expect(onSuccess).toHaveBeenCalledTimes(2));
  const changes = ShowLoader.mock.calls.map(([request]) => request.isLoading);
  // The requests under way go 1, 2, 1, 0, and each step tells the loader whether the count is
  // above zero.
  expect(changes).toEqual([true, true, true, false]);
});

const unable = 'Unable to process the request, please try after some time';

test.each([
  ['a service error', () => service().refuse(path, 500), { code: 500 }, unable],
  ['a damaged response', () => service().damage(path, 'part1'), {}, unable],
  ['a response to another request', () => service().damage(path, 'part2'), {}, unable],
  ['an unavailable service', () => service().refuse(path, 503), { code: 503 }, unable],
  [
    'a missing connection',
    () => service().close(),
    { code: 498 },
    'Please check internet connection, we are unable to reach our servers',
  ],
])('%s calls onError once and shows one toast', async (_case, spoil, error, message) => {
  await openPage();
  // The service is spoiled only after the page has opened, so just the request under test meets
  // the failure.
  await spoil();
  const { onSuccess, onError } = await send();
  await waitFor(() => expect(onError).toHaveBeenCalledTimes(1));
  expect(onError.mock.lastCall[0]).toMatchObject(error);
  await waitFor(() => expect(ShowToast).toHaveBeenCalled());
  // Comparing the whole list shows that there was one toast, not merely that the last one was
  // right.
  expect(ShowToast.mock.calls.map(([toast]) => toast.message)).toEqual([message]);
  // The wrapper also passes itself as `owner`, which this comparison leaves open.
  expect(ShowLoader).toHaveBeenLastCalledWith(expect.objectContaining({ isLoading: false }));
  expect(onSuccess).not.toHaveBeenCalled();
});

test.each([
  [401, 'Unauthorized'],
  [403, 'Your session has ended'],
  [405, 'Method Not Allowed'],
  [406, 'Not Acceptable'],
])('status %i opens the sign-out page', async (status, message) => {
  await openPage();
  // The service sends the same message with each status, but only 403 shows it; the other rows
  // expect a fixed text.
  service().refuse(path, status, { message: 'Your session has ended' });
  const { onSuccess, onError } = await send();
  await waitFor(() => expect(navigate).toHaveBeenCalledWith('Logout'));
  expect(ShowToast.mock.lastCall[0]).toMatchObject({ message });
  expect(ShowLoader).toHaveBeenLastCalledWith(expect.objectContaining({ isLoading: false }));
  expect(onSuccess).not.toHaveBeenCalled();
  expect(onError).not.toHaveBeenCalled();
});

test('the loader still shows for the next request after a silent one was refused', async () => {
  await openPage();
  // Only the first request is refused, so the next one can succeed.
  service().refuse(path, 401, { times: 1 });
  await act(async () => {
    // The fourth argument is onLoading, which makes this the silent request.
    makeAPICall(post(path, { instanceId: 1771601921 }), undefined, undefined, () => {});
  });
  await waitFor(() => expect(navigate).toHaveBeenCalledWith('Logout'));
  // Signing out hides the loader itself; that call must not count below.
  ShowLoader.mockClear();
  const { onSuccess } = await send();
  await waitFor(() => expect(onSuccess).toHaveBeenCalled());
  // The silent request must leave the count of requests at 0. At -1, the next request would only
  // raise it to 0 and the loader would stay hidden.
  expect(ShowLoader.mock.calls.map(([request]) => request.isLoading)).toEqual([true, false]);
});

describe('a chain of requests', () => {
  /** A page that stays mounted while another one covers it, as on a phone. */
  async function openKeptPage() {
    // Holds one listener for each event, which is enough because the wrapper adds a single one for
    // focus and one for blur.
    const listeners = new Map<string, () => void>();
    const addListener = (event: string, listener: () => void) => {
      listeners.set(event, listener);
      return () => {};
    };
    await openPage({ navigation: { addListener } });
    return (event: 'focus' | 'blur') => act(async () => listeners.get(event)?.());
  }

  async function begin(options?: AskOptions) {
    const outcome = jest.fn();
    // The chain is not awaited, since a paused one settles only after the customer returns. The
    // mock records how it ended, or stays uncalled while it is pending.
    await act(async () => {
      void ask(makeAPICall, post(path, { instanceId: 1771601921 }), options).then(
        () => outcome('answered'),
        (failure: unknown) => outcome(failure instanceof PageLeftError ? 'left' : 'failed'),
      );
    });
    return outcome;
  }

  const loaderChanges = () => ShowLoader.mock.calls.map(([{ isLoading }]) => isLoading);

  it('pauses when the customer leaves the page, and ends when they return', async () => {
    const tell = await openKeptPage();
    const outcome = await begin();
    await tell('blur');
    // The loader goes down at once, and again when the response arrives.
    await waitFor(() => expect(loaderChanges()).toEqual([true, false, false]));
    // A request begun while the page is covered is not sent, so the service still counts one.
    const later = await begin();
    expect(service().requests).toHaveLength(1);
    expect(outcome).not.toHaveBeenCalled();
    await tell('focus');
    // The return ends both chains, the one whose response came while the page was covered and the
    // one never sent. Only a chain begun afterwards gets an answer.
    expect([outcome.mock.calls, later.mock.calls]).toEqual([[['left']], [['left']]]);
    const next = await begin();
    await waitFor(() => expect(next).toHaveBeenCalledWith('answered'));
  });

  it.each([{}, { outlivesPage: true }])(
    'ends when the session ends, with the options %j',
    async (options) => {
      await openKeptPage();
      // Signs the tab in first, so that the next update really ends a session.
      updateTabSession({ isSignedIn: true });
      const outcome = await begin(options);
      updateTabSession({ isSignedIn: false });
      await waitFor(() => expect(outcome).toHaveBeenCalledWith('left'));
    },
  );

  it('ends when the service rejects the session', async () => {
    const tell = await openKeptPage();
    service().refuse(path, 401);
    // Each `begin` returns before its chain ends, so both are started before either outcome is
    // checked.
    const [outcome, sent] = [await begin(), await begin({ outlivesPage: true })];
    await waitFor(() => expect(sent).toHaveBeenCalledWith('left'));
    // The ordinary chain stays pending after the refusal and ends only once the page has been left
    // and entered again; the one with outlivesPage ends without that.
    expect(outcome).not.toHaveBeenCalled();
    await tell('blur');
    await tell('focus');
    await waitFor(() => expect(outcome).toHaveBeenCalledWith('left'));
  });

  it('continues after the customer has left the page if outlivesPage is set', async () => {
    const tell = await openKeptPage();
    const outcome = await begin({ outlivesPage: true });
    await tell('blur');
    // No focus event follows the blur, so the answer came while the page was still covered.
    await waitFor(() => expect(outcome).toHaveBeenCalledWith('answered'));
  });
});
