/*
 * Shows what to do about a transfer that the customer wires, and swaps itself for the full wire
 * form when "View Receipt(PDF)" is pressed. Two pieces of state decide what is visible: whether
 * the notes are folded, and whether the form has taken over. The receipt goes on to the form,
 * whose cancel handler leads back here, while this card's own close button calls the parent's
 * handler. Both switches also ask the parent to scroll up.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useMeasure } from '#/core/screen/useMeasure';
import { messages } from '#/core/tables/messages';
import { disclosureTexts } from '#/receipts/disclosureTexts';
import { NotePieces } from '#/receipts/NotePieces';
import { ReceiptCard } from '#/receipts/ReceiptCard';
import { dayAfter } from '#/receipts/receiptFacts';
import { wireNotes } from '#/receipts/receiptNotes';
import type { ReceiptData } from '#/receipts/receiptRequests';
import { AppText } from '#/ui/AppText';
import { Columns } from '#/ui/Columns';
import { fontSizes, palette } from '#/ui/styles/palette';
import { isBelowLaptop } from '#/ui/styles/responsive';
import { TidalWireTransferForm } from './TidalWireTransferForm';
import { NumberNote, WireSteps } from './WireSteps';

interface Props {
  tidalReciptData: ReceiptData;
  onClickCancel: () => void;
  /** Called when the form opens or closes, so that the new content shows from its top. */
  scrollTop: () => void;
}

/** The instructions and the form for a transfer that the customer wires, instead of a receipt. */
export function TidalReceiptPopup({ tidalReciptData: receipt, onClickCancel, scrollTop }: Props) {
  const [isFolded, fold] = useState(true);
  const [showsForm, showForm] = useState(false);
  const measure = useMeasure();
  // Returns a handler instead of switching at once, so `change(true)` can be written in the
  // markup. Calling `showForm` there directly would set state during the render.
  const change = (toForm: boolean) => () => {
    showForm(toForm);
    scrollTop();
  };
  // Has to stay below the hooks, as React needs the same hooks in the same order on each render.
  // This component stays mounted while the form shows, so unfolded notes are still unfolded when
  // the customer comes back.
  if (showsForm) {
    return <TidalWireTransferForm tidalReciptData={receipt} onClickCancel={change(false)} />;
  }
  const { trackNo, amount, resValidityDate } = receipt;
  // The notes name the day after the validity date: 2024-12-31 becomes 01 Jan 2025. The first
  // validity row is the one that counts.
  const lastDay = dayAfter(resValidityDate?.[0]?.VDATE, 1);
  return (
    <ReceiptCard
      title={messages.RECIEPT}
      closeLabel="Close receipt"
      onClose={onClickCancel}
      next={{ label: 'View Receipt(PDF)', onPress: change(true) }}
      isStacked={isBelowLaptop(measure)}
    >
      <AppText style={styles.heading}>Follow steps below to complete your transfer</AppText>
      <Columns from={640}>
        <WireSteps printing="Print the PDF to execute the transaction. It contains a pre-filled form with instructions for wire transfer." />
        <NumberNote title="Please Note" trackingNumber={trackNo} recipient="beneficiary" />
      </Columns>
      <ScrollView nestedScrollEnabled style={[styles.notes, !isFolded && styles.longNotes]}>
        <AppText style={styles.text}>
          <AppText style={styles.noteTitle}>Kindly note:{'\n'}</AppText>
          {disclosureTexts.TIDAL_TRANSFER_RECEIPT.READ_LESS_NEW}
          {isFolded ? (
            '... '
          ) : (
            <NotePieces pieces={[' ', ...wireNotes(String(amount ?? ''), lastDay, trackNo), ' ']} />
          )}
          <AppText style={styles.link} onPress={() => fold(!isFolded)}>
            {isFolded ? messages.READ_MORE : messages.READ_LESS}
          </AppText>
        </AppText>
      </ScrollView>
    </ReceiptCard>
  );
}

/**
 * Folded notes take their natural height. Unfolded ones are capped by `longNotes` and scroll
 * inside the card.
 */
const styles = StyleSheet.create({
  heading: { fontSize: fontSizes.subtitle, fontWeight: 'bold', color: palette.orange },
  notes: { flexGrow: 0, padding: 16, backgroundColor: palette.shade },
  // Must exceed the height of the folded notes in the narrowest window, or "Read More" shows less.
  longNotes: { maxHeight: 300 },
  noteTitle: { fontSize: fontSizes.body, fontWeight: 'bold' },
  text: { fontSize: fontSizes.note, lineHeight: 18 },
  link: { color: palette.orange, fontWeight: 'bold' },
});
