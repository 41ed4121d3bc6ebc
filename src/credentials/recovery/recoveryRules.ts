import {
  type Checked,
  unsupportedCharacterError,
  isEmpty,
  isLongerThan,
  isShorterThan,
  matches,
  messageOf,
} from '#/core/screen/textRules';
import { messages } from '#/core/tables/messages';

const {
  MOBILE_NUMBER_EMPTY_ERROR: empty,
  MOBILE_NUMBER_INVALID_ERROR: wrongLength,
  MOBILE_NUMBER_INVALID_ERROR_STARTING_WITH_0_AND_1: wrongStart,
} = messages;

/** The message under the mobile number when the form is submitted. */
export const mobileNumberError = messageOf(
  [isEmpty, empty],
  [isShorterThan(6), wrongLength],
  [matches(/^0/), wrongStart],
);

const typingError = messageOf(
  [isEmpty, empty],
  [matches(/^[01]$/), wrongStart],
  [isShorterThan(6), wrongLength],
  [isLongerThan(13), wrongLength],
);

/** Accepts only digits; other input just clears the message. */
export const typeMobileNumber = (text: string): Checked =>
  /^\d*$/.test(text) ? { value: text, error: typingError(text) } : {};

/** Ignores spaces around a user id. */
export function typeUserId(text: string): Checked {
  const value = text.trim();
  return { value, error: unsupportedCharacterError(value, 'a user ID') ?? userIdError(value) };
}

const userIdError = messageOf(
  [isEmpty, messages.ERROR_EMPTY_USER_ID],
  [isLongerThan(50), messages.ERROR_VALIDATE_USER_ID],
);
