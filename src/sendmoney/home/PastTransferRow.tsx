/*
 * Shows one past transfer as a block of texts with a repeat button. The helpers in
 * pastTransferRows supply the summary and the status, so this code only arranges them. A press
 * goes to the parent, which has to know which transfer is meant.
 */
import { StyleSheet, View } from 'react-native';
import type { Measure } from '#/core/measure';
import type { PastTransfer } from '#/sendmoney/sendMoneyRequests';
import { AppText } from '#/ui/AppText';
import { fontSizes, palette } from '#/ui/styles/palette';
import { responsive, variants, wide } from '#/ui/styles/responsive';
import { WhiteButton } from '#/ui/WhiteButton';
import { pastTransferStatus, pastTransferSummary, type PastTransferList } from './pastTransferRows';

interface Props {
  transfer: PastTransfer;
  /**
   * Changes nothing but the nativeID of the button, which differs between the two lists.
   */
  list: PastTransferList;
  /** The code of the sending currency. */
  curVal: string;
  /** The last row has no line under it. */
  isLast: boolean;
  /**
   * Gets no arguments; the caller binds the transfer and its list.
   */
  onPressRepeat: () => void;
  measure?: Measure;
}

/** A past transfer, with a button that repeats it. */
export function PastTransferRow({ transfer, list, curVal, isLast, onPressRepeat, measure }: Props) {
  // NAME can be missing. The button's label names the recipient so that the rows can be told apart
  // by ear: "Repeat transfer to Ravi Menon", or "Repeat transfer to recipient" without a name.
  const { NAME, TRACKNO } = transfer;
  // `isCancelled` adds a style after the usual one, and the later style wins, so the text turns
  // from orange to the error colour.
  const status = pastTransferStatus(transfer);
  return (
    <View style={[responsive(styles, 'row', measure), !isLast && styles.divided]}>
      <View style={styles.texts}>
        <AppText style={styles.name}>{NAME}</AppText>
        <AppText style={styles.detail}>{pastTransferSummary(transfer, curVal)}</AppText>
        <AppText style={styles.detail}>{TRACKNO}</AppText>
        <AppText style={[styles.status, status.isCancelled && styles.cancelled]}>
          {status.text}
        </AppText>
      </View>
      <WhiteButton
        nativeID={
          list === 'recent'
            ? 'send_money_recent_repeat_transaction'
            : 'send_money_favorite_repeat_transaction'
        }
        accessibilityLabel={`Repeat transfer to ${NAME ?? 'recipient'}`}
        containerStyle={styles.button}
        onPress={onPressRepeat}
      >
        Repeat
      </WhiteButton>
    </View>
  );
}

/**
 * The texts stand above the button unless the measure is XHDPI or one of the wide ones, where they
 * share a line. `texts` grows to push the button to the far end, and shrinks so that a long name
 * wraps instead of squeezing it out.
 */
const styles = StyleSheet.create({
  row: { gap: 12, padding: 16 },
  ...variants('row', ['XHDPI', ...wide], { flexDirection: 'row', alignItems: 'center' }),
  divided: { borderBottomWidth: 1, borderBottomColor: palette.disabledText },
  texts: { flexShrink: 1, flexGrow: 1, gap: 4 },
  name: { fontSize: fontSizes.body, fontWeight: 'bold' },
  detail: { color: palette.noteText, fontSize: fontSizes.information },
  status: { color: palette.orange, fontSize: fontSizes.information },
  cancelled: { color: palette.error },
  button: { minHeight: 44, minWidth: 120 },
});
