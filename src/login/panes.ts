import type { AppScreenProps } from '#/core/navigation/types';
import type { ScreenWrapperProps } from '#/core/screen/hoc';
import { laterView } from '#/ui/laterView';
import type { RegistrationPanes } from './registrationPanes';

// The views that the registration page fetches when it shows them, with what it hands to each.

type PageProps = AppScreenProps<'Registration'> & ScreenWrapperProps;

/** The steps of a sign-up keep what they take in `src/onboarding/begunSignUp.ts`. */
export interface SignUpFormProps extends Pick<PageProps, 'navigation'> {
  isBusiness: boolean;
  /** What the link of a partner says. */
  ssoDetails: { type?: string; leadId?: string };
  /** Asks for the one-time password that has been sent. */
  showOTPView: () => void;
}

export interface SignupOtpVerificationProps extends Pick<PageProps, 'navigation'> {
  /** Closes the view; the sign-up form shows again. */
  dismissOTPView1: () => void;
  /** Goes on once the code was right. */
  showPasswordView1: () => void;
}

export interface SignupSetPasswordProps extends Pick<PageProps, 'navigation'> {
  /** Goes on to the personal details. */
  navigateToAmtTransferPage: () => void;
  scrollTop: () => void;
  onCancelClick: () => void;
}

/** What the views for a forgotten access share; their requests are their own, and end with them. */
export interface RecoveryProps extends Pick<PageProps, 'navigation'> {
  updateParentState: (panes: Partial<RegistrationPanes>) => void;
  /** The view for the one-time password was closed. */
  dismissOTPView1: () => void;
  cancelButtonClicked: () => void;
}

export interface ForgotPasswordFormProps extends RecoveryProps {
  /** False for a customer whose user id is locked. */
  showForgotpassword: boolean;
  goToSignUpForgotScreen: () => void;
}

export const SignUpForm = laterView<SignUpFormProps>(
  () => import('#/onboarding/signUp/SignUpForm'),
);
export const SignupOtpVerification = laterView<SignupOtpVerificationProps>(
  () => import('#/onboarding/signUp/SignupOtpVerification'),
);
export const SignupSetPassword = laterView<SignupSetPasswordProps>(
  () => import('#/onboarding/signUp/SignupSetPassword'),
);
export const ForgotUserIdForm = laterView<RecoveryProps>(
  () => import('#/credentials/recovery/ForgotUserIdForm'),
);
export const ForgotPasswordForm = laterView<ForgotPasswordFormProps>(
  () => import('#/credentials/recovery/ForgotPasswordForm'),
);
export const ResetPasswordLink = laterView<{ otpText: string }>(
  () => import('#/credentials/recovery/ResetPasswordLink'),
);

/** It stands over the login form. */
export const VadBankingLoginPopup = laterView(() => import('./VadBankingLoginPopup'));
