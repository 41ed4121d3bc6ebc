/*
 * Draws a tip with a close icon but doesn't remember that it was closed, so the host must stop
 * rendering it when `onClose` is called.
 */
import { StyleSheet, View } from 'react-native';
import { messages } from '#/core/tables/messages';
import { AppText } from '#/ui/AppText';
import { IconButton } from '#/ui/IconButton';
import { fontSizes, palette } from '#/ui/styles/palette';

/** A tip that the customer can dismiss. */
export const DidYouKnow = ({ onClose }: { onClose: () => void }) => (
  <View style={styles.box}>
    <View style={styles.text}>
      <AppText style={styles.title}>{messages.DID_YOU_KNOW}</AppText>
      <AppText style={styles.tip}>{messages.DID_YOU_KNOW_DESCRIPTION}</AppText>
    </View>
    <IconButton name="cancel" size={14} accessibilityLabel="Close tip" onPress={onClose} />
  </View>
);

/**
 * The text takes the width that the icon leaves, so a long tip wraps beside it, and `flex-start`
 * keeps the icon at the top.
 */
const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: 16,
    padding: 16,
    borderRadius: 8,
    backgroundColor: '#f3f5fa',
  },
  text: { flex: 1, gap: 4 },
  title: { fontSize: fontSizes.body, fontWeight: 'bold', color: palette.darkBlue },
  tip: { fontSize: fontSizes.information, lineHeight: 20 },
});
