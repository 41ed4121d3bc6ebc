import { Platform, StyleSheet, View } from 'react-native';
import { palette } from './styles/palette';

/** Lies around the field that has the keyboard; on a phone the keyboard itself tells of it. */
export const FocusRing = () => (Platform.OS === 'web' ? <View style={styles.ring} /> : null);

const styles = StyleSheet.create({
  ring: {
    position: 'absolute',
    inset: -8,
    // A field begins with the space above its label, and its message stands right below it.
    top: 8,
    bottom: -2,
    borderWidth: 2,
    borderColor: palette.focusRing,
    borderRadius: 6,
    pointerEvents: 'none',
  },
});
