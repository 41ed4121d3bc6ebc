/*
 * Shows the page after a sign-out and removes what the session left behind. The cleanup starts
 * when the page mounts and runs while the page is already visible: first the session, then the
 * storage, then the customer data in the app context. The page itself offers the way back to the
 * login and to the feedback form, and explains a sign-out caused by inactivity.
 */
import { Component } from 'react';
import { Image, Platform, StyleSheet, View } from 'react-native';
import globe from '#/assets/images/globe.webp';
import { openLogin } from '#/chrome/openRegistration';
import { SignedOutPage } from '#/chrome/SignedOutPage';
import { AppContext, withoutCustomer, type AppContextValue } from '#/core/AppContext';
import type { AppScreenProps } from '#/core/navigation/types';
import { pushPageView } from '#/core/platform/dataLayer';
import { openUrl } from '#/core/platform/openUrl';
import { hocComponentFetcherWithLoader, type ScreenWrapperProps } from '#/core/screen/hoc';
import { endTabSession } from '#/core/session';
import { clearStorage } from '#/core/store/clearStorage';
import { appConstants } from '#/core/tables/appConstants';
import { webPages } from '#/core/tables/links';
import { messages } from '#/core/tables/messages';
import { AnalyticsTouchable } from '#/ui/AnalyticsTouchable';
import { AppText } from '#/ui/AppText';
import { DarkBlueButton } from '#/ui/DarkBlueButton';
import { fontSizes, palette } from '#/ui/styles/palette';
import { isNarrow } from '#/ui/styles/responsive';
import { ThumbsUp } from './ThumbsUp';

/**
 * Merges this page's parameters into the shared `RouteParams` interface, so that they are declared
 * beside the page that reads them. `wasIdle` is optional: without it, the page shows no
 * explanation.
 */
declare module '#/core/navigation/types' {
  interface RouteParams {
    /** The session ended because nobody used the app. */
    Logout: { wasIdle?: boolean };
  }
}

type Props = AppScreenProps<'Logout'> & ScreenWrapperProps;

/**
 * Converts milliseconds to minutes for the message: 600,000 would give 10. The result is not
 * rounded, so 90,000 would appear as 1.5.
 */
const idleMinutes = appConstants.APP_TIMEOUT / 60_000;

/** Every sign-out ends here. Closes what is left of the session, and leads back to the login. */
class Logout extends Component<Props> {
  static override contextType = AppContext;
  /**
   * Only a type: a real field could replace the context that React provides.
   */
  declare context: AppContextValue;

  override componentDidMount() {
    pushPageView('logout');
    // Not awaited, so the page does not depend on the cleanup to appear.
    void this.doClearData();
  }

  /**
   * The order matters to observers: the context changes last, so `customerLoginType` becoming true
   * means that both awaited steps are over. A session begun in another tab survives this,
   * including its stored token.
   */
  async doClearData() {
    await endTabSession();
    await clearStorage('logout');
    // The context is read after the awaits, so changes made meanwhile are included. The flag
    // follows the spread and therefore wins over the value in the copied context.
    this.context.setContext({ ...withoutCustomer(this.context), customerLoginType: true });
  }

  /**
   * The same two blocks serve all widths: stacked on a narrow screen, next to each other on a wide
   * one. The props of the feedback button come from `feedback`, which holds either a link or a
   * press handler, depending on the platform.
   */
  override render() {
    const { navigation, makeAPICall, measure, params } = this.props;
    const isWide = !isNarrow(measure);
    return (
      <SignedOutPage
        navigation={navigation}
        makeAPICall={makeAPICall}
        hasCopyright
        onPressHowItWorks={() => openUrl(webPages.howItWorksVideos)}
      >
        <View style={[styles.page, isWide && styles.sideBySide]}>
          <View style={[styles.banner, isWide && styles.half]}>
            <Image source={globe} style={styles.globe} />
            <AppText style={styles.thanks}>Thank you for using Tarvelo</AppText>
          </View>
          <View style={[styles.feedback, isWide && styles.half]}>
            {params.wasIdle && (
              <AppText role="alert" style={styles.text}>
                {`For your security, you were logged out after ${idleMinutes} minutes of inactivity.`}
              </AppText>
            )}
            <DarkBlueButton containerStyle={styles.login} onPress={openLogin}>
              Back To Login
            </DarkBlueButton>
            <AppText role="heading" style={styles.heading}>
              {messages.LogoutConstants.Share_your_valuable_feedback}
            </AppText>
            <AppText style={styles.text}>{messages.LogoutConstants.help_us_improve}</AppText>
            <AnalyticsTouchable {...this.feedback} accessibilityLabel="Give feedback">
              <ThumbsUp />
            </AnalyticsTouchable>
          </View>
        </View>
      </SignedOutPage>
    );
  }

  /** In the browser, the feedback form is on the public website. */
  feedback = Platform.select<Partial<React.ComponentProps<typeof AnalyticsTouchable>>>({
    web: { href: webPages.contact, target: '_blank' },
    default: { onPress: () => this.props.navigation.navigate('FeedBack') },
  });
}

/**
 * `half` starts from a basis of 0, so both blocks get equal widths whatever they contain. It only
 * makes sense together with `sideBySide`; in the stacked layout the blocks keep their natural
 * height. The `maxWidth` of `login` lets the button shrink where 240 points do not fit.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, backgroundColor: 'white' },
  sideBySide: { flexDirection: 'row' },
  half: { flexBasis: 0, flexGrow: 1 },
  banner: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: 16,
    padding: 24,
    backgroundColor: '#f1f3f8',
  },
  globe: { width: 200, height: 200 },
  thanks: {
    fontSize: fontSizes.title,
    fontWeight: 'bold',
    color: palette.darkBlue,
    textAlign: 'center',
  },
  feedback: { alignItems: 'center', justifyContent: 'center', gap: 12, padding: 24 },
  login: { width: 240, maxWidth: '100%', marginBottom: 24 },
  heading: {
    fontSize: fontSizes.heading,
    fontWeight: 'bold',
    color: palette.orange,
    textAlign: 'center',
  },
  text: { fontSize: fontSizes.body, textAlign: 'center' },
});

/**
 * The wrapper supplies `makeAPICall`, `measure` and the other props of `ScreenWrapperProps`.
 */
export default hocComponentFetcherWithLoader()(Logout);
