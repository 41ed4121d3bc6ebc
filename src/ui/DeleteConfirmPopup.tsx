import { use } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppContext } from '#/core/AppContext';
import { hocComponent, type MeasureProps } from '#/core/screen/hoc';
import { AppText } from './AppText';
import { OrangeButton } from './OrangeButton';
import { PopupCard } from './PopupCard';
import { commonStyles } from './styles/commonStyles';
import { W } from './styles/lengths';
import { palette } from './styles/palette';
import { narrow, responsive, variants } from './styles/responsive';
import { WhiteOrangeButton } from './WhiteOrangeButton';

interface Props extends MeasureProps {
  visible: boolean;
  heading: string;
  message: string;
  onDeleteClose: () => void;
  onDeleteConfirm: () => void;
}

/** Asks before something is deleted, cancelled or refused. */
export const DeleteConfirmPopup = hocComponent(function DeleteConfirmPopup({
  visible,
  heading,
  message,
  onDeleteClose,
  onDeleteConfirm,
  measure,
}: Props) {
  const { iphoneX } = use(AppContext);
  if (!visible) return null;
  return (
    <PopupCard
      measure={measure}
      accessibilityLabel={heading}
      style={styles.area}
      cardStyle={[responsive(styles, 'card', measure), iphoneX && styles.belowNotch]}
      onRequestClose={onDeleteClose}
    >
      <View style={styles.heading}>
        <AppText accessibilityRole="header" style={commonStyles.h4Style}>
          {heading}
        </AppText>
      </View>
      <AppText style={commonStyles.textStyle}>{message}</AppText>
      <View style={responsive(styles, 'buttons', measure)}>
        <View style={responsive(styles, 'button', measure)}>
          <WhiteOrangeButton nativeID="my_recipient_delete_cancel" onPress={onDeleteClose}>
            Cancel
          </WhiteOrangeButton>
        </View>
        <View style={responsive(styles, 'button', measure)}>
          <OrangeButton nativeID="my_recipient_delete_confirm" onPress={onDeleteConfirm}>
            Confirm
          </OrangeButton>
        </View>
      </View>
    </PopupCard>
  );
});

const styles = StyleSheet.create({
  area: { marginHorizontal: 0 },
  card: { width: '35%', maxWidth: 700, borderRadius: 6 },
  card_LDPI: { width: '90%' },
  card_MDPI: { width: '85%' },
  ...variants('card', ['HDPI', 'XHDPI'], { width: '80%' }),
  card_XXHDPI: { width: '50%' },
  card_XXXHDPI: { width: '46%' },
  belowNotch: { marginTop: 35 },
  heading: {
    marginBottom: 16,
    paddingBottom: 12,
    borderBottomWidth: 1,
    borderBottomColor: palette.disabledText,
  },
  buttons: { flexDirection: 'row', marginTop: 24, gap: W(3) },
  ...variants('buttons', narrow, { flexDirection: 'column-reverse', gap: 12 }),
  button: { flex: 1 },
  ...variants('button', narrow, { flexGrow: 0, flexBasis: 'auto' }),
});
