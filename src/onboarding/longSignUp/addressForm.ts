import { errorsByRules, type Errors, type Form, type Rules } from '#/core/screen/form';
import { isLongerThan, doesNotMatch, messageOf } from '#/core/screen/textRules';
import type { ServiceId } from '#/core/store/deviceStore';
import { residenceOf } from '#/core/tables/countryFlags';
import { messages } from '#/core/tables/messages';
import { addressLineTexts } from '#/profile/profileRules';

/** The entries of the address step, which it passes to the steps before and after it. */
export interface AddressEntries {
  addressLineOne: string;
  /** Undefined until something is typed. */
  addressLineTwo?: string;
  zipcode: string;
  country: string;
  /** `state` and `city` hold any typed text. Their ids are set only for a place from the list. */
  state: string;
  stateId?: ServiceId;
  city: string;
  cityId?: ServiceId;
}

export const noAddress: AddressEntries = {
  addressLineOne: '',
  zipcode: '',
  country: 'United States of America',
  state: '',
  city: '',
};

const typedNames = ['addressLineOne', 'addressLineTwo', 'zipcode', 'state', 'city'] as const;

/** Compares only what can be typed. */
export const isSameAddress = (one: AddressEntries, other: AddressEntries) =>
  typedNames.every((name) => (one[name] ?? '') === (other[name] ?? ''));

export interface Country {
  id: string;
  /** The country as the address names it. */
  code: string;
  name: string;
}

export const usa: Country = { id: '77', code: 'USA', name: 'United States of America' };

/** The countries outside Europe that this sign-up knows. */
const countries: Country[] = [
  usa,
  { id: '61', code: 'CAN', name: messages.CANADA },
  { id: '1', code: 'AUS', name: messages.AUSTRALIA },
  { id: '12', code: 'HONG', name: 'Hong Kong' },
  { id: '55', code: 'UK', name: messages.UK },
  { id: '33', code: 'SIN', name: messages.SINGAPORE },
];

export const countryOf = (id?: ServiceId | null): Country | undefined => {
  const name = residenceOf(id)?.value;
  return name
    ? { id: String(id), code: name, name }
    : countries.find((row) => row.id === String(id));
};

const addressLine = (line: 1 | 2) => {
  const error = messageOf(
    [doesNotMatch(/^[A-Za-z0-9 ./,-]*$/), addressLineTexts.characters],
    [isLongerThan(100), addressLineTexts.tooLong[line]],
  );
  return (typed = '') => ({ value: typed, error: error(typed) });
};

export const addressRules: Rules<AddressEntries> = {
  addressLineOne: addressLine(1),
  addressLineTwo: addressLine(2),
  zipcode(typed) {
    const value = typed.replace(/\D/g, '');
    if (value === '00000') return { value, error: 'Please enter valid Zip code in Address' };
    const isRight = value === typed && value.length >= 5;
    return { value, error: isRight ? undefined : messages.ZIPCODE_INCORRECT_ERROR };
  },
  state: (value) => ({
    value,
    error: 'Please select state from the dropdown',
    values: { stateId: undefined, city: '', cityId: undefined },
  }),
  city: (value) => ({
    value,
    error: 'Please select city from the dropdown',
    values: { cityId: undefined },
  }),
};

/** The messages when a button is pressed. Those for "save for later" are worded differently. */
export const addressErrors = (
  form: Form<AddressEntries>,
  isForLater: boolean,
): Errors<AddressEntries> => {
  const { values, errors } = form;
  // A reopened form has its values, but no messages.
  const wrong = errorsByRules(form, addressRules);
  const choose = (what: string) => `Please select ${what} from ${isForLater ? '' : 'the '}dropdown`;
  return {
    addressLineOne: values.addressLineOne ? wrong.addressLineOne : messages.ADDRESS_ERROR,
    addressLineTwo: wrong.addressLineTwo,
    zipcode: values.zipcode ? wrong.zipcode : messages.ZIPCODE_ERROR,
    state: values.stateId !== undefined ? undefined : (errors.state ?? choose('state')),
    city: values.cityId !== undefined ? undefined : (errors.city ?? choose('city')),
  };
};
