import { Platform } from 'react-native';
import { appNavigation, navigate, shownParams } from '#/core/navigation/NavigationService';

/** Selects the pane that the registration page opens. Missing flags count as false. */
export interface RegistrationParams {
  /** The sign-up pane instead of the login pane. */
  showScreen?: boolean;
  /** The pane where a new customer sets the first password, after entering the sign-up code. */
  confirmPasswordView?: boolean;
  showForgotpassword?: boolean | '';
  showForgotUserId?: boolean | '';
  showUserIdLocked?: boolean | '';
  /** Unused: a page that is already open applies new parameters with or without it. */
  hideOtherComponents?: boolean;
  cstType?: 'individual' | 'business';
  /** The recovery that the browser's address names. */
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

/** Businesses sign up at an address of their own, and keep their account type from pane to pane. */
function shownKind() {
  const { cstType = 'individual' }: RegistrationParams = shownParams() ?? {};
  return cstType;
}

/** In browsers most panes have their own address, so Back returns to the previous pane. */
const open = (webPage: WebPage, pane: RegistrationParams, lead = navigate) =>
  lead(Platform.OS === 'web' ? webPage : 'Registration', {
    ...noRecovery,
    cstType: shownKind(),
    ...pane,
  });

export const openLogin = () => open('Registration', { showScreen: false });

const openForm = (lead?: typeof navigate, cstType = shownKind()) => {
  const page = cstType === 'business' ? 'RegistrationBusiness' : 'RegistrationIndividual';
  open(page, { showScreen: true, cstType }, lead);
};

export const openSignUp = () => openForm();

/** Like `openSignUp`, from a page that doesn't know who is signing up. */
export const openSignUpOf = (cstType: RegistrationParams['cstType']) => openForm(navigate, cstType);

/** Like `openSignUp`, but replaces a pane that has nothing more to show. */
export const replaceWithSignUp = () => openForm(appNavigation.replace);

const firstPassword = { showScreen: true, confirmPasswordView: true };

/** Opens the pane that follows the sign-up code. */
export const openFirstPassword = () => open('FirstPassword', firstPassword);

/** Like `openFirstPassword`, but replaces a page that needs the password first. */
export const replaceWithFirstPassword = (cstType: RegistrationParams['cstType']) =>
  open('FirstPassword', { ...firstPassword, cstType }, appNavigation.replace);

export const openForgotUserId = () => open('ForgotUserId', { showForgotUserId: true });

export const openForgotPassword = () => open('ForgotPassword', { showForgotpassword: true });
