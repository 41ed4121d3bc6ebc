import { rowsOf } from '#/core/transport/rows';
import { daysAfter, formatDate } from '#/ui/dateFormat';
import type { PaymentDetails, ReceiptData } from './receiptRequests';

/** The kinds of transfer whose receipts differ; the service names them by texts. */
export const products = { tidal: '100001', eTransfer: '100002', express: '100013' } as const;

/** What a customer reads in place of a day when the money has still to be wired. */
export const AFTER_FUNDING =
  'Post funding, beneficiary account will be credited within 1-3 working days';

const asDay = (date?: Date | string | null) => formatDate(date, 'DD MMM YYYY');

/** A number in its shortest form, or with so many decimals; the empty text when there is none. */
export function amountText(amount: unknown, decimals?: number): string {
  const value = typeof amount === 'string' && amount.trim() ? Number(amount) : amount;
  if (typeof value !== 'number' || !Number.isFinite(value)) return '';
  return decimals === undefined ? String(value) : value.toFixed(decimals);
}

/** An amount with its currency, or nothing. */
const withCurrency = (amount: string, currency = '') => (amount ? `${amount} ${currency}` : '');

const difference = (amount: unknown, less: unknown, decimals: number) => {
  const [from, taken] = [amountText(amount), amountText(less)];
  return from && taken ? (Number(from) - Number(taken)).toFixed(decimals) : '';
};

/** What the customer's money was converted into: what arrives without the benefit, if there is one. */
export const convertedText = (received: unknown, benefit: unknown) =>
  withCurrency(difference(received, amountText(benefit) || 0, 2), 'INR');

const lastPayment = ({ rsPaymentDetails }: ReceiptData): PaymentDetails =>
  rowsOf(rsPaymentDetails, []).at(-1) ?? {};

export const isTidal = ({ productId }: ReceiptData) => productId === products.tidal;

/** A receipt that may name no number itself, with the one by which it was asked for. */
export const withTrackNo = (receipt: ReceiptData, trackNo?: string): ReceiptData => ({
  ...receipt,
  trackNo: receipt.trackNo ?? trackNo,
});

export const trackingNumberOf = ({ product, trackNo }: ReceiptData) => product?.trackNo ?? trackNo;

/** When the money arrives, or has arrived. */
function deliveryText(receipt: ReceiptData): string {
  if (isTidal(receipt)) return AFTER_FUNDING;
  const [first] = rowsOf(receipt.rsPaymentDetails, []);
  const { estiDays = '' } = receipt;
  return asDay(first?.DELIVEREDDATE) || (/\D/.test(estiDays) ? asDay(estiDays) : estiDays);
}

const withoutDelivery = ['ONRETURN', 'ONCANCEL'];

/** Whether a transfer of this status arrives at all. */
export const hasDeliveryDate = (status = '') => !withoutDelivery.includes(status);

const delivered = ['ONMATCHING', 'ONFINACLERET', ...withoutDelivery];

export const deliveryLabel = (status = '') =>
  delivered.includes(status) ? 'Delivery Date:' : 'Estimated Delivery Date:';

/** The day that so many days later has, whatever days they are; the empty text without a date. */
export function dayAfter(text: string | null | undefined, days: number): string {
  return asDay(daysAfter(String(text ?? '').split(' ')[0], days));
}

function purposeOf({ rsPurposePayment }: ReceiptData): string {
  const [purpose] = rowsOf(rsPurposePayment, []);
  return purpose?.USMAINPURPOSEDESC || purpose?.PURPOSEDESCRIPTION || 'NA';
}

/** The customer's own account, or `unknown`: one that the service does not know is "null" in its text. */
export function ownAccount({ remiAccountDesc }: ReceiptData, unknown: string): string {
  const account = String(remiAccountDesc ?? '');
  return account.includes('null') ? unknown : account;
}

/** The facts that a receipt shows, on the screen and on paper, as texts. */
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
    /** What the customer has to wire, and until when. */
    wireAmount: `${receipt.txnAmount ?? ''} ${currCode}`.trim(),
    creditDate: dayAfter(receipt.transDate, 2),
  };
}

export type ReceiptFacts = ReturnType<typeof factsOf>;
