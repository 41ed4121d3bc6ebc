import { layoutOf } from './headerRules';
import { helpItems, profileItems } from './menuItems';

test.each([
  [767, 'mobile'],
  [768, 'tablet'],
  [991, 'tablet'],
  [992, 'desktop'],
])('a header %i points wide is laid out for %s', (width, layout) => {
  expect(layoutOf(width)).toBe(layout);
});

test('nothing is marked on a page that the header does not name', () => {
  const items = [...helpItems(''), ...profileItems('', 'BUSINESS')];
  expect(items.some(({ isSelected }) => isSelected)).toBe(false);
});
