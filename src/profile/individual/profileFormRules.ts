import type { Form, Rules } from '#/core/screen/form';
import {
  unsupportedCharacterError,
  isEmpty,
  isShorterThan,
  matches,
  doesNotMatch,
  messageOf,
  onlyLetters,
} from '#/core/screen/textRules';
import { messages } from '#/core/tables/messages';
import { nameRule } from '#/onboarding/personalDetails/occupation';
import { addressLine, addressLineTexts, isNoEmailAddress, zipCode } from '../profileRules';
import { occupationErrors } from './occupationErrors';
import { cardValues, type ProfileValues } from './profileValues';

const validNumber = messages.MOBILE_NUMBER_INVALID;

const mobileError = messageOf(
  [isEmpty, validNumber],
  [matches(/^0/), messages.MOBILE_NUMBER_INVALID_ERROR_STARTING_WITH_0_AND_1],
  [doesNotMatch(/^\d+$/), validNumber],
  [
    isShorterThan(6),
    'Mobile Number must contain atleast 6 digits.Please enter the valid mobile number',
  ],
);

const emailError = messageOf(
  [isEmpty, messages.EMAIL_INVALID_ERROR2],
  [
    isNoEmailAddress,
    'Only ’_’, ’-’, @ and ’.’ are allowed as special characters.Please enter valid email ID',
  ],
);

const { characters, tooLong } = addressLineTexts;
const addressLineOne = addressLine({
  empty: 'Please enter address',
  characters,
  tooLong: tooLong[1],
});
const addressLineTwo = addressLine({
  characters,
  tooLong: tooLong[2],
});

/** A field can't start with a space. */
const isBlank = (text: string) => text === ' ';

export const profileRules: Rules<ProfileValues> = {
  paramName1: (name, { values }) => nameRule(name, values.questions, 'Please enter valid name'),

  citizenship: (text) => ({
    value: text,
    error: 'Please select citizenship from the dropdown',
  }),
  addressLineOne: (text) => (isBlank(text) ? undefined : addressLineOne(text)),
  addressLineTwo: (text) => (isBlank(text) ? undefined : addressLineTwo(text)),
  city(text) {
    if (isBlank(text)) return undefined;
    return /^[a-zA-Z\s]*$/.test(text) ? { value: text } : { error: onlyLetters('City') };
  },
  zipCode: zipCode({
    empty: 'Please enter zipcode',
    tooShort: 'Please enter valid zipcode',
    invalid: 'Please enter valid zipcode ',
  }),

  mobileNumber(text) {
    const isTaken = text !== '0' && /^(0.*|\d*)$/.test(text);
    return {
      ...(isTaken && { value: text }),
      error: mobileError(text),
      values: { isMobileProved: false },
    };
  },
  email: (text) => ({ value: text, error: unsupportedCharacterError(text) ?? emailError(text) }),
};

/** Some older profiles have no city. */
export const cityError = ({ city }: ProfileValues) => (city ? undefined : 'Please enter City');

/** Returns the error that blocks every save, whichever card it is for. */
export function saveObjection(
  { values, errors }: Form<ProfileValues>,
  canEditAddress = false,
): string | undefined {
  const { zipCode, addressLineOne, addressLineTwo } = errors;
  return (
    addressLineOne ?? addressLineTwo ?? (canEditAddress ? cityError(values) : undefined) ?? zipCode
  );
}

/** Returns the error that keeps a code from being sent to a new mobile number. */
export const newMobileError = ({ values, errors }: Form<ProfileValues>) =>
  errors.mobileNumber ?? mobileError(values.mobileNumber);

/**
 * Returns the values to save: those of all cards, except for a mobile number that isn't confirmed
 * by its code, an email address with an error, a citizenship that was typed but not chosen, and an
 * incomplete occupation. These stay as the bank has them.
 */
export const valuesToSave = (
  { values, errors }: Form<ProfileValues>,
  saved: ProfileValues,
): ProfileValues => ({
  ...values,
  ...(!values.isMobileProved && {
    countryCode: saved.countryCode,
    mobileNumber: saved.mobileNumber,
    isMobileProved: true,
  }),
  ...(errors.email && { email: saved.email }),
  ...(errors.citizenship && { citizenship: saved.citizenship }),
  ...(Object.keys(occupationErrors(values)).length && cardValues.profile(saved)),
});
