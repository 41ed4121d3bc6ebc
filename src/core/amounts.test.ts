import { checkZeroInDecimal, getRegex } from './amounts';

test.each([
  [12, 12],
  ['12.00', 12],
  [12.5, '12.50'],
  // A tie goes up, and what looks like one is rounded by the number that the device really holds.
  [0.125, '0.13'],
  [1.005, '1.00'],
  ['0.075', '0.07'],
])('checkZeroInDecimal(%j) gives %j', (amount, expected) => {
  expect(checkZeroInDecimal(amount)).toBe(expected);
});

test.each([
  ['', /^\d+$/, ''],
  ['12', /^\d+$/, '12'],
  ['a1', /\d/g, 'a1'],
  ['ab', /\d/, 'before'],
])('getRegex(%j, %s) gives %j', (value, pattern, expected) => {
  expect(getRegex(value, pattern, 'before')).toBe(expected);
});
