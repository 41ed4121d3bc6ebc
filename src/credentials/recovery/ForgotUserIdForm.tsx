import type { ForgotUserIdFormProps } from '#/login/panes';
import { PaneStandIn } from '#/login/PaneStandIn';

const ForgotUserIdForm = ({ cancelButtonClicked }: ForgotUserIdFormProps) => (
  <PaneStandIn title="Forgot User ID?" onLeave={cancelButtonClicked} />
);

export default ForgotUserIdForm;
