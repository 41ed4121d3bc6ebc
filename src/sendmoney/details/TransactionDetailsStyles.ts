import { StyleSheet } from 'react-native';
import { fontSizes, palette } from '#/ui/styles/palette';
import { variants, wide } from '#/ui/styles/responsive';

/** The pages on which the customer gives the details of a transfer. */
export const TransactionDetailsStyles = StyleSheet.create({
  objection: { color: palette.error, fontSize: fontSizes.information },
  page: { paddingBottom: 50 },
  card: { gap: 8, padding: 20 },
  ...variants('card', wide, { padding: 32 }),
  field: { flex: 1 },
  fieldWithButton: { flexDirection: 'row', alignItems: 'flex-start', gap: 16 },
  // Its text stands in one line with the field's.
  buttonBesideField: { marginTop: 18 },
});
