import type { AppContextValue } from '#/core/AppContext';
import { readCustomer } from '#/core/customer';
import { trackAnalytics } from '#/core/platform/analytics';
import { newTransfer } from '#/core/transfer/newTransfer';
import { takePayment } from '#/payment/payments';

/**
 * Gives who is signed in, and the payment with which they come back. Of the transfer the app context keeps
 * what paying for it once more takes: who goes back from here finds nothing to send a second time.
 */
export async function returnFromGateway(
  { setContext }: Pick<AppContextValue, 'setContext'>,
  page: Parameters<typeof takePayment>[0],
) {
  const customer = await readCustomer();
  const payment = await takePayment(page);
  if (payment) {
    const { trackNo, declaration } = payment;
    setContext({ ...newTransfer, ...declaration, trackNo });
  }
  trackAnalytics(customer.custId);
  return { customer, payment };
}
