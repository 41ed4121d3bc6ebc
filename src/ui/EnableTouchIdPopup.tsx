import { use } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { AppContext } from '#/core/AppContext';
import { hocComponent, type MeasureProps } from '#/core/screen/hoc';
import { AppText } from './AppText';
import { OrangeGradientButton } from './OrangeGradientButton';
import { PopupCard } from './PopupCard';
import { commonStyles } from './styles/commonStyles';
import { palette } from './styles/palette';
import { medium, narrow, responsive, variants } from './styles/responsive';

interface Props extends MeasureProps {
  confirmEnableTouchId: () => void;
  rejectEnableTouchId: () => void;
}

/** Offers the biometric login of this device. It shows for as long as it is mounted. */
export const EnableTouchIdPopup = hocComponent(function EnableTouchIdPopup({
  confirmEnableTouchId,
  rejectEnableTouchId,
  measure,
}: Props) {
  const { iphoneX } = use(AppContext);
  return (
    <PopupCard measure={measure} style={responsive(styles, 'popUpModal', measure)}>
      <View style={responsive(styles, 'containerHeaderOne', measure)}>
        <AppText accessibilityRole="header" style={commonStyles.h4Style}>
          {iphoneX ? 'Enable Face ID' : 'Enable Touch Id'}
        </AppText>
      </View>
      <AppText style={[commonStyles.textStyle, responsive(styles, 'textStyle', measure)]}>
        {`Click on ok to ${iphoneX ? 'enable Face Id' : 'enable Touch Id'} `}
      </AppText>
      <View style={styles.closeContainer}>
        <View style={styles.okButton}>
          <OrangeGradientButton onPress={confirmEnableTouchId}>Ok</OrangeGradientButton>
        </View>
        <View style={styles.okButton}>
          <OrangeGradientButton onPress={rejectEnableTouchId}>Cancel</OrangeGradientButton>
        </View>
      </View>
    </PopupCard>
  );
});

const isWeb = Platform.OS === 'web';
const centred = ['HDPI', 'XHDPI', ...medium] as const;

const styles = StyleSheet.create({
  popUpModal: { marginHorizontal: '32%' },
  ...variants('popUpModal', narrow, { marginHorizontal: isWeb ? '3%' : 0 }),
  ...variants('popUpModal', medium, { marginHorizontal: isWeb ? '20%' : 0 }),
  containerHeaderOne: { marginBottom: 12 },
  containerHeaderOne_LAPTOP: {
    paddingBottom: 12,
    borderBottomWidth: 1,
    borderBottomColor: palette.disabledText,
  },
  ...variants('containerHeaderOne', centred, { alignItems: 'center' }),
  ...variants('textStyle', centred, { textAlign: 'center' }),
  closeContainer: { flexDirection: 'row', justifyContent: 'center', marginTop: 24, gap: 12 },
  okButton: { width: '45%' },
});
