/*
 * Checks where links, typed addresses, Back and Forward lead, both for visitors and for signed-in
 * customers. The tests move with `follow`, `enter` or the browser's history, and mostly confirm a
 * move with `isAt`, which compares path and query exactly. The order of the steps matters, since
 * each builds the history that a later step back walks through. Where the address alone can't tell
 * what happened, `service.requests` shows which calls were made.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { openApp, openSignedIn } from './browser';
import { enterCode, enterPassword } from './signIn';

/** Waits until the address bar shows this path and query. */
const isAt = (page: Page, path: string) =>
  page.waitForURL(({ pathname, search }) => pathname + search === path);

/**
 * Loads the address afresh, as typing it would, while `follow` clicks a link inside the running
 * app.
 */
const enter = (page: Page, path: string) => page.goto(new URL(path, page.url()).href);

const follow = (page: Page, name: string) =>
  page.getByRole('banner').getByRole('link', { name, exact: true }).click();

test('a visitor navigates by link, by address, and with Back and Forward', async (t) => {
  // The country prefix and the final slash both disappear from the address.
  const { page } = await openApp(t, { path: '/de/contact-us/' });
  await isAt(page, '/contact-us');

  await page.getByRole('banner').getByRole('button', { name: 'Login' }).click();
  await isAt(page, '/registration');
  await page.goBack();
  await isAt(page, '/contact-us');
  await page.goForward();
  await isAt(page, '/registration');
  await page.reload();
  await isAt(page, '/registration');

  // Typed address on the left, resulting one on the right. Old sign-up addresses keep their query,
  // an unknown address loses it (`?x=1` is gone), and customer pages send a visitor to the
  // registration.
  const opened = {
    '/track-Transfer': '/track-Transfer',
    '/registrationIndv?utm_source=mail': '/registration/sign-up?utm_source=mail',
    '/registration?type=registration&leadId=5': '/registration/sign-up?type=registration&leadId=5',
    '/nowhere/at/all?x=1': '/registration',
    '/personal-detail': '/registration',
    '/usa/profile': '/registration',
    '/de/my-transactions': '/registration',
  };
  for (const [typed, shown] of Object.entries(opened)) {
    await enter(page, typed);
    await isAt(page, shown);
  }
});

test('a session survives navigation, and Back neither reopens it after a logout nor ends a new one', async (t) => {
  const { page, service } = await openSignedIn(t, { path: '/' });
  await isAt(page, '/usa/send-money-promo');

  await follow(page, 'My Transactions');
  await isAt(page, '/usa/my-transactions');
  await follow(page, 'Recipients');
  await isAt(page, '/usa/manage-recipients');
  await page.goBack();
  await isAt(page, '/usa/my-transactions');
  await page.reload();
  await isAt(page, '/usa/my-transactions');
  await enter(page, '/login');
  await isAt(page, '/usa/send-money-promo');
  // Neither the reload nor entering `/login` may have ended the session on the way.
  assert.deepEqual(
    service.requests.filter(({ path }) => path === '/signup/logoutApplication'),
    [],
  );

  // Puts customer pages into the history right behind the logout that follows.
  await follow(page, 'My Transactions');
  await isAt(page, '/usa/my-transactions');
  await follow(page, 'Recipients');
  await isAt(page, '/usa/manage-recipients');
  await page.getByRole('button', { name: 'Profile' }).click();
  await page.getByRole('button', { name: 'Logout' }).click();
  await isAt(page, '/logout');

  // The previous entry is one of the customer's pages: the page stays, and its address comes back.
  const sent = service.requests.length;
  // The address is `/logout` before and after the step back, so `isAt` alone would pass too early.
  // Resolving on `popstate` proves that the step took place, and the listener is added first so
  // that it can't miss the event.
  await page.evaluate(
    () =>
      new Promise((resolve) => {
        window.addEventListener('popstate', resolve, { once: true });
        history.back();
      }),
  );
  await isAt(page, '/logout');
  assert.equal(await page.getByRole('link', { name: 'My Transactions' }).count(), 0);
  // Looks only at requests made since the logout. The list of transactions among them would reveal
  // that a customer page had opened, even if only for a moment.
  const asked = service.requests.slice(sent).map(({ path }) => path);
  assert.ok(!asked.includes('/managetransactions/myAllTransList'), 'Their page has opened');
  await enter(page, '/usa/my-transactions');
  await isAt(page, '/registration');

  // The old sign-out in the tab's history doesn't end the new session.
  await enterPassword(page, 'Asha@2024');
  await enterCode(page, service.bank.oneTimePassword);
  await isAt(page, '/usa/send-money-promo');
  await page.goBack();
  await isAt(page, '/usa/send-money-promo');
  await page.getByRole('button', { name: 'Profile' }).waitFor();
  // Unlike going Back, entering the address opens the logout page.
  await enter(page, '/logout');
  await page.getByRole('button', { name: 'Back To Login' }).waitFor();
});

test("entering a customer page's address in a new tab ends the session", async (t) => {
  const { page, service } = await openSignedIn(t, { path: '/usa/my-transactions' });
  await isAt(page, '/usa/my-transactions');

  // A new tab shares `localStorage` with the first one but starts with an empty `sessionStorage`.
  // That is why ending the session here also shuts out the first tab below.
  const second = await page.context().newPage();
  await second.goto(`${service.address}/usa/my-transactions`);
  await isAt(second, '/registration');
  // The app clears the store once the service has ended the session.
  await second.waitForFunction(() => localStorage.getItem('auth_token') === null);

  await enter(page, '/usa/my-transactions');
  await isAt(page, '/registration');
});

test('a page that only redirects leaves no history entry', async (t) => {
  const { page } = await openSignedIn(t, { path: '/usa/my-transactions' });
  const ways = {
    '/usa/select_account_details': '/usa/send-money-promo',
    '/usa/view-breakup': '/usa/send-money-promo',
    '/usa/transaction-details': '/usa/send-money-promo',
    '/usa/new_add_account': '/usa/send-money-promo',
    '/usa/reverification': '/manage-my-account',
    '/usa/subDollar-verification': '/manage-my-account',
    '/usa/d2d-change-password': '/usa/my-profile-d2d',
  };
  for (const [typed, shown] of Object.entries(ways)) {
    // The home page may have priced a transfer by now, which some of these pages would continue.
    await page.evaluate(() => sessionStorage.removeItem('currencyConverter'));
    await enter(page, typed);
    await isAt(page, shown);
    // If the redirecting page had left its own entry, Back would land on it and be redirected
    // forward again. One step must be enough to reach the transactions, which is also where the
    // next round has to start.
    await page.goBack();
    await isAt(page, '/usa/my-transactions');
  }
});
