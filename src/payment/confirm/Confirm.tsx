/*
 * Lets the customer send a prepared transfer after entering a one-time password. Pressing the
 * orange button reads the transfer, fetches its recipient, has a code sent and puts transfer and
 * recipient in `toConfirm`, which mounts the popup. The popup calls `confirm` once the code is
 * verified; that clears `toConfirm`, sends the transfer and keeps the resulting `standing`, which
 * replaces the details and buttons with a notice. Meanwhile `isSending` and `isPricing` hold back
 * the controls that could change or repeat the transfer.
 */
import { Component, type ComponentProps } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { SignedInPage } from '#/chrome/SignedInPage';
import { AppContext, type AppContextValue } from '#/core/AppContext';
import type { AppScreenProps } from '#/core/navigation/types';
import { ask } from '#/core/screen/ask';
import { errorToast, Refusal, showFailure } from '#/core/screen/failures';
import { hocComponentFetcherWithLoader, type ScreenWrapperProps } from '#/core/screen/hoc';
import { oneAtATime } from '#/core/screen/oneAtATime';
import { messages } from '#/core/tables/messages';
import { isSuccess } from '#/core/transport/request';
import { refusalToast } from '#/payment/confirmation';
import { TransferStandingNotice, type Standing } from '#/payment/TransferStandingNotice';
import { wasSent } from '#/payment/sentTransfers';
import type { RecipientAccount } from '#/sendmoney/details/transactionDetailsRequests';
import { ButtonRow } from '#/ui/ButtonRow';
import { OrangeButton } from '#/ui/OrangeButton';
import { PageMeta } from '#/ui/PageMeta';
import { PageTitle } from '#/ui/PageTitle';
import { contentStyles } from '#/ui/styles/contentStyles';
import { isNarrow, responsive } from '#/ui/styles/responsive';
import { VisuallyHiddenTitle } from '#/ui/VisuallyHiddenTitle';
import { WhiteOrangeButton } from '#/ui/WhiteOrangeButton';
import { contentOfOtpTransfer, readOtpTransfer, type OtpTransfer } from './codeTransfer';
import { fetchRecipient, confirmByCode, sendTransferCode } from './confirmByCode';
import { CurrencyConverterHeader } from './CurrencyConverterHeader';
import { SampleTransfer } from './SampleTransfer';
import { TransactionOtpPopup } from './TransactionOtpPopup';

type Props = AppScreenProps<'Confirm'> & ScreenWrapperProps;

interface State {
  /** The transfer that is waiting for its one-time password. */
  toConfirm?: { transfer: OtpTransfer; recipient: RecipientAccount };
  isSending: boolean;
  /** Nothing can be sent while the price on screen is out of date. */
  isPricing: boolean;
  /** Set once the transfer can't be sent from here any more. */
  standing?: Standing;
}

/** Confirms a transfer with a one-time password. No control leads here, only the page's address. */
class Confirm extends Component<Props, State> {
  static override contextType = AppContext;
  declare context: AppContextValue;

  override state: State = { isSending: false, isPricing: false };
  /**
   * One guard per mounted page, as presses can only be held apart if they all go through the same
   * function.
   */
  once = oneAtATime();

  /**
   * The band also calls this with false when it unmounts, so `isPricing` can't stay true after the
   * band has made way for the plain title.
   */
  onPricing = (isPricing: boolean) => this.setState({ isPricing });

  askForCode = () =>
    this.once(async () => {
      const { makeAPICall, navigation, params } = this.props;
      const transfer = await readOtpTransfer(params);
      if (!transfer) {
        this.context.ShowToast(errorToast(messages.NO_TRANSFER));
        navigation.navigate('SendMoneyForRegUser');
        return;
      }
      // Comes before the requests, so a transfer that was already sent costs no new code. The
      // standing also removes the buttons.
      if (await wasSent(contentOfOtpTransfer(transfer))) {
        this.setState({ standing: 'sentBefore' });
        return;
      }
      try {
        // Fetched before the code is requested: if this fails, no code goes out. The popup needs
        // the recipient for its note.
        const recipient = await fetchRecipient(makeAPICall, transfer);
        const { status, message } = await ask(makeAPICall, sendTransferCode(transfer.sender));
        // Thrown so that a refused code ends in the same `catch` as a failed request, and the
        // popup stays closed.
        if (!isSuccess(status)) throw new Refusal(message);
        this.setState({ toConfirm: { transfer, recipient } });
      } catch (failure) {
        showFailure(this.context, failure);
      }
    });

  /**
   * Drops the transfer too, so the next press of the confirm button reads it afresh and has
   * another code sent.
   */
  closeCode = () => this.setState({ toConfirm: undefined });

  confirm = async () => {
    const { makeAPICall, navigation } = this.props;
    const { toConfirm } = this.state;
    if (!toConfirm) return;
    // A single update closes the popup, disables the buttons and swaps the band for a plain title.
    // The transfer lives on in the local `toConfirm`.
    this.setState({ toConfirm: undefined, isSending: true });
    try {
      const outcome = await confirmByCode(makeAPICall, toConfirm.transfer);
      if ('refusal' in outcome) {
        const { refusal } = outcome;
        // Read after the wait, as the customer may have moved on during the request. In that case
        // the refusal gets a different toast and no navigation, which would pull them off their
        // current page.
        const isLeft = makeAPICall.visits?.isAway;
        this.context.ShowToast(isLeft ? refusalToast(refusal) : errorToast(refusal));
        if (!isLeft) navigation.navigate('SelectAccountDetails');
        return;
      }
      const { standing } = outcome;
      if (standing === 'registered') {
        this.context.ShowToast({ message: 'Your transaction is initiated', align: 'center' });
      }
      this.setState({ standing });
    } catch (failure) {
      showFailure(this.context, failure);
    } finally {
      // Also runs after the early return for a refusal. On success `standing` is set by then, so
      // the buttons don't come back.
      this.setState({ isSending: false });
    }
  };

  override render() {
    const { navigation, makeAPICall, measure, params } = this.props;
    const { toConfirm, standing, isSending } = this.state;
    return (
      <SignedInPage hideIcons navigation={navigation} makeAPICall={makeAPICall}>
        <Band {...this.props} isOpen={!isSending && !standing} onPricing={this.onPricing} />
        <View style={responsive(contentStyles, 'page', measure)}>
          {standing ? (
            <TransferStandingNotice
              standing={standing}
              onPressTransactions={() => navigation.navigate('MyTransaction')}
            />
          ) : (
            <>
              <SampleTransfer response={params.response} />
              {this.renderButtons()}
            </>
          )}
        </View>
        {toConfirm && (
          <TransactionOtpPopup
            {...toConfirm}
            makeAPICall={makeAPICall}
            onVerified={this.confirm}
            onClose={this.closeCode}
          />
        )}
      </SignedInPage>
    );
  }

  renderButtons() {
    const { navigation, measure } = this.props;
    const isStacked = isNarrow(measure);
    const { isSending, isPricing } = this.state;
    // Spread into each button first, so the orange one can override `disabled` and also wait for a
    // price. Cancel and Edit stay usable while pricing.
    const button = { disabled: isSending, containerStyle: !isStacked && styles.button };
    return (
      <ButtonRow isStacked={isStacked}>
        <WhiteOrangeButton {...button} onPress={navigation.goBack}>
          Cancel
        </WhiteOrangeButton>
        <WhiteOrangeButton {...button} onPress={() => navigation.navigate('SendMoneyForRegUser')}>
          Edit
        </WhiteOrangeButton>
        <OrangeButton
          {...button}
          disabled={isSending || isPricing}
          isAwaited
          style={styles.bold}
          onPress={this.askForCode}
        >
          Confirm with OTP
        </OrangeButton>
      </ButtonRow>
    );
  }
}

interface BandProps extends ComponentProps<typeof CurrencyConverterHeader> {
  /** False once the transfer is being sent, as its price must not be stored again. */
  isOpen: boolean;
}

/** Only a wide window has room for changing the amount. */
function Band({ isOpen, ...props }: BandProps) {
  // Exactly 768 still gets the plain title; 769 gets the converter. Narrowing the window past this
  // limit unmounts the converter, along with any amount typed but not yet priced.
  const isWide = useWindowDimensions().width > 768;
  const title = messages.SEND_MONEY;
  return isWide && isOpen ? (
    <>
      <VisuallyHiddenTitle title={title} />
      <CurrencyConverterHeader {...props} />
    </>
  ) : (
    <>
      <PageMeta title={title} />
      <PageTitle title={title} measure={props.measure} />
    </>
  );
}

const styles = StyleSheet.create({
  // Gives a button with a longer label more room.
  button: { flexGrow: 1, flexShrink: 1, maxWidth: 260 },
  bold: { fontWeight: 'bold' },
});

export default hocComponentFetcherWithLoader()(Confirm);
