import type { Page } from 'playwright-core';
import { choose, press } from './browser';

export const home = '/usa/send-money-promo';
export const pricing = '/moneytransfer/IPBasedCountryService';
export const confirmation = '/signup/confirmTransaction';

/** Takes a transfer from the home page to its details, and fills them in. */
export async function fillDetails(page: Page) {
  await press(page, 'Proceed');
  await page.waitForURL(/select_account_details/);
  await choose(page, 'Select Recipient', 'Vikram Rao');
  await choose(page, 'Purpose For Transfer', 'Education');
}

/** Takes a transfer from the home page to its summary. */
export async function reachSummary(page: Page) {
  await fillDetails(page);
  await page.getByRole('button', { name: 'Review' }).click();
  await page.waitForURL(/confirmation/);
}

/** Takes a transfer from the home page to the payment page. */
export async function reachPayment(page: Page) {
  await reachSummary(page);
  await press(page, 'Confirm');
  await page.waitForURL(/mode-of-transfer/);
}

/** Chooses a payment method and checks its price. */
export async function pickMethod(page: Page, name: string, received: string) {
  await page.getByRole('radio', { name }).click();
  await page.getByText(`Beneficiary will get INR ${received} in their bank account.`).waitFor();
  await press(page, 'Got it!');
}
