import { StyleSheet, View } from 'react-native';
import type { AppScreenProps } from '#/core/navigation/types';
import type { ScreenWrapperProps } from '#/core/screen/hoc';
import type { CountryOption } from '#/core/tables/countryFlags';
import { AppText } from '#/ui/AppText';
import { fontSizes, palette } from '#/ui/styles/palette';
import { WhiteOrangeButton } from '#/ui/WhiteOrangeButton';
import type { RegistrationPanes } from './registrationPanes';
import type { UserDetail } from './signUpDetails';

// Views that are not built yet, with what the registration page hands to each.

type PageProps = AppScreenProps<'Registration'> & ScreenWrapperProps;

interface StandInProps {
  title: string;
  /** Leads back to where the customer came from. */
  onLeave?: () => void;
}

const StandIn = ({ title, onLeave }: StandInProps) => (
  <View style={styles.pane}>
    <AppText role="heading" style={styles.title}>
      {title}
    </AppText>
    <AppText style={styles.text}>This form is not available yet.</AppText>
    {onLeave && <WhiteOrangeButton onPress={onLeave}>Cancel</WhiteOrangeButton>}
  </View>
);

export interface SignUpFormProps extends PageProps {
  selectedCountry?: CountryOption;
  /** What the link of a partner says. */
  ssoDetails: { type?: string; leadId?: string };
  /** The sign-up as typed, and the last four digits of its mobile number. */
  userDetails: (record: UserDetail) => void;
  mobileNumber: (lastDigits: string) => void;
  registrationType: (type: 'Individual' | 'Business') => void;
  /** Asks for the one-time password that has been sent. */
  showOTPView: () => void;
}

export const SignUpForm = (_props: SignUpFormProps) => <StandIn title="Sign Up" />;

export interface SignupOtpVerificationProps extends PageProps {
  otp: string;
  mobileNumber: string;
  userDetails?: UserDetail;
  /** Closes the view; the sign-up form shows again. */
  dismissOTPView1: () => void;
  /** Goes on once the code was right. */
  showPasswordView1: () => void;
}

export const SignupOtpVerification = ({ dismissOTPView1 }: SignupOtpVerificationProps) => (
  <StandIn title="Verify With OTP" onLeave={dismissOTPView1} />
);

export interface SignupSetPasswordProps {
  measureWidth: ScreenWrapperProps['measure'];
  userDetails?: UserDetail;
  /** Takes the wrapped password and goes on to the personal details. */
  navigateToAmtTransferPage: (pword: string) => void;
  scrollTop: () => void;
  onCancelClick: () => void;
}

export const SignupSetPassword = ({ onCancelClick }: SignupSetPasswordProps) => (
  <StandIn title="Set Password" onLeave={onCancelClick} />
);

export interface ForgotUserIdFormProps extends PageProps {
  updateParentState: (panes: Partial<RegistrationPanes>) => void;
  /** The view for the one-time password was closed. */
  dismissOTPView1: () => void;
  cancelButtonClicked: () => void;
}

export const ForgotUserIdForm = ({ cancelButtonClicked }: ForgotUserIdFormProps) => (
  <StandIn title="Forgot User ID?" onLeave={cancelButtonClicked} />
);

export interface ForgotPasswordFormProps extends ForgotUserIdFormProps {
  /** False for a customer whose user id is locked. */
  showForgotpassword: boolean;
  goToSignUpForgotScreen: () => void;
}

export const ForgotPasswordForm = (props: ForgotPasswordFormProps) => (
  <StandIn
    title={props.showForgotpassword ? 'Forgot Password?' : 'User ID Locked'}
    onLeave={props.cancelButtonClicked}
  />
);

export interface ResetPasswordLinkProps {
  otpText: string;
  updateParentState: (panes: Partial<RegistrationPanes>) => void;
  navigation: PageProps['navigation'];
}

export const ResetPasswordLink = ({ otpText }: ResetPasswordLinkProps) => (
  <View style={styles.pane}>
    <AppText style={styles.text}>{otpText}</AppText>
  </View>
);

const styles = StyleSheet.create({
  pane: { gap: 24, paddingVertical: 48 },
  title: {
    fontSize: fontSizes.title,
    fontWeight: 'bold',
    color: palette.darkBlue,
    textAlign: 'center',
  },
  text: { fontSize: fontSizes.body, textAlign: 'center' },
});
