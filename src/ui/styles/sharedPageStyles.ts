/*
 * Builds one style sheet from small plain fragments, which are spread into its entries or passed
 * to `variants`. `responsive` later lays an entry such as `band_LDPI` over its base, property by
 * property, so a variant states only what differs and the rest of the base still applies. Inside
 * the sheet itself a repeated key replaces the whole earlier entry instead of merging with it.
 * That is why `firstPageStyles` is spread first, and why single-size exceptions follow the
 * `variants` call that they correct.
 */
import { Platform, StyleSheet, type ViewStyle } from 'react-native';
import { firstPageStyles } from './firstPageStyles';
import { H, W } from './lengths';
import { fontSizes, palette } from './palette';
import { belowLaptop, medium, narrow, variants } from './responsive';

/**
 * Read once, when the module loads. It decides the ground of popup layers, the side margins of
 * `popUpModal` below laptop size (3% or 20% in the browser, 0 on phones) and the space under
 * `scrollStyle`.
 */
const isWeb = Platform.OS === 'web';

/**
 * `as const` keeps the literal type 'row' here and in the fragments below. As a plain string, it
 * would not be accepted as a `flexDirection` by `StyleSheet.create`.
 */
const row = { flexDirection: 'row' } as const;
/**
 * As a variant this changes the direction only. `welcomeSec` is a wrapping row, so in narrow
 * windows it becomes a column that still has `flexWrap: 'wrap'` from its base.
 */
const column = { flexDirection: 'column' } as const;
/**
 * React Native keeps a row on one line unless told to wrap. With wrapping, three children of
 * 33.33% fill a line, and a child of 100% gets a line to itself.
 */
const wrappingRow = { flexDirection: 'row', flexWrap: 'wrap' } as const;
/**
 * Takes the element out of the layout, so that it leaves no gap, and the other column can have the
 * whole width.
 */
const hidden = { display: 'none' } as const;
/**
 * Centres along both axes, so it works for rows and columns alike. Entries that need only one axis
 * set that property themselves, as `pickerHead` does.
 */
const centred = { alignItems: 'center', justifyContent: 'center' } as const;
/**
 * Puts each welcome column on its own line when laid over its base. The base's `flex` of 2.5 or 2
 * remains and implies a basis of 0, with which both columns would fit on one line; the basis of
 * 100% overrides that and forces the wrap. `maxWidth` keeps `W(100)` from exceeding the parent.
 */
const windowWide = { width: W(100), maxWidth: '100%', flexBasis: '100%' } as const;
/**
 * The margin applies to both sides, so `inset(20)` leaves 60% of the parent's width and
 * `inset(30)` leaves 40%. The return type is needed for the template to count as a percentage
 * rather than as any string.
 */
const inset = (percent: number): ViewStyle => ({ marginHorizontal: `${percent}%` });
/**
 * Unlike `inset`, this keeps the space inside the element, so its background still reaches the
 * edges. A popup layer with `padded(25)` covers the full width while its content gets the middle
 * 50%.
 */
const padded = (percent: number): ViewStyle => ({ paddingHorizontal: `${percent}%` });

/**
 * Spread this before any property that should differ, because the later one wins:
 * `sliderClientCommentViewText` ends up with size 20 instead of 16 that way.
 */
const text = { color: palette.text, fontSize: fontSizes.body } as const;
const centredText = { ...text, textAlign: 'center' } as const;
/**
 * Leaves the padding to the entries, 22 in `modalContent` and 30 in `vadBankModalContent`.
 */
const box = {
  backgroundColor: palette.white,
  borderColor: palette.popupBorder,
  borderRadius: 4,
} as const;

/**
 * Only part of this is replaced in smaller windows: the padding of 40 becomes 20 in narrow ones
 * and 30 at XXHDPI, while the dark background stays.
 */
const band = { ...wrappingRow, padding: 40, backgroundColor: palette.darkBlue } as const;
/**
 * Used for the base and for the medium variants, so a new height here reaches both. Changing the
 * base entry alone would have no effect at medium sizes.
 */
const globeImage = { height: 482 };
const shadowImage = { height: 98 };
/**
 * `flex: 1` stretches the slide over its parent's free space; without it there would be no spare
 * height to centre the content in.
 */
const slide = { flex: 1, ...centred } as const;

/**
 * Centres its content vertically, since the default direction is a column; the width comes from
 * the `padded` value that each entry adds. On phones the layer itself darkens the screen, at about
 * 75% opacity.
 */
const popupLayer = {
  width: '100%',
  height: '100%',
  justifyContent: 'center',
  backgroundColor: isWeb ? 'transparent' : palette.popupGround,
} as const;

/**
 * The height includes the border, which leaves 48 points for the content. `header2` sets the
 * border width to 0 after the spread, so the colour and the radius remain but no line is drawn.
 */
const pickerHead = {
  ...row,
  height: 50,
  alignItems: 'center',
  borderWidth: 1,
  borderColor: palette.optionBorder,
  borderRadius: 5,
} as const;
/**
 * A minimum height instead of a fixed one lets a long option grow to several lines. Only the
 * bottom rule is drawn here; the lines at the sides belong to `optionStyle`.
 */
const option = {
  ...row,
  alignItems: 'center',
  minHeight: 44,
  borderBottomWidth: 1,
  borderBottomColor: palette.optionBorder,
} as const;
/**
 * The parameter's type rejects strings that aren't percentages. `width_ninty_five_LDPI` calls this
 * again because its entry replaces the generated one completely: with the grey colour alone, it
 * would lose the width, size and margin.
 */
const chosen = (width: `${number}%`) => ({ ...text, width, marginTop: 4 }) as const;

/**
 * For popup frames, the pickers of forms, and the sections of the welcome pages. Kept complete,
 * though views use only `firstPageStyles`.
 */
export const sharedPageStyles = StyleSheet.create({
  ...firstPageStyles,
  // Popup frames
  popUpModal: inset(20),
  ...variants('popUpModal', narrow, inset(isWeb ? 3 : 0)),
  ...variants('popUpModal', medium, inset(isWeb ? 20 : 0)),
  modalContent: { ...box, ...centred, padding: 22 },
  popUpCloseBtnView: { ...row, width: '100%', justifyContent: 'flex-end' },
  popUpCloseBtnStyle: { color: '#cccccc', fontSize: 25, fontWeight: 'bold' },
  popUpGap: { height: 20 },

  // Choosing how to log in to a bank
  popUpImageView: { width: '100%', height: '10%' },
  popUpLogoStyle: { width: '100%', height: '100%' },
  popUpFirstText: { marginTop: 20 },
  popUpButtonView: { width: '100%', marginTop: 20 },
  popUpSecondText: { marginTop: 20 },
  popUpWhiteButtonView: { width: '100%', marginTop: 12 },
  popUpLastText: { marginTop: 12 },
  popUpLastSecView: { ...row, width: '100%', marginTop: 20 },
  popUpLastSecViewLeft: { width: '18%' },
  ...variants('popUpLastSecViewLeft', narrow, { width: '0%' }),
  popUpLastSecViewRight: { width: '82%' },
  ...variants('popUpLastSecViewRight', narrow, { width: '100%' }),
  popUpLastSecViewText: { marginBottom: 8 },

  // The steps of a bank login
  paddingHorizontal: { ...popupLayer, ...padded(25) },
  paddingHorizontalViewRes: { ...popupLayer, ...padded(3) },
  ...variants('paddingHorizontalViewRes', medium, padded(20)),
  paddingHorizontalViewRes_LAPTOP: padded(29),
  vadBankModalContent: { ...box, padding: 30 },
  vadBankModalContentBtnSec: inset(30),
  ...variants('vadBankModalContentBtnSec', [...narrow, 'XXHDPI'], inset(10)),
  vadBankModalContentBtnSec_XXXHDPI: inset(15),

  // Pickers: the closed head, then the open list
  ...variants('mainWidth', narrow, { height: H(9) }),
  mainWidth_LAPTOP: { height: H(7) },
  header: pickerHead,
  header2: { ...pickerHead, borderWidth: 0 },
  ...variants('header_image_view', ['LDPI', 'MDPI', 'XHDPI', ...medium, 'LAPTOP'], {
    ...centred,
    width: 44,
  }),
  ...variants('header_image', [...narrow, 'XXHDPI', 'LAPTOP'], { width: 24, height: 24 }),
  pickkerText: { height: 90, justifyContent: 'center' },
  ...variants('width_eighty_five', belowLaptop, chosen('85%')),
  width_eighty_five: {},
  ...variants('width_ninty_five', belowLaptop, chosen('95%')),
  width_ninty_five: {},
  width_ninty_five_LDPI: { ...chosen('95%'), color: palette.secondaryText },
  border_bottom_zero: { height: H(10), paddingBottom: 18, borderBottomWidth: 0 },
  arrow: { marginRight: 12 },
  ...variants('arrow', ['LDPI', 'MDPI', 'HDPI'], { marginRight: 16 }),
  ...variants('arrow', [...medium, 'LAPTOP'], { marginRight: 14 }),
  hiddenTextView: hidden,
  customPickerStyle: { width: '100%' },
  ...variants('customPickerStyle', narrow, { width: W(90) }),
  ...variants('customPickerStyle', medium, { width: W(60) }),
  customPickerStyle_LAPTOP: { width: W(30) },
  menu_option_list: { width: '100%' },
  ...variants('menu_option_list', ['XHDPI', ...medium, 'LAPTOP'], { minWidth: 280 }),
  scrollStyle: {
    maxHeight: 180,
    marginBottom: isWeb ? 50 : 80,
    borderColor: palette.fieldBorder,
    borderRadius: 4,
  },
  optionStyle: {
    padding: 0,
    borderLeftWidth: 1,
    borderRightWidth: 1,
    borderColor: palette.fieldBorder,
  },
  main_width: padded(2),
  menu_option: option,
  menu_option_normal: { ...option, backgroundColor: palette.field },
  stateDropdown: { width: '100%' },
  currentAddressState: { width: '100%' },
  ...variants('currentAddressState', ['LDPI', 'MDPI'], { marginTop: 12 }),
  currentAddressState_LAPTOP: { width: '48%' },

  // The welcome layout: two columns, only the right one in narrow windows
  welcomeSec: { ...wrappingRow, width: W(100), maxWidth: '100%' },
  ...variants('welcomeSec', narrow, column),
  welcomeDivLeft: { ...column, flex: 2.5, width: W(70) },
  ...variants('welcomeDivLeft', narrow, hidden),
  ...variants('welcomeDivLeft', medium, windowWide),
  welcomeDivRight: { ...column, flex: 2, width: W(30) },
  ...variants('welcomeDivRight', belowLaptop, windowWide),
  welcomeHeader: { ...row, justifyContent: 'space-between', padding: 20 },
  ...variants('welcomeHeader', narrow, { padding: 12 }),
  welcomeHeaderLeft: { flex: 1 },
  headerImage: { width: 160, height: 40 },
  subHeadHomePage: { ...text, fontWeight: '300' },
  subHeadHomePage_LAPTOP: { marginRight: '10%' },
  backToLoginButton: { width: W(90) },
  backToLoginButton_XXHDPI: { width: W(20) },
  backToLoginButton_XXXHDPI: { width: W(13) },
  backToLoginButton_LAPTOP: { width: 170 },

  // Landing sections
  rightFitSec: band,
  ...variants('rightFitSec', narrow, { ...column, padding: 20 }),
  rightFitSec_XXHDPI: { padding: 30 },
  rightFitSecNext: band,
  ...variants('rightFitSecNext', narrow, { ...column, padding: 20 }),
  rightFitSecNext_XXHDPI: { padding: 30 },
  rightFitHead: {
    width: '100%',
    color: palette.white,
    fontSize: fontSizes.welcome,
    textAlign: 'center',
  },
  rightFitSubSec: { width: '33.33%', padding: 12 },
  ...variants('rightFitSubSec', narrow, { width: '100%' }),
  rightFitSubSecText: {
    color: palette.white,
    fontSize: fontSizes.title,
    fontWeight: 'bold',
    lineHeight: 33,
  },
  rightFitSubSecText_XXHDPI: { fontSize: fontSizes.subtitle },
  rightFitIcons: { height: 60 },
  listSec: { ...wrappingRow, paddingVertical: 20 },
  iconSec: { ...centred, padding: 12 },
  ...variants('iconSec', narrow, { padding: 6 }),
  iconStyle: { marginHorizontal: 8 },
  imgStyle: { width: 25, height: 25 },
  globeImage,
  ...variants('globeImage', medium, globeImage),
  shadowImage,
  ...variants('shadowImage', medium, shadowImage),
  clickHere: { color: palette.orange, fontSize: fontSizes.body, fontWeight: '300' },

  countrySelectionSec: { ...row, alignItems: 'flex-start', gap: 20 },
  ...variants('countrySelectionSec', narrow, { ...column, alignItems: 'stretch', gap: 12 }),
  countrySelectionSecPickerView: { width: '60%' },
  ...variants('countrySelectionSecPickerView', narrow, { width: '100%' }),
  countrySelectionSecPickerView_XXHDPI: { width: '55%' },
  countrySelectionSecPicker: { height: 50, borderWidth: 1, borderColor: palette.secondaryText },
  ...variants('countrySelectionSecPicker', narrow, { width: '100%' }),
  countrySelectionSecButtonView: { width: '30%' },
  ...variants('countrySelectionSecButtonView', narrow, { width: '100%' }),
  countrySelectionSecButton: {
    ...centred,
    height: 50,
    borderWidth: 1,
    borderColor: palette.darkBlue,
    borderRadius: 30,
  },
  ...variants('countrySelectionSecButton', narrow, { width: '100%' }),
  coutrySelectionError: { color: palette.error, fontSize: fontSizes.note },

  // The testimonials
  sliderHead: { color: palette.text, fontSize: fontSizes.welcome, textAlign: 'center' },
  ...variants('sliderHead', narrow, { paddingHorizontal: 12 }),
  ...variants('sliderHead', [...medium, 'LAPTOP'], { paddingHorizontal: 40 }),
  wrapper: { height: H(60), backgroundColor: palette.field },
  slide1: slide,
  slide2: slide,
  slide3: slide,
  sliderMainView: {},
  sliderClientSecView: { ...centred, width: '100%' },
  sliderClientNameView: { width: '40%' },
  ...variants('sliderClientNameView', narrow, { width: '100%' }),
  sliderClientCountryView: { width: '40%' },
  ...variants('sliderClientCountryView', narrow, { width: '100%' }),
  sliderClientRateView: { ...row, justifyContent: 'center' },
  sliderClientRateInnerView: { ...row, width: '20%' },
  ...variants('sliderClientRateInnerView', narrow, { width: '50%' }),
  sliderClientRateSingleView: { width: '20%' },
  sliderClientCommentView: { paddingHorizontal: 20 },
  sliderClientCommentViewText: { ...centredText, fontSize: fontSizes.title },
});
