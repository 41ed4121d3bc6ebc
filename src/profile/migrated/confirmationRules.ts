import type { ServiceId } from '#/core/store/deviceStore';
import type { Errors, Form, Rules } from '#/core/screen/form';
import {
  unsupportedCharacterError,
  isEmpty,
  isLongerThan,
  doesNotMatch,
  messageOf,
  onlyLetters,
  typingRule,
} from '#/core/screen/textRules';
import { messages } from '#/core/tables/messages';
import { addressLine, isNoEmailAddress, zipCode } from '#/profile/profileRules';

/** The values that the customer can correct or has to provide. */
export interface Entries {
  /** The name as shown or typed. `citizenshipId` is that of the country chosen last. */
  citizenship: string;
  citizenshipId?: ServiceId;
  isCitizenshipPicked: boolean;
  addressLineOne: string;
  addressLineTwo: string;
  city: string;
  zipCode: string;
  mobile: string;
  email: string;
  wantsNews?: 'Y' | 'N';
  hasAcceptedTerms: boolean;
  sharesData: boolean;
}

const lineOf = (name: string, { isOptional = false } = {}) =>
  addressLine({
    empty: isOptional ? undefined : `Please enter ${name}`,
    characters: 'Only  -’, /, and . are allowed as special characters. Please enter valid address',
    tooLong: `Maximum length of ${name} is 100 letters`,
  });

const mobileError = messageOf(
  [isEmpty, messages.ENTER_MOBILE_NO],
  [
    doesNotMatch(/^\d{6,}$/),
    'Please enter the correct mobile number. Ensure it contains atleast 6 digits.',
  ],
);

const emailError = messageOf(
  [isEmpty, messages.EMAIL_BLANK],
  [isLongerThan(50), 'Maximum length of Email Id is 50 letters'],
  [
    isNoEmailAddress,
    'Only ’_’, ’-’, @ and ’.’ are allowed as special characters. Please enter valid email ID',
  ],
);

/** Checks a typed login ID. Unused, as no page lets customers enter one. */
export const validateEmailId = typingRule(
  /^[0-9a-zA-Z@._'-]+$/,
  [isEmpty, 'Please enter login Id'],
  [isLongerThan(49), messages.ADD_RECIPIENT_VALIDATION.VALID_50_EMAIL_ID],
);

export const entryRules: Rules<Entries> = {
  citizenship: (value, { errors }) =>
    // Its error stays until a citizenship is chosen from the list.
    ({ value, error: errors.citizenship, values: { isCitizenshipPicked: false } }),
  addressLineOne: lineOf('address line 1'),
  addressLineTwo: lineOf('address line 2', { isOptional: true }),
  city: typingRule(
    /^[a-zA-Z ]*$/,
    [isEmpty, 'Please enter the city of residence'],
    [doesNotMatch(/^[a-zA-Z ]*$/), onlyLetters('City')],
    [
      isLongerThan(49),
      'Maximum length of city is 50 characters.Please enter valid ciy of residence',
    ],
  ),
  zipCode: zipCode({
    empty: 'Please enter zip code',
    tooShort: 'Zip should be alphanumeric and atleast 4 digits long',
    invalid: 'Please enter valid Zip code in Address',
  }),
  mobile: (text) => ({ value: text, error: mobileError(text) }),
  email: (text) => ({ value: text, error: unsupportedCharacterError(text) ?? emailError(text) }),
  hasAcceptedTerms: (value) => ({
    value,
    error: value ? undefined : messages.TERMS_AND_CONDITIONS_ERROR,
  }),
};

/** The service's id for a citizenship that it no longer accepts. */
const NO_LONGER_VALID = 88;

/** Returns the errors that only a save reveals, mostly for missing values. */
function missing(values: Entries): Errors<Entries> {
  const errors: Errors<Entries> = {};
  if (!values.zipCode) errors.zipCode = 'Please enter zip code';
  if (Number(values.citizenshipId) === NO_LONGER_VALID) {
    errors.citizenship = 'Please select valid citizenship';
  }
  if (!values.isCitizenshipPicked) {
    errors.citizenship = 'Please select any citizenship from the dropdown';
  }
  if (!values.mobile) errors.mobile = mobileError('');
  if (values.mobile.length > 13) {
    errors.mobile = 'Please enter the correct mobile number. Ensure it contains atleast 6 digits';
  }
  if (!values.email) errors.email = messages.EMAIL_BLANK;
  if (!values.addressLineOne) errors.addressLineOne = messages.REQUIRED_ADDRESS_LINE1;
  if (!values.city) errors.city = 'Please enter city of residence';
  if (!values.wantsNews) errors.wantsNews = 'Please select marketing communication consent';
  if (!values.hasAcceptedTerms) errors.hasAcceptedTerms = messages.TERMS_AND_CONDITIONS_ERROR;
  return errors;
}

/** The fields whose errors must be fixed before a save checks the rest. */
const firstOfAll = [
  'zipCode',
  'addressLineOne',
  'addressLineTwo',
  'mobile',
  'email',
  'wantsNews',
] as const;

/** Returns all errors to show when the customer presses "Save". */
export const saveErrors = ({ values, errors }: Form<Entries>): Errors<Entries> =>
  firstOfAll.some((name) => errors[name]) ? errors : { ...errors, ...missing(values) };

const cards = {
  address: ['citizenship', 'addressLineOne', 'addressLineTwo', 'city', 'zipCode'],
  contact: ['mobile', 'email'],
} as const;

/** Returns the cards above the "Save" button that have errors. */
export const cardsWithErrors = (form: Form<Entries>) => {
  const errors = saveErrors(form);
  return (['address', 'contact'] as const).filter((card) =>
    cards[card].some((name) => errors[name]),
  );
};
