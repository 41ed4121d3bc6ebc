/*
 * Connects a `RecoveryCode` to the `CodeDialog`, for both the forgotten password and the forgotten
 * user id. The code object knows which requests to make; this view passes them its own
 * `makeAPICall` and turns a reply that isn't done into a thrown `Refusal`, so that the dialog sees
 * a refusal and a failed request alike as a rejected promise.
 */
import { use, useEffect } from 'react';
import { Platform } from 'react-native';
import { AppContext } from '#/core/AppContext';
import { Refusal } from '#/core/screen/failures';
import { hocComponentFetcherWithLoader, type ScreenWrapperProps } from '#/core/screen/hoc';
import { messages } from '#/core/tables/messages';
import { CodeDialog } from '#/ui/CodeDialog';
import type { CodeRules } from '#/ui/codeRules';
import { isNarrow } from '#/ui/styles/responsive';
import { isDone, type RecoveryCode, type RecoveryReply } from './recoveryRequests';

interface Props extends ScreenWrapperProps {
  code: RecoveryCode;
  onVerified: () => void;
  onClose: () => void;
}

const rules: CodeRules = { validity: 600, backgroundLimit: 900, submitsWhenFilled: true };

/** Asks a customer who can't sign in for the one-time password sent to the mobile number. */
function RecoveryOtp({ makeAPICall, measure, code, onVerified, onClose }: Props) {
  const { hideDrawerMenu } = use(AppContext);
  // The effect does nothing on mount. Its cleanup runs when the view goes, whether the code was
  // verified or the dialog closed.
  useEffect(() => () => hideDrawerMenu({ hideMenu: false }), [hideDrawerMenu]);

  return (
    <CodeDialog
      rules={rules}
      text={messages.PLEASE_ENTER_6DIGIT_OTP}
      ids={{ resend: 'signup_otp_resend', submit: 'signup_otp_submit' }}
      verify={async (typed) =>
        refuseUnlessDone(await code.verify(makeAPICall, typed), messages.ERROR_MSG_INVALID_OTP)
      }
      onVerified={onVerified}
      resend={async () => refuseUnlessDone(await code.sendAgain(makeAPICall))}
      onClose={onClose}
      isStacked={Platform.OS !== 'web' && isNarrow(measure)}
      isInPage
    />
  );
}

/**
 * A failed verification passes a fixed text of its own. Resending passes none, so the service's
 * message is shown.
 */
function refuseUnlessDone(reply: RecoveryReply, text = reply.message) {
  if (!isDone(reply)) throw new Refusal(text);
}

/** Wrapped so that it has its own `makeAPICall`, whose requests end when the view closes. */
export default hocComponentFetcherWithLoader()(RecoveryOtp);
