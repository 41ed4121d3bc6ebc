/*
 * Reports a refused payment on the strength of the gateway's redirect, without asking the service
 * whether it went through. After mounting, the page claims the stored payment and hands over to
 * ThankYouPage if the redirect wasn't meant for this page. Otherwise it shows the refusal at once
 * and loads the receipt only to fill in the amount. Retrying repeats the transfer whose number is
 * in the context.
 */
import { Component } from 'react';
import { View } from 'react-native';
import { SignedInPage } from '#/chrome/SignedInPage';
import { AppContext, type AppContextValue } from '#/core/AppContext';
import type { AppScreenProps } from '#/core/navigation/types';
import { ask } from '#/core/screen/ask';
import { errorToast, TECHNICAL_FAILURE } from '#/core/screen/failures';
import { hocComponentFetcherWithLoader, type ScreenWrapperProps } from '#/core/screen/hoc';
import { PageLeftError } from '#/core/screen/PageVisits';
import { messages } from '#/core/tables/messages';
import { viewReceipt, type ReceiptData } from '#/receipts/receiptRequests';
import { doRepeatTransaction } from '#/sendmoney/repeatTransfer';
import { contentStyles } from '#/ui/styles/contentStyles';
import { responsive } from '#/ui/styles/responsive';
import type { Payment } from '#/payment/payments';
import { acknowledgeSentTransfer } from '#/payment/sentTransfers';
import { amountSent, gatewayNames } from './paymentOutcome';
import { NoPayment, RefusedNotice, resultStyles } from './ResultNotice';
import { returnFromGateway } from './returnFromGateway';

type Props = AppScreenProps<'TrustlyFailure'> & ScreenWrapperProps;

interface State {
  /** Undefined until loaded. */
  receipt?: ReceiptData;
  /** The refused payment; null if there is none, undefined until loaded. */
  refused?: Payment | null;
}

/** The page to which a gateway redirects customers whose payment failed. */
class TrustlyFailure extends Component<Props, State> {
  static override contextType = AppContext;
  declare context: AppContextValue;

  override state: State = {};

  override componentDidMount() {
    void this.loadReceipt();
  }

  /**
   * Sorts the visit into three cases: a payment that this page can't vouch for, none at all, or a
   * refused one. Only the last goes on to the receipt.
   */
  async loadReceipt() {
    const { customer, payment } = await returnFromGateway(this.context, 'TrustlyFailure');
    // `isItsPage` is false in a tab that didn't leave for the gateway, or if the payment last came
    // back to the other page. This address then proves no refusal.
    if (payment && !payment.isItsPage) {
      // That page asks the service for the outcome of the payment.
      this.props.navigation.replace('ThankYouPage');
      // `refused` stays undefined, so no notice flashes up before the other page opens.
      return;
    }
    // Turns a missing payment into null, which `render` tells apart from undefined: null shows the
    // notice for no payment, undefined shows nothing yet.
    this.setState({ refused: payment ?? null });
    if (!payment) return;
    // The refusal is already on its way to the screen, so the reminder is dropped without waiting
    // for the receipt. A failed receipt request doesn't bring it back.
    void acknowledgeSentTransfer(payment.trackNo);
    try {
      const request = viewReceipt(customer, payment.trackNo);
      const receipt = await ask(this.props.makeAPICall, request, { isSilent: true });
      // A receipt that failed is ignored, and the notice stays up without its details.
      if (receipt.status !== 'fail') this.setState({ receipt });
    } catch (failure) {
      // No toast for customers who have already left the page.
      if (failure instanceof PageLeftError) return;
      this.context.ShowToast(errorToast(TECHNICAL_FAILURE));
    }
  }

  repeat = () =>
    void doRepeatTransaction(this.context.trackNo ?? '', undefined, this.props, this.context);

  startAnother = () => this.props.navigation.navigate('SendMoneyForRegUser');

  override render() {
    const { navigation, makeAPICall, measure } = this.props;
    // The card depends on `refused` alone. The receipt may still be undefined, which `amountSent`
    // accepts, and the gateway's name comes from the payment, so "ideal" shows as "iDEAL".
    const { receipt, refused } = this.state;
    return (
      <SignedInPage
        title={refused ? messages.MONEY_FAILED : undefined}
        navigation={navigation}
        makeAPICall={makeAPICall}
      >
        <View style={responsive(contentStyles, 'page', measure)}>
          {refused && (
            <View style={[contentStyles.card, resultStyles.card]}>
              <RefusedNotice
                amount={amountSent(receipt)}
                gateway={gatewayNames[refused.gateway]}
                refund="In case amount is debitted from your account it would be refunded in 6 working days"
                onRetry={this.repeat}
                onStartAnother={this.startAnother}
              />
            </View>
          )}
          {refused === null && (
            <NoPayment onPressTransactions={() => navigation.navigate('MyTransaction')} />
          )}
        </View>
      </SignedInPage>
    );
  }
}

export default hocComponentFetcherWithLoader()(TrustlyFailure);
