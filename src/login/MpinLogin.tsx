/*
 * Takes a remembered customer from four digits to a sent login code. The entry is checked by
 * `mpinError`, exchanged for a login by `signInByMpin`, and that login is what `sendLoginCode`
 * sends a code for. Once `waiting` is in the state, `render` puts `LoginCodeStep` in place of the
 * form, while this component stays mounted and keeps the state. A failure of either request comes
 * back to `onPressSubmit`, which decides how it is shown.
 */
import { Component } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppContext, type AppContextValue } from '#/core/AppContext';
import { navigate } from '#/core/navigation/NavigationService';
import { showFailure } from '#/core/screen/failures';
import { hocComponentFetcherWithLoader, type ScreenWrapperProps } from '#/core/screen/hoc';
import { AppText } from '#/ui/AppText';
import { hideKeyboard } from '#/ui/focus';
import { OrangeGradientButton } from '#/ui/OrangeGradientButton';
import { OtpPinInput } from '#/ui/OtpPinInput';
import { fontSizes, palette } from '#/ui/styles/palette';
import type { TokenOwner } from '#/core/transport/csrfToken';
import { HelpMenu } from './HelpMenu';
import { sendLoginCode } from './loginCode';
import LoginCodeStep, { type WaitingLogin } from './LoginCodeStep';
import { mpinError } from './mpinRules';
import { signInByMpin, WrongMpin } from './mpinSignIn';

export interface MpinLoginProps {
  /** The user whom the device remembers from the last login. */
  owner: TokenOwner;
}

type Props = MpinLoginProps & ScreenWrapperProps;

interface State {
  mpin: string;
  error?: string;
  isBusy: boolean;
  /** The login, once its code has been sent. */
  waiting?: WaitingLogin;
}

/** Signs in a remembered customer by MPIN. */
class MpinLogin extends Component<Props, State> {
  static override contextType = AppContext;
  declare context: AppContextValue;

  override state: State = { mpin: '', isBusy: false };

  /**
   * The error is worked out anew from each entry, so the message under the field follows the
   * typing.
   */
  onChangeMpin = (mpin: string) => this.setState({ mpin, error: mpinError(mpin) });

  /**
   * The filled input, the keyboard's submit key and the button all lead here, so one entry can
   * arrive more than once. A call that finds `isBusy` set stops before it sends anything.
   */
  onPressSubmit = async () => {
    const { mpin, isBusy } = this.state;
    const error = mpinError(mpin);
    // Set even when undefined: this removes the message that an earlier attempt left.
    this.setState({ error });
    if (error || isBusy) return;
    hideKeyboard();
    this.setState({ isBusy: true });
    try {
      await this.signIn(mpin);
    } catch (failure) {
      // Only a wrong MPIN empties the field. After other failures the digits stay, so the customer
      // can submit them again.
      if (failure instanceof WrongMpin) {
        this.setState({ mpin: '', error: 'You have entered an incorrect MPIN' });
      } else {
        showFailure(this.context, failure);
      }
    } finally {
      // Needed after a success too: the button must work again if `hideCode` brings the form back.
      this.setState({ isBusy: false });
    }
  };

  /**
   * The second request needs the login from the first. `waiting` is set after both have succeeded,
   * so if the code can't be sent, the form stays open.
   */
  async signIn(mpin: string) {
    const { makeAPICall, owner } = this.props;
    const login = await signInByMpin(makeAPICall, owner, mpin);
    const otpID = await sendLoginCode(makeAPICall, owner, login);
    this.setState({ waiting: { login, way: { hasLateLoginTime: true }, otpID } });
  }

  /**
   * Without `waiting`, the next render shows the form again, with an empty MPIN to enter anew.
   */
  hideCode = () => this.setState({ waiting: undefined, mpin: '' });

  recoveries = [
    { label: 'OTP', onSelect: () => this.recover('ForgetMpinUserId') },
    { label: 'Personal details', onSelect: () => this.recover('ForgetMpinPersonalDetail') },
  ];

  recover(page: 'ForgetMpinUserId' | 'ForgetMpinPersonalDetail') {
    this.setState({ error: undefined });
    navigate(page);
  }

  override render() {
    const { mpin, error, isBusy, waiting } = this.state;
    if (waiting) return <LoginCodeStep waiting={waiting} hideCode={this.hideCode} />;
    return (
      <View style={styles.form}>
        <AppText style={styles.title}>Please enter the 4-digit MPIN</AppText>
        <OtpPinInput
          pinCount={4}
          mask
          code={mpin}
          onCodeChanged={this.onChangeMpin}
          onCodeFilled={this.onPressSubmit}
          onSubmitEditing={this.onPressSubmit}
          accessibilityLabel="MPIN"
          error={error}
          errorId="mpin_error"
        />
        <AppText nativeID="mpin_error" style={styles.error} aria-live="polite">
          {error ?? ' '}
        </AppText>
        <HelpMenu title="Forgot MPIN?" choices={this.recoveries} />
        <OrangeGradientButton
          nativeID="login_mpin_submit"
          disabled={isBusy}
          onPress={this.onPressSubmit}
        >
          Login
        </OrangeGradientButton>
      </View>
    );
  }
}

/** Wrapped so that it has its own `makeAPICall`: a pending login ends when another pane opens. */
export default hocComponentFetcherWithLoader()(MpinLogin);

const styles = StyleSheet.create({
  form: { gap: 16, paddingVertical: 24 },
  title: { fontSize: fontSizes.body, textAlign: 'center' },
  error: { color: palette.error, fontSize: fontSizes.information, textAlign: 'center' },
});
