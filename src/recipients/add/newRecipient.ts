import { isPasted } from '#/core/screen/textRules';
import type { Errors, Form, bindForm, Rules } from '#/core/screen/form';
import { messages } from '#/core/tables/messages';
import type { Branch, NewRecipient, RecipientBank } from '#/recipients/recipientRequests';
import {
  ifscPattern,
  validateCityName,
  validateDigits,
  validateEmailId,
  validateFirstName,
  validateIfscCode,
  validateNickName,
} from '#/recipients/recipientValidators';

/** A branch, with the code by which it was found. */
export interface FoundBranch extends Branch {
  ifscCode: string;
}

/** The values of the form for a new recipient. */
export interface Entries {
  firstName: string;
  emailId: string;
  relSelection: string;
  bank: RecipientBank;
  ifscCode: string;
  /** The branch of the last code that the service knew. */
  branch?: FoundBranch;
  accountNumber: string;
  nickName: string;
  cityName: string;
  isConfirmed: boolean;
}

export type RecipientForm = ReturnType<typeof bindForm<Entries>>;

export const noEntries: Entries = {
  firstName: '',
  emailId: '',
  relSelection: '',
  bank: 'quorlan',
  ifscCode: '',
  branch: undefined,
  accountNumber: '',
  nickName: '',
  cityName: '',
  isConfirmed: false,
};

/** What fields accept while the customer types, and their errors, which don't block adding. */
export const entryRules: Rules<Entries> = {
  firstName: validateFirstName,
  emailId: validateEmailId,
  ifscCode: validateIfscCode,
  accountNumber: (text, { values }) =>
    isPasted(text, values.accountNumber) ? undefined : validateDigits(text),
  nickName: validateNickName,
  cityName: validateCityName,
};

const texts = messages.ADD_RECIPIENT_VALIDATION;

/**
 * Returns what blocks the addition. This is less strict than the rules for typing on purpose, as a
 * real name may have two letters. `refusal` is the service's reason for refusing the account.
 */
export function entryErrors({ values }: Form<Entries>, refusal?: string): Errors<Entries> {
  const isOther = values.bank === 'neft';
  return {
    ifscCode: isOther && !ifscPattern.test(values.ifscCode) ? texts.VALID_IFSC : undefined,
    cityName: isOther && !values.cityName ? texts.CITY : undefined,
    firstName: values.firstName ? undefined : texts.FIRST_NAME,
    emailId: values.emailId ? undefined : texts.EMAIL_ID,
    accountNumber: values.accountNumber ? refusal : texts.ERROR_MSG_EMPTY_ACCOUNT_NUMBER,
    nickName: values.nickName ? undefined : texts.NICK_NAME,
    isConfirmed: values.isConfirmed ? undefined : 'Please confirm',
    relSelection: values.relSelection ? undefined : 'Please enter Relationship field',
  };
}

/** Whether two forms have the same account. Two banks can use the same account number. */
export const isSameAccount = (one: Entries, other: Entries) =>
  one.accountNumber === other.accountNumber &&
  one.bank === other.bank &&
  one.ifscCode === other.ifscCode;

/** Returns the branch for the code in the form, ignoring one that was found for another code. */
export const branchOf = ({ ifscCode, branch }: Entries): Branch | undefined =>
  branch?.ifscCode.toUpperCase() === ifscCode.toUpperCase() ? branch : undefined;

export const branchText = ({ BANKDESC, BRANCHDESC, CITYDESC }: Branch) =>
  [BANKDESC, BRANCHDESC, CITYDESC].filter(Boolean).join(', ');

/** Converts the entries to what the service expects. */
export function recipientOf(entries: Entries): NewRecipient {
  const branch = branchOf(entries);
  const isOther = entries.bank === 'neft';
  // Deleting the first word of a name leaves the space after it.
  const name = entries.firstName.trim();
  const city = entries.cityName.trim();
  return {
    fname: name,
    lname: null,
    name,
    nickName: entries.nickName,
    email: entries.emailId,
    accountNumber: entries.accountNumber,
    city,
    relation: entries.relSelection,
    ifscOrRegular: isOther ? 'bank-ifsc-code' : null,
    ifscCode: isOther ? entries.ifscCode : null,
    bankDesc: null,
    locationDesc: isOther ? city : null,
    branchIds: isOther
      ? [branch?.BANKID ?? '', branch?.BRANCHID ?? '', branch?.CITYID ?? '']
      : [null, null, null],
  };
}
