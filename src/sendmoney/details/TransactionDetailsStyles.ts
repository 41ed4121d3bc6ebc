import { StyleSheet } from 'react-native';
import { palette } from '#/ui/styles/palette';
import { medium, variants } from '#/ui/styles/responsive';

/** The pages on which the customer gives the details of a transfer. */
export const TransactionDetailsStyles = StyleSheet.create({
  // In line with the title over it.
  page: { gap: 24, paddingHorizontal: '3.5%', paddingTop: 24, paddingBottom: 50 },
  ...variants('page', ['XHDPI', ...medium], { paddingHorizontal: '16%' }),
  page_LAPTOP: { paddingHorizontal: '15%', paddingTop: 32 },
  card: {
    gap: 8,
    padding: 20,
    borderRadius: 12,
    backgroundColor: palette.white,
    boxShadow: '0 4px 24px rgba(24, 35, 64, 0.12)',
  },
  ...variants('card', [...medium, 'LAPTOP'], { padding: 32 }),
  field: { flex: 1 },
  fieldWithButton: { flexDirection: 'row', alignItems: 'flex-start', gap: 16 },
  // Its text stands in one line with the field's.
  buttonBesideField: { marginTop: 18 },
  buttons: { flexDirection: 'row', justifyContent: 'center', gap: 16, marginTop: 16 },
  button: { flex: 1, maxWidth: 260 },
});
