import { Platform } from 'react-native';
import { navigate } from '#/core/navigation/NavigationService';

/** Which pane of the registration page opens. What is absent counts as false. */
export interface RegistrationParams {
  /** The sign-up pane instead of the login pane. */
  showScreen?: boolean;
  showForgotpassword?: boolean | '';
  showForgotUserId?: boolean | '';
  showUserIdLocked?: boolean | '';
  /** The page takes up the parameters also when it is open already. */
  hideOtherComponents?: boolean;
  cstType?: 'individual' | 'business';
  /** The recovery under way in the browser. */
  currentScreen?: 'signup' | 'forgot_password' | 'forgot_user_id' | 'user_id_locked' | '';
  showResetLink?: boolean | '';
}

declare module '#/core/navigation/types' {
  interface RouteParams {
    Registration: RegistrationParams;
    RegistrationIndividual: RegistrationParams;
    RegistrationBusiness: RegistrationParams;
    ForgotPassword: RegistrationParams;
    UserIdLocked: RegistrationParams;
    ForgotUserId: RegistrationParams;
  }
}

const noRecovery = {
  showForgotpassword: false,
  showForgotUserId: false,
  showUserIdLocked: false,
  hideOtherComponents: true,
} satisfies RegistrationParams;

/** Opens the login pane of the registration page. */
export const openLogin = () => navigate('Registration', { showScreen: false, ...noRecovery });

/** Opens the sign-up pane of the registration page, which has an address of its own in the browser. */
export const openSignUp = () =>
  navigate(Platform.OS === 'web' ? 'RegistrationIndividual' : 'Registration', {
    showScreen: true,
    ...noRecovery,
  });

const openRecovery = (webPage: 'ForgotUserId' | 'ForgotPassword', pane: RegistrationParams) =>
  navigate(Platform.OS === 'web' ? webPage : 'Registration', { ...noRecovery, ...pane });

/** Opens a way back in. It has an address of its own in the browser too, whose Back leads to the login again. */
export const openForgotUserId = () => openRecovery('ForgotUserId', { showForgotUserId: true });

export const openForgotPassword = () =>
  openRecovery('ForgotPassword', { showForgotpassword: true });
