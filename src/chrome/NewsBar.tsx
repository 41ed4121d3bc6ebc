/*
 * Shows a message with a close button and holds no state. A press only calls onClose, so the
 * parent has to stop rendering the bar.
 */
import { Platform, StyleSheet, View, type ColorValue } from 'react-native';
import { AnalyticsTouchable } from '#/ui/AnalyticsTouchable';
import { AppText } from '#/ui/AppText';

interface Props {
  text: string;
  color?: ColorValue;
  onClose: () => void;
}

/** A line of news that the customer can close. */
export function NewsBar({ text, color, onClose }: Props) {
  return (
    <View style={styles.bar}>
      <AppText style={[styles.text, color && { color }]}>{text}</AppText>
      <AnalyticsTouchable accessibilityLabel="Close news" hitSlop={10} onPress={onClose}>
        <AppText style={styles.close}>×</AppText>
      </AnalyticsTouchable>
    </View>
  );
}

/** The height of a single line of news, in points. */
export const NEWS_HEIGHT = 40;

/**
 * NEWS_HEIGHT is only a minimum, so longer text wraps and makes the bar taller than 40. The text's
 * flex and minWidth let it shrink instead of pushing the close button out.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    width: '100%',
    minHeight: NEWS_HEIGHT,
    paddingHorizontal: 16,
    paddingVertical: 8,
    backgroundColor: '#D8D8D8',
  },
  text: {
    flex: 1,
    minWidth: 0,

    fontSize: Platform.select({ web: 13, default: 12 }),
    fontWeight: 'bold',
  },
  close: { marginLeft: 16, fontSize: 20, lineHeight: 24, fontWeight: 'bold' },
});
