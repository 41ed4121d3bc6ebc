/** The app's colours, by their role. */
export const palette = {
  darkBlue: '#182340',
  /** The phone's status bar and page headers. */
  header: '#1e2546',
  /** The accent: links, orange buttons, the selected entry. */
  orange: '#e77817',
  /** The news for who has just signed in. */
  news: '#FF8C00',
  text: '#4a4a4a',
  secondaryText: '#9b9b9b',
  /** Small text that still has to be read with ease. */
  noteText: '#6d6d6d',
  disabledText: '#dcdcdc',
  white: '#ffffff',
  /** The ground of figures that belong together. */
  shade: '#f7f6f6',
  error: 'red',
  success: '#417505',
  /** Fill of inputs, pickers and drop-down lists, and their border. */
  field: '#fcfcfc',
  fieldBorder: '#d4d4d4',
  /** Border of drop-down heads and the rule between option rows. */
  optionBorder: '#d3d3d3',
  searchBorder: '#DCDCDC',
  hoveredOption: '#007fff',
  menuShadow: '#b1b1b1',
  popupShadow: 'grey',
  popupBorder: 'rgba(0, 0, 0, 0.1)',
  /** What darkens the screen behind a popup. */
  popupGround: '#000000BF',
  /** Around what has the keyboard. */
  focusRing: '#2b57a7',
  greyButton: '#e4e6e8',
  acceptButton: '#e6e2d1',
  rejectButton: '#f8e3e5',
  rejectText: '#d0021b',
} as const;

/** The sizes of the app's texts. */
export const fontSizes = {
  /** Notes, captions, and the errors under fields. */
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

/** Has the browser's focus ring stand within a control, where it would be cut off around it. */
export const innerRing = { outlineOffset: -2 } as const;

/** How much a phone's text size can enlarge a text whose place cannot grow with it. */
export const LARGEST_SCALE = 1.3;
