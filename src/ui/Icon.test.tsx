/*
 * Checks the glyph map, for clashes and for code points that must not move, and then what Icon
 * renders from it.
 */
import { render, screen } from '@testing-library/react-native';
import glyphs from './glyphMap.json';
import { Icon, type GlyphName } from './Icon';

const drawn: GlyphName[] = [
  ...(['arrow', 'calendar', 'cancel', 'cancel-border', 'clipboard', 'delete'] as const),
  ...(['event-calendar', 'eye', 'eye_hide', 'file', 'help1', 'home', 'id-card'] as const),
  ...(['letter', 'location', 'login', 'logout', 'menu-toggle', 'office', 'online-pay'] as const),
  ...(['pay-money', 'pdf', 'phone', 'plane', 'printer', 'rate-star', 'repeat', 'search'] as const),
  ...(['share', 'speaker', 'star', 'star_filled', 'strategy', 'user', 'v_dots'] as const),
  ...(['wallet', 'warning', 'watch', 'zoom'] as const),
];

test('every glyph in use has its own character', () => {
  // Two names with one code point would make the set smaller than the 39 names listed. A name that
  // is not in the map counts as itself, and is left for the next check to catch.
  expect(new Set(drawn.map((name) => glyphs[name] ?? name)).size).toBe(39);
  // The range is Unicode's private use area. The comparison is negated as a whole because a
  // missing code is undefined and fails both halves, so its name is listed too.
  expect(drawn.filter((name) => !(glyphs[name] >= 0xe000 && glyphs[name] <= 0xf8ff))).toEqual([]);
});

test('the glyphs with fixed code points keep them', () => {
  expect(glyphs).toMatchObject({
    download: 59725,
    landline: 59719,
    water: 59708,
    'bill-requests': 59709,
    donation: 59710,
    education: 59711,
    electricity: 59712,
    gas: 59713,
    insurance: 59714,
    mortgage: 59715,
  });
});

test('an icon is styled only by `size` and `color`, and is hidden from screen readers', async () => {
  // Spread from a variable, since the compiler would refuse these props if they were written out.
  const more = { style: { color: 'red' }, fontWeight: 'bold' };
  await render(<Icon name="star" size={20} color="#e77817" {...more} />);
  const icon = screen.getByText(String.fromCodePoint(glyphs.star), { includeHiddenElements: true });
  expect(icon).toHaveStyle({ fontFamily: 'IcoMoon', fontSize: 20, color: '#e77817' });
  expect(icon).not.toHaveStyle({ fontWeight: 'bold' });
  // The same query without hidden elements finds nothing, which shows that the glyph is hidden.
  expect(screen.queryByText(String.fromCodePoint(glyphs.star))).toBeNull();
});

test('an unknown name renders nothing', async () => {
  const name: string = 'no such glyph';
  await render(<Icon name={name as GlyphName} size={20} color="black" />);
  expect(screen.toJSON()).toBeNull();
});
