import type { Customer } from '#/core/customer';
import type { ServiceId } from '#/core/store/deviceStore';
import { serviceNames } from '#/core/tables/serviceNames';
import { post, type ApiResponse } from '#/core/transport/request';

type Amount = number | string | null;

/** One payment of a transfer. Dates start with YYYY-MM-DD. */
export interface PaymentDetails {
  DELIVEREDDATE?: string | null;
  /** Rupees for one unit of the sending currency. */
  CARDRATENEW?: Amount;
  /** The fee, in the sending currency. */
  MARGIN_LATEST?: Amount;
  /** What the recipient gets, including the benefit. */
  BENEAMOUNT?: Amount;
  PROMOTIONAMTINRNET?: Amount;
  PAYMENTNAME?: string | null;
}

/** The service's record of a transfer: the source of all receipts and instructions. */
export interface ReceiptData extends ApiResponse {
  /** Always a string; see `products`. */
  productId?: string;
  transDate?: string | null;
  /** The delivery date. A mere number isn't a date, and is shown unchanged. */
  estiDays?: string;
  DELIVEREDDATE?: string | null;
  txnAmount?: Amount;
  /** What leaves the customer's account, including the fee. */
  remitAmount?: Amount;
  amount?: Amount;
  currCode?: string;
  trackNo?: string;
  trackNPDF?: string | null;
  product?: {
    trackNo?: string | null;
    beneamount?: Amount;
    commision?: Amount;
    exchrate?: Amount;
  } | null;
  receName?: string;
  /** The customer's own account. */
  remiAccountDesc?: number | string | null;
  RemAccountNumber?: string | null;
  BANKNAMEVAR?: string;
  BANKACCNUM?: number | string | null;
  /** The bank account that the customer pays into. */
  corrBankName?: string | null;
  corrBankAddress?: string | null;
  corrBankaccNumber?: string | null;
  clearingCode?: string | null;
  swiftCode?: string | null;
  ibanNO?: string | null;
  beneAddress?: { BENENAME?: string; ADDRESS?: string }[] | null;
  resValidityDate?: { VDATE?: string | null }[] | null;
  rsPaymentDetails?: PaymentDetails[] | null;
  rsPurposePayment?:
    { USMAINPURPOSEDESC?: string | null; PURPOSEDESCRIPTION?: string | null }[] | null;
}

const texts = ['estiDays', 'currCode', 'trackNo'] as const;

export const viewReceipt = ({ instId, custId }: Customer, trackNo?: string) =>
  post<ReceiptData>(
    'managetransactions/viewReceipt',
    { instId: asText(instId), custId: asText(custId), trackNo, remiAccId: '' },
    serviceNames.View_Reciept,
    texts,
  );

/** Like `viewReceipt`, for transfers that the customer wires. The additional fields are empty. */
export const viewWireReceipt = ({ instId, custId }: Customer, trackno?: string) =>
  post<ReceiptData>(
    'managetransactions/viewReceipt',
    {
      instId: asText(instId),
      custId: asText(custId),
      trackno,
      remiAccountId: '',
      amount: '',
      commision: '',
      purposeCode: '',
      inrAmount: '',
      actDate: null,
      countryCcyId: '',
      currency: '',
      productId: '',
      exchRate: '',
      beneAmount: '',
      remBankName: '',
      remAccountNumber: '',
      promoCode: '',
      bankId: '',
    },
    serviceNames.View_Reciept,
    texts,
  );

const asText = (id?: ServiceId) => (id === undefined ? undefined : String(id));

export const addRemoveFavourite = (trackNo: string | undefined, addToFavourate: boolean) =>
  post(
    '/moneytransfer/AddToFavourate',
    { trackNo, addToFavourate },
    serviceNames.ADD_REMOVE_FAVOURITE,
  );
