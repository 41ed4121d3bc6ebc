import { StyleSheet } from 'react-native';
import { messages } from '#/core/tables/messages';
import { AppText } from '#/ui/AppText';
import { OrangeGradientButton } from '#/ui/OrangeGradientButton';
import { AlertDialog } from '#/ui/AlertDialog';
import { commonStyles } from '#/ui/styles/commonStyles';

interface Props {
  /** True if the customer changed the password, false for the first one of an activated account. */
  resetPassword?: boolean;
  /** Called when the customer presses OK. */
  changePasswordConfirm: () => unknown;
}

/** Confirms a new password. Visible while it is mounted. */
export const PasswordChangedPopup = ({ resetPassword, changePasswordConfirm }: Props) => (
  <AlertDialog
    title="Password changed"
    text={
      <AppText style={[commonStyles.textStyle, styles.text]}>
        {resetPassword ? messages.RESET_PASSWORD : messages.PASSWORD_CHANGE_D2D}
      </AppText>
    }
  >
    <OrangeGradientButton onPress={() => changePasswordConfirm()}>OK</OrangeGradientButton>
  </AlertDialog>
);

const styles = StyleSheet.create({ text: { textAlign: 'center' } });
