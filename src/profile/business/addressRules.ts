import type { Errors, Form, Rules } from '#/core/screen/form';
import { addressLine, zipCode } from '../profileRules';
import type { Address } from './businessDetails';

const characters = 'Only  -’, /, and . are allowed as special characters';
const zipBlank = 'Zip code field cannot be blank';
const zipInvalid = 'Please enter valid Zip code in Address';
const stateNotPicked = 'Please select state from the dropdown';
const cityNotPicked = 'Please select city from the dropdown';

const lineOne = addressLine({
  characters,
  tooLong: 'Maximum length of address line 1 is 100 letters',
});

const zip = zipCode({
  empty: zipBlank,
  tooShort: 'Zip should be alphanumeric and atleast 4 digits long',
  invalid: zipInvalid,
});

/** Clears the fields that depend on the state or the city. */
const withoutZip = { values: { zipcode: '' }, errors: { zipcode: zipBlank } };
const withoutCity = {
  values: { ...withoutZip.values, city: '' },
  errors: { ...withoutZip.errors, city: cityNotPicked },
};

export const addressRules: Rules<Address> = {
  addressLineOne: (text) =>
    text.trim() ? lineOne(text) : { value: text, error: 'This field cannot be empty' },
  addressLineTwo: addressLine({
    characters,
    tooLong: 'Maximum length of address line 2 is 100 letters',
  }),
  zipcode: (text) => (/^0{4,}$/.test(text) ? { value: text, error: zipInvalid } : zip(text)),
  // A state or city only counts once it is chosen from its list.
  state: (value) => ({ value, error: stateNotPicked, ...withoutCity }),
  city: (value) => ({ value, error: cityNotPicked, ...withoutZip }),
};

/** `chooseState` and `chooseCity` return the form after a choice from their lists. */
export const chooseState = (form: Form<Address>, state: string): Form<Address> => ({
  values: { ...form.values, ...withoutCity.values, state },
  errors: { ...form.errors, ...withoutCity.errors, state: undefined },
});
export const chooseCity = (form: Form<Address>, city: string): Form<Address> => ({
  values: { ...form.values, ...withoutZip.values, city },
  errors: { ...form.errors, ...withoutZip.errors, city: undefined },
});

/** The errors that keep an address from being saved. The profile may lack a state or city. */
export const addressErrors = ({ values, errors }: Form<Address>): Errors<Address> => ({
  ...errors,
  state: errors.state ?? (values.state ? undefined : stateNotPicked),
  city: errors.city ?? (values.city ? undefined : cityNotPicked),
});

export const isComplete = (form: Form<Address>) =>
  !Object.values(addressErrors(form)).some(Boolean);
