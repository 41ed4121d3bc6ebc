import { messages } from '#/core/tables/messages';
import { typeMobileNumber, typeUserId, typeZip } from './forgottenMpinRules';

test.each([
  ['a user ID', typeUserId, ' a_b-c.d@e ', { value: 'a_b-c.d@e' }],
  ['a user ID', typeUserId, 'a+b', { value: 'a+b', error: messages.EMAIL_INVALID_ERROR }],
  ['a ZIP code', typeZip, '123', { value: '123', error: messages.ZIPCODE_INVALID }],
  ['a ZIP code', typeZip, 'SW1A1AA', { value: 'SW1A1AA' }],
  ['a ZIP code', typeZip, '114 55', { value: '11455' }],
  ['a ZIP code', typeZip, '1000-205', { value: '1000205' }],
  ['a ZIP code', typeZip, '60#311', {}],
])('%s takes %j as %j', (_field, type, typed, taken) => {
  expect(type(typed)).toEqual(taken);
});

test('a mobile number of 13 digits is too long, except in Austria', () => {
  const number = '1234567890123';
  const error = messages.MOBILE_MAX_VALIDATION;
  expect(typeMobileNumber(number, 12)).toEqual({ value: number, error });
  expect(typeMobileNumber(number, 13)).toEqual({ value: number });
  expect(typeMobileNumber('12345x', 12)).toEqual({});
});
