import type { RegistrationParams } from '#/chrome/openRegistration';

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
  confirmPasswordView: false,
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
