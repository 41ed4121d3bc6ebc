import { StyleSheet } from 'react-native';
import { palette } from './palette';
import { narrow, variants } from './responsive';

/** The outer layout of the popups about the customer's own bank accounts. */
export const PopupLayoutStyles = StyleSheet.create({
  /** The card for a long text. */
  popup_width_height: { width: 850, maxWidth: '100%' },
  popup_width_height_LDPI: { width: 280 },
  popup_width_height_MDPI: { width: 350 },
  popup_width_height_HDPI: { width: 400 },
  popup_width_height_XHDPI: { width: 500 },
  popup_width_height_XXHDPI: { width: 700 },
  /** The card for a message. */
  popup_change_width: { width: 500, maxWidth: '100%' },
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
  uploadRow: { flexDirection: 'row', alignItems: 'center', gap: 20 },
  ...variants('uploadRow', narrow, { flexDirection: 'column', alignItems: 'stretch', gap: 12 }),
  error: { marginTop: 6, color: palette.error, fontSize: 13 },
});
