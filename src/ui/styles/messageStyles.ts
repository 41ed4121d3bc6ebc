import { StyleSheet } from 'react-native';
import { fontSizes, palette } from './palette';
import { belowLaptop, variants } from './responsive';

/** The text of a message in a popup. Separate, because a visitor's first page needs no more. */
export const messageStyles = StyleSheet.create({
  text: { fontSize: fontSizes.body, color: palette.text },
  ...variants('text', belowLaptop, { textAlign: 'center' }),
});
