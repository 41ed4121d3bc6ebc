/*
 * Checks the sign-up form's rules at three moments: while a field changes, when the form is
 * submitted, and when email addresses are judged or suggested. Typing runs through `newForm` and
 * `changeField`, and submission through `entryErrors`, which is more lenient in places. The
 * expected texts come partly from `messages`, so a reworded message there needs no change here.
 */
import { changeField, newForm } from '#/core/screen/form';
import { countryArray, germany } from '#/core/tables/countryFlags';
import { messages } from '#/core/tables/messages';
import { emailError, proposeEmails } from './emailRules';
import { entryErrors, entryRules, noEntries, type Entries } from './signUpRules';

/**
 * Rules for 13 digits apply by country id, so the test below passes only while the first entry is
 * Austria; with Germany, 13 digits bring an error.
 */
const austria = countryArray[0] ?? germany;

test.each<
  [keyof Entries, before: string, typed: string, after: string, message: string | undefined]
>([
  ['firstName', 'Al', '', '', messages.FIRST_NAME_EMPTY_ERROR],
  ['firstName', 'A', 'Al', 'Al', messages.FIRST_NAME_MORE_THEN_THREE_CHARACTER_ERROR],
  [
    'firstName',
    'Ali',
    'Ali5',
    'Ali',
    'First name can contain only letters. Please enter valid first name',
  ],
  [
    'lastName',
    'a'.repeat(20),
    'a'.repeat(21),
    'a'.repeat(20),
    messages.LAST_NAME_MORE_THEN_20_ERROR,
  ],
  ['lastName', 'Al', 'Ali', 'Ali', undefined],
  ['mobileNumber', '1', '', '', messages.MOBILE_NUMBER_EMPTY_ERROR],
  ['mobileNumber', '', '0', '', messages.MOBILE_NUMBER_INVALID_ERROR_STARTING_WITH_0_AND_1],
  ['mobileNumber', '1511', '1511x', '1511', undefined],
  ['mobileNumber', '1511', '15112', '15112', messages.MOBILE_NUMBER_INVALID_ERROR],
  [
    'mobileNumber',
    '151123456789',
    '1511234567890',
    '1511234567890',
    messages.MOBILE_MAX_VALIDATION,
  ],
  ['countryName', 'Germany', 'Swe', 'Swe', 'Please select country from dropdown'],
  ['emailId', '', 'ab@cd.berlin', 'ab@cd.berlin', undefined],
])(
  'changing %s from %j to %j results in %j with the error %j',
  (name, before, typed, after, message) => {
    const form = newForm({ ...noEntries, [name]: before });
    // A rule that refuses a text returns no value, so the field keeps `before`: "1511x" leaves
    // "1511", here without an error. A text can also be taken and still bring an error, as the
    // 13-digit number does.
    const { values, errors } = changeField(
      form,
      entryRules(() => germany),
      name,
      typed,
    );
    expect([values[name], errors[name]]).toEqual([after, message]);
  },
);

test('Austrian mobile numbers can have 13 digits, and a digit too many does not block the form', () => {
  const entries = {
    ...noEntries,
    countryName: 'Germany',
    firstName: 'Anne Marie',
    lastName: 'Bose',
    mobileNumber: '1511234567890',
    emailId: 'anne@example.com',
  };
  const typed = changeField(
    newForm(entries),
    entryRules(() => austria),
    'mobileNumber',
    '1511234567890',
  );
  expect(typed.errors.mobileNumber).toBeUndefined();
  // On submission the mobile number has no upper limit, and a name may hold a space, as "Anne
  // Marie" does, which the typing rule refuses.
  expect(Object.values(entryErrors(entries, germany)).filter(Boolean)).toEqual([]);
  // Another country was typed, but not chosen.
  expect(entryErrors(entries, austria).countryName).toBe('Please select country from dropdown');
});

const [wrongForm, wrongSigns] = [messages.FIELD_EMAIL_IS_REQUIRED, messages.EMAIL_INVALID_ERROR1];

// The last row has 44 + 7 = 51 characters.
test.each([
  ['ab@cd.efg', undefined],
  ['first_last-name.1@mail.example.online', undefined],
  ['asha.kłos@example.com', 'The character “ł” cannot be used in an email address'],
  ['', wrongForm],
  ['a@cd.efg', wrongForm],
  ['ab..c@de.fgh', wrongForm],
  ['ab.@cd', wrongForm],
  ['ab@cd', wrongSigns],
  ['ab cd@ef.gh', wrongSigns],
  [`${'a'.repeat(44)}@bc.def`, messages.EMAIL_INVALID_ERROR_MAX_LENGTH],
])('emailError(%j) returns %j', (email, error) => {
  expect(emailError(email)).toBe(error);
});

test.each([
  ['', []],
  ['me', ['me@mail.com', 'me@post.net']],
  ['me@', ['me@mail.com', 'me@post.net']],
  ['me@PO', ['me@post.net']],
  ['me@firm', ['me@mail.com', 'me@post.net']],
  ['@firm', []],
])('typing %j suggests %j', (typed, proposals) => {
  expect(proposeEmails(typed, ['@mail.com', '@post.net'])).toEqual(proposals);
});
