import { Component } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import landmark from '#/assets/images/indiaGate.png';
import { twoDecimals, typedAmount } from '#/core/amounts';
import { AppContext, type AppContextValue } from '#/core/AppContext';
import { readCustomer, type Customer } from '#/core/customer';
import { tryAsk } from '#/core/screen/ask';
import { Refusal, showFailure } from '#/core/screen/failures';
import type { ScreenWrapperProps } from '#/core/screen/hoc';
import { LatestRequest } from '#/core/screen/LatestRequest';
import { getPrefData, type ServiceId } from '#/core/store/deviceStore';
import { StorageKey } from '#/core/store/storageKeys';
import { countryArray, countryFlags } from '#/core/tables/countryFlags';
import { messages } from '#/core/tables/messages';
import { isSuccess } from '#/core/transport/request';
import type { LandingInfoBean } from '#/core/transfer/landingInfoBean';
import { snapshotOf } from '#/core/transfer/conversionSnapshot';
import { beginTransfer } from '#/payment/sentTransfers';
import { currencyConverter } from '#/sendmoney/currencyConverter';
import { Amount } from '#/sendmoney/home/TransferAmounts';
import { breakupOfSnapshot } from '#/sendmoney/pricingBreakup';
import { storePlainPrice } from '#/sendmoney/storePlainPrice';
import { ViewBreakup } from '#/sendmoney/ViewBreakup';
import { AppText } from '#/ui/AppText';
import { AnalyticsTouchable } from '#/ui/AnalyticsTouchable';
import { InputField } from '#/ui/InputField';
import { contentStyles } from '#/ui/styles/contentStyles';
import { fontSizes, palette } from '#/ui/styles/palette';
import { isBelowLaptop, isNarrow, responsive } from '#/ui/styles/responsive';

interface Props extends Pick<ScreenWrapperProps, 'makeAPICall' | 'measure'> {
  /** Reports whether the amounts on screen are waiting for a price. */
  onPricing?: (isPricing: boolean) => void;
}

interface Amounts {
  senderAmt: string;
  receiverAmt: string;
}

interface State {
  amounts: Amounts;
  /** The amount that was edited, and has no price yet. */
  typed?: keyof Amounts;
  /** Undefined until loaded. */
  sender?: Customer;
  price?: LandingInfoBean;
  /** Rupees for one unit of the sending currency. */
  rate?: number;
  breakupPopupVisible: boolean;
}

/** Prices the transfer that is being built, in a band across the top of a wide page. */
export class CurrencyConverterHeader extends Component<Props, State> {
  static override contextType = AppContext;
  declare context: AppContextValue;

  override state: State = {
    amounts: { senderAmt: '', receiverAmt: '' },
    breakupPopupVisible: false,
  };
  prices = new LatestRequest(this.props.makeAPICall);
  /** Whether a promo code is the only benefit available. */
  onlyPromo = false;
  /** The product of the stored price, for new prices that come without one. */
  product?: ServiceId;
  /** The transfer's promo code. The prices requested here don't include what it adds. */
  promoCode?: string | null;

  override componentDidMount() {
    void this.open();
  }

  override componentWillUnmount() {
    this.prices.discardPending();
    this.props.onPricing?.(false);
  }

  async open() {
    // Immediately, as the stored price may not be the one that will show.
    this.props.onPricing?.(true);
    const sender = await readCustomer();
    const stored = await getPrefData(StorageKey.PREF_CURRENCY_CON);
    this.onlyPromo = (await getPrefData(StorageKey.ONLY_PROMO)) ?? false;
    // Without a stored price, an amount typed here starts a new transfer.
    if (!stored) beginTransfer();
    const { senderAmt = '', receiverAmt = '', productId } = stored ?? {};
    this.product = productId;
    this.promoCode = stored?.landingBeanObj?.promoCode;
    // In one update: `sender` makes the fields editable, and typed text must not be replaced later.
    this.setState({
      sender,
      amounts: { senderAmt: String(senderAmt), receiverAmt: String(receiverAmt) },
    });
    void this.readRate(sender);
    if (senderAmt) await this.price(sender, senderAmt);
    else this.props.onPricing?.(false);
  }

  /** Without an amount, the service returns only the rate. */
  async readRate({ resCountryCode }: Customer) {
    const request = currencyConverter({ resCountryCode }, { amount: '' });
    const reply = await tryAsk(this.props.makeAPICall, request);
    this.setState(({ rate = reply?.obj?.oldExchangeRate }) => ({ rate }));
  }

  async price({ resCountryCode }: Customer, amount: number | string) {
    const request = currencyConverter({ resCountryCode }, { amount, dualFlag: true });
    this.props.onPricing?.(true);
    try {
      const reply = await this.prices.ask(request, { isSilent: true });
      if (!reply) return;
      const { status, message, obj } = reply;
      if (!isSuccess(status) || obj?.l_fcyAmtWtChrgs == null || obj.l_lcyAmtWtChrgs == null) {
        throw new Refusal(message);
      }
      const { product, promoCode } = this;
      const price = { ...obj, l_prodID: Number(obj.l_prodID) ? obj.l_prodID : product, promoCode };
      storePlainPrice(price, this.onlyPromo);
      // Both amounts: because of the fee, rupees don't arrive exactly as typed.
      const senderAmt = twoDecimals(price.l_fcyAmtWtChrgs);
      const receiverAmt = twoDecimals(price.l_lcyAmtWtChrgs);
      const amounts = { senderAmt, receiverAmt };
      this.setState({ price, amounts, typed: undefined, rate: price.oldExchangeRate });
      this.props.onPricing?.(false);
    } catch (failure) {
      showFailure(this.context, failure);
      // The amounts on screen still have the stored price, unless one of them was edited.
      if (!this.state.typed) this.props.onPricing?.(false);
    }
  }

  changeAmount = (typed: keyof Amounts, text: string) => {
    const amount = typedAmount(text);
    if (amount === undefined) return;
    this.prices.discardPending();
    this.props.onPricing?.(true);
    this.setState(({ amounts }) => ({ typed, amounts: { ...amounts, [typed]: amount } }));
  };

  leaveSenderAmt = () => this.priceTyped(twoDecimals(this.state.amounts.senderAmt));

  /** The service only prices amounts in the sending currency. */
  leaveReceiverAmt = () => {
    const { amounts, typed, rate } = this.state;
    if (typed !== 'receiverAmt' || !rate) return;
    this.priceTyped(twoDecimals(Number(amounts.receiverAmt) / rate));
  };

  priceTyped(amount: string) {
    const { sender } = this.state;
    if (sender && Number(amount)) void this.price(sender, amount);
  }

  override render() {
    const { measure } = this.props;
    const { amounts, typed, sender, price, rate, breakupPopupVisible } = this.state;
    const isCurrent = price && !typed;
    const isWide = !isBelowLaptop(measure);
    const currency = sender?.currency ?? '';
    const flag = countryArray.find(({ resCountryCode }) => resCountryCode === sender?.countryFlag);
    const input = { keyboardType: 'decimal-pad', returnKeyType: 'done', canSelect: true } as const;
    return (
      <View style={styles.band}>
        {!isNarrow(measure) && (
          <Image source={landmark} style={[styles.landmark, !isWide && styles.smallLandmark]} />
        )}
        <View
          style={[responsive(contentStyles, 'page', measure), styles.row, !isWide && styles.tight]}
        >
          <View style={styles.amount}>
            <Amount flag={flag?.image_source} currency={currency} codeStyle={styles.code} isWide>
              <InputField
                {...input}
                placeholder={messages.YOU_ARE_SENDING}
                value={amounts.senderAmt}
                editable={sender !== undefined}
                onChangeText={(text) => this.changeAmount('senderAmt', text)}
                onBlur={this.leaveSenderAmt}
                inputStyle={[styles.figure, typed === 'receiverAmt' && styles.outdated]}
              />
            </Amount>
          </View>
          <View style={[styles.rate, !isWide && styles.narrowRate]}>
            <AppText style={styles.rateText}>
              {`Fixed exchange rate: 1 ${currency} = ${rate ?? ''} INR`}
            </AppText>
            <AnalyticsTouchable
              disabled={!isCurrent}
              style={styles.breakup}
              onPress={() => this.setState({ breakupPopupVisible: true })}
            >
              <AppText style={[styles.link, !isCurrent && styles.waiting]}>
                {messages.VIEW_BREAKUP}
              </AppText>
            </AnalyticsTouchable>
          </View>
          <View style={styles.amount}>
            <Amount flag={countryFlags.indianFlag} currency="INR" codeStyle={styles.code} isWide>
              <InputField
                {...input}
                placeholder={messages.RECIPIENT_RECEIVES}
                value={amounts.receiverAmt}
                editable={rate !== undefined}
                onChangeText={(text) => this.changeAmount('receiverAmt', text)}
                onBlur={this.leaveReceiverAmt}
                inputStyle={[styles.figure, typed === 'senderAmt' && styles.outdated]}
              />
            </Amount>
          </View>
        </View>
        {price && (
          <ViewBreakup
            {...breakupOfSnapshot(snapshotOf(price), '')}
            visible={breakupPopupVisible}
            update={(change) => this.setState(change)}
          />
        )}
      </View>
    );
  }
}

const styles = StyleSheet.create({
  band: { backgroundColor: palette.darkBlue },
  // Fits in the space that the row leaves free at its right.
  landmark: { position: 'absolute', right: '2%', bottom: 0, width: 126, height: 91 },
  smallLandmark: { width: 90, height: 65 },
  row: { flexDirection: 'row', alignItems: 'center' },
  tight: { paddingLeft: 24, paddingRight: '15%' },
  amount: {
    flex: 1,
    paddingHorizontal: 16,
    paddingBottom: 4,
    borderRadius: 8,
    backgroundColor: palette.white,
  },
  code: { fontSize: 28 },
  figure: { fontSize: fontSizes.title, fontWeight: 'bold' },
  rate: { flex: 1, alignItems: 'center' },
  narrowRate: { flex: undefined, width: 160, paddingHorizontal: 8 },
  rateText: {
    color: palette.white,
    fontSize: fontSizes.information,
    textAlign: 'center',
    textDecorationLine: 'underline',
  },
  breakup: { paddingVertical: 6 },
  link: { color: palette.orange, fontSize: fontSizes.information, textDecorationLine: 'underline' },
  waiting: { opacity: 0.6 },
  // For the amount that doesn't match the edited one yet.
  outdated: { color: palette.secondaryText },
});
