import type { AccountVerificationTarget } from '#/accounts/accountTarget';
import { type AccountListReply, accountsOf } from '#/accounts/list/accountListRequests';
import { changePrefData, getPrefData, removePrefData } from '#/core/store/deviceStore';
import { StorageKey } from '#/core/store/storageKeys';
import type { messages } from '#/core/tables/messages';
import { isSuccess } from '#/core/transport/request';

export type AccountType = (typeof messages.ACCOUNT_TYPE)[number];

/**
 * A bank account that the customer is adding. It exists only in the store, from the first change in
 * the first step until the service has registered it; each step reads it when it opens.
 */
export interface NewAccount {
  /** The bank's routing number. */
  bankABANumber?: string;
  remitterBankName?: string;
  selectedAccountType?: AccountType;
  /** How accounts are verified: "Y" by the partner, "N" by a statement, "NA" not at all. */
  yodleeFlag?: string;
  accountNumber?: string;
  confirmAccountNumber?: string;
  nickName?: string;
  /** How many steps are complete. A step that is changed has to be completed again. */
  stepsDone?: number;
  /** What was sent to register the account, unless it was refused: the service may have it. */
  sent?: SentAccount;
  /** The account is registered. The list of accounts shows what to do next. */
  isRegistered?: boolean;
}

export type SentAccount = Pick<
  NewAccount,
  'bankABANumber' | 'accountNumber' | 'nickName' | 'selectedAccountType'
>;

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

/** Returns what was sent to register this account, if anything: the service may have it already. */
export async function readSent({ bankABANumber, accountNumber }: NewAccount) {
  const { sent } = await readNewAccount();
  const isSame = sent?.bankABANumber === bankABANumber && sent?.accountNumber === accountNumber;
  return isSame ? sent : undefined;
}

/** Describes a registered account for the pages that verify it. */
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

/** Finds the account in the service's lists. Two banks can use the same account number. */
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
