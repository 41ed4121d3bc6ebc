/*
 * Runs `CodeDialog` through typing, waiting, resending and closing, with the service and the clock
 * under the test's control. `open` mounts the dialog with mocks that all tests share, `pass` lets
 * its one-second interval run, and `cells` finds the code input. Each test sets the outcome of
 * `verify` or `resend` before the step that triggers the request. Fake timers have to be on before
 * `open`, because the dialog reads the time and starts its interval as it mounts.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { AppContext, initialContext } from '#/core/AppContext';
import { RequestFailure } from '#/core/screen/ask';
import { Refusal } from '#/core/screen/failures';
import { messages } from '#/core/tables/messages';
import { CodeDialog } from './CodeDialog';
import type { CodeRules } from './codeRules';

const ShowToast = jest.fn();
const onClose = jest.fn();
const onVerified = jest.fn();
const verify = jest.fn();
const resend = jest.fn();

const open = (rules: CodeRules) =>
  render(
    <AppContext value={{ ...initialContext, ShowToast }}>
      <CodeDialog
        rules={rules}
        text={messages.PLEASE_ENTER_6DIGIT_OTP}
        ids={{ close: 'close', resend: 'resend', submit: 'submit' }}
        verify={verify}
        onVerified={onVerified}
        resend={resend}
        onClose={onClose}
      />
    </AppContext>,
  );

/**
 * Fake timers move `Date.now()` along with the interval, so the ticks see the time pass. The async
 * variant also lets pending promises settle in between.
 */
const pass = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000));
const cells = () => screen.getByLabelText(messages.ENTER_SIX_DIGIT_OTP);

beforeEach(() => {
  jest.useFakeTimers();
  // Also drops return values and queued outcomes, which would otherwise leak into the next test
  // through the shared mocks.
  jest.resetAllMocks();
});
afterEach(() => jest.useRealTimers());

test('the last digit submits the code; a wrong code can be corrected, and the right one is sent only once', async () => {
  await open({ validity: 600, submitsWhenFilled: true });
  verify.mockRejectedValueOnce(new Refusal('Wrong'));
  await fireEvent.changeText(cells(), '123456');
  screen.getByText('Wrong');
  expect(cells()).toHaveProp('value', '123456');
  verify.mockResolvedValue('answer');
  await fireEvent.changeText(cells(), '12345');
  await fireEvent.changeText(cells(), '123457');
  // Ignored, because the dialog stays busy after a success until the host unmounts it.
  await fireEvent(cells(), 'submitEditing');
  expect(verify.mock.calls).toEqual([['123456'], ['123457']]);
  expect(onVerified.mock.calls).toEqual([['answer']]);
});

test('setting the clock back does not delay the resend', async () => {
  await open({ validity: 600, resendWait: 20 });
  await pass(10);
  screen.getByText('Resend OTP in 11');
  jest.setSystemTime(Date.now() - 3_600_000);
  // The first tick finds the clock 3599 seconds behind and moves `sentAt` back as far, so the
  // elapsed time stays at 10 seconds; the other eleven ticks bring it to 21, past the wait of 20.
  // Each second needs its own `act`, so that a tick reads the state left by the one before.
  for (let second = 0; second < 12; second++) await pass(1);
  screen.getByText(messages.RESEND_OTP);
});

test('a code that is being verified when the time runs out still counts', async () => {
  await open({ validity: 600, submitsWhenFilled: true });
  await pass(595);
  let accept = () => {};
  verify.mockReturnValue(new Promise<void>((resolve) => (accept = resolve)));
  await fireEvent.changeText(cells(), '123456');
  // Now 605 seconds have passed, over the validity of 600, but a tick doesn't close a busy dialog.
  await pass(10);
  expect(onClose).not.toHaveBeenCalled();
  await act(accept);
  expect(onVerified).toHaveBeenCalledTimes(1);
});

test('with `staysAtEnd`, the dialog closes only after a long time in the background', async () => {
  const listen = jest.spyOn(AppState, 'addEventListener').mockReturnValue({ remove() {} });
  await open({ validity: 600, staysAtEnd: true, backgroundLimit: 900 });
  // Calls the listener of the first subscription directly, in place of the system.
  const tell = (state: 'active' | 'background') => act(() => listen.mock.calls[0]?.[1](state));
  await pass(700);
  screen.getByText('OTP will expire in 0:00 mins');
  // 899 seconds is just below the limit and 900 just reaches it. The check that opens the second
  // round shows that the first didn't close the dialog.
  for (const seconds of [899, 900]) {
    expect(onClose).not.toHaveBeenCalled();
    await tell('background');
    // Moves the clock without running any ticks.
    jest.setSystemTime(Date.now() + seconds * 1000);
    await tell('active');
  }
  expect(onClose).toHaveBeenCalledTimes(1);
});

// With `staysAtEnd`, a refusal releases the held countdown, which then includes the time since the
// first code. Otherwise it stays frozen where it was when the button was pressed.
test.each([
  [true, '9:30'],
  [undefined, '10:00'],
])('with `staysAtEnd` %p, the clock shows %s after a refused resend', async (staysAtEnd, clock) => {
  await open({ validity: 600, staysAtEnd });
  resend.mockRejectedValue(new Refusal('Not now'));
  await fireEvent.press(screen.getByRole('button', { name: messages.RESEND_OTP }));
  await pass(31);
  screen.getByText('Not now');
  screen.getByText(`OTP will expire in ${clock} mins`);
});

test('with `emptiesWrongCode`, a refused code is cleared, but not one whose response got lost', async () => {
  await open({ validity: 600, submitsWhenFilled: true, emptiesWrongCode: true });
  verify.mockRejectedValueOnce(new RequestFailure({}));
  await fireEvent.changeText(cells(), '123456');
  expect(cells()).toHaveProp('value', '123456');
  verify.mockRejectedValueOnce(new Refusal('Wrong'));
  // Sends the same code again without retyping, as the failure has ended the busy state.
  await fireEvent(cells(), 'submitEditing');
  expect(cells()).toHaveProp('value', '');
});

test('if the response to a resend got lost, a refused code comes with a hint to request a new one', async () => {
  await open({ validity: 600, submitsWhenFilled: true });
  const askAgain = () => fireEvent.press(screen.getByRole('button', { name: messages.RESEND_OTP }));
  verify.mockRejectedValue(new Refusal('Wrong'));
  // A lost response isn't a `Refusal`, so `isCodeLost` stays set until a resend succeeds.
  resend.mockRejectedValueOnce(new RequestFailure({}));
  await askAgain();
  await fireEvent.changeText(cells(), '123456');
  screen.getByText(/press “Resend OTP” for a new one/);
  resend.mockResolvedValue(undefined);
  await askAgain();
  await fireEvent.changeText(cells(), '654321');
  // A string has to match the whole text, so this also proves that the hint is gone.
  screen.getByText('Wrong');
});

test('a dialog that closes while the code is being verified does not call `onVerified`', async () => {
  const { unmount } = await open({ validity: 600, submitsWhenFilled: true });
  let accept = () => {};
  verify.mockReturnValue(new Promise<void>((resolve) => (accept = resolve)));
  await fireEvent.changeText(cells(), '123456');
  await unmount();
  // The answer arrives after unmounting, when `follow` finds `isGone` set and drops it.
  await act(accept);
  expect(onVerified).not.toHaveBeenCalled();
});

test('with `closesWhenLost`, a lost response closes the dialog with a toast', async () => {
  await open({ validity: 600, submitsWhenFilled: true, closesWhenLost: true });
  verify.mockRejectedValue(new RequestFailure({}));
  await fireEvent.changeText(cells(), '123456');
  expect(ShowToast).toHaveBeenCalledWith(
    expect.objectContaining({ message: 'Unable to verify OTP' }),
  );
  expect(onClose).toHaveBeenCalledWith('app');
});
