import { rowsOf } from '#/core/transport/rows';
import { daysAfter, formatDate } from '#/ui/dateFormat';
import type { PaymentDetails, ReceiptData } from './receiptRequests';

/** The products whose receipts differ. Receipts give these ids as strings. */
export const products = { tidal: '100001', eTransfer: '100002', express: '100013' } as const;

/** Shown instead of a delivery date for transfers that the customer wires. */
export const AFTER_FUNDING =
  'Post funding, beneficiary account will be credited within 1-3 working days';

const asDay = (date?: Date | string | null) => formatDate(date, 'DD MMM YYYY');

/** Returns a number as text, by default as short as possible; an empty string for anything else. */
export function amountText(amount: unknown, decimals?: number): string {
  const value = typeof amount === 'string' && amount.trim() ? Number(amount) : amount;
  if (typeof value !== 'number' || !Number.isFinite(value)) return '';
  return decimals === undefined ? String(value) : value.toFixed(decimals);
}

const withCurrency = (amount: string, currency = '') => (amount ? `${amount} ${currency}` : '');

const difference = (amount: unknown, less: unknown, decimals: number) => {
  const [from, taken] = [amountText(amount), amountText(less)];
  return from && taken ? (Number(from) - Number(taken)).toFixed(decimals) : '';
};

/** Returns the converted amount in rupees: what the recipient gets, less any benefit. */
export const convertedText = (received: unknown, benefit: unknown) =>
  withCurrency(difference(received, amountText(benefit) || 0, 2), 'INR');

const lastPayment = ({ rsPaymentDetails }: ReceiptData): PaymentDetails =>
  rowsOf(rsPaymentDetails, []).at(-1) ?? {};

export const isTidal = ({ productId }: ReceiptData) => productId === products.tidal;

/** Fills in the tracking number that was requested, as a receipt may come without one. */
export const withTrackNo = (receipt: ReceiptData, trackNo?: string): ReceiptData => ({
  ...receipt,
  trackNo: receipt.trackNo ?? trackNo,
});

export const trackingNumberOf = ({ product, trackNo }: ReceiptData) => product?.trackNo ?? trackNo;

/** Returns the actual or estimated delivery date. */
function deliveryText(receipt: ReceiptData): string {
  if (isTidal(receipt)) return AFTER_FUNDING;
  const [first] = rowsOf(receipt.rsPaymentDetails, []);
  const { estiDays = '' } = receipt;
  return asDay(first?.DELIVEREDDATE) || (/\D/.test(estiDays) ? asDay(estiDays) : estiDays);
}

const withoutDelivery = ['ONRETURN', 'ONCANCEL'];

/** Whether a transfer with this status is ever delivered. Returned and cancelled ones aren't. */
export const hasDeliveryDate = (status = '') => !withoutDelivery.includes(status);

const delivered = ['ONMATCHING', 'ONFINACLERET', ...withoutDelivery];

export const deliveryLabel = (status = '') =>
  delivered.includes(status) ? 'Delivery Date:' : 'Estimated Delivery Date:';

/** Returns the date after so many calendar days; an empty string without a date. */
export function dayAfter(text: string | null | undefined, days: number): string {
  return asDay(daysAfter(String(text ?? '').split(' ')[0], days));
}

function purposeOf({ rsPurposePayment }: ReceiptData): string {
  const [purpose] = rowsOf(rsPurposePayment, []);
  return purpose?.USMAINPURPOSEDESC || purpose?.PURPOSEDESCRIPTION || 'NA';
}

/** Returns the customer's own account, or `unknown` if the service's text contains "null". */
export function ownAccount({ remiAccountDesc }: ReceiptData, unknown: string): string {
  const account = String(remiAccountDesc ?? '');
  return account.includes('null') ? unknown : account;
}

/** Returns what a receipt shows, on the screen and on paper. */
export function factsOf(receipt: ReceiptData, status?: string) {
  const { currCode = '', remitAmount } = receipt;
  const { MARGIN_LATEST, CARDRATENEW, BENEAMOUNT, PROMOTIONAMTINRNET } = lastPayment(receipt);
  return {
    initiated: asDay(receipt.transDate),
    deliveryLabel: deliveryLabel(status),
    delivery: hasDeliveryDate(status) ? deliveryText(receipt) : 'Not Applicable',
    trackingNumber: trackingNumberOf(receipt) ?? '',
    purpose: purposeOf(receipt),
    rate: CARDRATENEW,
    senderAccount: ownAccount(receipt, 'Not Available'),
    transferAmount: withCurrency(amountText(remitAmount), currCode),
    fee: MARGIN_LATEST,
    amountToConvert: withCurrency(difference(remitAmount, MARGIN_LATEST, 3), currCode),
    converted: convertedText(BENEAMOUNT, PROMOTIONAMTINRNET),
    benefit: PROMOTIONAMTINRNET,
    received: BENEAMOUNT,
    /** What the customer has to wire, and by when. */
    wireAmount: `${receipt.txnAmount ?? ''} ${currCode}`.trim(),
    creditDate: dayAfter(receipt.transDate, 2),
  };
}

export type ReceiptFacts = ReturnType<typeof factsOf>;
