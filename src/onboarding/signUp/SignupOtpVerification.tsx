import type { SignupOtpVerificationProps } from '#/login/panes';
import { PaneStandIn } from '#/login/PaneStandIn';

const SignupOtpVerification = ({ dismissOTPView1 }: SignupOtpVerificationProps) => (
  <PaneStandIn title="Verify With OTP" onLeave={dismissOTPView1} />
);

export default SignupOtpVerification;
