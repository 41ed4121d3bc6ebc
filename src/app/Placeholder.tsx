/*
 * Draws a simple page with a notice and a Back button, in the frame of the side that the customer
 * is on. The wrapper at the export supplies makeAPICall, which is passed on to that frame.
 */
import { StyleSheet, View } from 'react-native';
import { SignedInPage } from '#/chrome/SignedInPage';
import { SignedOutPage } from '#/chrome/SignedOutPage';
import { hocComponentFetcherWithLoader, type ScreenWrapperProps } from '#/core/screen/hoc';
import { AppText } from '#/ui/AppText';
import { OrangeGradientButton } from '#/ui/OrangeGradientButton';
import { fontSizes } from '#/ui/styles/palette';
import { getHeaderName } from '#/core/navigation/headerTitles';
import { getShownSide } from '#/core/navigation/NavigationService';
import { pageOf } from '#/core/navigation/pages';
import type { PageName, ScreenNavigation } from '#/core/navigation/types';

interface Props extends ScreenWrapperProps {
  name: PageName;
  navigation: ScreenNavigation;
}

/** Stands in for a page that is not built yet. */
function Placeholder({ name, navigation, makeAPICall }: Props) {
  // Either condition is enough. A page that does not belong to the signed-in side still gets the
  // signed-in frame when it opens there, so the surroundings do not change under a signed-in
  // customer.
  const isSignedIn = pageOf(name).side === 'signedIn' || getShownSide() === 'SignedInNavigator';
  const Page = isSignedIn ? SignedInPage : SignedOutPage;
  return (
    <Page
      title={getHeaderName(name) || 'Tarvelo'}
      navigation={navigation}
      makeAPICall={makeAPICall}
    >
      <View style={styles.content}>
        <AppText style={styles.text}>This page is not available yet.</AppText>
        <OrangeGradientButton onPress={navigation.goBack}>Back</OrangeGradientButton>
      </View>
    </Page>
  );
}

export default hocComponentFetcherWithLoader()(Placeholder);

/**
 * Defined after the export, which works because Placeholder reads the styles only when it renders.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 24, padding: 24 },
  text: { fontSize: fontSizes.subtitle, textAlign: 'center' },
});
