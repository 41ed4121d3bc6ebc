import { Platform } from 'react-native';
import { appNavigation, navigate, shownParams } from '#/core/navigation/NavigationService';

/** Which pane of the registration page opens. What is absent counts as false. */
export interface RegistrationParams {
  /** The sign-up pane instead of the login pane. */
  showScreen?: boolean;
  /** The first password of a new customer, whose address is proved. */
  confirmPasswordView?: boolean;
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
    FirstPassword: RegistrationParams;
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

type WebPage =
  | 'Registration'
  | 'RegistrationIndividual'
  | 'RegistrationBusiness'
  | 'FirstPassword'
  | 'ForgotUserId'
  | 'ForgotPassword';

/** Businesses come by an address of their own, and stay what they are on their way through the panes. */
function shownKind() {
  const { cstType = 'individual' }: RegistrationParams = shownParams() ?? {};
  return cstType;
}

/** In the browser most panes have an address of their own, and Back leads from one to the other. */
const open = (webPage: WebPage, pane: RegistrationParams, lead = navigate) =>
  lead(Platform.OS === 'web' ? webPage : 'Registration', {
    ...noRecovery,
    cstType: shownKind(),
    ...pane,
  });

/** Opens the login pane of the registration page. */
export const openLogin = () => open('Registration', { showScreen: false });

const openForm = (lead?: typeof navigate) => {
  const page = shownKind() === 'business' ? 'RegistrationBusiness' : 'RegistrationIndividual';
  open(page, { showScreen: true }, lead);
};

/** Opens the sign-up pane. */
export const openSignUp = () => openForm();

/** As `openSignUp`, in the place of a pane that has nothing more to show. */
export const leadToSignUp = () => openForm(appNavigation.leadOn);

const firstPassword = { showScreen: true, confirmPasswordView: true };

/** Opens the pane that follows the code of a sign-up. */
export const openFirstPassword = () => open('FirstPassword', firstPassword);

/** As `openFirstPassword`, in the place of a step that needs the password. */
export const leadToFirstPassword = (cstType: RegistrationParams['cstType']) =>
  open('FirstPassword', { ...firstPassword, cstType }, appNavigation.leadOn);

/** Opens a way back in. */
export const openForgotUserId = () => open('ForgotUserId', { showForgotUserId: true });

export const openForgotPassword = () => open('ForgotPassword', { showForgotpassword: true });
