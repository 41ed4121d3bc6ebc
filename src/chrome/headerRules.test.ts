import { readAccountType } from '#/core/store/deviceStore';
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

test('business customers have a document upload center, in whichever spelling the store has them', () => {
  const labels = (stored?: string) =>
    profileItems('', readAccountType(stored)).map(({ label }) => label);
  expect(labels('Business')).toEqual(['My Profile', 'Document Upload Center', 'Change Password']);
  expect(labels()).toEqual(['My Profile', 'Change Password']);
});

test('nothing is marked on a page that the header does not name', () => {
  const items = [...helpItems(''), ...profileItems('', 'BUSINESS')];
  expect(items.some(({ isSelected }) => isSelected)).toBe(false);
});
