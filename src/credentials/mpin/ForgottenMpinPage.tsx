import { type ReactNode, use } from 'react';
import { SignedOutPage } from '#/chrome/SignedOutPage';
import { AppContext } from '#/core/AppContext';
import type { AppNavigation } from '#/core/navigation/types';
import type { ScreenWrapperProps } from '#/core/screen/hoc';
import { messages } from '#/core/tables/messages';
import { ProfileCodeDialog } from '#/profile/mobileCode/ProfileCodeDialog';
import type { CodeRules } from '#/ui/codeRules';
import { StepButtons } from '#/ui/StepButtons';
import { ShortForm } from '../ShortForm';
import { type Applicant, openNewMpin, sendCode, verifyCode } from './forgottenMpin';

interface Props extends Pick<ScreenWrapperProps, 'makeAPICall'> {
  navigation: AppNavigation;
  /** The customer who has been sent a code. While set, the code dialog replaces the form. */
  applicant?: Applicant;
  onVerify: () => void;
  closeCode: () => void;
  /** The fields that identify the customer. */
  children: ReactNode;
}

const codeRules: CodeRules = { validity: 600, staysAtEnd: true, submitsWhenFilled: true };

/** The page for both ways to reset an MPIN: a form, then a one-time password, then the new MPIN. */
export function ForgottenMpinPage({
  navigation,
  makeAPICall,
  applicant,
  onVerify,
  closeCode,
  children,
}: Props) {
  const { hideDrawerMenu } = use(AppContext);
  const setMpin = () => {
    hideDrawerMenu({ hideMenu: false });
    closeCode();
    openNewMpin(navigation);
  };
  return (
    <SignedOutPage title="Forgot MPIN" navigation={navigation} makeAPICall={makeAPICall} hideIcons>
      {applicant ? (
        <ProfileCodeDialog
          rules={codeRules}
          wrongCode={messages.ERROR_MSG_INVALID_OTP}
          verify={(code) => verifyCode(makeAPICall, applicant, code)}
          resend={() => sendCode(makeAPICall, applicant, { type: 'REGISTRATION' })}
          onVerified={setMpin}
          onClose={closeCode}
        />
      ) : (
        <ShortForm>
          {children}
          <StepButtons next={{ label: messages.VERIFY, onPress: onVerify }} />
        </ShortForm>
      )}
    </SignedOutPage>
  );
}
