import type { ServiceId } from '#/core/store/deviceStore';
import type { ApiResponse } from '#/core/transport/request';

type Amount = number | string;

/**
 * What the service says of a confirmed transfer. The requests that follow send most of it back: the
 * one for the gateway's address, and the one that asks how the payment went.
 */
export interface ConfirmTransactionAnswer extends ApiResponse {
  /** The transfer's tracking number. */
  trackNo?: string;
  /** The tracking number once more, for transfers that are confirmed with a one-time password. */
  trackingID?: string;
  swiftCode?: string;
  cardId?: ServiceId;
  objTxn?: { noopLimitId?: ServiceId; status?: ServiceId; remtype?: ServiceId };
  /** Who pays, as the gateway is to know them. */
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
