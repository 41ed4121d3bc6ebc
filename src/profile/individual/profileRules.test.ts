/*
 * Follows profile data from typing to request. changeField applies one rule of profileRules to a
 * form made from the saved values, valuesToSave then swaps the parts that may not be saved for
 * what the bank holds, and saveProfile turns the outcome into a payload. Other tests cover which
 * cards are open after an action, which occupation answers are still due, and how a raw profile
 * becomes form values. The profile, its questions and the saved values below are shared, and tests
 * that need something else spread them into a new object.
 */
import { changeField, newForm } from '#/core/screen/form';
import { editCard, leaveCard, saveCard, type EditedCards } from './editedCards';
import { occupationErrors } from './occupationErrors';
import { newMobileError, profileRules, saveObjection, valuesToSave } from './profileFormRules';
import { lacksOccupation, valuesOf } from './profileValues';
import { saveProfile } from './saveRequest';

const profile = {
  mobile: '15112345601',
  mobileccode: '49',
  email: 'ASHA@EXAMPLE.COM',
  address1: '1 Garden Street',
  city: 'Neustadt',
  zipcode: '60311',
  nationality: '751477',
  OCCUPATION_ID: null,
};
/**
 * The first caption ends up in an error text: the employer row of the first table expects "Please
 * enter valid employer name" and not the rule's general "Please enter valid name".
 */
const questions = { occupation: '', captions: ['Employer name'], count: 2, incomes: [] };
/**
 * valuesOf takes the questions from the values shown before. There are none here, so they are
 * added by hand.
 */
const saved = { ...valuesOf(profile), questions };
/**
 * Matches two spaces after "Only", as the message has them. Used for both address lines.
 */
const onlySome = /^Only {2}-’, \/, and \. are allowed/;

// The columns are the field, the typed text, the value expected afterwards and the expected error.
// A refused text leaves the saved value in place, even where an error shows: "15112 3" fails the
// digit pattern, so the old number stays while the error is about the new text. "0151" is kept
// with its error, but a lone "0" is dropped. A single space in an address line changes neither
// value nor error.
test.each([
  ['mobileNumber', '', '', /^Please enter valid mobile/],
  ['mobileNumber', '0', saved.mobileNumber, /cannot begin with 0/],
  ['mobileNumber', '0151', '0151', /cannot begin with 0/],
  ['mobileNumber', '15112', '15112', /atleast 6 digits/],
  ['mobileNumber', '151123', '151123', undefined],
  ['mobileNumber', '15112 3', saved.mobileNumber, /^Please enter valid mobile/],
  ['email', '', '', /^Please enter valid email/],
  ['email', 'a#b@example.com', 'a#b@example.com', /^Only ’_’/],
  ['email', 'kłos@example.com', 'kłos@example.com', /^The character “ł”/],
  ['email', 'a.b@example.berlin', 'a.b@example.berlin', undefined],
  ['addressLineOne', ' ', saved.addressLineOne, undefined],
  ['addressLineOne', '', '', 'Please enter address'],
  ['addressLineOne', '4/2-6 St. Paul, 12', '4/2-6 St. Paul, 12', undefined],
  ['addressLineOne', '#4', '#4', onlySome],
  ['addressLineOne', 'x'.repeat(101), saved.addressLineOne, /^Maximum length of address line 1/],
  ['addressLineTwo', '', '', undefined],
  ['city', 'Neustadt 2', saved.city, 'City can contain only letters'],
  ['zipCode', 'D02 X', 'D02X', undefined],
  ['zipCode', 'D02#', saved.zipCode, undefined],
  ['zipCode', '123', '123', 'Please enter valid zipcode'],
  ['zipCode', '00000', '00000', 'Please enter valid zipcode '],
  ['citizenship', 'Swe', 'Swe', /from the dropdown$/],
  ['paramName1', 'Rhine & Co', '', 'Please enter valid employer name'],
] as const)('checks %s when %j is typed', (name, typed, value, error) => {
  const form = changeField(newForm(saved), profileRules, name, typed);
  expect(form.values[name]).toBe(value);
  // A plain string must match exactly, which tells the two zipcode messages apart: the one for
  // "00000" ends with a space. Comparing with undefined proves that there is no error.
  if (error instanceof RegExp) expect(form.errors[name]).toMatch(error);
  else expect(form.errors[name]).toBe(error);
});

test('saves the values of all cards except an unconfirmed number or an invalid email address', () => {
  // Typing a number also sets isMobileProved to false, and that flag, not an error, makes
  // valuesToSave go back to the saved number.
  let form = changeField(newForm(saved), profileRules, 'mobileNumber', '6641234567');
  form = changeField(form, profileRules, 'email', 'asha@');
  form = changeField(form, profileRules, 'city', 'Lindau');
  // The dialling code has no rule in profileRules, so it is set directly. It must go back together
  // with the number, or "+43" would be saved with a number from "+49".
  form.values.countryCode = '+43';
  expect(valuesToSave(form, saved)).toEqual({ ...saved, city: 'Lindau' });

  // Once confirmed, the new number and its dialling code are kept. The email still has its error,
  // so it remains the saved one.
  form.values.isMobileProved = true;
  expect(valuesToSave(form, saved)).toMatchObject({
    countryCode: '+43',
    mobileNumber: '6641234567',
    email: 'asha@example.com',
  });
});

test('saves an occupation with its answers or not at all', () => {
  const employed = {
    ...saved,
    occupation: 'Employed',
    occupId: '501',
    annualIncome: '10k-25k',
    paramName1: 'Rhine Engineering',
  };
  // These questions belong to "Others", the occupation chosen below, and have one caption, so
  // paramName1 is the one answer they ask for.
  const questions = { occupation: 'Others', captions: ['Name'], count: 1, incomes: [] };
  const others = { ...employed, occupation: 'Others', occupId: '504', questions };
  expect(valuesToSave(newForm(others), employed)).toEqual(others);

  // Emptying paramName1 leaves the occupation incomplete, so valuesToSave puts back all the
  // occupation fields of the employed customer, not just the missing answer.
  const { payload } = saveProfile({
    customer: { accountType: 'INDIVIDUAL' },
    profile,
    values: valuesToSave(newForm({ ...others, paramName1: '' }), employed),
    isPersonEdited: false,
  });
  expect(payload).toHaveProperty('occupationListDTO.paramName1', 'Rhine Engineering');
  // The questions aren't among the fields put back. They are still those of "Others" while the
  // occupation is "Employed" again, so their count of 1 doesn't apply and "nodata" is sent.
  expect(payload).toHaveProperty('occupationListDTO.numberOfParam', 'nodata');
});

test('keeps the previous citizenship if a new one is typed but not selected', () => {
  // The citizenship rule gives an error for whatever is typed, so a correctly spelt country would
  // be put back in the same way.
  const typed = changeField(newForm(saved), profileRules, 'citizenship', 'Zz');
  expect(valuesToSave(typed, saved).citizenship).toBe(saved.citizenship);
});

test('blocks a save for a missing city only if the address can be edited', () => {
  // The missing city is found in the values. A new form has no error for it, as nothing was typed.
  const form = newForm({ ...saved, city: '' });
  expect(saveObjection(form, false)).toBeUndefined();
  expect(saveObjection(form, true)).toBe('Please enter City');
  const wrong = changeField(newForm(saved), profileRules, 'addressLineTwo', '#4');
  expect(saveObjection(wrong, true)).toMatch(onlySome);
});

test('does not send a code to an empty number', () => {
  // Nothing was typed, so the form holds no error and newMobileError has to judge the value
  // itself.
  const form = newForm({ ...saved, mobileNumber: '', isMobileProved: false });
  expect(newMobileError(form)).toMatch(/^Please enter valid mobile/);
  expect(newMobileError(newForm(saved))).toBeUndefined();
});

// The expected arrays are ordered, with the card opened last at the end. Opening the address
// closes the profile and contact cards, while opening the profile keeps the contact card. Saving
// the profile leads on to marketing, unless marketing was already open.
test.each<[action: string, edited: EditedCards, expected: EditedCards]>([
  ['edit address', editCard(['account', 'profile', 'contact'], 'address'), ['account', 'address']],
  ['edit profile', editCard(['contact'], 'profile'), ['contact', 'profile']],
  ['edit account', editCard(['contact'], 'account'), ['contact', 'account']],
  ['cancel contact', leaveCard(['account', 'profile', 'contact'], 'contact'), ['account']],
  ['cancel account', leaveCard(['account', 'contact'], 'account'), ['contact']],
  ['save account', saveCard(['account', 'contact'], 'account'), ['contact']],
  ['save marketing', saveCard(['profile', 'marketing'], 'marketing'), []],
  ['save profile', saveCard(['profile', 'contact'], 'profile'), ['marketing']],
  ['save profile and marketing', saveCard(['profile', 'marketing'], 'profile'), []],
])('opens the right cards for editing after "%s"', (_action, edited, expected) => {
  expect(edited).toEqual(expected);
});

test("requires the answers to an occupation's questions", () => {
  // Hides the shared questions. Both errorsOf and the objects below refer to this one object, so
  // the caption pushed later reaches them too.
  const questions = { occupation: '', captions: ['Name', 'Years'], count: 2, incomes: [] };
  const errorsOf = (occupation: string) =>
    Object.keys(occupationErrors({ ...saved, occupation, questions }));
  expect(errorsOf('')).toEqual(['occupation']);
  expect(errorsOf('Student')).toEqual(['occupation']);
  expect(errorsOf('Self-employed')).toEqual(['annualIncome', 'paramName1', 'paramName2']);
  // Answers two questions. After the third caption is added, paramName3 is still missing, and no
  // error is expected for it.
  const told = { annualIncome: '10k-25k', paramName1: 'Rhine', paramName2: '1-10 yrs' };
  // The service may ask for more than the profile requires.
  questions.captions.push('Department');
  const employed = { ...saved, ...told, occupation: 'Employed', questions };
  expect(Object.keys(occupationErrors(employed))).toEqual([]);
  // The bank has no answer to the second question (null), and an empty one to the first.
  const held = valuesOf({ ...profile, OCCUPATION_PARAM1: '', OCCUPATION_PARAM2: null });
  // The null for the second question puts paramName2 in `unanswered`, which excuses it. The empty
  // text for the first doesn't, so paramName1 is still required.
  const known = { ...held, occupation: 'Employed', annualIncome: '10k-25k', questions };
  expect(Object.keys(occupationErrors(known))).toEqual(['paramName1']);
  const sent = saveProfile({
    customer: { accountType: 'INDIVIDUAL' },
    profile,
    values: known,
    isPersonEdited: true,
  });
  // The difference survives the round trip: the empty text goes back as empty and the null as
  // null.
  expect(sent.payload).toMatchObject({ occupationListDTO: { paramName1: '', paramName2: null } });
});

test('reads a profile with numbers, nulls and unknown countries', () => {
  // JSON.parse returns `any`, which lets a numeric mobile number and a null zipcode past the type
  // checker.
  const answer = { ...profile, ...JSON.parse('{"mobile": 15112345601, "zipcode": null}') };
  const shown = { ...saved, citizenship: 'Indonesia' };
  // This country number has no name in the table, so the citizenship shown before is kept.
  const values = valuesOf({ ...answer, nationality: 751478 }, shown);
  expect(values).toMatchObject({
    mobileNumber: '15112345601',
    zipCode: '',
    citizenship: 'Indonesia',
    countryCode: '+49',
    email: 'asha@example.com',
  });
  expect(valuesOf({ phonecitycode: '33' }).countryCode).toBe('+33');
  expect(lacksOccupation(profile)).toBe(true);
  // The occupation is null here as well, but without a dialling code the profile is exempt.
  expect(lacksOccupation({ OCCUPATION_ID: null })).toBe(false);
});
