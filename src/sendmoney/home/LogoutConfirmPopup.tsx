import { StyleSheet, View } from 'react-native';
import type { Measure } from '#/core/measure';
import { AppText } from '#/ui/AppText';
import { OrangeGradientButton } from '#/ui/OrangeGradientButton';
import { PopupCard } from '#/ui/PopupCard';
import { commonStyles } from '#/ui/styles/commonStyles';
import { WhiteOrangeButton } from '#/ui/WhiteOrangeButton';

interface Props {
  isVisible: boolean;
  message: string;
  /** The close control and "Cancel". */
  dismissPopup: () => void;
  /** "Ok". */
  submit: () => void;
  measure?: Measure;
}

/** Asks before the customer is signed out. */
export function LogoutConfirmPopup({ isVisible, message, dismissPopup, submit, measure }: Props) {
  if (!isVisible) return null;
  return (
    <PopupCard measure={measure} accessibilityLabel={message} onClose={dismissPopup}>
      <AppText style={[commonStyles.textStyle, styles.message]}>{message}</AppText>
      <View style={styles.buttons}>
        <View style={styles.button}>
          <WhiteOrangeButton onPress={dismissPopup}>Cancel</WhiteOrangeButton>
        </View>
        <View style={styles.button}>
          <OrangeGradientButton nativeID="app_close" onPress={submit}>
            Ok
          </OrangeGradientButton>
        </View>
      </View>
    </PopupCard>
  );
}

const styles = StyleSheet.create({
  message: { textAlign: 'center' },
  buttons: { flexDirection: 'row', gap: 12, marginTop: 24 },
  button: { flex: 1 },
});
