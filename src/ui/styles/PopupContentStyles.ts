import { StyleSheet } from 'react-native';
import { fontSizes, palette } from './palette';
import { narrow, variants } from './responsive';

/** The content of the popups about the customer's own bank accounts. */
export const PopupContentStyles = StyleSheet.create({
  label: { color: palette.noteText, fontSize: fontSizes.note },
  value: { color: palette.text, fontSize: fontSizes.body },

  /** A single button centred between two spacers; on small phones, as wide as the card. */
  buttonRow: { flexDirection: 'row', marginTop: 24 },
  buttonSpacer: { flex: 0.8 },
  ...variants('buttonSpacer', ['LDPI', 'MDPI'], { display: 'none' }),
  button: { flex: 1 },

  /** A `ButtonRow` of two, stacked in narrow windows. */
  choiceRow: { marginTop: 24, gap: 20 },
  ...variants('choiceRow', narrow, { gap: 12 }),
  choice: { width: '40%' },
  ...variants('choice', narrow, { width: '100%' }),
});
