import type { AppContextValue } from '#/core/AppContext';
import { readCustomer } from '#/core/customer';
import { trackAnalytics } from '#/core/platform/analytics';
import { newTransfer } from '#/core/transfer/newTransfer';
import { claimReturnedPayment } from '#/payment/payments';

/**
 * Returns the signed-in customer, and the payment that they come back from. The app context only
 * keeps what paying again needs, so that going back can't send the transfer a second time.
 */
export async function returnFromGateway(
  { setContext }: Pick<AppContextValue, 'setContext'>,
  page: Parameters<typeof claimReturnedPayment>[0],
) {
  const customer = await readCustomer();
  const payment = await claimReturnedPayment(page);
  if (payment) {
    const { trackNo, declaration } = payment;
    setContext({ ...newTransfer, ...declaration, trackNo });
  }
  trackAnalytics(customer.custId);
  return { customer, payment };
}
