import type { Customer } from '#/core/customer';
import type { ServiceId } from '#/core/store/deviceStore';
import { serviceNames } from '#/core/tables/serviceNames';
import { encodeBase64 } from '#/core/transport/encodeBase64';
import { repeatable } from '#/core/transport/repeatable';
import { post, type ApiResponse } from '#/core/transport/request';
import type { ListReply } from '#/core/transport/rows';

/** A transfer in the customer's history. */
export interface TransactionRecord {
  TRACKNO?: string;
  /** The recipient's name. */
  NAME?: string;
  /** What left the customer's account, with its currency. */
  AMOUNT?: string;
  STATDESC?: string;
  STATCODE?: string;
  PRODUCTDESC?: string;
  /** The recurring order that the transfer belongs to; null for a single transfer. */
  REFTRACKNO?: string | null;
  /** "Y" for a favourite. */
  FAVOURITETXN?: string;
  BENEID?: ServiceId;
}

export const GetAllTransactionList = ({ instId, custId }: Customer) =>
  post<ListReply<TransactionRecord>>(
    '/managetransactions/myAllTransList',
    { instanceId: instId, custId },
    serviceNames.ALL_TRANSACTION_LIST,
  );

export const GetFavoriteTransactionList = (customer: Customer) =>
  post<ListReply<TransactionRecord>>(
    '/managetransactions/myFavouritesTransList',
    ownerOf(customer),
    serviceNames.FAV_TRANSACTION,
  );

/** Requests the transfers from recurring orders. Not used by any page. */
export const GetRecurringTransactionList = (customer: Customer) =>
  post<ListReply<TransactionRecord>>(
    '/managetransactions/myRecurringTransList',
    ownerOf(customer),
    serviceNames.RECURRING_TRANSACTION,
  );

const ownerOf = ({ custId, instId, userId, resCountryId }: Customer) => ({
  custId,
  instanceId: instId,
  loginId: encodeBase64(userId),
  countryId: resCountryId,
});

export const CancelTransactions = ({ custId, instId }: Customer, trackNo?: string) =>
  post(
    'managetransactions/cancelTransaction',
    { trackNo, custId, instId, mailSetupFlag: true, type: '' },
    serviceNames.FAV_TRANSACTION,
  );

export interface StatementReply extends ApiResponse {
  /** Shown if `message` is empty. */
  description?: string;
}

/** Orders a statement of the transfers between two dates, both as DD/MM/YYYY. */
export const SendEmail = (
  { custId, instId, userId }: Customer,
  fromDate: string,
  toDate: string,
) => {
  const login = encodeBase64(userId);
  const order = { fromDate, toDate, custId, instId, userId: login, emailId: login };
  return repeatable<StatementReply>(
    'request',
    post('submitTransaction/submitTrans', order, serviceNames.FAV_TRANSACTION),
  );
};
