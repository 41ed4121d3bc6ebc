import { StyleSheet, View } from 'react-native';
import { deliverDocument } from '#/core/platform/documents';
import { hocComponent, type MeasureProps } from '#/core/screen/hoc';
import { IconButton } from '#/ui/IconButton';
import { OrangeButton } from '#/ui/OrangeButton';
import { contentStyles } from '#/ui/styles/contentStyles';
import { palette } from '#/ui/styles/palette';
import { responsive } from '#/ui/styles/responsive';
import { WhiteOrangeButton } from '#/ui/WhiteOrangeButton';
import { quickwireDocument } from './documents/quickwireDocument';
import type { ReceiptData } from './receiptRequests';
import { transferOrder } from './transferOrder';
import { TransferSteps } from './TransferSteps';

interface Props extends MeasureProps {
  quickwireReciptData: ReceiptData;
  /** The code of the sending currency. */
  curValue?: string;
  onClickCancel: () => void;
}

/** The instructions for a transfer by hand, to read once more or to keep. */
export const QuickwireTransferSteps = hocComponent(function QuickwireTransferSteps({
  quickwireReciptData: receipt,
  curValue,
  onClickCancel,
  measure,
}: Props) {
  const trackingNumber = receipt.product?.trackNo;
  const download = () => {
    void deliverDocument(() => quickwireDocument(receipt, curValue), 'Write permission err2');
    onClickCancel();
  };
  return (
    <View style={responsive(contentStyles, 'page', measure)}>
      <View style={[contentStyles.card, styles.steps]}>
        <View style={styles.close}>
          <IconButton
            name="cancel"
            size={14}
            color={palette.secondaryText}
            accessibilityLabel="Close the instructions"
            onPress={onClickCancel}
          />
        </View>
        <TransferSteps
          receName={receipt.receName}
          order={transferOrder(receipt, trackingNumber, curValue)}
          trackingNumber={trackingNumber}
        />
        <WhiteOrangeButton onPress={onClickCancel}>Back</WhiteOrangeButton>
        <OrangeButton onPress={download}>Download</OrangeButton>
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  steps: { gap: 20, padding: 24 },
  close: { alignSelf: 'flex-end' },
});
