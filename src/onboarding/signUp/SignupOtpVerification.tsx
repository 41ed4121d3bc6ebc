/*
 * Checks the one-time password of the sign-up in progress, has the service save the customer, and
 * then opens the password view. The two requests are separate steps, and success of the first is
 * recorded on the sign-up. A retry after a failed save therefore doesn't submit the code again.
 * Asking for a new code takes that record back.
 */
import { use, useEffect, useEffectEvent, useState } from 'react';
import { AppContext } from '#/core/AppContext';
import { pushCustomEvent, pushPageView, pushSignUpStep } from '#/core/platform/dataLayer';
import { ask } from '#/core/screen/ask';
import { Refusal } from '#/core/screen/failures';
import { hocComponentFetcherWithLoader, type ScreenWrapperProps } from '#/core/screen/hoc';
import { getPrefData, storePrefData } from '#/core/store/deviceStore';
import { StorageKey } from '#/core/store/storageKeys';
import { messages } from '#/core/tables/messages';
import { isSuccess } from '#/core/transport/request';
import type { SignupOtpVerificationProps } from '#/login/registrationPanes';
import { getSignUp, noteSignUp } from '#/onboarding/begunSignUp';
import { withSignUpToken } from '#/onboarding/withSignUpToken';
import { CodeDialog } from '#/ui/CodeDialog';
import { CODE_SENT_TO_BOTH, CodeEnded, type CodeRules } from '#/ui/codeRules';
import { isNew, sendCode } from './signUpChain';
import { isLeadSaved, saveLeadDetails, signupVerifyOTP } from './signUpRequests';

type Props = SignupOtpVerificationProps & ScreenWrapperProps;

const rules: CodeRules = {
  validity: 600,
  resendWait: 20,
  backgroundLimit: 900,
  submitsWhenFilled: true,
};

/** Asks a new customer for the one-time password, then has the service save the customer. */
function SignupOtpVerification({ makeAPICall, dismissOTPView1, showPasswordView1 }: Props) {
  const { leadMesaage, hideDrawerMenu } = use(AppContext);
  // Passes the function itself, so the sign-up is read once on mounting. Later renders keep
  // working with the same object.
  const [signUp] = useState(getSignUp);

  // A partner's page may have left the menu hidden in an earlier session.
  const showMenu = useEffectEvent(() => hideDrawerMenu({ hideMenu: false }));
  // Counts one page view for each mounting. The cleanup reaches the latest `hideDrawerMenu`
  // through the effect event, so a changed context doesn't run the effect again.
  useEffect(() => {
    pushPageView('sign-up/Verify OTP');
    return () => showMenu();
  }, []);

  // Stays below the hooks, which React needs in the same order on every render.
  if (!isNew(signUp)) return null;

  const verify = async (code: string) => {
    const { visitor, values } = signUp;
    const call = withSignUpToken(signUp, makeAPICall);
    // Skipped when the code was accepted earlier but saving the customer failed. The tests expect
    // one verification for two tries.
    if (!signUp.isProved) {
      const { status } = await ask(call, signupVerifyOTP(visitor, code, values.sessionId));
      if (!isSuccess(status)) throw new Refusal(messages.ERROR_MSG_INVALID_OTP);
      // Recorded before the customer is saved, so a failure there doesn't lose it. The password
      // pane turns away a sign-up without this mark.
      noteSignUp(signUp, { isProved: true, isKnown: true });
      pushCustomEvent('signup_verfiy_otp', 'submit_clicked');
      pushSignUpStep(2);
      storePrefData(StorageKey.SIGNUP_OTP_VERIFIED, true);
    }
    const utmCodes = await getPrefData(StorageKey.UTM_ARRAY);
    const isBusiness = values.account_type === 'BUSINESS';
    const reply = await ask(call, saveLeadDetails(visitor, isBusiness, utmCodes));
    if (isLeadSaved(reply)) return;
    throw new CodeEnded(reply.message || 'Your email id is already registered on Tarvelo');
  };

  return (
    <CodeDialog
      rules={rules}
      text={CODE_SENT_TO_BOTH}
      note={leadMesaage}
      ids={{
        close: 'signup_otp_close_btn',
        resend: 'signup_otp_resend',
        submit: 'signup_otp_submit',
      }}
      verify={verify}
      onVerified={() => {
        dismissOTPView1();
        showPasswordView1();
      }}
      resend={async () => {
        await sendCode(makeAPICall, signUp);
        // Comes after the new code is sent. If sending fails, an earlier proof stays valid;
        // otherwise the new code has to be verified.
        noteSignUp(signUp, { isProved: false });
      }}
      onClose={dismissOTPView1}
    />
  );
}

/** Wrapped so that it has its own `makeAPICall`, whose requests end when the view closes. */
export default hocComponentFetcherWithLoader()(SignupOtpVerification);
