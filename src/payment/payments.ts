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

/** The gateways through which the app can pay, in the order in which they are offered. */
export const allGateways = ['sofort', 'trustly', 'ideal'] as const;

export type Gateway = (typeof allGateways)[number];

/** The page for payments that a gateway has taken, and the one for those that it has refused. */
type ResultPage = 'ThankYouPage' | 'TrustlyFailure';

/**
 * A payment for which a customer has left for a gateway. The device keeps it until its customer signs out,
 * since in the browser the app starts anew when they come back, perhaps in another tab.
 */
export interface Payment {
  custId: ServiceId;
  /** The transfer, which also names the payment. */
  trackNo: string;
  gateway: Gateway;
  /** When the customer has left. */
  since: number;
  /** The customer is still at the gateway, as far as the app knows. */
  isAway: boolean;
  /** Where the gateway sent the customer back to; "both" after a second try on the gateway's page. */
  returnedTo?: ResultPage | 'both';
  /** What the service is asked about it. */
  question: PaymentPaybackRequest;
  /** What the customer has declared, for who pays for the same transfer again. */
  declaration: DeclarationAnswers;
}

declare module '#/core/store/deviceStore' {
  interface StoredValues {
    'context storage': Payment[];
    'redirected to payment': PaymentOfTab;
  }
}

/** The payment with which a tab has to do. */
interface PaymentOfTab {
  trackNo: string;
  /** This tab has left for it, so the gateway leads back here. Any page can open an address in another tab. */
  hasLeft: boolean;
}

/** How the gateway's page, where it shows within the app, leads to the pages after it. */
export interface PaymentResultParams {
  callBack?: boolean;
}

declare module '#/core/navigation/types' {
  interface RouteParams {
    ThankYouPage: PaymentResultParams;
    TrustlyFailure: PaymentResultParams;
  }
}

/** An earlier version of the app kept something else here. */
const listOf = (stored: Payment[] | undefined) => (Array.isArray(stored) ? stored : []);

/** Keeps the payment for which this tab leaves. Only when this is done may the browser leave. */
export async function leaveForPayment(payment: Omit<Payment, 'since' | 'isAway'>): Promise<void> {
  const { trackNo } = payment;
  storePrefData(StorageKey.REDIRECTED_PAYMENT_WINDOW, { trackNo, hasLeft: true });
  await changePrefData(StorageKey.CONTEXT_STORAGE, (stored) => [
    ...listOf(stored).filter((other) => other.trackNo !== trackNo),
    { ...payment, since: Date.now(), isAway: true },
  ]);
}

/**
 * This tab sends a newer transfer: what became of its last payment is no longer the news. The tab may be a copy
 * of one that is still at the gateway, so the payment stays for whoever left for it, and for nobody else.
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
 * The payment with which the customer comes back: the one for which this tab has left. A bank's own app may
 * open another tab, which takes the customer's payment when there is but one to come back from.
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
  /** The gateway has led to this page; otherwise its address says nothing of the payment. */
  isItsPage: boolean;
}

/**
 * The payment of which a result page tells. In the tab that has left for it the visit of the gateway is over
 * with it; for that tab it stays as it is when another one asks.
 */
export async function takePayment(page: ResultPage): Promise<ReturnedPayment | undefined> {
  const payment = await findPayment();
  if (!payment) return undefined;
  const { trackNo, isAway, returnedTo: earlier } = payment;
  const own = await getPrefData(StorageKey.REDIRECTED_PAYMENT_WINDOW);
  if (!own?.hasLeft) {
    storePrefData(StorageKey.REDIRECTED_PAYMENT_WINDOW, { trackNo, hasLeft: false });
    return { ...payment, isItsPage: false };
  }
  // After a refusal the browser's Back leads to the gateway again, where the customer may have paid.
  const hasTriedAgain = earlier === 'TrustlyFailure' && page === 'ThankYouPage';
  const returnedTo = isAway ? page : hasTriedAgain ? 'both' : earlier;
  const returned = { ...payment, isAway: false, returnedTo };
  await changePrefData(StorageKey.CONTEXT_STORAGE, (stored) =>
    listOf(stored).map((other) => (other.trackNo === trackNo ? returned : other)),
  );
  return { ...returned, isItsPage: returnedTo === page };
}
