import { SignedInPage } from '#/chrome/SignedInPage';
import type { AppScreenProps } from '#/core/navigation/types';
import { hocComponentFetcherWithLoader, type ScreenWrapperProps } from '#/core/screen/hoc';
import { ReceiptPopup } from './ReceiptPopup';

/** The receipt as a page of its own. Nothing leads here yet, so its values are blank. */
const ReceiptPage = ({ navigation, makeAPICall }: AppScreenProps<'Popup'> & ScreenWrapperProps) => (
  <SignedInPage title="Send Money" navigation={navigation} makeAPICall={makeAPICall}>
    <ReceiptPopup onClickCancel={navigation.goBack} />
  </SignedInPage>
);

export default hocComponentFetcherWithLoader()(ReceiptPage);
