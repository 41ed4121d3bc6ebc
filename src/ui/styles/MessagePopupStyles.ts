/*
 * Builds the style sheet of a popup card: its frame, header, text and buttons. A plain key holds
 * the base style, and a key with a suffix such as `_LAPTOP` holds what changes at one window size;
 * the spreads from `variants` cover several sizes at once. Where two entries yield the same key,
 * the later one replaces the earlier whole, without merging, so the order of entries matters.
 * Lengths from `W` and `H` follow the window, while plain numbers stay fixed.
 */
import { Platform, StyleSheet } from 'react-native';
import { H, W } from './lengths';
import { fontSizes, palette } from './palette';
import { belowLaptop, medium, narrow, variants } from './responsive';

/**
 * Phones get wider cards than browsers: `outerContainer` has a base margin of 6% of the window on
 * each side, leaving 88%, against 35% in a browser, leaving 30%.
 */
const isWeb = Platform.OS === 'web';
/**
 * Turns the button rows into columns below laptop size. `buttonGap` has to change along with it,
 * from a width of `W(1)` to a height of 12, or the stacked buttons would touch. `as const` keeps
 * `'column'` a literal; as a plain `string` it wouldn't fit the style types.
 */
const stacked = {
  flexDirection: 'column',
  alignItems: 'center',
  justifyContent: 'center',
} as const;
/**
 * The base direction of both button containers; `stacked` overrides it below laptop size.
 */
const buttons = { flexDirection: 'row', justifyContent: 'center' } as const;

/** For popups with a message and up to two buttons. Kept complete, though no view uses them. */
export const MessagePopupStyles = StyleSheet.create({
  modalContent: {
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: palette.white,
    borderColor: palette.popupBorder,
    borderRadius: 4,
  },
  ...variants('modalContent', ['LDPI', 'MDPI', 'HDPI'], { marginTop: H(24) }),

  // Places the close button near the card's right edge.
  styleHeaderFirst: { flexDirection: 'column', padding: W(1) },
  ...variants('styleHeaderFirst', ['LDPI', 'HDPI'], { marginLeft: W(60) }),
  styleHeaderFirst_MDPI: { marginLeft: W(50) },
  styleHeaderFirst_XHDPI: { marginLeft: W(68) },
  styleHeaderFirst_XXHDPI: { marginLeft: W(37) },
  styleHeaderFirst_XXXHDPI: { marginLeft: W(41) },
  styleHeaderFirst_LAPTOP: { marginLeft: W(31) },
  styleHeaderFirstMob: { flexDirection: 'column', padding: W(2), marginLeft: W(10) },
  styleHeaderFirstDetail: { flexDirection: 'row', justifyContent: 'space-between' },
  textHeaderFirst: { color: palette.text, fontSize: fontSizes.title, fontWeight: 'bold' },
  containerHeaderOne: { width: '100%', padding: 20 },
  ...variants('containerHeaderOne', belowLaptop, { padding: 12 }),
  containerHeaderOne_LAPTOP: { paddingHorizontal: 30 },

  ...variants('textStyle', belowLaptop, { textAlign: 'center' }),

  closeContainer: buttons,
  ...variants('closeContainer', belowLaptop, stacked),
  closeAppButtonContainer: buttons,
  ...variants('closeAppButtonContainer', belowLaptop, stacked),
  okButton: {},
  ...variants('okButton', belowLaptop, { width: '100%', marginHorizontal: 0 }),
  confirmButton: { width: W(12) },
  ...variants('confirmButton', ['LDPI', 'MDPI', 'XHDPI'], { width: W(90) }),
  confirmButton_HDPI: { width: W(55) },
  buttonGap: { width: W(1) },
  ...variants('buttonGap', belowLaptop, { width: 0, height: 12 }),
  horizontalViewButton: { flexDirection: 'row', width: W(70) },
  ...variants('horizontalViewButton', ['LDPI', 'MDPI'], {
    width: W(isWeb ? 85 : 100),
    marginBottom: H(2),
    alignItems: 'center',
  }),
  horizontalViewButton_HDPI: {
    width: W(isWeb ? 85 : 100),
    marginBottom: H(3),
    alignItems: 'center',
  },
  horizontalViewButton_XHDPI: { width: W(85), marginBottom: H(3) },
  ...variants('horizontalViewButton', medium, { width: W(70) }),

  outerContainer: {
    position: 'absolute',
    top: 35,
    marginHorizontal: W(isWeb ? 35 : 6),
    overflow: 'hidden',
    backgroundColor: palette.white,
    borderRadius: 6,
    shadowColor: palette.popupShadow,
    shadowRadius: 12,
    shadowOpacity: 0.7,
  },
  ...variants('outerContainer', narrow, { width: '98%', marginLeft: '0%', marginRight: '2%' }),
  ...variants('outerContainer', medium, { width: '63%', marginHorizontal: '18.5%' }),
  outerContainer_LAPTOP: { marginHorizontal: W(isWeb ? 35 : 6) },
  otpTextInputStyle: {
    flex: 1,
    width: 18,
    height: 80,
    borderWidth: 1,
    borderColor: 'rgba(0,0,0,0.2)',
    borderRadius: 4,
    shadowColor: palette.popupShadow,
    shadowRadius: 2,
    shadowOpacity: 0.2,
  },
});
