import { StyleSheet, View } from 'react-native';
import { Loader } from './Loader';

/**
 * Shows in a dialog that something is on its way, as the app's own loader lies under it. The customer can
 * still close the dialog.
 */
export const DialogLoader = () => (
  <View style={styles.cover}>
    <Loader isLoading />
  </View>
);

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
});
