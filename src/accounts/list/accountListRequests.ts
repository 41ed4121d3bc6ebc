import type { Customer } from '#/core/customer';
import type { ServiceId } from '#/core/store/deviceStore';
import { serviceNames } from '#/core/tables/serviceNames';
import { encodeBase64 } from '#/core/transport/encodeBase64';
import { post, type ApiResponse } from '#/core/transport/request';
import { rowsOf } from '#/core/transport/rows';

/** One of the customer's own accounts, from which transfers are paid. */
export interface SenderAccountRow {
  /** May be missing for an account from which the customer sends money by hand. */
  ACHACNID?: ServiceId;
  NICKNAME?: string;
  BANKNAME?: string;
  ACCOUNTNO?: string;
  MASKEDACCNO?: string;
  ROUTINGNO?: string;
  /** Used by rows without `ACCOUNTNO` and `ROUTINGNO`. */
  REMACCOUNTNUMBER?: string;
  REMBANKSORTNUMBER?: string;
  ACCOUNTTYPE?: string;
  /** The day of the registration, such as 05-Mar-2024. */
  ACTDATE?: string;
  /** The status code, which the service may send as a number. */
  ACTSTATUS?: string | number | null;
  YODLEEDOCSTATUS?: string | null;
  STATUSDESC?: string;
  status?: string;
  /** "Y" if the account-verification partner serves the bank. */
  YODLEEFLAG?: string;
}

export interface AccountListReply extends ApiResponse {
  /** Accounts whose money is collected through their bank. */
  achAcc?: SenderAccountRow[];
  /** Accounts from which the customer sends money by hand. */
  bankAcc?: SenderAccountRow[];
}

/** Returns the rows of either list. */
export const accountsOf = (list?: SenderAccountRow[]) =>
  rowsOf(list, [
    ...(['NICKNAME', 'BANKNAME', 'ACCOUNTNO', 'MASKEDACCNO', 'ROUTINGNO'] as const),
    ...(['REMACCOUNTNUMBER', 'REMBANKSORTNUMBER', 'ACCOUNTTYPE', 'ACTDATE'] as const),
    ...(['STATUSDESC', 'status', 'YODLEEFLAG'] as const),
  ]).map((row) => ({ ...row, ACHACNID: row.ACHACNID ?? undefined }));

const asText = (id?: ServiceId) => (id === undefined ? undefined : String(id));

export const MyBankAccountList = ({ custId, instId, resCountryId }: Customer) =>
  post<AccountListReply>(
    '/managemyaccounts/myAccountsList',
    { custId: asText(custId), instanceId: asText(instId), countryid: asText(resCountryId) },
    serviceNames.MY_BANK_ACCOUNT_LIST,
  );

interface DeleteReply extends ApiResponse {
  response?: string;
}

export const deleteMyAccounts = ({ custId, instId }: Customer, account: SenderAccountRow) =>
  post<DeleteReply>(
    '/managetransactions/deleteAccount',
    {
      custId,
      instId,
      achid: encodeBase64(asText(account.ACHACNID)),
      mode: account.ACHACNID ? 'DELETE' : 'DELETEOTHR',
      nick: account.NICKNAME ?? '',
      sort: account.ROUTINGNO,
      bankName: account.BANKNAME,
      accno: account.ACCOUNTNO || account.REMACCOUNTNUMBER,
      mailSetUpFlag: 'true',
      eachId: '',
    },
    serviceNames.DELETE_MY_ACCOUNTS,
  );

/** The service has two ways to report that an account is deleted. */
export const isDeleted = ({ status, response }: DeleteReply) =>
  status === 'success' || response === 'YES##Account Deleted Successfully.##null';
