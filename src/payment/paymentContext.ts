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
}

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
  pword: undefined,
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

/**
 * What the context held when the customer left for the gateway; nothing when the last payment on this
 * device was another customer's. The visit of the gateway is over with it.
 */
export async function takePaymentContext(): Promise<Partial<AppContextValue> | undefined> {
  const { custId: owner, ...context } = (await getPrefData(StorageKey.CONTEXT_STORAGE)) ?? {};
  const custId = await getPrefData(StorageKey.CUST_ID);
  storePrefData(StorageKey.REDIRECTED_PAYMENT_WINDOW, false);
  return custId && String(owner) === String(custId) ? context : undefined;
}
