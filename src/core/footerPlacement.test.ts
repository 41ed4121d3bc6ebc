/*
 * Checks where the footer goes for a page 500 high, at the exact window heights where pinning
 * starts.
 */
import { Dimensions } from 'react-native';
import { compareHeightTorenderFooter } from './footerPlacement';

// At width 390 the footer is 90 high: 591 > 500 + 90 pins it at 591 - 90 = 501, while 590 is not
// enough.
test.each([
  [1000, 800, { position: 'absolute', width: '100%', top: 750 }],
  [1000, 550, { marginTop: '4%' }],
  [390, 591, { position: 'absolute', width: '100%', top: 501 }],
  [390, 590, { marginTop: '4%' }],
])(
  'the footer of a page 500 high in a window of %d by %d has the style %j',
  (width, height, expected) => {
    jest.spyOn(Dimensions, 'get').mockReturnValue({ width, height, scale: 1, fontScale: 1 });
    expect(compareHeightTorenderFooter(500)).toEqual(expected);
  },
);
