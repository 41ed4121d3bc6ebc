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

/** What a new state or city does to the fields that depend on it. */
const withoutZip = { values: { zipcode: '' }, errors: { zipcode: zipBlank } };
const withoutCity = {
  values: { ...withoutZip.values, city: '' },
  errors: { ...withoutZip.errors, city: cityNotPicked },
};

/** What typing does to an address. */
export const addressRules: Rules<Address> = {
  addressLineOne: (text) =>
    text.trim() ? lineOne(text) : { value: text, error: 'This field cannot be empty' },
  addressLineTwo: addressLine({
    characters,
    tooLong: 'Maximum length of address line 2 is 100 letters',
  }),
  zipcode: (text) => (/^0{4,}$/.test(text) ? { value: text, error: zipInvalid } : zip(text)),
  // A state or city counts once it is chosen from its list.
  state: (value) => ({ value, error: stateNotPicked, ...withoutCity }),
  city: (value) => ({ value, error: cityNotPicked, ...withoutZip }),
};

/** The address once a state or a city has been chosen from its list. */
export const chooseState = (form: Form<Address>, state: string): Form<Address> => ({
  values: { ...form.values, ...withoutCity.values, state },
  errors: { ...form.errors, ...withoutCity.errors, state: undefined },
});
export const chooseCity = (form: Form<Address>, city: string): Form<Address> => ({
  values: { ...form.values, ...withoutZip.values, city },
  errors: { ...form.errors, ...withoutZip.errors, city: undefined },
});

/** What keeps an address from being saved. One that came without a state or city has to get them. */
export const addressErrors = ({ values, errors }: Form<Address>): Errors<Address> => ({
  ...errors,
  state: errors.state ?? (values.state ? undefined : stateNotPicked),
  city: errors.city ?? (values.city ? undefined : cityNotPicked),
});

export const isComplete = (form: Form<Address>) =>
  !Object.values(addressErrors(form)).some(Boolean);
