/*
 * Checks the form's rules as plain functions, without rendering a page. A sample profile becomes
 * form values through `entriesOf`, single changes run through `entryRules`, and `saveErrors` then
 * tells what would stop a save. The last test follows the values on into the record.
 */
import { changeField, newForm } from '#/core/screen/form';
import { cardsWithErrors, type Entries, entryRules, saveErrors } from './confirmationRules';
import { entriesOf, recordOf } from './confirmedProfile';

/**
 * A residence that `residenceOf` knows, so `entriesOf` counts the profile's citizenship as picked.
 * The id '77' below is one that it doesn't know.
 */
const AUSTRIA = '89';
const profile = {
  fname: 'Hema',
  lname: 'Joshi',
  gender: 'M',
  nationality: 751477,
  address1: '8 Garden Street',
  city: 'Uppsala',
  zipcode: undefined,
  email: 'HEMA@EXAMPLE.COM',
  cid: 'hema',
  mobile: '701234567',
  mobileccode: '',
  phonecitycode: '46',
};
/**
 * Adds what the profile lacks, so that a save finds no errors and each test can break one thing.
 */
const answered = {
  ...entriesOf(profile, AUSTRIA),
  zipCode: '75310',
  wantsNews: 'N' as const,
  hasAcceptedTerms: true,
};

// Each row has the field, the typed text, the value kept and a part of the error. Some rules
// refuse the text and keep the old value, as with 'Uppsala 2'. Others keep the text and only
// report it, as with '12345a'.
test.each<[keyof Entries, string, string | undefined, string | undefined]>([
  ['addressLineOne', '', '', 'Please enter address line 1'],
  ['addressLineOne', 'Flat #3', 'Flat #3', 'Only  -’, /, and . are allowed as special characters.'],
  ['addressLineOne', 'a'.repeat(101), '8 Garden Street', 'Maximum length of address line 1'],
  ['addressLineTwo', '', '', undefined],
  ['city', 'Uppsala 2', 'Uppsala', 'City can contain only letters'],
  ['city', 'a'.repeat(50), 'a'.repeat(50), 'Maximum length of city is 50 characters.'],
  ['zipCode', '753-10', '75310', undefined],
  ['zipCode', '753', '753', 'Zip should be alphanumeric and atleast 4 digits long'],
  ['zipCode', '00000', '00000', 'Please enter valid Zip code in Address'],
  ['zipCode', '0000', '0000', undefined],
  ['mobile', '12345', '12345', 'Ensure it contains atleast 6 digits.'],
  ['mobile', '12345a', '12345a', 'Ensure it contains atleast 6 digits.'],
  ['mobile', '123456', '123456', undefined],
  ['email', 'he#ma@example.com', 'he#ma@example.com', 'are allowed as special characters.'],
  ['email', 'hema@example.com', 'hema@example.com', undefined],
])('typing into %s: %j results in %j and the error %j', (name, text, value, error) => {
  const { values, errors } = changeField(newForm(answered), entryRules, name, text);
  expect(values[name]).toBe(value);
  if (error) expect(errors[name]).toContain(error);
  else expect(errors[name]).toBeUndefined();
});

test('reports all missing values at once, but only after invalid ones are corrected', () => {
  // With a nationality and a known residence the citizenship counts as picked, so the error for
  // the id 88 isn't replaced by the one about the dropdown.
  const empty = newForm(entriesOf({ nationality: 88 }, AUSTRIA));
  expect(saveErrors(empty)).toEqual({
    zipCode: 'Please enter zip code',
    citizenship: 'Please select valid citizenship',
    mobile: 'Please enter mobile number',
    email: 'Please enter email ID',
    addressLineOne: 'Please enter address line 1',
    city: 'Please enter city of residence',
    wantsNews: 'Please select marketing communication consent',
    hasAcceptedTerms: 'Please confirm terms and conditions',
  });
  expect(cardsWithErrors(empty)).toEqual(['address', 'contact']);

  // An existing error in `mobile` makes `saveErrors` return before it looks for missing values.
  const wrong = changeField(empty, entryRules, 'mobile', '123');
  expect(Object.keys(saveErrors(wrong))).toEqual(['mobile']);
});

test('requires a citizenship to be selected unless the profile has one and a known residence', () => {
  const mustPick = { citizenship: 'Please select any citizenship from the dropdown' };
  expect(saveErrors(newForm(answered))).toEqual({});
  expect(saveErrors(changeField(newForm(answered), entryRules, 'citizenship', 'India'))).toEqual(
    mustPick,
  );
  // The first start has an unknown residence, the second no nationality. Either one leaves
  // `isCitizenshipPicked` false.
  for (const start of [
    entriesOf(profile, '77'),
    entriesOf({ ...profile, nationality: undefined }, AUSTRIA),
  ]) {
    const entries = { ...start, zipCode: '75310', hasAcceptedTerms: true };
    expect(saveErrors(newForm({ ...entries, wantsNews: 'Y' }))).toEqual(mustPick);
  }
});

test("includes the read-only details and the customer's answers in the confirmed profile", () => {
  // The code '46' comes from `phonecitycode`, as `mobileccode` is empty. `nriLead` is 'Y' because
  // the terms are accepted.
  const { customerDetailsDto } = recordOf(profile, answered, AUSTRIA);
  expect(customerDetailsDto).toMatchObject({
    gender: 'M',
    mobileCountryCode: '46',
    mobileNumber: '701234567',
    citizenShip: 751477,
    countryOfResidence: AUSTRIA,
    acceptTAC: true,
    nriLead: 'Y',
    dataShare: 'N',
    mktFlag: 'N',
  });
});
