/*
 * Drives the payment page through the presses, web view events and navigation events that a
 * customer causes, against a test service. `open` starts the page with a transfer in the context,
 * `choose` picks a method and closes the price popup, and `payThrough` goes on to the gateway's
 * page. The web view is a mock that keeps its latest props in `mockWebView`, so tests read its
 * HTML and call its callbacks by hand. Tests change an answer of the service before the step that
 * asks for it.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { useImperativeHandle as mockUseImperativeHandle, type ReactNode, type Ref } from 'react';
import { BackHandler, Linking } from 'react-native';
import { openScreen } from '#/app/screenForTests';
import { getPrefData } from '#/core/store/deviceStore';
import { priceOf } from '#/sendmoney/transferForTests';
import { recipientAccount } from '../../../service/operations/recipients';
import { findAsha, serviceForTests, signInAsha } from '../../../service/serviceForTests';
import ModeOfTransfer from './ModeOfTransfer';

interface WebViewProps {
  source: { html: string };
  onShouldStartLoadWithRequest: (request: { url: string }) => boolean;
  onNavigationStateChange: (event: { url: string; canGoBack?: boolean }) => void;
  renderError: () => ReactNode;
  ref: Ref<{ goBack: () => void }>;
}

/** The props of the web view, once the page has rendered it. */
let mockWebView: WebViewProps | undefined;
let mockIsOffline = false;
const mockGoBack = jest.fn();
// Jest moves this call above the imports, and lets the factory use outside variables only if their
// names start with "mock". Hence also the renamed `useImperativeHandle`.
jest.mock('react-native-webview', () => ({
  WebView(props: WebViewProps) {
    mockWebView = props;
    mockUseImperativeHandle(props.ref, () => ({ goBack: mockGoBack }));
    return mockIsOffline ? props.renderError() : null;
  },
}));

const getService = serviceForTests();

beforeEach(async () => {
  // `payThrough` waits until this is defined, so props left from an earlier test would end the
  // wait too soon.
  mockWebView = undefined;
  await AsyncStorage.clear();
});

const press = (name: string) => userEvent.press(screen.getByRole('button', { name }));

/** Opens the page with a transfer as the summary page passes it on. */
async function open(offer = 'Pay Using Sofort') {
  const service = getService();
  const asha = signInAsha(service);
  const [recipient] = asha.recipients;
  const page = await openScreen((props) => <ModeOfTransfer {...props} />, {
    senderAmt: '1000',
    selectedRecipientAccount: recipient && recipientAccount(recipient),
    purposeId: '3',
    deliveryModeId: '200001',
    landingInfoBeanObj: priceOf(1000),
  });
  // The page loads its data when a visit begins, so nothing is offered before this event.
  await page.tell('focus');
  await screen.findByText(offer);
  return { ...page, service };
}

/**
 * Works only before the transfer is sent: after that, a choice isn't priced again, and there is no
 * popup to close.
 */
async function choose(method: string) {
  await userEvent.press(screen.getByRole('radio', { name: method }));
  await screen.findByText(/^Service charge updated/);
  await press('Got it!');
}

/**
 * For gateways only. "Send Money" just opens the popup about the redirection, and "OK" sends the
 * transfer.
 */
async function payThrough(gateway: string) {
  await choose(gateway);
  await press('Send Money');
  await press('OK');
  await waitFor(() => expect(mockWebView).toBeDefined());
}

const arriveAt = (url: string) => act(async () => mockWebView?.onNavigationStateChange({ url }));

const confirmations = () =>
  getService().requests.filter(({ path }) => path === '/signup/confirmTransaction').length;

const canSend = () => expect(screen.getByRole('button', { name: 'Send Money' })).toBeEnabled();
const cannotSend = () => expect(screen.getByRole('button', { name: 'Send Money' })).toBeDisabled();

test("shows Sofort's page in the web view until it redirects back to the app", async () => {
  const { navigate, context } = await open();
  await payThrough('Pay Using Sofort');
  // The payment is stored on the device by the time the gateway's page shows.
  const [payment] = (await getPrefData('context storage')) ?? [];
  expect(payment).toMatchObject({ trackNo: context().trackNo, gateway: 'sofort' });
  const { checkoutId } = payment?.question ?? {};
  expect(mockWebView?.source.html).toContain(`/gateway/widget.js?id=${checkoutId}"`);
  expect(mockWebView?.source.html).toContain('action="http://app.test/thankYouPage"');

  // The app's address is only a parameter of the bank's address here, so this isn't a return.
  await arriveAt('https://bank.test/login?back=https://app.test/thankYouPage?id=7');
  expect(navigate).not.toHaveBeenCalled();
  await arriveAt('https://app.test/thankYouPage?id=7');
  expect(navigate.mock.calls).toEqual([['ThankYouPage', { callBack: true }]]);
  // Returning clears the visit but leaves the button "used", as the customer may have paid.
  cannotSend();
});

test('disables "Send Money" if the bank offers no payment method', async () => {
  const service = getService();
  // Both answers must be set before `open`, which loads the payment methods.
  service.answer('/paymentGateway/getPaymentGateway', { status: 'success', SOFORT: 'N' });
  service.answer('/commons/getPaymentModes', { status: 'success' });
  await open('There is no way to pay for this transfer at the moment. Please try again later.');
  cannotSend();
});

test("does not load a gateway's script over plain HTTP", async () => {
  const { service } = await open();
  const url = 'http://gateway.test/widget.js';
  // Changes the address alone. The transfer is registered before its payment is opened, so the
  // page must report it as unpaid, not as unsent.
  service.answer('/paymentGateway/getPaymentUrl', (answer) => ({ ...answer, url }));
  await choose('Pay Using Sofort');
  await press('Send Money');
  await press('OK');
  await screen.findByText(/registered but has not been paid/);
  expect(mockWebView).toBeUndefined();
});

test('reports a refused transfer as not sent, and opens no gateway', async () => {
  const { service, toasts } = await open();
  const message = 'Not to this account.';
  service.answer('/signup/confirmTransaction', { status: 'fail', message });
  await choose('Pay Using Trustly');
  await press('Send Money');
  await press('OK');
  await screen.findByText(/^This transfer was not sent/);
  // Exactly one toast: the customer is still on the page, so `confirm` leaves the report to it and
  // doesn't add its own "Your transfer was declined."
  expect(toasts()).toEqual([message]);
  expect(mockWebView).toBeUndefined();
});

test('asks the customer to check before sending again if the response to the confirmation is lost', async () => {
  const { service, toasts } = await open();
  service.refuse('/signup/confirmTransaction', 500);
  await choose('Pay Manually Using Bank');
  await press('Send Money');
  await screen.findByText(/^We could not find out whether your transfer was registered/);
  expect(toasts()).toEqual([
    'Your transfer may have been registered. Please check My Transactions before you send it again.',
  ]);
  // The standing is "unknown", so `canPay` is false: a second press could send the money twice.
  cannotSend();
});

test('blocks a second manual payment if the transfer was registered without a tracking number', async () => {
  const { service, navigate } = await open();
  // The service decides on the fixed rate by the amount that the customer typed.
  const limit = service.requests.find(({ path }) => path === '/commons/getLimit');
  expect(limit?.fields).toMatchObject({ amount: 1000 });
  // The status alone makes the transfer registered. Without a tracking number, `follow` stops at
  // "toPayByHand" and doesn't open the instructions.
  service.answer('/signup/confirmTransaction', { status: 'success', trackNo: null });
  await choose('Pay Manually Using Bank');
  await press('Send Money');
  await screen.findByText(/^Your transfer is registered\. The payment instructions/);
  cannotSend();
  expect(navigate).not.toHaveBeenCalled();
});

test('lets the customer retry or leave a gateway page that fails to load', async () => {
  await open();
  mockIsOffline = true;
  // The mock stores its props before it renders the error, so `payThrough` also ends while
  // offline.
  await payThrough('Pay Using Trustly');
  await press('Leave');
  await press('Cancel');
  // Reset before the retry, since the next render of the web view reads it. `beforeEach` doesn't
  // reset it.
  mockIsOffline = false;
  await press('Try again');
  expect(screen.queryByText(/^This page could not be loaded/)).toBeNull();
  expect(mockWebView?.source.html).toContain('/gateway/page?id=');
});

test('opens the failure page if Trustly refuses the payment', async () => {
  const { navigate } = await open();
  await payThrough('Pay Using Trustly');
  expect(mockWebView?.source.html).toContain('/gateway/page?id=');
  await arriveAt('https://app.test/failureTrustly?id=7');
  expect(navigate.mock.calls).toEqual([['TrustlyFailure', { callBack: true }]]);
});

test('shows the fixed price again before a gateway payment after a visit to another page', async () => {
  const { tell } = await open();
  await choose('Pay Using iDEAL');
  await tell('blur');
  await tell('focus');
  // The new visit prices the transfer at the manual rate, though iDEAL is still chosen. "Send
  // Money" then finds that the rates differ, and shows the fixed price, 89649.5 instead of
  // 89798.75, before any redirection.
  await screen.findByDisplayValue('₹ 89798.75');
  await press('Send Money');
  await screen.findByText(/INR 89649.5 in their bank account/);
  expect(screen.queryByText(/third party payment gateway/)).toBeNull();
});

test('does not accept a floating price for a gateway payment', async () => {
  const { service, toasts } = await open();
  const floating = priceOf(1000);
  service.answer('/moneytransfer/IPBasedCountryService', { status: 'success', obj: floating });
  // Pressed directly, because `choose` would wait for a price popup that doesn't open here.
  await userEvent.press(screen.getByRole('radio', { name: 'Pay Using Sofort' }));
  await waitFor(() => expect(toasts()).toHaveLength(1));
  await press('Send Money');
  // The refused price left `pricedRate` undefined, so the press asks for a price again, and fails
  // again, instead of opening the redirection popup.
  await waitFor(() => expect(toasts()).toHaveLength(2));
  expect(screen.queryByText(/third party payment gateway/)).toBeNull();
});

test('does not send a transfer if the customer leaves before it is confirmed', async () => {
  const { tell, service } = await open();
  await choose('Pay Manually Using Bank');
  // Holds up the check that comes before the confirmation, which gives the customer time to leave.
  service.delay('/signup/confirmOnetimeTransaction', 300);
  await press('Send Money');
  cannotSend();
  expect(screen.getByRole('button', { name: 'Cancel Transfer' })).toBeDisabled();
  await tell('blur');
  // Longer than the delay of 300 ms, so the late answer has arrived and could have led to a
  // confirmation.
  await act(() => new Promise((resolve) => setTimeout(resolve, 600)));
  await tell('focus');
  await waitFor(canSend);
  expect(confirmations()).toBe(0);
});

test("opens a link to a bank's own app outside the web view", async () => {
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  await open();
  await payThrough('Pay Using Sofort');
  expect(mockWebView?.onShouldStartLoadWithRequest({ url: 'https://bank.test/' })).toBe(true);
  expect(openURL).not.toHaveBeenCalled();
  // Returning false keeps the web view from loading an address that only another app can open.
  expect(mockWebView?.onShouldStartLoadWithRequest({ url: 'mybank://pay?id=7' })).toBe(false);
  expect(openURL).toHaveBeenCalledWith('mybank://pay?id=7');
});

test("goes back through the gateway's pages on the back button, and asks before leaving them", async () => {
  const backKey = jest.spyOn(BackHandler, 'addEventListener');
  // Calls the listener that was registered last, as an earlier one may belong to an older state of
  // the page.
  const pressBack = () => act(async () => void backKey.mock.lastCall?.[1]());
  // Once the transfer is sent its price is fixed, so the choice opens no price popup, and the
  // button reads "Continue".
  const payAgain = async () => {
    await waitFor(() => expect(screen.getByRole('button', { name: 'Continue' })).toBeEnabled());
    await userEvent.press(screen.getByRole('radio', { name: 'Pay Using Sofort' }));
    await press('Continue');
    await press('OK');
  };
  const { toasts } = await open();
  await payThrough('Pay Using Sofort');
  const url = 'https://bank.test/login';
  await act(async () => mockWebView?.onNavigationStateChange({ url, canGoBack: true }));
  await pressBack();
  expect(mockGoBack).toHaveBeenCalledTimes(1);

  // Without `canGoBack` there is no earlier page to return to, so the back button asks about
  // leaving.
  await act(async () => mockWebView?.onNavigationStateChange({ url: 'about:blank' }));
  await pressBack();
  await press('Cancel');
  expect(screen.queryByText('Your transfer is registered.')).toBeNull();
  await pressBack();
  await press('OK');
  await screen.findByText('Your transfer is registered.');

  // Nothing is paid yet: the transfer can still be paid, and isn't confirmed again.
  mockWebView = undefined;
  // Fails once only: the first `payAgain` ends in a toast, and the second must reach the gateway.
  getService().refuse('/paymentGateway/getPaymentUrl', 502, { times: 1 });
  await payAgain();
  await waitFor(() => expect(toasts()).toHaveLength(1));
  await payAgain();
  await waitFor(() => expect(mockWebView).toBeDefined());
  const [transfer] = findAsha(getService()).transfers;
  // The service now lists the transfer as paid. The next attempt learns this, opens no gateway and
  // leaves the button disabled.
  if (transfer) transfer.status = 'Funds Received';
  await act(async () => mockWebView?.onNavigationStateChange({ url: 'about:blank' }));
  await pressBack();
  await press('OK');
  await payAgain();
  await waitFor(() => expect(screen.getByRole('button', { name: 'Continue' })).toBeDisabled());
  await screen.findByText('Your transfer is registered.');
  // Four attempts to pay, but a single confirmation.
  expect(confirmations()).toBe(1);
});

test('lets the customer reopen the manual payment instructions', async () => {
  const { navigate, tell, service } = await open();
  await choose('Pay Manually Using Bank');
  await press('Send Money');
  await waitFor(() => expect(navigate).toHaveBeenCalledWith('QuickwireProduct'));
  const isCheck = ({ path }: { path: string }) => path === '/signup/confirmOnetimeTransaction';
  // The space separates the name from the account, and belongs to the name.
  expect(service.requests.find(isCheck)?.fields).toMatchObject({ receName: 'Vikram Rao ' });
  // Stands for a return from the instructions. The page stays mounted and keeps the chosen method,
  // so "Continue" needs no new choice.
  await tell('blur');
  await tell('focus');
  await screen.findByText('Your transfer is registered.');
  await press('Continue');
  await waitFor(() => expect(navigate).toHaveBeenCalledTimes(2));
  expect(confirmations()).toBe(1);
});
