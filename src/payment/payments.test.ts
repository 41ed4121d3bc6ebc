/*
 * Exercises how a payment is found again after a visit to the gateway, with several browser tabs
 * and customers involved. `leaveForPayment` records a payment and leaves a value under "redirected
 * to payment" that ties the tab to it. The cases save, remove or restore that value to act as
 * different tabs, then see what `findPayment` and `claimReturnedPayment` return. Storage is
 * cleared before each case, since a leftover open payment would change what another tab finds.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { keyValueStore } from '#/core/platform/keyValueStore';
import { getPrefData, removePrefData, storePrefData } from '#/core/store/deviceStore';
import { priceOf } from '#/sendmoney/transferForTests';
import { findPayment, forgetPayment, leaveForPayment, claimReturnedPayment } from './payments';
import { getPaymentPaybackObject } from './result/paymentCallback';

/**
 * Only the track number and the customer vary, so a payment can be recognised by its `trackNo`
 * alone.
 */
const leaveFor = (trackNo: string, custId: string | number = 700101) =>
  leaveForPayment({
    custId,
    trackNo,
    gateway: 'trustly',
    question: getPaymentPaybackObject({
      confirmed: { trackNo },
      bean: priceOf(250),
      checkoutId: '',
    }),
    declaration: {},
  });

/** Acts as a new tab, which a bank's own app may open to return to this app. */
const openOtherTab = () => removePrefData('redirected to payment');

beforeEach(async () => {
  await AsyncStorage.clear();
  storePrefData('cust_id', 700101);
});

it("returns each tab to its own payment, and never to another customer's", async () => {
  await leaveFor('G2N1');
  // Saved before the second departure overwrites it; putting it back makes this the first tab
  // again, and G2N1 must return although G2N2 is newer.
  const firstTab = await getPrefData('redirected to payment');
  await leaveFor('G2N2');
  storePrefData('redirected to payment', firstTab);
  // The service sends ids as numbers or as strings of digits.
  storePrefData('cust_id', '700101');
  expect(await claimReturnedPayment('ThankYouPage')).toMatchObject({
    trackNo: 'G2N1',
    isItsPage: true,
  });
  storePrefData('cust_id', '700102');
  expect(await claimReturnedPayment('ThankYouPage')).toBeUndefined();
});

it("keeps a tab's payment when a copy of the tab sends a newer transfer", async () => {
  await leaveFor('G2N1');
  const firstTab = await getPrefData('redirected to payment');
  // Forgetting unties the current tab but must leave the payment itself stored, as the tab with
  // the first value can still claim it.
  await forgetPayment();
  expect(await findPayment()).toBeUndefined();
  storePrefData('redirected to payment', firstTab);
  expect(await claimReturnedPayment('TrustlyFailure')).toMatchObject({
    trackNo: 'G2N1',
    isItsPage: true,
  });
});

it('lets another tab find a recent open payment if it is the only one', async () => {
  // A fixed clock makes the limit exact: at 599,999 ms the payment is still found, at 600,000 ms,
  // ten minutes, it no longer is.
  const now = jest.spyOn(Date, 'now').mockReturnValue(0);
  await leaveFor('G2N1');
  await openOtherTab();
  now.mockReturnValue(599_999);
  expect(await findPayment()).toMatchObject({ trackNo: 'G2N1' });
  now.mockReturnValue(600_000);
  expect(await findPayment()).toBeUndefined();
  // The departures below need the real clock again.
  now.mockRestore();

  await leaveFor('G2N1');
  await leaveFor('G2N2');
  await openOtherTab();
  // Two open payments are ambiguous for a tab without its own value, so neither is offered.
  expect(await findPayment()).toBeUndefined();
});

it('keeps a payment unchanged for the tab at the gateway when another tab reads it', async () => {
  await leaveFor('G2N1');
  const firstTab = await getPrefData('redirected to payment');
  await openOtherTab();
  // In the tab that owns the payment, this sequence would settle it as belonging to neither page.
  // Read from elsewhere, it must leave no trace, which the claim after the loop confirms.
  for (const page of ['TrustlyFailure', 'ThankYouPage', 'TrustlyFailure'] as const) {
    expect(await claimReturnedPayment(page)).toMatchObject({ trackNo: 'G2N1', isItsPage: false });
  }
  storePrefData('redirected to payment', firstTab);
  expect(await claimReturnedPayment('TrustlyFailure')).toMatchObject({
    trackNo: 'G2N1',
    isItsPage: true,
  });
});

it('assigns a payment only to the page that the gateway redirected to', async () => {
  const isItsPage = async (page: Parameters<typeof claimReturnedPayment>[0]) =>
    (await claimReturnedPayment(page))?.isItsPage;

  await leaveFor('G2N1');
  expect(await isItsPage('ThankYouPage')).toBe(true);
  expect(await isItsPage('TrustlyFailure')).toBe(false);
  expect(await isItsPage('ThankYouPage')).toBe(true);

  // A new departure with the same track number starts afresh, without the page recorded for the
  // visit before.
  await leaveFor('G2N1');
  expect(await isItsPage('TrustlyFailure')).toBe(true);
  expect(await isItsPage('TrustlyFailure')).toBe(true);
  // The customer went back to the gateway's page, and may have paid there.
  expect(await isItsPage('ThankYouPage')).toBe(false);
  expect(await isItsPage('TrustlyFailure')).toBe(false);

  await forgetPayment();
  expect(await claimReturnedPayment('ThankYouPage')).toBeUndefined();
});

it('ignores damaged data, and data from an earlier version', async () => {
  await keyValueStore.setItem('context storage', 'damaged');
  expect(await claimReturnedPayment('ThankYouPage')).toBeUndefined();
  // `JSON.parse` returns `any`, which lets this flat record past the type check. Its customer
  // matches, so it must be rejected for its shape.
  storePrefData('context storage', JSON.parse('{"custId":700101,"trackNo":"G2N1"}'));
  expect(await claimReturnedPayment('ThankYouPage')).toBeUndefined();
});
