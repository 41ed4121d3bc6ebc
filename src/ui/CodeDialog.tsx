import { Component, createRef } from 'react';
import {
  AppState,
  Image,
  Platform,
  StyleSheet,
  useWindowDimensions,
  View,
  type AppStateStatus,
} from 'react-native';
import otpPicture from '#/assets/images/otp.png';
import { AppContext, type AppContextValue } from '#/core/AppContext';
import { ActiveAppStateFunc, background, GetBGTimer } from '#/core/backgroundTime';
import { errorToast, Refusal } from '#/core/screen/failures';
import { useMeasure } from '#/core/screen/useMeasure';
import { visitorMessages as messages } from '#/core/tables/visitorMessages';
import { AppText } from './AppText';
import { BackKey } from './BackKey';
import { afterLostCode, readCodeClock, readCodeFailure, type CodeRules } from './codeRules';
import { DialogLoader } from './DialogLoader';
import { leavesFocus } from './focus';
import { OtpPinInput, type OtpPinHandle } from './OtpPinInput';
import { PopupCard, PopupHead } from './PopupCard';
import { StepButtons } from './StepButtons';
import { fontSizes, palette } from './styles/palette';
import { isBelowLaptop, isNarrow } from './styles/responsive';

interface Props<Answer> {
  rules: CodeRules;
  title?: string;
  /** Says where the code was sent. */
  text: string;
  /** Anything else that the customer should know, shown above the picture. */
  note?: string;
  /** Element ids, which also name the events logged for presses. */
  ids: { close?: string; resend: string; submit: string };
  /**
   * Has the service check the code. Errors are shown in the dialog; a `CodeEnded` closes it.
   * Include every step that may still send the customer back to the code.
   */
  verify: (code: string) => Promise<Answer>;
  /** The code was right. The dialog stays open and busy until the host unmounts it. */
  onVerified: (answer: Answer) => void;
  /** Has the service send another code; a `NoFurtherCode` disables resending. */
  resend: () => Promise<unknown>;
  /** The host must unmount the dialog. */
  onClose: (by: 'customer' | 'app') => void;
  /** The button that comes first, whether stacked or side by side. */
  firstButton?: 'resend' | 'submit';
  /** Stacks the buttons; by default, this depends on the window's width. */
  isStacked?: boolean;
  /** On phones, renders within the page, in place of the host's form. */
  isInPage?: boolean;
}

interface State {
  code: string;
  sentAt: number;
  /** The time used by the countdown. Frozen from a request for another code until that is sent. */
  now: number;
  isHeld: boolean;
  error?: string;
  notice?: string;
  isBusy: boolean;
  isLastResend: boolean;
}

const CODE_LENGTH = 6;
const isWeb = Platform.OS === 'web';

/** Asks for the one-time password that the service has sent. Open while mounted. */
export class CodeDialog<Answer> extends Component<Props<Answer>, State> {
  static override contextType = AppContext;
  declare context: AppContextValue;

  override state: State = {
    code: '',
    sentAt: Date.now(),
    now: Date.now(),
    isHeld: false,
    isBusy: false,
    isLastResend: false,
  };

  cells = createRef<OtpPinHandle>();
  isGone = false;
  /** Another code was requested, but no response has come. */
  isCodeLost = false;
  timer?: ReturnType<typeof setInterval>;
  appState?: ReturnType<typeof AppState.addEventListener>;

  override componentDidMount() {
    this.timer = setInterval(this.tick, 1000);
    if (!isWeb) this.appState = AppState.addEventListener('change', this.onAppState);
  }

  override componentWillUnmount() {
    this.isGone = true;
    clearInterval(this.timer);
    this.appState?.remove();
  }

  tick = () => {
    const { rules, onClose } = this.props;
    const { isHeld, isBusy, now: before } = this.state;
    if (isHeld) return;
    const now = Date.now();
    // If the device's clock is set back, move the start along with it.
    const sentAt = this.state.sentAt - Math.max(0, before - now);
    this.setState({ now, sentAt });
    // A code that was submitted in time still counts.
    if (readCodeClock(rules, now - sentAt).isOver && !rules.staysAtEnd && !isBusy) onClose('app');
  };

  onAppState = (state: AppStateStatus) => {
    const { rules, onClose } = this.props;
    if (state === 'background') background.since = GetBGTimer();
    if (state !== 'active' || !background.since) return;
    const away = ActiveAppStateFunc(background.since);
    background.since = undefined;
    if (away >= (rules.backgroundLimit ?? Infinity)) onClose('app');
  };

  onChangeCode = (code: string) => {
    const { rules } = this.props;
    // In the browser, clearing the last cell is an attempt just like filling it.
    const { code: before } = this.state;
    const isCut = before.length === CODE_LENGTH && code !== before && before.startsWith(code);
    const error = isWeb && isCut && rules.submitsWhenFilled && messages.ERROE_MSG_EMPTY_OTP;
    this.setState({ code, error: error || undefined });
  };

  onPressSubmit = () => {
    const { code, isBusy } = this.state;
    if (isBusy) return;
    if (code.length < CODE_LENGTH) {
      this.setState({ error: messages.ERROE_MSG_EMPTY_OTP, notice: undefined });
      return;
    }
    void this.follow(this.verify(code), this.props.onVerified, () => {
      if (this.props.rules.emptiesWrongCode) this.setState({ code: '' });
      else if (isWeb) this.cells.current?.focus();
    });
  };

  async verify(code: string) {
    try {
      return await this.props.verify(code);
    } catch (failure) {
      throw this.isCodeLost ? afterLostCode(failure) : failure;
    }
  }

  onPressResend = () => {
    if (this.state.isBusy) return;
    const wasLost = this.isCodeLost;
    this.isCodeLost = true;
    this.setState({ code: '', isHeld: true });
    this.cells.current?.focus();
    const onSent = () => {
      this.isCodeLost = false;
      const now = Date.now();
      const notice = 'OTP sent successfully';
      // The code may arrive before the response, so keep what has been typed by now.
      this.setState({ sentAt: now, now, isHeld: false, isBusy: false, notice });
    };
    void this.follow(this.props.resend(), onSent, () => (this.isCodeLost = wasLost));
  };

  /** Shows the progress and failure of a request, unless the dialog has closed by then. */
  async follow<Outcome>(
    request: Promise<Outcome>,
    onSuccess: (outcome: Outcome) => void,
    onRefused?: () => void,
  ) {
    this.setState({ isBusy: true, error: undefined, notice: undefined });
    try {
      const outcome = await request;
      if (!this.isGone) onSuccess(outcome);
    } catch (failure) {
      if (this.isGone) return;
      const { text, closes, isLastResend } = readCodeFailure(this.props.rules, failure);
      if (closes) {
        this.context.ShowToast(errorToast(text));
        this.props.onClose('app');
        return;
      }
      this.setState((state) => ({
        error: text,
        isBusy: false,
        // The earlier code is still valid. If running out would close the dialog, the clock stays
        // stopped.
        isHeld: state.isHeld && !this.props.rules.staysAtEnd,
        isLastResend: isLastResend || state.isLastResend,
      }));
      // A lost response says nothing about the code, which can be sent again.
      if (failure instanceof Refusal) onRefused?.();
    }
  }

  onPressClose = () => this.props.onClose('customer');

  override render() {
    const { rules, title = messages.VERIFY_WITH_OTP, text, note, ids, isInPage } = this.props;
    const { firstButton, isStacked } = this.props;
    const { code, error, notice, isBusy, isLastResend, now, sentAt } = this.state;
    const { validity, resendWait } = readCodeClock(rules, now - sentAt);
    const content = (
      <>
        {note && <AppText style={styles.text}>{note}</AppText>}
        <Image source={otpPicture} style={styles.picture} />
        <Destination text={text} />
        <OtpPinInput
          ref={this.cells}
          pinCount={CODE_LENGTH}
          code={code}
          onCodeChanged={this.onChangeCode}
          onCodeFilled={rules.submitsWhenFilled ? this.onPressSubmit : undefined}
          onSubmitEditing={this.onPressSubmit}
          autoFocusOnLoad
          error={error}
          errorId="code_error"
        />
        <AppText
          nativeID="code_error"
          aria-live="polite"
          style={[styles.text, error ? styles.error : styles.notice]}
        >
          {error ?? notice ?? ' '}
        </AppText>
        <AppText style={styles.text}>{`OTP will expire in ${validity} mins`}</AppText>
        <Buttons
          isStacked={isStacked}
          first={firstButton && (firstButton === 'submit' ? 'next' : 'back')}
          back={{
            label: resendWait ? `Resend OTP in ${resendWait}` : messages.RESEND_OTP,
            nativeID: ids.resend,
            disabled: Boolean(resendWait) || isLastResend || isBusy,
            onPress: this.onPressResend,
          }}
          next={{
            label: messages.CONFIRM,
            nativeID: ids.submit,
            disabled: isBusy,
            onPress: this.onPressSubmit,
          }}
        />
      </>
    );
    const frame = { title, closeId: ids.close, onClose: this.onPressClose };
    if (isInPage && !isWeb) {
      return (
        <View>
          <BackKey onPress={this.onPressClose} />
          <PopupHead {...frame} />
          <View style={styles.content}>{content}</View>
        </View>
      );
    }
    return (
      <PopupCard
        {...frame}
        backdropColor="white"
        backdropOpacity={0.95}
        isFullScreen={!isWeb}
        contentStyle={styles.content}
      >
        {content}
        {isBusy && <DialogLoader />}
      </PopupCard>
    );
  }
}

/** Puts the destination of the code on a line of its own if there is room. */
function Destination({ text }: { text: string }) {
  const hasRoom = useWindowDimensions().width >= 340;
  return (
    <AppText style={[styles.text, styles.destination]}>
      {hasRoom ? text.replace('sent to ', 'sent to\n') : text}
    </AppText>
  );
}

function Buttons({ isStacked, ...props }: Parameters<typeof StepButtons>[0]) {
  const measure = useMeasure();
  const isNarrowForTwo = props.first
    ? isBelowLaptop(measure)
    : isNarrow(measure) || measure === 'XXHDPI';
  return (
    <View {...leavesFocus}>
      <StepButtons {...props} isStacked={isStacked ?? isNarrowForTwo} />
    </View>
  );
}

const styles = StyleSheet.create({
  content: { gap: 16, padding: 24, alignSelf: 'center', width: '100%', maxWidth: 560 },
  picture: { width: 90, height: 120, alignSelf: 'center' },
  text: { fontSize: fontSizes.information, textAlign: 'center' },
  destination: { fontSize: fontSizes.body, fontWeight: 'bold' },
  error: { color: palette.error },
  notice: { color: palette.success },
});
