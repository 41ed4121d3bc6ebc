/*
 * Renders the closing text with a button that calls `openLogin`. The result mark depends on
 * `otpText`: without one, or with an empty one, there is no outcome to confirm, so the mark is
 * left out and a neutral sentence takes its place.
 */
import { StyleSheet, View } from 'react-native';
import { openLogin } from '#/chrome/openRegistration';
import { AppText } from '#/ui/AppText';
import { DarkBlueButton } from '#/ui/DarkBlueButton';
import { ResultMark } from '#/ui/ResultMark';
import { fontSizes } from '#/ui/styles/palette';

/** Shows how a recovery ended, and leads back to the login. */
const ResetPasswordLink = ({ otpText }: { otpText?: string }) => (
  <View style={styles.pane}>
    {otpText && <ResultMark />}
    <AppText aria-live="polite" style={styles.text}>
      {otpText || 'There is nothing to show here. Please log in.'}
    </AppText>
    <DarkBlueButton containerStyle={styles.button} onPress={openLogin}>
      Back to Login
    </DarkBlueButton>
  </View>
);

export default ResetPasswordLink;

const styles = StyleSheet.create({
  pane: { alignItems: 'center', gap: 24, paddingVertical: 48 },
  text: { fontSize: fontSizes.body, lineHeight: 24, textAlign: 'center' },
  button: { minWidth: 200 },
});
