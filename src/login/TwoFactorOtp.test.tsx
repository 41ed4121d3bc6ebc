/*
 * Drives TwoFactorOtp through its dialog, with a fake service for the network and fake timers for
 * the clock. Host plays the login page: it keeps the id of the code and unmounts the view when
 * asked to close it. Before each test a new Host is rendered with answers that succeed; a test
 * that needs another answer replaces it in the service before the press that sends the request.
 */
import { act, fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { useState } from 'react';
import { AppContext, initialContext } from '#/core/AppContext';
import { messages } from '#/core/tables/messages';
import { FakeService } from '#/core/transport/fakeServiceForTests';
import { TwoFactorOtp } from './TwoFactorOtp';

const ShowToast = jest.fn();
const onVerifyOTPSuccess = jest.fn();

/**
 * Must be set before Host renders, because Host reads makeAPICall from it.
 */
let service: FakeService;

function Host() {
  const [otpID, setOtpID] = useState<number | string>(7);
  const [isOpen, setOpen] = useState(true);
  return (
    <AppContext value={{ ...initialContext, ShowToast }}>
      {isOpen && (
        <TwoFactorOtp
          makeAPICall={service.makeAPICall}
          measure="HDPI"
          regFlag="Login"
          owner={{ userId: 'asha', sessionId: 's', instanceId: 1, countryId: 80 }}
          otpID={otpID}
          setOtpID={setOtpID}
          onVerifyOTPSuccess={onVerifyOTPSuccess}
          dismissOTPView1={() => setOpen(false)}
        />
      )}
    </AppContext>
  );
}

/**
 * A simulated press waits between its steps, and under fake timers that wait ends only if
 * something advances them.
 */
const user = userEvent.setup({ advanceTimers: jest.advanceTimersByTime });
const press = (name: string) => user.press(screen.getByRole('button', { name }));
/**
 * The async variant also lets promises settle between timers, and act applies the state updates
 * before the next assertion.
 */
const pass = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000));
const input = () => screen.getByLabelText(messages.ENTER_SIX_DIGIT_OTP);
const isOpen = () => screen.queryByText(messages.VERIFY_WITH_OTP) !== null;

/** Phones stop an app's timers in the background, while the clock goes on. */
async function spendInBackground(seconds: number) {
  // Moves the clock without firing a timer. The second that follows lets a timer run and notice
  // the jump, so a call with 100 takes 101 seconds in all.
  jest.setSystemTime(Date.now() + seconds * 1000);
  await pass(1);
}

beforeEach(async () => {
  // Comes before the render, so that the dialog starts its countdown on the fake clock.
  jest.useFakeTimers();
  jest.clearAllMocks();
  // The resent code has id 8 while Host starts with 7, which shows which of the two a later
  // request verifies.
  service = new FakeService({
    CsrfToken: { status: 'success', csrfToken: 'token' },
    verifyOTP: { status: 'success', result: { status: 'success' } },
    sendOTP: { status: 'success', result: { status: 'success', id: 8 } },
  });
  await render(<Host />);
});
afterEach(() => jest.useRealTimers());

test('a code expires after five minutes, including time in the background', async () => {
  await pass(61);
  screen.getByText('OTP will expire in 04:00 mins');
  // The next step takes 101 seconds, so the display falls from 240 to 139, or 02:19. The one after
  // it brings the total to 61 + 101 + 138 = 300 with the view still open, and one more second
  // closes it.
  await spendInBackground(100);
  screen.getByText('OTP will expire in 02:19 mins');
  await spendInBackground(137);
  expect(isOpen()).toBe(true);
  await pass(1);
  expect(isOpen()).toBe(false);
  expect(ShowToast).not.toHaveBeenCalled();
});

test('a new code can be requested after a delay, and replaces the first one', async () => {
  await pass(20);
  expect(screen.getByRole('button', { name: 'Resend OTP in 01' })).toBeDisabled();
  await pass(1);
  await fireEvent.changeText(input(), '123');
  await press('Resend OTP');
  screen.getByText('OTP sent successfully');
  screen.getByText('OTP will expire in 05:00 mins');

  await press('Submit');
  screen.getByText('Please enter OTP');
  await fireEvent.changeText(input(), '246810');
  // Six digits alone send nothing here, because submitsWhenFilled is on only for the web.
  expect(onVerifyOTPSuccess).not.toHaveBeenCalled();
  await press('Submit');
  expect(service.sent.at(-1)).toMatchObject({ name: 'verifyOTP', payload: { id: 8 } });
  expect(onVerifyOTPSuccess).toHaveBeenCalledTimes(1);
  // The dialog stays busy until its host opens the first page.
  expect(screen.getByRole('button', { name: 'Submit' })).toBeDisabled();
});

test('a refused resend keeps the earlier code and stops its countdown', async () => {
  const result = { message: 'No further code', isResendOTPCountExceed: true };
  service.answers.sendOTP = { status: 'success', result };
  await pass(31);
  await press('Resend OTP');
  screen.getByText('No further code');
  expect(screen.getByRole('button', { name: 'Resend OTP' })).toBeDisabled();
  // Twice the life of a code. The display keeps the value it had 31 seconds in, and the view stays
  // open.
  await pass(600);
  screen.getByText('OTP will expire in 04:30 mins');
  expect(screen.getByRole('button', { name: 'Resend OTP' })).toBeDisabled();
});

test('the last attempt and the last resend can still succeed', async () => {
  // The flag for a used-up count comes with a success here, and the success must win.
  const counted = { status: 'success', isOTPCountExceed: true };
  service.answers.sendOTP = { status: 'success', result: { ...counted, id: 8 } };
  service.answers.verifyOTP = { status: 'success', result: counted };
  await pass(21);
  await press('Resend OTP');
  screen.getByText('OTP sent successfully');
  await fireEvent.changeText(input(), '246810');
  await press('Submit');
  expect(onVerifyOTPSuccess).toHaveBeenCalledTimes(1);
});

test('the view reports a wrong code or a lost response, and closes after too many wrong codes', async () => {
  const enter = async (result?: object) => {
    // Without a result the service has no answer for verifyOTP, which plays the lost response.
    service.answers.verifyOTP = result && { status: 'success', result };
    await press('Submit');
  };
  // Typed once for all three attempts: emptiesWrongCode is off outside the web, so the field keeps
  // the code.
  await fireEvent.changeText(input(), '111111');
  await enter({ status: 'fail' });
  screen.getByText('Please enter valid OTP sent to your registered mobile number.');
  await enter();
  screen.getByText(/^Unable to process the request/);
  await enter({ status: 'fail', message: 'Too often', isOTPCountExceed: true });
  expect(isOpen()).toBe(false);
  // The view is gone by now, so the message has to appear in a toast.
  expect(ShowToast).toHaveBeenCalledWith(expect.objectContaining({ message: 'Too often' }));
  expect(onVerifyOTPSuccess).not.toHaveBeenCalled();
});
