/*
 * Loads the identification methods open to the customer, shows a card for each and opens the popup
 * of the one pressed. The post office popup does its own work, whereas the video popup calls back
 * into `identifyByVideo`, which prepares the call, asks the service for an identification, signs
 * the customer out and then begins. Until the sign-out, closing the popup discards the request and
 * cancels the call held in `call`. Since the page can outlive the sign-out, loading and opening
 * first look for a stored customer.
 */
import { Component } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import postOffice from '#/assets/images/postOffice.png';
import videoCall from '#/assets/images/videoCall.png';
import { logout } from '#/chrome/chromeRequests';
import { SignedInPage } from '#/chrome/SignedInPage';
import { AppContext, type AppContextValue } from '#/core/AppContext';
import { readCustomer } from '#/core/customer';
import type { AppScreenProps } from '#/core/navigation/types';
import { pushCustomEvent, pushIdentificationStep, pushPageView } from '#/core/platform/dataLayer';
import { askBeforeLeaving } from '#/core/platform/leavingPage';
import { NO_VIDEO_CALL, prepareVideoCall, type VideoCall } from '#/core/platform/videoCall';
import { ask, tryAsk } from '#/core/screen/ask';
import { Refusal, showFailure } from '#/core/screen/failures';
import { hocComponentFetcherWithLoader, type ScreenWrapperProps } from '#/core/screen/hoc';
import { LatestRequest } from '#/core/screen/LatestRequest';
import { clearStorage } from '#/core/store/clearStorage';
import { messages } from '#/core/tables/messages';
import { encodeBase64 } from '#/core/transport/encodeBase64';
import { isSuccess } from '#/core/transport/request';
import { rowsOf } from '#/core/transport/rows';
import { AppText } from '#/ui/AppText';
import { StandaloneButton } from '#/ui/StandaloneButton';
import { RetryNotice } from '#/ui/RetryNotice';
import { contentStyles } from '#/ui/styles/contentStyles';
import { fontSizes } from '#/ui/styles/palette';
import { responsive } from '#/ui/styles/responsive';
import { getIDNowUrl, getKycData } from './identificationRequests';
import { PostOfficePopup } from './PostOfficePopup';
import { VideoNotice } from './VideoNotice';
import { WayCard } from './WayCard';

type Props = AppScreenProps<'UserIdentification'> & ScreenWrapperProps;

type Way = 'video' | 'postOffice';

interface State {
  /** The methods open to the customer; undefined until the service has named them. */
  ways?: Way[];
  /** The methods failed to load. */
  hasFailed: boolean;
  /**
   * The method whose popup is open; one field for both, so they can't be open together.
   */
  popup?: Way;
  /** The identification by video is being prepared. */
  isPreparing: boolean;
}

/** Lets customers choose how to identify themselves before the first transfer. */
class UserIdentification extends Component<Props, State> {
  static override contextType = AppContext;
  declare context: AppContextValue;

  override state: State = { hasFailed: false, isPreparing: false };

  /**
   * Sends the request for a video identification in a way that lets `close` discard it. The
   * initialiser may read `props` because the constructor of `Component` has set them by then.
   */
  starts = new LatestRequest(this.props.makeAPICall);
  /** The prepared call, while it can still be cancelled. */
  call?: VideoCall;
  /**
   * Undoes `askBeforeLeaving`; set on mounting and called on unmounting.
   */
  stopAsking?: () => void;

  override componentDidMount() {
    pushPageView('KYC');
    pushIdentificationStep(1);
    this.stopAsking = askBeforeLeaving();
    void this.load();
  }

  override componentWillUnmount() {
    this.stopAsking?.();
    this.call?.cancel();
  }

  /**
   * Serves both the first load and the retry. A retry leaves the notice in place until an answer
   * arrives, as `hasFailed` is reset together with the new methods.
   */
  load = async () => {
    const { userId } = await readCustomer();
    // `isSignedIn` accepts a customer by `custId` or `loginId`, but the request needs `userId`,
    // which therefore has its own check.
    if (!(await this.isSignedIn()) || !userId) return;
    const reply = await tryAsk(this.props.makeAPICall, getKycData(userId));
    if (!reply) {
      this.setState({ hasFailed: true });
      return;
    }
    // The order of the cards is fixed here and not by the service: statuses `1`, `2` give video,
    // then post office. Other statuses are ignored, so `1`, `9` give the post office alone. An
    // empty result sets an empty list, which shows the notice that there is no method, whereas
    // undefined shows nothing.
    const found = rowsOf(reply.result, ['STATUS']).map(({ STATUS }) => STATUS);
    this.setState({
      hasFailed: false,
      ways: [
        ...(found.includes('2') ? (['video'] as const) : []),
        ...(found.includes('1') ? (['postOffice'] as const) : []),
      ],
    });
  };

  /** In the phone apps, this page stays open after a video call, which signs the customer out. */
  async isSignedIn() {
    // Read from storage each time, because a sign-out during a video call changes it while this
    // component stays mounted.
    const { custId, loginId } = await readCustomer();
    const isSignedIn = Boolean(custId || loginId);
    if (!isSignedIn) this.props.navigation.navigate('Logout');
    return isSignedIn;
  }

  /**
   * The steps recorded for the two ways don't overlap: the post office has 2 here and 3 for its
   * download, the video 4 here and 5 on acceptance. Step 1 is the page itself.
   */
  open = async (popup: Way) => {
    if (!(await this.isSignedIn())) return;
    const name = popup === 'video' ? 'online' : 'post_office';
    pushCustomEvent(`${name}_identification_pop_up_viewed`, 'NA');
    pushIdentificationStep(popup === 'video' ? 4 : 2);
    this.setState({ popup });
  };

  /**
   * Closes either popup. For the video it also stops a preparation under way, and resets
   * `isPreparing` so that the notice doesn't open busy the next time.
   */
  close = () => {
    this.starts.discardPending();
    this.call?.cancel();
    this.setState({ popup: undefined, isPreparing: false });
  };

  /** Signs the customer out only once the call can begin. */
  identifyByVideo = async () => {
    // Comes before the first `await`, so that `close` and unmounting have a call to cancel while
    // the service is being asked.
    const call = prepareVideoCall();
    this.call = call;
    pushCustomEvent('online_identification_pop_up', 'ok_clicked');
    pushIdentificationStep(5);
    this.setState({ isPreparing: true });
    try {
      // Thrown inside the `try`, so that a device without video calls gets its message the same
      // way as other failures.
      if (!call) throw new Refusal(NO_VIDEO_CALL);
      const { userId } = await readCustomer();
      const reply = await this.starts.ask(getIDNowUrl(userId), { isSilent: true });
      // Without a reply there is nothing to begin. The `finally` below still ends the busy state.
      if (!reply) return;
      if (!isSuccess(reply.status)) throw new Refusal(reply.message);
      // Worked out before the sign-out: an answer without an identification number must fail while
      // the customer is still signed in and can choose another way.
      const begin = call.wayTo(reply);
      if (!begin) throw new Refusal(NO_VIDEO_CALL);
      this.setState({ popup: undefined });
      // From here on, leaving the page must not cancel the call: the customer is signed out anyway.
      this.call = undefined;
      // Throws if the service refuses, and then the call doesn't begin.
      await this.signOut();
      try {
        await begin();
      } finally {
        // On the web the page is left however the call ends. In the phone apps it stays, and the
        // next press on a card finds nobody signed in.
        if (Platform.OS === 'web') this.props.navigation.navigate('Logout');
      }
    } catch (failure) {
      // Uses the local variable, as the field has been cleared if the failure came during or after
      // the sign-out.
      call?.cancel();
      showFailure(this.context, failure);
    } finally {
      this.setState({ isPreparing: false });
    }
  };

  /**
   * Reads the customer first, because the request needs details that `clearStorage` removes. The
   * storage is cleared only after the service has agreed; a refusal throws and leaves it as it
   * was.
   */
  async signOut() {
    const { loginId, custId, resCountryId, userId } = await readCustomer();
    const request = logout(loginId, custId, resCountryId, encodeBase64(userId));
    const { status, message } = await ask(this.props.makeAPICall, request, { outlivesPage: true });
    if (!isSuccess(status)) throw new Refusal(message);
    await clearStorage();
  }

  override render() {
    const { navigation, makeAPICall, measure } = this.props;
    const { ways, hasFailed, popup, isPreparing } = this.state;
    return (
      <SignedInPage
        title={messages.USER_IDENTIFICATION}
        navigation={navigation}
        makeAPICall={makeAPICall}
      >
        <View style={responsive(contentStyles, 'page', measure)}>
          <AppText style={styles.sentence}>{messages.FIRST_SENTENCE_IN_USERIDPAGE.trim()}</AppText>
          {ways?.map((way) => (
            <WayCard key={way} {...cards[way]} onPress={() => void this.open(way)} />
          ))}
          {ways?.length === 0 && (
            <AppText style={styles.none}>
              No identification method is available to you at the moment. Please contact us.
            </AppText>
          )}
          {hasFailed && <RetryNotice onPress={() => void this.load()} />}
          {/* Rendered after loading, as the methods would push it down. */}
          {(ways || hasFailed) && (
            <StandaloneButton onPress={() => navigation.navigate('SendMoneyForRegUser')}>
              {messages.BUTTON_TITLE.BACK}
            </StandaloneButton>
          )}
        </View>
        {popup === 'video' && (
          <VideoNotice
            measure={measure}
            isBusy={isPreparing}
            onClose={this.close}
            onAccept={this.identifyByVideo}
          />
        )}
        {popup === 'postOffice' && <PostOfficePopup measure={measure} onClose={this.close} />}
      </SignedInPage>
    );
  }
}

/**
 * Holds the props that `render` spreads into a `WayCard`, keyed by `Way`; another way needs an
 * entry here.
 */
const cards = {
  video: {
    title: messages.ONLINE_ID,
    description: messages.ONLINE_DESCRIPTION,
    picture: videoCall,
  },
  postOffice: {
    title: messages.POSTOFFICE_ID,
    description: messages.POSTOFFICE_DESCRIPTION,
    picture: postOffice,
  },
};

const styles = StyleSheet.create({
  sentence: { fontSize: fontSizes.subtitle },
  none: { fontSize: fontSizes.body },
});

export default hocComponentFetcherWithLoader()(UserIdentification);
