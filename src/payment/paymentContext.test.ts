/*
 * Follows a payment through the device's store: `storePaymentContext` writes the context and
 * raises the redirect flag, and `takePayment` reads it back for a result page and lowers the flag.
 * The cases build on that order, as the first `takePayment` after a store counts as the gateway's
 * return and later ones as revisits. The customer id, set anew before each case, decides whether
 * anything comes back.
 */
import { entriesOf, recordOf } from '#/profile/migrated/confirmedProfile';
import { initialContext } from '#/core/AppContext';
import { keyValueStore } from '#/core/platform/keyValueStore';
import { getPrefData, storePrefData } from '#/core/store/deviceStore';
import { storePaymentContext, takePayment } from './paymentContext';

const payment = { trackNo: 'G2N1', checkoutId: '', selectedPayment: 'trustly' as const };

beforeEach(() => storePrefData('cust_id', 700101));

it('brings the payment back to its customer, and to nobody else', async () => {
  await storePaymentContext({ ...initialContext, ...payment, senderAmt: 250 });
  expect(await getPrefData('redirected to payment')).toBe(true);
  // The service gives its ids as numbers or as their digits.
  storePrefData('cust_id', '700101');
  const { context = {} } = (await takePayment('ThankYouPage')) ?? {};
  expect(context).toMatchObject({ ...payment, senderAmt: 250 });
  expect(Object.keys(context)).not.toContain('setContext');
  expect(await getPrefData('redirected to payment')).toBe(false);

  // The stored owner is still 700101, so the comparison as text fails and the whole context is
  // withheld.
  storePrefData('cust_id', '700102');
  expect(await takePayment('ThankYouPage')).toBeUndefined();
});

it('speaks of a payment only on the page to which the gateway has led', async () => {
  const isItsPage = async (page: Parameters<typeof takePayment>[0]) =>
    (await takePayment(page))?.isItsPage;

  await storePaymentContext({ ...initialContext, ...payment });
  expect(await isItsPage('ThankYouPage')).toBe(true);
  expect(await isItsPage('TrustlyFailure')).toBe(false);
  expect(await isItsPage('ThankYouPage')).toBe(true);

  // Storing again drops the earlier `returnedTo`. Now a refusal comes first, so the later visit to
  // `ThankYouPage` records "both", which equals neither page.
  await storePaymentContext({ ...initialContext, ...payment });
  expect(await isItsPage('TrustlyFailure')).toBe(true);
  expect(await isItsPage('TrustlyFailure')).toBe(true);
  // Back on the gateway's page, the customer may have paid.
  expect(await isItsPage('ThankYouPage')).toBe(false);
  expect(await isItsPage('TrustlyFailure')).toBe(false);
});

it('keeps no password', async () => {
  const secrets = { password: 'a', d2dPassword: 'c' };
  const profile = { payloadChangePasswordD2D: recordOf({}, entriesOf({})) };
  await storePaymentContext({ ...initialContext, ...secrets, ...profile });
  const stored = await getPrefData('context storage');
  // Proves that a context was stored at all; otherwise the checks for absent names would prove
  // nothing.
  expect(stored).toMatchObject({ custId: 700101 });
  for (const name of Object.keys({ ...secrets, ...profile }))
    expect(stored).not.toHaveProperty(name);
});

it('survives what cannot be read', async () => {
  // Written past `storePrefData`, so that the reader meets text which it did not write.
  await keyValueStore.setItem('context storage', 'damaged');
  expect(await takePayment('ThankYouPage')).toBeUndefined();
});
