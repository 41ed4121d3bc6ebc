/*
 * Checks the header's width limits from both sides, and that menu rows are unselected on other
 * pages.
 */
import { layoutOf } from './headerRules';
import { helpItems, profileItems } from './menuItems';

test.each([
  [767, 'mobile'],
  [768, 'tablet'],
  [991, 'tablet'],
  [992, 'desktop'],
])('a header %i points wide has the %s layout', (width, layout) => {
  expect(layoutOf(width)).toBe(layout);
});

test('no menu item is selected on a page that is not in the menu', () => {
  // The account type adds the document upload row to the check.
  const items = [...helpItems(''), ...profileItems('', 'BUSINESS')];
  expect(items.some(({ isSelected }) => isSelected)).toBe(false);
});
