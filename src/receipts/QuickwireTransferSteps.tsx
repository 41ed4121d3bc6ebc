/*
 * Shows the payment instructions of a receipt as a card with its own "Back" and "Download"
 * buttons. The parent owns the open state, so closing, going back and downloading all end in
 * `onClickCancel`.
 */
import { StyleSheet } from 'react-native';
import { deliverDocument } from '#/core/platform/documents';
import { OrangeButton } from '#/ui/OrangeButton';
import { WhiteOrangeButton } from '#/ui/WhiteOrangeButton';
import { quickwireDocument } from './documents/quickwireDocument';
import { ReceiptCard } from './ReceiptCard';
import { trackingNumberOf } from './receiptFacts';
import type { ReceiptData } from './receiptRequests';
import { transferOrder } from './transferOrder';
import { TransferSteps } from './TransferSteps';

interface Props {
  quickwireReciptData: ReceiptData;
  /** The code of the sending currency. */
  curValue?: string;
  onClickCancel: () => void;
}

/** The instructions for paying for a transfer manually, to reread or download. */
export function QuickwireTransferSteps({
  quickwireReciptData: receipt,
  curValue,
  onClickCancel,
}: Props) {
  // The list of details and the line with the tracking ID both use this value, so they can't
  // differ.
  const trackingNumber = trackingNumberOf(receipt);
  const download = () => {
    // The card closes without waiting for the document. That works because the callback keeps hold
    // of the receipt and the currency itself.
    void deliverDocument(() => quickwireDocument(receipt, curValue), 'Write permission err2');
    onClickCancel();
  };
  return (
    <ReceiptCard closeLabel="Close instructions" onClose={onClickCancel} style={styles.steps}>
      <TransferSteps
        receName={receipt.receName}
        order={transferOrder(receipt, trackingNumber, curValue)}
        trackingNumber={trackingNumber}
      />
      <WhiteOrangeButton onPress={onClickCancel}>Back</WhiteOrangeButton>
      <OrangeButton onPress={download}>Download</OrangeButton>
    </ReceiptCard>
  );
}

/**
 * Replaces the card's own gap of 24, as `ReceiptCard` applies the passed style last.
 */
const styles = StyleSheet.create({ steps: { gap: 20 } });
