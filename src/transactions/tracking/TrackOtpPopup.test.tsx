/*
 * Tests the popup for one-time passwords on a full screen, against a fake service whose responses
 * can be changed between steps. The tests follow a code from the input through the token request
 * to the verification, and check the payloads, the callbacks and the toasts. They separate
 * refusals, which keep the popup open, from a lost response, which closes it.
 */
import { fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { openScreen } from '#/app/screenForTests';
import { messages } from '#/core/tables/messages';
import { encodeBase64 } from '#/core/transport/encodeBase64';
import { FakeService } from '#/core/transport/fakeServiceForTests';
import { TrackOtpPopup } from './TrackOtpPopup';

/** Opens the popup in the phone app, with a service that gives these responses. */
async function openPopup(answers: FakeService['answers']) {
  // The given responses come after the default token, so a test can override it, even with an
  // explicit `undefined`.
  const service = new FakeService({
    CsrfToken: { status: 'success', csrfToken: 'token' },
    ...answers,
  });
  const verifyTrackNumber = jest.fn();
  const dismissOTPView1 = jest.fn();
  const { toasts } = await openScreen(() => (
    <TrackOtpPopup
      trackId="G2N10000022"
      userId="asha"
      makeAPICall={service.makeAPICall}
      verifyTrackNumber={verifyTrackNumber}
      dismissOTPView1={dismissOTPView1}
    />
  ));
  // Sets the whole code in one change, as if its last digit had just been typed.
  const enter = (code: string) =>
    fireEvent.changeText(screen.getByLabelText(messages.ENTER_SIX_DIGIT_OTP), code);
  return { service, verifyTrackNumber, dismissOTPView1, toasts, enter };
}

test('submits the code on its last digit, and lets the customer correct it or request another', async () => {
  const { service, verifyTrackNumber, dismissOTPView1, toasts, enter } = await openPopup({
    verifyOTPOthers: { status: 'fail' },
    sendOtp: { status: 'fail', message: 'No more codes today.' },
  });
  // Nothing presses Submit here: the rules send a filled code by themselves outside the web.
  await enter('123456');
  await screen.findByText(/^OTP not verified/);
  // The popup passes just the `type`, so the `valueType` of "U" is filled in by `renewCsrfToken`.
  expect(service.payloadOf('CsrfToken')).toEqual({
    valueName: encodeBase64('asha'),
    instanceId: 1000000001,
    type: 'TRACKNO',
    valueType: 'U',
  });
  // The popup has no `sessionId` here; `toEqual` treats an undefined property like a missing one.
  expect(service.payloadOf('verifyOTPOthers')).toEqual({
    otp: encodeBase64('123456'),
    userId: null,
    regFlag: 'TRACKNO',
  });

  await userEvent.press(screen.getByText('Resend OTP'));
  // The request follows the renewal of the token, so it isn't there right after the press.
  await waitFor(() => expect(service.payloadOf('sendOtp')).toBeDefined());
  expect(service.payloadOf('sendOtp')).toEqual({
    email: encodeBase64('asha'),
    country: 77,
    userId: null,
    regFlag: 'TRACKNO',
    trackNo: 'G2N10000022',
  });

  // A refused resend shows the service's own message, unlike a refused code, which gets a fixed
  // text.
  await screen.findByText('No more codes today.');

  service.answers.verifyOTPOthers = { status: 'success' };
  await enter('654321');
  await waitFor(() => expect(verifyTrackNumber).toHaveBeenCalledTimes(1));
  // Success is reported through `verifyTrackNumber` alone; closing the popup is left to its owner.
  expect(dismissOTPView1).not.toHaveBeenCalled();
  expect(toasts()).toEqual([]);
});

test('closes the popup if the response to a code is lost, but not if the code could not be sent', async () => {
  // Without a token the code is never sent, so the popup stays open and the same code can be
  // submitted again.
  const { service, dismissOTPView1, toasts, enter } = await openPopup({ CsrfToken: undefined });
  await enter('123456');
  await screen.findByText(/^OTP not verified/);
  expect(dismissOTPView1).not.toHaveBeenCalled();

  // The token now arrives, but `verifyOTPOthers` still has no response, so this time the code's
  // own request fails.
  service.answers.CsrfToken = { status: 'success', csrfToken: 'token' };
  await userEvent.press(screen.getByText('Submit'));
  await waitFor(() => expect(dismissOTPView1).toHaveBeenCalledTimes(1));
  expect(toasts()).toEqual(['Unable to verify OTP']);
});
