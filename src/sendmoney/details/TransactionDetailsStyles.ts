import { StyleSheet } from 'react-native';
import { fontSizes, palette } from '#/ui/styles/palette';
import { variants, wide } from '#/ui/styles/responsive';

/** Shared by the pages that ask for the details of a transfer. */
export const TransactionDetailsStyles = StyleSheet.create({
  objection: { color: palette.error, fontSize: fontSizes.information },
  page: { paddingBottom: 50 },
  card: { gap: 8, padding: 20 },
  ...variants('card', wide, { padding: 32 }),
  field: { flex: 1 },
  fieldWithButton: { flexDirection: 'row', alignItems: 'flex-start', gap: 16 },
  // Aligns the button's text with the text in the field.
  buttonBesideField: { marginTop: 18 },
});
