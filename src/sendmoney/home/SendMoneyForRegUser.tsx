import { Component } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { SignedInPage } from '#/chrome/SignedInPage';
import { signOut } from '#/chrome/signOut';
import { checkZeroInDecimal } from '#/core/amounts';
import { AppContext, type AppContextValue } from '#/core/AppContext';
import type { AppScreenProps } from '#/core/navigation/types';
import { trackAnalytics } from '#/core/platform/analytics';
import { pushPageView } from '#/core/platform/dataLayer';
import { RequestFailure } from '#/core/screen/ask';
import { errorToast } from '#/core/screen/failures';
import { hocComponentFetcherWithLoader, type ScreenWrapperProps } from '#/core/screen/hoc';
import { LatestRequest } from '#/core/screen/LatestRequest';
import { messages } from '#/core/tables/messages';
import { followVisits } from '#/core/screen/followVisits';
import type { LandingInfoBean } from '#/core/transfer/landingInfoBean';
import { breakupOf } from '#/sendmoney/pricingBreakup';
import { readCustomer } from '#/core/customer';
import { detailsInContext } from '#/sendmoney/customerDetails';
import type { PastTransfer } from '#/sendmoney/sendMoneyRequests';
import { ViewBreakup } from '#/sendmoney/ViewBreakup';
import { AppText } from '#/ui/AppText';
import { NoticePopup } from '#/ui/NoticePopup';
import { contentStyles } from '#/ui/styles/contentStyles';
import { fontSizes, palette } from '#/ui/styles/palette';
import { responsive } from '#/ui/styles/responsive';
import { noOffer, pressOption, restoreChoice, type HomeTransfer } from './benefits';
import { ConfirmTransactionPopup } from './ConfirmTransactionPopup';
import { CustomerQuestions } from './CustomerQuestions';
import {
  askStanding,
  enterHome,
  firstConversion,
  forgetLastTransfer,
  hasAmount,
  type CarriedTransfer,
  type CustomerStanding,
} from './homeEntry';
import { loadHome } from './homeLoad';
import {
  priceAmount,
  priceBenefit,
  priceTypedAmount,
  type PriceOutcome,
  type Pricing,
} from './homePrice';
import { LogoutConfirmPopup } from './LogoutConfirmPopup';
import { shownTransfers } from './pastTransferRows';
import { PastTransfers } from './PastTransfers';
import { forgetOtherRecipient, proceedObstacle, registerTransfer } from './proceed';
import { RecipientRequestCard } from './RecipientRequestCard';
import { TransferForm } from './TransferForm';
import { noPrice, typeAmount } from './transferPrice';

type Props = AppScreenProps<'SendMoneyForRegUser'> & ScreenWrapperProps;

interface State {
  home: HomeTransfer;
  recent: PastTransfer[];
  favourites: PastTransfer[];
  /** What prices are asked for with; absent while the home loads, and the amount is fixed then. */
  pricing?: Pricing;
  /** What the service says of the customer; "Proceed" waits for it. */
  standing?: CustomerStanding;
  /** A price, or the registration of the transfer, is on its way; "Proceed" waits for it. */
  isBusy: boolean;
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
    home: { ...noPrice, ...noOffer },
    recent: [],
    favourites: [],
    isBusy: true,
    breakupPopupVisible: false,
    showToastPopup: false,
    showClosePopup: false,
  };

  /** What the customer brought along from a later page. */
  carried: CarriedTransfer = {};
  visit = 0;
  prices = new LatestRequest(this.props.makeAPICall);
  standings = new LatestRequest(this.props.makeAPICall);
  stopVisits?: () => void;

  override componentDidMount() {
    pushPageView('send-money-promo');
    this.stopVisits = followVisits(this.props.navigation, {
      onEnter: this.loadData,
      onLeave: () => this.prices.overtake(),
      onBackKey: this.toggleClosePopup,
    });
  }

  override componentWillUnmount() {
    this.stopVisits?.();
    this.visit += 1;
    this.prices.overtake();
  }

  change = (change: Partial<HomeTransfer>, onChanged?: () => void) =>
    this.setState(({ home }) => ({ home: { ...home, ...change } }), onChanged);

  toggleClosePopup = () =>
    this.setState(({ showClosePopup }) => ({ showClosePopup: !showClosePopup }));

  loadData = async () => {
    const { makeAPICall, showLoader, hideLoader, params, navigation } = this.props;
    const visit = ++this.visit;
    this.prices.overtake();
    this.carried = enterHome(this.context, params);
    this.setState({ pricing: undefined, isBusy: true, retry: undefined });
    showLoader();
    try {
      const sender = await readCustomer();
      if (!sender.custId && !sender.loginId) {
        navigation.navigate('Logout');
        return;
      }
      trackAnalytics(sender.custId);
      this.context.setContext({ cCodeId: sender.resCountryId });
      if (!hasAmount(this.carried)) void forgetLastTransfer();
      const { proposal, kycVerified, ...lists } = await loadHome(makeAPICall, sender);
      if (visit !== this.visit) return;
      if (!proposal) throw new RequestFailure({});
      if (kycVerified) this.context.setContext({ kycVerified });
      const pricing = { prices: this.prices, sender, proposal };
      this.setState(({ recent, favourites }) => ({
        pricing,
        recent: shownTransfers(lists.recent, recent),
        favourites: shownTransfers(lists.favourites, favourites),
      }));
      void this.priceFirst(pricing, proposal);
    } catch (failure) {
      if (visit === this.visit) this.showFailure(failure, this.loadData);
    } finally {
      if (visit === this.visit) hideLoader();
    }
  };

  async priceFirst(pricing: Pricing, proposal: LandingInfoBean) {
    const { conversion, conversionMode } = firstConversion(this.carried, proposal);
    const { promoCodeData } = this.carried;
    this.carried = { ...this.carried, conversionMode };
    try {
      const outcome = await priceAmount(pricing, this.state.home, conversion, { isSilent: true });
      this.show(outcome);
      if (!outcome?.bean) return;
      void this.askStanding(outcome.bean);
      if (!promoCodeData) return;
      const { change, pressAgain } = restoreChoice(promoCodeData);
      this.change(change, () => {
        if (pressAgain !== undefined) void this.applyMembership(pressAgain);
      });
    } catch (failure) {
      this.showFailure(failure, this.loadData);
    }
  }

  /** Shows what came of a price question, unless a later one has taken its place. */
  show(outcome?: PriceOutcome) {
    if (!outcome) return;
    const { change, context, toast, limitNotice } = outcome;
    this.change(change);
    this.setState({ isBusy: false, limitNotice });
    if (context) this.context.setContext(context);
    if (toast) this.context.ShowToast(toast);
  }

  showFailure(failure: unknown, retry: () => void) {
    if (!(failure instanceof RequestFailure)) throw failure;
    this.context.ShowToast(errorToast());
    this.setState({ retry });
  }

  /** Asks for the benefits that are on offer for a price, and for what the customer has to do. */
  askStanding = async (bean: LandingInfoBean) => {
    const { pricing } = this.state;
    if (!pricing) return;
    try {
      const standing = await askStanding(this.standings, pricing.sender, bean);
      if (!standing) return;
      const { radioProps, onlyPromoButton, lowerSlab, upperSlab } = standing;
      this.change({ radioProps, onlyPromoButton, lowerSlab, upperSlab });
      this.setState((state) => ({ standing: { ...state.standing, ...standing } }));
      this.context.setContext(detailsInContext(standing));
    } catch (failure) {
      this.showFailure(failure, () => this.askStanding(bean));
    }
  };

  onChangeAmount = (text: string) => {
    const change = typeAmount(text);
    if (!change) return;
    this.prices.overtake();
    this.change(change);
    this.setState({ isBusy: false, retry: undefined });
  };

  onLeaveAmount = async () => {
    const { home, pricing } = this.state;
    if (!pricing || !home.isAmountChanged) return;
    this.change({
      isAmountChanged: false,
      sendMoneyAmount: checkZeroInDecimal(home.sendMoneyAmount),
    });
    this.carried = { ...this.carried, conversionMode: '1' };
    const outcome = await priceTypedAmount(pricing, home);
    this.show(outcome);
    if (outcome?.bean) void this.askStanding(outcome.bean);
    // The price got lost on the way.
    if (outcome?.change.isAmountChanged) this.setState({ retry: this.onLeaveAmount });
  };

  applyMembership = async (value: number) => {
    const { home, pricing } = this.state;
    if (!pricing) return;
    const { change, question } = pressOption(home, value);
    this.change(change);
    if (!question) return;
    this.setState({ isBusy: true });
    this.show(await priceBenefit(pricing, home, question));
  };

  sendMoney = async () => {
    const { home, pricing, standing } = this.state;
    if (!pricing || !standing) return;
    const obstacle = proceedObstacle(home, standing);
    if (obstacle === 'amount') this.context.ShowToast(errorToast(messages.MONEY_INPUT_EMPTY));
    if (obstacle === 'details') this.setState({ showToastPopup: true });
    if (obstacle) return;
    this.setState({ isBusy: true });
    try {
      const { makeAPICall, navigation } = this.props;
      await forgetOtherRecipient(this.carried);
      const next = await registerTransfer(makeAPICall, pricing.sender, home, this.carried);
      if (next.page) this.context.setContext(next.context, () => navigation.navigate(next.page));
      else this.context.ShowToast(next.toast);
    } catch (failure) {
      if (!(failure instanceof RequestFailure)) throw failure;
      this.context.ShowToast(errorToast());
    } finally {
      this.setState({ isBusy: false });
    }
  };

  tryAgain = () => {
    this.state.retry?.();
    this.setState({ retry: undefined });
  };

  closeApp = async () => {
    const { makeAPICall } = this.props;
    await signOut({ makeAPICall, context: this.context });
    this.setState({ showClosePopup: false });
  };

  override render() {
    const { navigation, makeAPICall, showLoader, hideLoader, measure, params } = this.props;
    const { home, pricing, standing, isBusy, retry, recent, favourites } = this.state;
    const { lastLoginTime } = this.context;
    const currency = (home.landingObj ?? pricing?.proposal)?.l_currCD ?? '';
    const isRepeat = this.carried.fromPage === 'Transaction';
    // From the summary of a repeated transfer the customer only comes to see its amount.
    const isFixed = isRepeat && params.editClicked === true;
    return (
      <SignedInPage
        title="Send money"
        navigation={navigation}
        makeAPICall={makeAPICall}
        lastLoginTime={lastLoginTime}
      >
        <View style={responsive(contentStyles, 'page', measure)}>
          {!isFixed && (
            <PastTransfers
              {...{ navigation, makeAPICall, showLoader, hideLoader, measure, standing }}
              recentTranData={recent}
              favTranData={favourites}
              curVal={currency}
              onMissingDetails={() => this.setState({ showToastPopup: true })}
            />
          )}
          <TransferForm
            {...{ home, currency, pricing, measure, isFixed }}
            canProceed={!isBusy && standing !== undefined && !home.disableSendMoneyButton}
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
    const { navigation, makeAPICall, measure } = this.props;
    const { home, pricing, standing, limitNotice } = this.state;
    const closeLimitNotice = () => this.setState({ limitNotice: undefined });
    return (
      <>
        <CustomerQuestions
          {...{ navigation, makeAPICall, measure, standing }}
          onAnswer={(answer) => this.setState({ standing: standing && { ...standing, ...answer } })}
        />
        <ViewBreakup
          {...breakupOf(home, pricing?.sender.accountType ?? '')}
          visible={this.state.breakupPopupVisible}
          measure={measure}
          update={(change) => this.setState(change)}
        />
        <NoticePopup
          isVisible={this.state.showToastPopup}
          message="Kindly update the Occupation and Beneficiary relationship details before proceeding with Transaction"
          extBtn
          dismissPopup={() => this.setState({ showToastPopup: false })}
          measure={measure}
        />
        {limitNotice !== undefined && (
          <ConfirmTransactionPopup
            title="Confirm  transaction "
            body={limitNotice}
            dismissPopupView2={closeLimitNotice}
            confirmTransaction={closeLimitNotice}
          />
        )}
        <LogoutConfirmPopup
          isVisible={this.state.showClosePopup}
          message="Are you sure you want to log out?"
          dismissPopup={this.toggleClosePopup}
          submit={this.closeApp}
          measure={measure}
        />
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
    color: palette.secondaryText,
  },
});

export default hocComponentFetcherWithLoader()(SendMoneyForRegUser);
