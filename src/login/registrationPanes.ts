import type { RegistrationParams } from '#/chrome/openRegistration';
import type { AppScreenProps } from '#/core/navigation/types';

/**
 * What the registration page shows. The views on it switch it through `updateParentState`; without any
 * flag it is the login form.
 */
export interface RegistrationPanes {
  SignUpView: boolean;
  showForgotpassword: boolean;
  showForgotUserId: boolean;
  showUserIdLocked: boolean;
  /** The outcome of a recovery stands in the place of its form, with this text. */
  showResetLink: boolean;
  otpText: string;
  /** The recovery that the browser's address names; otherwise "signup". */
  currentScreen: RegistrationParams['currentScreen'];
  /** The one-time password of a sign-up is asked for over the page. */
  showOtp: boolean;
  /** A new customer sets the first password. */
  confirmPasswordView: boolean;
}

// What the page hands to each view of `panes.ts`, for the page and the views to read.

type PageProps = Pick<AppScreenProps<'Registration'>, 'navigation'>;

/** The steps of a sign-up keep what they take in `src/onboarding/begunSignUp.ts`. */
export interface SignUpFormProps extends PageProps {
  isBusiness: boolean;
  /** What the link of a partner says. */
  ssoDetails: { type?: string; leadId?: string };
  /** Asks for the one-time password that has been sent. */
  showOTPView: () => void;
}

export interface SignupOtpVerificationProps extends PageProps {
  /** Closes the view; the sign-up form shows again. */
  dismissOTPView1: () => void;
  /** Goes on once the code was right. */
  showPasswordView1: () => void;
}

export interface SignupSetPasswordProps extends PageProps {
  /** Goes on to the personal details. */
  navigateToAmtTransferPage: () => void;
  scrollTop: () => void;
  /** Puts the sign-up form in its place. */
  onCancelClick: () => void;
}

/** What the views for a forgotten access share; their requests are their own, and end with them. */
export interface RecoveryProps extends PageProps {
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

/** What the page shows when it is opened; what is absent counts as false. */
export const panesOf = (params: RegistrationParams): RegistrationPanes => ({
  SignUpView: Boolean(params.showScreen),
  showForgotpassword: Boolean(params.showForgotpassword),
  showForgotUserId: Boolean(params.showForgotUserId),
  showUserIdLocked: Boolean(params.showUserIdLocked),
  showResetLink: Boolean(params.showResetLink),
  otpText: '',
  currentScreen: params.currentScreen || 'signup',
  showOtp: false,
  confirmPasswordView: Boolean(params.confirmPasswordView),
});

export type Pane =
  | 'setPassword'
  | 'forgotPassword'
  | 'forgotUserId'
  | 'userIdLocked'
  | 'recoveryOutcome'
  | 'signUp'
  | 'login';

/** The one pane that shows. */
export function paneOf(panes: RegistrationPanes): Pane {
  if (panes.confirmPasswordView) return 'setPassword';
  const recovery =
    (panes.showForgotpassword && 'forgotPassword') ||
    (panes.showForgotUserId && 'forgotUserId') ||
    (panes.showUserIdLocked && 'userIdLocked');
  if (recovery) return panes.showResetLink ? 'recoveryOutcome' : recovery;
  return panes.SignUpView ? 'signUp' : 'login';
}
