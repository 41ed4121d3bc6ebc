import { mobileNumberError, typeMobileNumber } from './recoveryRules';

const empty = 'Please enter mobile number';
const wrongLength =
  'Mobile number must contain more than 5 digits. Please enter valid mobile number';
const wrongStart = 'Mobile Number cannot begin with 0 . Please enter valid mobile number.';

test.each([
  ['', empty, empty],
  ['0', wrongStart, wrongLength],
  ['1', wrongStart, wrongLength],
  ['12345', wrongLength, wrongLength],
  ['0123456', undefined, wrongStart],
  ['1234567', undefined, undefined],
])(
  'the mobile number %j has the error %j while typing and %j when submitted',
  (number, whileTyping, whenSent) => {
    expect(typeMobileNumber(number)).toEqual({ value: number, error: whileTyping });
    expect(mobileNumberError(number)).toBe(whenSent);
  },
);

test('typing anything but a digit changes nothing and clears the error', () => {
  expect(typeMobileNumber('12a')).toEqual({});
});
