import type { AppContextValue } from '#/core/AppContext';
import { readCustomer } from '#/core/customer';
import type { ScreenNavigation } from '#/core/navigation/types';
import { trackAnalytics } from '#/core/platform/analytics';
import { removeStoredValues } from '#/core/store/deviceStore';
import { StorageKey } from '#/core/store/storageKeys';
import { takePayment } from '#/payment/paymentContext';

/**
 * Brings back what the context held when the customer left for the gateway: in the browser the app has
 * started anew since. Gives who is signed in, and the payment.
 */
export async function returnFromGateway(
  { setContext }: Pick<AppContextValue, 'setContext'>,
  page: Parameters<typeof takePayment>[0],
) {
  const customer = await readCustomer();
  const payment = await takePayment(page);
  if (payment) setContext(payment.context);
  trackAnalytics(customer.custId);
  return { customer, payment };
}

/** Opened without parameters, the home starts a new transfer. */
export async function startNewTransfer({ navigate }: Pick<ScreenNavigation, 'navigate'>) {
  await removeStoredValues([StorageKey.PROMO_DETAIL, StorageKey.PROMO_CODE]);
  navigate('SendMoneyForRegUser');
}
