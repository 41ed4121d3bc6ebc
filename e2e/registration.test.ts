/*
 * Drives the login and sign-up pages as a visitor without a session. The first test types amounts
 * into the price calculator and checks what the recipient gets, while one answer from the service
 * is held back. The second moves through the tabs and recovery pages by click, keyboard, history
 * and direct address. Each test opens its own app, and its steps build on the page state that the
 * steps before have left.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { checkAccessibility } from './accessibility';
import { field, openApp, openList, retype, until } from './browser';

const pricePath = '/signup/NonLoginCalculation';

/** Waits until the calculator shows this amount for the recipient. */
async function receives(page: Page, amount: string) {
  const receiver = await field(page, 'Receiver Gets');
  // An empty field contains a space, which keeps its label in place.
  await until(async () => assert.equal((await receiver.inputValue()).trim(), amount));
}

const enterAmount = (page: Page, keys: string) => retype(page, 'You Send', keys);

test('a visitor sees the price of a transfer without signing in', async (t) => {
  const { page, service } = await openApp(t, { path: '/login' });
  await receives(page, '89798.75');

  // The response for the first digits arrives last, and is ignored.
  service.delay(pricePath, 1000, { times: 1 });
  // Listening starts before the typing, so this catches the request for the first digits, which
  // uses up the single delay.
  const firstPrice = page.waitForRequest((request) => request.url().endsWith(pricePath));
  // The third decimal and the letter are dropped during typing, so 2000.559x leaves 2000.55.
  await enterAmount(page, '2000.559x');
  assert.equal(await (await field(page, 'You Send')).inputValue(), '2000.55');
  await receives(page, '180369.14');
  // Once the late answer has arrived in full, the page gets 200 ms to react. Without this wait,
  // the second check could pass before a stale price had a chance to show.
  await (await (await firstPrice).response())?.finished();
  await page.waitForTimeout(200);
  await receives(page, '180369.14');

  await enterAmount(page, '1000');
  // Typing a letter moves to the option that starts with it.
  await openList(page, 'select Currency');
  await checkAccessibility(page);
  await page.getByRole('option', { name: 'EUR' }).press('d');
  await page.keyboard.press('Enter');
  await page.getByText('Transfer amount cannot be less than 2500 DKK').waitFor();
  await page.getByRole('button', { name: 'mode of transfer, Fixed Rate' }).waitFor();
  // The euro's rate doesn't show next to the krone.
  await page.getByText('1 DKK = 0.00 INR').waitFor();
  await enterAmount(page, '3000');
  await page.getByText('1 DKK = 12.02 INR').waitFor();
  await enterAmount(page, '');
  await receives(page, '');
});

test('login, sign-up and recovery are separate pages that work with Back and Forward', async (t) => {
  const { page } = await openApp(t, { width: 390, path: '/login?utm_source=mail' });
  const tab = (name: string) => page.getByRole('tab', { name, exact: true });
  const shows = (name: string) => page.getByRole('tab', { name, selected: true }).waitFor();

  await page.getByText('Send money to India').waitFor();
  await page.getByRole('button', { name: 'Close news' }).click();
  await tab('Sign Up').press('Enter');
  await page.waitForURL('**/registration/sign-up');
  await shows('Sign Up');
  await checkAccessibility(page);
  await tab('Login').click();
  await shows('Login');
  await page.goBack();
  await shows('Sign Up');
  await page.goForward();
  await shows('Login');
  // The news closed at the start stays closed after the moves between the tabs.
  await page.getByText('Send money to India').waitFor({ state: 'detached' });

  await page.getByRole('button', { name: 'Trouble Logging In?' }).press('Enter');
  await page.getByRole('menuitem', { name: 'Forgot User ID?' }).click();
  await page.getByText('Forgot Your User ID?').waitFor();
  await page.goBack();
  await shows('Login');
  await page.getByRole('button', { name: 'Trouble Logging In?' }).press('Enter');
  await page.getByRole('menuitem', { name: 'Forgot Password?' }).click();
  await page.getByRole('button', { name: 'Cancel' }).click();
  await shows('Login');
  // A full page load of the recovery address works without passing through the login, and shows no
  // tabs.
  await page.goto(new URL('/login/forgot-userid', page.url()).href);
  await page.getByText('Forgot Your User ID?').waitFor();
  assert.equal(await page.getByRole('tab').count(), 0);
});
