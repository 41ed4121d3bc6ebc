/*
 * Checks the send money page for signed-in customers: pricing an amount, choosing a benefit,
 * retrying failed requests and being held back when details are due. The tests type an amount and
 * then wait in expectPrice for the resulting figures. They also steer the service, delaying or
 * refusing single requests, and read back what was sent. The expected figures take the fee off
 * first and multiply the rest by the rate: 1000 EUR less 5, at 90.25, gives 89798.75.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { checkAccessibility } from './accessibility';
import { field, openSignedIn, until } from './browser';
import { home as path, pricing } from './transferSteps';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const option = (page: Page, name: string) => page.getByRole('radio', { name });

/** Waits for a price: the amount received and the fee. */
async function expectPrice(page: Page, received: string, fee: string) {
  await (await field(page, 'Receiver Gets')).and(page.locator(`[value="${received}"]`)).waitFor();
  await page.getByText(`Transfer Fee: ${fee}`).waitFor();
}

/** Selects the field's text and types another amount over it, key by key. */
async function typeAmount(page: Page, amount: string) {
  await (await field(page, 'You Send')).selectText();
  // Typing an empty string would press no key and leave the selected text in place, so an empty
  // amount takes a Backspace.
  if (amount) await page.keyboard.type(amount);
  else await page.keyboard.press('Backspace');
}

/**
 * Leaves the field with Tab after typing, while typeAmount keeps the focus there for steps that
 * need an amount still being edited.
 */
async function enterAmount(page: Page, amount: string) {
  await typeAmount(page, amount);
  await page.keyboard.press('Tab');
}

test('a customer enters an amount, tries out the benefits and proceeds with what is shown', async (t) => {
  const { page, service } = await openSignedIn(t, { path });
  const proceed = button(page, 'Proceed');
  await expectPrice(page, '89798.75', '5.00 EUR');

  // The price for 250 arrives after 2500 has been typed, and is ignored.
  service.delay(pricing, 1000, { times: 1 });
  const latePrice = page.waitForResponse((response) => response.url().endsWith(pricing));
  const isAsked = page.waitForRequest((request) => request.url().endsWith(pricing));
  await enterAmount(page, '250');
  // The request for 250 has to be out before the next amount is typed, so that the single delay
  // falls on it and not on the price for 2500.
  await isAsked;
  // The comma counts as a decimal separator: 2500,00 is priced as 2500, which is 2498 times 90.25
  // after the fee of 2.
  await typeAmount(page, '2500,00');
  await latePrice;
  // The late price belongs to 250, so it must not enable the button while the field says 2500.
  await until(async () => assert(await proceed.isDisabled()));
  await page.keyboard.press('Enter');
  await expectPrice(page, '225444.5', '2.00 EUR');
  // The focus is still on the amount.
  await page.locator('input:focus').waitFor();

  await enterAmount(page, '20000');
  await page.getByText('You can send up to 15000 EUR in one transfer.').waitFor();
  await button(page, 'OK').click();
  await page.getByText('Please enter a valid amount').waitFor();
  await page.getByText('for 2500 EUR').waitFor();
  await until(async () => assert(await proceed.isDisabled()));

  // The dash is rejected without clearing the selection.
  await enterAmount(page, '-1000,');
  await expectPrice(page, '89798.75', '5.00 EUR');
  const betterRate = option(page, 'Get extra 25 paise pref rate');
  await betterRate.click();
  // A rate 0.25 INR higher on the 995 EUR left after the fee makes 248.75 INR, which lifts
  // 89798.75 to 90047.5.
  await page.getByText('Wow! INR 248.75 extra on this transfer.').waitFor();
  await expectPrice(page, '90047.5', '5.00 EUR');
  // Space on the chosen option takes the choice back, which a native radio button doesn't do.
  await betterRate.press('Space');
  await expectPrice(page, '89798.75', '5.00 EUR');
  await until(async () => assert(!(await betterRate.isChecked())));

  await option(page, 'Apply Promo Code').click();
  const code = page.getByPlaceholder('Enter Promo Code');
  await code.pressSequentially('nothing');
  await button(page, 'Apply').click();
  await proceed.click();
  await page.getByText('This promo code is not valid.').waitFor();
  await checkAccessibility(page);
  // The refused code can be corrected at once, and no message says that it was saved.
  assert.equal(await page.getByText('Promo code saved successfully!').count(), 0);
  await code.selectText();
  await page.keyboard.type('diwali');
  await button(page, 'Apply').click();
  await page.getByText('Promo code saved successfully!').waitFor();

  await proceed.click();
  await page.waitForURL(/select_account_details/);
  // The latest request is the one that was accepted. The pattern depends on the order of the
  // fields in the JSON, with the code before the amount, and shows that the code typed as diwali
  // is sent in capitals.
  const registered = service.requests.findLast((request) => request.path === '/signup/sendMoney');
  assert.match(
    JSON.stringify(registered?.fields),
    /"promoCode":"DIWALI",.*"l_fcyAmtWtChrgs":1000,/,
  );

  await button(page, 'Back').click();
  await expectPrice(page, '89798.75', '5.00 EUR');
  await until(async () => assert.equal(await code.inputValue(), 'DIWALI'));

  await betterRate.click();
  await expectPrice(page, '90047.5', '5.00 EUR');
  await proceed.click();
  await page.waitForURL(/select_account_details/);
  await button(page, 'Back').click();
  await page.getByText('Wow! INR 248.75 extra on this transfer.').waitFor();
  await expectPrice(page, '90047.5', '5.00 EUR');
});

test('the suggested amount can be overwritten as soon as its field is editable', async (t) => {
  const { page, service } = await openSignedIn(t, { path });
  await expectPrice(page, '89798.75', '5.00 EUR');
  // The delay holds back the price after the reload, so that the text can be selected before the
  // price arrives. The selection has to survive that arrival, or 500 would be added to the old
  // amount.
  service.delay(pricing, 1000, { times: 1 });
  await page.reload();
  const amount = await field(page, 'You Send');
  await until(async () => assert(await amount.isEditable()));
  await amount.selectText();
  await expectPrice(page, '89798.75', '5.00 EUR');
  await page.keyboard.type('500');
  await page.keyboard.press('Tab');
  await expectPrice(page, '44673.75', '5.00 EUR');
});

test('failed requests can be retried, and the customer cannot proceed until then', async (t) => {
  const { page, service } = await openSignedIn(t, { width: 390, expected: /status of 500/ });
  const proceed = button(page, 'Proceed');
  const tryAgain = page.getByText('Try again');

  // Each round loses a different request once, so that the retry gets an answer. The refusal is
  // set before the page opens, because the page sends these requests while it loads.
  for (const lost of ['/signup/postLoginCalculation', '/commons/getCustCategory']) {
    service.refuse(lost, 500, { times: 1 });
    await page.goto(new URL(path, page.url()).href);
    await tryAgain.waitFor();
    await until(async () => assert(await proceed.isDisabled()));
    await tryAgain.click();
    await option(page, 'Apply Promo Code').waitFor();
    await expectPrice(page, '89798.75', '5.00 EUR');
  }

  service.refuse('/commons/getLimit', 500, { times: 1 });
  await enterAmount(page, '500');
  await tryAgain.waitFor();
  await page.getByText('for 1000 EUR').waitFor();
  await until(async () => assert(await proceed.isDisabled()));
  await tryAgain.click();
  await expectPrice(page, '44673.75', '5.00 EUR');
});

test('a customer who cannot send money yet is told what to do', async (t) => {
  const { page } = await openSignedIn(t, { userId: 'leela', path });
  await expectPrice(page, '89798.75', '5.00 EUR');
  await typeAmount(page, '');
  // The button can be used with an empty amount, and answers with a message instead of staying
  // disabled.
  await button(page, 'Proceed').click();
  await page.getByText('Please enter the amount').waitFor();
  await enterAmount(page, '500');
  await expectPrice(page, '44673.75', '5.00 EUR');
  await button(page, 'Proceed').click();
  await page.getByText('Kindly update the Occupation and Beneficiary relationship').waitFor();
  await button(page, 'Close').click();

  const visit = await openSignedIn(t, { userId: 'divya', path });
  await button(visit.page, 'Proceed').click();
  await visit.page.waitForURL(/user-?identification/i);
});
