/*
 * Styles a form's card, section headings and notes; in wide windows the card's padding grows from
 * 20 to 32.
 */
import { StyleSheet } from 'react-native';
import { fontSizes, palette } from './palette';
import { variants, wide } from './responsive';

export const formStyles = StyleSheet.create({
  card: { gap: 8, padding: 20 },
  ...variants('card', wide, { padding: 32 }),
  heading: { marginTop: 16, fontSize: fontSizes.body, fontWeight: 'bold', color: palette.text },
  note: { fontSize: fontSizes.information, lineHeight: 20, color: palette.noteText },
});
