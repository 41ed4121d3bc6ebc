/*
 * Connects the general code dialog to the service calls that verify and resend a one-time password
 * for tracking. Both actions go through `send`, which renews the CSRF token, makes the request and
 * turns an unsuccessful status into a `Refusal`. The kind of failure decides what the dialog does
 * next, so the two steps handle errors differently.
 */
import { Platform } from 'react-native';
import { ask } from '#/core/screen/ask';
import { Refusal } from '#/core/screen/failures';
import { useMeasure } from '#/core/screen/useMeasure';
import { messages } from '#/core/tables/messages';
import { serviceNames } from '#/core/tables/serviceNames';
import { renewCsrfToken } from '#/core/transport/csrfToken';
import { encodeBase64 } from '#/core/transport/encodeBase64';
import { isSuccess, postAs, type MakeAPICall, type Request } from '#/core/transport/request';
import { CodeDialog } from '#/ui/CodeDialog';
import { CODE_NOT_VERIFIED, type CodeRules } from '#/ui/codeRules';
import { isBelowLaptop } from '#/ui/styles/responsive';
import type { TrackEntries } from './trackForm';

/**
 * Extends the form's entries, so that the tracking screen can spread its values into the popup.
 */
interface Props extends TrackEntries {
  /** The session that the code belongs to, if there is one. */
  sessionId?: string;
  makeAPICall: MakeAPICall;
  /** Called when the code was right. */
  verifyTrackNumber: () => void;
  dismissOTPView1: () => void;
}

/**
 * A filled code is submitted without a press except on the web. With `closesWhenLost`, a request
 * that fails without a `Refusal` closes the dialog, because the visitor can't know whether the
 * code was used.
 */
const rules: CodeRules = {
  validity: 900,
  staysAtEnd: true,
  submitsWhenFilled: Platform.OS !== 'web',
  closesWhenLost: true,
};

/** The service's instance and country for visitors who track a transfer. */
const TRACKING_INSTANCE = 1000000001;
/**
 * Goes into the payload of a resend, while the instance above is part of the token's owner.
 */
const TRACKING_COUNTRY = 77;

/** Asks a visitor for the one-time password of a transfer. */
export function TrackOtpPopup({
  trackId,
  userId,
  sessionId,
  makeAPICall,
  verifyTrackNumber,
  dismissOTPView1,
}: Props) {
  const measure = useMeasure();
  // Serves both as the identity for `postAs` and as the `email` of a resend.
  const login = encodeBase64(userId);
  // Resolves without a value on success and throws otherwise. `refusal` takes precedence over the
  // service's message when it is given.
  const send = async (request: Request, refusal?: string) => {
    const owner = { userId, instanceId: TRACKING_INSTANCE };
    // The token has to be renewed before the request. The catch covers this step alone and turns
    // its failure into a refusal, which keeps the dialog open.
    await renewCsrfToken(makeAPICall, owner, { type: 'TRACKNO' }).catch(() => {
      // The request itself wasn't sent, so the visitor can try again.
      throw new Refusal(CODE_NOT_VERIFIED);
    });
    // Outside the catch on purpose: a failure here may come after the service received the code,
    // so it must reach the dialog unchanged and count as lost.
    const { status, message } = await ask(makeAPICall, request);
    if (!isSuccess(status)) throw new Refusal(refusal ?? message);
  };
  return (
    <CodeDialog
      rules={rules}
      title={messages.VERIFY_WITH_OTP}
      text={messages.PLEASE_ENTER_6DIGIT_OTP}
      ids={{
        close: 'transaction_confirmation_otp_close',
        resend: 'transaction_confirmation_otp_resend',
        submit: 'transaction_confirmation_otp_submit',
      }}
      verify={(code) => {
        const payload = { sessionId, otp: encodeBase64(code), userId: null, regFlag: 'TRACKNO' };
        return send(
          postAs(login, '/signup/verifyOTPOthers', payload, serviceNames.SIGNUP_OTP_VERIFY),
          CODE_NOT_VERIFIED,
        );
      }}
      onVerified={verifyTrackNumber}
      resend={() => {
        const payload = {
          sessionId,
          email: login,
          country: TRACKING_COUNTRY,
          userId: null,
          regFlag: 'TRACKNO',
          trackNo: trackId,
        };
        // Without a fixed refusal, the visitor reads the service's reason, such as a limit on
        // codes.
        return send(postAs(login, 'tracking/sendOtp', payload, serviceNames.TRACK_TRANSACTION_OTP));
      }}
      isStacked={isBelowLaptop(measure)}
      onClose={dismissOTPView1}
      isInPage
    />
  );
}
