/** The flow whose one-time password the registration page is handling. */
export type RegistrationFlow = 'signup' | 'forgot_password' | 'forgot_user_id' | 'user_id_locked';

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
  currentScreen: RegistrationFlow;
}
