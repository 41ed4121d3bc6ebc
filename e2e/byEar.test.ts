/*
 * Checks in a real browser what people get who listen to the app or enlarge it. The login test
 * slows the requests down and sets up the recorder before it logs in, since only later changes are
 * noted; the messages then collect in one attribute of the body. The menu test shrinks the window
 * and scrolls to the last row.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { openApp, openSignedIn, until } from './browser';
import { enterCode, enterLogin } from './signIn';

/** Records each loading message for screen readers in the body's `data-told` attribute. */
const recordLoading = (page: Page) =>
  page.evaluate(() => {
    let before = '';
    new MutationObserver(() => {
      const text = document.querySelector('body > [role=status]')?.textContent ?? '';
      // A text is added only when it follows an empty one: a message that stays through several
      // changes of the page gives "Loading." once, and one that went away and came back would give
      // "Loading.Loading.".
      if (text && !before)
        document.body.dataset.told = `${document.body.dataset.told ?? ''}${text}.`;
      before = text;
    }).observe(document.body, { subtree: true, childList: true });
  });

test('screen readers announce a slow login once, a wrong code with its field, and a new page by its title', async (t) => {
  const { page, service } = await openApp(t, { path: '/login' });
  await page.route('**/*', async (route) => {
    if (route.request().resourceType() === 'fetch') await page.waitForTimeout(1500);
    await route.continue();
  });
  await recordLoading(page);
  await enterLogin(page, 'Asha');
  const code = page.getByRole('dialog').getByRole('textbox');
  await code.waitFor();
  assert.equal(await page.locator('body').getAttribute('data-told'), 'Loading.');
  await page.unroute('**/*');

  await enterCode(page, '000000');
  await page.getByRole('dialog').getByText('This code is incorrect').waitFor();
  const described = page.getByRole('textbox', { description: /This code is incorrect/ });
  assert.equal(await described.getAttribute('aria-invalid'), 'true');

  await enterCode(page, service.bank.oneTimePassword);
  await page.waitForURL(/send-money-promo/);
  await page.getByRole('group', { name: 'Send money' }).and(page.locator(':focus')).waitFor();
});

test("a transfer's menu scrolls at 400% zoom", async (t) => {
  const { page } = await openSignedIn(t, { path: '/usa/my-transactions' });
  await page.setViewportSize({ width: 320, height: 256 });
  await page
    .getByRole('button', { name: /^Actions for/ })
    .first()
    .press('Enter');
  const last = page.getByRole('menuitem').last();
  await page.getByRole('menuitem').first().hover();
  await page.mouse.wheel(0, 200);
  await until(async () => {
    // A row that is cut off still has a box, so the test asks which element is drawn 4 pixels
    // above the row's bottom edge.
    const isSeen = await last.evaluate((row) => {
      const { left, bottom } = row.getBoundingClientRect();
      return row.contains(document.elementFromPoint(left + 20, bottom - 4));
    });
    assert(isSeen, 'the last row stays cut off');
  });
  await page.keyboard.press('Escape');
});
