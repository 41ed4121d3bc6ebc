/*
 * Runs tables of inputs through the amount helpers. Results are compared with toBe, so the number
 * 12 and the text "12" would count as different.
 */
import { checkZeroInDecimal, getRegex, threeDecimals, typedAmount } from './amounts';

test.each([
  [12, 12],
  ['12.00', 12],
  [12.5, '12.50'],
  // Ties round up. 1.005 and 0.075 are not ties: in floating point, they are slightly lower.
  [0.125, '0.13'],
  [1.005, '1.00'],
  ['0.075', '0.07'],
])('checkZeroInDecimal(%j) returns %j', (amount, expected) => {
  expect(checkZeroInDecimal(amount)).toBe(expected);
});

// The pattern may match anywhere in the value, so "a1" passes; "ab" has no digit and gives the
// fallback.
test.each([
  ['', /^\d+$/, ''],
  ['12', /^\d+$/, '12'],
  ['a1', /\d/g, 'a1'],
  ['ab', /\d/, 'before'],
])('getRegex(%j, %s) returns %j', (value, pattern, expected) => {
  expect(getRegex(value, pattern, 'before')).toBe(expected);
});

test.each([
  [2.5, 2.5],
  [1.23456, 1.235],
  ['100', 100],
  ['100.00', 100],
  [0, 0],
  [0.0004, 0],
  [1234567.8916, 1234567.892],
  [89550.1 - 0.2, 89549.9],
])('threeDecimals(%j) returns %j', (amount, expected) => {
  expect(threeDecimals(amount)).toBe(expected);
});

// In "1.234,50" the point is dropped because more text follows the group, giving "1234.50".
// "1.234" alone keeps its point, has three decimals and is refused. "1,00,000" has two separators,
// so both go.
test.each([
  ['12.34', '12.34'],
  ['12,', '12.'],
  ['12,50', '12.50'],
  [',', '0.'],
  ['.5', '0.5'],
  ['', ''],
  ['0', '0'],
  ['14430014', '14430014'],
  ['14430014.01', undefined],
  ['12.345', undefined],
  ['12.5,', undefined],
  ['12٫5', '12.5'],
  ['€ 250', '250'],
  [' 1 000,50 EUR', '1000.50'],
  ['1.234,50', '1234.50'],
  ['1,234.5', '1234.5'],
  ['1,00,000', '100000'],
  ['1.234.567,89', '1234567.89'],
  ['1.234', undefined],
  ['1.234.5', undefined],
  ['-1', undefined],
  ['1e5', undefined],
])('typedAmount(%j) returns %j', (text, expected) => {
  expect(typedAmount(text)).toBe(expected);
});
