import type { ResetPasswordLinkProps } from '#/login/panes';
import { AppText } from '#/ui/AppText';

const ResetPasswordLink = ({ otpText }: ResetPasswordLinkProps) => <AppText>{otpText}</AppText>;

export default ResetPasswordLink;
