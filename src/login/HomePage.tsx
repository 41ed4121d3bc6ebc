/*
 * Shows the landing view or, while a login waits for its code, the code view, and decides when the
 * biometric login may run. Mounting starts the listeners and the clearing of the store; the first
 * focus starts `signInByBiometry`, which waits for that clearing, finds the enrolled customer,
 * releases the password, logs in and puts the result in `waiting`. `isInFront` follows focus and
 * blur and is checked again after slow steps, since the customer may leave meanwhile.
 */
import { nativeApplicationVersion } from 'expo-application';
import { isRootedExperimentalAsync } from 'expo-device';
import { Component } from 'react';
import { AppState, type AppStateStatus, Platform } from 'react-native';
import { openLogin, openSignUp } from '#/chrome/openRegistration';
import { AppContext, type AppContextValue } from '#/core/AppContext';
import type { AppScreenProps } from '#/core/navigation/types';
import { errorToast, showFailure } from '#/core/screen/failures';
import { hocComponentFetcherWithLoader, type ScreenWrapperProps } from '#/core/screen/hoc';
import { clearStorage } from '#/core/store/clearStorage';
import { forgetCredential, getBiometry, releaseCredential } from '#/core/store/credentialStore';
import { storePrefData } from '#/core/store/deviceStore';
import { StorageKey } from '#/core/store/storageKeys';
import { giveUpSignUp } from '#/onboarding/begunSignUp';
import { findBiometricUser, signInByCredential } from './biometricSignIn';
import { onLoadCountryInfo } from './deviceCountry';
import { LandingView } from './LandingView';
import { sendLoginCode } from './loginCode';
import LoginCodeStep, { type WaitingLogin } from './LoginCodeStep';
import { requestUserPermission, showIncomingMessages } from './notificationService';
import { LoginRefused } from './passwordSignIn';
import { checkForUpdate, openStore } from './storeVersion';
import { UpdatePopup } from './UpdatePopup';

declare module '#/core/store/deviceStore' {
  // Merged into the device store's own interface so that the key is typed; the value is a string,
  // not a boolean.
  interface StoredValues {
    iphone_x_or_greater: 'true';
  }
}

interface State {
  showUpdatePopup: boolean;
  /** The biometric login, once its code has been sent. */
  waiting?: WaitingLogin;
}

type Props = AppScreenProps<'HomePage'> & ScreenWrapperProps;

/** The phone apps' first page. It offers login and sign-up, and starts the biometric login. */
class HomePage extends Component<Props, State> {
  static override contextType = AppContext;
  declare context: AppContextValue;

  override state: State = { showUpdatePopup: false };

  /** Starts as false: the page can mount beneath the login form, for example after a sign-out. */
  isInFront = false;
  /**
   * The clearing started on mount, which `signInByBiometry` awaits.
   */
  cleared?: Promise<void>;
  /**
   * Set at the first focus and not reset, so returning to the page doesn't prompt again until it
   * is mounted anew.
   */
  isLoginOffered = false;
  stops: (() => void)[] = [];

  override componentDidMount() {
    const { navigation } = this.props;
    const appState = AppState.addEventListener('change', this.handleAppStateChange);
    this.stops = [
      navigation.addListener('focus', this.onFocus),
      navigation.addListener('blur', this.onBlur),
      showIncomingMessages(),
      () => appState.remove(),
    ];
    if (this.context.iphoneX) storePrefData(StorageKey.IS_IPHONE_X, 'true');
    void requestUserPermission();
    void onLoadCountryInfo();
    void this.checkForUpdate();
    void this.checkDevice();
    // Runs in the same synchronous pass as the subscriptions above. If a focus came before it,
    // `signInByBiometry` would await undefined and could lose its CSRF token to the clearing.
    this.cleared = clearStorage();
  }

  override componentWillUnmount() {
    // A biometric login still under way then opens neither the prompt nor the code view.
    this.isInFront = false;
    this.stops.forEach((stop) => stop());
  }

  /** Returning to this page gives up an unfinished sign-up. */
  onFocus = () => {
    this.isInFront = true;
    giveUpSignUp();
    if (!this.isLoginOffered) void this.signInByBiometry();
    this.isLoginOffered = true;
  };

  /** The code view covers every page: left open, it would hide the sign-out page too. */
  onBlur = () => {
    this.isInFront = false;
    this.hideCode();
  };

  async signInByBiometry() {
    const { context } = this;
    const { makeAPICall } = this.props;
    // Clearing the store also removes the CSRF token, which the next requests need.
    await this.cleared;
    // A failed lookup counts as no enrolment: the customer keeps the landing page and sees no
    // error.
    const owner = await findBiometricUser(makeAPICall).catch(() => undefined);
    // Don't ask for a match once the customer has opened another page.
    const credential = owner && this.isInFront ? await releaseCredential() : undefined;
    // Checked again because the customer can leave while the prompt is open.
    if (!owner || !credential || !this.isInFront) return;

    const biometry = Platform.OS === 'ios' ? await getBiometry() : 'Touch ID';
    context.ShowToast({ message: `${biometry} authenticated successfully` });
    try {
      const login = await signInByCredential(makeAPICall, owner.instanceId, credential);
      const { emailId } = login.identity.USER_DETAIL;
      const otpID = await sendLoginCode(makeAPICall, owner, login, emailId);
      const way = { password: credential.password, hasLateLoginTime: true, checksMpin: true };
      if (this.isInFront) this.setState({ waiting: { login, way, otpID } });
    } catch (failure) {
      // Other failures, such as a lost connection, keep the credential for a later visit. Either
      // way the toast below follows.
      if (failure instanceof LoginRefused && failure.isPasswordWrong) {
        await forgetCredential();
        openLogin();
      }
      showFailure(context, failure);
    }
  }

  checkForUpdate = async () => {
    if (await checkForUpdate()) this.setState({ showUpdatePopup: true });
  };

  handleAppStateChange = (state: AppStateStatus) => {
    // The customer may return from the store without having updated, so the popup can appear
    // again.
    if (state === 'active') setTimeout(this.checkForUpdate, 300);
  };

  onUpdatePopup = () => {
    this.setState({ showUpdatePopup: false });
    openStore();
  };

  async checkDevice() {
    // A check that throws counts as not rooted. A rooted phone gets a warning, but login stays
    // available.
    if (!(await isRootedExperimentalAsync().catch(() => false))) return;
    this.context.ShowToast(
      errorToast('This phone has been rooted or jailbroken. Your data may not be safe on it.'),
    );
  }

  /**
   * Unmounts `LoginCodeStep`, whose cleanup deals with a login that hasn't opened a page. Blur and
   * dismissing the view both come through here.
   */
  hideCode = () => this.setState({ waiting: undefined });

  override render() {
    const { showUpdatePopup, waiting } = this.state;
    return (
      <>
        {waiting ? (
          <LoginCodeStep waiting={waiting} hideCode={this.hideCode} />
        ) : (
          <LandingView
            version={nativeApplicationVersion}
            onPressLogin={openLogin}
            onPressSignUp={openSignUp}
          />
        )}
        <UpdatePopup isVisible={showUpdatePopup} onUpdatePopup={this.onUpdatePopup} />
      </>
    );
  }
}

export default hocComponentFetcherWithLoader()(HomePage);
