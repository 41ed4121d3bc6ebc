import { StyleSheet } from 'react-native';
import { AppText } from '#/ui/AppText';
import { StandaloneButton } from '#/ui/StandaloneButton';
import { OrangeButton } from '#/ui/OrangeButton';
import { fontSizes } from '#/ui/styles/palette';

/** Shown after a reload of the instructions page, which then no longer knows its transfer. */
export const LostInstructions = ({ onPressTransactions }: { onPressTransactions: () => void }) => (
  <>
    <AppText style={styles.text}>
      The receipt under My Transactions explains how to complete your transfer.
    </AppText>
    <StandaloneButton Button={OrangeButton} onPress={onPressTransactions}>
      My Transactions
    </StandaloneButton>
  </>
);

const styles = StyleSheet.create({
  text: { textAlign: 'center', fontSize: fontSizes.body },
});
