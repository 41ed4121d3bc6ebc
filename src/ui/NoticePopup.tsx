import { StyleSheet, View } from 'react-native';
import type { Measure } from '#/core/measure';
import { AppText } from './AppText';
import { OrangeButton } from './OrangeButton';
import { PopupCard } from './PopupCard';
import { commonStyles } from './styles/commonStyles';
import { MessagePopupStyles } from './styles/MessagePopupStyles';
import { responsive } from './styles/responsive';

interface Props {
  isVisible: boolean;
  message: string;
  /** Shows the button that leads to the recipients; it calls `submit`. */
  btn?: boolean;
  /** Shows the close control. */
  extBtn?: boolean;
  /** The close control calls `closePopUp` in place of `dismissPopup`. */
  fromSignUp?: boolean;
  dismissPopup?: () => void;
  closePopUp?: () => void;
  submit?: () => void;
  measure?: Measure;
}

/** A notice, with a way to the recipients where the customer is to act on it. */
export function NoticePopup({
  isVisible,
  message,
  btn,
  extBtn,
  fromSignUp,
  dismissPopup,
  closePopUp,
  submit,
  measure,
}: Props) {
  if (!isVisible) return null;
  const close = () => (fromSignUp ? closePopUp : dismissPopup)?.();
  return (
    <PopupCard measure={measure} cardStyle={styles.card} onClose={extBtn ? close : undefined}>
      <AppText style={[commonStyles.textStyle, styles.message]}>{message}</AppText>
      {btn && (
        <View style={[MessagePopupStyles.closeContainer, styles.buttons]}>
          <OrangeButton
            containerStyle={[
              responsive(MessagePopupStyles, 'confirmButton', measure),
              styles.button,
            ]}
            onPress={submit}
          >
            My Recipients
          </OrangeButton>
        </View>
      )}
    </PopupCard>
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: 8 },
  message: { textAlign: 'center' },
  buttons: { marginTop: 24 },
  button: { minWidth: 170, maxWidth: '100%' },
});
