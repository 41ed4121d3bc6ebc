/*
 * Takes new customers through sign-up and interrupts them on the way: by leaving the page, by
 * failed or damaged responses, by a second tab and by an expired session. Two of the tests start
 * from openLastForm, which stops just before the registration is sent, so that they can first tell
 * the service how to misbehave. They then compare the number of registration and sign-in requests,
 * as a registration must reach the service once, while a sign-in may be repeated. The other tests
 * check whose session or details remain.
 */
import assert from 'node:assert/strict';
import { test, type TestContext } from 'node:test';
import { openApp, passToast, readStore, readToast, type } from './browser';
import { enterCode, enterPassword, logIn } from './signIn';
import { askForCode, fillLastForm, register, setFirstPassword } from './signUpSteps';

const registration = '/signup/registerAboutDetails';
const signIn = '/login/PostLoginService';
const REGISTERED = 'Your registration is complete.';
const UNABLE = 'Unable to process the request';

/** Signs up a new customer as far as the last form, and fills it in. */
async function openLastForm(t: TestContext, options: Parameters<typeof openApp>[1] = {}) {
  // The options come last, so a test can replace even the path.
  const visit = await openApp(t, { path: '/sign-up', ...options });
  const { page, service } = visit;
  await askForCode(page);
  await setFirstPassword(page, service);
  await fillLastForm(page);
  // Keeps the home page from asking the new customer about their risk.
  const nina = service.bank.findCustomer('nina.bose@example.com');
  // The service has to know the customer by now, although the last form hasn't been sent.
  assert(nina);
  nina.riskFlag = 'N';
  // Counts refused and damaged requests too, as they also reached the service.
  const sent = (path: string) => service.requests.filter((request) => request.path === path).length;
  return { ...visit, sent };
}

test('a registration completes even if the customer leaves its page, and only a failed sign-in is retried', async (t) => {
  // The browser logs the refused sign-in as an error, which would fail the test if it weren't
  // expected.
  const { page, service, sent } = await openLastForm(t, { width: 390, expected: /status of 500/ });
  service.delay(registration, 1500, { times: 1 });
  service.refuse(signIn, 500, { times: 1 });
  await register(page);
  await page.goBack();
  await page.getByText('Set a password').waitFor();
  await page.getByText(REGISTERED).waitFor();
  // Away from the form, the registration is reported but no sign-in follows; that waits until the
  // customer returns.
  assert.equal(sent(signIn), 0);
  // Only one toast shows at a time, so this one has to expire before the message about the failed
  // sign-in can appear.
  await passToast(page.getByText(REGISTERED));
  await page.goForward();
  await page.getByText(UNABLE).waitFor();
  await register(page);
  await page.waitForURL(/send-money-promo/);
  // One registration, although the button was pressed twice, and two sign-ins: the refused one
  // after Forward and the one that the second press retried.
  assert.deepEqual([sent(registration), sent(signIn)], [1, 2]);
});

test('sign-up details survive a login, and a lost response does not cause a second registration', async (t) => {
  const { page, service, sent } = await openLastForm(t, {
    stored: { email_Id: 'asha.rao@example.com' },
  });
  await page.getByRole('button', { name: 'Tarvelo home' }).click();
  await page.locator('#landing_page_signup').waitFor();
  await page.goBack();
  await page.getByRole('tab', { name: 'Login', selected: true }).waitFor();
  // This count doesn't wait, so it means something only after the login tab has appeared.
  assert.equal(await page.getByText('Thank you for using').count(), 0);

  // The login is for the address that was just verified, not for this browser's last customer.
  await enterPassword(page, 'Nina@2024');
  await page.waitForURL(/personal-detail/);
  await page.locator('input[value="4 Garden Street"]').waitFor();
  service.damage(registration, 'part1', { times: 1 });
  await register(page);
  await readToast(page, UNABLE);
  // Makes the second attempt differ from the details sent first, which are the ones that the
  // message says were kept.
  await type(page, 'Address line 1', ' b');
  await register(page);
  await page.getByText(`${REGISTERED} We kept the details you sent first.`).waitFor();
  await page.getByRole('tab', { name: 'Login', selected: true }).waitFor();
  assert.equal(sent(registration), 1);
  await enterPassword(page, 'Nina@2024');
  await enterCode(page, service.bank.oneTimePassword);
  await page.waitForURL(/send-money-promo/);
});

test('a sign-up is unaffected by another tab, even by a login there', async (t) => {
  const { page, service } = await openApp(t, { path: '/sign-up' });
  // Both tabs belong to one browser context, so they share localStorage and cookies, but each has
  // its own sessionStorage.
  const other = await page.context().newPage();
  const openLanding = async () => {
    await other.goto(service.address);
    await other.locator('#landing_page_signup').waitFor();
  };
  await askForCode(page);
  // Loads the app afresh in the other tab between two steps of the sign-up, so its start must not
  // disturb what the first tab has stored.
  await openLanding();
  await setFirstPassword(page, service);
  await openLanding();
  await fillLastForm(page);
  // A customer even logs in there.
  await other.locator('#landing_page_login').click();
  await logIn(other, service, 'Asha');
  await register(page);
  await page.waitForURL(/send-money-promo/);
  // This test doesn't go through openLastForm, so nothing keeps the home page from questioning the
  // new customer.
  await page.getByRole('dialog', { name: 'Occupation / Profession' }).waitFor();
  // A browser has only one session, so the new one ends that of the other tab.
  await other.getByText('Thank you for using').waitFor();
});

test('after an abandoned sign-up, the MPIN still signs in its owner', async (t) => {
  // The browser remembers Asha and her MPIN, while the sign-up below uses the address of Imran,
  // who is already being registered.
  const { page, service } = await openApp(t, {
    path: '/sign-up',
    stored: { email_Id: 'asha.rao@example.com', Mpin_status_Check: true, 'pref mpin check': true },
  });
  await askForCode(page, 'imran.ali@example.com');
  await page.getByText('A registration is already initiated').waitFor();
  await page.getByRole('link', { name: 'Click here' }).first().click();
  await page.locator('input[aria-label="MPIN"]').pressSequentially('1357');
  await enterCode(page, service.bank.oneTimePassword);
  await page.waitForURL(/send-money-promo/);
  const asha = service.bank.findCustomer('asha');
  // The MPIN has to sign in Asha; the address entered in the abandoned sign-up must not take her
  // place.
  assert.deepEqual(await readStore(page, ['cust_id']), { cust_id: asha?.custId });
});

test('a business whose sign-up expires before the service has a password starts over as a business', async (t) => {
  const { page, service } = await openApp(t, {
    path: '/registration/business',
    expected: /status of 401/,
  });
  await askForCode(page);
  // Set only after the code was requested, so that the session seems to expire between that
  // request and the saving of the password.
  for (const path of ['saveLeadCustomerTmp', 'CitizenshipList', 'OccupationList']) {
    service.refuse(`/signup/${path}`, 401);
  }
  await enterCode(page, service.bank.oneTimePassword);
  for (const label of ['Enter Password', 'Confirm Password']) await type(page, label, 'Nina@2024');
  // Enter goes to the confirmation field, which still has the focus from typing.
  await page.keyboard.press('Enter');
  await readToast(page, 'Your sign-up has expired. Please sign up again.');
  await page.getByText('You are signing up as a business.').waitFor();
  // Starting over keeps the name that was entered, as well as the kind of customer.
  await page.locator('input[value="Nina"]').waitFor();
});
