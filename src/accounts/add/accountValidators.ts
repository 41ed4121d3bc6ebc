/*
 * Decides which text the bank and account fields accept and which errors they show. The rules run
 * on a change of one field and return its new value and error, sometimes with changes to a related
 * field; returning undefined yields neither. `bankErrors`, `openingErrors` and `accountErrors`
 * instead judge complete entries, when a page opens or a step is to be left. Both groups draw on
 * the same limits and texts, and `INVALID_ROUTING_NUMBER` also serves as a marker that is compared
 * later.
 */
import type { Errors, Form, Rules } from '#/core/screen/form';
import { isPasted } from '#/core/screen/textRules';
import { messages } from '#/core/tables/messages';
import type { AccountType } from './newAccount';

const texts = messages.SENDER_DETAILS;
/**
 * Needs at least one digit, so empty text fails too; the rules therefore handle empty text before
 * this test.
 */
const digits = /^\d+$/;
const zeros = /^0+$/;

export interface BankEntries {
  bankABANumber: string;
  remitterBankName: string;
  accountType?: AccountType;
}

export const bankRules: Rules<BankEntries> = {
  bankABANumber(text) {
    // The bank name and account type belong to the number, so emptying it clears them as well.
    if (!text) {
      return {
        value: '',
        error: texts.ERROR_MSG_EMPTY_BANK_ABA_ROUTING_NUMBER,
        values: { remitterBankName: '', accountType: undefined },
      };
    }
    if (!digits.test(text)) return { value: '' };
    const isShort = text.length < texts.ACC_NUM_MIN_LEN;
    return { value: text, error: isShort ? INVALID_ROUTING_NUMBER : undefined };
  },
};

/**
 * `bankErrors` recognises a rejected number by comparing with this very text, so whoever reports
 * one has to use this constant. The rules above may mention it before its declaration because they
 * run after the module has loaded.
 */
export const INVALID_ROUTING_NUMBER = texts.ERROR_MSG_INVALID_BANK_ABA_ROUTING_NUMBER;

/** Returns what blocks the step. If the service finds no bank, the number has to be changed. */
export function bankErrors({ values, errors }: Form<BankEntries>): Errors<BankEntries> {
  const { bankABANumber, accountType } = values;
  // A number of the right length is still invalid if it is all zeros or if the form already
  // carries the rejection from an earlier lookup.
  const isInvalid =
    bankABANumber.length !== texts.ABA_NUMBER_LEN ||
    zeros.test(bankABANumber) ||
    errors.bankABANumber === INVALID_ROUTING_NUMBER;
  // Empty text would also fail the length check, so it is tested first to get its own message.
  return {
    bankABANumber: bankABANumber
      ? isInvalid
        ? INVALID_ROUTING_NUMBER
        : undefined
      : texts.ERROR_MSG_EMPTY_BANK_ABA_ROUTING_NUMBER,
    accountType: accountType ? undefined : texts.ERROR_MSG_ACCOUNT_TYPE,
  };
}

export interface AccountEntries {
  accountNumber: string;
  confirmAccountNumber: string;
  nickName: string;
}

const MISMATCH = texts.ERROR_MSG_INVALID_CONFIRM_ACCOUNT_NUMBER;

export const isAllZeros = (accountNumber: string) => zeros.test(accountNumber);

/**
 * Empty text counts as short, which is how `accountErrors` also catches a missing account number.
 */
const isShort = (accountNumber: string) => accountNumber.length < texts.ACC_NUM_MIN_LEN;

export const accountRules: Rules<AccountEntries> = {
  accountNumber(text, { values, errors }) {
    const { accountNumber: before, confirmAccountNumber: repeated } = values;
    if (isPasted(text, before)) return undefined;
    // Refused text leaves the former value in place, while the error still describes what was
    // typed: after '12', typing '12a' keeps '12' and reports that the number must be numeric. A
    // digit beyond the maximum is dropped without an error.
    const isRefused = Boolean(text) && (!digits.test(text) || text.length > texts.ACC_NUM_MAX_LEN);
    const accountNumber = isRefused ? before : text;
    const rule = {
      value: accountNumber,
      error: numberError(text),
      errors: { confirmAccountNumber: errors.confirmAccountNumber },
    };
    // A single character in the confirmation is too early to call a mismatch. If neither branch
    // applies, the confirmation keeps the error it had.
    if (accountNumber !== repeated && repeated.length > 1) {
      rule.errors.confirmAccountNumber = MISMATCH;
    } else if (accountNumber === repeated && !isShort(repeated)) {
      rule.errors.confirmAccountNumber = undefined;
    }
    return rule;
  },

  confirmAccountNumber(text, { values }) {
    if (isPasted(text, values.confirmAccountNumber)) return undefined;
    if (!text) return { value: '', error: texts.ERROR_MSG_EMPTY_CONFIRM_ACCOUNT_NUMBER };
    if (!digits.test(text)) return { ...kept(values), error: texts.ERROR_MSG_NUMERIC_CONFACC };
    // The comparison below uses the value that stays in the field, not the overlong text.
    const taken = text.length > texts.ACC_NUM_MAX_LEN ? kept(values) : { value: text };
    return { ...taken, error: taken.value === values.accountNumber ? undefined : MISMATCH };
  },

  nickName(text, { values }) {
    if (!text) return { value: '', error: texts.ERROR_MSG_BLANK_ACCOUNT_NICK_NAME };
    if (/[^\w\s]/.test(text)) {
      return {
        value: text.replace(/[^\w\s]/g, ''),
        error: texts.NICK_NAME_NO_SPECIAL_CHARACTERS,
      };
    }
    // Spaces and underscores pass the test above but not this one, so they are ignored silently:
    // 'my ' stays 'my'. Other special characters are removed with an error: 'my-bank' becomes
    // 'mybank'.
    const isTaken = /^[A-Za-z0-9]+$/.test(text) && text.length <= texts.NICK_NAME_MAX_LEN;
    return { value: isTaken ? text : values.nickName };
  },
};

const kept = ({ confirmAccountNumber }: AccountEntries) => ({ value: confirmAccountNumber });

function numberError(text: string) {
  if (!text) return texts.ERROR_MSG_EMPTY_ACCOUNT_NUMBER;
  if (!digits.test(text)) return texts.ERROR_MSG_NUMERIC;
  return isShort(text) ? texts.ERROR_MSG_INVALID_ACCOUNT_NUMBER : undefined;
}

/** Checks what an earlier visit left in the fields, as soon as the page opens. */
export const openingErrors = ({
  accountNumber,
  confirmAccountNumber,
}: AccountEntries): Errors<AccountEntries> => ({
  accountNumber:
    accountNumber && isShort(accountNumber) ? texts.ERROR_MSG_INVALID_ACCOUNT_NUMBER : undefined,
  confirmAccountNumber:
    confirmAccountNumber && confirmAccountNumber !== accountNumber ? MISMATCH : undefined,
});

/** Returns what blocks the review. `isNew`: the service doesn't have the account yet. */
export const accountErrors = (
  { accountNumber, confirmAccountNumber, nickName }: AccountEntries,
  isNew: boolean,
): Errors<AccountEntries> => ({
  accountNumber:
    (!isNew && ACCOUNT_EXISTS) ||
    (isShort(accountNumber) ? texts.ERROR_MSG_INVALID_ACCOUNT_NUMBER : undefined),
  confirmAccountNumber:
    (!confirmAccountNumber && texts.ERROR_MSG_EMPTY_CONFIRM_ACCOUNT_NUMBER) ||
    (confirmAccountNumber === accountNumber ? undefined : MISMATCH),
  nickName: nickName ? undefined : texts.ERROR_MSG_BLANK_ACCOUNT_NICK_NAME,
});

export const ACCOUNT_EXISTS =
  'Please note that the e-Transfer account being registered by you already exists on Tarvelo.';
