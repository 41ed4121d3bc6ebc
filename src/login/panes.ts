/*
 * Wraps views and dialogs for the login in `lazyView`, each with a function that imports its
 * module, so importing these constants does not by itself load the views. The props come in
 * through `import type`, which vanishes at run time; importing a value from one of those view
 * modules here would load it together with this one.
 */
import { lazyView } from '#/ui/lazyView';
import type { MpinLoginProps } from './MpinLogin';
import type {
  ForgotPasswordFormProps,
  RecoveryProps,
  SignUpFormProps,
  SignupOtpVerificationProps,
  SignupSetPasswordProps,
} from './registrationPanes';

// Views of the registration page that are loaded on demand.

export const SignUpForm = lazyView<SignUpFormProps>(() => import('#/onboarding/signUp/SignUpForm'));
export const SignupOtpVerification = lazyView<SignupOtpVerificationProps>(
  () => import('#/onboarding/signUp/SignupOtpVerification'),
);
export const SignupSetPassword = lazyView<SignupSetPasswordProps>(
  () => import('#/onboarding/signUp/SignupSetPassword'),
);
export const ForgotUserIdForm = lazyView<RecoveryProps>(
  () => import('#/credentials/recovery/ForgotUserIdForm'),
);
export const ForgotPasswordForm = lazyView<ForgotPasswordFormProps>(
  () => import('#/credentials/recovery/ForgotPasswordForm'),
);
export const ResetPasswordLink = lazyView<{ otpText: string }>(
  () => import('#/credentials/recovery/ResetPasswordLink'),
);

export const MpinLogin = lazyView<MpinLoginProps>(() => import('./MpinLogin'));

// Later screens use these dialogs too, so they are in the script that the browser prefetches.
export const CodeDialog = lazyView(async () => ({
  default: (await import('#/ui/CodeDialog')).CodeDialog,
}));
/**
 * `lazyView` receives an object with the component under `default`. The dialog is a named export,
 * so the loader has to pick it out and wrap it again.
 */
export const ClickHereMessagePopup = lazyView(async () => ({
  default: (await import('#/ui/ClickHereMessagePopup')).ClickHereMessagePopup,
}));
export const AlertDialog = lazyView(async () => ({
  default: (await import('#/ui/AlertDialog')).AlertDialog,
}));

export const VadBankingLoginPopup = lazyView(() => import('./VadBankingLoginPopup'));
