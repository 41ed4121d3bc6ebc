/*
 * Covers the profile pages of customers registered by the bank and of a business. The tests first
 * provoke the messages of a form, then correct the input, and finally compare the bank's record
 * with what was entered, because a success message doesn't prove what was stored. Delays and
 * refusals are set just before the request that they are meant for and apply once. The number of
 * recorded requests then shows whether a double press or a retry sent more than it should.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { checkAccessibility } from './accessibility';
import { field, openApp, press, readToast, retype, seeChoice } from './browser';
import { enterCode, enterLogin } from './signIn';

/**
 * Expects a closed card: the button toggles, so pressing it on an open card would close that card
 * and the wait would run out.
 */
const openCard = async (page: Page, name: string) => {
  await press(page, name);
  await page.getByRole('button', { name, expanded: true }).waitFor();
};

/** Uses the keyboard, as a card that opens above moves the button. */
const save = (page: Page) => page.getByRole('button', { name: 'Save' }).press('Enter');

test('a customer registered by the bank confirms their profile and sets a password', async (t) => {
  const { page, service } = await openApp(t, { width: 390, path: '/login', expected: /500/ });
  const hema = service.bank.findCustomer('hema');
  assert(hema);
  await enterLogin(page, 'hema', hema.password);
  await enterCode(page, service.bank.oneTimePassword);
  await page.waitForURL(/my-profile-d2d/);
  await readToast(page, 'Login Successful');

  await openCard(page, 'Contact Details');
  // Five digits, one fewer than the form demands.
  await retype(page, 'Mobile', '12345');
  await page.getByText('Ensure it contains atleast 6 digits.').waitFor();
  // Closes the card again while its error remains, so that the attempt to save has something to
  // reopen.
  await press(page, 'Contact Details');
  await openCard(page, 'Marketing Communication');
  // Saving opens the card whose error prevents it.
  await save(page);
  await page.getByRole('button', { name: 'Contact Details', expanded: true }).waitFor();
  await retype(page, 'Mobile', '701234567');
  await save(page);
  // With the number corrected, the same press reports what is still unanswered in the other parts
  // of the form.
  await page.getByText('Please select marketing communication consent').waitFor();
  await page.getByText('Please confirm terms and conditions').waitFor();
  await checkAccessibility(page);

  await page.getByRole('radio', { name: 'Yes' }).check();
  await page.getByRole('checkbox', { name: /^I agree to the/ }).check();
  await openCard(page, 'Current Address');
  // Typing `ire` brings up Ireland in the list, but only picking the option counts as an answer.
  // Saving at this point must therefore fail.
  await (await field(page, 'Citizenship')).click();
  await page.keyboard.type('ire');
  await seeChoice(page, 'Ireland');
  await save(page);
  await page.getByText('Please select any citizenship from the dropdown').waitFor();
  await (await field(page, 'Citizenship')).click();
  await page.getByRole('option', { name: 'Ireland' }).click();
  await retype(page, 'City', 'Uppsala');
  // Holds the first request for a second, so that the second press falls into the time when it is
  // still pending.
  service.delay('/dtod/DtodService', 1000, { times: 1 });
  await save(page);
  await save(page);

  const code = page.getByRole('dialog');
  await enterCode(page, '111111');
  await code.getByText('OTP not verified').waitFor();
  await page.keyboard.press('Backspace');
  await code.getByText('Please enter OTP').waitFor();
  await code.getByRole('button', { name: 'Resend OTP' }).click();
  await code.getByText('OTP sent successfully').waitFor();
  await enterCode(page, service.bank.oneTimePassword);
  await page.waitForURL(/d2d-change-password/);
  const codes = service.requests.filter(({ fields }) => fields.submitValue === 'OTP');
  // One code for the two presses of Save together, and one for Resend OTP.
  assert.equal(codes.length, 2);
  // Back shows the details that were confirmed.
  await page.goBack();
  await openCard(page, 'Current Address');
  assert.equal(await (await field(page, 'City')).inputValue(), 'Uppsala');
  await page.goForward();

  // The rule is shown for `Uppsala-2026` although it has 12 characters. `Uppsala#2026`, which
  // differs only in its sign, is accepted in the last test.
  await (await field(page, 'New password')).pressSequentially('Uppsala-2026');
  await (await field(page, 'Confirm password')).pressSequentially('Uppsala');
  await press(page, 'Submit');
  await page.getByText('Password must be 8 or more characters long').waitFor();
  await page.getByText('Confirm password does not match').waitFor();
  await retype(page, 'New password', 'Łódź#2026');
  await page.getByText('The character “Ł” cannot be used in a password').waitFor();
  // An accented letter and a space are allowed, where `Ł` was not. The login below uses the same
  // password, which shows that it reaches the bank unchanged.
  await retype(page, 'New password', 'Malmö #2026');
  await retype(page, 'Confirm password', 'Malmö #2026');
  // After a failed request, the page can't know whether the password was changed, and the message
  // says just that. The refusal applies once, so the second press gets a definite answer.
  service.refuse('/dtod/DtoDCreatePassword', 500, { times: 1 });
  await press(page, 'Submit');
  await readToast(page, 'Your password may have been changed, but we could not confirm it.');
  await press(page, 'Submit');
  await page.getByText('Kindly login using the new password').waitFor();
  await press(page, 'OK');

  await enterLogin(page, 'hema', 'Malmö #2026');
  await enterCode(page, service.bank.oneTimePassword);
  // The first login led to the profile page. Now that the profile is confirmed, the same customer
  // goes straight to the transfer page.
  await page.waitForURL(/send-money-promo/);
  // Reads the bank's record, which must hold the corrected number and not the `12345` that was
  // tried first.
  assert.equal(hema.mobile, '701234567');
  assert.equal(hema.profile.city, 'Uppsala');
  assert.equal(hema.profile.citizenshipId, '751480');
});

test('a business saves each address separately, and a half-edited one is not saved', async (t) => {
  const { page, service } = await openApp(t, {
    path: '/usa/profile',
    userId: 'gopal',
    expected: /500/,
  });
  // The service updates this object in place, so it shows what the bank holds at any moment of the
  // test.
  const business = service.bank.findCustomer('gopal')?.business;
  assert(business);
  const input = (name: string) => page.getByRole('textbox', { name });
  const place = (name: string) => page.getByRole('combobox', { name });
  const edit = (card: string) => page.locator(`#my_profile_business_${card}_edit`).click();

  await edit('address');
  // Filters the list down to Connacht without picking it, which leaves the card open and half
  // edited.
  await place('State').click();
  await page.keyboard.type('con');
  await seeChoice(page, 'Connacht');
  // The address is half edited, so saving the choice about news sends the one that the bank has.
  await edit('marketing');
  await page.getByRole('radio', { name: 'Yes' }).check();
  // Only the first save fails. The double click that follows must then send a single request.
  service.refuse('/profile/saveProfileDetails', 500, { times: 1 });
  await press(page, 'Save');
  await readToast(page, 'Unable to process the request, please try after some time');
  await page.getByRole('button', { name: 'Save' }).dblclick();
  await readToast(page, 'Profile Info has been updated successfully');
  // Both values are the ones from before the edit: neither the typed `con` nor an emptied city has
  // slipped into the save.
  assert.equal(business.address.state, 'Bavaria');
  assert.equal(business.address.city, 'Neustadt');

  await edit('address');
  await place('State').click();
  await page.keyboard.type('con');
  await page.getByRole('option', { name: 'Connacht' }).click();
  await press(page, 'Save');
  // Picking another state has emptied the ZIP code, so the address can't be saved until city and
  // code are entered anew.
  await readToast(page, 'Zip code field cannot be blank');
  await place('City').click();
  await page.getByRole('option', { name: 'Lindau' }).click();
  // Three characters, one too few. The next input adds to them without clearing the field: `D02`
  // and `AF30` make `D02AF30`.
  await input('ZIP code').pressSequentially('D02');
  await page.getByText('Zip should be alphanumeric and atleast 4 digits long').waitFor();
  await checkAccessibility(page);
  await input('ZIP code').pressSequentially('AF30');
  await press(page, 'Save');
  await readToast(page, 'Profile Info has been updated successfully');
  await page.getByText('D02AF30').waitFor();
  assert.deepEqual(business.address, {
    line1: '14 Market Square',
    line2: '',
    zip: 'D02AF30',
    state: 'Connacht',
    city: 'Lindau',
  });
  // The person's address is a separate one and must not follow the change to Lindau.
  assert.equal(business.personAddress.city, 'Neustadt');
  const saves = service.requests.filter(({ path }) => path.endsWith('saveProfileDetails'));
  // One refused save, one for the double click and one for the address. The attempt with the blank
  // ZIP code sent nothing.
  assert.equal(saves.length, 3);
});

test('a customer registered by the bank verifies their email address and creates a password', async (t) => {
  const { page, service } = await openApp(t, { path: '/signup-sso', width: 820 });
  const hema = service.bank.findCustomer('hema');
  assert(hema);
  const input = (name: string) => page.getByRole('textbox', { name });

  // An address unknown to the bank stops the customer before any code is entered.
  await input('Enter Email').pressSequentially('nobody@example.com');
  await press(page, 'Send OTP');
  await page.getByText('This email ID is not registered with us.').waitFor();
  await retype(page, 'Enter Email', hema.email);
  service.delay('/dtod/DtodService', 500, { times: 1 });
  // What is typed while the code is being sent has no effect.
  await press(page, 'Send OTP');
  // The delay keeps the request pending while `x` is typed. If the letter were accepted, the code
  // would no longer belong to the address in the field.
  await input('Enter Email').pressSequentially('x');
  await input('Enter OTP').pressSequentially('12a');
  await page.getByText('Otp should be numeric').waitFor();
  await press(page, 'Submit OTP');
  // The code `12a` is treated as if none had been entered. An exact match also respects upper and
  // lower case.
  await page.getByText('please enter the otp', { exact: true }).waitFor();
  await press(page, 'Resend OTP');
  await readToast(page, 'OTP sent successfully');
  await input('Enter OTP').pressSequentially('111111');
  await press(page, 'Submit OTP');
  await page.getByText('OTP not verified').waitFor();
  await checkAccessibility(page);
  // Replaces the refused `111111`, as typing alone would add to it.
  await retype(page, 'Enter OTP', service.bank.oneTimePassword);
  await page.keyboard.press('Enter');

  await input('Enter Password').pressSequentially('Uppsala#2026');
  // The first submit leaves out the repeated password on purpose, and the form must ask for it.
  await press(page, 'Submit');
  await page.getByText('Please confirm new password').waitFor();
  await input('Confirm Password').pressSequentially('Uppsala#2026');
  await press(page, 'Submit');
  await page.getByText('Your password was successfully created.').waitFor();
  await press(page, 'Back to Login');
  await page.waitForURL(/registration|login/);
  assert.equal(hema.password, 'Uppsala#2026');
});
