/*
 * Renders the notice for a payment that counts as sent, before and after its receipt arrives. The
 * amount, the receiver's name and the date come from the receipt, while the tracking number is
 * passed separately and can show earlier. The layout reserves room for the late values, so little
 * moves when they appear.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { messages } from '#/core/tables/messages';
import type { ReceiptData } from '#/receipts/receiptRequests';
import { AppText } from '#/ui/AppText';
import { fontSizes, palette } from '#/ui/styles/palette';
import { amountSent, expectedDate } from './paymentOutcome';
import { ResultButton, ResultNotice, resultStyles } from './ResultNotice';

interface Props {
  /** Undefined until loaded. */
  receipt?: ReceiptData;
  /**
   * Taken from the payment and not from the receipt, whose own number may be null.
   */
  trackingNo?: string;
  onHome: () => void;
  /** The actions for the transfer. */
  children: ReactNode;
}

/** Tells the customer that the money is on its way, and when it arrives. */
export function SentNotice({ receipt, trackingNo, onHome, children }: Props) {
  // Stays undefined without a receipt, and an empty result leaves out the whole line about the
  // arrival.
  const date = receipt && expectedDate(receipt);
  return (
    <ResultNotice isGood>
      <AppText style={styles.amount}>{amountSent(receipt)}</AppText>
      <AppText style={[resultStyles.text, !receipt && styles.coming]}>
        {messages.Thank_you.transferInitiated}{' '}
        <AppText style={resultStyles.strong}>{receipt?.receName}</AppText>
      </AppText>
      <AppText style={resultStyles.text}>
        Your Tracking Id is <AppText style={resultStyles.strong}>{trackingNo}</AppText>
      </AppText>
      {date && (
        <AppText style={styles.date}>
          {messages.Thankyoupage.expectedToReach} <AppText style={styles.grey}>{date}</AppText>
        </AppText>
      )}
      {children}
      <View style={styles.note}>
        <AppText style={styles.noteText}>
          <AppText style={resultStyles.strong}>Kindly note:</AppText>
          {'\n'}
          {messages.RELAX_NOTE}
        </AppText>
      </View>
      <ResultButton onPress={onHome}>Home</ResultButton>
    </ResultNotice>
  );
}

/**
 * `amount` has a minimum height equal to its line height, 44, so its row keeps its size while
 * empty. `coming` uses opacity for the same reason: the hidden sentence still takes up its space.
 */
const styles = StyleSheet.create({
  amount: { minHeight: 44, fontSize: fontSizes.welcome, lineHeight: 44 },
  // Hides the sentence until the name at its end has loaded.
  coming: { opacity: 0 },
  date: { fontSize: fontSizes.body, textAlign: 'center' },
  grey: { color: palette.noteText },
  note: { alignSelf: 'stretch', padding: 16, backgroundColor: palette.shade },
  noteText: { fontSize: fontSizes.information, textAlign: 'center' },
});
