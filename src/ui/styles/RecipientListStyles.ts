/*
 * Builds the style sheet of a recipient list: the tools above it, its drop-downs and row menus,
 * and a table whose first column can stay fixed. The constants below are fragments that are spread
 * into many entries, so a change to one reaches every entry built on it. Base keys hold the
 * general style and suffixed keys the changes for one window size, written singly or through
 * `variants`. Entries that yield the same key don't merge: the later one wins. The two arrow
 * styles come from `commonStyles`, so they change with that sheet.
 */
import { Platform, StyleSheet } from 'react-native';
import { commonStyles } from './commonStyles';
import { H, W } from './lengths';
import { fontSizes, palette } from './palette';
import { belowLaptop, medium, narrow, variants } from './responsive';

/**
 * Used only for the font size of the drop-down label.
 */
const isWeb = Platform.OS === 'web';
/**
 * The search field is slightly narrower on iOS at the four smallest sizes, for instance 60% of the
 * window instead of 62% at `LDPI`.
 */
const isIos = Platform.OS === 'ios';
/**
 * `isPad` is declared only for the iOS form of `Platform`, so the comparison has to come first.
 * Android tablets count as false and keep the menu width of `W(60)` at `LAPTOP`, where an iPad
 * gets `'auto'`.
 */
const isTablet = Platform.OS === 'ios' && Platform.isPad;

/**
 * Not the same as the sheet's `row` entry, which adds a height of 75; `rowCommon` is this fragment
 * unchanged.
 */
const row = { flexDirection: 'row', alignItems: 'center' } as const;
const column = { flexDirection: 'column' } as const;
/**
 * Centres on both axes, so it works the same in a row or a column.
 */
const centred = { alignItems: 'center', justifyContent: 'center' } as const;
/**
 * Switches between the list picker and the list buttons. The buttons are hidden for `onPhones`,
 * the picker for `XXXHDPI` and `LAPTOP`. The two lists must not overlap: a size in both would show
 * neither control, and a size in neither would show both.
 */
const hidden = { display: 'none' } as const;
/**
 * `as const` keeps the size names as literals instead of widening them to `string`.
 */
const onSmallPhones = ['LDPI', 'MDPI'] as const;
/**
 * The sizes at which the list buttons give way to the picker and the add button fills its row.
 * `XXHDPI` is included here, but not where a style uses `narrow` alone, such as the fixed column.
 */
const onPhones = [...narrow, 'XXHDPI'] as const;
/**
 * Local to this sheet, where it gives `webWidth` a minimum of 700; `formStyles.ts` takes a `wide`
 * from `./responsive` instead.
 */
const wide = [...medium, 'LAPTOP'] as const;

/**
 * The start of a chain: `cell` adds side padding and `headCell` adds bold type. The sheet's own
 * `text` entry is `cell`, so it has the padding of 8, while `menuOptionsText` is this fragment
 * without it.
 */
const text = { color: palette.text, fontSize: fontSizes.body } as const;
const cell = { ...text, paddingHorizontal: 8 } as const;
/**
 * Keeps the padding of `cell`, so that headings start at the same inset as the values below them.
 */
const headCell = { ...cell, fontWeight: 'bold' } as const;
const table = { width: '100%', backgroundColor: palette.white } as const;
/**
 * Shared by the header of the whole table and those of its two parts. Each of the three has its
 * own `_LAPTOP` entry of 60; change them together, or the headers of the fixed and the scrolling
 * part will differ in height. As a minimum, 50 still lets a longer heading grow.
 */
const head = { ...row, minHeight: 50, backgroundColor: palette.field } as const;
/**
 * All of the parent's width, unlike `W(100)`, which is all of the window's and ignores the padding
 * around the element.
 */
const fullWidth = { width: '100%' } as const;

// In narrow windows, the first column stays in view while the others scroll beneath it.
const fixedColumn = { position: 'absolute', left: 0, zIndex: 999999999999999 } as const;
/**
 * Replaces `fixedColumn` once the table is scrolled sideways, adding a background and a shadow
 * that set the column off from the cells passing beneath. It must keep the same position, or the
 * column would jump when scrolling starts. iOS draws the `shadow` values, Android uses
 * `elevation`.
 */
const fixedColumnScrolled = {
  ...fixedColumn,
  backgroundColor: palette.field,
  shadowColor: palette.text,
  shadowRadius: 6,
  shadowOpacity: 0.3,
  elevation: 6,
} as const;

/**
 * Needs no `as const`: a colour may be any string and a font size any number, so the widened types
 * still fit.
 */
const dropdownText = { color: '#333333', fontSize: isWeb ? fontSizes.body : fontSizes.information };
/**
 * Normal and hovered options share this padding, so an option keeps its inset under the pointer.
 * It sets no text style; the normal options add `text` themselves.
 */
const option = { ...row, padding: 10 } as const;
/**
 * A radius of half the side makes a circle: 25 for 50. Change the three numbers together.
 */
const avatar = { ...centred, width: 50, height: 50, borderRadius: 25 } as const;
/**
 * Half the height as radius gives fully round ends at any width, so entries can set `minWidth` or
 * fill the row without changing the shape.
 */
const listButton = { ...centred, height: 50, borderRadius: 25 } as const;

/** For a list of recipients and the menus of its rows. Kept complete, though no view uses them. */
export const RecipientListStyles = StyleSheet.create({
  // The tools above the list
  stleButtons: { ...row, justifyContent: 'space-between' },
  ...variants('stleButtons', narrow, { ...column, alignItems: 'stretch' }),
  ...variants('stleButtons', medium, { justifyContent: 'space-between' }),
  inputFieldGap: { width: W(29) },
  inputFieldGap_MDPI: { width: 0 },
  ...variants('inputFieldGap', medium, { width: W(15) }),
  inputFieldGap_LAPTOP: { width: W(28) },
  searchAddView: row,
  ...variants('searchAddView', onSmallPhones, { marginVertical: 15 }),
  textFieldStyle: {
    width: W(33),
    height: 50,
    borderWidth: 2,
    borderColor: palette.searchBorder,
    borderRadius: 70,
  },
  textFieldStyle_LDPI: { width: W(isIos ? 60 : 62) },
  textFieldStyle_MDPI: { width: W(isIos ? 62 : 67) },
  ...variants('textFieldStyle', ['HDPI', 'XHDPI'], { width: W(isIos ? 58 : 60) }),
  ...variants('textFieldStyle', medium, { width: W(36) }),
  placeholder: { fontSize: 15 },
  placeholder_LAPTOP: { width: W(80) },
  searchIcon: { position: 'absolute', right: 16, fontSize: 20 },
  viewWhiteButton: fullWidth,
  whiteButtonStyle: { width: W(9) },
  ...variants('whiteButtonStyle', onSmallPhones, { width: W(25) }),
  whiteButtonStyle_HDPI: { width: W(20) },
  whiteButtonStyle_XHDPI: { width: W(23) },
  whiteButtonStyle_XXHDPI: { width: W(13) },
  whiteButtonStyle_XXXHDPI: { width: W(16) },
  addRecipientButtonStyle: listButton,
  ...variants('addRecipientButtonStyle', onPhones, fullWidth),
  addRecipientButtonStyle_LAPTOP: { minWidth: 170 },

  // Choosing a list: a picker in narrow windows, a row of buttons in wide ones
  recipientPicker: { height: 50 },
  ...variants('recipientPicker', onPhones, fullWidth),
  ...variants('recipientPicker', ['XXXHDPI', 'LAPTOP'], hidden),
  recipientButtonContainerSelected: { ...listButton, backgroundColor: '#1D1841' },
  ...variants('recipientButtonContainerSelected', onPhones, hidden),
  recipientButtonContainerUnSelected: {
    ...listButton,
    backgroundColor: palette.disabledText,
  },
  ...variants('recipientButtonContainerUnSelected', onPhones, hidden),
  BlueButtonStyle: { ...listButton, backgroundColor: palette.darkBlue },
  ...variants('BlueButtonStyle', onPhones, hidden),
  BlueButtonStyle_XXXHDPI: { minWidth: 140 },
  greyButtonStyle: { ...listButton, backgroundColor: palette.greyButton },
  ...variants('greyButtonStyle', onPhones, hidden),
  greyButtonStyle_XXXHDPI: { minWidth: 140 },

  // Accepting or rejecting a recipient's request
  AcceptButtonStyle: { width: W(7) },
  AcceptButtonStyle_LDPI: { width: W(27) },
  AcceptButtonStyle_MDPI: { width: W(26) },
  AcceptButtonStyle_HDPI: { width: W(22) },
  AcceptButtonStyle_XHDPI: { width: W(16) },
  AcceptButtonStyle_XXHDPI: { width: W(15) },
  AcceptButtonStyle_XXXHDPI: { width: W(13) },
  AcceptButtonStyle_LAPTOP: { width: W(8) },
  rejectButtonStyle: { width: W(7), marginLeft: W(3) },
  rejectButtonStyle_LDPI: { width: W(27) },
  rejectButtonStyle_MDPI: { width: W(25), marginLeft: W(1) },
  rejectButtonStyle_HDPI: { width: W(22), marginLeft: W(1) },
  rejectButtonStyle_XHDPI: { width: W(16), marginLeft: W(1) },
  rejectButtonStyle_XXHDPI: { width: W(15), marginLeft: W(1) },
  rejectButtonStyle_XXXHDPI: { width: W(13), marginLeft: W(1) },
  rejectButtonStyle_LAPTOP: { width: W(8), marginLeft: W(1) },
  acceptStyleButton: { borderRadius: 5 },
  acceptStyleButton_HDPI: { minHeight: 40 },
  rejectStyleButton: { borderRadius: 5 },
  rejectStyleButton_HDPI: { minHeight: 40 },
  btnText: { color: palette.orange, fontSize: fontSizes.body },

  // The relationship drop-down of a row, and the list's other drop-downs
  pickerRelCountry: { ...text, width: W(9.5), height: 50, borderWidth: 0 },
  pickerBoxWrapperCountry: {
    width: W(25),
    height: 50,
    backgroundColor: palette.field,
    borderBottomWidth: 1,
    borderBottomColor: palette.fieldBorder,
  },
  ...variants('pickerBoxWrapperCountry', onSmallPhones, { width: W(93) }),
  ...variants('pickerBoxWrapperCountry', ['HDPI', 'XHDPI'], { width: W(90), height: 40 }),
  pickerBoxWrapperCountry_XXHDPI: { width: W(30) },
  pickerBox: {
    ...text,
    width: W(25),
    backgroundColor: palette.field,
    borderColor: palette.fieldBorder,
  },
  ...variants('pickerBox', onSmallPhones, { width: W(93) }),
  pickerBox_HDPI: { width: W(80) },
  pickerBox_XHDPI: { width: W(90) },
  pickerBox_XXHDPI: { width: W(30) },
  headerDropDown: { ...row, height: 50, justifyContent: 'space-between' },
  dropdown_header_label: dropdownText,
  dropdown_arrow: { marginRight: 12 },
  dropdown_RelArrow: { marginRight: 4 },
  border_bottom_zero: { color: '#333333', fontSize: fontSizes.body, borderBottomWidth: 0 },
  inputDropdown: { fontSize: fontSizes.body },
  inputDropdownBene: { fontSize: fontSizes.information },
  menu_option_normal: { ...text, ...option },
  menu_option_normalBene: { ...text, ...option, fontSize: fontSizes.information },
  menu_option_hovered: { ...option, backgroundColor: palette.hoveredOption },
  arrow_key_down: commonStyles.arrow_key_down,
  arrow_key_up: commonStyles.arrow_key_up,

  // The row menus
  menuOptionStyle: {
    justifyContent: 'space-evenly',
    backgroundColor: palette.white,
    borderRadius: 5,
    shadowColor: palette.menuShadow,
    shadowRadius: 10,
    shadowOpacity: 1,
    elevation: 6,
  },
  menuOptionStyle_LAPTOP: { width: isTablet ? 'auto' : W(60) },
  anchor: { backgroundColor: 'transparent' },
  menuOptionsView: option,
  menuOptionsImage: { marginRight: W(0.5) },
  menuOptionsImage_MDPI: { marginRight: W(2) },
  menuOptionsText: text,

  // The page and its rows
  wrapper: { flex: 1 },
  setBottomWidth: { minHeight: 400 },
  setBottomWidth_XXHDPI: { minHeight: 800 },
  setBottomWidth_LAPTOP: { minHeight: 0 },
  scrollStyle: {},
  ...variants('scrollStyle', narrow, fullWidth),
  viewNoRecords: { ...centred, height: H(37) },
  viewNoRecords_LDPI: { height: H(95) },
  imageContainerForTable: avatar,
  imageContainerForListView: { ...avatar, marginLeft: 11 },
  contactProEdit: { ...column, ...fullWidth, alignItems: 'center' },
  ...variants('contactAddressEdit', narrow, fullWidth),
  ...variants('contactAddressEdit', medium, { width: '45%' }),
  paginationInFirstPage: { ...row, justifyContent: 'flex-end', marginTop: 20 },
  ...variants('paginationInFirstPage', belowLaptop, { justifyContent: 'center' }),

  // The table
  table,
  tableForRequestList: table,
  webWidth: fullWidth,
  ...variants('webWidth', ['XHDPI', ...wide], { minWidth: 700 }),
  container: { flex: 1 },
  ...variants('container', narrow, { overflow: 'hidden' }),
  secondContainer: { flex: 1 },
  ...variants('secondContainer', [...narrow, 'XXXHDPI'], fullWidth),
  secondContainerForSecondTable: { flex: 1 },
  ...variants('secondContainerForSecondTable', belowLaptop, fullWidth),
  scrollStyleSecondTable: fullWidth,
  ...variants('scrollStyleSecondTable', narrow, { marginLeft: 0 }),
  containerForFixed: { width: '25%' },
  ...variants('containerForFixed', narrow, fixedColumn),
  ...variants('containerForFixed', medium, { width: '30%' }),
  containerForFixedOnScroll: { width: '25%' },
  ...variants('containerForFixedOnScroll', narrow, fixedColumnScrolled),
  head,
  head_LAPTOP: { minHeight: 60 },
  headFixedForFirstList: head,
  ...variants('headFixedForFirstList', onSmallPhones, { paddingHorizontal: 4 }),
  headFixedForFirstList_LAPTOP: { minHeight: 60 },
  headFixedSecondList: head,
  headFixedSecondList_LAPTOP: { minHeight: 60 },
  row: { ...row, height: 75 },
  rowCommon: row,
  text: cell,
  textRow: cell,
  tableHead: headCell,
  tableHeadAccNo: headCell,
  tableText: cell,
});
