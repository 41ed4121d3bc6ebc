/*
 * Shows what is sent and what is received in two read-only fields, and places one link to the
 * pricing breakup according to platform and width. The amounts come in as props and are only
 * formatted here.
 */
import { Platform, StyleSheet, View } from 'react-native';
import { inCurrency } from '#/core/amounts';
import type { Measure } from '#/core/measure';
import { messages } from '#/core/tables/messages';
import { AnalyticsTouchable } from '#/ui/AnalyticsTouchable';
import { AppText } from '#/ui/AppText';
import { InputField } from '#/ui/InputField';
import { fontSizes, palette } from '#/ui/styles/palette';
import { isNarrow } from '#/ui/styles/responsive';

interface Props {
  measure: Measure;
  /** What the customer sends, without the fee. */
  senderAmt?: number | string;
  /** What the recipient gets, in rupees. */
  receiverAmt?: number | string;
  /** The code of the sending currency. */
  currValue?: string | null;
  openViewBreakUpPopup: () => void;
}

const isWeb = Platform.OS === 'web';

/** Renders a transfer's two amounts, with the link to its pricing breakup. */
export function SendAmountSummary({ measure, senderAmt, receiverAmt, currValue, ...props }: Props) {
  const isStacked = isNarrow(measure);
  // Only the euro has a symbol here; another code, such as 'GBP', is passed on unchanged.
  const sign = currValue === 'EUR' ? '€' : currValue;
  // Built once because it has two possible places below.
  const breakup = (
    <AnalyticsTouchable
      nativeID={isWeb ? 'send_money_view_break_up' : undefined}
      style={styles.breakup}
      onPress={props.openViewBreakUpPopup}
    >
      <AppText style={styles.link}>{messages.VIEW_BREAKUP}</AppText>
    </AnalyticsTouchable>
  );
  // On the web the link sits between the amounts if there is room. Otherwise it follows them:
  // underneath when stacked, at the end of the row on a wide native screen. The two conditions
  // exclude each other, so it never appears twice; while `measure` is empty on an unstacked web
  // page, it appears in neither place.
  const isBetween = isWeb && !isStacked && measure !== '';
  return (
    <View style={!isStacked && styles.row}>
      <View style={[styles.row, !isStacked && styles.amounts]}>
        <Amount
          label={messages.YOU_ARE_SENDING}
          value={senderAmt && Number(senderAmt) !== 0 ? inCurrency(sign, senderAmt) : ''}
        />
        {isBetween && breakup}
        <Amount label={messages.RECIPIENT_RECEIVES} value={receiverAmt ? `₹ ${receiverAmt}` : ''} />
      </View>
      {(isStacked || !isWeb) && breakup}
    </View>
  );
}

/**
 * An input field that can't be edited; an empty value lets the placeholder show the label.
 */
const Amount = ({ label, value }: { label: string; value: string }) => (
  <InputField
    placeholder={label}
    value={value}
    editable={false}
    keyboardType="numeric"
    style={styles.amount}
    inputStyle={styles.figure}
  />
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 24 },
  amounts: { flex: 1 },
  amount: { flex: 1 },
  figure: { fontSize: fontSizes.subtitle, fontWeight: 'bold' },
  breakup: { alignSelf: 'center', paddingVertical: 6 },
  link: { color: palette.orange, fontSize: fontSizes.information, textDecorationLine: 'underline' },
});
