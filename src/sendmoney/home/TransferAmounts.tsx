import type { ReactNode } from 'react';
import {
  Image,
  Platform,
  StyleSheet,
  View,
  type ImageSourcePropType,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { twoDecimals } from '#/core/amounts';
import type { Measure } from '#/core/measure';
import { countryArray, countryFlags } from '#/core/tables/countryFlags';
import { messages } from '#/core/tables/messages';
import { AnalyticsTouchable } from '#/ui/AnalyticsTouchable';
import { AppText } from '#/ui/AppText';
import { InputField } from '#/ui/InputField';
import { Skeleton } from '#/ui/Skeleton';
import { fontSizes, palette } from '#/ui/styles/palette';
import { isBelowLaptop } from '#/ui/styles/responsive';
import type { HomeTransfer } from './benefits';
import { hasCurrentPrice } from './transferPrice';

interface Props {
  home: HomeTransfer;
  /** The code of the sending currency. */
  currency: string;
  /** The service's code for the country whose flag is shown next to the currency. */
  countryFlag?: string;
  measure: Measure;
  /** The amount can't be edited: it belongs to a repeated transfer, or has no price yet. */
  isFixed: boolean;
  /** A price is loading. */
  isPricing: boolean;
  onChangeAmount: (text: string) => void;
  onLeaveAmount: () => void;
  onPressBreakup: () => void;
}

/** Shows what the customer sends, what it costs and what the recipient gets. */
export function TransferAmounts({ home, currency, measure, isFixed, isPricing, ...props }: Props) {
  const { landingObj, sendMoneyError, sendMoneyAmount, receivedAmount } = home;
  const isWide = !isBelowLaptop(measure);
  const isCurrent = hasCurrentPrice(home) && !isPricing;
  const hasReceived = Number(receivedAmount) !== 0;
  const isFirst = isPricing && sendMoneyAmount === '';
  const pricedAmount = landingObj?.l_fcyAmtWtChrgs ?? 0;
  const flag = countryArray.find(({ resCountryCode }) => resCountryCode === props.countryFlag);

  const price = (
    <View
      style={[styles.price, isWide && styles.widePrice, !landingObj && !isPricing && styles.empty]}
      aria-hidden={!landingObj}
      aria-live="polite"
    >
      {isPricing ? (
        <View style={[styles.comingPrice, isWide && styles.centred]}>
          <Skeleton style={styles.comingRate} />
          <Skeleton />
        </View>
      ) : (
        <View style={isWide && styles.centred}>
          <AppText style={styles.rate}>
            {`1 ${currency} = ${Number(landingObj?.l_exchangeRt ?? 0)} INR`}
          </AppText>
          <AppText style={[styles.fee, !isCurrent && styles.outdated]}>
            {`${messages.VIEW_BREAK_UP.TRANSFER_FESS} ${twoDecimals(landingObj?.l_commissionVal)} ${currency}`}
          </AppText>
          {isCurrent && hasReceived && (
            // Screen readers don't announce a change in the field that shows this.
            <AppText style={styles.unseen}>
              {`${messages.RECIPIENT_RECEIVES} ${receivedAmount} INR`}
            </AppText>
          )}
        </View>
      )}
      <AnalyticsTouchable
        nativeID={isWeb ? 'send_money_view_break_up' : undefined}
        disabled={!isCurrent}
        style={styles.breakup}
        onPress={props.onPressBreakup}
      >
        <AppText style={[styles.link, !isCurrent && styles.outdated]}>
          {messages.VIEW_BREAKUP}
        </AppText>
      </AnalyticsTouchable>
    </View>
  );

  return (
    <View style={[styles.amounts, isWide && styles.row]} aria-busy={isPricing}>
      <Amount flag={flag?.image_source} currency={currency} isWide={isWide}>
        <InputField
          placeholder={messages.YOU_ARE_SENDING}
          // A typed "0" may become "0.50", so it stays; the number 0 stands for an emptied field.
          value={isFirst ? COMING : sendMoneyAmount === 0 ? '' : String(sendMoneyAmount)}
          error={sendMoneyError}
          onChangeText={props.onChangeAmount}
          onBlur={props.onLeaveAmount}
          editable={!isFixed}
          keyboardType="decimal-pad"
          canSelect
          returnKeyType="done"
          inputStyle={styles.figure}
        />
        {isFirst && <Skeleton style={styles.comingFigure} />}
      </Amount>
      {isWeb && price}
      <Amount
        flag={countryFlags.indianFlag}
        currency="INR"
        isWide={isWide}
        style={isWeb && isWide && styles.rupees}
      >
        <InputField
          placeholder={messages.RECIPIENT_RECEIVES}
          value={isPricing ? COMING : hasReceived ? String(receivedAmount) : ''}
          editable={false}
          inputStyle={[styles.figure, !isCurrent && styles.outdated]}
        />
        {isPricing && <Skeleton style={styles.comingFigure} />}
        {Number(pricedAmount) !== 0 && !isCurrent && !isPricing && hasReceived && (
          <AppText style={styles.origin}>{`for ${pricedAmount} ${currency}`}</AppText>
        )}
      </Amount>
      {!isWeb && price}
    </View>
  );
}

const isWeb = Platform.OS === 'web';

/** Keeps the label of a field raised while its amount is loading. */
const COMING = ' ';

interface AmountProps {
  flag?: ImageSourcePropType;
  currency: string;
  isWide: boolean;
  style?: ViewStyle | false;
  codeStyle?: TextStyle;
  children: ReactNode;
}

/** An amount field with the flag and the code of its currency. */
export const Amount = ({ flag, currency, isWide, style, codeStyle, children }: AmountProps) => (
  <View style={[styles.amount, isWide && styles.wideAmount, style]}>
    <View style={styles.field}>{children}</View>
    <View style={styles.currency}>
      {flag && <Image source={flag} style={styles.flag} />}
      <AppText style={[styles.code, codeStyle]}>{currency}</AppText>
    </View>
  </View>
);

const styles = StyleSheet.create({
  amounts: { gap: 8 },
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 16 },
  amount: { flexDirection: 'row', gap: 12 },
  wideAmount: { flex: 1 },
  // Room for ten million with decimals. Not in the tablet app, where the other amount alone would
  // have to shrink.
  rupees: { minWidth: 236 },
  field: { flex: 1 },
  figure: { fontSize: fontSizes.heading, fontWeight: 'bold' },
  currency: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minWidth: 72,
    height: 50,
    marginTop: 20,
  },
  flag: { width: 30, height: 20 },
  code: { fontSize: fontSizes.body, fontWeight: 'bold' },
  price: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 16,
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderRadius: 8,
    backgroundColor: palette.shade,
  },
  comingPrice: { gap: 8, paddingVertical: 1 },
  comingRate: { width: 150 },
  comingFigure: { position: 'absolute', top: 36, left: 0, height: 22, width: 130 },
  // Keeps the space while there is no price, so that nothing shifts.
  empty: { opacity: 0 },
  widePrice: { flexDirection: 'column' },
  centred: { alignItems: 'center' },
  rate: { fontSize: fontSizes.body, fontWeight: 'bold' },
  fee: { marginTop: 4, fontSize: fontSizes.information },
  unseen: { position: 'absolute', width: 1, height: 1, overflow: 'hidden' },
  breakup: { paddingVertical: 6 },
  link: { color: palette.orange, fontSize: fontSizes.information, textDecorationLine: 'underline' },
  // Marks figures that belong to an earlier amount than the typed one.
  outdated: { color: palette.secondaryText },
  origin: { position: 'absolute', bottom: 0, fontSize: 13, color: palette.noteText },
});
