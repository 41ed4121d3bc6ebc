/*
 * Tests the rules and checks of the form without rendering it. Helpers build a service response
 * with given captions, a form with given entries, and the form that results from typing a text
 * letter by letter. Typing this way matters: each change starts from the text that the previous
 * one left, so a character may be dropped on the way and its error replaced by the next letter.
 * `personalErrors` is then applied to a form to see what would block the registration.
 */
import { changeField, newForm } from '#/core/screen/form';
import type { OccupationCatalog } from '#/profile/profileRequests';
import { questionsOf } from './occupation';
import {
  birthDateOf,
  latestBirthDate,
  noEntries,
  personalErrors,
  personalRules,
  type PersonalEntries,
} from './personalForm';

/**
 * Mirrors the layout that `questionsOf` reads: the first row holds `PARAM1`, the second `PARAM2`
 * and so on, and a sixth row holds the count. `catalog('Employer name')` thus gives one caption,
 * four nulls and a count of 1.
 */
const catalog = (...captions: (string | null)[]): OccupationCatalog => ({
  status: 'success',
  result: [
    {
      OccupationParam: [
        ...[1, 2, 3, 4, 5].map((place) => ({ [`PARAM${place}`]: captions[place - 1] ?? null })),
        { NOOFPARAM: captions.length },
      ],
    },
    { incomeOfAnnual: [{ INCOMEDESC: '10k-25k', INCOMEID: '10000672' }] },
  ],
});

const formWith = (values: Partial<PersonalEntries> = {}) => newForm({ ...noEntries, ...values });

/** Returns the form after a text was typed character by character. */
const typed = (
  name: 'addressLineOne' | 'addressLineTwo' | 'zipcode' | 'city' | 'Citizenship' | 'paramName1',
  text: string,
  start = formWith(),
) =>
  [...text].reduce(
    (form, letter) => changeField(form, personalRules, name, (form.values[name] ?? '') + letter),
    start,
  );

const onlyAddressCharacters =
  'Only  -’, /, and . are allowed as special characters.Please enter valid address';

// The expected error is the one left after the last letter. '12#' ends with the rejected character
// and keeps its error, whereas in '12#345' the valid digits that follow clear it. Of 103 letters
// in the first address line, 100 pass without an error, the 101st is kept but reported, and the
// last two are dropped.
test.each([
  ['addressLineOne', "4/2-6 St. John's Rd, 12", "4/2-6 St. John's Rd, 12", undefined],
  ['addressLineOne', 'O’Connell St', "O'Connell St", undefined],
  ['addressLineOne', '12#', '12', onlyAddressCharacters],
  ['addressLineOne', 'x'.repeat(100), 'x'.repeat(100), undefined],
  ['addressLineOne', 'x'.repeat(103), 'x'.repeat(101), /^Maximum length of address line 1 is 100/],
  ['addressLineTwo', 'x'.repeat(101), 'x'.repeat(101), /^ Maximum length of address line 2 is 100/],
  ['zipcode', 'ab1', 'AB1', 'Please enter valid ZIP code'],
  ['zipcode', '12#345', '12345', undefined],
  ['zipcode', 'D02 X285', 'D02X285', undefined],
  ['city', 'Bad Orb 2', 'Bad Orb ', 'City can contain only letters'],
  ['city', 'x'.repeat(50), 'x'.repeat(50), 'Maximum length of city is 50 characters'],
] as const)('%s typed as %j becomes %j with the error %s', (name, text, value, error) => {
  const form = typed(name, text);
  expect(form.values[name]).toBe(value);
  // The patterns compare just the beginning of a longer message; an expected undefined makes sure
  // that there is no error.
  if (error instanceof RegExp) expect(form.errors[name]).toMatch(error);
  else expect(form.errors[name]).toBe(error);
});

test('only the invalid character is removed from the middle of an address', () => {
  // The whole text arrives in one change, as when it is pasted. Typed letter by letter, the
  // invalid character would be at the end when it is removed.
  const form = changeField(formWith(), personalRules, 'addressLineOne', 'Garden# Street 7');
  expect(form.values.addressLineOne).toBe('Garden Street 7');
});

test.each([
  ['Employer name', 'Please enter valid employer name', 'Please enter employer Name'],
  ['Employer Name', 'Please enter valid employer name', 'Please enter employer Name'],
  [
    'Previous Employer Name',
    'Please enter valid previous employer name',
    'Please enter previous employer name',
  ],
  ['Business name', 'Please enter valid business name', 'Please enter bussiness name'],
  ['Source of income', undefined, undefined],
])('the answer to %j has the error %j if invalid and %j if missing', (caption, wrong, missing) => {
  // The occupation's name doesn't matter here, because the messages are chosen by the first
  // caption.
  const form = formWith({ questions: questionsOf('Any', catalog(caption)) });
  expect(typed('paramName1', 'Rhine (North)-1', form).values.paramName1).toBe('Rhine (North)-1');
  // 'A' is accepted, then 'A#' fails the pattern and empties the field. 'Source of income' has no
  // messages, so the same text stays there without an error.
  const { values, errors } = typed('paramName1', 'A#', form);
  expect([values.paramName1, errors.paramName1]).toEqual([wrong ? '' : 'A#', wrong]);
  // Checks the form from before the typing, in which the name is still empty.
  expect(personalErrors(form).paramName1).toBe(missing);
});

const messagesOf = (form = formWith()) =>
  Object.values(personalErrors(form)).filter((error) => error !== undefined);

test('every visible required field has an error if it is empty, and no other field has one', () => {
  const always = [
    'Please select date of birth',
    'Please select gender',
    'Please Select occupation ',
    'Please enter address in address line 1',
    'Please enter ZIP code',
    'Please enter your city of residence',
    'Please select citizenship',
    'Please confirm terms and conditions',
    'Please select the checkbox to proceed',
  ];
  // Both lists are sorted, as the order of the messages doesn't matter. The form has no questions
  // yet, so neither the details nor the income are reported.
  expect(messagesOf().sort()).toEqual([...always].sort());

  // Two captions add two messages, and the income adds the third.
  const employed = questionsOf('Employed', catalog('Employer name', 'Number of years'));
  const ofEmployed = [
    'Please enter employer Name',
    'Please enter number of years',
    'Please enter annual income',
  ];
  expect(messagesOf(formWith({ questions: employed })).sort()).toEqual(
    [...always, ...ofEmployed].sort(),
  );

  const business = questionsOf('Self-employed', catalog('Business name', 'a', 'b', 'c', 'd'));
  // Looks just for the messages of the third and fourth details; `arrayContaining` allows the
  // others beside them.
  expect(messagesOf(formWith({ questions: business }))).toEqual(
    expect.arrayContaining(['Please enter cash component', 'Please enter expected amount']),
  );
});

test('invalid entries block the registration, but a city of the maximum length does not', () => {
  // `catalog()` has no captions, so this occupation asks for the income but for no details, and
  // the empty `paramName` entries are no errors.
  const complete: PersonalEntries = {
    ...noEntries,
    dob: '1990-03-05',
    gender: 'Male',
    occupation: 'Others',
    occupId: '504',
    questions: questionsOf('Others', catalog()),
    annualIncome: '10k-25k',
    addressLineOne: '4 Garden Street',
    zipcode: '60311',
    city: 'Neustadt',
    Citizenship: 'India',
    nationality: 751477,
    isTermsAccepted: true,
    isSharingAccepted: true,
  };
  expect(messagesOf(formWith(complete))).toEqual([]);
  // 'Neustadt' has 8 letters, so 42 more make the maximum of 50. The field shows a message at that
  // length, but the check lets it pass.
  expect(messagesOf(typed('city', 'x'.repeat(42), formWith(complete)))).toEqual([]);
  // The letter turns the chosen 'India' into 'Indian', which hasn't been chosen from the list.
  expect(messagesOf(typed('Citizenship', 'n', formWith(complete)))).toHaveLength(1);
  expect(messagesOf(typed('addressLineTwo', 'x'.repeat(101), formWith(complete)))).toHaveLength(1);
  // The '#' is dropped, which leaves the valid 'Flat 2'. The error shown while typing doesn't
  // block the registration, because the check looks at the remaining text.
  expect(messagesOf(typed('addressLineTwo', 'Flat 2#', formWith(complete)))).toEqual([]);
  expect(messagesOf(typed('zipcode', '12', formWith({ ...complete, zipcode: '' })))).toEqual([
    'Please enter valid ZIP code',
  ]);
});

// The second response has a caption but no list of incomes. `questionsOf` needs both lists, so it
// gives up on it just as on the empty one.
test.each<[string, OccupationCatalog]>([
  ['an empty response', { status: 'success' }],
  [
    'an incomplete response',
    { status: 'success', result: [{ OccupationParam: [{ PARAM1: 'Employer name' }] }] },
  ],
])('%s yields no questions', (_case, answer) => {
  expect(questionsOf('Employed', answer)).toBeUndefined();
});

test('the questions are read even if their number is missing', () => {
  const { result = [] } = catalog('Employer name');
  const [details, incomes = {}] = result;
  // Cuts off the sixth row, which holds the count, along with the third to fifth. The count then
  // falls back to that of `noQuestions`, and the captions of the lost rows are undefined.
  const OccupationParam = details?.OccupationParam?.slice(0, 2);
  expect(questionsOf('Employed', { result: [{ OccupationParam }, incomes] })).toMatchObject({
    captions: ['Employer name', undefined, undefined, undefined, undefined],
    count: 'nodata',
  });
});

test('a date of birth given by a partner is used only if it is valid and the customer is of age', () => {
  // The argument takes the place of today's date. Going back 18 years from 29 February 2024 leads
  // to a day that 2006 doesn't have, so the limit moves on to 1 March.
  const latest = latestBirthDate('2024-02-29');
  expect(latest).toBe('2006-03-01');
  expect(birthDateOf('1990-03-05')).toBe('1990-03-05');
  expect(birthDateOf('05/03/1990')).toBe('1990-03-05');
  expect(birthDateOf('some day')).toBe('');
  // Derived from the current year, so that the date stays too recent whenever the test runs.
  expect(birthDateOf(`${new Date().getFullYear() - 10}-01-01`)).toBe('');
});
