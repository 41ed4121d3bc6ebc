/*
 * Follows transfers through changes, steps back, second tabs and late answers, and compares the
 * amounts on the page with what the service's bank has stored. The small helpers type an amount or
 * wait for a text; the steps from the home page to the payment come from `transferSteps`. The
 * amounts are exact because they follow from a fee and a rate: 1000 EUR less 5 at 90.25 give
 * 89798.75. Some tests end by counting the requests to `confirmation`, which shows that nothing
 * was sent too often.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { count, field, openSignedIn, press, until } from './browser';
import { confirmation, home, pickMethod, reachPayment, reachSummary } from './transferSteps';

const enterAmount = async (page: Page, amount: string) => {
  const input = await field(page, 'You Send');
  await until(async () => assert(await input.isEditable()));
  // Selecting the old amount makes the typed one replace it; otherwise 300 would be added to the
  // 500.
  await input.selectText();
  await page.keyboard.type(amount);
  await page.getByText(/^1 EUR =/).click();
};

/**
 * The comparison is exact, so it also tells the pages apart: the home page gives the bare number,
 * "44673.75", and the payment page "₹ 44673.75". The field is looked up again at each try, because
 * the page may change meanwhile.
 */
const arrives = (page: Page, rupees: string) =>
  until(async () => assert.equal(await (await field(page, 'Receiver Gets')).inputValue(), rupees));

const shows = (page: Page, text: string) => page.getByText(text).first().waitFor();

test('changes that are not confirmed with "Proceed" do not affect the transfer', async (t) => {
  const { page, service } = await openSignedIn(t, { path: home });
  // The newest transfer comes first, so index 0 is the one just sent. The test relies on this list
  // growing as transfers are registered.
  const transfers = service.bank.findCustomer('asha')?.transfers ?? [];
  await enterAmount(page, '500');
  await arrives(page, '44673.75');
  await press(page, 'Proceed');
  await page.waitForURL(/select_account_details/);
  await page.goBack();
  await arrives(page, '44673.75');
  await page.goForward();
  await page.getByRole('button', { name: 'Review' }).waitFor();
  await page.goBack();
  await arrives(page, '44673.75');
  await reachSummary(page);
  await shows(page, 'INR 44673.75');

  await press(page, 'Change amount');
  await arrives(page, '44673.75');
  await enterAmount(page, '300');
  await arrives(page, '26623.75');
  await page.getByRole('radio', { name: 'Apply Promo Code' }).click();
  await page.getByPlaceholder('Enter Promo Code').pressSequentially('diwali');
  await press(page, 'Apply');
  await shows(page, 'Promo code saved successfully!');
  // Neither the 300 EUR nor the promo code was confirmed with "Proceed", so Back leads to the old
  // summary: 500 less 5 is 495, and 495 × 90.25 = 44673.75.
  await page.goBack();
  await shows(page, 'EUR 495.00');
  await shows(page, 'INR 44673.75');
  await press(page, 'Confirm');
  await arrives(page, '₹ 44673.75');
  assert.equal(await (await field(page, 'You Send')).inputValue(), '€ 495');

  // Both amounts use the price of the payment method that was chosen last.
  await pickMethod(page, 'Pay Using Sofort', '44599.5');
  await page.goBack();
  // Sofort has a rate of its own, so the summary changes with the method: 495 × 90.1 = 44599.50.
  await shows(page, 'INR 44599.50');
  await press(page, 'Confirm');
  await pickMethod(page, 'Pay Manually Using Bank', '44673.75');
  await press(page, 'Send Money');
  await page.waitForURL(/quickwire-product/);
  // The bank stores the full 500 that the customer pays, but the rupees for the method chosen
  // last.
  assert.deepEqual([transfers[0]?.paid, transfers[0]?.price?.l_lcyAmtWtChrgs], [500, 44673.75]);

  // The page says that the transfer is registered, and no longer offers to change it.
  await page.goBack();
  await shows(page, 'Your transfer is registered.');
  await page.goBack();
  await shows(page, 'Your transfer is registered.');

  // The recipient can't be changed any more; choosing another one starts a new transfer.
  await page.goBack();
  await page.waitForURL(/send-money-promo/);
  assert.equal(count(service, confirmation), 1);
});

test('the "Send Money" link starts a new transfer instead of changing a repeated one', async (t) => {
  const { page } = await openSignedIn(t, { path: '/usa/my-transactions' });
  await press(page, 'Actions for G2N10000014');
  await page.getByRole('menuitem', { name: 'Repeat Transaction' }).click();
  await page.waitForURL(/confirmation/);
  await press(page, 'Change amount');
  await arrives(page, '44673.75');
  await page.getByRole('link', { name: 'Send Money' }).click();
  // The repeated transfer was for 500 EUR; the link discards it, and the form shows the 89798.75
  // of a new one for 1000 EUR.
  await arrives(page, '89798.75');
  await enterAmount(page, '300');
  await arrives(page, '26623.75');
});

test('a transfer is sent with the benefit shown, and loses it if a new amount does not qualify', async (t) => {
  const { page, service } = await openSignedIn(t, { path: home });
  const transfers = service.bank.findCustomer('asha')?.transfers ?? [];
  const betterRate = page.getByRole('radio', { name: 'Get extra 25 paise pref rate' });
  await betterRate.click();
  // The benefit adds 25 paise per euro: 995 × 90.50 = 90047.5.
  await arrives(page, '90047.5');
  await page.getByRole('link', { name: 'Send Money' }).click();
  await reachPayment(page);
  await pickMethod(page, 'Pay Manually Using Bank', '90047.5');
  await press(page, 'Send Money');
  await page.waitForURL(/quickwire-product/);
  assert.equal(transfers[0]?.price?.l_lcyAmtWtChrgs, 90047.5);

  await page.getByRole('link', { name: 'Send Money' }).click();
  await betterRate.waitFor();
  // A late answer leaves the benefit on the page after 5000 is typed, so it can still be chosen
  // just before it goes.
  service.delay('/commons/getCustCategory', 1500);
  await enterAmount(page, '5000');
  await betterRate.click();
  await until(async () => assert.equal(await betterRate.count(), 0));
  // Without the benefit, the plain rate counts again: 4998 × 90.25 = 451069.5.
  await arrives(page, '451069.5');
  assert(!(await page.getByRole('radio', { name: 'Apply Promo Code' }).isChecked()));
});

test('going back to the home page continues the transfer, or starts a new one if it was sent', async (t) => {
  const { page, service } = await openSignedIn(t, { path: home });
  const transfers = service.bank.findCustomer('asha')?.transfers ?? [];
  await enterAmount(page, '500');
  await arrives(page, '44673.75');
  await reachSummary(page);
  await page.evaluate(() => window.history.go(-2));
  await arrives(page, '44673.75');
  await reachPayment(page);
  await pickMethod(page, 'Pay Manually Using Bank', '44673.75');
  await press(page, 'Send Money');
  await page.waitForURL(/quickwire-product/);
  // From the summary the home page is two steps back; the payment page and the last page add one
  // each, hence four.
  await page.evaluate(() => window.history.go(-4));
  await page.waitForURL(/send-money-promo/);
  await enterAmount(page, '300');
  await arrives(page, '26623.75');
  await reachPayment(page);
  await pickMethod(page, 'Pay Manually Using Bank', '26623.75');
  await press(page, 'Send Money');
  await page.waitForURL(/quickwire-product/);
  assert.deepEqual([transfers[0]?.paid, transfers[1]?.paid], [300, 500]);
});

test('each tab has its own transfer', async (t) => {
  const { page, service } = await openSignedIn(t, { path: home });
  const transfers = service.bank.findCustomer('asha')?.transfers ?? [];
  await enterAmount(page, '2000');
  await arrives(page, '180319.5');
  await reachSummary(page);
  // The wait for the new tab must start before the tab opens, or its event could be missed. `void`
  // keeps the page from handing the window object back as the result.
  const [other] = await Promise.all([
    page.context().waitForEvent('page'),
    page.evaluate((path) => void window.open(path), home),
  ]);
  await arrives(other, '89798.75');
  // A tab in the background renders only once a second.
  await page.bringToFront();
  await press(page, 'Confirm');
  await arrives(page, '₹ 180319.5');
  await pickMethod(page, 'Pay Manually Using Bank', '180319.5');
  await press(page, 'Send Money');
  await page.waitForURL(/quickwire-product/);
  assert.equal(transfers[0]?.paid, 2000);
  await other.goto(new URL('/usa/view-breakup', service.address).href);
  // This tab has kept its own 1000 EUR, although the other has sent 2000 meanwhile.
  await shows(other, '1000 EUR');
  await other.goto(new URL(home, service.address).href);

  // A tab on the home page learns of the transfer, and reminds the customer until they proceed.
  const remind = (tab: Page) => shows(tab, 'Your last transfer is registered.');
  await page.getByRole('link', { name: 'Send Money' }).click();
  await reachPayment(page);
  await pickMethod(page, 'Pay Using Sofort', '89649.5');
  await press(page, 'Send Money');
  await press(page, 'OK');
  await page.getByLabel('Country of your bank').waitFor();
  await other.bringToFront();
  await remind(other);
  await page.bringToFront();
  // The reminder must survive a reload; "Proceed" then ends it, and does so for both tabs.
  await page.reload();
  await remind(page);
  await press(page, 'Proceed');
  await page.waitForURL(/select_account_details/);
  await other.bringToFront();
  await other.goto(new URL(home, service.address).href);
  await arrives(other, '89798.75');
  // The absence means something only after the form has its amount, which is why the line above
  // waits for it.
  assert.equal(await other.getByText('is registered').count(), 0);
});

test('before sending a transfer again, a customer is warned that it may already be registered', async (t) => {
  const { page, service } = await openSignedIn(t, { path: home });
  // This returns once the confirmation has reached the service, without waiting for the answer, so
  // the page can be reloaded while the outcome is open.
  const sendByHand = async () => {
    await reachPayment(page);
    await pickMethod(page, 'Pay Manually Using Bank', '89798.75');
    await press(page, 'Send Money');
    await until(() => assert(count(service, confirmation)));
  };
  const toTransactions = async (text: string) => {
    await shows(page, text);
    await page.getByText('My Transactions', { exact: true }).last().click();
    await page.waitForURL(/my-transactions/);
    await page.getByText('G2N10000014').waitFor();
  };
  // The first confirmation alone is held back for 4 seconds and registered only after that, so
  // `before` still leaves it out.
  service.delay(confirmation, 4000, { times: 1 });
  await sendByHand();
  await page.reload();
  await page.waitForURL(/send-money-promo/);
  const isUnknown = 'We do not know yet whether your last transfer is registered.';
  const transfers = service.bank.findCustomer('asha')?.transfers ?? [];
  const before = transfers.length;
  await toTransactions(isUnknown);

  // The list was loaded before the transfer was registered, so it proves nothing.
  await until(() => assert.equal(transfers.length, before + 1));
  await page.getByRole('link', { name: 'Send Money' }).click();
  await page.clock.fastForward('03:00');
  await toTransactions(isUnknown);

  // Customers who have read about the transfer aren't told again.
  await page.getByRole('link', { name: 'Send Money' }).click();
  await arrives(page, '89798.75');
  assert.equal(await page.getByText('registered').count(), 0);
  await reachPayment(page);
  await pickMethod(page, 'Pay Using Sofort', '89649.5');
  await press(page, 'Send Money');
  await press(page, 'OK');
  await page.getByLabel('Country of your bank').waitFor();
  await page.goBack();
  await shows(page, 'Your transfer is registered.');
  // The transfer keeps the price at which it was registered.
  await press(page, 'Continue');
  // Although "Pay Manually Using Bank" gave 89798.75 earlier, the page keeps 995 × 90.1 = 89649.5.
  await arrives(page, '₹ 89649.5');
  await page.getByRole('radio', { name: 'Pay Using Sofort' }).click();
  await page.goBack();
  await shows(page, 'INR 89649.50');
  await press(page, 'Home');
  await toTransactions('Your last transfer is registered.');
  // One was sent by hand and one by Sofort: neither the reload nor the steps back have sent
  // another.
  assert.equal(count(service, confirmation), 2);
});

test('a transfer is not confirmed at a price that the customer has not seen', async (t) => {
  const { page, service } = await openSignedIn(t, { path: home });
  await reachPayment(page);
  await pickMethod(page, 'Pay Manually Using Bank', '89798.75');
  // The rate falls right before the confirmation.
  service.bank.prices.rates.EUR = { floating: 89.25, fixed: 89.1 };
  // The page still shows 995 × 90.25 = 89798.75. At 89.25 it would be 88803.75, so this press
  // brings up the new amount and sends nothing; the next one, after the customer has seen it,
  // confirms.
  await press(page, 'Send Money');
  await shows(page, 'Beneficiary will get INR 88803.75 in their bank account.');
  assert.equal(count(service, confirmation), 0);
  await press(page, 'Got it!');
  await arrives(page, '₹ 88803.75');
  await press(page, 'Send Money');
  await page.waitForURL(/quickwire-product/);
  assert.equal(count(service, confirmation), 1);
});
