import { inCurrency } from '#/core/amounts';
import { messages } from '#/core/tables/messages';
import type { Gateway } from '#/payment/payments';
import { AFTER_FUNDING, isTidal } from '#/receipts/receiptFacts';
import type { ReceiptData } from '#/receipts/receiptRequests';
import { getParsedFullDate } from '#/ui/dateFormat';

/** What became of a payment, as far as the customer can be told. */
export type PaymentOutcome = 'sent' | 'unsuccessful' | 'unconfirmed';

const sofortNames = ['SOFORTUEBERWEISUNG', 'SOFORT'];

/** The gateway that a receipt names; nothing for the others, whose outcome cannot be checked. */
export function paymentNameOf({ rsPaymentDetails }: ReceiptData): 'Sofort' | 'Trustly' | undefined {
  const name = rsPaymentDetails?.[0]?.PAYMENTNAME ?? '';
  if (sofortNames.includes(name.toUpperCase()) || name === 'REQ_SOFORTUEBERWEISUNG') {
    return 'Sofort';
  }
  return name.toUpperCase() === 'TRUSTLY' ? 'Trustly' : undefined;
}

interface KnownOfPayment {
  /** The service's word on the payment: "success" or "fail". */
  status?: string;
  receipt?: ReceiptData;
  /** The gateway has led to the result page: not to the one for refused payments, and not another tab. */
  isItsPage?: boolean;
}

/**
 * What became of a payment. Of a Trustly payment the service's word says nothing: one that fails comes
 * back to a page of its own. Whom the gateway has not led here learns only what the service confirms. Nothing
 * before the receipt has come, unless the payment went through.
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

/** The title in the phone's header. */
export const headerModes = {
  sent: 'SUCCESS',
  unsuccessful: 'FAILURE',
  unconfirmed: '',
} as const satisfies Record<PaymentOutcome, string>;

/** When the money arrives, as the result page words it. */
export function expectedDate(receipt: ReceiptData): string {
  if (isTidal(receipt)) return AFTER_FUNDING;
  return receipt.estiDays
    ? receipt.estiDays.replace(/-/g, ' ')
    : getParsedFullDate(receipt.transDate);
}

export const amountSent = ({ currCode, txnAmount }: ReceiptData = {}) =>
  txnAmount ? inCurrency(currCode, txnAmount) : '';
