import { Component } from 'react';
import { View } from 'react-native';
import { SignedInPage } from '#/chrome/SignedInPage';
import { AppContext, type AppContextValue } from '#/core/AppContext';
import type { AppScreenProps } from '#/core/navigation/types';
import { pushCustomEvent, pushPageView } from '#/core/platform/dataLayer';
import { errorToast, showFailure } from '#/core/screen/failures';
import { followVisits } from '#/core/screen/followVisits';
import { hocComponentFetcherWithLoader, type ScreenWrapperProps } from '#/core/screen/hoc';
import { LatestRequest } from '#/core/screen/LatestRequest';
import { PageLeft } from '#/core/screen/PageVisits';
import { messages } from '#/core/tables/messages';
import type { LandingInfoBean } from '#/core/transfer/landingInfoBean';
import type { Customer } from '#/core/customer';
import type { ConfirmTransactionAnswer } from '#/payment/confirmTransactionAnswer';
import { confirmationOf } from '#/payment/confirmation';
import { leaveForPayment, type Gateway } from '#/payment/payments';
import { getPaymentPaybackObject } from '#/payment/result/paymentCallback';
import { tellSentTransfer } from '#/payment/sentTransfers';
import { declarationIn } from '#/sendmoney/details/purposeDeclaration';
import type { Rate } from '#/sendmoney/currencyConverter';
import { readTransfer } from '#/sendmoney/details/transferDetails';
import { RetryNotice } from '#/ui/RetryNotice';
import { StepButtons } from '#/ui/StepButtons';
import { contentStyles } from '#/ui/styles/contentStyles';
import { responsive } from '#/ui/styles/responsive';
import { GatewayPage } from './GatewayPage';
import { OutcomeNotice } from '#/payment/OutcomeNotice';
import { PaymentMethodList } from './PaymentMethodList';
import {
  askPaymentMethods,
  hasWay,
  noMethods,
  type PaymentMethod,
  type PaymentMethods,
} from './paymentMethods';
import { askPrice, feesWith, rateOf, type ProcessingFees } from './paymentPrice';
import { PaymentPopup, type PopupName } from './PaymentPopup';
import { breakupOfPayment } from './paymentBreakup';
import { SendAmountSummary } from './SendAmountSummary';
import { sendTransfer, type GatewayVisit, type Outcome } from './sendTransfer';

type Props = AppScreenProps<'ModeOfTransfer'> & ScreenWrapperProps;

interface State {
  /** Absent until it has been read. Benefits start from the price with which the customer came. */
  transfer?: { sender: Customer; firstBean: LandingInfoBean };
  fees: ProcessingFees;
  methods: PaymentMethods;
  /** Whether all methods could be asked for; absent until the answers are there. */
  knowsMethods?: boolean;
  chosen?: PaymentMethod;
  popup?: PopupName;
  canSend: boolean;
  /** The transfer had been sent when the customer came to this page. */
  wasSent?: boolean;
  /** How the last attempt to send or to pay ended, where that is not with a payment. */
  ending?: 'notSent' | 'unpaid';
  /** The customer is paying. */
  visit?: GatewayVisit;
}

/** How the customer pays: online at a fixed rate, or by hand at a floating one. */
class ModeOfTransfer extends Component<Props, State> {
  static override contextType = AppContext;
  declare context: AppContextValue;

  override state: State = {
    fees: { floating: 0 },
    methods: noMethods,
    canSend: true,
  };

  prices = new LatestRequest(this.props.makeAPICall);
  /** The rate of the price that shows; none while another price is on its way, or was refused. */
  pricedRate?: Rate;
  /** The gateway that was chosen last, also when the customer then pays by hand. */
  gateway?: Gateway;
  /** They count at once, also for a second press that comes before the page is drawn anew. */
  isArmed = true;
  isFrozen = false;
  stopVisits?: () => void;
  isGone = false;

  override componentDidMount() {
    pushPageView('Mode of Payment');
    this.stopVisits = followVisits(this.props.navigation, { onEnter: () => void this.loadData() });
  }

  override componentWillUnmount() {
    this.stopVisits?.();
    this.isGone = true;
  }

  /** The price of the transfer, with the code that the service has taken. */
  get bean(): LandingInfoBean {
    const { landingInfoBeanObj, userPromoCodes: promoCode } = this.context;
    return { ...landingInfoBeanObj, promoCode };
  }

  loadData = async () => {
    this.context.ShowToolBarHeader({ header: '' });
    const transfer = await readTransfer(this.context);
    if (this.isGone) return;
    if (!transfer || !this.context.selectedRecipientAccount) {
      this.props.navigation.leadOn('SendMoneyForRegUser');
      return;
    }
    const { sender, bean: firstBean } = transfer;
    const wasSent = Boolean(this.context.confirmation);
    this.setState({ transfer: { sender, firstBean }, wasSent }, () => {
      void this.price(rateOf('manual'));
      void this.loadMethods();
    });
  };

  loadMethods = async () => {
    const { transfer } = this.state;
    if (!transfer) return;
    this.setState({ knowsMethods: undefined });
    const { deliveryModeId: deliveryMode } = this.context;
    try {
      const request = { sender: transfer.sender, bean: this.bean, deliveryMode };
      const { methods, isComplete } = await askPaymentMethods(this.props.makeAPICall, request);
      this.setState((state) => ({
        methods: { ...state.methods, ...methods },
        knowsMethods: isComplete,
      }));
    } catch (failure) {
      if (!(failure instanceof PageLeft)) this.setState({ knowsMethods: false });
    }
  };

  /** Prices the transfer at a rate. What a customer has chosen is told in a popup. */
  price = async (rate: Rate, { isChoice = false } = {}) => {
    const { transfer } = this.state;
    if (!transfer) return;
    const { bean: last } = this;
    const { senderAmt: amount = last.l_fcyAmtWtChrgs, categoryBenifitApplied } = this.context;
    this.pricedRate = undefined;
    try {
      const request = { ...transfer, amount, bean: last, categoryBenifitApplied };
      const bean = await askPrice(this.prices, request, rate, { isChoice });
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
    if (chosen === 'manual') {
      pushCustomEvent('mode_of_transfer|floating_rate', 'pay_manually_using_bank_clicked');
    } else {
      // The first gateway is counted under this name, whichever it is.
      if (index === 0) pushCustomEvent('mode_of_transfer|fixed_rate', 'pay_using_sofort_clicked');
      this.gateway = chosen;
    }
    this.arm(true);
    this.setState({ chosen });
    void this.price(rateOf(chosen), { isChoice: true });
  };

  arm(isArmed: boolean) {
    this.isArmed = isArmed;
    this.setState({ canSend: isArmed && !this.isFrozen });
  }

  closePopup = () => {
    const { popup, chosen } = this.state;
    if (popup === 'price') {
      pushCustomEvent(`${rateOf(chosen)}_rate_service_charge_pop_up`, 'got_it_clicked');
    }
    if (popup === 'cancel') this.countPress('pop_up_Cancel_clicked');
    // Without a payment the customer may choose once more.
    if (popup === 'redirection') this.arm(true);
    this.setState({ popup: undefined });
  };

  countPress(label: string) {
    const { chosen } = this.state;
    const rate = chosen ? `${rateOf(chosen)}_rate` : 'not_selected';
    pushCustomEvent(`mode_of_transfer|${rate}`, label);
  }

  /** While nobody knows whether the transfer is registered, there is nothing to pay. */
  canPay() {
    const confirmation = confirmationOf(this.context);
    return !confirmation || confirmation.standing === 'registered';
  }

  sendMoney = () => {
    const { chosen } = this.state;
    if (!this.isArmed || this.isFrozen || !this.canPay()) return;
    if (!chosen) {
      this.context.ShowToast(errorToast('Please select at least any one payment method'));
      this.arm(false);
      return;
    }
    this.countPress('send_money_clicked');
    // Nothing is sent at a price that the customer has not seen.
    if (this.pricedRate !== rateOf(chosen)) {
      void this.price(rateOf(chosen), { isChoice: true });
    } else if (chosen === 'manual') {
      void this.confirm(chosen);
    } else {
      this.arm(false);
      this.setState({ popup: 'redirection' });
    }
  };

  acceptRedirection = () => {
    const { chosen } = this.state;
    if (!chosen || this.isFrozen) return;
    pushCustomEvent('third_party_payment_redirection_pop_up', 'ok_clicked');
    pushPageView('Mode of Payment/Fixed-rate-ok');
    void this.confirm(chosen);
  };

  async confirm(method: PaymentMethod) {
    const { makeAPICall, showLoader, hideLoader } = this.props;
    const { transfer } = this.state;
    if (!transfer) return;
    this.isFrozen = true;
    this.prices.overtake();
    this.setState({ popup: undefined, canSend: false, ending: undefined });
    showLoader();
    try {
      const { sender } = transfer;
      const { bean, gateway, context } = this;
      const toSend = { sender, context, bean, method, gateway };
      await this.follow(await sendTransfer(makeAPICall, toSend));
    } catch (failure) {
      if (failure instanceof PageLeft) {
        this.isFrozen = false;
        this.arm(true);
        return;
      }
      showFailure(this.context, failure);
      this.setState({ ending: 'notSent' });
    } finally {
      hideLoader();
    }
  }

  /** Goes on with a transfer that was sent. */
  async follow(outcome: Outcome) {
    if (outcome.is === 'repriced') {
      this.context.setContext({ landingInfoBeanObj: outcome.bean });
      this.isFrozen = false;
      this.arm(true);
      this.setState({ popup: 'price' });
      return;
    }
    // What is not known by now, the page tells; see `standing`.
    if (outcome.is === 'unknown') return;
    const { confirmed } = outcome;
    const { trackNo = '' } = confirmed;
    if (outcome.is === 'atGateway') {
      await this.leaveFor(outcome.visit, confirmed);
      this.context.setContext({ trackNo });
      this.setState({ visit: outcome.visit });
      return;
    }
    void tellSentTransfer(trackNo);
    if (outcome.is === 'unpaid') this.setState({ ending: 'unpaid' });
    else
      this.context.setContext({ trackNo }, () =>
        this.props.navigation.navigate('QuickwireProduct'),
      );
  }

  /** Keeps what the pages after the gateway need: in the browser the app starts anew by then. */
  async leaveFor({ gateway, checkoutId }: GatewayVisit, confirmed: ConfirmTransactionAnswer) {
    const { custId = '', instId } = this.state.transfer?.sender ?? {};
    await leaveForPayment({
      custId,
      trackNo: confirmed.trackNo ?? '',
      gateway,
      question: getPaymentPaybackObject({ instId, confirmed, bean: this.bean, checkoutId }),
      declaration: declarationIn(this.context),
    });
  }

  onReturn = () => this.leaveGateway('ThankYouPage');

  onRefused = () => this.leaveGateway('TrustlyFailure');

  leaveGateway(page: 'ThankYouPage' | 'TrustlyFailure') {
    this.setState({ visit: undefined });
    this.props.navigation.navigate(page, { callBack: true });
  }

  /** Whether something was paid, the customer finds with the transfer. */
  onGatewayLeft = () => this.setState({ visit: undefined });

  onGatewayFailed = () => this.setState({ visit: undefined, ending: 'unpaid' });

  askWhetherToCancel = () => {
    this.countPress('cancel_transfer_clicked');
    this.setState({ popup: 'cancel' });
  };

  cancelTransfer = () => {
    this.countPress('pop_up_Ok_clicked');
    this.goHome();
  };

  /** Opened so, the home empties the context for a new transfer. */
  goHome = () => this.props.navigation.navigate('SendMoneyForRegUser');

  override render() {
    const { navigation, makeAPICall } = this.props;
    const { visit } = this.state;
    if (!visit) return this.renderPage();
    return (
      <GatewayPage
        {...{ visit, navigation, makeAPICall }}
        onReturn={this.onReturn}
        onRefused={this.onRefused}
        onFail={this.onGatewayFailed}
        onLeave={this.onGatewayLeft}
      >
        {this.renderPage()}
      </GatewayPage>
    );
  }

  renderPage() {
    const { navigation, makeAPICall, measure } = this.props;
    const { transfer, ending, wasSent } = this.state;
    const { bean } = this;
    const confirmation = confirmationOf(this.context);
    const standing = ending ?? confirmation?.standing;
    const { methods, knowsMethods } = this.state;
    const isEmpty = knowsMethods === true && !hasWay(methods);
    const notice = standing && (
      <OutcomeNotice
        standing={standing}
        onPressTransactions={() => navigation.navigate('MyTransaction')}
      />
    );
    // What has just been pressed is answered beside its button; who comes back sees it first.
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
              currValue={bean.l_currCD}
              openViewBreakUpPopup={() => this.setState({ popup: 'breakup' })}
            />
            <PaymentMethodList
              measure={measure}
              methods={methods}
              isEmpty={isEmpty}
              fees={this.state.fees}
              currency={transfer.sender.currency ?? ''}
              deliveryMode={this.context.deliveryModeId}
              chosen={this.state.chosen}
              onChoose={this.choose}
            />
            {knowsMethods === false && <RetryNotice onPress={this.loadMethods} />}
            {!isFirst && notice}
            <StepButtons
              back={
                confirmation
                  ? { label: 'Home', onPress: this.goHome }
                  : { label: messages.CANCEL_TRANSFER, onPress: this.askWhetherToCancel }
              }
              next={{
                label: 'Send Money',
                disabled: !this.state.canSend || !this.canPay() || isEmpty,
                onPress: this.sendMoney,
              }}
            />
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
