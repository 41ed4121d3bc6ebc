/*
 * Drives the login form in a real browser against a service whose data and failures the tests
 * control. The tests get a page, and usually the service, from `openApp`, then act through
 * `enterLogin`, `enterCode` and `submit`. A step counts as done when its address or message
 * appears, so the next one starts only after a wait. The second test also compares the store after
 * a real login with `storedLogin`, on which journeys that skip the form depend.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { storedLogin } from '../service/storedLogin';
import { checkAccessibility } from './accessibility';
import { field, openApp, readStore, until } from './browser';
import { enterCode, enterLogin, submit } from './signIn';

/**
 * Maps a login name to the exact path that this customer must reach after the one-time code. Imran
 * isn't listed because he reaches his page without entering a code.
 */
const customers = {
  Asha: '/usa/send-money-promo',
  Leela: '/usa/profile',
  Karan: '/usa/manage-recipients',
  Divya: '/usa/upload-document-ln',
  Farah: '/usa/ln-success-business',
  Gopal: '/usa/ln-failure-business',
  Hema: '/usa/my-profile-d2d',
};

test('login takes each customer to the page that they need first', async (t) => {
  const { page, service } = await openApp(t, { path: '/login' });
  for (const [name, path] of Object.entries(customers)) {
    await enterLogin(page, name);
    await enterCode(page, service.bank.oneTimePassword);
    await page.waitForURL(({ pathname }) => pathname === path);
    // The next customer starts with an empty store.
    await page.evaluate(() => [localStorage, sessionStorage].forEach((store) => store.clear()));
    await page.goto(new URL('/login', page.url()).href);
  }
  await enterLogin(page, 'Imran');
  await page.waitForURL(/personal-detail/);
});

test('login errors are shown, and a failed request leaves the customer on the form', async (t) => {
  const { page, service } = await openApp(t, {
    width: 390,
    path: '/login',
    expected: /status of 500/,
  });
  await page.locator('#login_new_user_sign_up').press('Enter');
  await page.getByRole('tab', { name: 'Sign Up', selected: true }).waitFor();
  await page.getByRole('tab', { name: 'Login' }).click();
  await submit(page);
  await page.getByText('Please enter User ID / Email ID').waitFor();
  await page.getByText('Please enter password').waitFor();
  await checkAccessibility(page);

  // The first of two wrong passwords: the message about 2 unsuccessful attempts further down
  // counts this one.
  await enterLogin(page, 'asha', 'first try');
  await page.getByText('The password entered is incorrect').waitFor();
  await page.getByRole('button', { name: 'Close', exact: true }).click();

  // Showing the password doesn't move the cursor.
  const password = await field(page, 'Password');
  await password.click();
  await page.keyboard.type('second');
  await page.getByRole('button', { name: 'Show password' }).click();
  // Waits for a frame, so that a cursor moved by the redrawn field would have moved by now. With
  // the cursor at the start, the field would end up as ` trysecond` instead of `second try`.
  await page.evaluate(() => new Promise(requestAnimationFrame));
  await page.keyboard.type(' try');
  assert.equal(await password.inputValue(), 'second try');
  await submit(page);
  await page.getByText('2 unsuccessful attempts').waitFor();
  await page.getByRole('alert').waitFor({ state: 'hidden' });
  // The second failure brings the captcha.
  const captcha = await field(page, 'Please enter captcha');
  // The emptied password field has the focus.
  await page.keyboard.type('Asha@2024');
  // The captcha is still empty, so this attempt must leave the form in place: the next step types
  // into it.
  await submit(page);
  await captcha.pressSequentially('000000');
  await submit(page);
  await page.getByText('You have entered incorrect captcha').waitFor();
  await page.getByRole('alert').waitFor({ state: 'hidden' });

  service.refuse('/signup/sendOTP', 500, { times: 1 });
  // A Map keeps the order of insertion, so the last value is the captcha that was issued last.
  const [code = ''] = [...service.bank.captchas.values()].slice(-1);
  await captcha.fill('');
  await captcha.pressSequentially(code);
  await submit(page);
  await page.getByText('Unable to process the request').waitFor();

  // Nothing is typed again: after the single refused request, the form must still hold the
  // password and the captcha.
  await submit(page);
  await enterCode(page, '111111');
  await page.getByText('This code is incorrect').waitFor();
  await checkAccessibility(page);
  await enterCode(page, service.bank.oneTimePassword);
  await page.waitForURL(/send-money-promo/);
  await page.getByRole('dialog').waitFor({ state: 'detached' });

  // Other journeys start from `storedLogin`, which must match what a real login stores.
  const customer = service.bank.findCustomer('asha');
  assert(customer);
  const expected = storedLogin(service, customer);
  // Polls, because the address can change before the store is complete.
  await until(async () => {
    const kept = await readStore(page, Object.keys(expected));
    const { auth_token, sessionId } = kept;
    // The token and the session id are copied from the real login, so only the other keys are
    // compared.
    assert.deepEqual(kept, { ...expected, auth_token, sessionId });
  });
});

test('a customer whose browser blocks site data is asked to allow it at login', async (t) => {
  const { page } = await openApp(t, { path: '/login' });
  // An init script takes effect at the next page load, before the page's own scripts, hence the
  // reload below. Merely reading either store then throws, as in a browser that blocks site data.
  await page.addInitScript(() => {
    for (const name of ['localStorage', 'sessionStorage']) {
      Object.defineProperty(window, name, {
        get() {
          throw new DOMException('Access is denied for this document.', 'SecurityError');
        },
      });
    }
  });
  await page.reload();
  await enterLogin(page, 'Asha');
  await page.getByText('Please allow this site to store data').waitFor();
  assert.doesNotMatch(page.url(), /logout/);
});

test('a customer logs in with the MPIN that was set in this browser', async (t) => {
  const { page, service } = await openApp(t, {
    width: 390,
    path: '/login',
    expected: /status of 500/,
    stored: { email_Id: 'asha.rao@example.com', Mpin_status_Check: true, 'pref mpin check': true },
  });
  const mpin = page.locator('input[aria-label="MPIN"]');
  const enter = async (text: string) => {
    await mpin.fill('');
    await mpin.pressSequentially(text);
  };
  // A letter among the digits is a matter of form, while `0000` is well formed and gets refused as
  // the wrong MPIN.
  await enter('13a5');
  await page.getByText('Please enter valid MPIN').waitFor();
  await enter('0000');
  await page.getByText('You have entered an incorrect MPIN').waitFor();
  // The cells are empty again and have the focus.
  await page.locator('input[aria-label="MPIN"]:focus').waitFor();
  await page.keyboard.type('1357');

  // Only the first check of the code fails. The dialog must stay open with the code in it, so that
  // pressing Submit is enough to finish the login.
  service.refuse('/signup/verifyOTP', 500, { times: 1 });
  await enterCode(page, service.bank.oneTimePassword);
  const dialog = page.getByRole('dialog');
  await dialog.getByText('Unable to process the request').waitFor();
  await dialog.getByRole('button', { name: 'Submit' }).press('Enter');
  await page.waitForURL(/send-money-promo/);
});
