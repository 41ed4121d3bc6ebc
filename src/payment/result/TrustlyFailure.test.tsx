/*
 * Tests the page for refused payments: what it reports, and what happens when the customer
 * retries. `comeBack` stores a payment as if this tab had left for iDEAL, opens the page and waits
 * for the refusal, so the tests start from a loaded page. The last test skips that step to cover a
 * visit without a payment.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { openScreen } from '#/app/screenForTests';
import { navigate } from '#/core/navigation/NavigationService';
import { messages } from '#/core/tables/messages';
import { leaveForPayment } from '#/payment/payments';
import { serviceForTests, signInAsha } from '../../../service/serviceForTests';
import { getPaymentPaybackObject } from './paymentCallback';
import TrustlyFailure from './TrustlyFailure';

// Navigation is mocked so that a test can check that none took place.
jest.mock('#/core/navigation/NavigationService', () => ({ navigate: jest.fn() }));

const service = serviceForTests();
// Returns the promise, so Jest waits for the storage to be empty before the test starts.
beforeEach(() => AsyncStorage.clear());

const open = () => openScreen((props) => <TrustlyFailure {...props} />);

const repetition = '/managetransactions/repeatTransaction';

/** Opens the page as Asha returns from the gateway that has refused her payment. */
async function comeBack() {
  const [last] = signInAsha(service()).transfers;
  const trackNo = last?.trackingNumber ?? '';
  await leaveForPayment({
    ...{ custId: '700101', trackNo, gateway: 'ideal', declaration: {} },
    question: getPaymentPaybackObject({ confirmed: { trackNo }, bean: {}, checkoutId: '' }),
  });
  const page = await open();
  await screen.findByText(/on iDEAL was unsuccessful/);
  return page;
}

test('stays silent if the customer leaves while a payment is being retried', async () => {
  const { tell, toasts } = await comeBack();
  // The retry must still be open when the customer leaves, so its answer takes 200 ms.
  service().delay(repetition, 200);
  await userEvent.press(screen.getByText('Retry Payment'));
  await waitFor(() => expect(service().requests.at(-1)?.path).toBe(repetition));
  await tell('blur');
  // Waiting 500 ms outlasts the delayed answer, which therefore arrives while the page is blurred.
  // `act` lets React apply any updates from it.
  await act(() => new Promise((resolve) => setTimeout(resolve, 500)));
  await tell('focus');
  expect(toasts()).toEqual([]);
  expect(navigate).not.toHaveBeenCalled();
});

test('says why a payment cannot be retried with a fixed amount of rupees', async () => {
  await comeBack();
  const message = `${messages.CLICK_HERE_MSG} your remittance request`;
  // The refusal comes from a later step of the retry than the repetition itself, and should show
  // as an alert within the notice.
  service().answer('/signup/confirmOnetimeTransaction', { status: 'fail', message });
  await userEvent.press(screen.getByText('Retry Payment'));
  await screen.findByText('Alert');
});

test('does not report a failed payment if there was none', async () => {
  signInAsha(service());
  await open();
  await screen.findByText('There is no payment to show here.');
  // With no stored payment there is nothing to ask about, so even the request for a receipt must
  // not be sent.
  expect(service().requests).toEqual([]);
});
