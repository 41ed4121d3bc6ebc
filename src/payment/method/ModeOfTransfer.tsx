import { Component } from 'react';
import { Platform, View } from 'react-native';
import { SignedInPage } from '#/chrome/SignedInPage';
import { AppContext, type AppContextValue } from '#/core/AppContext';
import type { Customer } from '#/core/customer';
import type { AppScreenProps } from '#/core/navigation/types';
import { pushPageView } from '#/core/platform/dataLayer';
import { errorToast, showFailure } from '#/core/screen/failures';
import { subscribeToVisits } from '#/core/screen/subscribeToVisits';
import { hocComponentFetcherWithLoader, type ScreenWrapperProps } from '#/core/screen/hoc';
import { LatestRequest } from '#/core/screen/LatestRequest';
import { PageLeftError } from '#/core/screen/PageVisits';
import { messages } from '#/core/tables/messages';
import type { LandingInfoBean } from '#/core/transfer/landingInfoBean';
import { confirmationOf } from '#/payment/confirmation';
import { TransferStandingNotice } from '#/payment/TransferStandingNotice';
import type { Gateway } from '#/payment/payments';
import type { Rate } from '#/sendmoney/currencyConverter';
import { readTransfer } from '#/sendmoney/details/transferDetails';
import { RetryNotice } from '#/ui/RetryNotice';
import { StepButtons } from '#/ui/StepButtons';
import { contentStyles } from '#/ui/styles/contentStyles';
import { responsive } from '#/ui/styles/responsive';
import { GatewayPage } from './GatewayPage';
import { breakupOfPayment } from './paymentBreakup';
import { countAccept, countChoice, countClose, countPress } from './paymentEvents';
import { PaymentMethodList } from './PaymentMethodList';
import {
  fetchPaymentMethods,
  hasNoWay,
  isPending,
  methodsAtRateOf,
  noMethods,
  type PaymentMethod,
  type PaymentMethods,
} from './paymentMethods';
import { PaymentPopup, type PopupName } from './PaymentPopup';
import { fetchPrice, feesWith, rateOf, type ProcessingFees } from './paymentPrice';
import { SendAmountSummary } from './SendAmountSummary';
import { sendTransfer, type GatewayVisit, type Outcome } from './sendTransfer';

type Props = AppScreenProps<'ModeOfTransfer'> & ScreenWrapperProps;

interface State {
  /** Undefined until loaded. Benefits start from `firstBean`, the price when the page opened. */
  transfer?: { sender: Customer; firstBean: LandingInfoBean };
  fees: ProcessingFees;
  methods: PaymentMethods;
  chosen?: PaymentMethod;
  popup?: PopupName;
  /** Whether "Send Money" works: not while "waiting" for a payment method, or once "used". */
  sendButton: 'ready' | 'waiting' | 'used';
  /** The transfer was sent before, and only its payment may be left to do. */
  wasSent?: boolean;
  /** How the last attempt to send or to pay ended, during this visit to the page. */
  ending?: 'notSent' | 'sentBefore' | 'registered' | 'unpaid' | 'opening' | 'toPayByHand';
  /** Set while the customer is at a gateway. */
  visit?: GatewayVisit;
}

/** Lets the customer choose how to pay: online at a fixed rate, or by hand at a floating one. */
class ModeOfTransfer extends Component<Props, State> {
  static override contextType = AppContext;
  declare context: AppContextValue;

  override state: State = {
    fees: { floating: 0 },
    methods: noMethods,
    sendButton: 'ready',
  };

  prices = new LatestRequest(this.props.makeAPICall);
  /** The rate of the price on screen; undefined while another is loading, or if it was refused. */
  pricedRate?: Rate;
  /** The gateway chosen last, even if the customer then pays by hand. */
  gateway?: Gateway;
  stopVisits?: () => void;
  isGone = false;

  override componentDidMount() {
    pushPageView('Mode of Payment');
    this.stopVisits = subscribeToVisits(this.props.navigation, {
      onEnter: () => void this.loadData(),
    });
  }

  override componentWillUnmount() {
    this.stopVisits?.();
    this.isGone = true;
  }

  /** The price of the transfer, with the promo code that the service has accepted. */
  get bean(): LandingInfoBean {
    const { landingInfoBeanObj, userPromoCodes: promoCode } = this.context;
    return { ...landingInfoBeanObj, promoCode };
  }

  /** Set once the transfer has been sent, after which its price doesn't change. */
  get confirmation() {
    return confirmationOf(this.context);
  }

  loadData = async () => {
    this.context.ShowToolBarHeader({ header: '' });
    const transfer = await readTransfer(this.context);
    if (this.isGone) return;
    const { selectedRecipientAccount, isUnreviewed } = this.context;
    if (!transfer || !selectedRecipientAccount || isUnreviewed) {
      this.props.navigation.replace(isUnreviewed ? 'SelectAccountDetails' : 'SendMoneyForRegUser');
      return;
    }
    const { sender, bean: firstBean } = transfer;
    const wasSent = Boolean(this.confirmation);
    const fees = feesWith(this.state.fees, firstBean);
    // On phones the page stays mounted, so it may still be in the state after sending.
    const afresh = { sendButton: 'ready', ending: undefined } as const;
    this.setState({ transfer: { sender, firstBean }, fees, wasSent, ...afresh }, () => {
      if (!wasSent) void this.price(rateOf('manual'));
      void this.loadMethods();
    });
  };

  loadMethods = async () => {
    const { transfer } = this.state;
    if (!transfer) return;
    const change = (answer: Partial<PaymentMethods>) =>
      this.setState(({ methods }) => ({ methods: { ...methods, ...answer } }));
    change({ isComplete: undefined });
    const { deliveryModeId: deliveryMode } = this.context;
    try {
      const request = { sender: transfer.sender, bean: this.bean, deliveryMode };
      change(await fetchPaymentMethods(this.props.makeAPICall, request));
    } catch (failure) {
      if (!(failure instanceof PageLeftError)) change({ isComplete: false });
    }
  };

  /** Prices the transfer at a rate. With `isChoice`, a popup shows the new price. */
  price = async (rate: Rate, { isChoice = false } = {}) => {
    const { transfer } = this.state;
    if (!transfer) return;
    const { bean: last } = this;
    const { senderAmt: amount = last.l_fcyAmtWtChrgs, promoCodeData: benefit } = this.context;
    const hasBetterRate = benefit?.kind === 'betterRate';
    this.pricedRate = undefined;
    try {
      const request = { ...transfer, amount, bean: last, hasBetterRate };
      const bean = await fetchPrice(this.prices, request, rate, { isChoice });
      if (!bean) return;
      this.pricedRate = rate;
      this.context.setContext({ landingInfoBeanObj: bean });
      this.setState(({ fees, popup }) => ({
        fees: feesWith(fees, bean),
        popup: isChoice ? 'price' : popup === 'price' ? undefined : popup,
      }));
    } catch (failure) {
      if (isChoice) showFailure(this.context, failure);
    }
  };

  choose = (chosen: PaymentMethod, index: number) => {
    const { sendButton } = this.state;
    if (sendButton === 'used') return;
    countChoice(chosen, index);
    if (chosen !== 'manual') this.gateway = chosen;
    this.setState({ chosen, sendButton: 'ready' });
    if (!this.confirmation) void this.price(rateOf(chosen), { isChoice: true });
  };

  closePopup = () => {
    const { popup, chosen } = this.state;
    countClose(popup, chosen);
    this.setState({ popup: undefined });
  };

  /** Once the transfer has been sent, it can't be paid until it's known to be registered. */
  canPay() {
    return !this.confirmation || this.confirmation.standing === 'registered';
  }

  sendMoney = () => {
    const { chosen, sendButton } = this.state;
    if (sendButton !== 'ready' || !this.canPay()) return;
    if (!chosen) {
      this.context.ShowToast(errorToast('Please select at least any one payment method'));
      this.setState({ sendButton: 'waiting' });
      return;
    }
    countPress(chosen, 'send_money_clicked');
    // Never send at a price that the customer hasn't seen.
    if (!this.confirmation && this.pricedRate !== rateOf(chosen)) {
      void this.price(rateOf(chosen), { isChoice: true });
    } else if (chosen === 'manual') {
      void this.send(chosen);
    } else {
      this.setState({ popup: 'redirection' });
    }
  };

  acceptRedirection = () => {
    const { chosen, sendButton } = this.state;
    if (!chosen || sendButton !== 'ready') return;
    countAccept();
    void this.send(chosen);
  };

  async send(method: PaymentMethod) {
    const { makeAPICall, showLoader, hideLoader } = this.props;
    const { transfer, ending } = this.state;
    if (!transfer) return;
    this.prices.discardPending();
    // Clearing `visit` stops another gateway's page that is still loading. Nothing was paid there.
    this.setState({ popup: undefined, sendButton: 'used', ending: undefined, visit: undefined });
    showLoader();
    try {
      const { bean, gateway, context } = this;
      const { sender } = transfer;
      const outcome = await sendTransfer(makeAPICall, { sender, context, bean, method, gateway });
      const wasUnpaid = ending === 'opening' || ending === 'unpaid';
      this.follow(wasUnpaid && outcome.is === 'registered' ? { is: 'unpaid' } : outcome);
    } catch (failure) {
      if (failure instanceof PageLeftError) {
        this.setState({ sendButton: 'ready' });
        return;
      }
      showFailure(this.context, failure);
      this.setState({ ending: 'notSent' });
    } finally {
      hideLoader();
    }
  }

  /** Continues with the outcome of `sendTransfer`. */
  follow(outcome: Outcome) {
    const { setContext } = this.context;
    switch (outcome.is) {
      case 'repriced':
        setContext({ landingInfoBeanObj: outcome.bean });
        this.setState({ popup: 'price', sendButton: 'ready' });
        break;
      case 'atGateway':
        setContext({ trackNo: outcome.trackNo });
        // This page shows until the gateway's has loaded, and the customer may stop the loading.
        if (Platform.OS === 'web') this.stayRegistered('opening');
        this.setState({ visit: outcome.visit });
        break;
      case 'byHand':
        if (!outcome.trackNo) {
          this.setState({ ending: 'toPayByHand' });
          break;
        }
        setContext({ trackNo: outcome.trackNo }, () =>
          this.props.navigation.navigate('QuickwireProduct'),
        );
        break;
      case 'unpaid':
        // Keep the reminder: the customer may still pay at a gateway, and return to another page.
        this.stayUnpaid();
        break;
      case 'sentBefore':
        this.setState({ ending: 'sentBefore' });
        break;
      case 'registered':
        this.setState({ ending: 'registered' });
        if (outcome.hasNoAnswer) {
          this.setState({ sendButton: 'ready' });
          this.context.ShowToast(errorToast());
        }
        break;
      case 'unknown':
        // The page shows a notice for `confirmation.standing`.
        break;
    }
  }

  onReturn = () => this.leaveGateway('ThankYouPage');

  onRefused = () => this.leaveGateway('TrustlyFailure');

  leaveGateway(page: 'ThankYouPage' | 'TrustlyFailure') {
    this.setState({ visit: undefined });
    this.props.navigation.navigate(page, { callBack: true });
  }

  /** The list of transfers shows whether the customer has paid. If not, they can pay now. */
  onGatewayLeft = () => {
    this.setState({ visit: undefined });
    void this.loadData();
  };

  stayUnpaid = () => this.stayRegistered('unpaid');

  /** Stays on this page, where the customer can pay in another way or try again. */
  stayRegistered(ending: 'unpaid' | 'opening') {
    this.setState({ visit: undefined, ending, wasSent: true, sendButton: 'ready' });
  }

  askWhetherToCancel = () => {
    countPress(this.state.chosen, 'cancel_transfer_clicked');
    this.setState({ popup: 'cancel' });
  };

  cancelTransfer = () => {
    countPress(this.state.chosen, 'pop_up_Ok_clicked');
    this.goHome();
  };

  /** Without parameters, the home page starts a new transfer. */
  goHome = () => this.props.navigation.navigate('SendMoneyForRegUser');

  override render() {
    const { navigation, makeAPICall } = this.props;
    return (
      <GatewayPage
        {...{ visit: this.state.visit, navigation, makeAPICall }}
        onReturn={this.onReturn}
        onRefused={this.onRefused}
        onFail={this.stayUnpaid}
        onLeave={this.onGatewayLeft}
      >
        {this.renderPage()}
      </GatewayPage>
    );
  }

  renderPage() {
    const { navigation, makeAPICall, measure } = this.props;
    const { transfer, ending, wasSent, sendButton } = this.state;
    const { bean, confirmation } = this;
    const isOnlyPaid = wasSent && confirmation;
    const methods = isOnlyPaid ? methodsAtRateOf(bean, this.state.methods) : this.state.methods;
    const standing = ending ?? confirmation?.standing;
    const notice = standing && (
      <TransferStandingNotice
        standing={standing}
        onPressTransactions={() => navigation.navigate('MyTransaction')}
        onPressBack={navigation.goBack}
      />
    );
    // After a press, the notice shows next to the button; customers who come back see it first.
    const isFirst = wasSent && !ending;
    return (
      <SignedInPage
        title={messages.MODE_TRANSFER}
        navigation={navigation}
        makeAPICall={makeAPICall}
      >
        {transfer && (
          <View style={responsive(contentStyles, 'page', measure)}>
            {isFirst && notice}
            <SendAmountSummary
              measure={measure}
              senderAmt={bean.l_fcyAmt}
              receiverAmt={bean.l_lcyAmtWtChrgs}
              currValue={bean.l_currCD || transfer.sender.currency}
              openViewBreakUpPopup={() => this.setState({ popup: 'breakup' })}
            />
            <PaymentMethodList
              measure={measure}
              methods={methods}
              fees={this.state.fees}
              currency={transfer.sender.currency ?? ''}
              deliveryMode={this.context.deliveryModeId}
              chosen={this.state.chosen}
              onChoose={this.choose}
            />
            {methods.isComplete === false && <RetryNotice onPress={this.loadMethods} />}
            {!isFirst && notice}
            {/* Hidden until the payment methods have loaded, which would move the buttons. */}
            {!isPending(methods) && (
              <StepButtons
                back={
                  confirmation || ending === 'sentBefore'
                    ? { label: 'Home', onPress: this.goHome }
                    : {
                        label: messages.CANCEL_TRANSFER,
                        // There is nothing to cancel while the transfer is being sent.
                        disabled: sendButton === 'used' && !ending,
                        onPress: this.askWhetherToCancel,
                      }
                }
                next={{
                  label: isOnlyPaid ? 'Continue' : 'Send Money',
                  disabled: sendButton !== 'ready' || !this.canPay() || hasNoWay(methods),
                  onPress: this.sendMoney,
                }}
              />
            )}
            <PaymentPopup
              name={this.state.popup}
              measure={measure}
              receiverAmt={bean.l_lcyAmtWtChrgs}
              breakup={breakupOfPayment(transfer.sender, bean, this.context)}
              chosen={this.state.chosen}
              onClose={this.closePopup}
              onAccept={{ cancel: this.cancelTransfer, redirection: this.acceptRedirection }}
            />
          </View>
        )}
      </SignedInPage>
    );
  }
}

export default hocComponentFetcherWithLoader()(ModeOfTransfer);
