import type { AppContextValue } from '#/core/AppContext';
import {
  getPrefData,
  isSet,
  removePrefData,
  storePrefData,
  type ServiceId,
} from '#/core/store/deviceStore';
import { StorageKey } from '#/core/store/storageKeys';
import type { ConfirmTransactionAnswer } from './confirmTransactionAnswer';
import type { Confirmation } from './method/sendTransfer';

export type Gateway = 'sofort' | 'trustly' | 'ideal';

/**
 * The app context as it was when the customer left for the gateway's page. In the browser the app
 * starts anew when they come back.
 */
export interface PaymentContextSnapshot extends Partial<AppContextValue> {
  /** Whose payment it is. */
  custId?: ServiceId;
  /** Where the gateway sent the customer back to; "both" after a second try on the gateway's page. */
  returnedTo?: ResultPage | 'both';
}

/** The page for payments that a gateway has taken, and the one for those that it has refused. */
type ResultPage = 'ThankYouPage' | 'TrustlyFailure';

/** How the gateway's page, where it shows within the app, leads to the pages after it. */
export interface PaymentResultParams {
  callBack?: boolean;
}

declare module '#/core/AppContext' {
  /** What the payment step leaves for the pages after it. A new transfer starts without it. */
  interface AppContextValue {
    /** The transfer's confirmation, once it has gone out. There is only one. */
    confirmation?: Confirmation;
    trackNo?: string;
    /** Of a transfer that the customer pays by hand. */
    swiftCode?: string;
    /** Of a transfer that is paid through a gateway. */
    transactionResponse?: ConfirmTransactionAnswer;
    selectedPayment?: Gateway;
    /** Sofort's id of the payment; empty for the other gateways. */
    checkoutId?: string;
  }
}

declare module '#/core/store/deviceStore' {
  interface StoredValues {
    'context storage': PaymentContextSnapshot;
  }
}

declare module '#/core/navigation/types' {
  interface RouteParams {
    ThankYouPage: PaymentResultParams;
    TrustlyFailure: PaymentResultParams;
  }
}

/** Passwords, the profile that is saved together with a new one, and what is under way. */
const leftOut = {
  confirmation: undefined,
  password: undefined,
  d2dPassword: undefined,
  payloadChangePasswordD2D: undefined,
};

/**
 * Keeps the context, without its functions and secrets, for the return from the gateway. Done when it
 * is stored; only then may the browser leave.
 */
export async function storePaymentContext(context: AppContextValue): Promise<void> {
  storePrefData(StorageKey.REDIRECTED_PAYMENT_WINDOW, true);
  // A device that cannot store it must not bring an earlier payment back.
  await removePrefData(StorageKey.CONTEXT_STORAGE);
  const custId = await getPrefData(StorageKey.CUST_ID);
  storePrefData(StorageKey.CONTEXT_STORAGE, { ...context, ...leftOut, custId });
  // The store works in the order of the calls.
  await getPrefData(StorageKey.CONTEXT_STORAGE);
}

/** Whether the customer has left for a gateway and has not come back from it. */
export const isAtGateway = async () =>
  isSet(await getPrefData(StorageKey.REDIRECTED_PAYMENT_WINDOW));

/** A newer transfer has gone out: what became of the last payment is no longer the news. */
export const forgetPayment = () => removePrefData(StorageKey.CONTEXT_STORAGE);

export interface LastPayment {
  /** What the context held when the customer left for the gateway. */
  context: Partial<AppContextValue>;
  /** The gateway has led to this page; otherwise the customer has come back to it from elsewhere. */
  isItsPage: boolean;
}

/**
 * The last payment, for a page that tells what became of it; nothing when it was another customer's.
 * The visit of the gateway is over with it.
 */
export async function takePayment(page: ResultPage): Promise<LastPayment | undefined> {
  const stored = (await getPrefData(StorageKey.CONTEXT_STORAGE)) ?? {};
  const { custId: owner, returnedTo: earlier, ...context } = stored;
  const custId = await getPrefData(StorageKey.CUST_ID);
  const isReturn = await isAtGateway();
  storePrefData(StorageKey.REDIRECTED_PAYMENT_WINDOW, false);
  if (!custId || String(owner) !== String(custId)) return undefined;

  // After a refusal the browser's Back leads to the gateway again, where the customer may have paid.
  const hasTriedAgain = earlier === 'TrustlyFailure' && page === 'ThankYouPage';
  const returnedTo = isReturn ? page : hasTriedAgain ? 'both' : earlier;
  storePrefData(StorageKey.CONTEXT_STORAGE, { ...stored, returnedTo });
  return { context, isItsPage: returnedTo === page };
}
