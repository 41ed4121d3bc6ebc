/*
 * Builds one style sheet in which a base style is followed by its changes for certain measure
 * classes. Each `variants` call names the style, the classes and the properties that differ:
 * `subContainerStyle`, for example, is a row with a gap of 72, and a column without a gap on
 * narrow screens. `buttonOuterView` and `subBottomContainer` have opposite `display` rules for the
 * same classes, so exactly one of them is meant for each size. Their class lists must stay equal,
 * or some size would get both or neither.
 */
import { StyleSheet } from 'react-native';
import { palette } from '#/ui/styles/palette';
import { narrow, variants } from '#/ui/styles/responsive';

/**
 * Turns the row of `outerContainerStyle1` into a centred column on narrow screens. Without `as
 * const`, TypeScript would widen both values to `string`, which the style types don't accept.
 */
const stacked = { flexDirection: 'column', alignItems: 'center' } as const;

/** The styles of both footers. Variants for a measure class follow the style that they change. */
export const footerStyles = StyleSheet.create({
  containerStyle: {
    paddingHorizontal: '5%',
    paddingVertical: 32,
    backgroundColor: palette.darkBlue,
  },
  columns: { flexDirection: 'row', justifyContent: 'space-between' },

  subContainerStyle: { flex: 1, flexDirection: 'row', gap: 72 },
  ...variants('subContainerStyle', narrow, { flexDirection: 'column', gap: 0 }),

  buttonOuterView: { alignItems: 'flex-start' },
  ...variants('buttonOuterView', [...narrow, 'XXHDPI'], { display: 'none' }),

  subBottomContainer: { display: 'none' },
  ...variants('subBottomContainer', [...narrow, 'XXHDPI'], {
    display: 'flex',
    marginTop: 24,
    paddingTop: 24,
    borderTopWidth: 1,
    borderColor: '#FFFFFF26',
  }),

  outerContainerStyle1: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 50,
    paddingHorizontal: 32,
    backgroundColor: palette.darkBlue,
  },
  ...variants('outerContainerStyle1', narrow, {
    ...stacked,
    justifyContent: 'center',
    paddingHorizontal: 16,
    paddingVertical: 6,
  }),

  outerTextStyle1: {
    flexDirection: 'row',
    flexShrink: 1,
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: 20,
  },
  ...variants('outerTextStyle1', narrow, { justifyContent: 'center' }),

  DazarovEzazTextStyle: {},
  ...variants('DazarovEzazTextStyle', ['LDPI', 'MDPI', 'HDPI'], { display: 'none' }),

  buttonTextStyle1: { marginLeft: 8 },
  ...variants('buttonTextStyle1', [...narrow, 'XXHDPI'], { display: 'none' }),

  linkGroup: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  divider: { width: 1, height: 20, backgroundColor: '#FFFFFF40' },
  textStyleWithOpacity: { fontSize: 12, lineHeight: 28, color: '#FFFFFFA6' },
  hovered: { color: palette.white },
  textStyle1: { fontSize: 14, lineHeight: 36, color: '#FFFFFFA6' },
  heading: { marginBottom: 16, fontSize: 16, color: palette.white },
  bold: { fontWeight: 'bold' },
  stores: { flexDirection: 'row', flexWrap: 'wrap', gap: 16 },
  buttonStyle: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 44,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: '#FFFFFF66',
  },
  buttonTextStyle: { marginLeft: 10, fontSize: 14, color: palette.white },
  slimButton: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 32,
    minWidth: 32,
    justifyContent: 'center',
  },
  picture: { width: 22, height: 22 },
});
