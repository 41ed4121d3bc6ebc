/*
 * Holds the text, heading, button and image styles that other views and sheets can share. Small
 * fragments set what a family has in common, and each entry spreads one or more of them before
 * adding its own values. Later keys win within an entry, so overrides have to follow the spreads.
 * `RecipientListStyles` reuses the two larger arrows.
 */
import { StyleSheet } from 'react-native';
import { H, singleLine, W } from './lengths';
import { fontSizes, palette } from './palette';
import { medium, variants } from './responsive';

const text = { fontSize: fontSizes.body, color: palette.text } as const;
/**
 * Sets no font size, so each entry has to bring one; the users here range from `note` to `body`.
 */
const secondary = { color: palette.secondaryText, fontWeight: 'normal' } as const;
/**
 * `singleLine` is `'1'` in the browser but undefined on phones, where the platform then chooses
 * the line height.
 */
const grayText = { ...secondary, fontSize: fontSizes.body, lineHeight: singleLine } as const;
/**
 * `h3Style_mobile` uses this without a line height. On phones `h3Style` comes to the same, as its
 * `singleLine` is undefined there.
 */
const heading = { ...text, fontWeight: 'bold', fontFamily: 'Mulish' } as const;
const orangeHeading = { color: palette.orange, fontWeight: 'bold' } as const;

const button = { fontSize: fontSizes.body, textAlign: 'center' } as const;
/**
 * Gives border and text one colour. `orangeButton` also fills its background with that colour, so
 * its white `color` must come after this spread; placed before it, the text would be orange on
 * orange.
 */
const outlined = (color: string) => ({ borderWidth: 1, borderColor: color, color }) as const;
/**
 * Leaves out the size: accept and reject add `note`, while the success style adds `body` and a
 * height.
 */
const answer = { textAlign: 'center', letterSpacing: 0.1, borderRadius: 5 } as const;

/**
 * `W(100)` is `100vw` in the browser, which can include the scroll bar, and on phones a number
 * fixed when the sheet is created. `maxWidth` keeps both within the parent; a row created at 400
 * points shrinks in a narrower parent but doesn't grow past 400.
 */
const row = { flexDirection: 'row', width: W(100), maxWidth: '100%' } as const;
/**
 * Stays 98 high at the medium sizes too, whereas `globeImage` shrinks there from 484 to 292.
 */
const shadowImage = { height: 98 };

// A chevron is a square with only two sides drawn, rotated by 45°.
const chevron = (size: number, borderColor: string) =>
  ({ width: size, height: size, alignSelf: 'center', borderColor }) as const;
/**
 * Turned clockwise by 45°, the corner between these two sides points down. A square of 10 then
 * looks about 14 wide and 7 high, though its layout box stays 10 by 10.
 */
const rightAndBottom = { borderRightWidth: 1, borderBottomWidth: 1 };
/**
 * The opposite corner, which the same turn points up.
 */
const leftAndTop = { borderLeftWidth: 1, borderTopWidth: 1 };
/**
 * Both directions share this rotation; only the choice of drawn sides tells them apart.
 */
const turned = { transform: [{ rotate: '45deg' }] };

/**
 * `rejectButtonStyle` also exists in `RecipientListStyles`, where it sets width and margin; here
 * it sets colours and type.
 */
export const commonStyles = StyleSheet.create({
  textStyle: text,
  textStylePopup: { ...text, marginLeft: 20 },
  textStylePopupRemitence: text,
  textStylePopupRemitenceHeader: {
    color: palette.white,
    fontSize: fontSizes.subtitle,
    fontWeight: 'bold',
  },
  informartionTextStyle: { ...secondary, fontSize: fontSizes.information },
  popUpinformartionTextStyle: { ...secondary, fontSize: fontSizes.note, marginBottom: '3%' },
  grayTextStyle: grayText,
  swiper_grayTextStyle: { ...grayText, marginBottom: H(1) },
  noteTextStyle: { color: palette.text, fontSize: fontSizes.note, letterSpacing: 0.1 },
  linkTextColor: { color: palette.orange, fontSize: fontSizes.body },

  h2Style: { color: palette.text, fontSize: fontSizes.welcome, fontWeight: '300' },
  h2StyleOrange: { ...orangeHeading, fontSize: fontSizes.landing },
  h2SecHeadStyleOrange: {
    color: palette.orange,
    fontSize: fontSizes.heading,
    fontWeight: 'normal',
    borderBottomWidth: 1,
    borderBottomColor: palette.orange,
  },
  h2SecCaptionStyle: {
    color: palette.secondaryText,
    fontSize: fontSizes.note,
    fontStyle: 'italic',
  },
  h2SubSecStyle: { ...orangeHeading, fontSize: fontSizes.heading },
  h3Style: { ...heading, lineHeight: singleLine },
  h3Style_mobile: heading,
  h3_swiper: { ...heading, lineHeight: singleLine, marginBottom: H(1) },
  h4Style: { color: palette.text, fontSize: fontSizes.information, fontWeight: 'bold' },
  popUph2SubSecStyle: { ...orangeHeading, fontSize: fontSizes.title, marginBottom: '4%' },
  popUph3SubSecStyle: { ...orangeHeading, fontSize: fontSizes.subtitle, fontFamily: 'Mulish' },

  transparentButton: {
    ...outlined(palette.darkBlue),
    fontSize: fontSizes.body,
    fontWeight: '500',
    borderRadius: 30,
  },
  purpleButton: {
    ...button,
    color: palette.white,
    fontWeight: '400',
    backgroundColor: palette.darkBlue,
    borderWidth: 1,
    borderColor: 'transparent',
    borderRadius: 25,
  },
  purpleButtonTranparent: {
    ...button,
    ...outlined(palette.darkBlue),
    fontWeight: '500',
    borderRadius: 25,
  },
  orangeButton: {
    ...button,
    ...outlined(palette.orange),
    color: palette.white,
    fontWeight: 'bold',
    backgroundColor: palette.orange,
    borderRadius: 4,
  },
  orangeButtonTransparent: {
    ...button,
    ...outlined(palette.orange),
    fontWeight: '500',
    borderRadius: 4,
  },
  grayButtonStyle: {
    ...button,
    color: palette.text,
    backgroundColor: palette.greyButton,
    borderRadius: 25,
  },
  acceptButtonStyle: {
    ...answer,
    color: palette.success,
    fontSize: fontSizes.note,
    backgroundColor: palette.acceptButton,
  },
  successButtonStyle: {
    ...answer,
    color: palette.success,
    fontSize: fontSizes.body,
    height: H(8),
  },
  rejectButtonStyle: {
    ...answer,
    color: palette.rejectText,
    fontSize: fontSizes.note,
    backgroundColor: palette.rejectButton,
  },

  globeImage: { height: 484 },
  ...variants('globeImage', medium, { height: 292 }),
  shadowImage,
  ...variants('shadowImage', medium, shadowImage),
  profileImage: { width: W(100), height: H(20) },
  rateImage: { height: 15 },
  outerDiv: { ...row, paddingHorizontal: W(5) },
  innerLeftDiv: { flexDirection: 'column', width: W(50), paddingHorizontal: W(5) },

  arrow_key_down: { ...chevron(10, palette.text), ...rightAndBottom, ...turned },
  arrow_key_up: { ...chevron(10, palette.text), ...leftAndTop, ...turned },
  arrow_key_downMob: { ...chevron(8, 'black'), ...rightAndBottom, ...turned },
  arrow_key_upMob: { ...chevron(8, 'black'), ...leftAndTop, ...turned },
});
