import type { AccountVerificationTarget } from '#/accounts/accountTarget';
import { type AccountListReply, accountsOf } from '#/accounts/list/accountListRequests';
import { changePrefData, getPrefData, removePrefData } from '#/core/store/deviceStore';
import { StorageKey } from '#/core/store/storageKeys';
import type { messages } from '#/core/tables/messages';
import { isSuccess } from '#/core/transport/request';

export type AccountType = (typeof messages.ACCOUNT_TYPE)[number];

/**
 * A bank account that a customer has begun to add. It lives in the store alone, from the first change of the
 * first step until the service has registered it; each step reads it there as it opens.
 */
export interface NewAccount {
  /** The routing number. */
  bankABANumber?: string;
  remitterBankName?: string;
  selectedAccountType?: AccountType;
  /** How the bank's accounts are proved: "Y" by the partner, "N" by a statement, "NA" not at all. */
  yodleeFlag?: string;
  accountNumber?: string;
  confirmAccountNumber?: string;
  nickName?: string;
  /** How many steps have been checked; who changes one has to pass it again. */
  stepsDone?: number;
  /** What a registration has sent, and no answer has refused: the service may have it. */
  sent?: SentAccount;
  /** The account is registered; the list of accounts tells what is due for it. */
  isRegistered?: boolean;
}

type SentAccount = Pick<NewAccount, 'bankABANumber' | 'accountNumber' | 'nickName'>;

declare module '#/core/store/deviceStore' {
  interface StoredValues {
    new_account: NewAccount;
  }
}

export const readNewAccount = async (): Promise<NewAccount> =>
  (await getPrefData(StorageKey.NEW_ACCOUNT)) ?? {};

export const noteNewAccount = (changes: NewAccount) =>
  void changePrefData(StorageKey.NEW_ACCOUNT, (account) => ({ ...account, ...changes }));

export const forgetNewAccount = () => void removePrefData(StorageKey.NEW_ACCOUNT);

/** What the service may have of an account since a registration whose answer got lost. */
export async function readSent({ bankABANumber, accountNumber }: NewAccount) {
  const { sent } = await readNewAccount();
  const isSame = sent?.bankABANumber === bankABANumber && sent?.accountNumber === accountNumber;
  return isSame ? sent : undefined;
}

/** The account that has been registered, as the ways to prove it know it. */
export const targetOfNew = (
  account: NewAccount,
  achacnid: AccountVerificationTarget['achacnid'],
): AccountVerificationTarget => ({
  achacnid,
  accno: account.accountNumber,
  remBankName: account.remitterBankName,
  abaRTNo: account.bankABANumber,
  nickName: account.nickName,
  yodleeFlag: account.yodleeFlag,
});

/** The account among those that the service has; a number alone may belong to two banks. */
export function findAccount(
  { status, achAcc, bankAcc }: AccountListReply,
  { accountNumber, bankABANumber }: NewAccount,
) {
  if (!isSuccess(status)) throw new Error('The accounts are not known.');
  return [...accountsOf(achAcc), ...accountsOf(bankAcc)].find(
    (row) =>
      (row.ACCOUNTNO || row.REMACCOUNTNUMBER) === accountNumber &&
      (row.ROUTINGNO || row.REMBANKSORTNUMBER) === bankABANumber,
  );
}
