/*
 * Tests the form between the home page and the summary of a transfer: its mandatory fields, the
 * property declaration, refusals by the service, repeated transfers and the start date. The tests
 * steer the service by changing its bank's data or by replacing its answers with `service.answer`.
 * Such changes must come before the reload or button press that sends the request concerned, or
 * the page would still work with the earlier answer.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { checkAccessibility } from './accessibility';
import { choose, field, openSignedIn, pickDay, press, until } from './browser';

const path = '/usa/send-money-promo';

/**
 * Waiting for the address ensures that the steps after this act on the details form and not on the
 * home page.
 */
const goOn = async (page: Page) => {
  await press(page, 'Proceed');
  await page.waitForURL(/select_account_details/);
};

test('a customer declares a property purchase, and changes the transfer after a refusal', async (t) => {
  const { page, service } = await openSignedIn(t, { width: 390, path });
  await goOn(page);
  await press(page, 'Review >');
  await page.getByText('Please select recipient').waitFor();
  await page.getByText('Please select purpose of transfer').waitFor();

  await choose(page, 'Select Recipient', 'Lotus Textiles');
  await choose(page, 'Purpose For Transfer', 'Purchase of immovable property');
  // A locator is looked up anew at each use, so this one also finds the dialog that opens again at
  // the end of the test.
  const declaration = page.getByRole('dialog', { name: 'Declaration' });
  // One answer isn't enough: "Submit" keeps the dialog open with a message until the kind of
  // property and the consent are given too.
  await declaration.getByRole('radio', { name: 'an Overseas Citizen of India' }).check();
  await press(page, 'Submit');
  await page.getByText('Please fill in all mandatory fields to proceed').waitFor();
  await checkAccessibility(page);
  await declaration.getByRole('radio', { name: 'Commercial' }).check();
  await declaration.getByText('I hereby declare').click();
  await press(page, 'Submit');
  await declaration.waitFor({ state: 'detached' });

  const check = '/signup/confirmOnetimeTransaction';
  const message = 'This recipient cannot be paid today.';
  // The refusal applies to one check, so it doesn't linger for a later "Review".
  service.answer(check, { status: 'fail', message }, { times: 1 });
  await press(page, 'Review >');
  await page.getByText(message).waitFor();
  // The button's name includes the chosen recipient, which shows that the refusal hasn't emptied
  // the form.
  await page.getByRole('button', { name: 'Select Recipient, Lotus Textiles' }).waitFor();

  await press(page, 'Back');
  await page.getByRole('button', { name: 'Proceed', disabled: false }).waitFor();
  const amount = await field(page, 'You Send');
  await amount.selectText();
  await page.keyboard.type('1500');
  // Leaving the field requests the price, which enables the button.
  await page.keyboard.press('Tab');
  await goOn(page);
  await choose(page, 'Select Recipient', 'Vikram Rao');
  await choose(page, 'Purpose For Transfer', 'Education');
  let checked = '';
  // Passes the service's answer on unchanged and keeps a copy as text. The pattern below needs the
  // amount to come before the recipient in it, and proves that 1500 and Vikram Rao have replaced
  // the values of the refused transfer.
  service.answer(check, (answer) => {
    checked = JSON.stringify(answer);
    return answer;
  });
  await press(page, 'Review >');
  await page.waitForURL(/confirmation/);
  assert.match(checked, /"l_fcyAmtWtChrgs":1500,.*"receName":"Vikram Rao"/);

  // A changed purpose can't proceed without its declaration and another "Review".
  await page.goBack();
  await choose(page, 'Purpose For Transfer', 'Purchase of immovable property');
  // Closing the dialog leaves the declaration unsubmitted, so going forward has to end at the form
  // again. The address is read after the "Review" button shows, when the page has settled there.
  await declaration.getByRole('button', { name: 'Close' }).click();
  await page.goForward();
  await page.getByRole('button', { name: 'Review' }).waitFor();
  assert.match(page.url(), /select_account_details/);
});

test('an error in a repeated transfer shows until it is corrected', async (t) => {
  const { page, service } = await openSignedIn(t, { path });
  const [transfer] = service.bank.findCustomer('asha')?.transfers ?? [];
  assert(transfer);
  // Changes the transfer within the service's bank, so the reload below fetches a purpose that the
  // form can't match.
  transfer.purposeId = 'no longer offered';
  // "Repeat" is pressed before the customer's details have loaded.
  service.delay('/commons/getCustCategory', 2000);
  await page.reload();

  await press(page, 'Recent Transactions');
  await checkAccessibility(page);
  await press(page, 'Repeat transfer to Meena Iyer');
  await press(page, 'OK');
  await page.waitForURL(/select_account_details/);
  const objection = page.getByText('Please select a valid Purpose of Transfer.');
  await objection.waitFor();
  await checkAccessibility(page);
  // The invalid purpose doesn't stop the recipient from being filled in.
  await page.getByRole('button', { name: 'Select Recipient, Meena Iyer' }).waitFor();

  await choose(page, 'Purpose For Transfer', 'Education');
  await objection.waitFor({ state: 'detached' });
  await press(page, 'Review >');
  await page.waitForURL(/confirmation/);
});

test('lists with missing values work, a long tooltip scrolls, and a start date can be chosen', async (t) => {
  const { page, service } = await openSignedIn(t, { width: 390, path });
  // Together with a row that is null itself, these make three kinds of bad rows: no row, a row
  // with empty fields, and a row with numbers where text is expected.
  const nothing = { BENEID: null, BENENAME: null, MASKEDACCNO: null, BANK: null };
  const numbers = { BENENAME: 47, NICKNAME: 47, NAME: 47, ACTDATE: 47, PAYMENTNAME: 47 };
  const lists = [
    '/moneytransfer/selectRecipientList',
    '/commons/LastFiveTransactionService',
    '/commons/PurposeOfTransferList',
  ];
  for (const list of lists) {
    service.answer(list, (answer) => {
      // `result` may be one row or a list of rows; wrapping and flattening turns both into a list.
      // The bad rows go first, so the page meets them before the real ones.
      const rows = 'result' in answer ? [answer.result].flat() : [];
      return { ...answer, result: [null, nothing, numbers, ...rows] };
    });
  }
  await page.reload();
  await press(page, 'Recent Transactions');
  await page.getByRole('button', { name: 'Repeat transfer to 47' }).waitFor();
  await goOn(page);
  await choose(page, 'Select Recipient', 'Vikram Rao');
  await choose(page, 'Purpose For Transfer', 'Education');

  await page.goto(new URL('/usa/transaction-details', page.url()).href);
  await page.getByRole('button', { name: 'About the sources of funds' }).press('Enter');
  const end = page.getByRole('tooltip').getByText('Other (free text)');
  // Arrow keys go to the focused element, so the focus must be inside the tooltip before they can
  // scroll it.
  await page.locator('[role=tooltip] :focus').waitFor();
  // Compares the bottom edges: the text counts as in view once its bottom is no lower than that of
  // the tooltip around it.
  const isInView = () =>
    end.evaluate((text) => {
      const box = text.closest('[role=tooltip]')?.getBoundingClientRect();
      return box !== undefined && text.getBoundingClientRect().bottom <= box.bottom;
    });
  // The text must start out of view, or finding it in view after the key presses would prove
  // nothing about scrolling.
  await until(async () => assert(!(await isInView())));
  for (let line = 0; line < 40; line++) await page.keyboard.press('ArrowDown');
  await until(async () => assert(await isInView()));

  await page.keyboard.press('Escape');
  await press(page, 'Send Later');
  // Counts in days of 24 hours from now. Two days fall short of the minimum of five and bring up
  // the message; nine days clear it.
  const inDays = (days: number) => new Date(Date.now() + days * 24 * 60 * 60 * 1000);
  await pickDay(page, 'Start Date', inDays(2));
  const tooSoon = page.getByText('at least 5 calendar days');
  await tooSoon.waitFor();
  await pickDay(page, 'Start Date', inDays(9));
  await tooSoon.waitFor({ state: 'detached' });
  await choose(page, 'Source of Funds', 'Salary');
  await press(page, 'Review >');
  // The details page was opened by its address, without a transfer carried over from the form, so
  // "Review" explains this and leads back to the home page.
  await page.getByText('There is no transfer to confirm.').waitFor();
  await page.waitForURL(/send-money-promo/);
});
