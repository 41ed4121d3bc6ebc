/*
 * Checks titles by route name and mode, including the fallbacks.
 */
import { getHeaderName } from './headerTitles';

// A mode without a title for that page falls back to the page's general title. `constructor`
// stands for names that a plain object would wrongly find among its inherited properties.
test.each([
  ['Registration', undefined, 'Send Money'],
  ['Registration', 'LOGIN', 'Login'],
  ['Registration', 'REGISTRATION', 'Sign Up'],
  ['Registration', 'SUCCESS', 'Send Money'],
  ['ThankYouPage', 'SUCCESS', 'Money Sent'],
  ['ThankYouPage', 'FAILURE', 'Transaction Unsuccessful'],
  ['ThankYouPage', 'LOGIN', 'Send Money'],
  ['TrustlyFailure', 'SUCCESS', 'Transaction Unsuccessful'],
  ['HomePage', null, ''],
  ['constructor', undefined, 'Send Money'],
] as const)('the title of %s in the mode %s is "%s"', (name, mode, title) => {
  expect(getHeaderName(name, mode)).toBe(title);
});
