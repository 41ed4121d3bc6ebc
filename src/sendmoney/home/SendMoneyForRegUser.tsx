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
import { PageLeftError } from '#/core/screen/PageVisits';
import { messages } from '#/core/tables/messages';
import { subscribeToVisits } from '#/core/screen/subscribeToVisits';
import type { LandingInfoBean } from '#/core/transfer/landingInfoBean';
import { SentTransferNotice } from '#/payment/SentTransferNotice';
import { acknowledgeSentTransfers, wasSent, type SentTransfer } from '#/payment/sentTransfers';
import { breakupOf } from '#/sendmoney/pricingBreakup';
import { readCustomer } from '#/core/customer';
import { detailsInContext } from '#/sendmoney/customerDetails';
import { ViewBreakup } from '#/sendmoney/ViewBreakup';
import { AppText } from '#/ui/AppText';
import { OrangeGradientButton } from '#/ui/OrangeGradientButton';
import { AlertDialog } from '#/ui/AlertDialog';
import { contentStyles } from '#/ui/styles/contentStyles';
import { fontSizes, palette } from '#/ui/styles/palette';
import { responsive } from '#/ui/styles/responsive';
import { hasCurrentOffer, pressOption, type Benefit, type HomeTransfer } from './benefits';
import { CustomerQuestions } from './CustomerQuestions';
import {
  fetchProposal,
  fetchStanding,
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
  /** What price requests are based on; undefined until the service has proposed a transfer. */
  pricing?: Pricing;
  /** The page is loading. The amount is locked until its first price, which would overwrite it. */
  isLoading: boolean;
  /** What the service says about the customer. "Proceed" waits for it. */
  standing?: CustomerStanding;
  /** A price is loading, with placeholders in its place. */
  isPricing: boolean;
  /** The transfer is being registered. */
  isSending: boolean;
  /** The option that the customer pressed before the offer for the amount had loaded. */
  wanted?: Benefit['kind'];
  /** Retries what failed to load. */
  retry?: () => void;
  /** Why the service refuses the amount. */
  limitNotice?: string;
  breakupPopupVisible: boolean;
  /** Shows the notice that some of the customer's details are missing. */
  showToastPopup: boolean;
  /** Asks whether to log out. */
  showClosePopup: boolean;
}

/** The home page, where every transfer starts: what it costs, and what the recipient gets. */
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

  /** What the customer brought back from a later page. */
  carried: CarriedTransfer = {};
  prices = new LatestRequest(this.props.makeAPICall);
  standings = new LatestRequest(this.props.makeAPICall);
  /** The sent transfers that this page has reminded the customer of. */
  remindedOf: SentTransfer[] = [];
  stopVisits?: () => void;

  override componentDidMount() {
    pushPageView('send-money-promo');
    this.stopVisits = subscribeToVisits(this.props.navigation, {
      onEnter: this.loadData,
      onBackKey: this.toggleClosePopup,
    });
  }

  override componentDidUpdate({ params: before }: Props) {
    const { params, makeAPICall } = this.props;
    // While the page is in front, only the menu clears `editClicked`, to start a new transfer.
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
    this.prices.discardPending();
    this.carried = enterHome(this.context, params);
    // In the phone app the last visit's price still shows, but must not be used to proceed.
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
    // If a copy of this tab has sent the transfer, there is nothing to come back to.
    if (hasAmount(this.carried) && (await wasSent())) this.carried = enterHome(this.context, {});
    if (!hasAmount(this.carried)) void forgetLastTransfer();
    try {
      const { proposal, kycVerified } = await fetchProposal(makeAPICall, sender);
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
    // The service has to apply the better rate again.
    if (benefit?.kind === 'betterRate') this.setState({ wanted: benefit.kind });
    else if (benefit) this.change({ benefit });
    void this.loadStanding(pricing, outcome.bean);
  }

  /** Shows the result of a price request, unless a later request has replaced it. */
  show(outcome?: PriceOutcome) {
    if (!outcome) return;
    const { change, toast, limitNotice, bean } = outcome;
    this.change(change);
    this.setState({ isLoading: false, isPricing: false, limitNotice });
    // With a price there is nothing to retry. Without one, no offer will come for a pressed option.
    this.setState(bean ? { retry: undefined } : { wanted: undefined });
    if (toast) this.context.ShowToast(toast);
  }

  offerRetry(failure: unknown, retry: () => void) {
    if (failure instanceof PageLeftError) return;
    showFailure(this.context, failure);
    this.setState({ isLoading: false, isPricing: false, retry });
  }

  /** Loads the benefits on offer for a price, and what the customer still has to do. */
  loadStanding = async (pricing: Pricing, bean: LandingInfoBean) => {
    try {
      const standing = await fetchStanding(this.standings, pricing.sender, bean);
      if (!standing) return;
      const { offer } = standing;
      this.setState((state) => ({ standing: { ...state.standing, ...standing } }));
      this.change({ offer }, this.takeWanted);
      this.context.setContext(detailsInContext(standing));
    } catch (failure) {
      this.offerRetry(failure, () => this.loadStanding(pricing, bean));
    }
  };

  onChangeAmount = (text: string) => {
    const change = typeAmount(text);
    if (!change) return;
    this.prices.discardPending();
    this.change(change);
    this.setState({ isPricing: false, retry: undefined });
    // An empty field gets no offer that a pressed option could wait for.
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
    if (outcome?.bean) void this.loadStanding(pricing, outcome.bean);
    // The price failed to load.
    if (outcome?.change.isAmountChanged) this.setState({ retry: this.onLeaveAmount });
  };

  applyMembership = async (kind: Benefit['kind']) => {
    const { home, pricing } = this.state;
    if (!pricing) return;
    if (Number(home.sendMoneyAmount) === 0) {
      this.context.ShowToast(errorToast(messages.MONEY_INPUT_EMPTY));
      return;
    }
    // The customer has typed another amount, whose own offer is still loading.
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

  /** Applies the option that was pressed too early, if the offer for the amount includes it. */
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
      // Makes the browser's Back restore the transfer, as the next page's own Back button does.
      // This comes first, as the browser only records it while this page shows.
      const wayBack = { ...params, fromSelectDetailsPage: true };
      if (isWeb) navigation.navigate('SendMoneyForRegUser', wayBack);
      await forgetOtherRecipient(this.carried);
      const next = await registerTransfer(makeAPICall, pricing.sender, home, this.carried);
      if (next.page) {
        void acknowledgeSentTransfers(this.remindedOf);
        this.context.setContext(next.context, () => navigation.navigate(next.page));
        return;
      }
      this.context.ShowToast(next.toast);
      // Hides the promo code's success message, as the transfer was refused.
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
    // From the summary of a repeated transfer, customers only come back to view the amount.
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
          <AlertDialog title="Confirm  transaction " text={limitNotice} onClose={closeLimitNotice}>
            <OrangeGradientButton onPress={closeLimitNotice}>OK</OrangeGradientButton>
          </AlertDialog>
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
