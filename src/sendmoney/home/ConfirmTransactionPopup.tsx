import { StyleSheet } from 'react-native';
import { hocComponent, type MeasureProps } from '#/core/screen/hoc';
import { AppText } from '#/ui/AppText';
import { OrangeGradientButton } from '#/ui/OrangeGradientButton';
import { PopupCard } from '#/ui/PopupCard';
import { commonStyles } from '#/ui/styles/commonStyles';

interface Props extends MeasureProps {
  title: string;
  body: string;
  /** The close control. */
  dismissPopupView2: () => void;
  /** "OK". */
  confirmTransaction: () => void;
}

/** A notice or question about a transfer. It shows for as long as it is mounted. */
export const ConfirmTransactionPopup = hocComponent(function ConfirmTransactionPopup({
  title,
  body,
  dismissPopupView2,
  confirmTransaction,
  measure,
}: Props) {
  return (
    <PopupCard measure={measure} title={title} onClose={dismissPopupView2}>
      <AppText style={commonStyles.textStyle}>{body}</AppText>
      <OrangeGradientButton containerStyle={styles.ok} onPress={confirmTransaction}>
        OK
      </OrangeGradientButton>
    </PopupCard>
  );
});

const styles = StyleSheet.create({
  ok: { alignSelf: 'center', minWidth: 160, marginTop: 24 },
});
