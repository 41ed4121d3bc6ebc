/*
 * Drives the whole app as a customer would: the helpers find controls by their accessible names,
 * while a test service answers. Each test opens a new phone, signs in and then follows one path
 * through the pages. A press waits until its control is there and enabled, so each step also
 * checks that the one before it led to the right page.
 */
import { act, screen, waitFor } from '@testing-library/react-native';
import { appNavigation, navigate } from '#/core/navigation/NavigationService';
import { findAsha, serviceForTests } from '../../service/serviceForTests';
import {
  arriveAt,
  choose,
  enterCode,
  openPhone,
  partnerPage,
  press,
  printed,
  signIn,
} from './phoneForTests';

const service = serviceForTests();

test('a customer signs in, pays through a gateway and reads the receipt', async () => {
  await openPhone();
  await press('Login');
  await signIn(service());

  await press('Proceed');
  await choose(/^Select Recipient/, 'Vikram Rao');
  await choose(/^Purpose For Transfer/, 'Education');
  await press(/^Review/);
  await press('Confirm');
  await press('Pay Using Sofort', 'radio');
  await press('Got it!');
  await press('Send Money');
  await press('OK');

  await partnerPage();
  // Changes the transfer in the service itself, before the partner's page returns to the app, so
  // that the pages opened next can read the new status.
  const [transfer] = findAsha(service()).transfers;
  if (transfer) transfer.status = 'Funds Received';
  await arriveAt('https://app.test/thankYouPage?id=7');
  await press(/Print Receipt/);
  // `[^]*` also matches line breaks, so the name and the amount may stand far apart in the printed
  // HTML.
  await waitFor(() => expect(printed()).toMatch(/Vikram Rao[^]*89649\.5 INR/));
});

test('after a sign-out the landing page asks for a fingerprint, but the login form does not', async () => {
  const keychain = await openPhone();
  await press('Login');
  await signIn(service());
  await press(/Profile/);
  await press(/^Enable/);
  // Waits for both entries to be stored, since the logout that follows must not overtake them.
  await waitFor(() => expect(keychain.size).toBe(2));

  await press(/Logout/);
  await press('Back To Login');
  await signIn(service());
  // `signIn` returns only once the home page shows, so a fingerprint message would have had its
  // chance to appear by now.
  expect(screen.queryByText(/authenticated successfully/)).toBeNull();

  await press(/Logout/);
  await press('Back To Login');
  await screen.findByText('Trouble Logging In?');
  // Leaves the login form for the landing page. No password is typed from here on: the mocked
  // fingerprint check succeeds, and only the code is left to enter.
  await act(async () => appNavigation.goBack());
  await enterCode(service());
  await screen.findByRole('button', { name: 'Proceed' });
});

test("the menu button is hidden only while a partner's page is in front", async () => {
  await openPhone();
  await press('Login');
  await signIn(service());
  await act(async () => navigate('ManageMyAccounts'));
  await press(/Re-Verify/);
  await partnerPage();
  await waitFor(() => expect(screen.queryByRole('button', { name: 'Menu' })).toBeNull());
  // Switching tabs takes the partner's page from the front, which must bring the menu button back.
  await press('My Txn', 'tab');
  await screen.findByRole('button', { name: 'Menu' });
});

test('the menu leads from money requests to recipients, although both are on the same page', async () => {
  await openPhone();
  await press('Login');
  await signIn(service());
  // Opens the recipients page with the parameter that makes it list money requests; the menu must
  // then replace this list although the page stays the same.
  await act(async () => navigate('MyRecipientList', { showScreen: '1' }));
  await screen.findByLabelText('Actions for Meena Iyer');
  await press('Menu');
  await press(/Recipients/);
  await screen.findByLabelText('Actions for Lotus Textiles');
});
