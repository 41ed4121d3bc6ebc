import { isWithinIdleTime } from '#/core/idleTime';
import {
  changePrefData,
  getPrefData,
  removePrefData,
  storePrefData,
  type ServiceId,
} from '#/core/store/deviceStore';
import { StorageKey } from '#/core/store/storageKeys';
import type { DeclarationAnswers } from '#/sendmoney/details/purposeDeclaration';
import type { PaymentPaybackRequest } from './result/paymentCallback';

/** The gateways that the app supports, in display order. */
export const allGateways = ['sofort', 'trustly', 'ideal'] as const;

export type Gateway = (typeof allGateways)[number];

/** `ThankYouPage` is for accepted payments, `TrustlyFailure` for refused ones. */
type ResultPage = 'ThankYouPage' | 'TrustlyFailure';

/**
 * A payment for which the customer has left for a gateway. It's stored until the customer signs
 * out, as the browser reloads the app when they come back, perhaps in another tab.
 */
export interface Payment {
  custId: ServiceId;
  /** The transfer's tracking number, which also identifies the payment. */
  trackNo: string;
  gateway: Gateway;
  /** When the customer left; 0 once only the tab that they left from may find the payment. */
  since: number;
  /** Whether the customer is still at the gateway, as far as the app knows. */
  isAway: boolean;
  /** Where the gateway redirected to; "both" after a second attempt on the gateway's page. */
  returnedTo?: ResultPage | 'both';
  /** The payload for asking the service how the payment went. */
  question: PaymentPaybackRequest;
  /** The customer's declaration, kept for paying for the same transfer again. */
  declaration: DeclarationAnswers;
}

declare module '#/core/store/deviceStore' {
  interface StoredValues {
    'context storage': Payment[];
    'redirected to payment': PaymentOfTab;
  }
}

/** The payment that belongs to a tab. */
interface PaymentOfTab {
  trackNo: string;
  /** Whether this tab left for the gateway. In other tabs, any website may open a result page. */
  hasLeft: boolean;
}

/** Passed to a result page when the gateway's page was shown inside the app. */
export interface PaymentResultParams {
  callBack?: boolean;
}

declare module '#/core/navigation/types' {
  interface RouteParams {
    ThankYouPage: PaymentResultParams;
    TrustlyFailure: PaymentResultParams;
  }
}

/** Devices keep stored data across app updates, so it may have another shape. */
const listOf = (stored: Payment[] | undefined) => (Array.isArray(stored) ? stored : []);

/** Stores the payment for which this tab is about to leave. Await it before the browser leaves. */
export async function leaveForPayment(payment: Omit<Payment, 'since' | 'isAway'>): Promise<void> {
  const { trackNo } = payment;
  storePrefData(StorageKey.REDIRECTED_PAYMENT_WINDOW, { trackNo, hasLeft: true });
  await changePrefData(StorageKey.CONTEXT_STORAGE, (stored) => [
    ...listOf(stored).filter((other) => other.trackNo !== trackNo),
    { ...payment, since: Date.now(), isAway: true },
  ]);
}

/**
 * Call when this tab sends a newer transfer, as the result of its last payment is then out of date.
 * The payment stays stored for the tab that left for it, of which this one may be a copy.
 */
export async function forgetPayment(): Promise<void> {
  const own = await getPrefData(StorageKey.REDIRECTED_PAYMENT_WINDOW);
  void removePrefData(StorageKey.REDIRECTED_PAYMENT_WINDOW);
  await changePrefData(StorageKey.CONTEXT_STORAGE, (stored) =>
    listOf(stored).map((payment) =>
      payment.trackNo === own?.trackNo ? { ...payment, since: 0 } : payment,
    ),
  );
}

/**
 * Returns the payment that the customer comes back from: the one for which this tab left. A bank's
 * own app may open another tab, which gets the customer's open payment if there is only one.
 */
export async function findPayment(): Promise<Payment | undefined> {
  const custId = await getPrefData(StorageKey.CUST_ID);
  const payments = listOf(await getPrefData(StorageKey.CONTEXT_STORAGE)).filter(
    (payment) => custId && String(payment.custId) === String(custId),
  );
  const own = await getPrefData(StorageKey.REDIRECTED_PAYMENT_WINDOW);
  if (own) return payments.find(({ trackNo }) => trackNo === own.trackNo);
  const open = payments.filter(({ isAway, since }) => isAway && isWithinIdleTime(since));
  return open.length === 1 ? open[0] : undefined;
}

export interface ReturnedPayment extends Payment {
  /** Whether the gateway redirected here; if not, the address says nothing about the payment. */
  isItsPage: boolean;
}

/**
 * Returns the payment for a result page. In the tab that left for it, this ends the visit to the
 * gateway; when another tab asks, the payment stays unchanged for the tab that left.
 */
export async function claimReturnedPayment(page: ResultPage): Promise<ReturnedPayment | undefined> {
  const payment = await findPayment();
  if (!payment) return undefined;
  const { trackNo, isAway, returnedTo: earlier } = payment;
  const own = await getPrefData(StorageKey.REDIRECTED_PAYMENT_WINDOW);
  if (!own?.hasLeft) {
    storePrefData(StorageKey.REDIRECTED_PAYMENT_WINDOW, { trackNo, hasLeft: false });
    return { ...payment, isItsPage: false };
  }
  // After a refusal, the browser's Back leads to the gateway, where the customer may have paid.
  const hasTriedAgain = earlier === 'TrustlyFailure' && page === 'ThankYouPage';
  const returnedTo = isAway ? page : hasTriedAgain ? 'both' : earlier;
  const returned = { ...payment, isAway: false, returnedTo };
  await changePrefData(StorageKey.CONTEXT_STORAGE, (stored) =>
    listOf(stored).map((other) => (other.trackNo === trackNo ? returned : other)),
  );
  return { ...returned, isItsPage: returnedTo === page };
}
