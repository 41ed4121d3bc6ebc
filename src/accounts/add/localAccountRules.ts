/*
 * Holds the typing rules and the final check for an account entered in a single form, bank and
 * account together. Unlike the rules in accountValidators.ts, these accept letters in the account
 * number. The typing rules and `localAccountErrors` share `routingNumberError` and
 * `repetitionError`, so a field gets the same message while typing and on submission. The number
 * and its confirmation depend on each other, so a change to the number may also set or clear the
 * error of the confirmation.
 */
import type { Errors, Rules } from '#/core/screen/form';
import { messages } from '#/core/tables/messages';
import { INVALID_ROUTING_NUMBER } from './accountValidators';
import type { AccountType } from './newAccount';

/**
 * `accountType` has no typing rule here; `localAccountErrors` just requires that one is chosen.
 */
export interface LocalAccount {
  bankABANumber: string;
  accountNumber: string;
  confirmAccountNumber: string;
  accountType?: AccountType;
  accountNickname: string;
}

/**
 * Leaves out `accountType`, so no type is chosen at the start.
 */
export const noLocalAccount: LocalAccount = {
  bankABANumber: '',
  accountNumber: '',
  confirmAccountNumber: '',
  accountNickname: '',
};

const texts = messages.SENDER_DETAILS;
const MISMATCH = texts.ERROR_MSG_INVALID_CONFIRM_ACCOUNT_NUMBER;

/** Accepts letters and digits; any other character leaves the field unchanged. */
const lettersOr = (text: string, before: string) => (/^[A-Za-z0-9]*$/.test(text) ? text : before);

/**
 * These rules return the former value for text with a refused character: 'ab-' after 'ab' leaves
 * 'ab'. The routing number differs, returning undefined unless the text is digits or empty.
 */
export const localAccountRules: Rules<LocalAccount> = {
  bankABANumber: (text) =>
    /^\d*$/.test(text) ? { value: text, error: routingNumberError(text) } : undefined,

  accountNumber(text, { values, errors }) {
    const { confirmAccountNumber: repeated } = values;
    const isShort = text.length < texts.ACC_NUM_MIN_LEN;
    // Starts from the present error, so the confirmation keeps it when neither condition below
    // holds, as with a confirmation of one character that differs.
    let confirmAccountNumber = errors.confirmAccountNumber;
    // Waits for two characters: with '1' in the confirmation no mismatch is set yet, with '12' it
    // is.
    if (text !== repeated && repeated.length > 1) confirmAccountNumber = MISMATCH;
    // Equal but short numbers don't clear the error.
    if (text === repeated && !isShort) confirmAccountNumber = undefined;
    return {
      value: lettersOr(text, values.accountNumber),
      error: isShort ? texts.ERROR_MSG_INVALID_ACCOUNT_NUMBER : undefined,
      errors: { confirmAccountNumber },
    };
  },

  confirmAccountNumber: (text, { values }) => ({
    value: lettersOr(text, values.confirmAccountNumber),
    error: repetitionError(text, values.accountNumber),
  }),

  accountNickname: (text, { values }) => ({
    value: lettersOr(text, values.accountNickname),
    error: text ? undefined : texts.ERROR_BLANK_ACCOUNT_NICK_NAME,
  }),
};

const routingNumberError = (text: string) =>
  (!text && texts.ERROR_MSG_EMPTY_BANK_ABA_ROUTING_NUMBER) ||
  (text.length === texts.ABA_NUMBER_LEN ? undefined : INVALID_ROUTING_NUMBER);

const repetitionError = (text: string, accountNumber: string) =>
  (!text && texts.ERROR_MSG_EMPTY_CONFIRM_ACCOUNT_NUMBER) ||
  (text === accountNumber ? undefined : MISMATCH);

/** Returns the errors that "Verify Bank Account" shows. */
export const localAccountErrors = (account: LocalAccount): Errors<LocalAccount> => ({
  bankABANumber: routingNumberError(account.bankABANumber),
  accountNumber:
    (!account.accountNumber && texts.ERROR_MSG_EMPTY_ACCOUNT_NUMBER) ||
    (account.accountNumber.length < texts.ACC_NUM_MIN_LEN
      ? texts.ERROR_MSG_INVALID_ACCOUNT_NUMBER
      : undefined),
  confirmAccountNumber: repetitionError(account.confirmAccountNumber, account.accountNumber),
  accountType: account.accountType ? undefined : texts.ERROR_MSG_ACCOUNT_TYPE,
  accountNickname: account.accountNickname ? undefined : texts.ERROR_BLANK_ACCOUNT_NICK_NAME,
});

/** Country codes for looking up a bank, by country of residence. Other countries have none. */
export const lookUpCountries: Record<string, string | undefined> = {
  '77': 'USA',
  '61': 'CAN',
  '1': 'AUS',
  '33': 'SIN',
  '55': 'UK',
  '12': 'HONG',
};
