/*
 * Draws a tick on a round disc, or a cross on a disc of another colour if `isGood` is false;
 * screen readers skip the sign, so nearby text has to tell them the result.
 */
import { StyleSheet, View } from 'react-native';
import { AppText } from './AppText';
import { palette } from './styles/palette';

export const ResultMark = ({ isGood = true }: { isGood?: boolean }) => (
  <View style={[styles.disc, !isGood && styles.badDisc]}>
    <AppText aria-hidden style={styles.mark}>
      {isGood ? '✓' : '✕'}
    </AppText>
  </View>
);

const styles = StyleSheet.create({
  disc: {
    width: 60,
    height: 60,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 30,
    backgroundColor: palette.success,
  },
  badDisc: { backgroundColor: palette.rejectText },
  mark: { fontSize: 30, lineHeight: 36, color: palette.white },
});
