import { StyleSheet, View } from 'react-native';
import { Loader } from './Loader';

/** The loader for dialogs, which cover the app-wide one. The dialog can still be closed. */
export const DialogLoader = () => (
  <View style={styles.cover}>
    <Loader isLoading />
  </View>
);

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
});
