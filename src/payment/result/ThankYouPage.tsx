/*
 * Finds out how a payment went and shows it as sent, unsuccessful or unconfirmed. After mounting,
 * `loadOutcome` claims the stored payment, asks the service for its status and then loads the
 * receipt. The outcome isn't stored: each render derives it from the status, the receipt and
 * `isItsPage`, so these must reach the state for the page to change. Once there is an outcome, the
 * reminder of the transfer is dropped; a lost or inconclusive answer offers a retry that runs the
 * whole sequence again.
 */
import { Component, createRef } from 'react';
import { Platform, View } from 'react-native';
import type { PageHandle } from '#/chrome/PageFrame';
import { SignedInPage } from '#/chrome/SignedInPage';
import { AppContext, type AppContextValue } from '#/core/AppContext';
import { readCustomer, type Customer } from '#/core/customer';
import { getWidth } from '#/core/measure';
import type { AppScreenProps } from '#/core/navigation/types';
import { deliverDocument } from '#/core/platform/documents';
import { ask } from '#/core/screen/ask';
import { errorToast, TECHNICAL_FAILURE } from '#/core/screen/failures';
import { hocComponentFetcherWithLoader, type ScreenWrapperProps } from '#/core/screen/hoc';
import { oneAtATime } from '#/core/screen/oneAtATime';
import { PageLeftError } from '#/core/screen/PageVisits';
import { messages } from '#/core/tables/messages';
import type { Payment } from '#/payment/payments';
import { acknowledgeSentTransfer } from '#/payment/sentTransfers';
import { receiptDocument } from '#/receipts/documents/receiptDocument';
import { changeFavourite } from '#/receipts/favourite';
import { withTrackNo } from '#/receipts/receiptFacts';
import { ReceiptPopup } from '#/receipts/ReceiptPopup';
import { viewReceipt, type ReceiptData } from '#/receipts/receiptRequests';
import { TransferActions } from '#/receipts/TransferActions';
import { doRepeatTransaction } from '#/sendmoney/repeatTransfer';
import { AppText } from '#/ui/AppText';
import { PageMeta } from '#/ui/PageMeta';
import { RetryNotice } from '#/ui/RetryNotice';
import { contentStyles } from '#/ui/styles/contentStyles';
import { responsive } from '#/ui/styles/responsive';
import { paymentGatewayCallback } from './paymentCallback';
import {
  amountSent,
  gatewayNames,
  headerModes,
  outcomeOf,
  type PaymentOutcome,
} from './paymentOutcome';
import { NoPayment, RefusedNotice, ResultButton, ResultNotice, resultStyles } from './ResultNotice';
import { returnFromGateway } from './returnFromGateway';
import { SentNotice } from './SentNotice';

type Props = AppScreenProps<'ThankYouPage'> & ScreenWrapperProps;

interface State {
  customer?: Customer;
  /** The payment's status according to the service: "success" or "fail". */
  status?: string;
  /**
   * The number from the service's reply, or else the stored payment's.
   */
  trackingNo?: string;
  receipt?: ReceiptData;
  /** Whether the gateway redirected to this page. */
  isItsPage?: boolean;
  /** "answer" if a response was lost or inconclusive, "payment" if there is none to ask about. */
  lacks?: 'answer' | 'payment';
  addedFav: boolean;
  showPopup: boolean;
  /**
   * Used only for the page's title, which carries the tracking number while the receipt is open.
   */
  titleTrackNo: string;
}

/** Up to this width, the phone apps save the receipt directly, as there is no room to show it. */
const NARROW = 1024;

const titles: Record<PaymentOutcome, string> = {
  sent: messages.MONEY_SENT,
  unsuccessful: messages.MONEY_FAILED,
  unconfirmed: 'Payment Not Confirmed',
};

/** Shows customers who return from a payment gateway the outcome of their payment. */
class ThankYouPage extends Component<Props, State> {
  static override contextType = AppContext;
  /**
   * Only gives the context a type; `declare` emits no field that could shadow the value from
   * React.
   */
  declare context: AppContextValue;

  /**
   * With neither `status` nor `lacks` set, the page shows no card and no notice, which is its look
   * while loading.
   */
  override state: State = { addedFav: false, showPopup: false, titleTrackNo: '' };
  frame = createRef<PageHandle>();
  /**
   * Printing and changing the favourite share this one guard, so it covers the two actions
   * together and not each on its own.
   */
  once = oneAtATime();

  override componentDidMount() {
    void this.loadOutcome();
  }

  /**
   * Also the handler of "Try again", so it must stand being run repeatedly. Claiming again in the
   * same tab keeps `returnedTo`, as the payment is no longer away, and so `isItsPage` stays the
   * same.
   */
  loadOutcome = async () => {
    const { customer, payment } = await returnFromGateway(this.context, 'ThankYouPage');
    // Clears an earlier "answer", which hides the retry notice while the new attempt runs.
    this.setState({ customer, lacks: payment ? undefined : 'payment' });
    if (!payment) return;
    const { isItsPage, question } = payment;
    const { makeAPICall } = this.props;
    try {
      const reply = await ask(makeAPICall, paymentGatewayCallback(question));
      // The stored number is used if the reply has no `trackNo`.
      const { status, trackNo: trackingNo = payment.trackNo } = reply;
      this.setState({ status, trackingNo, isItsPage });
      // The status alone may settle the outcome. The header and the reminder are then updated
      // without waiting for the receipt, and stay so even if loading it fails.
      this.onOutcome(payment, outcomeOf({ status }));
      const receipt = await this.loadReceipt(payment.trackNo);
      // Decides again with all the facts, as a missing receipt or a redirect to the other page can
      // matter where the status doesn't settle it. With a status of "fail" and no receipt, for
      // example, there is no outcome and the customer can try again.
      const outcome = outcomeOf({ status, receipt, isItsPage });
      this.onOutcome(payment, outcome);
      if (!outcome) this.setState({ lacks: 'answer' });
    } catch (failure) {
      this.onError(failure);
    }
  };

  /** Call when the outcome shows. Customers who leave before that are reminded of the transfer. */
  onOutcome({ trackNo }: Payment, outcome?: PaymentOutcome) {
    // Without an outcome the reminder must stay. With one, this may run twice for a payment, once
    // before and once after the receipt.
    if (!outcome) return;
    this.context.ShowToolBarHeader({ header: headerModes[outcome] });
    void acknowledgeSentTransfer(trackNo);
  }

  /** Returns undefined if there is no receipt, or one without the payment. */
  async loadReceipt(trackNo = this.context.trackNo) {
    // `loadOutcome` passes the payment's number, while `print` relies on the default from the
    // context. The stored customer is read only if the state has none.
    const request = viewReceipt(this.state.customer ?? (await readCustomer()), trackNo);
    const receipt = withTrackNo(await ask(this.props.makeAPICall, request), trackNo);
    // The state changes only for a usable receipt, so a failed reload keeps the one already shown.
    if (receipt.status === 'fail' || !receipt.rsPaymentDetails?.[0]) return undefined;
    this.setState({ receipt });
    return receipt;
  }

  onError(failure: unknown) {
    // The customer has left the page, so neither a toast nor a retry notice would make sense.
    if (failure instanceof PageLeftError) return;
    this.setState({ lacks: 'answer' });
    this.context.ShowToast(errorToast(TECHNICAL_FAILURE));
  }

  /**
   * Loads the receipt anew and then chooses by platform and width. A phone app at 1024 saves the
   * document directly; at 1025, or on the web at any width, the popup opens instead.
   */
  print = () =>
    this.once(async () => {
      const { customer, trackingNo = '' } = this.state;
      try {
        const receipt = await this.loadReceipt();
        if (!receipt) {
          this.context.ShowToast(errorToast(TECHNICAL_FAILURE));
        } else if (Platform.OS !== 'web' && getWidth() <= NARROW) {
          // Passed as a function, so building the document is left to `deliverDocument`.
          const makeDocument = () => receiptDocument(receipt, customer?.name ?? '');
          await deliverDocument(makeDocument, 'Write permission err');
        } else {
          // The popup replaces the page's content inside the same frame, which may be scrolled
          // down to the print button.
          this.frame.current?.scrollToTop();
          this.setState({ showPopup: true, titleTrackNo: trackingNo });
        }
      } catch (failure) {
        this.onError(failure);
      }
    });

  closeReceipt = () => this.setState({ showPopup: false, titleTrackNo: 'Tarvelo' });

  changeFavourite = () =>
    this.once(async () => {
      // The current value tells the request which way to switch, and the value that comes back
      // becomes the next one.
      const { addedFav, trackingNo } = this.state;
      const isFavourite = await changeFavourite(
        this.props.makeAPICall,
        this.context,
        trackingNo,
        addedFav,
      );
      this.setState({ addedFav: isFavourite });
    });

  repeat = () =>
    void doRepeatTransaction(this.context.trackNo ?? '', undefined, this.props, this.context);

  /**
   * Serves "Start Another Transfer" after a refusal and also "Home" in the notice for a sent
   * payment.
   */
  startAnother = () => this.props.navigation.navigate('SendMoneyForRegUser');

  showTransactions = () => this.props.navigation.navigate('MyTransaction');

  override render() {
    const { navigation, makeAPICall, measure } = this.props;
    const { receipt, customer, showPopup, lacks } = this.state;
    // Undefined while loading or inconclusive, which leaves out both the title and the card. The
    // retry notice and the card can show together, if the status settled the outcome but the
    // receipt then failed to load.
    const outcome = outcomeOf(this.state);
    return (
      <SignedInPage
        ref={this.frame}
        title={outcome && titles[outcome]}
        navigation={navigation}
        makeAPICall={makeAPICall}
      >
        <PageMeta title={this.state.titleTrackNo} />
        {showPopup ? (
          <ReceiptPopup
            res={receipt}
            senderName={customer?.name}
            onClickCancel={this.closeReceipt}
          />
        ) : (
          <View style={responsive(contentStyles, 'page', measure)}>
            {lacks === 'answer' && <RetryNotice onPress={this.loadOutcome} />}
            {lacks === 'payment' && <NoPayment onPressTransactions={this.showTransactions} />}
            {outcome && (
              <View style={[contentStyles.card, resultStyles.card]}>
                {this.renderOutcome(outcome)}
              </View>
            )}
          </View>
        )}
      </SignedInPage>
    );
  }

  /**
   * Needs no check for a receipt, as the notices accept an undefined one and fill in when it
   * arrives.
   */
  renderOutcome(outcome: PaymentOutcome) {
    const { receipt, trackingNo, addedFav } = this.state;
    if (outcome === 'sent') {
      return (
        <SentNotice receipt={receipt} trackingNo={trackingNo} onHome={this.startAnother}>
          <TransferActions
            isFavourite={addedFav}
            onPrint={this.print}
            onFavourite={this.changeFavourite}
          />
        </SentNotice>
      );
    }
    if (outcome === 'unconfirmed') {
      return (
        <ResultNotice isGood={false}>
          <AppText style={resultStyles.text}>
            The payment of <AppText style={resultStyles.strong}>{amountSent(receipt)}</AppText> is
            not confirmed yet. Your Tracking Id is{' '}
            <AppText style={resultStyles.strong}>{trackingNo}</AppText>
          </AppText>
          <ResultButton onPress={this.showTransactions}>My Transactions</ResultButton>
        </ResultNotice>
      );
    }
    // What remains is "unsuccessful". The tests reach it with a Sofort payment, while the same gap
    // in the service's knowledge reads as sent for Trustly and unconfirmed for iDEAL.
    return (
      <RefusedNotice
        amount={amountSent(receipt)}
        gateway={gatewayNames.sofort}
        refund="In case amount is debited from your account it would be refunded within 6 working days."
        onRetry={this.repeat}
        onStartAnother={this.startAnother}
      />
    );
  }
}

export default hocComponentFetcherWithLoader()(ThankYouPage);
