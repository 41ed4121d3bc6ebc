import { Component } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { AppContext, type AppContextValue, noPasswords } from '#/core/AppContext';
import { navigate } from '#/core/navigation/NavigationService';
import { showFailure } from '#/core/screen/failures';
import type { ScreenWrapperProps } from '#/core/screen/hoc';
import { AppText } from '#/ui/AppText';
import { OrangeGradientButton } from '#/ui/OrangeGradientButton';
import { OtpPinInput } from '#/ui/OtpPinInput';
import { fontSizes, palette } from '#/ui/styles/palette';
import type { TokenOwner } from '#/core/transport/csrfToken';
import { HelpMenu } from './HelpMenu';
import { sendLoginCode } from './loginCode';
import { LoginCodeStep, type WaitingLogin } from './LoginCodeStep';
import { startSession } from './loginSession';
import { mpinError } from './mpinRules';
import { signInByMpin, WrongMpin } from './mpinSignIn';

interface Props extends Pick<ScreenWrapperProps, 'makeAPICall' | 'measure'> {
  /** The user whom the device remembers from the last login. */
  owner: TokenOwner;
}

interface State {
  mpin: string;
  error?: string;
  isBusy: boolean;
  /** The login, once its code has been sent. */
  login?: WaitingLogin;
}

/** Signs a remembered customer in with the four digits of the MPIN. */
export class MpinLogin extends Component<Props, State> {
  static override contextType = AppContext;
  declare context: AppContextValue;

  override state: State = { mpin: '', isBusy: false };

  onChangeMpin = (mpin: string) => this.setState({ mpin, error: mpinError(mpin) });

  onPressSubmit = async () => {
    const { mpin, isBusy } = this.state;
    const error = mpinError(mpin);
    this.setState({ error });
    if (error || isBusy) return;
    Keyboard.dismiss();
    this.setState({ isBusy: true });
    try {
      await this.signIn(mpin);
    } catch (failure) {
      if (failure instanceof WrongMpin) {
        this.setState({ error: 'You have entered an incorrect MPIN' });
      } else {
        showFailure(this.context, failure);
      }
    } finally {
      this.setState({ isBusy: false });
    }
  };

  async signIn(mpin: string) {
    const { makeAPICall, owner } = this.props;
    const identity = await signInByMpin(makeAPICall, owner, mpin);
    // This login knows no password, so none of an earlier customer may stay.
    this.context.setContext({ cCodeId: identity.RESCOUNTRYID, ...noPasswords });
    const otpID = await sendLoginCode(makeAPICall, owner, startSession(), identity);
    this.setState({ login: { identity, way: { hasLateLoginTime: true }, otpID } });
  }

  hideCode = () => this.setState({ login: undefined, mpin: '' });

  recoveries = [
    { label: 'OTP', onSelect: () => this.recover('ForgetMpinUserId') },
    { label: 'Personal details', onSelect: () => this.recover('ForgetMpinPersonalDetail') },
  ];

  recover(page: 'ForgetMpinUserId' | 'ForgetMpinPersonalDetail') {
    this.setState({ error: undefined });
    navigate(page);
  }

  override render() {
    const { makeAPICall, measure } = this.props;
    const { mpin, error, isBusy, login } = this.state;
    if (login) {
      return (
        <LoginCodeStep
          makeAPICall={makeAPICall}
          measure={measure}
          login={login}
          hideCode={this.hideCode}
        />
      );
    }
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
        />
        <AppText style={styles.error} aria-live="polite">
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

const styles = StyleSheet.create({
  form: { gap: 16, paddingVertical: 24 },
  title: { fontSize: fontSizes.body, textAlign: 'center' },
  error: { color: palette.error, fontSize: fontSizes.information, textAlign: 'center' },
});
