/*
 * Holds the rules for choosing an MPIN, for a first one and for one that replaces a known one. The
 * typing rules pass the text through `typeDigits`, which decides whether it is stored, and then
 * through the same error functions that the submit checks use, so both moments agree on what is
 * wrong. Typing checks the changed field alone, so the submit checks are needed to catch a
 * confirmation that an edit of `mpin` has made stale.
 */
import type { Errors, Form, Rules } from '#/core/screen/form';
import { type Checked, isEmpty, isShorterThan, messageOf } from '#/core/screen/textRules';
import { messages } from '#/core/tables/messages';

export interface NewMpin {
  mpin: string;
  confirmation: string;
}

export interface ChangedMpin extends NewMpin {
  current: string;
}

const digitsError = (mpin: string, emptyText: string = messages.MPIN_EMPTY_ERROR) =>
  messageOf([isEmpty, emptyText], [isShorterThan(4), messages.MPIN_ERROR])(mpin);

const confirmationError = (
  { mpin, confirmation }: NewMpin,
  emptyText: string = messages.CONFIRM_MPIN_EMPTY_ERROR,
) => {
  if (!confirmation) return emptyText;
  return confirmation === mpin ? undefined : messages.CONFIRM_MPIN_DOESNT_MATCH_ERROR;
};

const repeatedError = ({ mpin, current }: ChangedMpin) =>
  mpin === current ? messages.MPIN.Choose_Another_MPIN : undefined;

/** Accepts up to four digits; other input leaves the field unchanged. */
function typeDigits(text: string, errorOf: (digits: string) => string | undefined): Checked {
  const digits = text.trim();
  // The pattern also matches an empty string, so a cleared field is stored and gets its empty
  // message from `errorOf`.
  if (!/^\d*$/.test(digits)) return { error: messages.MPIN_INVALID_ERROR };
  // The fifth digit yields neither a value nor an error: typing 12345 over 9999 leaves 9999
  // without a message.
  return digits.length > 4 ? {} : { value: digits, error: errorOf(digits) };
}

/** The rules while the customer types. */
export const newMpinRules: Rules<NewMpin> = {
  mpin: (text) => typeDigits(text, digitsError),
  // `values` still holds the confirmation from before this keystroke, so the typed one has to
  // override it.
  confirmation: (text, { values }) =>
    typeDigits(text, (confirmation) => confirmationError({ ...values, confirmation })),
};

/** The messages when the customer confirms a first MPIN, or one that replaces a forgotten one. */
export const newMpinErrors = ({ values }: Form<NewMpin>): Errors<NewMpin> => ({
  mpin: digitsError(values.mpin),
  confirmation: confirmationError(values),
});

export const changedMpinRules: Rules<ChangedMpin> = {
  current: (text) => typeDigits(text, digitsError),
  // The digits are checked first. If `mpin` and `current` are both empty they are equal too, and
  // the customer should read that the field is empty, not that another MPIN is needed.
  mpin: (text, { values }) =>
    typeDigits(text, (mpin) => digitsError(mpin) ?? repeatedError({ ...values, mpin })),
  confirmation: (text, { values }) =>
    typeDigits(text, (confirmation) => confirmationError({ ...values, confirmation })),
};

export const changedMpinErrors = ({ values }: Form<ChangedMpin>): Errors<ChangedMpin> => ({
  current: digitsError(values.current, 'Current MPIN cannot be empty'),
  mpin: digitsError(values.mpin, 'New MPIN cannot be empty') ?? repeatedError(values),
  confirmation: confirmationError(values, 'Please confirm new MPIN'),
});
