import {
  type Checked,
  isEmpty,
  isLongerThan,
  isShorterThan,
  doesNotMatch,
  messageOf,
  plainZip,
} from '#/core/screen/textRules';
import { messages } from '#/core/tables/messages';

const userIdError = messageOf(
  [isEmpty, messages.ERROR_EMPTY_USER_ID],
  [doesNotMatch(/^[\w@.-]*$/), messages.EMAIL_INVALID_ERROR],
);

export function typeUserId(text: string): Checked {
  const value = text.trim();
  return { value, error: userIdError(value) };
}

const mobileNumberError = messageOf(
  [isEmpty, messages.ENTER_MOBILE_NO],
  [isShorterThan(6), messages.MOBILE_NUMBER_INVALID_ERROR],
);

/** Accepts only digits. A number too long for the country gets a message, but can be sent. */
export function typeMobileNumber(text: string, mostDigits: 12 | 13): Checked {
  const value = text.trim();
  const isTooLong = isLongerThan(mostDigits)(text);
  const tooLong =
    mostDigits === 13 ? messages.MOBILE_MAX_VALIDATION13 : messages.MOBILE_MAX_VALIDATION;
  if (!/^\d*$/.test(value)) return { error: isTooLong ? tooLong : undefined };
  return { value, error: isTooLong ? tooLong : mobileNumberError(value) };
}

const zipError = messageOf(
  [isEmpty, messages.ZIPCODE_ERROR],
  [isShorterThan(4), messages.ZIPCODE_INVALID],
);

/** Accepts only letters and digits, and drops spaces and hyphens. */
export function typeZip(text: string): Checked {
  const value = plainZip(text);
  return value === undefined ? {} : { value, error: zipError(value) };
}
