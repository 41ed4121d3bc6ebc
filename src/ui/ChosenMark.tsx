import { Platform, StyleSheet, View } from 'react-native';

interface Props {
  /** Of the element that it surrounds. */
  borderRadius: number;
}

/** Marks the selected element in forced colours, where its background or border colour is lost. */
export const ChosenMark = ({ borderRadius }: Props) =>
  Platform.OS === 'web' ? <View style={[styles.mark, { borderRadius }]} /> : null;

const styles = StyleSheet.create({
  mark: {
    ...StyleSheet.absoluteFill,
    borderWidth: 3,
    // Forced colours make transparent borders visible.
    borderColor: 'transparent',
    pointerEvents: 'none',
  },
});
