import type { SignupSetPasswordProps } from '#/login/panes';
import { PaneStandIn } from '#/login/PaneStandIn';

const SignupSetPassword = ({ onCancelClick }: SignupSetPasswordProps) => (
  <PaneStandIn title="Set Password" onLeave={onCancelClick} />
);

export default SignupSetPassword;
