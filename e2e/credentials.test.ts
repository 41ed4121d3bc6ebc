/*
 * Takes customers through lost and changed passwords, user IDs and MPINs, from the first form to
 * the new secret in use. The tests make the mistakes first, so the forms must recover from a
 * refusal without a reload, and then read the bank's current code from `oneTimePassword` to go on.
 * Some steps type with the keyboard instead of naming a field, so they also depend on where the
 * focus is. State builds up within a test: the MPIN set in one step is the one to be replaced
 * later.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { checkAccessibility } from './accessibility';
import {
  choose,
  field,
  openApp,
  openList,
  openSignedIn,
  pickDay,
  press,
  readToast,
  retype,
  until,
} from './browser';
import { enterCode, enterLogin } from './signIn';

const goToRecovery = async (page: Page, name: string) => {
  await openList(page, 'Trouble Logging In?');
  await page.getByRole('menuitem', { name }).click();
};

test('a customer who has forgotten the password sets a new one and logs in with it', async (t) => {
  const { page, service } = await openApp(t, { path: '/login' });
  await goToRecovery(page, 'Forgot Password?');
  await press(page, 'Send OTP');
  await page.getByText('Please enter user ID').waitFor();
  // The space in front must not matter, and the email address stands in for the user ID; the login
  // at the end uses "asha" for the same account.
  await retype(page, 'Enter User ID', ' asha.rao@example.com');
  await press(page, 'Send OTP');
  await enterCode(page, '111111');
  await page.getByText('Please enter valid OTP sent to your registered mobile number.').waitFor();
  await checkAccessibility(page);
  await page.getByRole('button', { name: 'Resend OTP' }).click();
  await page.getByText('OTP sent successfully').waitFor();
  await enterCode(page, service.bank.oneTimePassword);

  // Twelve characters, with two spaces and an "Ü", which is allowed although "€" is not.
  const password = 'Über 1 Euro!';
  await (await field(page, 'Enter new password')).and(page.locator(':focus')).waitFor();
  await retype(page, 'Enter new password', 'Euro 1€');
  await page.getByText('The character “€” cannot be used in a password').waitFor();
  // Seven characters, one fewer than the minimum, so the form complains about the length and no
  // longer about the "€".
  await retype(page, 'Enter new password', 'Euro 1!');
  await press(page, 'Submit');
  await page.getByText('Password must be 8 or more characters long').waitFor();
  await checkAccessibility(page);
  await retype(page, 'Enter new password', password);
  await retype(page, 'Confirm New Password', password);
  await page.keyboard.press('Enter');
  await page.getByText('Done! Your password was changed successfully.').waitFor();
  await checkAccessibility(page);
  await press(page, 'Back to Login');

  await enterLogin(page, 'asha', password);
  await enterCode(page, service.bank.oneTimePassword);
  await page.waitForURL(/send-money-promo/);
});

test('a forgotten user ID is sent by email, and so is a password reset link', async (t) => {
  const { page, service } = await openApp(t, { path: '/login', width: 390 });
  await goToRecovery(page, 'Forgot User ID?');
  // Five characters but only four digits, so the entry is too short.
  await retype(page, 'Enter your registered mobile number', '0x151');
  await page.getByText('Mobile number must contain more than 5 digits').waitFor();
  await retype(page, 'Enter your registered mobile number', '15112345601');
  await press(page, 'Send OTP');
  await page.getByText('This mobile number is not registered.').waitFor();
  // The same number was refused under the country code selected before; with +49 it is found.
  await choose(page, 'Country Code', '+49');
  // The two clicks may send only one request, which the count further down checks.
  await page.getByRole('button', { name: 'Send OTP' }).dblclick();
  await page.getByRole('dialog').getByRole('button', { name: 'Close' }).click();
  await press(page, 'Send OTP');
  // After a refusal the focus must stay in the code field, because the next code is typed without
  // looking for the field.
  await enterCode(page, '111111');
  await page.getByText('Please enter valid OTP sent to your registered mobile number.').waitFor();
  // The next code replaces the refused one.
  await page.keyboard.type(service.bank.oneTimePassword);
  await page.getByText('Done! Your Tarvelo Europe User ID is sent').waitFor();
  await press(page, 'Back to Login');
  // Three requests for a code and two codes entered make 5; a second request from the double click
  // would make it 6.
  assert.equal(service.requests.filter(({ path }) => path === '/Unlock/forgotPassword').length, 5);

  await goToRecovery(page, 'Forgot Password?');
  await page.getByRole('tab', { name: 'Reset using email' }).click();
  await retype(page, 'Enter User ID', 'imran');
  await press(page, 'Submit');
  await page.getByText('As your registration was not complete').waitFor();
  await page.getByRole('dialog').getByRole('button', { name: 'Close' }).click();
  await retype(page, 'Enter User ID', 'asha');
  await press(page, 'Submit');
  await page.getByText('If the User ID is correct, you will receive').waitFor();
  const userId = await field(page, 'Enter User ID');
  // The field is emptied once the link was asked for, perhaps a moment after the message, hence
  // the repeated check.
  await until(async () => assert.equal(await userId.inputValue(), ''));
});

test('a signed-in customer needs the current password to change it', async (t) => {
  const { page, service } = await openSignedIn(t, { path: '/usa/change-password' });
  const asha = service.bank.findCustomer('asha');
  const old = asha?.password ?? '';
  await retype(page, 'Current Password', old);
  await retype(page, 'New Password', old);
  await retype(page, 'Confirm New Password', 'x');
  await page.getByText('Confirm password does not match with set password').waitFor();
  await retype(page, 'Confirm New Password', old);
  await press(page, 'Confirm');
  await page.getByText('New password cannot be same as old password').waitFor();

  const changed = 'Straße & 1';
  await retype(page, 'Current Password', 'Forgotten#1');
  // "Confirm New Password" still holds the old password, so this change alone makes the two
  // differ, and the form says so before anything is submitted.
  await retype(page, 'New Password', changed);
  await page.getByText('Password does not match with confirm password').waitFor();
  await retype(page, 'Confirm New Password', changed);
  await press(page, 'Confirm');
  await page.getByText('The current password is incorrect.').waitFor();
  await retype(page, 'Current Password', old);
  // A second request would carry a current password that the first has just replaced, and could
  // bring up an error over the success.
  await page.getByRole('button', { name: 'Confirm', exact: true }).dblclick();
  await page.getByRole('dialog', { name: 'Password changed' }).waitFor();
  await checkAccessibility(page);
  assert.equal(asha?.password, changed);
  await press(page, 'OK');
  await page.getByRole('dialog').waitFor({ state: 'detached' });
});

test('a customer sets an MPIN, resets it after forgetting it, and changes it', async (t) => {
  const { page, service } = await openSignedIn(t, { path: '/usa/set-Mpin' });
  const { bank } = service;
  const asha = bank.findCustomer('asha');

  // The letter isn't kept: the field holds 47, and the 11 typed next makes it 4711.
  await retype(page, 'Set MPIN', '47a');
  await page.getByText('Only numeric values are allowed').waitFor();
  await page.keyboard.type('11');
  await retype(page, 'Confirm MPIN', '4712');
  await press(page, 'Confirm');
  await page.getByText('Confirm MPIN does not match with set MPIN').waitFor();
  await retype(page, 'Confirm MPIN', '4711');
  await page.keyboard.press('Enter');
  await enterCode(page, '111111');
  await page.getByText('OTP not verified.').waitFor();
  await page.getByRole('button', { name: 'Resend OTP' }).click();
  await page.getByText('OTP sent successfully').waitFor();
  await enterCode(page, bank.oneTimePassword);
  await page.waitForURL(/send-money-promo/);
  await readToast(page, 'Your MPIN has been set.');
  assert.equal(asha?.mpin, '4711');

  await page.getByRole('button', { name: 'Profile', exact: true }).click();
  await press(page, 'Logout');
  await readToast(page, 'Successfully logged out');
  await press(page, 'Back To Login');
  await openList(page, 'Forgot MPIN?');
  await page.getByRole('menuitem', { name: 'OTP' }).click();
  await retype(page, 'Tarvelo User ID', 'ravi');
  await press(page, 'Verify');
  await readToast(page, 'These details do not match your account.');
  await retype(page, 'Tarvelo User ID', 'asha');
  await press(page, 'Verify');
  await enterCode(page, bank.oneTimePassword);
  // This differs from the 4711 set before, so the login below proves that the MPIN was really
  // replaced.
  await retype(page, 'Set MPIN', '0000');
  await retype(page, 'Confirm MPIN', '0000');
  await press(page, 'Confirm');
  await readToast(page, 'Your MPIN has been set.');
  // Back skips the MPIN form, which would need another code.
  await page.goBack();
  await page.getByLabel('Tarvelo User ID', { exact: true }).waitFor();
  // The first step back reaches the form for the user ID, this one the login page.
  await page.goBack();
  await page.locator('input[aria-label="MPIN"]').pressSequentially('0000');
  await enterCode(page, bank.oneTimePassword);
  await page.waitForURL(/send-money-promo/);

  await page.goto(new URL('/usa/change-Mpin', page.url()).href);
  // Both MPINs are the same, and the form objects to that although 1234 isn't the current one;
  // that mistake comes to light only later, at "Confirm".
  await retype(page, 'Current MPIN', '1234');
  await retype(page, 'New MPIN', '1234');
  await page.getByText('New MPIN cannot be same as old MPIN').waitFor();
  await retype(page, 'New MPIN', '4711');
  await retype(page, 'Confirm MPIN', '4711');
  await press(page, 'Confirm');
  await readToast(page, 'Entered current MPIN is incorrect.');
  // The refusal leaves the other two fields filled, so only this one is typed again.
  await retype(page, 'Current MPIN', '0000');
  await press(page, 'Confirm');
  await page.waitForURL(/send-money-promo/);
  assert.equal(asha?.mpin, '4711');
});

test('a forgotten MPIN can also be reset with personal details', async (t) => {
  const stored = { email_Id: 'asha.rao@example.com', RESCOUNTRYID: 80 };
  const { page, service } = await openApp(t, {
    path: '/forget-mpin-personal-detail',
    stored,
    width: 390,
  });
  await press(page, 'Verify');
  await page.getByText('Please select date of birth').waitFor();
  await checkAccessibility(page);
  await retype(page, 'Tarvelo User ID', 'asha.rao@example.com');
  // Months count from 0, so 3 is April and the page shows 12-04-1988.
  await pickDay(page, 'Date Of Birth', new Date(1988, 3, 12));
  await page.getByText('12-04-1988').waitFor();
  // These are 13 digits, one more than the limit. The number is wrong too, which is why "Verify"
  // fails until 15112345601 replaces it.
  await retype(page, 'Mobile Number', '1511234560199');
  await page.getByText('Maximum length of mobile number can be 12 digits').waitFor();
  // The label contains one backslash, which has to be written twice in the code.
  await retype(page, 'ZIP\\Postal Code', '60-311');
  await press(page, 'Verify');
  await page.getByText('These details do not match your account.').waitFor();
  await retype(page, 'Mobile Number', '15112345601');
  await press(page, 'Verify');
  await enterCode(page, service.bank.oneTimePassword);
  await page.getByLabel('Set MPIN', { exact: true }).waitFor();
});
