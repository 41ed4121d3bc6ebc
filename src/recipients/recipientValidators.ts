/*
 * Builds the checks for the fields of the recipient forms. Most are made by `typingRule` from a
 * pattern for the characters that may be typed and a list of pairs, each a test that is true for
 * bad text and the message for it. A pattern often appears twice, once to refuse the typing and
 * once to supply the message that explains the refusal. Rules that depend on more than the text,
 * such as the dialling code, choose between or wrap these checks.
 */
import {
  emailAddress,
  isEmpty,
  isLongerThan,
  isShorterThan,
  matches,
  doesNotMatch,
  messageOf,
  onlyLetters,
  typingRule,
  type Checked,
} from '#/core/screen/textRules';
import { messages } from '#/core/tables/messages';

const texts = messages.ADD_RECIPIENT_VALIDATION;
const accountTexts = messages.SENDER_DETAILS;

/**
 * Like the other patterns here, this needs at least one character, so an empty text doesn't match.
 * Checks of optional fields must therefore test for emptiness themselves.
 */
export const digits = /^[0-9]+$/;
export const letters = /^[a-zA-Z]+$/;
export const lettersAndDigits = /^[0-9a-zA-Z]+$/;
const addressCharacters = /^[ 0-9a-zA-Z.,/-]+$/;
/**
 * The brackets and the backslash are escaped where the class needs it, and the hyphen stands last
 * so that it means itself and not a range.
 */
const entityCharacters = /^[0-9a-zA-Z@&(){}[\\\]., -]+$/;
const emailCharacters = /^[0-9a-zA-Z@._'-]+$/;

/** Four letters, a zero, and six letters or digits. */
export const ifscPattern = /^[a-zA-Z]{4}0[A-Z0-9a-z]{6}$/;

/**
 * The typing pattern is looser than the code's format, so a half-typed code stays in the field.
 * HDFC1000001 is kept with an error, as its fifth character isn't a zero; HDFC-000001 is refused
 * for its hyphen.
 */
export const validateIfscCode = typingRule(
  lettersAndDigits,
  [isEmpty, texts.IFSC_CODE],
  [doesNotMatch(ifscPattern), texts.VALID_IFSC],
);

export const validateNickName = typingRule(
  lettersAndDigits,
  [isEmpty, accountTexts.ERROR_MSG_BLANK_ACCOUNT_NICK_NAME],
  [doesNotMatch(lettersAndDigits), texts.NICKNAME_VALID],
  [isShorterThan(3), texts.NICKNAME_LENGTH],
);

const nameOf = typingRule(
  /^[a-zA-Z ]+$/,
  [isEmpty, texts.FIRST_NAME],
  [doesNotMatch(/^[a-zA-Z ]+$/), texts.FIRST_NAME_ONLY_LETTERS],
  [isLongerThan(50), texts.FIRST_NAME_RECIPIENT_MAX_LENGTH],
  [isShorterThan(3), texts.FIRSTNAME_LENGTH],
);

/** Refuses a single space, as no name begins with one. */
export const validateFirstName = (text: string): Checked | undefined =>
  text === ' ' ? undefined : nameOf(text);

/**
 * Unlike a first name, a last name can't contain a space: "Ra o" is refused.
 */
export const validateLastName = typingRule(
  letters,
  [isEmpty, texts.LAST_NAME],
  [doesNotMatch(letters), texts.LAST_NAME_ONLY_LETTERS],
  [isLongerThan(20), texts.LAST_NAME_MAX_LENGTH],
  [isShorterThan(3), texts.LAST_NAME_MIN_LENGTH],
);

export const validateEmailId = typingRule(
  emailCharacters,
  [isEmpty, texts.EMAIL_ID],
  [isLongerThan(50), texts.VALID_50_EMAIL_ID],
  [doesNotMatch(emailAddress), texts.VALID_EMAIL_ID],
);

/** Accepts spaces, as the bank's own city names have them: "NEW DELHI". */
export const validateCityName = typingRule(
  /^[a-zA-Z ]+$/,
  [isEmpty, texts.SELECT_CITY_ADDRESS],
  [doesNotMatch(/^[a-zA-Z ]+$/), onlyLetters('City')],
  [isShorterThan(3), texts.CITY_LENGTH],
);

/**
 * For +91, the second pattern finds one digit from 2 to 9 written ten times, such as 2222222222,
 * and the sequence 9876543210. The `\2` refers to the inner group, so another group before it
 * would change its number. Codes other than these two get no message, whatever the length.
 */
const mobileNumberOf = {
  '+91': typingRule(
    digits,
    [isEmpty, texts.MOBILE_NUMBER],
    [matches(/^[01]/), texts.VALID_US_MOBILE_NUMBER],
    [matches(/^(([2-9])\2{9}|9876543210)$/), texts.VALID_MOBILE_NUMBER],
    [doesNotMatch(/^.{10}$/), texts.MOBILE_NUMBER_LENGTH],
  ),
  '+1': typingRule(
    digits,
    [isEmpty, texts.MOBILE_NUMBER],
    [matches(/^[01]/), texts.VALID_US_MOBILE_NUMBER],
    [doesNotMatch(/^.{10}$/), texts.MOBILE_NUMBER_LENGTH],
  ),
  other: typingRule(digits),
};

/**
 * The comparison also narrows the code to a key of the table; '+44', for example, uses `other`.
 */
export const validateMobileNumber = (text: string, diallingCode: string): Checked =>
  mobileNumberOf[diallingCode === '+91' || diallingCode === '+1' ? diallingCode : 'other'](text);

/**
 * Refuses two sequences, one digit written eight times, and one to seven zeros. So 0000 is an
 * error, but nine zeros match none of these and pass.
 */
export const validatePhoneNumber = typingRule(
  digits,
  [isEmpty, texts.PHONE_NUMBER],
  [matches(/^(12345678|87654321|(\d)\2{7}|0{1,7})$/), texts.PHONE_NUMBER_VALID],
);

/**
 * An empty area code passes, as the pattern needs at least one zero.
 */
export const validateAreaCode = typingRule(digits, [matches(/^0{1,6}$/), texts.VALID_AREA_CODE]);

export const validateAddressOne = typingRule(
  addressCharacters,
  [isEmpty, texts.ADDRESS_ONE],
  [doesNotMatch(addressCharacters), texts.VALID_ADDRESS],
  [isShorterThan(3), texts.ADDRESS_ONE_LENGTH],
);

/**
 * The second line is optional. Without the test for emptiness, a blank one would get the message
 * about characters.
 */
export const validateAddressTwo = typingRule(addressCharacters, [
  (text) => !isEmpty(text) && !addressCharacters.test(text),
  texts.VALID_ADDRESS,
]);

/**
 * Checks only the minimum; the address form limits its field to six characters.
 */
export const validatePinCode = typingRule(
  digits,
  [isEmpty, texts.PINCODE],
  [isShorterThan(6), texts.PINCODE_LENGTH],
);

export const validateEntityName = typingRule(
  entityCharacters,
  [isEmpty, texts.ENTITY_NAME],
  [doesNotMatch(entityCharacters), texts.ENTITY_SPECIAL],
  [isShorterThan(3), texts.VALID_ENTITY_NAME],
  [isLongerThan(100), texts.MAX_ENTITY_NAME],
);

/** The import-export code of a business; not every business has one. */
export const validateIECode = typingRule(
  lettersAndDigits,
  [(text) => !isEmpty(text) && !lettersAndDigits.test(text), texts.IECODE_SPECIAL],
  [(text) => !isEmpty(text) && text.length !== 10, texts.IECODE_LENGTH],
);

/** The account number in the one-page form: any number of digits. */
export const validateDigits = typingRule(
  digits,
  [isEmpty, accountTexts.ERROR_MSG_EMPTY_ACCOUNT_NUMBER],
  [doesNotMatch(digits), accountTexts.ERROR_MSG_INVALID_ACCOUNT_NUMBER],
);

/** A routing number, which identifies its bank. Unused. */
export function validateABANumber(
  text: string,
): (Checked & { remitterBankName: string }) | undefined {
  // Refuses the typing without a message. The empty text is let through, so that the field can be
  // cleared and then gets its own error.
  if (!isEmpty(text) && !digits.test(text)) return undefined;
  // The bank's name goes away again as soon as a digit is added or removed.
  const isWhole = text.length === accountTexts.ABA_NUMBER_LEN;
  return {
    value: text,
    error: routingNumberError(text),
    remitterBankName: isWhole ? 'US Bank' : '',
  };
}

/**
 * An empty text fails both tests, so the one for emptiness comes first. The constant may follow
 * the function that uses it, because it is read only when that function is called.
 */
const routingNumberError = messageOf(
  [isEmpty, accountTexts.ERROR_MSG_EMPTY_BANK_ABA_ROUTING_NUMBER],
  [
    (text) => text.length !== accountTexts.ABA_NUMBER_LEN,
    accountTexts.ERROR_MSG_INVALID_BANK_ABA_ROUTING_NUMBER,
  ],
);
