/*
 * Checks that path and control characters are replaced and a missing reference gets the default
 * name.
 */
import { couponName } from './postidentCoupon';

test.each([
  ['KYC-7 1', 'KYC-7 1'],
  ['../../a\\b\n', '.._.._a_b_'],
  [700101, '700101'],
  ['', 'Postident coupon'],
  [undefined, 'Postident coupon'],
])('the coupon for the identification %j is saved as "%s"', (reference, name) => {
  expect(couponName(reference)).toBe(name);
});
