/*
 * Holds two kinds of checks for the wizard's forms. `accountRules` judges a field while it is
 * being typed; the functions ending in `Errors` judge all values when the user wants to go on, and
 * give a message or undefined for a field. The tests passed to `messageOf` are ordered, and the
 * first that applies supplies the message, so reordering them changes what the user reads.
 */
import type { Errors, Rules } from '#/core/screen/form';
import {
  emailAddress,
  isEmpty,
  isLongerThan,
  isShorterThan,
  matches,
  doesNotMatch,
  messageOf,
  typingRule,
  isPasted,
} from '#/core/screen/textRules';
import { messages } from '#/core/tables/messages';
import {
  digits,
  letters,
  lettersAndDigits,
  validateNickName,
} from '#/recipients/recipientValidators';
import type { BusinessDetails, RecipientAddressFields } from './wizardRecipient';

const texts = messages.ADD_RECIPIENT_VALIDATION;
const accountTexts = messages.SENDER_DETAILS;

/**
 * The confirmation exists only in the form; the context receives just the number and the nickname.
 */
export interface AccountEntries {
  accountNumber: string;
  confirmAccountNumber: string;
  nickName: string;
}

const ownAccount = typingRule(digits, [isEmpty, accountTexts.ERROR_MSG_EMPTY_ACCOUNT_NUMBER]);
/**
 * Complains during typing until the third digit: "12" gets the message for an invalid number,
 * "123" doesn't.
 */
const otherAccount = typingRule(
  digits,
  [isEmpty, accountTexts.ERROR_MSG_EMPTY_ACCOUNT_NUMBER],
  [isShorterThan(3), accountTexts.ERROR_MSG_INVALID_ACCOUNT_NUMBER],
);
const confirmation = typingRule(digits, [
  isEmpty,
  accountTexts.ERROR_MSG_EMPTY_CONFIRM_ACCOUNT_NUMBER,
]);

/** The rules for typing. Accounts at Quorlan Bank have no minimum length. */
export const accountRules = (isOwnBank: () => boolean): Rules<AccountEntries> => ({
  accountNumber(text, { values }) {
    if (isPasted(text, values.accountNumber)) return undefined;
    // Editing the number also decides the error shown at the confirmation. The mismatch message is
    // given while the number is begun but shorter than the minimum; for an empty or longer one it
    // is undefined. Whether the two are equal isn't compared here but in `accountErrors`.
    const isShort = text !== '' && text.length < accountTexts.ACC_NUM_MIN_LEN;
    const mismatch = isShort ? accountTexts.ERROR_MSG_INVALID_CONFIRM_ACCOUNT_NUMBER : undefined;
    return {
      ...(isOwnBank() ? ownAccount : otherAccount)(text),
      errors: { confirmAccountNumber: mismatch },
    };
  },
  confirmAccountNumber(text, { values }) {
    if (isPasted(text, values.confirmAccountNumber)) return undefined;
    // A mismatch is marked, but the text is kept as the value. Confirming "123" passes through "1"
    // and "12", which both differ from it, so refusing them would make typing impossible.
    if (digits.test(text) && text !== values.accountNumber) {
      return { value: text, error: accountTexts.ERROR_MSG_INVALID_CONFIRM_ACCOUNT_NUMBER };
    }
    // Reached only by text that equals the account number or that `digits` doesn't match.
    return confirmation(text);
  },
  nickName: validateNickName,
});

/** Returns what blocks the step. `refusal` is the service's reason for refusing the account. */
export const accountErrors = (
  values: AccountEntries,
  refusal?: string,
): Errors<AccountEntries> => ({
  accountNumber:
    refusal ??
    messageOf(
      [isEmpty, accountTexts.ERROR_MSG_EMPTY_ACCOUNT_NUMBER],
      [isShorterThan(3), accountTexts.ERROR_MSG_INVALID_ACCOUNT_NUMBER],
    )(values.accountNumber),
  confirmAccountNumber: messageOf(
    [isEmpty, accountTexts.ERROR_MSG_EMPTY_CONFIRM_ACCOUNT_NUMBER],
    [(text) => text !== values.accountNumber, messages.MATCH_ACC_NUM],
  )(values.confirmAccountNumber),
  nickName: messageOf(
    [isEmpty, texts.NICK_NAME],
    [isShorterThan(3), messages.MORE_THAN_THREE_NICKNAME],
  )(values.nickName),
});

/**
 * The names equal those in the app context, so the person step can fill its form from there and
 * save it back without any mapping. Renaming one here alone would break that.
 */
export interface PersonEntries {
  firstName: string;
  lastName: string;
  cityName: string;
  emailId: string;
}

/**
 * Used for persons and businesses alike. The address is trimmed for the pattern only, so a space
 * at either end doesn't make it invalid, and the value itself isn't changed.
 */
const emailError = messageOf(
  [isEmpty, texts.EMAIL_ID],
  [(text) => !emailAddress.test(text.trim()), texts.VALID_EMAIL_ID],
  [isLongerThan(50), texts.VALID_50_EMAIL_ID],
);

/**
 * First and last name test in a different order. A name of two characters with a digit in it, such
 * as "A1", is reported as too short for the first name, but for its characters in the last name.
 */
export const personErrors = (values: PersonEntries): Errors<PersonEntries> => ({
  firstName: messageOf(
    [isEmpty, messages.REQUIRED_FIRST_NAME],
    [isShorterThan(3), texts.FIRSTNAME_LENGTH],
    [doesNotMatch(letters), texts.FIRST_NAME_ONLY_LETTERS],
    [isLongerThan(20), texts.FIRST_NAME_MAX_LENGTH],
  )(values.firstName),
  lastName: messageOf(
    [isEmpty, texts.LAST_NAME],
    [doesNotMatch(letters), texts.LAST_NAME_ONLY_LETTERS],
    [isShorterThan(3), texts.LAST_NAME_MIN_LENGTH],
    [isLongerThan(20), texts.LAST_NAME_MAX_LENGTH],
  )(values.lastName),
  emailId: emailError(values.emailId),
  cityName: messageOf(
    [isEmpty, texts.SELECT_CITY_ADDRESS],
    [isShorterThan(3), texts.CITY_LENGTH],
  )(values.cityName),
});

/**
 * The pattern refuses two sequences and ten equal digits, such as 9999999999; `\2` is the repeated
 * digit, as the outer parentheses are group 1. It stands before the test for a leading 0 or 1, so
 * 0123456789 gets the message for an invalid number and 1230012345 the one about the first digit.
 * The nine digits of 982001234 get as far as the last test.
 */
const mobileError = messageOf(
  [isEmpty, texts.MOBILE_NUMBER],
  [matches(/^(9876543210|0123456789|(\d)\2{9})$/), texts.VALID_MOBILE_NUMBER],
  [matches(/^[01]/), texts.VALID_US_MOBILE_NUMBER],
  [doesNotMatch(/^.{10}$/), messages.VALID_MOBILE],
);
/**
 * Refuses two sequences, eight equal digits such as 22222222, and one to eight zeros. There is no
 * minimum length, so "2" passes.
 */
const landlineError = messageOf(
  [isEmpty, texts.PHONE_NUMBER],
  [matches(/^(12345678|87654321|([1-9])\2{7}|0{1,8})$/), texts.PHONE_NUMBER_VALID],
);
/**
 * Only a code made up entirely of zeros is refused: "000" fails, while "022" and "22" pass.
 */
const areaCodeError = messageOf(
  [isEmpty, texts.STD_CODE],
  [matches(/^0{1,6}$/), 'Please enter valid Area code'],
);

/**
 * Each half of the landline is tested only if the other half is filled. Area code "22" alone puts
 * the error on the phone number, "23456789" alone puts it on the area code, and two empty halves
 * pass. The IE code may be empty too, but once begun it needs exactly ten characters.
 */
export const businessErrors = (values: BusinessDetails): Errors<BusinessDetails> => ({
  entityName: messageOf(
    [isEmpty, texts.ENTITY_NAME],
    [matches(/[=;:]/), texts.ENTITY_SPECIAL],
    [isShorterThan(3), texts.VALID_ENTITY_NAME],
    [isLongerThan(100), texts.MAX_ENTITY_NAME],
  )(values.entityName),
  mobileNumber: mobileError(values.mobileNumber),
  // The area code and the landline number are only valid together.
  phoneNumber: values.areaCodeValue ? landlineError(values.phoneNumber) : undefined,
  areaCodeValue: values.phoneNumber ? areaCodeError(values.areaCodeValue) : undefined,
  emailId: emailError(values.emailId),
  ieCode: values.ieCode
    ? messageOf(
        [doesNotMatch(/^.{10}$/), texts.IECODE_LENGTH],
        [doesNotMatch(lettersAndDigits), texts.IECODE_SPECIAL],
      )(values.ieCode)
    : undefined,
});

/**
 * The second address line and the state's id are not tested. City, state and country only have to
 * be present, while a PIN code such as "40000" is too short and "400001" passes.
 */
export const addressErrors = (values: RecipientAddressFields): Errors<RecipientAddressFields> => ({
  addressLineOne: messageOf(
    [isEmpty, texts.ADDRESS_ONE],
    [isShorterThan(3), texts.ADDRESS_ONE_LENGTH],
  )(values.addressLineOne),
  pinCode: messageOf(
    [isEmpty, texts.PINCODE],
    [isShorterThan(6), messages.PINCODE_LENGTH],
  )(values.pinCode),
  cityName: values.cityName ? undefined : texts.SELECT_CITY_ADDRESS,
  stateName: values.stateName ? undefined : texts.SELECT_STATE_NAME,
  countryName: values.countryName ? undefined : texts.SELECT_COUNTRY_NAME,
});
