import { StyleSheet } from 'react-native';
import { AppText } from '#/ui/AppText';
import { OrangeButton } from '#/ui/OrangeButton';
import { fontSizes } from '#/ui/styles/palette';

/** For who loads the instructions for a transfer anew: the page does not know its transfer any more. */
export const LostInstructions = ({ onPressTransactions }: { onPressTransactions: () => void }) => (
  <>
    <AppText style={styles.text}>
      How to complete your transfer is told in its receipt, which you find in My Transactions.
    </AppText>
    <OrangeButton containerStyle={styles.button} onPress={onPressTransactions}>
      My Transactions
    </OrangeButton>
  </>
);

const styles = StyleSheet.create({
  text: { textAlign: 'center', fontSize: fontSizes.body },
  button: { alignSelf: 'center', width: 260, maxWidth: '100%' },
});
