import { Component } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { SignedInPage } from '#/chrome/SignedInPage';
import { checkZeroInDecimal } from '#/core/amounts';
import { AppContext, type AppContextValue } from '#/core/AppContext';
import type { AppScreenProps } from '#/core/navigation/types';
import { trackAnalytics } from '#/core/platform/analytics';
import { pushPageView } from '#/core/platform/dataLayer';
import { errorToast, showFailure } from '#/core/screen/failures';
import { hocComponentFetcherWithLoader, type ScreenWrapperProps } from '#/core/screen/hoc';
import { LatestRequest } from '#/core/screen/LatestRequest';
import { PageLeft } from '#/core/screen/PageVisits';
import { messages } from '#/core/tables/messages';
import { followVisits } from '#/core/screen/followVisits';
import type { LandingInfoBean } from '#/core/transfer/landingInfoBean';
import { SentTransferNotice } from '#/payment/SentTransferNotice';
import { tellSentTransfers, wasSent, type SentTransfer } from '#/payment/sentTransfers';
import { breakupOf } from '#/sendmoney/pricingBreakup';
import { readCustomer } from '#/core/customer';
import { detailsInContext } from '#/sendmoney/customerDetails';
import { ViewBreakup } from '#/sendmoney/ViewBreakup';
import { AppText } from '#/ui/AppText';
import { OrangeGradientButton } from '#/ui/OrangeGradientButton';
import { Question } from '#/ui/Question';
import { contentStyles } from '#/ui/styles/contentStyles';
import { fontSizes, palette } from '#/ui/styles/palette';
import { responsive } from '#/ui/styles/responsive';
import { hasCurrentOffer, pressOption, type Benefit, type HomeTransfer } from './benefits';
import { CustomerQuestions } from './CustomerQuestions';
import {
  askProposal,
  askStanding,
  enterHome,
  firstConversion,
  forgetLastTransfer,
  hasAmount,
  type CarriedTransfer,
  type CustomerStanding,
} from './homeEntry';
import {
  priceAmount,
  priceBenefit,
  priceTypedAmount,
  type PriceOutcome,
  type Pricing,
} from './homePrice';
import { LogOutQuestion } from './LogOutQuestion';
import { MissingDetailsNotice } from './MissingDetailsNotice';
import { PastTransfers } from './PastTransfers';
import { forgetOtherRecipient, proceedObstacle, registerTransfer } from './proceed';
import { RecipientRequestCard } from './RecipientRequestCard';
import { TransferForm } from './TransferForm';
import { noPrice, typeAmount } from './transferPrice';

type Props = AppScreenProps<'SendMoneyForRegUser'> & ScreenWrapperProps;

interface State {
  home: HomeTransfer;
  /** What prices are asked for with; absent until the service has proposed a transfer. */
  pricing?: Pricing;
  /** The home loads. The amount is fixed until its first price shows, which would change it under the hand. */
  isLoading: boolean;
  /** What the service says of the customer; "Proceed" waits for it. */
  standing?: CustomerStanding;
  /** A price is on its way, and shows in its place that it is. */
  isPricing: boolean;
  /** The transfer is being registered. */
  isSending: boolean;
  /** The option that the customer has pressed before it was on offer for the amount. */
  wanted?: Benefit['kind'];
  /** Asks again for what did not come. */
  retry?: () => void;
  /** Why the service refuses the amount. */
  limitNotice?: string;
  breakupPopupVisible: boolean;
  /** Tells that details of the customer are missing. */
  showToastPopup: boolean;
  /** Asks whether to log out. */
  showClosePopup: boolean;
}

/** Where every transfer starts: what it costs and what arrives. */
export class SendMoneyForRegUser extends Component<Props, State> {
  static override contextType = AppContext;
  declare context: AppContextValue;

  override state: State = {
    home: noPrice,
    isLoading: true,
    isPricing: true,
    isSending: false,
    breakupPopupVisible: false,
    showToastPopup: false,
    showClosePopup: false,
  };

  /** What the customer brought along from a later page. */
  carried: CarriedTransfer = {};
  prices = new LatestRequest(this.props.makeAPICall);
  standings = new LatestRequest(this.props.makeAPICall);
  /** Of these the customer has been reminded here. */
  remindedOf: SentTransfer[] = [];
  stopVisits?: () => void;

  override componentDidMount() {
    pushPageView('send-money-promo');
    this.stopVisits = followVisits(this.props.navigation, {
      onEnter: this.loadData,
      onBackKey: this.toggleClosePopup,
    });
  }

  override componentDidUpdate({ params: before }: Props) {
    const { params, makeAPICall } = this.props;
    // While the page shows, only the menu changes it: for a new transfer.
    const isAway = makeAPICall.visits?.isAway;
    if (before.editClicked && !params.editClicked && !isAway) void this.loadData();
  }

  override componentWillUnmount() {
    this.stopVisits?.();
  }

  change = (change: Partial<HomeTransfer>, onChanged?: () => void) =>
    this.setState(({ home }) => ({ home: { ...home, ...change } }), onChanged);

  toggleClosePopup = () =>
    this.setState(({ showClosePopup }) => ({ showClosePopup: !showClosePopup }));

  loadData = async () => {
    const { makeAPICall, params, navigation } = this.props;
    this.prices.overtake();
    this.carried = enterHome(this.context, params);
    // On the phone the last visit's price still shows. Nothing goes on with it.
    this.change({ disableSendMoneyButton: true });
    this.setState({
      pricing: undefined,
      isLoading: true,
      isPricing: true,
      wanted: undefined,
      retry: undefined,
    });
    const sender = await readCustomer();
    if (!sender.custId && !sender.loginId) {
      navigation.navigate('Logout');
      return;
    }
    trackAnalytics(sender.custId);
    this.context.setContext({ cCodeId: sender.resCountryId });
    // Sent from a copy of this tab, the transfer is nothing to come back to.
    if (hasAmount(this.carried) && (await wasSent())) this.carried = enterHome(this.context, {});
    if (!hasAmount(this.carried)) void forgetLastTransfer();
    try {
      const { proposal, kycVerified } = await askProposal(makeAPICall, sender);
      if (!this.context.kycVerified) this.context.setContext({ kycVerified });
      const pricing = { prices: this.prices, sender, proposal };
      this.setState({ pricing });
      await this.priceFirst(pricing);
    } catch (failure) {
      this.offerRetry(failure, this.loadData);
    }
  };

  async priceFirst(pricing: Pricing) {
    const { conversion, conversionMode } = firstConversion(this.carried, pricing.proposal);
    const { promoCodeData: benefit } = this.carried;
    this.carried = { ...this.carried, conversionMode };
    const outcome = await priceAmount(pricing, this.state.home, conversion);
    this.show(outcome);
    if (!outcome?.bean) return;
    // The service has to apply the better rate afresh.
    if (benefit?.kind === 'betterRate') this.setState({ wanted: benefit.kind });
    else if (benefit) this.change({ benefit });
    void this.askStanding(pricing, outcome.bean);
  }

  /** Shows what came of a price question, unless a later one has taken its place. */
  show(outcome?: PriceOutcome) {
    if (!outcome) return;
    const { change, toast, limitNotice, bean } = outcome;
    this.change(change);
    this.setState({ isLoading: false, isPricing: false, limitNotice });
    // Without a price there is no offer to wait for; with one nothing is missing any more.
    this.setState(bean ? { retry: undefined } : { wanted: undefined });
    if (toast) this.context.ShowToast(toast);
  }

  offerRetry(failure: unknown, retry: () => void) {
    if (failure instanceof PageLeft) return;
    showFailure(this.context, failure);
    this.setState({ isLoading: false, isPricing: false, retry });
  }

  /** Asks for the benefits that are on offer for a price, and for what the customer has to do. */
  askStanding = async (pricing: Pricing, bean: LandingInfoBean) => {
    try {
      const standing = await askStanding(this.standings, pricing.sender, bean);
      if (!standing) return;
      const { offer } = standing;
      this.setState((state) => ({ standing: { ...state.standing, ...standing } }));
      this.change({ offer }, this.takeWanted);
      this.context.setContext(detailsInContext(standing));
    } catch (failure) {
      this.offerRetry(failure, () => this.askStanding(pricing, bean));
    }
  };

  onChangeAmount = (text: string) => {
    const change = typeAmount(text);
    if (!change) return;
    this.prices.overtake();
    this.change(change);
    this.setState({ isPricing: false, retry: undefined });
    // An emptied field brings no offer for which a pressed option could wait.
    if (!text) this.setState({ wanted: undefined });
  };

  onLeaveAmount = async () => {
    const { home, pricing } = this.state;
    if (!pricing || !home.isAmountChanged) return;
    this.change({
      isAmountChanged: false,
      sendMoneyAmount: checkZeroInDecimal(home.sendMoneyAmount),
    });
    this.setState({ isPricing: true });
    this.carried = { ...this.carried, conversionMode: '1' };
    const outcome = await priceTypedAmount(pricing, home);
    this.show(outcome);
    if (outcome?.bean) void this.askStanding(pricing, outcome.bean);
    // The price got lost on the way.
    if (outcome?.change.isAmountChanged) this.setState({ retry: this.onLeaveAmount });
  };

  applyMembership = async (kind: Benefit['kind']) => {
    const { home, pricing } = this.state;
    if (!pricing) return;
    if (Number(home.sendMoneyAmount) === 0) {
      this.context.ShowToast(errorToast(messages.MONEY_INPUT_EMPTY));
      return;
    }
    // Another amount has been typed: its own offer counts, which is on its way.
    if (!hasCurrentOffer(home)) {
      this.setState({ wanted: kind });
      void this.onLeaveAmount();
      return;
    }
    const { benefit, question } = pressOption(home, kind);
    this.change({ benefit });
    if (!question) return;
    this.setState({ isPricing: true });
    this.show(await priceBenefit(pricing, home, question));
  };

  /** Takes the option that was pressed too early, if the offer for the amount still has it. */
  takeWanted = () => {
    const { wanted, home } = this.state;
    if (!wanted || !hasCurrentOffer(home)) return;
    this.setState({ wanted: undefined });
    if (home.offer?.options.some(({ value }) => value === wanted))
      void this.applyMembership(wanted);
  };

  sendMoney = async () => {
    const { home, pricing, standing, isSending } = this.state;
    if (!pricing || !standing || isSending) return;
    const obstacle = proceedObstacle(home, standing);
    if (obstacle === 'amount') this.context.ShowToast(errorToast(messages.MONEY_INPUT_EMPTY));
    if (obstacle === 'details') this.setState({ showToastPopup: true });
    if (obstacle) return;
    this.setState({ isSending: true });
    try {
      const { makeAPICall, navigation, params } = this.props;
      // For the browser's Back, which then finds the transfer as the page's own does. The browser notes it only
      // while this page shows.
      const wayBack = { ...params, fromSelectDetailsPage: true };
      if (isWeb) navigation.navigate('SendMoneyForRegUser', wayBack);
      await forgetOtherRecipient(this.carried);
      const next = await registerTransfer(makeAPICall, pricing.sender, home, this.carried);
      if (next.page) {
        void tellSentTransfers(this.remindedOf);
        this.context.setContext(next.context, () => navigation.navigate(next.page));
        return;
      }
      this.context.ShowToast(next.toast);
      // No success shows beside a refusal.
      if (home.benefit?.kind === 'promoCode') {
        this.change({ benefit: { ...home.benefit, isSaved: false } });
      }
    } catch (failure) {
      showFailure(this.context, failure);
    } finally {
      this.setState({ isSending: false });
    }
  };

  onRemind = (transfers: SentTransfer[]) => {
    this.remindedOf = transfers;
  };

  tryAgain = () => {
    this.state.retry?.();
    this.setState({ retry: undefined });
  };

  override render() {
    const { navigation, makeAPICall, showLoader, hideLoader, measure, params } = this.props;
    const { home, pricing, standing, isLoading, isPricing, isSending, wanted, retry } = this.state;
    const { lastLoginTime } = this.context;
    const currency = (home.landingObj ?? pricing?.proposal)?.l_currCD ?? '';
    const isRepeat = this.carried.fromPage === 'Transaction';
    // From the summary of a repeated transfer the customer only comes to see its amount.
    const isFixed = isRepeat && params.editClicked === true;
    const isWaiting = isPricing || isSending || home.disableSendMoneyButton || Boolean(wanted);
    const canProceed = pricing !== undefined && standing !== undefined && !isWaiting;
    return (
      <SignedInPage
        title="Send money"
        navigation={navigation}
        makeAPICall={makeAPICall}
        lastLoginTime={lastLoginTime}
      >
        <View style={responsive(contentStyles, 'page', measure)}>
          <SentTransferNotice
            onShow={this.onRemind}
            onPressTransactions={() => navigation.navigate('MyTransaction')}
          />
          {!isFixed && (
            <PastTransfers
              {...{ navigation, makeAPICall, showLoader, hideLoader, measure, standing }}
              curVal={currency}
            />
          )}
          <TransferForm
            {...{ home, currency, pricing, measure, isFixed, isLoading, wanted }}
            isPricing={isPricing}
            isOfferPending={!standing && !retry}
            canProceed={canProceed}
            change={this.change}
            onChangeAmount={this.onChangeAmount}
            onLeaveAmount={this.onLeaveAmount}
            onPressBreakup={() => this.setState({ breakupPopupVisible: true })}
            onPressOption={this.applyMembership}
            onTryAgain={retry && this.tryAgain}
            onProceed={this.sendMoney}
          />
          {!isRepeat && <RecipientRequestCard navigation={navigation} measure={measure} />}
          {!isWeb && lastLoginTime && (
            <AppText style={styles.lastLogin}>{`Last Login: ${lastLoginTime}`}</AppText>
          )}
        </View>
        {this.renderPopups()}
      </SignedInPage>
    );
  }

  renderPopups() {
    const { makeAPICall, measure } = this.props;
    const { home, pricing, standing, limitNotice } = this.state;
    const closeLimitNotice = () => this.setState({ limitNotice: undefined });
    return (
      <>
        <CustomerQuestions
          {...{ makeAPICall, measure, standing }}
          onAnswer={(answer) => this.setState({ standing: standing && { ...standing, ...answer } })}
        />
        <ViewBreakup
          {...breakupOf(home, pricing?.sender.accountType ?? '')}
          visible={this.state.breakupPopupVisible}
          measure={measure}
          update={(change) => this.setState(change)}
        />
        {this.state.showToastPopup && (
          <MissingDetailsNotice onClose={() => this.setState({ showToastPopup: false })} />
        )}
        {limitNotice !== undefined && (
          <Question title="Confirm  transaction " text={limitNotice} onClose={closeLimitNotice}>
            <OrangeGradientButton onPress={closeLimitNotice}>OK</OrangeGradientButton>
          </Question>
        )}
        {this.state.showClosePopup && (
          <LogOutQuestion
            {...{ makeAPICall, measure }}
            onClose={() => this.setState({ showClosePopup: false })}
          />
        )}
      </>
    );
  }
}

const isWeb = Platform.OS === 'web';

const styles = StyleSheet.create({
  lastLogin: {
    paddingBottom: 16,
    textAlign: 'center',
    fontSize: fontSizes.note,
    color: palette.noteText,
  },
});

export default hocComponentFetcherWithLoader()(SendMoneyForRegUser);
