import { StyleSheet } from 'react-native';
import { fontSizes, palette } from './palette';
import { variants, wide } from './responsive';

/** The fields of a form on its card: in one column, or side by side where there is room for two. */
export const formStyles = StyleSheet.create({
  card: { gap: 8, padding: 20 },
  ...variants('card', wide, { padding: 32 }),
  heading: { marginTop: 16, fontSize: fontSizes.body, fontWeight: 'bold', color: palette.text },
  note: { fontSize: fontSizes.information, lineHeight: 20, color: palette.noteText },
  error: { minHeight: 18, fontSize: 13, lineHeight: 18, color: palette.error },
});
