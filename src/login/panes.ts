import { laterView } from '#/ui/laterView';
import type { MpinLoginProps } from './MpinLogin';
import type {
  ForgotPasswordFormProps,
  RecoveryProps,
  SignUpFormProps,
  SignupOtpVerificationProps,
  SignupSetPasswordProps,
} from './registrationPanes';

// The views that the registration page fetches when it shows them.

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

export const MpinLogin = laterView<MpinLoginProps>(() => import('./MpinLogin'));

// Later screens have these dialogs, too: their script comes while the customer types.
export const CodeDialog = laterView(async () => ({
  default: (await import('#/ui/CodeDialog')).CodeDialog,
}));
export const ClickHereMessagePopup = laterView(async () => ({
  default: (await import('#/ui/ClickHereMessagePopup')).ClickHereMessagePopup,
}));
export const Question = laterView(async () => ({
  default: (await import('#/ui/Question')).Question,
}));

/** It stands over the login form. */
export const VadBankingLoginPopup = laterView(() => import('./VadBankingLoginPopup'));
