import { StyleSheet } from 'react-native';
import { messages } from '#/core/tables/messages';
import { AppText } from '#/ui/AppText';
import { OrangeGradientButton } from '#/ui/OrangeGradientButton';
import { Question } from '#/ui/Question';
import { commonStyles } from '#/ui/styles/commonStyles';

interface Props {
  /** The customer has changed the password; otherwise an activated account has got its first one. */
  resetPassword?: boolean;
  /** The OK. */
  changePasswordConfirm: () => unknown;
}

/** Tells that a new password holds. It shows for as long as it is mounted. */
export const PasswordChangedPopup = ({ resetPassword, changePasswordConfirm }: Props) => (
  <Question
    title="Password changed"
    text={
      <AppText style={[commonStyles.textStyle, styles.text]}>
        {resetPassword ? messages.RESET_PASSWORD : messages.PASSWORD_CHANGE_D2D}
      </AppText>
    }
  >
    <OrangeGradientButton onPress={() => changePasswordConfirm()}>OK</OrangeGradientButton>
  </Question>
);

const styles = StyleSheet.create({ text: { textAlign: 'center' } });
