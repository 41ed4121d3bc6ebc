import { StyleSheet } from 'react-native';
import { palette } from './palette';
import { narrow, variants } from './responsive';

const card = { width: 850, maxWidth: '100%', alignSelf: 'center' } as const;

/** The outer layout of the popups about the customer's own bank accounts. */
export const PopupLayoutStyles = StyleSheet.create({
  popup_width_height: card,
  popup_width_height_LDPI: { width: 280 },
  popup_width_height_MDPI: { width: 350 },
  popup_width_height_HDPI: { width: 400 },
  popup_width_height_XHDPI: { width: 500 },
  popup_width_height_XXHDPI: { width: 700 },
  /** For phones whose screen has a notch. */
  popup_width_height_ios: { ...card, marginTop: 35 },
  popup_width_height_ios_LDPI: { width: 280 },
  popup_width_height_ios_MDPI: { width: 350 },
  ...variants('popup_width_height_ios', ['HDPI', 'XHDPI'], { width: 400 }),
  /** Laid over one of the two above: the narrow card of a short message. */
  popup_change_width: { width: 500 },
  popup_change_width_LDPI: { width: 280 },
  popup_change_width_MDPI: { width: 350 },
  popup_change_width_HDPI: { width: 400 },

  successMark: {
    width: 60,
    height: 60,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: palette.success,
    borderRadius: 30,
  },
  section: { marginTop: 20 },
  uploadRow: { flexDirection: 'row', alignItems: 'center', gap: 20 },
  ...variants('uploadRow', narrow, { flexDirection: 'column', alignItems: 'stretch', gap: 12 }),
  error: { marginTop: 6, color: palette.error, fontSize: 13 },
  termsRow: { flexDirection: 'row', alignItems: 'flex-start', marginTop: 20, gap: 8 },
});
