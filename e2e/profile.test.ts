/*
 * Edits the cards of the profile page and compares what customers see with what the bank has
 * stored. Customer objects taken from the service's bank are read again after each save, so they
 * show the current record without another lookup. The cards open one at a time, and saving one can
 * also send what was typed in another, which is why several tests switch cards halfway through an
 * edit. A new mobile number is the exception, as it needs a code first.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { checkAccessibility } from './accessibility';
import {
  choose,
  count,
  field,
  openApp,
  openSignedIn,
  readStore,
  readToast,
  retype,
  seeChoice,
  until,
} from './browser';
import { enterCode, enterLogin } from './signIn';

const path = '/usa/profile';
const saves = '/profile/saveProfileDetails';

/** Finds a usable button: those of closed cards stay on the page. */
const button = (page: Page, name: string) =>
  page.getByRole('button', { name, exact: true }).and(page.locator(':not([inert] *)'));

const press = (page: Page, name: string) => button(page, name).click();

test('a customer without an occupation is taken to the profile, and can send money once it is saved', async (t) => {
  const { page, service } = await openApp(t, { width: 390, path: '/login' });
  await enterLogin(page, 'Leela');
  await enterCode(page, service.bank.oneTimePassword);
  await page.getByText('As a regulatory mandate').waitFor();
  await press(page, 'Close');
  await press(page, 'Edit');
  await press(page, 'Save');
  await page.getByText('Please select your occupation').waitFor();

  await choose(page, 'Occupation', 'Employed');
  // The employer fields depend on the chosen occupation. The next press of "Save" therefore raises
  // objections that the first one couldn't.
  await page.getByText('Employer name').waitFor();
  await press(page, 'Save');
  await page.getByText('Please enter annual income').waitFor();
  await page.getByText('Please enter employer name').waitFor();
  await page.getByText('Please enter number of years').waitFor();
  await checkAccessibility(page);

  await retype(page, 'Employer name', 'Atelier du Nord');
  await choose(page, 'Number of years', '10-15 yrs');
  await choose(page, 'Annual Income', '10k-25k');
  await button(page, 'Save').dblclick();
  await page.getByText('Occupation details saved successfully').waitFor();
  const leela = service.bank.findCustomer('leela');
  assert.equal(leela?.occupation?.details[0], 'Atelier du Nord');
  // Inside the callback, path is that of the request, not the constant above. The count covers the
  // whole test: the two earlier presses of "Save" stopped at missing fields, so the double click
  // accounts for the single request.
  assert.equal(service.requests.filter(({ path }) => path === saves).length, 1);
  await press(page, 'My Recipients');
  await page.waitForURL(/manage-recipients/);

  await page.goto(new URL('/usa/send-money-promo', page.url()).href);
  await press(page, 'Proceed');
  await page.waitForURL(/select_account_details/);
});

test('a new mobile number is saved only once its code is entered, not along with another card', async (t) => {
  const { page, service } = await openSignedIn(t, { path, stored: { ln_status: 'FAILURE' } });
  const asha = service.bank.findCustomer('asha');
  // Takes the second customer, whose number and email address are already in use and must
  // therefore be refused for Asha.
  const [, ravi] = service.bank.customers;
  assert(asha && ravi);
  // Copies the number now, because the asha object changes along with the bank's record.
  const oldNumber = asha.mobile;
  // Starts listening before the tab is opened, since the event could otherwise be missed. The void
  // operator keeps the new window from being returned to the test, which couldn't receive it as
  // plain data.
  const [other] = await Promise.all([
    page.context().waitForEvent('page'),
    page.evaluate((profile) => void window.open(profile), path),
  ]);
  // The second tab must have loaded the old profile before anything changes. Otherwise the later
  // check for stale values would prove nothing.
  await button(other, 'Edit').waitFor();
  await press(page, 'Contact Details');
  await press(page, 'Edit');
  await choose(page, 'Country Code', '+43');
  await page.getByText('Please enter mobile number').waitFor();
  await retype(page, 'Mobile', '0');
  await page.getByText('Mobile Number cannot begin with 0').waitFor();
  await retype(page, 'Mobile', ravi.mobile);
  await press(page, 'Save');
  await readToast(page, 'This mobile number belongs to another customer.');

  // Saving another card also saves what was typed here, except for the number.
  await retype(page, 'Mobile', '6641234567');
  await retype(page, 'Communication email ID', 'asha@rao.example');
  await press(page, 'Marketing Communication');
  await press(page, 'Edit');
  // Forcing the check skips Playwright's test of whether the radio button can be clicked, which
  // fails when a styled label covers the input.
  await page.getByRole('radio', { name: 'Yes' }).check({ force: true });
  await press(page, 'Save');
  await readToast(page, 'Profile Info has been updated successfully');
  // The email address and the news setting are saved, while the number and its country code stay
  // as they were: the code is still 49 although +43 was chosen.
  assert.deepEqual(
    [asha.mobile, asha.phoneCode, asha.profile.email, asha.profile.wantsNews],
    [oldNumber, '49', 'asha@rao.example', true],
  );

  await press(page, 'Contact Details');
  await press(page, 'Edit');
  await choose(page, 'Country Code', '+43');
  await retype(page, 'Mobile', '6641234567');
  await press(page, 'Save');
  // A wrong code must leave the dialog usable, so that the customer can ask for another one and go
  // on.
  await enterCode(page, '111111');
  await page.getByText('OTP not verified').waitFor();
  await press(page, 'Resend OTP');
  await page.getByText('OTP sent successfully').waitFor();
  await checkAccessibility(page);
  // Reads the code after the resend, so that the newest one is entered even if the resend has
  // replaced it.
  await enterCode(page, service.bank.oneTimePassword);
  await readToast(page, 'Profile Info has been updated successfully');
  assert.deepEqual([asha.mobile, asha.phoneCode], ['6641234567', '43']);
  // Codes for a new MPIN also go to the new number.
  const known = await readStore(page, ['Mpin_mobile_number']);
  assert.deepEqual(Object.values(known), ['6641234567']);

  // Another tab, which loaded the profile earlier, doesn't restore the old values.
  await press(other, 'Contact Details');
  await other.getByText('asha@rao.example').waitFor();
  await press(other, 'Marketing Communication');
  await press(other, 'Edit');
  await other.getByRole('radio', { name: 'No' }).check({ force: true });
  await press(other, 'Save');
  await readToast(other, 'Profile Info has been updated successfully');
  assert.deepEqual(
    [asha.mobile, asha.profile.email, asha.profile.wantsNews],
    ['6641234567', 'asha@rao.example', false],
  );

  await press(page, 'Account Details');
  // Double clicks must not run through two states at once. After the first, "Cancel" has to be
  // there; after the second, "Edit" has to be there again.
  await button(page, 'Edit').dblclick();
  await button(page, 'Cancel').dblclick();
  await press(page, 'Edit');
  await press(page, 'Save');
  await readToast(page, 'Profile Info has been updated successfully');

  await press(page, 'Contact Details');
  await press(page, 'Edit');
  await retype(page, 'Communication email ID', ravi.email);
  await press(page, 'Save');
  await page.getByText('Email ID is already registered').waitFor();
  // "Cancel" is still there, so the refused card stays open for a correction.
  await button(page, 'Cancel').waitFor();
});

test('a customer who still has to be identified can change their address', async (t) => {
  const { page, service } = await openSignedIn(t, { userId: 'jaya' });
  const jaya = service.bank.findCustomer('jaya');
  await page
    .getByText(/1 EUR = /)
    .first()
    .waitFor();
  await page.getByRole('button', { name: 'Profile' }).click();
  await page.getByText('My Profile').click();
  await press(page, 'Current Address');
  // Uses the keyboard because the test is about the focus, which has to survive when "Edit"
  // disappears.
  await button(page, 'Edit').press('Enter');
  // The focus moves to the first field, not past the card.
  await page.keyboard.press('Tab');
  await (await field(page, 'Citizenship')).and(page.locator(':focus')).waitFor();

  // Typing part of a name isn't a choice. The country counts once its option has been clicked, so
  // the save in between must not go through.
  await retype(page, 'Citizenship', 'Swe');
  await page.getByText('Please select citizenship from the dropdown').waitFor();
  await seeChoice(page, 'Sweden');
  await press(page, 'Save');
  await (await field(page, 'Citizenship')).click();
  await page.getByRole('option', { name: 'Sweden' }).click();
  // The "#" is refused here and left in place on purpose, to leave an error behind in a card that
  // is about to close.
  await retype(page, 'Address line 1', '12 Rose Lane #4');
  await page.getByText('Only  -’, /, and . are allowed').waitFor();

  // An error in a closed card would otherwise silently keep the others from being saved.
  await press(page, 'Marketing Communication');
  await press(page, 'Edit');
  await press(page, 'Save');
  await readToast(page, 'Only  -’, /, and . are allowed');
  await press(page, 'Current Address');
  await press(page, 'Edit');
  await retype(page, 'Address line 1', '12 Rose Lane');
  await checkAccessibility(page);
  // Pressing Enter in a field has to save the card just as its button does.
  await (await field(page, 'ZIP code')).press('Enter');
  await readToast(page, 'Profile Info has been updated successfully');
  assert.deepEqual([jaya?.profile.address1, jaya?.profile.citizenshipId], ['12 Rose Lane', '97']);

  // After a reload, the profile has to find out itself that the customer may edit the address.
  await page.reload();
  await press(page, 'Current Address');
  await button(page, 'Edit').waitFor();
});

test('a phone shows that a typed citizenship was not chosen from the list', async (t) => {
  const { page, service } = await openSignedIn(t, { path, userId: 'jaya', width: 390 });
  // Makes the screen so short that the objection can lie outside the visible part unless the page
  // scrolls to it.
  await page.setViewportSize({ width: 390, height: 500 });
  await press(page, 'Current Address');
  await press(page, 'Edit');
  await retype(page, 'Citizenship', 'Swe');
  const objection = page.getByText('Please select citizenship from the dropdown');
  // The "Save" button does the same.
  await (await field(page, 'ZIP code')).press('Enter');
  // Positions count from the top of the visible area. A message that is missing counts as 0 and
  // one scrolled away above is negative, so both fail and are tried again, while one at 120
  // passes.
  await until(async () => assert(((await objection.boundingBox())?.y ?? 0) > 60, 'out of sight'));
  // The objection has to come from the page itself, before any save is sent.
  assert.equal(count(service, saves), 0);
});
