import { Platform, StyleSheet, View } from 'react-native';

interface Props {
  /** Of what it lies around. */
  borderRadius: number;
}

/** Shows in forced colours what else a background or the colour of a line tells: that this was chosen. */
export const ChosenMark = ({ borderRadius }: Props) =>
  Platform.OS === 'web' ? <View style={[styles.mark, { borderRadius }]} /> : null;

const styles = StyleSheet.create({
  mark: {
    ...StyleSheet.absoluteFill,
    borderWidth: 3,
    // Forced colours leave no line transparent.
    borderColor: 'transparent',
    pointerEvents: 'none',
  },
});
