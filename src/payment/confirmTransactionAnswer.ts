import type { ServiceId } from '#/core/store/deviceStore';
import type { ApiResponse } from '#/core/transport/request';

type Amount = number | string;

/**
 * The service's response to a confirmed transfer. Most of it is sent back in later requests: for
 * the gateway's address, and for the result of the payment.
 */
export interface ConfirmTransactionAnswer extends ApiResponse {
  trackNo?: string;
  /** The same as `trackNo`, for transfers confirmed with a one-time password. */
  trackingID?: string;
  swiftCode?: string;
  cardId?: ServiceId;
  objTxn?: { noopLimitId?: ServiceId; status?: ServiceId; remtype?: ServiceId };
  /** The payer's details for the gateway. */
  reqpayon?: {
    address_street?: string;
    city?: string;
    emailid?: string;
    firstname?: string;
    state?: string;
    lastname?: string;
    zip?: string;
  };
  purposeIdSixStep?: ServiceId;
  TransactionId?: ServiceId;
  mstrmaker?: string;
  accnumber?: string;
  ibanNO?: string;
  corrBankName?: string;
  transDate?: string;
  remitAmount?: Amount;
  FCurrency?: string;
  TRNAMTREVAMP?: Amount;
  remaccnumber?: string;
  remName?: string;
  e_U_DealId?: ServiceId;
  u_I_DealId?: ServiceId;
  PayOnCurrId?: ServiceId;
  PayOnCorrBankId?: ServiceId;
  PayOnAmount?: Amount;
  PayOnRemitxnid?: ServiceId;
  PayOnExchRate?: Amount;
}
