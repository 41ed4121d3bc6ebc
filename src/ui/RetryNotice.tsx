/*
 * Tells the customer that loading was incomplete and offers a text to press, which leaves the
 * loading itself to the caller's `onPress`. The live region is polite, so screen readers finish
 * what they are saying before they read the notice.
 */
import { StyleSheet, View } from 'react-native';
import { AppText } from './AppText';
import { PageFocus } from './focus';
import { announceChanges } from './announceChanges';
import { fontSizes, palette } from './styles/palette';

export const RetryNotice = ({ onPress }: { onPress: () => void }) =>
  announceChanges(
    <View style={styles.notice} aria-live="polite">
      <AppText style={styles.text}>We could not load everything.</AppText>
      <AppText style={[styles.text, styles.link]} onPress={onPress}>
        Try again
      </AppText>
      <PageFocus />
    </View>,
  );

const styles = StyleSheet.create({
  notice: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 8, justifyContent: 'center' },
  text: { fontSize: fontSizes.information, paddingVertical: 8 },
  link: { color: palette.orange, fontWeight: 'bold', textDecorationLine: 'underline' },
});
