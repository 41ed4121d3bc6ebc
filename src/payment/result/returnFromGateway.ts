import type { AppContextValue } from '#/core/AppContext';
import { readCustomer } from '#/core/customer';
import type { ScreenNavigation } from '#/core/navigation/types';
import { trackAnalytics } from '#/core/platform/analytics';
import { removeStoredValues } from '#/core/store/deviceStore';
import { StorageKey } from '#/core/store/storageKeys';
import { takePaymentContext } from '#/payment/paymentContext';

/**
 * Brings back what the context held when the customer left for the gateway: in the browser the app has
 * started anew since. Gives who is signed in, and the context as it is now.
 */
export async function returnFromGateway(context: AppContextValue) {
  const customer = await readCustomer();
  const earlier = await takePaymentContext();
  context.setContext(earlier ?? {});
  trackAnalytics(customer.custId);
  return { customer, context: { ...context, ...earlier } };
}

/** Opened without parameters, the home starts a new transfer. */
export async function startNewTransfer({ navigate }: Pick<ScreenNavigation, 'navigate'>) {
  await removeStoredValues([StorageKey.PROMO_DETAIL, StorageKey.PROMO_CODE]);
  navigate('SendMoneyForRegUser');
}
