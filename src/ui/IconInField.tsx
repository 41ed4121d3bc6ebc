import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconButton } from './IconButton';

/** A button at the right end of the input in the same view. */
export const IconInField = (props: ComponentProps<typeof IconButton>) => (
  <View {...staysInInput} style={styles.place}>
    <IconButton {...props} />
  </View>
);

/** In the browser, a press would take the focus from the input, and the next keys would be lost. */
const staysInInput: object = {
  onMouseDown: (event: { preventDefault: () => void }) => event.preventDefault(),
};

const styles = StyleSheet.create({ place: { position: 'absolute', right: -2, top: 36 } });
