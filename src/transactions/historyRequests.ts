import type { Customer } from '#/core/customer';
import type { ServiceId } from '#/core/store/deviceStore';
import { serviceNames } from '#/core/tables/serviceNames';
import { encodeBase64 } from '#/core/transport/encodeBase64';
import { repeatable } from '#/core/transport/repeatable';
import { post, type ApiResponse } from '#/core/transport/request';
import type { ListReply } from '#/core/transport/rows';

/** One transfer in the lists of the customer's transfers. */
export interface TransactionRecord {
  /** The tracking number. */
  TRACKNO?: string;
  /** The recipient. */
  NAME?: string;
  /** What left the customer's account, with its currency. */
  AMOUNT?: string;
  STATDESC?: string;
  STATCODE?: string;
  PRODUCTDESC?: string;
  /** The order that a recurring transfer came from; null for a single one. */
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

/** The transfers that came from recurring orders. No page asks for them. */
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
  /** Stands in for an empty message. */
  description?: string;
}

/** Orders a statement of the transfers from one day to another, both as DD/MM/YYYY. */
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
