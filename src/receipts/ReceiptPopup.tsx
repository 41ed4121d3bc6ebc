/*
 * Shows the receipt of a transfer as a card: general facts in two columns, then sender and
 * recipient with their amounts, then the notes that apply. `factsOf` derives the facts once from
 * the raw receipt and the status code, and the rows and the notes share them. The download works
 * from the raw receipt instead and builds its document when asked. Missing values leave a row with
 * its label alone, so the layout doesn't depend on complete data.
 */
import { StyleSheet, View } from 'react-native';
import { deliverDocument } from '#/core/platform/documents';
import { messages } from '#/core/tables/messages';
import { AppText } from '#/ui/AppText';
import { Columns } from '#/ui/Columns';
import { fontSizes, palette } from '#/ui/styles/palette';
import { WhiteOrangeButton } from '#/ui/WhiteOrangeButton';
import { receiptDocument } from './documents/receiptDocument';
import { NotePieces } from './NotePieces';
import { ReceiptCard } from './ReceiptCard';
import { amountText, factsOf, type ReceiptFacts } from './receiptFacts';
import { notesOf } from './receiptNotes';
import type { ReceiptData } from './receiptRequests';

/**
 * `res` may be left out while there is no receipt yet. It then counts as an empty object, but the
 * default doesn't cover null.
 */
interface Props {
  res?: ReceiptData;
  senderName?: string;
  /** "Recurring" for a recurring transfer, otherwise absent. */
  selectedFrequency?: string | null;
  /** The transfer's status code from the list of transfers. */
  statusCheck?: string;
  onClickCancel: () => void;
}

/** The receipt of a transfer, which replaces the content of its page. */
export function ReceiptPopup({
  res = {},
  senderName = '',
  selectedFrequency,
  statusCheck,
  onClickCancel,
}: Props) {
  const facts = factsOf(res, statusCheck);
  // Without the default, a receipt that lacks the currency would show the word "undefined" in the
  // exchange rate.
  const { currCode = '' } = res;
  // Goes into a row about one unit of the sending currency. With "USD" and a rate text of
  // "83.125", it reads "1.00 USD =83.125 INR".
  const rate = amountText(facts.rate, 3);
  // Just whether there is a frequency matters here: null, undefined and an empty text all count as
  // a single transfer. An empty list of notes adds no element, which would otherwise take up one
  // more gap in the card.
  const notes = notesOf(res, facts, Boolean(selectedFrequency));
  // Leaves the card open, unlike the download of the payment instructions.
  const download = () =>
    void deliverDocument(
      () => receiptDocument(res, senderName, statusCheck),
      'Write permission err',
    );
  return (
    <ReceiptCard
      title={messages.RECIEPT}
      closeLabel="Close receipt"
      onClose={onClickCancel}
      next={{ label: 'Download', onPress: download }}
      NextButton={WhiteOrangeButton}
    >
      <Columns from={640}>
        <>
          <Fact label="Transaction Initiation Date:" value={facts.initiated} />
          <Fact label={facts.deliveryLabel} value={facts.delivery} />
          <Fact label="Tracking No:" value={facts.trackingNumber} />
        </>
        <>
          <Fact label="Payment Purpose:" value={facts.purpose} />
          <Fact
            label={messages.Print_Reciept.typeTransfer}
            value={messages.Print_Reciept.typeTransferValue}
          />
          <Fact
            label={messages.Print_Reciept.rateExchange}
            note="(Exchange Rate is rounded off)"
            value={`1.00 ${currCode} =${rate} INR`}
          />
        </>
      </Columns>
      <ReceiptDetails res={res} facts={facts} senderName={senderName} />
      {notes.length > 0 && (
        <AppText style={styles.notes}>
          <NotePieces pieces={notes} />
        </AppText>
      )}
    </ReceiptCard>
  );
}

const texts = messages.Confirm;

/** The sender and the recipient, with their amounts. */
const ReceiptDetails = ({
  res,
  facts,
  senderName,
}: {
  /**
   * Gives the names and the currency directly. The recipient's account number is cut to its last
   * three characters behind a fixed mask: 123456789 becomes "A/c No. XXXXXXXX789", and a missing
   * number becomes "NA". `String` is needed because `slice` doesn't exist on numbers.
   */
  res: ReceiptData;
  facts: ReceiptFacts;
  senderName: string;
}) => {
  // These texts are tested before a sign or currency is added. A fee of "5" in USD becomes "- 5
  // USD", whereas an empty text stays empty instead of leaving a stray "-" or "INR".
  const fee = amountText(facts.fee);
  const benefit = amountText(facts.benefit, 2);
  const received = amountText(facts.received, 2);
  return (
    <Columns from={480}>
      <>
        <AppText role="heading" aria-level={3} style={styles.side}>
          {texts.sender}
        </AppText>
        <AppText style={styles.name}>{senderName}</AppText>
        <AppText style={styles.text}>{facts.senderAccount}</AppText>
        <Fact label={texts.transferAmount} value={facts.transferAmount} />
        <Fact label={texts.transferFees} value={fee && `- ${fee} ${res.currCode ?? ''}`} />
        <Fact label="Amount to convert" value={facts.amountToConvert} isTotal />
      </>
      <>
        <AppText role="heading" aria-level={3} style={styles.side}>
          {texts.reciever}
        </AppText>
        <AppText style={styles.name}>{res.receName}</AppText>
        <AppText style={styles.text}>{res.BANKNAMEVAR}</AppText>
        <AppText style={styles.text}>
          {res.BANKACCNUM ? `A/c No. XXXXXXXX${String(res.BANKACCNUM).slice(-3)}` : 'NA'}
        </AppText>
        <Fact label={texts.convertedAmount} value={facts.converted} />
        <Fact label="TVO Benefit:" value={benefit && `${benefit} INR`} />
        <Fact label={texts.totalToRecipient} value={received && `${received} INR`} isTotal />
      </>
    </Columns>
  );
};

interface FactProps {
  label: string;
  note?: string;
  value?: string;
  /**
   * Marks the closing row of a column with a line above it and orange text.
   */
  isTotal?: boolean;
}

/**
 * The label takes the space that the value leaves, and the note sits below the label in the same
 * column, so it doesn't move the value.
 */
const Fact = ({ label, note, value, isTotal }: FactProps) => (
  <View style={[styles.fact, isTotal && styles.total]}>
    <View style={styles.label}>
      <AppText style={[styles.text, isTotal && styles.totalText]}>{label}</AppText>
      {note && <AppText style={styles.note}>{note}</AppText>}
    </View>
    <AppText style={[styles.value, isTotal && styles.totalText]}>{value}</AppText>
  </View>
);

/**
 * In the style arrays `totalText` comes after `text` and `value`, so its orange and bold win in a
 * total row.
 */
const styles = StyleSheet.create({
  fact: { flexDirection: 'row', alignItems: 'flex-start', gap: 8 },
  label: { flex: 1 },
  text: { fontSize: fontSizes.information },
  note: { fontSize: 11, color: palette.noteText },
  // Makes a long label wrap rather than the amount.
  value: {
    flexShrink: 0,
    maxWidth: '62%',
    textAlign: 'right',
    fontSize: fontSizes.information,
    fontWeight: 'bold',
  },
  total: { paddingTop: 8, borderTopWidth: 1, borderTopColor: palette.optionBorder },
  totalText: { color: palette.orange, fontWeight: 'bold' },
  side: { fontSize: fontSizes.subtitle, color: palette.orange },
  name: { fontSize: fontSizes.body, fontWeight: 'bold' },
  notes: { fontSize: fontSizes.note, lineHeight: 18, color: palette.noteText },
});
