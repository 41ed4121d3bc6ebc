import { Platform, StyleSheet, View } from 'react-native';
import { AnalyticsTouchable } from '#/ui/AnalyticsTouchable';
import { AppText } from '#/ui/AppText';

/** A line of news, until the customer closes it. */
export function NewsBar({ text, onClose }: { text: string; onClose: () => void }) {
  return (
    <View style={styles.bar}>
      <AppText style={styles.text}>{text}</AppText>
      <AnalyticsTouchable accessibilityLabel="Close the news" hitSlop={10} onPress={onClose}>
        <AppText style={styles.close}>×</AppText>
      </AnalyticsTouchable>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    width: '100%',
    paddingHorizontal: 16,
    paddingVertical: 8,
    backgroundColor: '#D8D8D8',
  },
  text: { flex: 1, fontSize: Platform.select({ web: 13, default: 12 }), fontWeight: 'bold' },
  close: { marginLeft: 16, fontSize: 20, lineHeight: 24, fontWeight: 'bold' },
});
