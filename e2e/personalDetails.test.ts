/*
 * Drives the app in a browser through the last form of a registration and checks the result on the
 * page, in the browser's storage and in the service's bank data. The page and the service come
 * from openApp together, so a test can change an answer or read a customer's record while the page
 * stays open. Logging in with an unfinished registration leads to the personal details, and a
 * successful submission leads on to the send-money promo page. Steps run in strict order, because
 * most of them wait for what the previous one made appear.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { checkAccessibility } from './accessibility';
import {
  choose,
  compose,
  field,
  openApp,
  pickDay,
  press,
  readStore,
  readToast,
  travelTo,
  type,
} from './browser';
import { enterLogin, enterPassword } from './signIn';
import { askForCode, fillLastForm, register, setFirstPassword } from './signUpSteps';
import { pickMethod } from './transferSteps';

const registration = '/signup/registerAboutDetails';

test('a customer completes an unfinished registration and is signed in', async (t) => {
  const { page, service } = await openApp(t, { path: '/login' });
  await enterLogin(page, 'Imran');
  await page.waitForURL(/personal-detail/);
  await (await field(page, 'Employer name')).waitFor();
  await register(page);
  // Submitting the untouched form must raise these objections together. The exact match also
  // compares capitals, so "Please Select occupation" and "employer Name" have to stay spelled as
  // the form spells them.
  for (const objection of [
    'Please select date of birth',
    'Please select gender',
    'Please Select occupation',
    'Please enter employer Name',
    'Please enter number of years',
    'Please enter annual income',
    'Please enter address in address line 1',
    'Please enter ZIP code',
    'Please enter your city of residence',
    'Please select citizenship',
    'Please confirm terms and conditions',
    'Please select the checkbox to proceed',
  ]) {
    await page.getByText(objection, { exact: true }).waitFor();
  }
  await checkAccessibility(page);

  // Months count from zero in a JavaScript date, so 2 means March and the form receives 5 March
  // 1990.
  await pickDay(page, 'Date Of Birth', new Date(1990, 2, 5));
  await page.getByRole('button', { name: 'Male', exact: true }).click();
  await choose(page, 'Occupation', 'Self-employed');
  await type(page, 'Business name', 'Ali Textiles');
  await choose(page, 'Number of years', '10-15 yrs');
  await choose(page, 'Cash component of the business', 'Below 10k');
  await choose(page, 'Expected remittance amount in an year (EUR)', '10k-25k');
  await choose(page, 'Annual Income', '25k-50k');
  await type(page, 'Address line 1', '4 Garden Street#');
  await page.getByText('are allowed as special characters').waitFor();
  // The lower-case code with a space has to reach the bank as "D02X285", which is checked further
  // down.
  await compose(page, 'ZIP code', 'd02 x285');
  await type(page, 'City', 'Dublin');
  await type(page, 'Citizenship', 'ind');
  await page.getByRole('option', { name: 'India', exact: true }).click();
  await page.getByRole('checkbox').first().check();
  await page.getByText('I authorize Quorlan Bank').click();
  // The device moves far west, where the chosen midnight was still the day before.
  await travelTo(page, 'Pacific/Honolulu');

  // The refusal applies to one request. The first press fails with this message, and the next one
  // gets the service's regular answer.
  service.answer(registration, { status: 'fail', message: 'Please try later.' }, { times: 1 });
  await register(page);
  await readToast(page, 'Please try later.');
  // Both clicks together may send one request. With the refused attempt before them, that makes
  // the 2 counted below; a second submission would make it 3.
  await page.getByRole('button', { name: 'Sign Up', exact: true }).dblclick();
  await page.waitForURL(/send-money-promo/);
  assert.equal(service.requests.filter(({ path }) => path === registration).length, 2);

  const imran = service.bank.findCustomer('imran');
  // A customer who isn't found gives undefined here and fails the comparison, so the lines below
  // can read the profile directly.
  assert.equal(imran?.registration, 'NEWUSER');
  // If the date were kept as an instant, the move to Honolulu would turn midnight on 5 March into
  // 4 March.
  assert.equal(imran.profile.birthDate, '1990-03-05');
  assert.equal(imran.profile.zip, 'D02X285');
  // The details are compared in order: business name, years, cash component and expected
  // remittance. The annual income isn't among them.
  assert.deepEqual(imran?.occupation?.details, [
    'Ali Textiles',
    '10-15 yrs',
    'Below 10k',
    '10k-25k',
  ]);
  assert.deepEqual(
    await readStore(page, ['signin_otp_verified', 'signup_otp_verified', 'email_Id']),
    { signin_otp_verified: true, signup_otp_verified: false, email_Id: imran?.email },
  );
  // Neither Back nor a reload leads out of the new session.
  await page.goBack();
  await page.getByRole('button', { name: 'Proceed' }).waitFor();
  await page.reload();
  await page.getByRole('button', { name: 'Profile' }).waitFor();
});

test('reloading the personal details asks the customer to log in again', async (t) => {
  const { page } = await openApp(t, { path: '/login', width: 390 });
  await enterLogin(page, 'Imran');
  await page.waitForURL(/personal-detail/);
  await page.reload();
  await page.getByText('Please log in to complete your registration.').waitFor();
  // The email address is already filled in.
  await enterPassword(page, 'Imran@2024');
  await page.waitForURL(/personal-detail/);
  await (await field(page, 'Employer name')).waitFor();
});

test('a visitor signs up and pays for a first transfer', async (t) => {
  const { page, service } = await openApp(t, { path: '/sign-up', width: 390 });
  await askForCode(page);
  await setFirstPassword(page, service);
  await fillLastForm(page);
  await register(page);
  await page.waitForURL(/send-money-promo/);

  const risk = page.getByRole('dialog', { name: 'Occupation / Profession' });
  await risk.getByRole('radio', { name: 'No' }).check();
  await risk.getByRole('button', { name: 'Submit' }).click();
  await page.getByText('Updated Successfully').waitFor();
  const nina = service.bank.findCustomer('nina.bose@example.com');
  const asha = service.bank.findCustomer('asha');
  // A new customer has no recipient to pay, so this lends her Asha's. It must happen before the
  // transfer form is opened, where "Vikram Rao" is chosen. If either customer were missing,
  // nothing would be added and that choice would fail.
  nina?.recipients.push(...(asha?.recipients ?? []));
  await page.getByRole('button', { name: 'Proceed' }).click();
  await page.waitForURL(/select_account_details/);
  await choose(page, 'Select Recipient', 'Vikram Rao');
  await choose(page, 'Purpose For Transfer', 'Education');
  await page.getByRole('button', { name: 'Review' }).click();
  await press(page, 'Confirm');
  await pickMethod(page, 'Pay Using Sofort', '89649.5');
  await press(page, 'Send Money');
  await press(page, 'OK');
  await press(page, 'pay');
  await page.getByText('Transfer initiated to Vikram Rao').waitFor();
});
