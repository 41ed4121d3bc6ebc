/*
 * Walks a signed-in customer through adding a bank account: the routing number and account type,
 * then the account numbers, then a review whose checkbox and button send the registration. The
 * helpers build on each other and start from the account list, where the first button is pressed.
 * The tests disturb that path with Back, Forward, reloads, a slow or damaged response and a
 * logout. They end by checking how many registration requests the service got, or what is left in
 * the device store.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { choose, count, field, openSignedIn, press, readStore, type, until } from './browser';

const list = '/manage-my-account';
const register = '/moneytransfer/verifyData';
const stored = { currencyConverter: { senderAmt: 100, currencyId: 458751 } };

/** Waits until the fields with these labels have these values. */
const holds = (page: Page, values: Record<string, string>) =>
  until(async () => {
    // A mismatch in one field throws, and the retry starts again from the first label, so all
    // values have to match in the same pass.
    for (const [label, value] of Object.entries(values)) {
      assert.equal(await (await field(page, label)).inputValue(), value);
    }
  });

const bank = { 'ABA Routing Number': '900000033' };
const account = { 'Account Number': '77001122', 'Confirm Account Number': '77001122' };

/**
 * Stops on the first step without moving on, so that a test can reload or log out there. The
 * fields have to be empty, as typing doesn't clear them.
 */
async function fillFirstStep(page: Page) {
  await press(page, 'Add Bank Account');
  await type(page, 'ABA Routing Number', bank['ABA Routing Number']);
  await choose(page, 'Account Type', 'Saving');
}

async function reachReview(page: Page) {
  await fillFirstStep(page);
  await press(page, 'Account Details >');
  await page.waitForURL(/account_details/);
  for (const [label, text] of Object.entries(account)) await type(page, label, text);
  await type(page, 'Nick Name', 'garden');
  await press(page, 'Review >');
  await page.waitForURL(/sender_receipt/);
}

test('a half-entered account survives Back, Forward and a reload', async (t) => {
  const { page, service } = await openSignedIn(t, { path: list, stored });
  await fillFirstStep(page);
  // The reload drops whatever the page held in memory, so the values checked next have to come
  // from storage.
  await page.reload();
  await holds(page, bank);
  await page.getByText('Old Mill Bank').waitFor();
  await page.getByRole('button', { name: 'Account Type, Saving' }).waitFor();
  await press(page, 'Account Details >');
  await page.waitForURL(/account_details/);
  // One digit short on purpose: the 2 typed after the reload turns 7700112 into 77001122, which
  // then equals the confirmation.
  await type(page, 'Account Number', '7700112');
  await page.goBack();
  await holds(page, bank);
  await page.goForward();
  await holds(page, { 'Account Number': '7700112' });
  await page.reload();
  await (await field(page, 'Account Number')).press('End');
  await page.keyboard.type('2');
  await type(page, 'Confirm Account Number', '77001122');
  await type(page, 'Nick Name', 'garden');
  await press(page, 'Review >');
  await page.getByText('Old Mill Bank').waitFor();
  // Takes the latest check, which was sent after the reloads, so its routing number is the
  // restored one and was not typed again.
  const check = service.requests.findLast(({ path }) => path.endsWith('RemitterAccountCheck'));
  assert.equal(check?.fields.abaRTNo, '900000033');

  // A number that was changed after the review isn't registered without another check.
  await page.goBack();
  await holds(page, account);
  await (await field(page, 'Account Number')).press('End');
  // Leaves 7700112 against a confirmation of 77001122, so Forward must not get past this step.
  await page.keyboard.press('Backspace');
  await page.goForward();
  await holds(page, { ...account, 'Account Number': '7700112' });
  // No field is clicked first: the digit completes the number only if Account Number has the
  // focus, with the caret at its end.
  await page.keyboard.type('2');
  await press(page, 'Review >');
  await page.getByText('Old Mill Bank').waitFor();
  await page.reload();
  await page.getByText('77001122').waitFor();
  await page.getByRole('checkbox').click();
  await press(page, 'Verify Account >');
  await page.waitForURL(/manage-my-account/);
  // The steps are done, so Back leads to the list again, not to an empty step.
  await page.goBack();
  await page.waitForURL(/manage-my-account/);
  await page.getByRole('tab', { name: 'Offline(Tidal) Transfer' }).click();
  // Text is matched without regard to case, so this finds the nick name that was typed as
  // "garden".
  await page.getByText('Garden').waitFor();
  assert.equal(count(service, register), 1);
});

test('an account is not registered again while its registration is pending', async (t) => {
  const { page, service } = await openSignedIn(t, { path: list, stored, width: 390 });
  await reachReview(page);
  await page.getByRole('checkbox').click();
  // Has to be set before the button is pressed, so that Back and Forward happen while the first
  // registration is still unanswered.
  service.delay(register, 1500, { times: 1 });
  await press(page, 'Verify Account >');
  await page.goBack();
  await page.waitForURL(/account_details/);
  await page.goForward();
  await page.getByRole('checkbox').click();
  await press(page, 'Verify Account >');
  await page.waitForURL(/manage-my-account/);
  // Counts what the service received, so a second request would show up here even if the app
  // ignored its response.
  assert.equal(count(service, register), 1);
});

test('a corrected account is not reported as added if the first response was lost', async (t) => {
  const { page, service } = await openSignedIn(t, { path: list, stored });
  await reachReview(page);
  await page.getByRole('checkbox').click();
  // Only the response is spoiled: the request still reaches the service and is the one counted at
  // the end.
  service.damage(register, 'part1', { times: 1 });
  await press(page, 'Verify Account >');
  await page.getByText('There are some technical issue').waitFor();
  // Goes back twice, from the review past the account numbers to the first step, where the type
  // changes from Saving to Current / Checking.
  await page.goBack();
  await page.goBack();
  await choose(page, 'Account Type', 'Current / Checking');
  await press(page, 'Account Details >');
  await page.waitForURL(/account_details/);
  // The account numbers aren't typed again, so this step has to have kept them.
  await press(page, 'Review >');
  await page.waitForURL(/sender_receipt/);
  await page.getByRole('checkbox').click();
  await press(page, 'Verify Account >');
  await page.getByText(/already added with the earlier details/).waitFor();
  await press(page, 'Close');
  await page.waitForURL(/manage-my-account/);
  assert.equal(count(service, register), 1);
});

test('logging out discards a half-entered account', async (t) => {
  const { page } = await openSignedIn(t, { path: list, stored });
  await fillFirstStep(page);
  const isKept = async () => Boolean((await readStore(page, ['new_account'])).new_account);
  // Without this wait, the last check would also pass if the account had never been stored.
  await until(async () => assert(await isKept()));
  await page.getByRole('button', { name: 'Profile' }).click();
  await page.getByRole('button', { name: 'Logout' }).click();
  await page.waitForURL(/logout/);
  await until(async () => assert(!(await isKept())));
});
