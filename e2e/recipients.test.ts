/*
 * Covers the life of a recipient: adding, searching, viewing, deleting, and being paid in a
 * transfer. The tests work through the page, but prepare awkward cases through the service, such
 * as a refusal, a failed load or a very long list. They then compare the bank's records or the
 * requests sent with what the page reported. The last two tests link recipients to an unfinished
 * transfer, where adding one must offer it at once and deleting one must remove it.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { checkAccessibility } from './accessibility';
import {
  choose,
  field,
  openSignedIn,
  passToast,
  press,
  readToast,
  retype,
  type,
  until,
} from './browser';
import { home, reachSummary } from './transferSteps';

const path = '/usa/manage-recipients';

test('a customer adds, finds, views and deletes a recipient at another bank', async (t) => {
  const { page, service } = await openSignedIn(t, { path });
  await page.getByText('Vikram Rao').waitFor();
  await press(page, 'Add');
  // Submits the empty form so that its objections appear together.
  await press(page, 'Add Recipient');
  for (const objection of [
    'Please enter First name and Last name separated by space',
    'Please enter email ID',
    'Please enter account number',
    'Please enter nick name',
    'Please confirm',
    'Please enter Relationship field',
  ]) {
    await page.getByText(objection, { exact: true }).waitFor();
  }

  // An empty field isn't checked with the bank.
  await (await field(page, 'Account number')).focus();
  await type(page, 'Recipient Full Name', 'Nisha Shah');
  await type(page, 'Email ID', 'nisha@example.in');
  // The list opens when its field gets the focus.
  await page.keyboard.press('Tab');
  await page.getByRole('option', { name: 'Sister' }).click();
  await press(page, 'Non-Quorlan');
  // This code has the right form but is unknown to the bank. The one typed next is lower case and
  // shows up in capitals in the recipient's details.
  await type(page, 'Enter IFSC Code', 'HDFC0999999');
  await page.getByText('Please enter valid IFSC code').waitFor();
  await retype(page, 'Enter IFSC Code', 'hdfc0000001');
  await page.getByText('HDFC Bank, Sandoz House, MUMBAI').waitFor();

  // This number belongs to an existing recipient, so pressing the button must give an objection
  // instead of a second entry. The number typed next differs in its last three digits.
  await type(page, 'Account number', '30214455667');
  await press(page, 'Add Recipient');
  await page.getByText('This account is already one of your recipients.').waitFor();
  await retype(page, 'Account number', '30214455999');
  await page.getByText('I hereby confirm').click();
  // Nothing above types this value. The form fills in the nickname itself, and the test waits for
  // it before submitting.
  await page.locator('input[value="nisha"]').waitFor();
  await checkAccessibility(page);

  await page.getByRole('button', { name: 'Add Recipient' }).dblclick();
  const toast = page.getByText('Nisha Shah has been added.');
  await toast.waitFor();
  // Here path is that of a request and hides the constant of the same name. A double click must
  // add the recipient once.
  const added = service.requests.filter(({ path }) => path.endsWith('ActAddBeneDisb'));
  assert.equal(added.length, 1);

  // Capitals show that the search ignores case. The search also stays in place for the rest of the
  // test.
  await page.getByPlaceholder('Search').pressSequentially('NISHA');
  await page.getByText('Vikram Rao').waitFor({ state: 'detached' });
  // The bank may send an account number as a number instead of a string.
  const asNumber = (details: object) => ({ ...details, ACCOUNTNUMBER: 30214455999 });
  service.answer('/moneytransfer/actRetrieveBene', asNumber, { times: 1 });
  await press(page, 'View details of Nisha Shah');
  await page.getByText('nisha@example.in').waitFor();
  await page.getByText('HDFC0000001').waitFor();
  await press(page, 'Close');

  await passToast(toast);
  await press(page, 'Delete Nisha Shah');
  await press(page, 'Confirm');
  await page.getByText('Deleted successfully').waitFor();
  // The search for "NISHA" still applies, so the list is empty although Asha has other recipients.
  await page.getByText('No results found for searched keyword').waitFor();
  // One recipient was added and one deleted, which brings the number back to 3.
  assert.equal(service.bank.findCustomer('asha')?.recipients.length, 3);
});

test('a phone shows what is still missing for a new recipient', async (t) => {
  const { page } = await openSignedIn(t, { path: '/usa/add-recipients', width: 390 });
  await page.setViewportSize({ width: 390, height: 664 });
  // Submits the form and expects the objection to be scrolled into view. A message that isn't on
  // the page counts as 0 and fails like one above the visible area; the check is repeated because
  // scrolling takes time.
  const shows = async (objection: string) => {
    await press(page, 'Add Recipient');
    const place = page.getByText(objection);
    await until(async () => assert(((await place.boundingBox())?.y ?? 0) > 60, 'out of sight'));
  };
  await press(page, 'Non-Quorlan');
  await shows('Please enter Relationship field');
  // Fills in the upper fields, so that the next objection in view is the one about the bank code.
  await type(page, 'Recipient Full Name', 'Nisha Shah');
  await type(page, 'Email ID', 'nisha@example.in');
  await type(page, 'Relationship', 'Sister');
  await shows('Please enter valid IFSC code');
});

test('a customer fills in missing relationships, and submits them again after a refusal', async (t) => {
  const { page, service } = await openSignedIn(t, { path, userId: 'karan', width: 390 });
  await page.getByText('Please update relationship for all the recipients.').waitFor();
  await press(page, 'Submit');
  await readToast(page, 'Please update relationship');
  await press(page, 'Relationship with Nisha Shah: none');
  await page.getByRole('option', { name: 'Sister' }).click();
  // The button's name contains the current choice, so the new name proves that "Sister" was taken.
  await page.getByRole('button', { name: 'Relationship with Nisha Shah: Sister' }).waitFor();

  const update = '/managerecipients/updateReceipent';
  service.answer(update, { status: 'fail', message: 'Not now.' }, { times: 1 });
  await press(page, 'Submit');
  await readToast(page, 'Not now.');
  // Submits without choosing again, so the relationship must have survived the refusal.
  await press(page, 'Submit');
  await page.getByText('Updated successfully').waitFor();
  // An unknown customer gives an empty list here, and the comparison below then fails instead of
  // the destructuring.
  const [nisha] = service.bank.findCustomer('karan')?.recipients ?? [];
  assert.equal(nisha?.relationship, 'Sister');
});

test('a recipient list that fails to load can be retried, and a long one is split into pages', async (t) => {
  const list = '/managerecipients/myRecipientList';
  const { page, service } = await openSignedIn(t, { expected: /500|Failed to load/ });
  const asha = service.bank.findCustomer('asha');
  const [vikram] = asha?.recipients ?? [];
  assert(asha && vikram);
  // Replaces the list before the page asks for it. The index starts at 0, so the copies run from
  // "Person 1" to "Person 1000", each with an ID of its own.
  asha.recipients = Array.from({ length: 1000 }, (_, index) => ({
    ...vikram,
    id: `P${index + 1}`,
    name: `Person ${index + 1}`,
  }));
  // Fails one request, so that "Try again" gets the real list.
  service.refuse(list, 500, { times: 1 });
  await page.goto(new URL(path, page.url()).href);
  await page.getByText('Try again').click();
  // With ten on a page, this is the last entry of the first one, and "Person 11" opens the second.
  await page.getByText('Person 10', { exact: true }).waitFor();
  await press(page, 'Next');
  await page.getByText('11–20 of 1000').waitFor();
  const first = page.getByText('Person 11', { exact: true });
  // Pressing "Next" at the end of a page must bring the top of the new one into view. A missing
  // entry counts as -1 and fails too.
  await until(async () => assert(((await first.boundingBox())?.y ?? -1) > 0, 'it is out of sight'));

  // This person would be on page 100, so the search has to cover the whole list and not just the
  // page on display.
  await page.getByPlaceholder('Search').pressSequentially('person 1000');
  await page.getByText('Person 1000').waitFor();
});

test('a recipient added during a transfer can be paid right away', async (t) => {
  const { page, service } = await openSignedIn(t, { path: '/usa/send-money-promo' });
  await press(page, 'Proceed');
  await press(page, 'Add recipient');
  await type(page, 'Recipient Full Name', 'Nisha Shah');
  await type(page, 'Email ID', 'nisha@example.in');
  await (await field(page, 'Relationship')).click();
  await page.getByRole('option', { name: 'Sister' }).click();
  await type(page, 'Account number', '001299998888');
  await page.getByText('I hereby confirm').click();
  await press(page, 'Add Recipient');
  // Adding the recipient leads back to the transfer, where the new name must be on offer without a
  // reload.
  await page.waitForURL(/select_account_details/);
  await choose(page, 'Select Recipient', 'Nisha Shah');
  await choose(page, 'Purpose For Transfer', 'Education');
  await press(page, 'Review >');
  await page.waitForURL(/confirmation/);
  await press(page, 'Confirm');
  await page.getByRole('radio', { name: 'Pay Using Trustly' }).click();
  await press(page, 'Got it!');
  await press(page, 'Send Money');
  await press(page, 'OK');
  await page.getByRole('link', { name: 'pay' }).click();
  await page.getByText('Transfer initiated to Nisha Shah').waitFor();

  // After a reload, the page shows the same, and nothing is sent again.
  await page.reload();
  await page.getByText('Transfer initiated to Nisha Shah').waitFor();
  // Expects the newest transfer first. No other one may have the same recipient, because a payment
  // sent again by the reload would appear as a second transfer to Nisha.
  const [transfer, ...others] = service.bank.findCustomer('asha')?.transfers ?? [];
  assert(transfer && others.every(({ recipientId }) => recipientId !== transfer.recipientId));
  await page.getByRole('link', { name: 'My Transactions' }).click();
  await page.getByText(transfer.trackingNumber).waitFor();
});

test('a transfer drops a recipient who has been deleted', async (t) => {
  const { page } = await openSignedIn(t, { path: home });
  await reachSummary(page);
  await page.getByRole('link', { name: 'Recipients' }).click();
  await press(page, 'Delete Vikram Rao');
  await press(page, 'Confirm');
  await page.getByText('Deleted successfully').waitFor();
  await page.goBack();
  // Going back must not show the old summary, which names the deleted recipient, but lead to the
  // form.
  await page.waitForURL(/select_account_details/);
  // The form may not go on with the deleted recipient and has to ask for another, who can then be
  // chosen.
  await press(page, 'Review >');
  await page.getByText('Please select recipient', { exact: false }).waitFor();
  await choose(page, 'Select Recipient', 'Meena Iyer');
});
