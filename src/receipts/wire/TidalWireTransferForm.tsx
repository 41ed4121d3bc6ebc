/*
 * Lays out the wire form on screen in the same order as on paper: the bank's copy, the customer's
 * copy, then the notes. `wireFacts` turns the receipt into plain strings once, and both copies
 * take their values from that object, so they agree. The tables and the sentences with values in
 * them come from `wireForm`, which also feeds the PDF. The download button hands over the receipt
 * itself, not the facts, because `tidalDocument` reads it again and adapts it for paper.
 */
import { StyleSheet, View } from 'react-native';
import { deliverDocument } from '#/core/platform/documents';
import { externalLinks } from '#/core/tables/links';
import { useMeasure } from '#/core/screen/useMeasure';
import { messages } from '#/core/tables/messages';
import { HolidayLink } from '#/receipts/NotePieces';
import { ReceiptCard } from '#/receipts/ReceiptCard';
import type { ReceiptData } from '#/receipts/receiptRequests';
import { AppText } from '#/ui/AppText';
import { getParsedDate } from '#/ui/dateFormat';
import { ExternalLink } from '#/ui/ExternalLink';
import { fontSizes, palette } from '#/ui/styles/palette';
import { isSmall } from '#/ui/styles/responsive';
import { tidalDocument } from './tidalDocument';
import {
  bankInstructions,
  customerDetails,
  customerInstructions,
  debitRequest,
  kindlyNotes,
  wireFacts,
  wireTables,
  type WireFacts,
} from './wireForm';

const texts = messages.TIDAL_RECEIPT;

interface Props {
  tidalReciptData: ReceiptData;
  onClickCancel: () => void;
}

/** The form that tells the customer's own bank how to wire the money, to read or download. */
export function TidalWireTransferForm({ tidalReciptData: receipt, onClickCancel }: Props) {
  // Missing values become blanks here instead of errors, so the form can be read even if the
  // receipt is incomplete.
  const facts = wireFacts(receipt);
  // The document is built when `deliverDocument` calls the function, not while rendering.
  // `tidalDocument` throws for a receipt without a validity date or a beneficiary, and that must
  // not take the form off the screen. `void` marks the promise as deliberately not awaited.
  const download = () =>
    void deliverDocument(() => tidalDocument(receipt), 'Write permission err2');
  return (
    <ReceiptCard
      closeLabel="Close form"
      onClose={onClickCancel}
      next={{ label: 'Download PDF', onPress: download }}
      style={styles.form}
    >
      <AppText style={styles.centred}>{facts.trackNo}</AppText>
      <Title>{texts.wire_Transfer}</Title>
      <AppText style={[styles.heading, styles.centred]}>{texts.please_complete}</AppText>
      <Texts texts={[facts.trackingLine, texts.unique_track, texts.instruction]} />
      <BankCopy facts={facts} />
      <CustomerCopy facts={facts} />
      <Notes facts={facts} lastDay={getParsedDate(receipt.resValidityDate?.[0]?.VDATE)} />
    </ReceiptCard>
  );
}

/**
 * The part that the customer hands over. The four lines of underscores are for writing in the
 * bank's name and address by hand; they are hidden from screen readers, which could otherwise read
 * out the underscores. Of the instructions, just the third has `details`, which are indented below
 * it.
 */
const BankCopy = ({ facts }: { facts: WireFacts }) => (
  <>
    <Title>{texts.bank_copy}</Title>
    <Texts texts={[`Date: ${facts.date}`, 'To (Fill in your bank name and address)']} />
    <View aria-hidden>
      <Texts texts={Array<string>(4).fill('_'.repeat(34))} />
    </View>
    <Texts texts={['Dear Sir/Madam,', debitRequest(facts)]} />
    <Tables facts={facts} />
    <AppText style={styles.text}>All charges to be paid by me</AppText>
    <AppText style={styles.heading}>Important Instructions</AppText>
    {bankInstructions(facts).map(({ text, details }) => (
      <View key={text} style={styles.group}>
        <AppText style={styles.text}>{text}</AppText>
        {details && <Texts texts={details} isIndented />}
      </View>
    ))}
    <Texts texts={['Yours Sincerely', `Signature of ${facts.beneficiary}`]} />
  </>
);

/**
 * Repeats the tracking line and the tables of the bank's copy from the same facts, so the customer
 * keeps a record of what the bank was asked to do.
 */
const CustomerCopy = ({ facts }: { facts: WireFacts }) => (
  <>
    <Title>{texts.customer_copy}</Title>
    <Texts
      texts={[
        facts.trackingLine,
        texts.unique_track,
        texts.handover_bankCopy,
        `Date: ${facts.date}`,
        texts.cust_payment_instuction,
      ]}
    />
    <Tables facts={facts} />
    <AppText style={styles.text}>{texts.ensure_details}</AppText>
    <Texts texts={customerDetails(facts)} isIndented />
    <AppText style={[styles.text, styles.bold]}>{texts.essential_fund}</AppText>
    <AppText style={[styles.text, styles.bold]}>{texts.kindly_ensure}</AppText>
  </>
);

/**
 * A note is either a whole paragraph or a pair of texts with the link between them. The first text
 * of a pair gets a space after it, but the second follows the link directly, so it has to bring
 * its own space or punctuation. The empty string at the end of the joined list adds a last line
 * break, which puts the web address on its own line.
 */
const Notes = ({ facts, lastDay }: { facts: WireFacts; lastDay: string }) => (
  <>
    <AppText style={[styles.heading, styles.underlined]}>Important Instructions</AppText>
    <Texts texts={customerInstructions} />
    <AppText style={[styles.heading, styles.underlined]}>{messages.KINDLY_NOTE_TITLE}</AppText>
    {kindlyNotes(facts, `${facts.currency}${facts.amount} on or before ${lastDay}`).map((note) =>
      typeof note === 'string' ? (
        <AppText key={note} style={styles.text}>
          {note}
        </AppText>
      ) : (
        <AppText key={note[0]} style={styles.text}>
          {note[0]} <HolidayLink />
          {note[1]}
        </AppText>
      ),
    )}
    <AppText style={styles.text}>
      {[texts.Query, texts.consumer, texts.telephone_no, '(TTY/TDD)', ''].join('\n')}
      <ExternalLink url={externalLinks.CONSUMER_FINANCE}>
        {externalLinks.CONSUMER_FINANCE}
      </ExternalLink>
    </AppText>
  </>
);

/**
 * The role lets screen readers announce the text as a heading, which bold and underlined type
 * alone wouldn't do.
 */
const Title = ({ children }: { children: string }) => (
  <AppText
    role="heading"
    aria-level={2}
    style={[styles.heading, styles.underlined, styles.centred]}
  >
    {children}
  </AppText>
);

/**
 * The index is the key because texts can repeat: the four lines of underscores are identical, and
 * keys made from them would clash. The lists don't change order, so an index is enough.
 */
const Texts = ({ texts, isIndented }: { texts: readonly string[]; isIndented?: boolean }) => (
  <View style={[styles.group, isIndented && styles.indented]}>
    {texts.map((text, index) => (
      <AppText key={index} style={styles.text}>
        {text}
      </AppText>
    ))}
  </View>
);

/**
 * The amount stands above the titled tables as a row without a shade. Shading restarts in each
 * table, so of three rows the first and the third are darker. Labels serve as keys and must differ
 * within a table.
 */
const Tables = ({ facts }: { facts: WireFacts }) => (
  <>
    <Row cells={['Transfer Amount', `${facts.currency} ${facts.amount}`]} />
    {wireTables(facts).map(({ title, rows }) => (
      <View key={title}>
        <AppText style={styles.band}>{title}</AppText>
        {rows.map((cells, index) => (
          <Row key={cells[0]} cells={cells} isShaded={index % 2 === 0} />
        ))}
      </View>
    ))}
  </>
);

function Row({ cells: [label, value], isShaded }: { cells: [string, string]; isShaded?: boolean }) {
  // Phones have no room for a long name next to its label.
  const isStacked = isSmall(useMeasure());
  // Side by side, each cell takes half the width and has its own padding. Stacked, the row has the
  // padding instead, and bold type sets the value apart from its label. The shade comes last in
  // the list, as later styles override the row's background.
  return (
    <View style={[styles.row, isStacked && styles.stackedRow, isShaded && styles.shaded]}>
      <AppText style={isStacked ? styles.text : [styles.cell, styles.label]}>{label}</AppText>
      <AppText selectable style={isStacked ? [styles.text, styles.bold] : styles.cell}>
        {value}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  form: { gap: 16 },
  heading: { fontSize: fontSizes.body, fontWeight: 'bold', color: palette.orange },
  underlined: { textDecorationLine: 'underline' },
  centred: { textAlign: 'center' },
  group: { gap: 8 },
  indented: { marginLeft: 24 },
  text: { fontSize: fontSizes.information, lineHeight: 20 },
  bold: { fontWeight: 'bold' },
  band: {
    paddingVertical: 8,
    paddingHorizontal: 12,
    fontWeight: 'bold',
    color: palette.white,
    backgroundColor: palette.orange,
  },
  row: { flexDirection: 'row', backgroundColor: '#f7f6f6' },
  stackedRow: { flexDirection: 'column', padding: 12 },
  shaded: { backgroundColor: '#ebebeb' },
  cell: { flex: 1, padding: 12, fontSize: fontSizes.information },
  label: { borderRightWidth: 1, borderRightColor: palette.fieldBorder },
});
