import { StyleSheet, View } from 'react-native';
import { AppText } from '#/ui/AppText';
import { fontSizes, palette } from '#/ui/styles/palette';
import { isRefused } from './recipientRules';

/** The status of a request for money that can no longer be accepted or rejected. */
export const RequestStatus = ({ status }: { status?: string }) => (
  <View style={styles.band}>
    <AppText style={[styles.text, isRefused(status) && styles.refused]}>{status}</AppText>
  </View>
);

const styles = StyleSheet.create({
  band: {
    minHeight: 40,
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderRadius: 4,
    backgroundColor: palette.acceptButton,
  },
  text: { fontSize: fontSizes.information, color: palette.success, textAlign: 'center' },
  refused: { color: palette.rejectText },
});
