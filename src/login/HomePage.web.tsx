/*
 * Renders the browser's landing page inside the shared signed-out frame: page metadata, a welcome
 * text, login and sign-up buttons and the globe picture. A web build takes it in place of
 * `HomePage.tsx`, and it has none of that page's biometric login, update popup or focus handling.
 * On mount it discards what an earlier visit left behind; the rest is layout, which depends on the
 * `measure` it is given.
 */
import { useEffect } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import globe from '#/assets/images/globe.webp';
import { openLogin, openSignUp } from '#/chrome/openRegistration';
import { SignedOutPage } from '#/chrome/SignedOutPage';
import type { AppScreenProps } from '#/core/navigation/types';
import { hocComponentFetcherWithLoader, type ScreenWrapperProps } from '#/core/screen/hoc';
import { clearStorage } from '#/core/store/clearStorage';
import { visitorMessages as messages } from '#/core/tables/visitorMessages';
import { giveUpSignUp } from '#/onboarding/begunSignUp';
import { AppText } from '#/ui/AppText';
import { OrangeGradientButton } from '#/ui/OrangeGradientButton';
import { PageMeta } from '#/ui/PageMeta';
import { fontSizes } from '#/ui/styles/palette';
import { isNarrow } from '#/ui/styles/responsive';
import { firstPageStyles } from '#/ui/styles/firstPageStyles';
import { WhiteOrangeButton } from '#/ui/WhiteOrangeButton';
import { onLoadCountryInfo } from './deviceCountry';

const { LANDING_PAGE, SEO_DATA } = messages;

type Props = AppScreenProps<'HomePage'> & ScreenWrapperProps;

/** The first page for visitors in the browser. */
function HomePage({ navigation, makeAPICall, measure }: Props) {
  // Runs once per mount, not on each focus as the phone page's `onFocus` does, so coming back to a
  // page that stayed mounted doesn't repeat it.
  useEffect(() => {
    giveUpSignUp();
    // Not awaited: unlike on the phone page, no login starts here that must wait for the clearing
    // to end.
    void clearStorage();
    void onLoadCountryInfo();
  }, []);

  // Narrow windows stack the words above a globe of fixed size; wide ones put them side by side.
  const isWide = !isNarrow(measure);
  return (
    <SignedOutPage navigation={navigation} makeAPICall={makeAPICall} hasCopyright>
      <PageMeta
        metaTitle={SEO_DATA.META_TITLE_HOMEPAGE}
        metaDesc={SEO_DATA.META_DESC_HOMEPAGE}
        metakeywords={SEO_DATA.META_KEYWORDS_HOMEPAGE}
      />
      <View style={styles.ground}>
        <View style={[styles.content, isWide && styles.wide]}>
          <View style={styles.words}>
            <View role="heading" aria-level={1}>
              <AppText style={firstPageStyles.headerWelcome}>{LANDING_PAGE.WELCOME}</AppText>
              <AppText style={[firstPageStyles.headerTvo, styles.name]}>{LANDING_PAGE.TVO}</AppText>
            </View>
            <AppText style={styles.promise}>{LANDING_PAGE.SEND_MONEY_FROM_ANYWHERE}</AppText>
            <View style={styles.buttons}>
              <OrangeGradientButton
                nativeID="landing_page_login"
                containerStyle={styles.button}
                onPress={openLogin}
              >
                Login
              </OrangeGradientButton>
              <WhiteOrangeButton
                nativeID="landing_page_signup"
                containerStyle={styles.button}
                onPress={openSignUp}
              >
                Sign up
              </WhiteOrangeButton>
            </View>
          </View>
          <Image source={globe} style={isWide ? styles.wideGlobe : styles.globe} />
        </View>
      </View>
    </SignedOutPage>
  );
}

export default hocComponentFetcherWithLoader()(HomePage);

/**
 * In a wide window the content is at most 1120 wide, and its padding of 24 on each side leaves
 * 1072. The globe's 45% of that is 482.4, which `maxWidth` holds to 482; with the words at 480,
 * 110 remain between them, more than the gap of 48.
 */
const styles = StyleSheet.create({
  ground: { flexGrow: 1, justifyContent: 'center', backgroundColor: '#f5f7fb' },
  content: {
    alignItems: 'center',
    alignSelf: 'center',
    width: '100%',
    maxWidth: 1120,
    gap: 32,
    paddingHorizontal: 24,
    paddingVertical: 40,
  },
  wide: { flexDirection: 'row', justifyContent: 'space-between', gap: 48 },
  words: { width: '100%', maxWidth: 480, flexShrink: 1 },
  name: { fontWeight: 'bold' },
  promise: { marginTop: 12, marginBottom: 32, fontSize: fontSizes.title, lineHeight: 30 },
  buttons: { flexDirection: 'row', gap: 16 },
  button: { flex: 1 },
  globe: { width: 300, height: 300 },
  wideGlobe: { width: '45%', maxWidth: 482, height: 'auto', aspectRatio: 1 },
});
