/*
 * Prices a transfer from an amount, a currency and a mode of transfer, starting with an example of
 * 1000 EUR. Each change of an entry first goes into the state, and `calculate` then runs as the
 * callback of `setState`, so that it reads the new entries. All requests go through the one
 * `LatestRequest` in `prices`, which is also told to drop a pending request when its answer is no
 * longer wanted. Until a fitting answer arrives, the figures on show are greyed out through
 * `isCurrent`.
 */
import { Component } from 'react';
import {
  Image,
  StyleSheet,
  View,
  type ImageRequireSource,
  type StyleProp,
  type TextStyle,
} from 'react-native';
import { twoDecimals, typedAmount } from '#/core/amounts';
import { RequestFailure } from '#/core/screen/ask';
import type { ScreenWrapperProps } from '#/core/screen/hoc';
import { LatestRequest } from '#/core/screen/LatestRequest';
import { countryFlags } from '#/core/tables/countryFlags';
import { visitorMessages as messages } from '#/core/tables/visitorMessages';
import { AppText } from '#/ui/AppText';
import { InputField } from '#/ui/InputField';
import { SelectField } from '#/ui/SelectField';
import { fontSizes, palette } from '#/ui/styles/palette';
import {
  currencies,
  currencyTerms,
  nonLoginCalculation,
  senderAmountError,
  type Currency,
  type ModeOfTransfer,
  type PublicPrice,
  type PublicTransfer,
} from './publicPrice';

type Props = Pick<ScreenWrapperProps, 'makeAPICall'>;

/**
 * The entries lie directly in the state, so the state itself can be passed to `senderAmountError`
 * and `nonLoginCalculation`.
 */
interface State extends PublicTransfer {
  errorSenderAmount?: string;
  /** The latest price for the chosen currency. */
  price?: PublicPrice;
  /** Whether `price` matches the current entries; if not, it is greyed out. */
  isCurrent?: boolean;
}

/** Lets visitors calculate the price of a transfer. */
export class NonLoginCalculator extends Component<Props, State> {
  override state: State = {
    senderAmount: '1000',
    selectedCurrency: 'EUR',
    selectedModeOfTransfer: messages.FLOATING_RATE,
  };

  /**
   * One instance serves the component for its whole life, so that `onChangeAmount`, `calculate`
   * and the unmounting all act on the same pending request.
   */
  prices = new LatestRequest(this.props.makeAPICall);

  override componentDidMount() {
    void this.calculate();
  }

  override componentWillUnmount() {
    this.prices.discardPending();
  }

  /**
   * `typedAmount` has three outcomes. An empty string clears the amount, another string is priced,
   * and undefined changes nothing, so the field keeps its previous value.
   */
  onChangeAmount = (text: string) => {
    const senderAmount = typedAmount(text);
    if (senderAmount === '') {
      // A pending answer would fill in a received amount for an entry that is gone. The rate and
      // the fee stay on show; only `F_Amount` is removed.
      this.prices.discardPending();
      this.setState(({ price }) => ({ senderAmount, price: { ...price, F_Amount: undefined } }));
    } else if (senderAmount !== undefined) {
      this.setState({ senderAmount }, this.calculate);
    }
  };

  /**
   * The mode chosen before may not exist for the new currency, so the last of its modes is taken:
   * of two modes, `at(-1)` gives the second. With an empty list, the fixed rate is used.
   */
  onSelectCurrency = (selectedCurrency: Currency) => {
    const selectedModeOfTransfer =
      currencyTerms[selectedCurrency].modes.at(-1) ?? messages.FIXED_RATE;
    // The price in one currency says nothing about another.
    this.setState({ selectedCurrency, selectedModeOfTransfer, price: undefined }, this.calculate);
  };

  onSelectMode = (selectedModeOfTransfer: ModeOfTransfer) =>
    this.setState({ selectedModeOfTransfer }, this.calculate);

  /**
   * Checks the entries, greys out the old figures and asks for a new price. `isCurrent` becomes
   * true only together with the new price, so a failed or empty answer leaves the old figures
   * grey.
   */
  calculate = async () => {
    const errorSenderAmount = senderAmountError(this.state);
    this.setState({ errorSenderAmount, isCurrent: false });
    if (errorSenderAmount) {
      // A request for the previous, valid amount may still be under way; its price must not appear
      // beside the error.
      this.prices.discardPending();
      return;
    }
    try {
      const answer = await this.prices.ask(nonLoginCalculation(this.state), { isSilent: true });
      // Only the first rate counts. A missing answer or an empty list gives undefined, and the
      // state stays as it is.
      const price = answer?.Rates?.[0];
      if (price) this.setState({ price, isCurrent: true });
    } catch (failure) {
      // The request shows its own toast, if any; the last price stays.
      if (!(failure instanceof RequestFailure)) throw failure;
    }
  };

  override render() {
    const { senderAmount, selectedCurrency, selectedModeOfTransfer, price, isCurrent } = this.state;
    // `isCurrent` is undefined at first, so the figures start out grey. For a current price this
    // is `false`, which style arrays ignore.
    const outdated = !isCurrent && styles.outdated;
    const { flag, modes } = currencyTerms[selectedCurrency];
    const rate = `1 ${selectedCurrency} = ${twoDecimals(price?.ExchangeRate)} INR`;
    return (
      <View style={styles.card}>
        <View>
          <InputField
            placeholder={messages.YOU_ARE_SENDING}
            value={senderAmount}
            error={this.state.errorSenderAmount}
            onChangeText={this.onChangeAmount}
            keyboardType="decimal-pad"
            returnKeyType="done"
            canSelect
            inputStyle={styles.figure}
          />
          <SelectField
            label="select Currency"
            value={selectedCurrency}
            flag={flag}
            choices={currencies}
            renderChoice={String}
            onSelect={this.onSelectCurrency}
            style={styles.currency}
          />
        </View>
        <SelectField
          label="mode of transfer"
          value={selectedModeOfTransfer}
          choices={modes}
          renderChoice={String}
          onSelect={this.onSelectMode}
        />
        <View style={styles.facts} aria-live="polite">
          <Fact label="Exchange Rate" value={rate} style={outdated} />
          <Fact
            label="Processing Fee"
            value={`${twoDecimals(price?.Transfer_Fees)} ${selectedCurrency}`}
            style={outdated}
          />
        </View>
        <View>
          <InputField
            placeholder={messages.RECIPIENT_RECEIVES}
            // The space keeps the label above the line until the amount arrives.
            value={price?.F_Amount ? String(price.F_Amount) : ' '}
            editable={false}
            inputStyle={[styles.figure, outdated]}
          />
          <CurrencyMark flag={countryFlags.indianFlag} code="INR" />
        </View>
      </View>
    );
  }
}

/**
 * `style` applies to the value alone and comes after `factValue`, so the grey of an outdated price
 * overrides the orange.
 */
interface FactProps {
  label: string;
  value: string;
  style: StyleProp<TextStyle>;
}

const Fact = ({ label, value, style }: FactProps) => (
  <View style={styles.fact}>
    <AppText style={styles.factLabel}>{label}</AppText>
    <AppText style={[styles.factValue, style]}>{value}</AppText>
  </View>
);

/**
 * Shares the `currency` style with the currency selector, so `INR` stands at the same place in its
 * field as the sender's currency does in the field above.
 */
const CurrencyMark = ({ flag, code }: { flag: ImageRequireSource; code: string }) => (
  <View style={[styles.currency, styles.mark]}>
    <Image source={flag} style={styles.flag} />
    <AppText style={styles.code}>{code}</AppText>
  </View>
);

/**
 * Used both as the width of the overlay and as the right padding of the figures. The two must stay
 * equal, or long amounts would run beneath the currency.
 */
const CURRENCY_WIDTH = 108;

const styles = StyleSheet.create({
  card: {
    width: '100%',
    maxWidth: 420,
    paddingHorizontal: 24,
    paddingTop: 12,
    paddingBottom: 8,
    borderRadius: 12,
    backgroundColor: palette.white,
    boxShadow: '0 8px 32px rgba(24, 35, 64, 0.16)',
  },
  figure: { fontSize: fontSizes.title, fontWeight: 'bold', paddingRight: CURRENCY_WIDTH },
  // Overlays the end of the amount field, so that the field's line and error span both.
  currency: { position: 'absolute', right: 0, top: 0, width: CURRENCY_WIDTH },
  mark: { flexDirection: 'row', alignItems: 'center', gap: 8, height: 70, paddingTop: 26 },
  flag: { width: 24, height: 16 },
  code: { fontSize: fontSizes.body },
  facts: { gap: 8, marginBottom: 8 },
  fact: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: 4 },
  factLabel: { fontSize: fontSizes.information },
  factValue: { fontSize: fontSizes.information, fontWeight: 'bold', color: palette.orange },
  outdated: { color: palette.secondaryText },
});
