/*
 * Checks where a list lands beside its field, using plain rectangles without rendering; the
 * expected sizes leave 8 free at the window's edge.
 */
import { placeList } from './listPlacement';

const window = { x: 0, y: 0, width: 390, height: 800 };
const list = { width: 300, height: 250 };

it.each([
  ['on the preferred side', 400, 'top', { side: 'top', maxHeight: 392, bottom: 400 }],
  ['on the preferred side', 400, 'bottom', { side: 'bottom', maxHeight: 342, top: 450 }],
  ['below if there is no room above', 100, 'top', { side: 'bottom', top: 150 }],
  ['above if there is no room below', 700, 'bottom', { side: 'top', bottom: 100 }],
] as const)('places a list %s (field at %i, preferred side: %s)', (_case, y, preferred, place) => {
  const field = { x: 20, y, width: 300, height: 50 };
  expect(placeList(window, field, list, preferred)).toMatchObject({ left: 20, ...place });
});

it('keeps a list clear of the status bar and the keyboard', () => {
  const field = { x: 20, y: 400, width: 300, height: 50 };
  // Above, 400 - 47 - 8 leaves 345; below, 350 - 330 - 8 leaves 12.
  const place = placeList(window, field, list, 'bottom', { top: 47, bottom: 330 });
  expect(place).toMatchObject({ side: 'top', bottom: 400, maxHeight: 345 });
});

it('moves a list that fills its side to the side with more room', () => {
  const field = { x: 20, y: 680, width: 300, height: 50 };
  const { maxHeight } = placeList(window, field, { width: 300, height: 46 }, 'bottom');
  // The room below is 800 - 680 - 50 - 8 = 62. A list of exactly 62 isn't under 61, so it counts
  // as cut off and goes above.
  expect(placeList(window, field, { width: 300, height: maxHeight }, 'bottom').side).toBe('top');
});

it('keeps a list within the window', () => {
  const small = { ...window, height: 300 };
  const field = { x: 250, y: 100, width: 120, height: 50 };
  // Neither side holds 250: 92 above, 142 below.
  const { left, maxHeight } = placeList(small, field, list, 'top');
  expect(left).toBe(82);
  expect(maxHeight).toBe(142);
});
