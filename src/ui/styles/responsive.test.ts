/*
 * Checks which properties remain once a base style and its size variant are combined, using the
 * app's real style sheets. `responsive` returns an array, so results pass through
 * `StyleSheet.flatten`, where later entries win property by property. The sticky styles are
 * imported with their `.web` suffix, so the browser's version is tested whatever platform the
 * tests run for.
 */
import { StyleSheet, type TextStyle } from 'react-native';
import type { Measure } from '#/core/measure';
import { commonStyles } from './commonStyles';
import { MessagePopupStyles } from './MessagePopupStyles';
import { pageTitleStyles } from './pageTitleStyles';
import { PopupLayoutStyles } from './PopupLayoutStyles';
import { responsive } from './responsive';
import { stickyFooterStyle, stickyHeaderStyle } from './stickyStyles.web';

test.each<[Measure, object]>([
  ['HDPI', { marginHorizontal: '3.5%', fontSize: 25 }],
  ['XHDPI', { marginHorizontal: '16%', fontSize: 25 }],
  ['LAPTOP', { marginHorizontal: '15%', fontSize: 25 }],
  ['', { marginHorizontal: '15%', fontSize: 25 }],
])('at "%s" a style is combined with its variant', (measure, style) => {
  const title = responsive(pageTitleStyles, 'content_style', measure);
  expect(StyleSheet.flatten(title)).toMatchObject(style);
});

test('a style without a base adds nothing at sizes that it has no variant for', () => {
  const text = (measure: Measure) =>
    StyleSheet.flatten<TextStyle>([
      commonStyles.textStyle,
      responsive(MessagePopupStyles, 'textStyle', measure),
    ]);
  expect(text('XXXHDPI')).toEqual({ fontSize: 16, color: '#4a4a4a', textAlign: 'center' });
  // Without a variant for this size the second entry is undefined, which flattening skips, so no
  // `textAlign` appears.
  expect(text('LAPTOP')).toEqual({ fontSize: 16, color: '#4a4a4a' });
});

test.each<[Measure | undefined, number]>([
  ['LDPI', 280],
  ['MDPI', 350],
  ['HDPI', 400],
  ['XHDPI', 500],
  ['XXHDPI', 500],
  ['LAPTOP', 500],
  [undefined, 500],
])('at "%s" the card of a short message is %i wide', (measure, width) => {
  // The order matters: where both styles set a width, `popup_change_width` wins because it comes
  // last.
  const card = [
    responsive(PopupLayoutStyles, 'popup_width_height', measure),
    responsive(PopupLayoutStyles, 'popup_change_width', measure),
  ];
  expect(StyleSheet.flatten(card).width).toBe(width);
});

test.each([
  ['Apple Computer, Inc.', '-webkit-sticky'],
  ['Google Inc.', 'sticky'],
])('in a browser by %s the position of headers and footers is "%s"', (vendor, position) => {
  // `configurable` lets the second row define `navigator` again; otherwise that call would throw.
  Object.defineProperty(globalThis, 'navigator', { value: { vendor }, configurable: true });
  const both = { position, width: '100%', zIndex: 999999999 };
  expect(stickyHeaderStyle()).toEqual({ ...both, top: '0px' });
  expect(stickyFooterStyle()).toEqual({ ...both, bottom: '0px' });
});
