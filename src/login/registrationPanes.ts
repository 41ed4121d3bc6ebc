import type { RegistrationParams } from '#/chrome/openRegistration';
import type { AppScreenProps } from '#/core/navigation/types';

/**
 * What the registration page shows. Its views change this through `updateParentState`; without any
 * flag, the page shows the login form.
 */
export interface RegistrationPanes {
  SignUpView: boolean;
  showForgotpassword: boolean;
  showForgotUserId: boolean;
  showUserIdLocked: boolean;
  /** Shows the outcome of a recovery, `otpText`, in place of its form. */
  showResetLink: boolean;
  otpText: string;
  /** The recovery named in the browser's address; otherwise "signup". */
  currentScreen: RegistrationParams['currentScreen'];
  /** Asks for the one-time password of a sign-up, over the page. */
  showOtp: boolean;
  /** Asks a new customer for a first password. */
  confirmPasswordView: boolean;
}

// The props that the page passes to the views in `panes.ts`.

type PageProps = Pick<AppScreenProps<'Registration'>, 'navigation'>;

/** The steps of a sign-up keep their entries in `src/onboarding/begunSignUp.ts`. */
export interface SignUpFormProps extends PageProps {
  isBusiness: boolean;
  /** The parameters of a partner's link. */
  ssoDetails: { type?: string; leadId?: string };
  /** Call when the one-time password has been sent. */
  showOTPView: () => void;
}

export interface SignupOtpVerificationProps extends PageProps {
  /** Closes the view and shows the sign-up form again. */
  dismissOTPView1: () => void;
  /** Call when the code was right. */
  showPasswordView1: () => void;
}

export interface SignupSetPasswordProps extends PageProps {
  /** Opens the personal details. */
  navigateToAmtTransferPage: () => void;
  scrollTop: () => void;
  /** Shows the sign-up form instead. */
  onCancelClick: () => void;
}

/** Shared by the recovery views. Each has its own `makeAPICall`, whose requests end with it. */
export interface RecoveryProps extends PageProps {
  updateParentState: (panes: Partial<RegistrationPanes>) => void;
  /** Call when the customer has closed the view for the one-time password. */
  dismissOTPView1: () => void;
  cancelButtonClicked: () => void;
}

export interface ForgotPasswordFormProps extends RecoveryProps {
  /** False for a customer whose user id is locked. */
  showForgotpassword: boolean;
  goToSignUpForgotScreen: () => void;
}

/** What the page shows when it opens; missing parameters count as false. */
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

/** Returns the one pane to show. */
export function paneOf(panes: RegistrationPanes): Pane {
  if (panes.confirmPasswordView) return 'setPassword';
  const recovery =
    (panes.showForgotpassword && 'forgotPassword') ||
    (panes.showForgotUserId && 'forgotUserId') ||
    (panes.showUserIdLocked && 'userIdLocked');
  if (recovery) return panes.showResetLink ? 'recoveryOutcome' : recovery;
  return panes.SignUpView ? 'signUp' : 'login';
}
