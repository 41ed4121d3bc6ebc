import { Component, use } from 'react';
import { Image, Platform, StyleSheet, View } from 'react-native';
import otpPicture from '#/assets/images/otp.png';
import { AppContext, type AppContextValue } from '#/core/AppContext';
import { pushPageView } from '#/core/platform/dataLayer';
import { failureText, showFailure } from '#/core/screen/failures';
import type { ScreenWrapperProps } from '#/core/screen/hoc';
import { Loader } from '#/ui/Loader';
import type { ServiceId } from '#/core/store/deviceStore';
import { messages } from '#/core/tables/messages';
import { AppText } from '#/ui/AppText';
import { IconButton } from '#/ui/IconButton';
import { KeyboardAwareScrollView } from '#/ui/KeyboardAwareScrollView';
import { Modal } from '#/ui/Modal';
import { OrangeGradientButton } from '#/ui/OrangeGradientButton';
import { OtpPinInput } from '#/ui/OtpPinInput';
import { fontSizes, palette } from '#/ui/styles/palette';
import { WhiteOrangeButton } from '#/ui/WhiteOrangeButton';
import { readCodeClock } from './codeClock';
import { CodeEnded, resendCode, verifyCode, type CodeOutcome } from './loginCode';
import type { OtpOwner } from './loginRequests';

declare module '#/core/AppContext' {
  interface AppContextValue {
    /** What the service says of a registration that it has taken on, such as its number. */
    leadMesaage?: string;
  }
}

interface Props extends Pick<ScreenWrapperProps, 'makeAPICall' | 'measure'> {
  regFlag: string;
  /** Whom the code belongs to. */
  owner: Omit<OtpOwner, 'regFlag'>;
  /** The id of the code that was sent last. */
  otpID: ServiceId;
  setOtpID: (id: ServiceId) => void;
  onVerifyOTPSuccess: () => void;
  /** Puts the login form back. */
  dismissOTPView1: () => void;
}

interface State {
  code: string;
  sentAt: number;
  now: number;
  error?: string;
  notice?: string;
  isBusy: boolean;
  isLastResend: boolean;
}

/** The second step of every login: the code that the service has sent to the customer. */
export class TwoFactorOtp extends Component<Props, State> {
  static override contextType = AppContext;
  declare context: AppContextValue;

  override state: State = {
    code: '',
    sentAt: Date.now(),
    now: Date.now(),
    isBusy: false,
    isLastResend: false,
  };

  isGone = false;
  timer?: ReturnType<typeof setInterval>;

  override componentDidMount() {
    pushPageView('sign-up/Verify OTP');
    this.timer = setInterval(this.tick, 1000);
  }

  override componentWillUnmount() {
    this.isGone = true;
    clearInterval(this.timer);
    // A partner's page may have hidden the menu in the session before.
    this.context.hideDrawerMenu({ hideMenu: false });
  }

  tick = () => {
    const now = Date.now();
    this.setState({ now });
    if (readCodeClock(now - this.state.sentAt).isOver) this.props.dismissOTPView1();
  };

  onChangeCode = (code: string) => this.setState({ code, error: undefined });

  onPressSubmit = () => {
    const { code, isBusy } = this.state;
    const { makeAPICall, regFlag, owner, otpID, onVerifyOTPSuccess } = this.props;
    if (isBusy) return;
    if (code.length < 6) {
      this.setState({ error: messages.ERROE_MSG_EMPTY_OTP, notice: undefined });
      return;
    }
    // The view stays busy until the host has found the customer's first page.
    const check = verifyCode(makeAPICall, { ...owner, regFlag }, code, otpID);
    void this.follow(check, () => onVerifyOTPSuccess());
  };

  onPressResend = () => {
    const { makeAPICall, regFlag, owner, setOtpID } = this.props;
    this.setState({ code: '' });
    void this.follow(resendCode(makeAPICall, { ...owner, regFlag }), ({ codeId = 0 }) => {
      setOtpID(codeId);
      const now = Date.now();
      this.setState({ isBusy: false, sentAt: now, now, notice: 'OTP sent successfully' });
    });
  };

  /** Shows that a request is under way and why it was refused; a view that has closed stays silent. */
  async follow(request: Promise<CodeOutcome>, onSuccess: (outcome: CodeOutcome) => void) {
    this.setState({ isBusy: true, error: undefined, notice: undefined });
    try {
      const outcome = await request;
      if (this.isGone) return;
      if (outcome.error) this.showRefusal(outcome);
      else onSuccess(outcome);
    } catch (failure) {
      if (this.isGone) return;
      if (failure instanceof CodeEnded) {
        showFailure(this.context, failure);
        this.props.dismissOTPView1();
      } else {
        // The toast of a failed request lies under this view.
        this.setState({ isBusy: false, error: failureText(failure) });
      }
    }
  }

  showRefusal({ error, isLastResend }: CodeOutcome) {
    this.setState((state) => ({
      error,
      isBusy: false,
      isLastResend: isLastResend || state.isLastResend,
      code: isWeb ? '' : state.code,
    }));
  }

  override render() {
    const { code, error, notice, isBusy, isLastResend, now, sentAt } = this.state;
    const { validity, resendWait } = readCodeClock(now - sentAt);
    const isWide = ['XXXHDPI', 'LAPTOP', ''].includes(this.props.measure);
    return (
      <Modal
        isVisible
        accessibilityLabel={messages.VERIFY_WITH_OTP}
        backdropColor="white"
        backdropOpacity={isWeb ? 0.95 : 1}
        onRequestClose={this.props.dismissOTPView1}
        style={!isWeb && styles.fill}
      >
        <View style={isWeb ? styles.card : styles.screen}>
          <KeyboardAwareScrollView contentContainerStyle={styles.content}>
            <View style={styles.titleRow}>
              <AppText role="heading" style={styles.title}>
                {messages.VERIFY_WITH_OTP}
              </AppText>
              <IconButton
                name="cancel"
                nativeID="signup_otp_close_btn"
                accessibilityLabel="Close"
                onPress={this.props.dismissOTPView1}
              />
            </View>
            <LeadMessage />
            <Image source={otpPicture} style={styles.picture} />
            <AppText style={styles.text}>
              {'A 6 digit OTP is sent to\n your registered mobile number and email ID'}
            </AppText>
            <OtpPinInput
              code={code}
              onCodeChanged={this.onChangeCode}
              // In the browser the last digit submits.
              onCodeFilled={isWeb ? this.onPressSubmit : undefined}
              onSubmitEditing={this.onPressSubmit}
              autoFocusOnLoad
            />
            <AppText style={[styles.text, error ? styles.error : styles.notice]} aria-live="polite">
              {error ?? notice ?? ' '}
            </AppText>
            <AppText style={styles.text}>{`OTP will expire in ${validity} mins`}</AppText>
            <View style={[styles.buttons, isWide && styles.buttonsInRow]}>
              <OrangeGradientButton
                nativeID="signup_otp_submit"
                disabled={isBusy}
                containerStyle={isWide && styles.buttonInRow}
                onPress={this.onPressSubmit}
              >
                Submit
              </OrangeGradientButton>
              <WhiteOrangeButton
                nativeID="signup_otp_resend"
                disabled={Boolean(resendWait) || isLastResend || isBusy}
                containerStyle={isWide && styles.buttonInRow}
                onPress={this.onPressResend}
              >
                {resendWait ? `Resend OTP in ${resendWait}` : messages.RESEND_OTP}
              </WhiteOrangeButton>
            </View>
          </KeyboardAwareScrollView>
          {isBusy && (
            <View style={styles.busy}>
              <Loader isLoading />
            </View>
          )}
        </View>
      </Modal>
    );
  }
}

function LeadMessage() {
  const { leadMesaage } = use(AppContext);
  return leadMesaage ? <AppText style={styles.text}>{leadMesaage}</AppText> : null;
}

const isWeb = Platform.OS === 'web';

const styles = StyleSheet.create({
  fill: { margin: 0 },
  screen: { flex: 1, margin: 0, paddingTop: Platform.select({ ios: 40, default: 20 }) },
  card: {
    alignSelf: 'center',
    width: '100%',
    maxWidth: 560,
    maxHeight: '100%',
    borderRadius: 8,
    backgroundColor: 'white',
    boxShadow: '0 4px 24px rgba(24, 35, 64, 0.2)',
  },
  content: { gap: 16, padding: 24, alignSelf: 'center', width: '100%', maxWidth: 560 },
  // The customer can still close the view.
  busy: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  titleRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { fontSize: fontSizes.title, fontWeight: 'bold', color: palette.darkBlue },
  picture: { width: 90, height: 120, alignSelf: 'center' },
  text: { fontSize: fontSizes.information, textAlign: 'center' },
  error: { color: palette.error },
  notice: { color: palette.success },
  buttons: { gap: 12, marginTop: 8 },
  buttonsInRow: { flexDirection: 'row-reverse' },
  buttonInRow: { flex: 1 },
});
