import { StyleSheet } from 'react-native';
import { hocComponent, type MeasureProps } from '#/core/screen/hoc';
import { AppText } from '#/ui/AppText';
import { OrangeGradientButton } from '#/ui/OrangeGradientButton';
import { PopupCard } from '#/ui/PopupCard';
import { commonStyles } from '#/ui/styles/commonStyles';
import { highValueMessage, type HighValueLimit } from './highValueNotice';

interface Props extends HighValueLimit, MeasureProps {
  /** The close control. */
  onClickCancel: () => void;
  onClickSubmit: () => void;
}

/** Leads from an amount above the limit to the offline transfer. It shows for as long as it is mounted. */
export const HighValueTransaction = hocComponent(function HighValueTransaction({
  onClickCancel,
  onClickSubmit,
  measure,
  ...limit
}: Props) {
  const isBusiness = limit.accountType === 'BUSINESS';
  return (
    <PopupCard measure={measure} title="Offline (Tidal) transfer" onClose={onClickCancel}>
      <AppText style={commonStyles.textStyle}>{highValueMessage(limit)}</AppText>
      {!isBusiness && (
        <AppText style={[commonStyles.textStyle, styles.question]}>
          Do you wish to continue?
        </AppText>
      )}
      <OrangeGradientButton containerStyle={styles.button} onPress={onClickSubmit}>
        {isBusiness ? 'Ok' : 'Continue'}
      </OrangeGradientButton>
    </PopupCard>
  );
});

const styles = StyleSheet.create({
  question: { marginTop: 16 },
  button: { alignSelf: 'center', minWidth: 160, marginTop: 24 },
});
