/*
 * Puts `ResetPasswordLink` in a signed-out page, so that it can stand as a screen of its own. It
 * passes no `otpText`, which makes the view show its neutral sentence without a result mark, and
 * the button back to the login still works.
 */
import { SignedOutPage } from '#/chrome/SignedOutPage';
import type { AppScreenProps } from '#/core/navigation/types';
import { hocComponentFetcherWithLoader, type ScreenWrapperProps } from '#/core/screen/hoc';
import { messages } from '#/core/tables/messages';
import { VisuallyHiddenTitle } from '#/ui/VisuallyHiddenTitle';
import ResetPasswordLink from './ResetPasswordLink';

type Props = AppScreenProps<'ResetPasswordLink'> & ScreenWrapperProps;

/** The end of a recovery, opened by its own address. The outcome is unknown here. */
const ResetPasswordLinkPage = ({ navigation, makeAPICall }: Props) => (
  <SignedOutPage navigation={navigation} makeAPICall={makeAPICall} hideIcons>
    <VisuallyHiddenTitle title={messages.LOGIN} />
    <ResetPasswordLink />
  </SignedOutPage>
);

export default hocComponentFetcherWithLoader()(ResetPasswordLinkPage);
