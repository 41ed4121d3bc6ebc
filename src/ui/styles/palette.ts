export const palette = {
  darkBlue: '#182340',
  /** The phone's status bar and page headers. */
  header: '#1e2546',
  /** The accent colour: links, orange buttons, the selected entry. */
  orange: '#e77817',
  /** The news shown after signing in. */
  news: '#FF8C00',
  text: '#4a4a4a',
  secondaryText: '#9b9b9b',
  /** Small text that must still be easy to read. */
  noteText: '#6d6d6d',
  disabledText: '#dcdcdc',
  white: '#ffffff',
  /** The background of notes and of figures that belong together. */
  shade: '#f7f6f6',
  error: 'red',
  success: '#417505',
  /** The background of inputs, pickers and drop-down lists, and their border. */
  field: '#fcfcfc',
  fieldBorder: '#d4d4d4',
  /** The border of drop-down heads, and the rule between options. */
  optionBorder: '#d3d3d3',
  searchBorder: '#DCDCDC',
  hoveredOption: '#007fff',
  menuShadow: '#b1b1b1',
  popupShadow: 'grey',
  popupBorder: 'rgba(0, 0, 0, 0.1)',
  /** Darkens the screen behind a popup. */
  popupGround: '#000000BF',
  focusRing: '#2b57a7',
  greyButton: '#e4e6e8',
  acceptButton: '#e6e2d1',
  rejectButton: '#f8e3e5',
  rejectText: '#d0021b',
} as const;

export const fontSizes = {
  /** Notes, captions and the errors under fields. */
  note: 12,
  information: 14,
  body: 16,
  subtitle: 18,
  title: 20,
  heading: 24,
  pageTitle: 25,
  welcome: 36,
  landing: 50,
} as const;

/** Moves the browser's focus ring inside a control, where it would be cut off outside. */
export const innerRing = { outlineOffset: -2 } as const;

/** The limit for the phone's text size setting, for text whose space can't grow. */
export const LARGEST_SCALE = 1.3;
