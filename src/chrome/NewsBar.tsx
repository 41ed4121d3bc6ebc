import { StyleSheet, View } from 'react-native';
import { AnalyticsTouchable } from '#/ui/AnalyticsTouchable';
import { AppText } from '#/ui/AppText';

/** A line of news over a header of the browser. */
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
  text: { flex: 1, fontSize: 13, fontWeight: 'bold' },
  close: { marginLeft: 16, fontSize: 20, lineHeight: 20, fontWeight: 'bold' },
});
