/*
 * Checks the address rules without rendering anything. `changeField` stands for typing into a
 * field, `chooseState` and `chooseCity` for picking from a list, and each returns a new form for
 * the next step.
 */
import { changeField, newForm } from '#/core/screen/form';
import { addressErrors, addressRules, chooseCity, chooseState, isComplete } from './addressRules';

/**
 * A valid address, so that an error in a case below comes from the one field it changes.
 */
const address = {
  addressLineOne: '14 Market Square',
  addressLineTwo: '',
  zipcode: '1010',
  state: 'Austria',
  city: 'Neustadt',
};

// Each row has the field, the typed text, the text the field then holds, and its error. Faulty
// text mostly stays in the field, but 101 letters leave the second line empty, as it was before.
test.each([
  ['addressLineOne', ' ', ' ', 'This field cannot be empty'],
  ['addressLineTwo', '', '', undefined],
  ['addressLineTwo', '#2', '#2', 'Only  -’, /, and . are allowed as special characters'],
  ['addressLineTwo', 'a'.repeat(101), '', 'Maximum length of address line 2 is 100 letters'],
  ['zipcode', '', '', 'Zip code field cannot be blank'],
  ['zipcode', '101', '101', 'Zip should be alphanumeric and atleast 4 digits long'],
  ['zipcode', '0000', '0000', 'Please enter valid Zip code in Address'],
  ['zipcode', 'D02AF30', 'D02AF30', undefined],
] as const)('typing into %s: %j results in %j and the error %j', (name, text, value, error) => {
  const { values, errors } = changeField(newForm(address), addressRules, name, text);
  expect([values[name], errors[name]]).toEqual([value, error]);
});

test('clears the city and postcode for a new state, and requires state and city to be selected', () => {
  // "Ireland" is typed, not picked, so it still counts as missing.
  const typed = changeField(newForm(address), addressRules, 'state', 'Ireland');
  expect(typed.values).toMatchObject({ city: '', zipcode: '' });
  expect(addressErrors(typed)).toMatchObject({
    state: 'Please select state from the dropdown',
    city: 'Please select city from the dropdown',
    zipcode: 'Zip code field cannot be blank',
  });
  const chosen = chooseCity(chooseState(typed, 'Ireland'), 'Lindau');
  // Picking the state and city doesn't bring back the cleared postcode, so the address is complete
  // only after the next line.
  expect(isComplete(chosen)).toBe(false);
  expect(isComplete(changeField(chosen, addressRules, 'zipcode', 'D02AF30'))).toBe(true);
});

// The error is there before anything is typed, so an address saved without a state can't pass
// unnoticed.
test('requires a state if the saved address has none', () => {
  expect(addressErrors(newForm({ ...address, state: '' })).state).toMatch('Please select state');
});
