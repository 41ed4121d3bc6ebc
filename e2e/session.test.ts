/*
 * Checks when a session ends, in which tabs, and what is left for the next login. The tests move
 * the browser's clock or the stored time of last use instead of waiting ten minutes. They then
 * look at both sides: the page reached and the values stored in the browser, and the sign-out
 * requests that the service has recorded. Several tests use two tabs of one browser context, which
 * share storage. The payment tests call leaveForTrustly for the way back and, where the customer
 * is late, pass it to comeBackLate.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import type { Service } from '../service/startService';
import { field, openApp, openSignedIn, press, readStore, until } from './browser';
import { enterCode, enterPassword, logIn } from './signIn';
import { home, pickMethod, reachPayment } from './transferSteps';

/**
 * Gives the sign-out requests received so far. Comparing their number with 1 also catches a
 * sign-out that is sent twice.
 */
const signOutsAt = (service: Service) =>
  service.requests.filter(({ path }) => path === '/signup/logoutApplication');

test('a customer is signed out after ten idle minutes, on the service too', async (t) => {
  const { page, service } = await openSignedIn(t, { path: '/usa/my-transactions' });
  // The reload after installing the clock makes the page start its timers on the controlled clock,
  // so that fastForward can fire them.
  await page.clock.install();
  await page.reload();
  await page.getByRole('heading', { name: 'My Transactions' }).waitFor();

  // Nineteen minutes pass in total, but the mouse splits them into two idle spans of 9:30, both
  // below the limit of ten.
  await page.clock.fastForward('09:30');
  await page.mouse.move(200, 200);
  await page.clock.fastForward('09:30');
  assert.match(page.url(), /my-transactions/);

  const signedOut = page.waitForResponse(/logoutApplication/);
  // One more minute brings the idle span since the mouse moved to 10:30, past the limit.
  await page.clock.fastForward('01:00');
  await page.waitForURL(/logout/);
  await page.getByText('after 10 minutes of inactivity').waitFor();
  // The sign-out has to be complete before the next navigation, which could otherwise cut the
  // request short.
  await (await signedOut).finished();
  // Opening a page for signed-in customers now leads to the registration, so the session is really
  // over and not just hidden.
  await page.goto(new URL('/usa/my-transactions', page.url()).href);
  await page.waitForURL(/registration/);
  assert.deepEqual(
    signOutsAt(service).map(({ fields }) => String(fields.custId)),
    [service.bank.findCustomer('asha')?.custId],
  );
});

test('a customer is told when the service has ended their session', async (t) => {
  const { page, service } = await openSignedIn(t, {
    path: '/usa/my-transactions',
    expected: /status of 403/,
  });
  // The refusal is set up before the page that asks for notifications opens. The message comes
  // from the service's answer and is shown to the customer as it is.
  service.refuse('/manageNotifications/notifications', 403, { message: 'Your session has ended' });
  await page.goto(new URL('/usa/all-notifications', page.url()).href);
  await page.getByText('Your session has ended').waitFor();
  await page.waitForURL(/logout/);
  await page.getByRole('button', { name: 'Back To Login' }).click();
  await page.waitForURL(/registration/);
});

test('a customer can sign out even when pages fail to load', async (t) => {
  const { page, service } = await openSignedIn(t, {
    path: '/usa/my-transactions',
    expected: /Failed to|Loading the script/,
  });
  const transactions = page.getByRole('heading', { name: 'My Transactions' });
  await transactions.waitFor();
  // As after an update of the app, when the server no longer has the scripts of an open page.
  await page.route(/_expo\/.*\.js/, (route) => route.abort());
  await page.getByRole('link', { name: 'Recipients' }).click();
  await page.getByText('This page could not be shown.').waitFor();
  await page.getByRole('button', { name: 'Logout' }).click();
  await page.waitForURL(/logout/);
  await page.getByRole('button', { name: 'Logout' }).waitFor({ state: 'detached' });
  // The page can change before the request has reached the service, so the count is polled.
  await until(() => assert.equal(signOutsAt(service).length, 1));

  await page.unroute(/_expo\/.*\.js/);
  await page.getByRole('button', { name: 'Back to Home' }).click();
  await page.getByRole('button', { name: 'Sign up' }).first().waitFor();
});

test('an idle login page does not end the session of another tab, but a new login there does', async (t) => {
  const { page: first, service } = await openApp(t, { path: '/login' });
  const second = await first.context().newPage();
  await second.goto(first.url());
  // Playwright installs the clock for the whole browser context, so moving it through the first
  // tab moves the time in the second as well.
  await first.clock.install();
  await logIn(second, service, 'Asha');

  // The first tab still shows the login, and nobody uses it.
  await first.clock.fastForward('09:00');
  await second.mouse.move(200, 200);
  await first.clock.fastForward('09:00');
  await second.mouse.move(300, 200);
  assert.match(second.url(), /send-money-promo/);

  // Another customer uses the first tab to log in.
  await first.bringToFront();
  await logIn(first, service, 'Ravi');
  await second.waitForURL(/logout/);
  await second.getByRole('button', { name: 'Back To Login' }).waitFor();
  await first.reload();
  // The first question to the new customer.
  await first.getByRole('dialog', { name: 'Terms & Conditions Update' }).waitFor();
  // The replaced session leaves its tab without a sign-out request, even though the second tab
  // shows the sign-out page.
  assert.deepEqual(signOutsAt(service), []);
});

test('the tabs of a session share their idle time and are signed out together', async (t) => {
  const { page: first, service } = await openSignedIn(t, { path: '/usa/my-transactions' });
  await first.waitForURL(/my-transactions/);
  await first.clock.install();
  // Waiting for the new tab starts together with opening it, so the event can't be missed. The
  // void keeps evaluate from trying to return the opened window.
  const [second] = await Promise.all([
    first.context().waitForEvent('page'),
    first.evaluate(() => void window.open('/usa/manage-recipients')),
  ]);
  await second.waitForURL(/manage-recipients/);

  // The mouse in the second tab after nine minutes has to count for the first tab too, which by
  // then goes 18 minutes without any use of its own.
  await first.clock.fastForward('09:00');
  await second.mouse.move(200, 200);
  await first.clock.fastForward('09:00');
  assert.match(first.url(), /my-transactions/);
  assert.deepEqual(signOutsAt(service), []);

  await second.getByRole('button', { name: 'Profile' }).click();
  await second.getByRole('button', { name: 'Logout' }).click();
  await Promise.all([first.waitForURL(/logout/), second.waitForURL(/logout/)]);
  // Both tabs show the sign-out page, but the service hears of it once.
  await until(() => assert.equal(signOutsAt(service).length, 1));
});

/** Leaves a customer on a payment gateway's page, and returns the address that leads back. */
async function leaveForTrustly(page: Page) {
  await reachPayment(page);
  await pickMethod(page, 'Pay Using Trustly', '89649.5');
  await press(page, 'Send Money');
  await press(page, 'OK');
  // The link is read and not followed, so that a test can choose the tab and the moment of the
  // return. Resolving it against the page's address also handles a relative link.
  const href = await page.getByRole('link', { name: 'pay' }).getAttribute('href');
  return new URL(href ?? '', page.url()).href;
}

/** Comes back after ten minutes on the gateway's page, where the app can't see any activity. */
async function comeBackLate(page: Page, wayBack: string) {
  // Leaves the page of the app but stays on the same origin, because local storage belongs to an
  // origin. The stored time is then set back by 600,000 ms, which is ten minutes, before the way
  // back is opened.
  await page.goto(new URL('/empty', page.url()).href);
  await page.evaluate(() => localStorage.setItem('last_use', String(Date.now() - 600_000)));
  await page.goto(wayBack);
  await page.waitForURL(/registration/);
}

/**
 * Entries that a transfer leaves in the browser's store, which have to read as empty once another
 * customer is at work.
 */
const begun = ['context storage', 'redirected to payment', 'new_account'];

/**
 * The login remembers the previous user id, so it has to be dismissed and confirmed before another
 * one can be typed.
 */
const logInAsAnother = async (page: Page, service: Service, userId: string) => {
  await page.getByRole('button', { name: 'Use another user ID' }).click();
  await press(page, 'OK');
  await logIn(page, service, userId);
};

test('a payment that returns in another tab keeps both tabs signed in', async (t) => {
  const { page, service } = await openSignedIn(t, { path: home });
  const result = await page.context().newPage();
  // The address is worked out in the first tab before the second one opens it, which leaves the
  // first on the payment step.
  await result.goto(await leaveForTrustly(page));
  await result.getByText('Transfer initiated to Vikram Rao').waitFor();
  await page.goBack();
  await page.getByRole('button', { name: 'Profile' }).waitFor();
  assert.deepEqual(signOutsAt(service), []);
});

test('a customer who returns from a payment after ten idle minutes logs in and is told about the transfer', async (t) => {
  const { page, service } = await openSignedIn(t, { path: home });
  await comeBackLate(page, await leaveForTrustly(page));
  await page.getByRole('alert').getByText('Logged out due to inactivity').waitFor();
  await until(() => assert.equal(signOutsAt(service).length, 1));
  const names = ['auth_token', 'context storage', 'redirected to payment', 'first_name'];
  // The values are compared in the order of the names above. The idle sign-out clears the
  // transfer's entries as well as the login.
  assert.deepEqual(Object.values(await readStore(page, names)), ['', '', '', '']);

  // The login still knows the user id.
  await enterPassword(page, 'Asha@2024');
  await enterCode(page, service.bank.oneTimePassword);
  await page.getByText('Your last transfer is registered.').waitFor();
  await page.getByText('My Transactions', { exact: true }).last().click();
  await page.waitForURL(/my-transactions/);
});

test('the next customer sees nothing that the previous one left unfinished', async (t) => {
  const accounts = '/manage-my-account';
  const { page, service } = await openSignedIn(t, {
    path: accounts,
    stored: { currencyConverter: { senderAmt: 100, currencyId: 458751 } },
  });
  const openNewAccount = async () => {
    await press(page, 'Add Bank Account');
    return field(page, 'ABA Routing Number');
  };
  await (await openNewAccount()).pressSequentially('900000033');
  await page.goto(new URL(home, page.url()).href);
  await comeBackLate(page, await leaveForTrustly(page));

  const ravi = service.bank.findCustomer('ravi');
  assert(ravi);
  // Changes the customer in the service's own data, so that the login isn't held up by questions
  // such as the updated terms.
  Object.assign(ravi, { hasAcceptedTerms: true, riskFlag: 'N' });
  await logInAsAnother(page, service, 'Ravi');
  const lastTransfer = page.getByText('Your last transfer is registered.');
  // An enabled button shows that the page has finished loading. The count below doesn't wait, so
  // without this it could be zero merely because it came too early.
  await page.getByRole('button', { name: 'Proceed', disabled: false }).waitFor();
  assert.equal(await lastTransfer.count(), 0);
  await press(page, 'Proceed');
  await page.waitForURL(/select_account_details/);
  assert.deepEqual(Object.values(await readStore(page, begun)), ['', '', '']);
  await page.goto(new URL(accounts, page.url()).href);
  // Asha typed a routing number into this form and left it unsaved, and it must not turn up for
  // Ravi.
  assert.equal(await (await openNewAccount()).inputValue(), '');

  await page.getByRole('button', { name: 'Profile' }).click();
  await press(page, 'Logout');
  await press(page, 'Back To Login');
  await logInAsAnother(page, service, 'Asha');
  // The notice was kept for the customer who made the transfer, through another customer's login
  // and logout.
  await lastTransfer.waitFor();
});

test('an idle session ends on the device while offline, and on the service once back online', async (t) => {
  const { page, service } = await openSignedIn(t, {
    path: '/usa/my-transactions',
    expected: /ERR_INTERNET_DISCONNECTED|Loading the script/,
  });
  await page.clock.install();
  await page.reload();
  await page.getByRole('heading', { name: 'My Transactions' }).waitFor();
  // The page is loaded before the connection goes, since what follows has to work with what the
  // browser already holds.
  await page.context().setOffline(true);
  await page.clock.fastForward('10:30');
  await until(async () =>
    assert.deepEqual(await readStore(page, ['auth_token']), { auth_token: '' }),
  );
  assert.deepEqual(signOutsAt(service), []);
  // The script of the sign-out page can't be loaded.
  const toStart = page.getByRole('button', { name: 'Back to Home' });
  await toStart.waitFor();
  await page.context().setOffline(false);
  // Each attempt moves the clock on by 20 seconds, so that a repeat scheduled by the page comes
  // due without a real wait. The count must reach exactly one.
  await until(async () => {
    await page.clock.fastForward('00:20');
    assert.equal(signOutsAt(service).length, 1);
  });
  await toStart.click();
  await page.getByRole('button', { name: 'Login' }).first().waitFor();
});
