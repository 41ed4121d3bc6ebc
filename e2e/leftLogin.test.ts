import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { openApp, until } from './browser';
import { enterCode, enterLogin, submit } from './signIn';

/** Waits until the store has no data of a customer. */
const knowsNobody = (page: Page) =>
  until(async () => {
    const kept = await page.evaluate(() => Object.keys(localStorage));
    const names = ['auth_token', 'csrf_token', 'user_id', 'first_name', 'user_detail', 'email_Id'];
    assert.deepEqual(
      names.filter((name) => kept.includes(name)),
      [],
    );
  });

const openLogin = (page: Page) =>
  page.getByRole('main').getByRole('button', { name: 'Login' }).click();

test('an abandoned login does not interfere with the next one', async (t) => {
  // The customer's second login invalidates the CSRF token of the first.
  const { page, service } = await openApp(t, { expected: /status of 403/ });
  await openLogin(page);
  service.delay('/login/PreLoginService', 4000, { times: 1 });
  service.delay('/login/LoginService', 4000);
  const late = page.waitForResponse(/PreLoginService/);
  await Promise.all([page.waitForRequest(/PreLoginService/), enterLogin(page, 'Asha')]);
  await page.goBack();
  await openLogin(page);
  await enterLogin(page, 'Asha');
  await (await late).finished();
  await enterCode(page, service.bank.oneTimePassword);
  await page.waitForURL(/send-money-promo/);
  await page.getByText('Vikram Rao').first().waitFor();
});

test('leaving the code dialog cancels the login, even with a request pending', async (t) => {
  // The service refuses requests for a login that has ended.
  const { page, service } = await openApp(t, { expected: /status of 401/ });
  const close = () => page.getByRole('dialog').getByRole('button', { name: 'Close' }).click();
  await openLogin(page);
  await enterLogin(page, 'Asha');
  await Promise.all([page.waitForResponse(/logoutApplication/), close()]);
  await knowsNobody(page);

  // The code is right, but the app is still finding out which page comes first.
  for (const leave of [close, () => page.goBack()]) {
    service.delay('/login/PostLoginService', 2000, { times: 1 });
    const answer = page.waitForResponse(/PostLoginService/);
    // The form still has the user id and password.
    await submit(page);
    const isRight = page.waitForRequest(/PostLoginService/);
    await enterCode(page, service.bank.oneTimePassword);
    await isRight;
    await leave();
    await (await answer).finished();
  }
  await openLogin(page);
  await knowsNobody(page);
  await until(() => {
    const ended = service.requests.filter(({ path }) => path === '/signup/logoutApplication');
    assert.equal(ended.length, 3);
  });
});
