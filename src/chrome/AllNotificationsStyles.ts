/*
 * Holds the styles of the notifications page. Plain keys are base styles, while suffixed keys and
 * those spread from `variants` hold what differs by window size; the page passes the base name and
 * the measure to `responsive`.
 */
import { StyleSheet } from 'react-native';
import { fontSizes, palette } from '#/ui/styles/palette';
import { laptop, narrow, variants } from '#/ui/styles/responsive';

/**
 * Variants must keep the base name as their prefix. In `cell`, `paddingVertical` wins over
 * `padding`, so the 3% applies only to the left and right.
 */
export const AllNotificationsStyles = StyleSheet.create({
  area: { minHeight: 450 },

  row: {
    flexDirection: 'row',
    borderBottomWidth: 1,
    borderColor: '#e7e7e7',
    backgroundColor: '#FCF2EC',
  },
  ...variants('row', narrow, { flexDirection: 'column' }),
  cell: {
    flexGrow: 1,
    flexShrink: 1,
    minHeight: 60,
    justifyContent: 'center',
    padding: '3%',
    paddingVertical: 12,
  },

  notifyDetailText: { color: palette.text },
  notifyDetailText_LDPI: { fontSize: 11 },
  notifyDetailText_MDPI: { fontSize: 12 },
  notifyDetailText_HDPI: { fontSize: 13 },
  notifyDetailText_XHDPI: { fontSize: 14 },
  notifyDetailText_XXHDPI: { fontSize: 15 },
  notifyDetailText_XXXHDPI: { fontSize: 15 },
  ...variants('notifyDetailText', laptop, { fontSize: 16 }),

  notMsg: { alignItems: 'center', marginTop: 50 },
  notMsgTxt: { fontSize: fontSizes.body, fontWeight: 'bold' },
});
