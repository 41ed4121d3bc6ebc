import type { Errors, Rules } from '#/core/screen/form';
import {
  isEmpty,
  isLongerThan,
  isShorterThan,
  doesNotMatch,
  messageOf,
  typingRule,
} from '#/core/screen/textRules';
import { countryIds } from '#/core/tables/countries';
import type { CountryOption } from '#/core/tables/countryFlags';
import { messages } from '#/core/tables/messages';
import type { UserDetail } from '#/login/signUpDetails';
import { emailError } from './emailRules';

export interface Entries {
  /** The chosen country of residence, or what was typed to search for it. */
  countryName: string;
  firstName: string;
  lastName: string;
  mobileNumber: string;
  emailId: string;
  wantsNews: boolean;
  wantsCall: boolean;
}

export const noEntries: Entries = {
  countryName: '',
  firstName: '',
  lastName: '',
  mobileNumber: '',
  emailId: '',
  wantsNews: false,
  wantsCall: false,
};

const letters = /^[A-Za-z]+$/;

/**
 * `typed` checks a name while it is typed. `sent` checks it when the form is submitted, and allows
 * any characters, as a partner may have filled in the name.
 */
const nameRules = (texts: { none: string; short: string; long: string; signs: string }) => ({
  typed: typingRule(
    /^[A-Za-z]{1,20}$/,
    [isEmpty, texts.none],
    [doesNotMatch(letters), texts.signs],
    [isLongerThan(20), texts.long],
    [isShorterThan(3), texts.short],
  ),
  sent: messageOf(
    [isEmpty, texts.none],
    [isShorterThan(3), texts.short],
    [isLongerThan(20), texts.long],
  ),
});

const firstNameRules = nameRules({
  none: messages.FIRST_NAME_EMPTY_ERROR,
  short: messages.FIRST_NAME_MORE_THEN_THREE_CHARACTER_ERROR,
  long: messages.FIRST_NAME_MORE_THEN_20_ERROR,
  signs: 'First name can contain only letters. Please enter valid first name',
});

const lastNameRules = nameRules({
  none: messages.LAST_NAME_EMPTY_ERROR,
  short: messages.LAST_NAME_MORE_THEN_THREE_CHARACTER_ERROR,
  long: messages.LAST_NAME_MORE_THEN_20_ERROR,
  signs: messages.ADD_RECIPIENT_VALIDATION.LAST_NAME_ONLY_LETTERS,
});

const mobileError = messageOf(
  [isEmpty, messages.MOBILE_NUMBER_EMPTY_ERROR],
  [isShorterThan(6), messages.MOBILE_NUMBER_INVALID_ERROR],
);

const [longInAustria, longElsewhere] = [
  messageOf([isLongerThan(13), messages.MOBILE_MAX_VALIDATION13]),
  messageOf([isLongerThan(12), messages.MOBILE_MAX_VALIDATION]),
];

/** Accepts a number that is one digit too long, and lets the service decide. */
function typeMobile(text: string, { countryId }: CountryOption) {
  const isLong = countryId === countryIds.COUNTRY_AUSTRIA ? longInAustria : longElsewhere;
  const isTaken = /^(|[1-9]\d{0,12})$/.test(text);
  const error = text.startsWith('0')
    ? messages.MOBILE_NUMBER_INVALID_ERROR_STARTING_WITH_0_AND_1
    : isTaken
      ? mobileError(text)
      : undefined;
  return { ...(isTaken && { value: text }), error: isLong(text) ?? error };
}

/** The rules while the customer types. `country` returns the country last chosen from the list. */
export const entryRules = (country: () => CountryOption): Rules<Entries> => ({
  countryName: (value) => ({ value, error: messages.COUNTRY_ERROR }),
  firstName: firstNameRules.typed,
  lastName: lastNameRules.typed,
  mobileNumber: (text) => typeMobile(text, country()),
  emailId: (value) => ({ value, error: emailError(value) }),
});

/** The errors that prevent the form from being submitted. */
export const entryErrors = (entries: Entries, country: CountryOption): Errors<Entries> => ({
  countryName: entries.countryName === country.value ? undefined : messages.COUNTRY_ERROR,
  firstName: firstNameRules.sent(entries.firstName),
  lastName: lastNameRules.sent(entries.lastName),
  mobileNumber: mobileError(entries.mobileNumber),
  emailId: emailError(entries.emailId),
});

const yesOrNo = (isWanted: boolean) => (isWanted ? 'yes' : 'no');

/** Converts the entries for the later steps of the sign-up. */
export const detailsOf = (entries: Entries, country: CountryOption): UserDetail => ({
  firstName: entries.firstName,
  lastName: entries.lastName,
  emailId: entries.emailId,
  mobileNumber: entries.mobileNumber,
  phoneCode: country.phoneCode,
  marketingUpdate: yesOrNo(entries.wantsNews),
  countryName: entries.countryName,
  callbackChecked: yesOrNo(entries.wantsCall),
  countryFlag: country.image_source,
  resCountryId: country.countryId,
});

/** Restores the entries when the form is reopened. */
export const entriesOf = (details: UserDetail): Omit<Entries, 'countryName'> => ({
  firstName: details.firstName,
  lastName: details.lastName,
  mobileNumber: details.mobileNumber,
  emailId: details.emailId,
  wantsNews: details.marketingUpdate === 'yes',
  wantsCall: details.callbackChecked === 'yes',
});
