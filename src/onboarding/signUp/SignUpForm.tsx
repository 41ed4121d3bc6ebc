import { PaneStandIn } from '#/login/PaneStandIn';

const SignUpForm = () => <PaneStandIn title="Sign Up" />;

export default SignUpForm;
