import { type ReactNode, use } from 'react';
import { SignedOutPage } from '#/chrome/SignedOutPage';
import { AppContext } from '#/core/AppContext';
import type { AppNavigation } from '#/core/navigation/types';
import type { ScreenWrapperProps } from '#/core/screen/hoc';
import { messages } from '#/core/tables/messages';
import { StepButtons } from '#/ui/StepButtons';
import { isNarrow } from '#/ui/styles/responsive';
import { ShortForm } from '../ShortForm';
import { type Applicant, sendCode, verifyCode } from './forgottenMpin';
import { MpinOtp } from './MpinOtp';

interface Props extends Pick<ScreenWrapperProps, 'makeAPICall' | 'measure'> {
  navigation: AppNavigation;
  /** Who is asked for a code, in the place of the form. */
  applicant?: Applicant;
  onVerify: () => void;
  closeCode: () => void;
  /** The fields by which the customer proves who is asking. */
  children: ReactNode;
}

/** What both ways to another MPIN share: a form, then a code, then the new MPIN. */
export function ForgottenMpinPage({
  navigation,
  makeAPICall,
  measure,
  applicant,
  onVerify,
  closeCode,
  children,
}: Props) {
  const { hideDrawerMenu } = use(AppContext);
  const setMpin = () => {
    hideDrawerMenu({ hideMenu: false });
    closeCode();
    navigation.navigate('SetMpin', { fromForgotMpinScreen: true });
  };
  return (
    <SignedOutPage title="Forgot MPIN" navigation={navigation} makeAPICall={makeAPICall} hideIcons>
      {applicant ? (
        <MpinOtp
          wrongCode={messages.ERROR_MSG_INVALID_OTP}
          verify={(code) => verifyCode(makeAPICall, applicant, code)}
          resend={() => sendCode(makeAPICall, applicant, { type: 'REGISTRATION' })}
          onVerified={setMpin}
          onClose={closeCode}
        />
      ) : (
        <ShortForm measure={measure}>
          {children}
          <StepButtons
            next={{ label: messages.VERIFY, onPress: onVerify }}
            isStacked={isNarrow(measure)}
          />
        </ShortForm>
      )}
    </SignedOutPage>
  );
}
