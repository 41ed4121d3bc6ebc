import type { ForgotPasswordFormProps } from '#/login/panes';
import { PaneStandIn } from '#/login/PaneStandIn';

const ForgotPasswordForm = ({ cancelButtonClicked }: ForgotPasswordFormProps) => (
  <PaneStandIn title="Forgot Password?" onLeave={cancelButtonClicked} />
);

export default ForgotPasswordForm;
