import { Platform } from 'react-native';
import { Refusal } from '#/core/screen/failures';
import { messages } from '#/core/tables/messages';
import { serviceNames } from '#/core/tables/serviceNames';
import { askAs } from '#/core/transport/csrfToken';
import { encodeBase64 } from '#/core/transport/encodeBase64';
import { isSuccess, postAs, type MakeAPICall, type Request } from '#/core/transport/request';
import { CodeDialog } from '#/ui/CodeDialog';
import { CODE_NOT_VERIFIED, type CodeRules } from '#/ui/codeRules';
import type { TrackEntries } from './trackForm';

interface Props extends TrackEntries {
  /** The session that the code belongs to, where there is one. */
  sessionId?: string;
  makeAPICall: MakeAPICall;
  /** The code was right. */
  verifyTrackNumber: () => void;
  dismissOTPView1: () => void;
}

const rules: CodeRules = {
  validity: 900,
  staysAtEnd: true,
  submitsWhenFilled: Platform.OS !== 'web',
  closesWhenLost: true,
};

/** Under these the service knows the visitors who track a transfer. */
const TRACKING_INSTANCE = 1000000001;
const TRACKING_COUNTRY = 77;

/** Asks a visitor for the one-time password that goes with a transfer. */
export function TrackOtpPopup({
  trackId,
  userId,
  sessionId,
  makeAPICall,
  verifyTrackNumber,
  dismissOTPView1,
}: Props) {
  const login = encodeBase64(userId);
  const send = async (request: Request) => {
    const owner = { userId, instanceId: TRACKING_INSTANCE };
    const { status } = await askAs(makeAPICall, owner, request, { type: 'TRACKNO' });
    if (isSuccess(status)) return;
    throw new Refusal(CODE_NOT_VERIFIED);
  };
  const shared = { sessionId, userId: null, regFlag: 'TRACKNO' };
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
        const payload = { ...shared, otp: encodeBase64(code) };
        return send(
          postAs(login, '/signup/verifyOTPOthers', payload, serviceNames.SIGNUP_OTP_VERIFY),
        );
      }}
      onVerified={verifyTrackNumber}
      resend={() => {
        const payload = { ...shared, email: login, country: TRACKING_COUNTRY, trackNo: trackId };
        return send(postAs(login, 'tracking/sendOtp', payload, serviceNames.TRACK_TRANSACTION_OTP));
      }}
      onClose={dismissOTPView1}
      isInPage
    />
  );
}
