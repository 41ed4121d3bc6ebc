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
    /** What the service says of a registration that it has taken on, such as its number. */
    leadMesaage?: string;
  }
}

interface Props extends Pick<ScreenWrapperProps, 'makeAPICall' | 'measure'> {
  regFlag: string;
  /** Whom the code belongs to. */
  owner: Omit<OtpOwner, 'regFlag'>;
  /** The id of the code that was sent last. */
  otpID: ServiceId;
  setOtpID: (id: ServiceId) => void;
  onVerifyOTPSuccess: () => void;
  /** Puts the login form back. */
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

/** The second step of every login: the code that the service has sent to the customer. */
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

  // A partner's page may have hidden the menu in the session before.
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

/** Waits for what the service says, in the words of the dialog. */
async function outcomeOf(reply: Promise<CodeOutcome>): Promise<CodeOutcome> {
  const outcome = await reply.catch((failure: unknown) => {
    throw failure instanceof CodeEnded ? new dialog.CodeEnded(failure.message) : failure;
  });
  const { error, isLastResend } = outcome;
  if (!error) return outcome;
  throw isLastResend ? new dialog.NoFurtherCode(error) : new Refusal(error);
}
