import type { AccountVerificationTarget } from '#/accounts/accountTarget';
import { type AccountListReply, accountsOf } from '#/accounts/list/accountListRequests';
import type { messages } from '#/core/tables/messages';
import { isSuccess } from '#/core/transport/request';

export type AccountType = (typeof messages.ACCOUNT_TYPE)[number];

/** A new account on its way from page to page; each passes on what it does not ask for itself. */
export interface NewSenderAccountParams {
  /** The routing number. */
  bankABANumber?: string;
  remitterBankName?: string;
  selectedAccountType?: AccountType;
  /** How the bank's accounts are proved: "Y" by the partner, "N" by a statement, "NA" not at all. */
  yodleeFlag?: string;
  accountNumber?: string;
  confirmAccountNumber?: string;
  nickName?: string;
}

declare module '#/core/navigation/types' {
  interface RouteParams {
    NewAddAccount: NewSenderAccountParams;
    AccountDetails: NewSenderAccountParams;
    SenderReceipt: NewSenderAccountParams;
  }
}

/** The account that has been registered, as the ways to prove it know it. */
export const targetOfNew = (
  account: NewSenderAccountParams,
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
  { accountNumber, bankABANumber }: NewSenderAccountParams,
) {
  if (!isSuccess(status)) throw new Error('The accounts are not known.');
  return [...accountsOf(achAcc), ...accountsOf(bankAcc)].find(
    ({ ACCOUNTNO, ROUTINGNO }) => ACCOUNTNO === accountNumber && ROUTINGNO === bankABANumber,
  );
}

/** Whether nothing has changed since an account was registered. */
export const isSameAccount = (
  one: NewSenderAccountParams | undefined,
  other: NewSenderAccountParams,
) =>
  one?.accountNumber === other.accountNumber &&
  one?.bankABANumber === other.bankABANumber &&
  one?.nickName === other.nickName &&
  one?.selectedAccountType?.key === other.selectedAccountType?.key;
