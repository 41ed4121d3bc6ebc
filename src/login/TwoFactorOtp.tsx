import { use, useEffect, useEffectEvent } from 'react';
import { Platform } from 'react-native';
import { AppContext } from '#/core/AppContext';
import { pushPageView } from '#/core/platform/dataLayer';
import { Refusal } from '#/core/screen/failures';
import type { ScreenWrapperProps } from '#/core/screen/hoc';
import type { ServiceId } from '#/core/store/deviceStore';
import * as dialog from '#/ui/codeRules';
import { CodeEnded, resendCode, verifyCode, type CodeOutcome } from './loginCode';
import type { OtpOwner } from './loginRequests';
import { CodeDialog } from './panes';

declare module '#/core/AppContext' {
  interface AppContextValue {
    /** What to tell a customer about a sign-up that was accepted, such as its reference number. */
    leadMesaage?: string;
  }
}

interface Props extends Pick<ScreenWrapperProps, 'makeAPICall' | 'measure'> {
  regFlag: string;
  /** The customer whom the code belongs to. */
  owner: Omit<OtpOwner, 'regFlag'>;
  /** The id of the last code sent. */
  otpID: ServiceId;
  setOtpID: (id: ServiceId) => void;
  onVerifyOTPSuccess: () => void;
  /** Shows the login form again. */
  dismissOTPView1: () => void;
}

const isWeb = Platform.OS === 'web';

const rules: dialog.CodeRules = {
  validity: 300,
  resendWait: 20,
  submitsWhenFilled: isWeb,
  emptiesWrongCode: isWeb,
  hasTwoDigitMinutes: true,
};

/** The second step of every login: asks for the one-time password sent to the customer. */
export function TwoFactorOtp({
  makeAPICall,
  regFlag,
  owner,
  otpID,
  setOtpID,
  onVerifyOTPSuccess,
  dismissOTPView1,
}: Props) {
  const { leadMesaage, hideDrawerMenu } = use(AppContext);
  const codeOwner = { ...owner, regFlag };

  // A partner's page may have left the menu hidden in an earlier session.
  const showMenu = useEffectEvent(() => hideDrawerMenu({ hideMenu: false }));
  useEffect(() => {
    pushPageView('sign-up/Verify OTP');
    return () => showMenu();
  }, []);

  return (
    <CodeDialog
      rules={rules}
      text={dialog.CODE_SENT_TO_BOTH}
      note={leadMesaage}
      ids={{
        close: 'signup_otp_close_btn',
        resend: 'signup_otp_resend',
        submit: 'signup_otp_submit',
      }}
      verify={(code) => outcomeOf(verifyCode(makeAPICall, codeOwner, code, otpID))}
      onVerified={onVerifyOTPSuccess}
      resend={async () => {
        const { codeId = 0 } = await outcomeOf(resendCode(makeAPICall, codeOwner));
        setOtpID(codeId);
      }}
      onClose={dismissOTPView1}
    />
  );
}

/** Translates the outcome of a code request into the errors that the dialog understands. */
async function outcomeOf(reply: Promise<CodeOutcome>): Promise<CodeOutcome> {
  const outcome = await reply.catch((failure: unknown) => {
    throw failure instanceof CodeEnded ? new dialog.CodeEnded(failure.message) : failure;
  });
  const { error, isLastResend } = outcome;
  if (!error) return outcome;
  throw isLastResend ? new dialog.NoFurtherCode(error) : new Refusal(error);
}
