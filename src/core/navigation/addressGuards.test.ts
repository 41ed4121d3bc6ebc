/*
 * Checks which addresses send a visitor to registration, by region, sign-in and sign-up code.
 */
import { checkSignInRoute, checkSignUpRoute } from './addressGuards';

// A `/usa/` page is not matched for a `UK` customer, because only the customer's own region is
// compared. The trailing slash in the last row fails because paths must match exactly.
test.each([
  ['/usa/my-recipients', undefined, true],
  ['/uk/my-recipients', 'UK', true],
  ['/usa/my-recipients', 'UK', false],
  ['/currency-converter/gbp-to-inr', 'UK', true],
  ['/currency-converter/usd-to-inr', 'UK', false],
  ['/manage-my-account', 'UK', true],
  ['/usa/resetPasswordLink', undefined, false],
  ['/usa/my-recipients/', undefined, false],
])('a visitor who opens %s with the location %s has to sign in: %s', (path, location, isSent) => {
  expect(checkSignInRoute(path, false, location)).toBe(isSent);
  // Being signed in wins over every path in the table.
  expect(checkSignInRoute(path, true, location)).toBe(false);
});

test('the sign-up steps require a confirmed code', () => {
  expect(checkSignUpRoute('/personal-detail', false)).toBe(true);
  expect(checkSignUpRoute('/personal-detail', true)).toBe(false);
  expect(checkSignUpRoute('/registration', false)).toBe(false);
});
