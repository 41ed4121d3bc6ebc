/*
 * Tests the page for accepted payments against a simulated service, from the gateway's redirect to
 * the printed receipt. `comeBack` prepares both sides: the transfer in the service's records, and
 * the payment and reminder on the device. Each test then changes an answer or the stored payment
 * and checks what the customer sees. Storage and mock calls are cleared before each test, as a
 * leftover payment could be found by the next one.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { screen, userEvent, waitFor } from '@testing-library/react-native';
import { openScreen } from '#/app/screenForTests';
import { deliverDocument } from '#/core/platform/documents';
import { leaveForPayment, claimReturnedPayment } from '#/payment/payments';
import {
  saveSentTransfer,
  markSentTransferRegistered,
  readSentTransfers,
} from '#/payment/sentTransfers';
import type { Transfer } from '../../../service/bank/customer';
import { currencyIds, transferNumbers } from '../../../service/bank/prices';
import { serviceForTests, signInAsha } from '../../../service/serviceForTests';
import { getPaymentPaybackObject } from './paymentCallback';
import ThankYouPage from './ThankYouPage';

// Replaces the delivery of documents, so a test can take the function that the page passed and
// build the document itself.
jest.mock('#/core/platform/documents', () => ({ deliverDocument: jest.fn() }));

const service = serviceForTests();
const callback = '/paymentGateway/paymentGatewayCallback';

beforeEach(async () => {
  // The tests expect exactly one delivery and read `calls[0]`, so calls from an earlier test must
  // not remain.
  jest.clearAllMocks();
  await AsyncStorage.clear();
});

/** Opens the page as Asha returns from the gateway for her last transfer. */
async function comeBack(
  transfer: Partial<Transfer>,
  { owner = '700101', wasRefused = false } = {},
) {
  // Signing in comes first, as a stored payment is found only for the customer whose id is on the
  // device.
  const asha = signInAsha(service());
  const [last] = asha.transfers;
  if (!last) throw new Error('Asha has no transfer');
  // Changes the service's own record in place, so its later answers reflect the given payment
  // method and status. The same object is returned, which lets a test see what the page changed on
  // the service.
  Object.assign(last, transfer);
  const trackNo = last.trackingNumber;
  const confirmed = {
    ...{ trackNo, transDate: '2026-12-23', remitAmount: 250, FCurrency: 'EUR', TRNAMTREVAMP: 250 },
    ...{ remName: 'Asha Rao', accnumber: '1', PayOnCurrId: currencyIds.EUR },
    ...{ PayOnCorrBankId: transferNumbers.collectingBank, PayOnAmount: 250, PayOnRemitxnid: 1 },
    ...{ PayOnExchRate: 90, e_U_DealId: transferNumbers.euroDeal },
    u_I_DealId: transferNumbers.rupeeDeal,
  };
  const bean = { l_fcyAmtWtChrgs: 250, l_prodID: 100026, l_dualFlag: true };
  const question = getPaymentPaybackObject({
    ...{ instId: 1771601921, confirmed, bean, checkoutId: '' },
  });
  // The stored gateway is "sofort" in every test, even where the service's record says Trustly or
  // iDEAL. The differing outcomes therefore come from the service's data.
  const payment = { custId: owner, trackNo, gateway: 'sofort', question, declaration: {} } as const;
  await leaveForPayment(payment);
  // Leaves a reminder of the transfer on the device, which the page should remove once the outcome
  // shows.
  await markSentTransferRegistered(await saveSentTransfer(owner), trackNo);
  // Ends the visit to the gateway as a refusal: `isAway` becomes false and `returnedTo` becomes
  // "TrustlyFailure". This works only after `leaveForPayment`, which marks the tab as the one that
  // left.
  if (wasRefused) await claimReturnedPayment('TrustlyFailure');
  return { ...(await openScreen((props) => <ThankYouPage {...props} />)), transfer: last };
}

test('lets the customer print a successful payment and add it to the favourites', async () => {
  const { toasts, transfer } = await comeBack({ payment: 'Sofort', status: 'Funds Received' });
  await screen.findByText('EUR 250');
  await screen.findByText('G2N10000031');

  const star = screen.getByText('Add to Favourite');
  // The delay of 300 ms keeps the first request open during the second press, so the test covers a
  // double press. One toast and a transfer that is still a favourite show that the second press
  // did not undo the first.
  service().delay('/moneytransfer/AddToFavourate', 300);
  await userEvent.press(star);
  await userEvent.press(star);
  await waitFor(() => expect(toasts()).toEqual(['Transaction added to Favourites']));
  expect(transfer.isFavourite).toBe(true);

  await userEvent.press(screen.getByText('Print Receipt'));
  await waitFor(() => expect(deliverDocument).toHaveBeenCalledTimes(1));
  // The page passes a function that makes the document. The mock doesn't run it, so the test does.
  const document = jest.mocked(deliverDocument).mock.calls[0]?.[0]();
  expect(document?.name).toBe('G2N10000031');
  expect(document?.html).toContain('Meena Iyer');
});

test('shows and prints a receipt with missing values and a number instead of a date', async () => {
  // Without a currency code the amount reads "250" instead of "EUR 250", and the 3 is shown as it
  // is. Both tracking numbers are null, so the document's name must come from the number that the
  // page asked for.
  const gaps = { estiDays: 3, currCode: null, trackNo: null, product: { trackNo: null } };
  const withGaps = (receipt: object) => ({ ...receipt, ...gaps });
  service().answer('managetransactions/viewReceipt', withGaps);
  await comeBack({ payment: 'Sofort', status: 'Funds Received' });
  await screen.findByText('250');
  await screen.findByText('3');
  await userEvent.press(screen.getByText('Print Receipt'));
  await waitFor(() => expect(deliverDocument).toHaveBeenCalledTimes(1));
  const document = jest.mocked(deliverDocument).mock.calls[0]?.[0]();
  expect(document?.name).toBe('G2N10000031');
  // A 3 treated as a date would give 1970 as a number of milliseconds, or 2001 as text in V8.
  expect(document?.html).not.toMatch(/null|undefined|NaN|1970|2001/);
});

test.each<[Transfer['payment'], RegExp]>([
  ['Sofort', /The transfer of EUR 250 on Sofort was unsuccessful/],
  ['Trustly', /Transfer initiated to/],
  ['iDEAL', /The payment of EUR 250 is not confirmed yet/],
])(
  'shows the outcome of a payment through %s that the service does not know of',
  async (payment, text) => {
    await comeBack({ payment });
    await screen.findByText(text);
  },
);

// Claiming the payment for "ThankYouPage" after "TrustlyFailure" turns `returnedTo` into "both",
// which matches neither page. `isItsPage` is then false, so the same service data that reads as
// sent in the test above reads as unconfirmed here.
test('does not show a payment refused by Trustly as sent if the customer opens the page later', async () => {
  await comeBack({ payment: 'Trustly' }, { wasRefused: true });
  await screen.findByText(/The payment of EUR 250 is not confirmed yet/);
});

// The first object answers the question about the payment, the optional second one the request for
// the receipt. Each is used once, so "Try again" gets the service's usual answers and reaches the
// amount.
test.each<[string, object, object?]>([
  ['is pending', { status: 'pending' }],
  ['has failed and there is no receipt', { status: 'fail' }, { status: 'fail' }],
  ['has failed and is missing from the receipt', { status: 'fail' }, { status: 'success' }],
])('lets the customer check again if the payment %s', async (_case, ...answers) => {
  const [outcome, receipt] = answers;
  service().answer(callback, outcome, { times: 1 });
  if (receipt) service().answer('managetransactions/viewReceipt', receipt, { times: 1 });
  await comeBack({ payment: 'Sofort', status: 'Funds Received' });
  await userEvent.press(await screen.findByText('Try again'));
  await screen.findByText('EUR 250');
});

test('lets the customer retry a failed request, and keeps the reminder until the outcome shows', async () => {
  // Failing only the first request leads to `onError` without any outcome, so nothing acknowledges
  // the transfer before the retry.
  service().refuse(callback, 500, { times: 1 });
  await comeBack({ payment: 'Sofort', status: 'Funds Received' });
  const again = await screen.findByText('Try again');
  // The home page reminds the customer of the transfer until they have seen its outcome.
  expect(await readSentTransfers()).toHaveLength(1);
  await userEvent.press(again);
  await screen.findByText('EUR 250');
  expect(await readSentTransfers()).toEqual([]);
});

// The payment is stored under 700999 while 700101 is signed in, so `findPayment` filters it out
// and the service is never asked about it.
test("does not show another customer's payment", async () => {
  await comeBack({ payment: 'Sofort', status: 'Funds Received' }, { owner: '700999' });
  await screen.findByText('There is no payment to show here.');
  expect(service().requests.map(({ path }) => path)).not.toContain(callback);
});
