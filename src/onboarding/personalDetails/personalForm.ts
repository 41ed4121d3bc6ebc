import type { Errors, Form, bindForm, Rules } from '#/core/screen/form';
import { isShorterThan, messageOf, onlyLetters, plainZip } from '#/core/screen/textRules';
import type { ServiceId } from '#/core/store/deviceStore';
import { messages } from '#/core/tables/messages';
import { addressLineTexts } from '#/profile/profileRules';
import { daysAfter, dayOf, today as currentDay, type DateLike } from '#/ui/dateFormat';
import {
  detailErrors,
  detailNames,
  nameRule,
  noDetails,
  type OccupationEntries,
} from './occupation';

/** The entries of the personal details step. The later steps of the long sign-up pass them on. */
export interface PersonalEntries extends OccupationEntries {
  /** YYYY-MM-DD. */
  dob: string;
  gender: 'Male' | 'Female' | '';
  addressLineOne: string;
  /** Undefined until something is typed. */
  addressLineTwo?: string;
  zipcode: string;
  city: string;
  /** The country of residence. */
  country: string;
  Citizenship: string;
  /** Undefined until the citizenship is chosen from the list. */
  nationality?: ServiceId;
  isTermsAccepted: boolean;
  isSharingAccepted: boolean;
}

export const noEntries: PersonalEntries = {
  dob: '',
  gender: '',
  occupation: '',
  ...noDetails,
  annualIncome: '',
  incomeID: '',
  addressLineOne: '',
  zipcode: '',
  city: '',
  country: 'Germany',
  Citizenship: '',
  isTermsAccepted: false,
  isSharingAccepted: false,
};

const LONGEST_LINE = 100;

const lengthError = (line: 1 | 2, text = '') =>
  text.length > LONGEST_LINE
    ? `${line === 2 ? ' ' : ''}${addressLineTexts.tooLong[line]}`
    : undefined;

/** Removes the characters that an address line can't have. */
const addressLine =
  (line: 1 | 2) =>
  (typed = '') => {
    // iPhones type a curly apostrophe.
    const text = typed.replace(/’/g, "'");
    const value = text.replace(/[^A-Za-z0-9 .'/,-]/g, '');
    if (value.length > LONGEST_LINE + 1) return undefined;
    return {
      value,
      error: value === text ? lengthError(line, value) : addressLineTexts.characters,
    };
  };

const zipError = messageOf([isShorterThan(4), messages.ZIPCODE_INVALID]);

const LONGEST_CITY = 50;

export const personalRules: Rules<PersonalEntries> = {
  paramName1: (name, { values }) => nameRule(name, values.questions),
  addressLineOne: addressLine(1),
  addressLineTwo: addressLine(2),
  zipcode(typed) {
    const value = plainZip(typed);
    return value === undefined ? undefined : { value, error: zipError(value) };
  },
  city(city) {
    if (!/^[A-Za-z ]*$/.test(city)) return { error: onlyLetters('City') };
    if (!city) return { value: city, error: 'Please select your city of residence' };
    const isFull = city.length === LONGEST_CITY;
    return { value: city, error: isFull ? 'Maximum length of city is 50 characters' : undefined };
  },
  Citizenship: (typed) => ({
    value: typed,
    error: 'Please select any citizenship from the dropdown',
    values: { nationality: undefined },
  }),
  isTermsAccepted: (value) => ({
    value,
    error: value ? undefined : messages.TERMS_AND_CONDITIONS_ERROR,
  }),
  isSharingAccepted: (value) => ({
    value,
    error: value ? undefined : messages.TERMS_AND_CONDITIONS_ERROR1,
  }),
};

/** The messages when the button is pressed. */
export function personalErrors({ values, errors }: Form<PersonalEntries>): Errors<PersonalEntries> {
  return {
    dob: values.dob ? undefined : messages.DOB_ERROR,
    gender: values.gender ? undefined : messages.GENDER_ERROR,
    occupation: values.occupId === undefined ? 'Please Select occupation ' : undefined,
    ...detailErrors(values, values.questions),
    annualIncome:
      values.questions && !values.annualIncome ? 'Please enter annual income' : undefined,
    // A character that was removed while typing doesn't block the form.
    addressLineOne: values.addressLineOne.trim()
      ? lengthError(1, values.addressLineOne)
      : messages.ADDRESS_ERROR,
    addressLineTwo: lengthError(2, values.addressLineTwo),
    zipcode: values.zipcode ? zipError(values.zipcode) : messages.ZIPCODE_ERROR,
    city: values.city.trim() ? undefined : (errors.city ?? 'Please enter your city of residence'),
    Citizenship:
      values.nationality === undefined
        ? (errors.Citizenship ?? 'Please select citizenship')
        : undefined,
    isTermsAccepted: values.isTermsAccepted ? undefined : messages.TERMS_AND_CONDITIONS_ERROR,
    isSharingAccepted: values.isSharingAccepted ? undefined : messages.TERMS_AND_CONDITIONS_ERROR1,
  };
}

/** Returns the first section of the page with an error. The consents are next to the button. */
export function firstWrongPart(form: Form<PersonalEntries>): 'person' | 'address' | undefined {
  const errors = personalErrors(form);
  const isWrong = (...names: (keyof PersonalEntries)[]) => names.some((name) => errors[name]);
  // The questions about the occupation may not have loaded yet.
  if (!form.values.questions) return 'person';
  if (isWrong('dob', 'gender', 'occupation', ...detailNames, 'annualIncome')) return 'person';
  return isWrong('addressLineOne', 'addressLineTwo', 'zipcode', 'city', 'Citizenship')
    ? 'address'
    : undefined;
}

const FULL_AGE = 18;

/** The latest date of birth of somebody who is of age today. */
export const latestBirthDate = (today = currentDay()) => daysAfter(today, 0, -FULL_AGE);

/** Returns the date of birth that a partner has given, or an empty string if it can't be right. */
export function birthDateOf(told?: DateLike): string {
  const day = dayOf(told);
  return day <= latestBirthDate() ? day : '';
}

export type PersonalForm = ReturnType<typeof bindForm<PersonalEntries>>;
