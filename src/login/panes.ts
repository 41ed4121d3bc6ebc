import { laterView } from '#/ui/laterView';
import type { MpinLoginProps } from './MpinLogin';
import type {
  ForgotPasswordFormProps,
  RecoveryProps,
  SignUpFormProps,
  SignupOtpVerificationProps,
  SignupSetPasswordProps,
} from './registrationPanes';

// Views of the registration page that are loaded on demand.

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

// Later screens use these dialogs too, so they are in the script that the browser prefetches.
export const CodeDialog = laterView(async () => ({
  default: (await import('#/ui/CodeDialog')).CodeDialog,
}));
export const ClickHereMessagePopup = laterView(async () => ({
  default: (await import('#/ui/ClickHereMessagePopup')).ClickHereMessagePopup,
}));
export const Question = laterView(async () => ({
  default: (await import('#/ui/Question')).Question,
}));

export const VadBankingLoginPopup = laterView(() => import('./VadBankingLoginPopup'));
