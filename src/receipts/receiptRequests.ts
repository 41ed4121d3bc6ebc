import type { Customer } from '#/core/customer';
import type { ServiceId } from '#/core/store/deviceStore';
import { serviceNames } from '#/core/tables/serviceNames';
import { post, type ApiResponse } from '#/core/transport/request';

type Amount = number | string | null;

/** One payment of a transfer. Dates come as year, month and day. */
export interface PaymentDetails {
  DELIVEREDDATE?: string | null;
  /** Rupees for one unit of the sending currency. */
  CARDRATENEW?: Amount;
  /** The fee, in the sending currency. */
  MARGIN_LATEST?: Amount;
  /** What the recipient gets, with the benefit. */
  BENEAMOUNT?: Amount;
  PROMOTIONAMTINRNET?: Amount;
  PAYMENTNAME?: string | null;
}

/** What the service keeps of one transfer: the source of all receipts and instructions. */
export interface ReceiptData extends ApiResponse {
  /** Always a text; see `products`. */
  productId?: string;
  transDate?: string | null;
  /** The day of the arrival; a mere number is no date. */
  estiDays?: string;
  DELIVEREDDATE?: string | null;
  txnAmount?: Amount;
  /** What leaves the customer's account, with the fee. */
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
  /** The account into which a customer pays who transfers by hand. */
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

/** Asks for the receipt of a transfer by its tracking number. */
export const viewReceipt = ({ instId, custId }: Customer, trackNo?: string) =>
  post<ReceiptData>(
    'managetransactions/viewReceipt',
    { instId: asText(instId), custId: asText(custId), trackNo, remiAccId: '' },
    serviceNames.View_Reciept,
    texts,
  );

/** The same for the page of a transfer that the customer wires, which names more fields and fills none. */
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

/** Adds a transfer to the customer's favourites, or takes it out. */
export const addRemoveFavourite = (trackNo: string | undefined, addToFavourate: boolean) =>
  post(
    '/moneytransfer/AddToFavourate',
    { trackNo, addToFavourate },
    serviceNames.ADD_REMOVE_FAVOURITE,
  );
