/*
 * Shows a fixed thank-you text with one button that leads to the account list. It reads no
 * parameters, sends no request of its own and keeps no state, so it can be opened without any
 * preparation. Nothing here starts the deposits; the page only tells the customer about them.
 */
import { StyleSheet, View } from 'react-native';
import { SignedInPage } from '#/chrome/SignedInPage';
import type { AppScreenProps } from '#/core/navigation/types';
import { hocComponentFetcherWithLoader, type ScreenWrapperProps } from '#/core/screen/hoc';
import { AppText } from '#/ui/AppText';
import { StandaloneButton } from '#/ui/StandaloneButton';
import { contentStyles } from '#/ui/styles/contentStyles';
import { fontSizes } from '#/ui/styles/palette';
import { responsive } from '#/ui/styles/responsive';

type Props = AppScreenProps<'YodleeThankYouPage'> & ScreenWrapperProps;

/** Announces two test deposits, needed if the partner has the account under another name. */
const YodleeThankYouPage = ({ navigation, makeAPICall, measure }: Props) => (
  <SignedInPage title="My Accounts" navigation={navigation} makeAPICall={makeAPICall}>
    <View style={[responsive(contentStyles, 'page', measure), styles.page]}>
      <AppText style={styles.text}>
        Thank you for initiating the sub dollar verification process. Once your account is verified
        it will be active for transferring funds to India. Or you can continue with another
        Registered account to complete this transfer.
      </AppText>
      <StandaloneButton
        nativeID="yodlee_account_thank_you_page"
        onPress={() => navigation.navigate('ManageMyAccounts')}
      >
        Continue
      </StandaloneButton>
    </View>
  </SignedInPage>
);

/**
 * The page style comes after the shared one in the array, so its centring wins. It keeps the text
 * block, at most 640 wide, in the middle of wide screens.
 */
const styles = StyleSheet.create({
  page: { alignItems: 'center' },
  text: { maxWidth: 640, fontSize: fontSizes.body, lineHeight: 26, textAlign: 'center' },
});

export default hocComponentFetcherWithLoader()(YodleeThankYouPage);
