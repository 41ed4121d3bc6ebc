import { inCurrency } from '#/core/amounts';
import { messages } from '#/core/tables/messages';
import type { Gateway } from '#/payment/payments';
import { AFTER_FUNDING, isTidal } from '#/receipts/receiptFacts';
import type { ReceiptData } from '#/receipts/receiptRequests';
import { getParsedFullDate } from '#/ui/dateFormat';

/** What the customer can be told about a payment. */
export type PaymentOutcome = 'sent' | 'unsuccessful' | 'unconfirmed';

const sofortNames = ['SOFORTUEBERWEISUNG', 'SOFORT'];

/** Returns the gateway named in a receipt; undefined for others, whose outcome can't be checked. */
export function paymentNameOf({ rsPaymentDetails }: ReceiptData): 'Sofort' | 'Trustly' | undefined {
  const name = rsPaymentDetails?.[0]?.PAYMENTNAME ?? '';
  if (sofortNames.includes(name.toUpperCase()) || name === 'REQ_SOFORTUEBERWEISUNG') {
    return 'Sofort';
  }
  return name.toUpperCase() === 'TRUSTLY' ? 'Trustly' : undefined;
}

interface KnownOfPayment {
  /** The payment's status according to the service: "success" or "fail". */
  status?: string;
  receipt?: ReceiptData;
  /** Whether the gateway redirected this tab to the result page, without a refusal before. */
  isItsPage?: boolean;
}

/**
 * Returns the outcome of a payment; undefined until the receipt has loaded, unless the payment
 * succeeded. For Trustly, a failed status means nothing, as failed payments return to a page of
 * their own. Without a redirect from the gateway, only what the service confirms counts.
 */
export function outcomeOf({
  status,
  receipt,
  isItsPage,
}: KnownOfPayment): PaymentOutcome | undefined {
  if (status === 'success') return 'sent';
  if (status !== 'fail' || !receipt) return undefined;
  if (!isItsPage) return 'unconfirmed';
  const name = paymentNameOf(receipt);
  if (name === 'Trustly') return 'sent';
  return name === 'Sofort' ? 'unsuccessful' : 'unconfirmed';
}

export const gatewayNames: Record<Gateway, string> = {
  sofort: messages.PAYMENT_SOFORT,
  trustly: messages.PAYMENT_TRUSTLY,
  ideal: messages.PAYMENT_IDEAL,
};

/** Selects the title in the header of the phone apps. */
export const headerModes = {
  sent: 'SUCCESS',
  unsuccessful: 'FAILURE',
  unconfirmed: '',
} as const satisfies Record<PaymentOutcome, string>;

/** Returns when the money arrives, as worded on the result page. */
export function expectedDate(receipt: ReceiptData): string {
  if (isTidal(receipt)) return AFTER_FUNDING;
  return receipt.estiDays
    ? receipt.estiDays.replace(/-/g, ' ')
    : getParsedFullDate(receipt.transDate);
}

export const amountSent = ({ currCode, txnAmount }: ReceiptData = {}) =>
  txnAmount ? inCurrency(currCode, txnAmount) : '';
