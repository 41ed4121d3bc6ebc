/*
 * Runs the validators on typed text, mostly from one table whose rows hold the text, the value
 * expected after it and a part of the error. A row with an undefined value stands for typing that
 * the field refuses. Mobile numbers have their own test, because their rules depend on the
 * dialling code.
 */
import * as validators from './recipientValidators';

/**
 * Picks the exports whose names begin with "validate", so a pattern such as `digits` can't be
 * named in a row by mistake.
 */
type Validator = Extract<keyof typeof validators, `validate${string}`>;

const { validateMobileNumber } = validators;

/** The typed text, the field's value after it, and a part of the error. */
test.each<[Validator, typed: string, value: string | undefined, error?: string]>([
  ['validateIfscCode', 'HDFC0000001', 'HDFC0000001'],
  ['validateIfscCode', 'HDFC1000001', 'HDFC1000001', 'Please enter valid IFSC'],
  ['validateIfscCode', 'HDFC-000001', undefined, 'Please enter valid IFSC'],
  ['validateNickName', 'ann', 'ann'],
  ['validateNickName', 'an n', undefined, 'Nick name can only'],
  ['validateFirstName', 'Asha Rao', 'Asha Rao'],
  ['validateFirstName', 'As', 'As', 'First name should be minimum'],
  ['validateFirstName', 'Asha1', undefined, 'Special characters'],
  ['validateLastName', 'Ra o', undefined, 'Last name can contain only'],
  ['validateEmailId', 'a@b.example', 'a@b.example'],
  ['validateEmailId', `${'a'.repeat(41)}@b.co.uk`, `${'a'.repeat(41)}@b.co.uk`],
  ['validateEmailId', `${'a'.repeat(44)}@b.co.uk`, `${'a'.repeat(44)}@b.co.uk`, 'Maximum length'],
  ['validateEmailId', 'a+', undefined, "Only '_’"],
  ['validateCityName', 'New Delhi', 'New Delhi'],
  ['validateCityName', 'Go', 'Go', 'City should be'],
  ['validatePhoneNumber', '0000', '0000', 'Please enter valid phone number'],
  ['validatePhoneNumber', '000000000', '000000000'],
  ['validateAreaCode', '', ''],
  ['validateAreaCode', '000', '000', 'Please enter valid area code'],
  ['validateAddressTwo', '', ''],
  ['validateAddressTwo', 'No. 5 #', undefined, "Only ' -’"],
  ['validatePinCode', '40001', '40001', 'Pin code should be'],
  ['validateEntityName', 'Lotus [India] & Co.', 'Lotus [India] & Co.'],
  ['validateEntityName', 'Lotus;', undefined, 'Only - , & @'],
  ['validateABANumber', '900000011', '900000011'],
  ['validateABANumber', '90000001', '90000001', 'The routing number entered is invalid'],
  ['validateABANumber', '', '', 'Please enter bank ABA number'],
  ['validateABANumber', '9a', undefined],
  ['validateIECode', '', ''],
  ['validateIECode', '123456789', '123456789', 'IE code must be 10'],
])('%s checks "%s"', (validator, typed, value, error = '') => {
  // The validator is looked up by name. The dialling code is there for `validateMobileNumber`, as
  // a call that fits all the validators has to supply it.
  const checked = validators[validator](typed, '+91');
  // Covers both forms of refusal: 'an n' as a nickname gives a result without a value but with an
  // error, while '9a' as a routing number gives no result at all.
  expect(checked?.value).toBe(value);
  // A row without a fourth entry demands that there is no error.
  if (error) expect(checked?.error).toContain(error);
  else expect(checked?.error).toBeUndefined();
});

// The number 9876543210 is refused for +91 and accepted for +1, which shows that the two lists of
// rules are kept apart.
test('checks Indian and American mobile numbers', () => {
  const error = (text: string, code: string) => validateMobileNumber(text, code).error;
  expect(error('9876543210', '+91')).toBe('Please enter valid mobile number');
  expect(error('2222222222', '+91')).toBe('Please enter valid mobile number');
  expect(error('0123456789', '+91')).toMatch("can't begin with 0 or 1");
  expect(error('9876543210', '+1')).toBeUndefined();
  expect(error('987654321', '+1')).toMatch('must contain 10 digits');
});
