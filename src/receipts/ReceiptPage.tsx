/*
 * Renders a signed-in page that says there is no payment to show and leads to the list of
 * transactions. It requests nothing and reads no route parameters, so it looks the same on every
 * visit.
 */
import { View } from 'react-native';
import { SignedInPage } from '#/chrome/SignedInPage';
import type { AppScreenProps } from '#/core/navigation/types';
import { hocComponentFetcherWithLoader, type ScreenWrapperProps } from '#/core/screen/hoc';
import { NoPayment } from '#/payment/result/ResultNotice';
import { contentStyles } from '#/ui/styles/contentStyles';
import { responsive } from '#/ui/styles/responsive';

type Props = AppScreenProps<'Popup'> & ScreenWrapperProps;

/** Shown at the receipt's own address, where no transfer is known. Receipts open on other pages. */
const ReceiptPage = ({ navigation, makeAPICall, measure }: Props) => (
  <SignedInPage title="Send Money" navigation={navigation} makeAPICall={makeAPICall}>
    <View style={responsive(contentStyles, 'page', measure)}>
      <NoPayment onPressTransactions={() => navigation.navigate('MyTransaction')} />
    </View>
  </SignedInPage>
);

/**
 * The wrapped component is the one to register as a screen, since the page takes its request
 * function and measure from props.
 */
export default hocComponentFetcherWithLoader()(ReceiptPage);
