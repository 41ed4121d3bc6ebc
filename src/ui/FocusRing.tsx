import { Platform, StyleSheet, View } from 'react-native';
import { palette } from './styles/palette';

/** Surrounds the focused field. Phones show their keyboard instead. */
export const FocusRing = () => (Platform.OS === 'web' ? <View style={styles.ring} /> : null);

const styles = StyleSheet.create({
  ring: {
    position: 'absolute',
    inset: -8,
    // A field starts with empty space above its label, and its error is right below it.
    top: 8,
    bottom: -2,
    borderWidth: 2,
    borderColor: palette.focusRing,
    borderRadius: 6,
    pointerEvents: 'none',
  },
});
