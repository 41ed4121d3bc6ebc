import { StyleSheet } from 'react-native';
import { fontSizes, palette } from './palette';
import { narrow, variants } from './responsive';

/** The card of the popups about the customer's own bank accounts, and what stands on it. */
export const PopupContentStyles = StyleSheet.create({
  card: { padding: 30, backgroundColor: palette.white, borderRadius: 6 },
  ...variants('card', narrow, { padding: 20 }),
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginBottom: 20,
    paddingBottom: 12,
    borderBottomWidth: 1,
    borderBottomColor: palette.optionBorder,
  },
  title: { flexShrink: 1, color: palette.text, fontSize: 15, fontWeight: 'bold' },
  label: { color: palette.secondaryText, fontSize: fontSizes.note },
  value: { color: palette.text, fontSize: fontSizes.body },

  /** A single button in the middle, between two spacers; on small phones as wide as the card. */
  buttonRow: { flexDirection: 'row', marginTop: 24 },
  buttonSpacer: { flex: 0.8 },
  ...variants('buttonSpacer', ['LDPI', 'MDPI'], { display: 'none' }),
  button: { flex: 1 },

  /** Two buttons, the way on last; stacked in narrow windows with the way on above. */
  choiceRow: { flexDirection: 'row', justifyContent: 'center', marginTop: 24, gap: 20 },
  ...variants('choiceRow', narrow, { flexDirection: 'column-reverse', gap: 12 }),
  choice: { width: '40%' },
  ...variants('choice', narrow, { width: '100%' }),
});
