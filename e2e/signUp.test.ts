/*
 * Follows new customers through the sign-up form, the code and the first password, and compares
 * what the browser shows with what the service has stored. The first test also goes back to
 * correct details, the second takes a detour through the login and loses the password on its way,
 * and the third arrives by a partner's link with an address already in use. The steps depend on
 * their order, as later ones rely on the focus, the history and the form contents left by earlier
 * ones.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { checkAccessibility } from './accessibility';
import { count, field, openApp, press, readStore, retype, type, until } from './browser';
import { enterCode, enterPassword } from './signIn';
import { askForCode, setFirstPassword } from './signUpSteps';

const path = '/sign-up?utm_source=mail';

const signUp = (page: Page) => page.locator('#sign_up_verify_otp').click();

test('a visitor signs up, enters the code and sets a password', async (t) => {
  const { page, service } = await openApp(t, { path, width: 390 });
  // Submitting the untouched form brings up an objection for the required text fields together,
  // not one after another.
  await signUp(page);
  for (const objection of [
    'Please enter first name',
    'Please enter last name',
    'Please enter mobile number',
    'Please enter valid email address',
  ]) {
    await page.getByText(objection, { exact: true }).waitFor();
  }
  await checkAccessibility(page);
  // The first invalid field has the focus. Phone keyboards add a space after a word that they
  // suggest.
  await page.keyboard.insertText('Nina ');
  await page.getByText('Please enter first name').waitFor({ state: 'detached' });

  // The country has to be chosen from the list.
  await type(page, 'Sending money from', 'sw');
  await page.getByRole('option', { name: 'Sweden' }).waitFor();
  // Typing sw narrows the list to one country, but a single match doesn't count as chosen.
  await until(async () => assert.equal(await page.getByRole('option').count(), 1));
  await checkAccessibility(page);
  await signUp(page);
  await page.getByText('Please select country from dropdown').waitFor();
  // After the refusal the list offers Austria again, so it is no longer narrowed to what was
  // typed.
  await page.getByRole('option', { name: 'Austria' }).waitFor();
  await page.keyboard.type('swe');
  await page.getByRole('option', { name: 'Sweden' }).click();
  await page.getByText('+46').waitFor();

  await type(page, 'Last Name', 'Bose');
  // The number is typed with the country code 46, and the service is later expected to hold
  // 15112349876 without it.
  await type(page, 'Mobile Number', '+4615112349876');
  await type(page, 'Email Address', 'nina.bose@gm');
  await page.getByRole('option', { name: 'nina.bose@gmx.de' }).click();
  await page.getByText('request a call back').click();
  await signUp(page);

  await page.getByText('Your reference number is').waitFor();
  await checkAccessibility(page);
  await enterCode(page, '111111');
  await page.getByText('Please enter valid OTP sent to your registered mobile number.').waitFor();
  // Six presses remove the six wrong digits. They need the focus to be still in the code field,
  // and the right code can't be entered before they are gone.
  for (let i = 0; i < 6; i++) await page.keyboard.press('Backspace');
  await enterCode(page, service.bank.oneTimePassword);

  await page.getByText('Set a password').waitFor();
  await type(page, 'Enter Password', 'Nina-2024');
  await page.getByText('Password must be 8 or more characters long').waitFor();
  await page.keyboard.type('€');
  await page.getByText('The character “€” cannot be used in a password').waitFor();
  await page.keyboard.press('Backspace');
  // This character takes two UTF-16 units, and one Backspace has to remove both. A leftover half
  // would spoil the password that the service is checked for below.
  await page.keyboard.insertText('😀');
  await page.getByText('The character “😀” cannot be used in a password').waitFor();
  await page.keyboard.press('Backspace');
  await page.keyboard.type('!');
  // The password now ends in an exclamation mark and the confirmation doesn't, so they differ by
  // one character. Typing that character into the field later completes the confirmation.
  await type(page, 'Confirm Password', 'Nina-2024');
  await page.keyboard.press('Enter');
  await page.getByText('Confirm password does not match with set password.').waitFor();
  await checkAccessibility(page);
  await type(page, 'Confirm Password', '!');
  await page.keyboard.press('Enter');
  await page.waitForURL('**/personal-detail');
  // Nobody is signed in until the registration is complete.
  await until(async () => {
    const stored = await readStore(page, ['signup_otp_verified', 'signin_otp_verified']);
    assert.deepEqual(stored, { signup_otp_verified: true, signin_otp_verified: '' });
  });

  await page.locator('input[value="Sweden"]').waitFor();
  // The page moves on without proof that the service has stored everything, so its record is
  // polled. The country reached it by name, as picked from the list.
  await until(() => {
    const customer = service.bank.findCustomer('nina.bose@gmx.de');
    assert.equal(customer?.password, 'Nina-2024!');
    assert.deepEqual([customer.firstName, customer.mobile], ['Nina', '15112349876']);
    assert.equal(customer.residence.name, 'Sweden');
  });

  // Back shows what was typed, even after a reload.
  await page.goBack();
  await page.getByText('Set a password').waitFor();
  const confirmation = await field(page, 'Confirm Password');
  assert.equal(await confirmation.inputValue(), 'Nina-2024!');
  // Typing replaces a selected password.
  await confirmation.press('Control+A');
  await page.keyboard.type('Nina-2025!');
  assert.equal(await confirmation.inputValue(), 'Nina-2025!');
  await page.reload();
  await page.getByText('Set a password').waitFor();
  // The reload must not cost the step before: Back still leads to the form, with its address and
  // country filled in.
  await page.goBack();
  await page.locator('input[value="nina.bose@gmx.de"]').waitFor();
  await page.locator('input[value="Sweden"]').waitFor();

  // Correcting the country clears the corrected number, rather than restoring the old one.
  await retype(page, 'Mobile Number', '709999999');
  await retype(page, 'Sending money from', 'den');
  await page.getByRole('option', { name: 'Denmark' }).click();
  await until(async () => {
    assert.equal(await (await field(page, 'Mobile Number')).inputValue(), '');
  });

  // With the address verified, customers can correct the other details, and get a new code at once.
  await page.clock.fastForward(10_000);
  await type(page, 'Mobile Number', '709999999');
  await signUp(page);
  await enterCode(page, service.bank.oneTimePassword);
  await page.getByText('Set a password').waitFor();
  // The record is found under the same email address, so the correction has changed the existing
  // customer's number and country.
  await until(() => {
    const customer = service.bank.findCustomer('nina.bose@gmx.de');
    assert.deepEqual([customer?.mobile, customer?.residence.name], ['709999999', 'Denmark']);
  });
});

test('a business is still signed up as a business after a detour through the login', async (t) => {
  const { page, service } = await openApp(t, {
    path: '/registration/business',
    expected: /ERR_FAILED/,
  });
  const isBusiness = () => page.getByText('You are signing up as a business.').waitFor();
  await isBusiness();
  await page.getByRole('tab', { name: 'Login' }).click();
  await page.getByRole('button', { name: 'Trouble Logging In?' }).press('Enter');
  await page.getByRole('menuitem', { name: 'Forgot Password?' }).click();
  // The link on the recovery page is another way to the sign-up, and it has to keep the business
  // choice made by the first address.
  await type(page, 'Enter User ID', 'imran.ali@example.com');
  await page.keyboard.press('Enter');
  await page.getByRole('link', { name: 'Click here' }).click();
  await isBusiness();
  await type(page, 'First Name', 'x');
  await page.getByRole('tab', { name: 'Sign Up' }).click();
  await retype(page, 'First Name', '');
  await askForCode(page);
  // Set before the password is sent, so that the request is cut off in the browser and never
  // reaches the service.
  await page.route('**/saveLeadCustomerTmp', (route) => route.abort());
  await setFirstPassword(page, service);
  assert.equal(service.bank.findCustomer('nina.bose@example.com')?.accountType, 'BUSINESS');

  // The password didn't reach the service, so no login would work: a reload asks for a new one.
  await page.reload();
  await page.getByText('Set a password').waitFor();
  await page.reload();
  // Giving up the password has to be confirmed, and leads back to the form for a business.
  await press(page, 'Cancel');
  await press(page, 'OK');
  await isBusiness();
});

test("a partner's link fills in the form, and an existing customer cannot sign up again", async (t) => {
  const { page, service } = await openApp(t);
  const lead = service.bank.leads.get('L4711');
  assert(lead);
  // The lead gets the address of a customer who exists already. This has to happen before the link
  // is opened, because the form is filled from the lead.
  lead.email = 'asha.rao@example.com';
  await page.goto(new URL('/login?type=registration&leadId=L4711', page.url()).href);
  // Waits for the first name from the link before submitting, so that the form isn't sent while it
  // is still empty. The second call shows that the details survive a visit to the login.
  const comesAgain = async () => {
    await page.locator('input[value="Tara"]').waitFor();
    await signUp(page);
    await page.getByText('A registration is already initiated').waitFor();
  };
  await comesAgain();
  // The details from the link belong to this visitor's tab.
  assert.equal(await page.evaluate(() => localStorage.getItem('sso_reg_data')), null);
  assert(await page.evaluate(() => sessionStorage.getItem('sso_reg_data')));
  await checkAccessibility(page);
  await page.getByRole('link', { name: 'Click here' }).first().click();
  await page.getByRole('tab', { name: 'Login', selected: true }).waitFor();

  await page.getByRole('tab', { name: 'Sign Up' }).click();
  await comesAgain();
  // The two links in the message differ: the first leads to the login, while the last one asks for
  // a code.
  await page.getByRole('link', { name: 'Click here' }).last().click();
  await enterCode(page, service.bank.oneTimePassword);
  await page.getByText('Your email id is already registered on Tarvelo').waitFor();
  await page.getByRole('dialog').waitFor({ state: 'detached' });
  await page.locator('input[value="asha.rao@example.com"]').waitFor();
  // Entering the code for an address in use must leave the existing customer's password as it was.
  assert.equal(service.bank.findCustomer('asha')?.password, 'Asha@2024');

  // Someone who signs up after the visitor has logged in and out didn't come by that link.
  await page.getByRole('tab', { name: 'Login' }).click();
  // The user id isn't typed here, as the login already has it.
  await enterPassword(page, 'Asha@2024');
  await enterCode(page, service.bank.oneTimePassword);
  await page.waitForURL(/send-money-promo/);
  await page.getByRole('button', { name: 'Profile' }).click();
  await page.getByRole('button', { name: 'Logout' }).click();
  await page.getByRole('button', { name: 'Back To Login' }).click();
  // Remembers the number of calls so far, so that the comparison at the end sees just those made
  // by the new sign-up.
  const told = count(service, '/commons/ActSsoRegistationService');
  await page.getByRole('tab', { name: 'Sign Up' }).click();
  await askForCode(page);
  // The dialog shows that the sign-up has gone through. Comparing earlier could miss a call that
  // was still to come.
  await page.getByRole('dialog').waitFor();
  assert.equal(count(service, '/commons/ActSsoRegistationService'), told);
});
