/*
 * Shows one pane at a time out of login, sign-up, setting a password and the recoveries. The flags
 * in the state come from the route's parameters through `panesOf`, and `paneOf` reduces them to
 * the pane that `render` and `renderPane` show. Most changes of pane go through the `open…`
 * functions, whose new parameters come back in `componentDidUpdate`; a few callbacks set the flags
 * directly. The code of a sign-up is no pane of its own but lies over the current one.
 */
import { Component, createRef } from 'react';
import { type LayoutChangeEvent, Platform, StyleSheet, View } from 'react-native';
import {
  replaceWithSignUp,
  openFirstPassword,
  openLogin,
  openSignUp,
} from '#/chrome/openRegistration';
import type { PageHandle } from '#/chrome/PageFrame';
import { SignedOutPage } from '#/chrome/SignedOutPage';
import { AppContext, type AppContextValue } from '#/core/AppContext';
import type { AppScreenProps } from '#/core/navigation/types';
import { getAllUrlParams, getUrlSSOVars, getLoadedQuery, isEmpty } from '#/core/pageQuery';
import { hocComponentFetcherWithLoader, type ScreenWrapperProps } from '#/core/screen/hoc';
import { removePrefData, storePrefData } from '#/core/store/deviceStore';
import { StorageKey } from '#/core/store/storageKeys';
import { visitorMessages as messages } from '#/core/tables/visitorMessages';
import { giveUpSignUp } from '#/onboarding/begunSignUp';
import { BackKey } from '#/ui/BackKey';
import { PageMeta } from '#/ui/PageMeta';
import { TabBar } from '#/ui/TabBar';
import { VisuallyHiddenTitle } from '#/ui/VisuallyHiddenTitle';
import { Login } from './Login';
import {
  ForgotPasswordForm,
  ForgotUserIdForm,
  ResetPasswordLink,
  SignUpForm,
  SignupOtpVerification,
  SignupSetPassword,
} from './panes';
import { RegistrationColumns } from './RegistrationColumns';
import { paneOf, panesOf, type Pane, type RegistrationPanes } from './registrationPanes';
import { newVisitor } from './signUpDetails';
import { TickerBar } from './TickerBar';

type Props = AppScreenProps<'Registration'> & ScreenWrapperProps;

/**
 * Holds the flags themselves and not the pane, so the whole state can be passed to `paneOf`.
 */
interface State extends RegistrationPanes {
  /** How often the customer has left the page; each time, the login form mounts afresh. */
  departures: number;
  /** The pane is still loading. The footer waits for it, so that it doesn't jump. */
  isPaneComing: boolean;
}

const waysIn = [
  { label: messages.LOGIN, nativeID: 'tab_login' },
  { label: messages.SIGN_UP, nativeID: 'tab_signup' },
];

/** Where visitors log in, sign up, or recover a forgotten user id or password. */
class Registration extends Component<Props, State> {
  static override contextType = AppContext;
  declare context: AppContextValue;

  override state: State = { ...panesOf(this.props.params), departures: 0, isPaneComing: true };

  page = createRef<PageHandle>();
  /**
   * Read once, when the page is created, so later changes of pane don't affect what the sign-up
   * form gets.
   */
  ssoDetails = partnerLink();
  /**
   * The functions that remove the navigation listeners, kept for the unmounting.
   */
  stops: (() => void)[] = [];

  override componentDidMount() {
    // The context outlives the page and may hold values of an earlier customer; these are
    // overwritten before a new login or sign-up begins.
    this.context.setContext(newVisitor);
    // Only in the browser does the page have an address whose parameters can be stored.
    if (Platform.OS === 'web') {
      storePrefData(StorageKey.UTM_ARRAY, getAllUrlParams(getLoadedQuery()));
    }
    void removePrefData(StorageKey.LOGIN_TICKER_TEXT);
    this.showTitle();
    const { navigation } = this.props;
    this.stops = [
      navigation.addListener('focus', this.onFocus),
      navigation.addListener('blur', this.onBlur),
    ];
  }

  /**
   * The parameters are compared by identity, so a new object switches the pane even if its values
   * are the same as before. Opening the page without parameters leaves the current pane and its
   * entries alone. The update that follows `setState` has the same parameters, so this doesn't
   * repeat itself.
   */
  override componentDidUpdate({ params }: Props, { SignUpView }: State) {
    // The page was already open: switch to the requested pane, if any.
    if (params !== this.props.params && !isEmpty(this.props.params)) {
      this.setState(panesOf(this.props.params));
    }
    // The title depends on this flag alone; moving between the login and a recovery leaves it as
    // it is.
    if (SignUpView !== this.state.SignUpView) this.showTitle();
  }

  override componentWillUnmount() {
    this.stops.forEach((stop) => stop());
  }

  /** Returning to the login gives up an unfinished sign-up. */
  onFocus = () => {
    // Checked at the moment of return: a customer who comes back to the sign-up or to setting a
    // password keeps what was begun.
    if (paneOf(this.state) === 'login') giveUpSignUp();
  };

  /** A login that ends on the sign-out page gets no response, so the form has to start afresh. */
  onBlur = () => this.setState(({ departures }) => ({ departures: departures + 1 }));

  /**
   * A height of 0 means that the pane has rendered nothing yet. At 0 the footer stays away, at 480
   * it appears, and it goes again if the next pane starts at 0.
   */
  onLayoutPane = ({ nativeEvent }: LayoutChangeEvent) =>
    this.setState({ isPaneComing: nativeEvent.layout.height === 0 });

  showTitle() {
    this.context.ShowToolBarHeader({ header: this.state.SignUpView ? 'REGISTRATION' : 'LOGIN' });
  }

  /** Any change of pane also hides the outcome of a recovery. */
  updateState = (panes: Partial<RegistrationPanes>) =>
    this.setState((state) => ({ ...state, showResetLink: false, ...panes }));

  /**
   * Sets both flags, so the sign-up form is the pane that stays beneath the code.
   */
  showOTPView = () => this.setState({ SignUpView: true, showOtp: true });

  /**
   * Leaves `SignUpView` alone, so the customer is back at the sign-up form.
   */
  hideOTPView = () => this.setState({ showOtp: false });

  /** Closing the code shows the recovery form, or the login if the address opened the recovery. */
  leaveRecoveryCode = () => {
    if (this.state.currentScreen !== 'signup') openLogin();
  };

  navigateToAmtTransfer = () => this.props.navigation.navigate('PersonalDetail');

  override render() {
    const { navigation, makeAPICall, measure } = this.props;
    // While the code is asked for, the pane stays mounted behind it, faded and hidden from screen
    // readers. Its entries are therefore still there when the code closes.
    const { showOtp } = this.state;
    const pane = paneOf(this.state);
    // The two entry panes share the tabs and the calculator; the others get a key that leads back
    // to the login.
    const isEntry = pane === 'login' || pane === 'signUp';
    const hasTitle = !isEntry && pane !== 'recoveryOutcome';
    const title = this.state.SignUpView ? messages.SIGN_UP : messages.LOGIN;
    return (
      <SignedOutPage
        ref={this.page}
        navigation={navigation}
        makeAPICall={makeAPICall}
        hideIcons
        banner={pane === 'login' && <TickerBar makeAPICall={makeAPICall} />}
        hasTicker={pane === 'login'}
        hasFooter={!showOtp && !this.state.isPaneComing}
        hasCopyright
      >
        {!isEntry && <BackKey onPress={openLogin} />}
        {hasTitle ? <PageMeta title={title} /> : <VisuallyHiddenTitle title={title} />}
        {showOtp && (
          <SignupOtpVerification
            navigation={navigation}
            dismissOTPView1={this.hideOTPView}
            showPasswordView1={openFirstPassword}
          />
        )}
        <View aria-hidden={showOtp} style={[styles.panes, showOtp && styles.behindOtp]}>
          <RegistrationColumns makeAPICall={makeAPICall} measure={measure} hasCalculator={isEntry}>
            {isEntry && (
              <TabBar
                isOnGround
                tabs={waysIn}
                selected={pane === 'signUp' ? 1 : 0}
                onSelect={(index) => (index ? openSignUp() : openLogin())}
              />
            )}
            <View onLayout={this.onLayoutPane}>{this.renderPane(pane)}</View>
          </RegistrationColumns>
        </View>
      </SignedOutPage>
    );
  }

  renderPane(pane: Pane) {
    // Both recovery forms get the same callbacks. `updateParentState` is how they report an
    // outcome, which then appears as a pane of its own.
    const recovery = {
      navigation: this.props.navigation,
      updateParentState: this.updateState,
      dismissOTPView1: this.leaveRecoveryCode,
      cancelButtonClicked: openLogin,
    };
    switch (pane) {
      case 'login':
        // A new key makes React discard the old form and mount another. When `departures` goes
        // from 0 to 1, entries and a login that never ended disappear with it.
        return <Login key={this.state.departures} />;
      case 'signUp':
        return (
          <SignUpForm
            navigation={this.props.navigation}
            isBusiness={this.props.params.cstType === 'business'}
            ssoDetails={this.ssoDetails}
            showOTPView={this.showOTPView}
          />
        );
      // `scrollTop` reads the ref only when it is called, because the page isn't attached yet
      // during the first render.
      case 'setPassword':
        return (
          <SignupSetPassword
            navigation={this.props.navigation}
            navigateToAmtTransferPage={this.navigateToAmtTransfer}
            scrollTop={() => this.page.current?.scrollToTop()}
            onCancelClick={replaceWithSignUp}
          />
        );
      case 'forgotUserId':
        return <ForgotUserIdForm {...recovery} />;
      case 'recoveryOutcome':
        return <ResetPasswordLink otpText={this.state.otpText} />;
      // Takes in every pane not named above; `showForgotpassword` tells the form whether it was
      // opened as `forgotPassword`.
      default:
        return (
          <ForgotPasswordForm
            {...recovery}
            showForgotpassword={pane === 'forgotPassword'}
            goToSignUpForgotScreen={openSignUp}
          />
        );
    }
  }
}

/** The parameters of the partner's link that led the customer here, if any. */
function partnerLink() {
  // A link of another type counts as none. The result is then an empty object, so the sign-up form
  // gets an object in either case.
  const link = getUrlSSOVars(getLoadedQuery());
  return link.type === 'registration' || link.type === 'login' ? link : {};
}

export default hocComponentFetcherWithLoader()(Registration);

/**
 * `behindOtp` also takes presses away from the pane, which is still laid out behind the code.
 */
const styles = StyleSheet.create({
  panes: { flexGrow: 1 },
  behindOtp: { opacity: 0.05, pointerEvents: 'none' },
});
