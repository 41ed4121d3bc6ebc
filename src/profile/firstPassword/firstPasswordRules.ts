/*
 * Judges the entries at two moments. `typingRules` runs on a change to a field and returns the
 * value to keep with its error, while `stepErrors` judges the fields of one step when it is
 * submitted.
 */
import type { Errors, Rules } from '#/core/screen/form';
import { confirmationError, newPasswordError } from '#/core/screen/newPassword';
import {
  emailAddress,
  isEmpty,
  isLongerThan,
  isShorterThan,
  doesNotMatch,
  messageOf,
} from '#/core/screen/textRules';
import { messages } from '#/core/tables/messages';
import { readCode } from '#/ui/otpCode';

export interface Entries {
  email: string;
  otp: string;
  password: string;
  confirmation: string;
}

const noEmail = [isEmpty, messages.FIELD_EMAIL_IS_REQUIRED] as const;

const typedEmailError = messageOf(
  [...noEmail],
  [isLongerThan(50), messages.EMAIL_INVALID_ERROR_MAX_LENGTH],
  [(text) => !emailAddress.test(text.trim()), messages.EMAIL_INVALID_ERROR],
);
const emailError = messageOf(
  [...noEmail],
  [doesNotMatch(emailAddress), messages.EMAIL_INVALID_ERROR],
);
const codeError = messageOf([isShorterThan(6), 'please enter the otp']);
const passwordError = (password: string) =>
  newPasswordError(password, messages.ERROR_PASSWORD_EMPTY);

export const typingRules: Rules<Entries> = {
  email: (value) => ({ value, error: typedEmailError(value) }),
  otp(text, { values: { otp: before } }) {
    // A message that is pasted after an old code contains a new one.
    const pasted = text.startsWith(before) ? readCode(text.slice(before.length), 6) : '';
    // With "12" before and "123" now, the added "3" is no full code, so the whole text is read
    // instead.
    const value = pasted.length === 6 ? pasted : readCode(text, 6);
    // A shorter value that differs from the text means that something was dropped from it. A plain
    // "123" passes here, and `codeError` objects to its length on submitting.
    if (value.length < 6 && value !== text) return { value, error: 'Otp should be numeric' };
    return { value, error: value ? undefined : 'Please enter the Otp' };
  },
  password: (value) => ({ value, error: passwordError(value) }),
  // A later change of the password doesn't update this error; `stepErrors` compares the two again.
  confirmation: (value, { values }) => ({
    value,
    error: confirmationError(value, values.password),
  }),
};

export type Step = 'email' | 'code' | 'password';

/** The errors shown when a step is submitted. */
export const stepErrors: Record<Step, (values: Entries) => Errors<Entries>> = {
  email: ({ email }) => ({ email: emailError(email) }),
  code: ({ otp }) => ({ otp: codeError(otp) }),
  password: ({ password, confirmation }) => ({
    password: passwordError(password),
    confirmation: confirmationError(confirmation, password),
  }),
};
