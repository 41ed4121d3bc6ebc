/*
 * Pins how query strings turn into records. The table feeds addresses to `getAllUrlParams` and
 * covers lists, repeated names, the index limit and refused names, with values left encoded. Later
 * tests cover the decoding in `getUrlSSOVars` and the fallback in `filterUtmCodes`.
 */
import { filterUtmCodes, getAllUrlParams, getUrlSSOVars } from './pageQuery';

test.each([
  ['p', {}],
  ['p?', {}],
  ['p?#f', {}],
  ['p?a=1&b&c=2=3#f', { a: '1', b: true, c: '2' }],
  ['p?a=1?b=2', { a: '1' }],
  ['p?x=a%20b+c', { x: 'a%20b+c' }],
  ['p?a=1&a=2&a=3', { a: ['1', '2', '3'] }],
  ['p?a&a=1', { a: [true, '1'] }],
  ['p?a=&a=1', { a: ['', '1'] }],
  ['p?k[]=1&k[]=2', { k: ['1', '2'] }],
  ['p?k=1&k[]=2', { k: ['1', '2'] }],
  ['p?k[2]=x', { k: [undefined, undefined, 'x'] }],
  // Used as an index, this would create a list too large for memory.
  ['p?k[300000000]=x', { k: ['x'] }],
  ['p?__proto__=1&constructor=2&prototype=3', {}],
  ['p?__proto__[]=1&constructor[0]=2', {}],
  ['p?toString=1', { toString: '1' }],
])('getAllUrlParams(%j) returns %j', (url, expected) => {
  // `toEqual` treats gaps in a list as undefined, so the list with only index 2 set matches.
  expect(getAllUrlParams(url)).toEqual(expected);
});

test('a query cannot change the prototype of other objects', () => {
  // The first name has no numeric index, so it is kept whole as an ordinary key; the other two
  // shorten to `__proto__` and are skipped.
  getAllUrlParams('p?__proto__[polluted]=x&__proto__[]=x&__proto__[0]=x');
  expect(Object.keys(Object.prototype)).toEqual([]);
  expect(Array.isArray(Object.prototype)).toBe(false);
});

test('getUrlSSOVars decodes the parameters', () => {
  expect(getUrlSSOVars('?type=registration&leadId=a%20b')).toEqual({
    type: 'registration',
    leadId: 'a b',
  });
  // Both properties are present but undefined, which `toEqual` ignores.
  expect(getUrlSSOVars('')).toEqual({});
});

test('filterUtmCodes returns empty codes only if there are no parameters', () => {
  const none = {
    ...{ utm_source: '', utm_medium: '', utm_term: '' },
    ...{ utm_content: '', utm_campaign: '', utm_adgroup: '' },
  };
  expect(filterUtmCodes()).toEqual(none);
  expect(filterUtmCodes({})).toEqual(none);
  // A partial record comes back as it is, without empty entries for the other codes.
  expect(filterUtmCodes({ utm_source: 'mail' })).toEqual({ utm_source: 'mail' });
});
