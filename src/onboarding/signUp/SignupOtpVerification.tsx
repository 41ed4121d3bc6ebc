import { use, useEffect, useEffectEvent, useRef } from 'react';
import { useWindowDimensions } from 'react-native';
import { AppContext } from '#/core/AppContext';
import { pushCustomEvent, pushPageView, pushSignUpStep } from '#/core/platform/dataLayer';
import { ask } from '#/core/screen/ask';
import { Refusal } from '#/core/screen/failures';
import { hocComponentFetcherWithLoader, type ScreenWrapperProps } from '#/core/screen/hoc';
import { getPrefData, storeValues } from '#/core/store/deviceStore';
import { StorageKey } from '#/core/store/storageKeys';
import { messages } from '#/core/tables/messages';
import { isSuccess } from '#/core/transport/request';
import type { SignupOtpVerificationProps } from '#/login/panes';
import { CodeDialog } from '#/ui/CodeDialog';
import { CodeEnded, type CodeRules } from '#/ui/codeRules';
import { forgetForVisitor, sendCodeAgain } from './signUpChain';
import { isLeadSaved, saveLeadDetails, signupVerifyOTP } from './signUpRequests';

type Props = SignupOtpVerificationProps & ScreenWrapperProps;

const rules: CodeRules = {
  validity: 600,
  resendWait: 20,
  backgroundLimit: 900,
  submitsWhenFilled: true,
};

/** Asks a new customer for the code that was sent, and has the service take the customer in. */
function SignupOtpVerification({
  makeAPICall,
  isBusiness,
  dismissOTPView1,
  showPasswordView1,
}: Props) {
  const { usrDetails, freshLogin = true, leadMesaage, hideDrawerMenu } = use(AppContext);
  const isWide = useWindowDimensions().width >= 340;
  /** The service has taken the code; it would not take it twice. */
  const isProved = useRef(false);

  // A partner's page may have hidden the menu in the session before.
  const showMenu = useEffectEvent(() => hideDrawerMenu({ hideMenu: false }));
  useEffect(() => {
    pushPageView('sign-up/Verify OTP');
    return () => showMenu();
  }, []);

  if (!usrDetails) return null;

  const verify = async (code: string) => {
    if (!isProved.current) {
      const sessionId = await getPrefData(StorageKey.SESSION_ID);
      const { status } = await ask(makeAPICall, signupVerifyOTP(usrDetails, code, sessionId));
      if (!isSuccess(status)) throw new Refusal(messages.ERROR_MSG_INVALID_OTP);
      isProved.current = true;
      pushCustomEvent('signup_verfiy_otp', 'submit_clicked');
      pushSignUpStep(2);
      storeValues({ signup_otp_verified: true, user_id: usrDetails.emailId.toUpperCase() });
    }
    const utmCodes = await getPrefData(StorageKey.UTM_ARRAY);
    const reply = await ask(makeAPICall, saveLeadDetails(usrDetails, isBusiness, utmCodes));
    if (isLeadSaved(reply)) return;
    throw new CodeEnded(reply.message || 'Your email id is already registered on Tarvelo');
  };

  return (
    <CodeDialog
      rules={rules}
      text={`A 6 digit OTP is sent to${isWide ? '\n' : ''} your registered mobile number and email ID`}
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
        await sendCodeAgain(makeAPICall, usrDetails, freshLogin);
        isProved.current = false;
      }}
      onClose={(by) => {
        if (by === 'customer') void forgetForVisitor(StorageKey.SESSION_ID);
        dismissOTPView1();
      }}
    />
  );
}

/** With requests of its own, which end when it closes. */
export default hocComponentFetcherWithLoader()(SignupOtpVerification);
