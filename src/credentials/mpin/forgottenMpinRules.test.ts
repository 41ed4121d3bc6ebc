/*
 * Checks which typed text the rules keep, how they tidy it and which message they attach. A result
 * without `value` means that the text was refused.
 */
import { messages } from '#/core/tables/messages';
import { typeMobileNumber, typeUserId, typeZip } from './forgottenMpinRules';

test.each([
  ['a user ID is trimmed', typeUserId, ' a_b-c.d@e ', { value: 'a_b-c.d@e' }],
  [
    'a user ID with a plus sign is invalid',
    typeUserId,
    'a+b',
    { value: 'a+b', error: messages.EMAIL_INVALID_ERROR },
  ],
  [
    'a short ZIP code is invalid',
    typeZip,
    '123',
    { value: '123', error: messages.ZIPCODE_INVALID },
  ],
  ['a ZIP code can contain letters', typeZip, 'SW1A1AA', { value: 'SW1A1AA' }],
  ['spaces are removed from a ZIP code', typeZip, '114 55', { value: '11455' }],
  ['hyphens are removed from a ZIP code', typeZip, '1000-205', { value: '1000205' }],
  ['other characters are refused in a ZIP code', typeZip, '60#311', {}],
])('%s', (_field, type, typed, taken) => {
  // `toEqual` ignores undefined properties, so `{ value }` also matches a result whose `error` is
  // undefined.
  expect(type(typed)).toEqual(taken);
});

test('a mobile number of 13 digits is too long, except in Austria', () => {
  const number = '1234567890123';
  const error = messages.MOBILE_MAX_VALIDATION;
  // 13 digits exceed a limit of 12 but not one of 13, so only the first call reports an error.
  expect(typeMobileNumber(number, 12)).toEqual({ value: number, error });
  expect(typeMobileNumber(number, 13)).toEqual({ value: number });
  expect(typeMobileNumber('12345x', 12)).toEqual({});
});
