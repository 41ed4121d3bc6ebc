import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { checkAccessibility } from './accessibility';
import { field, openApp } from './browser';

const focused = (page: Page) => page.locator(':focus');

test('a dialog takes the keyboard, keeps it, and gives it back', async (t) => {
  const { page } = await openApp(t, { width: 390, path: '/login' });
  await page.setViewportSize({ width: 390, height: 450 });
  await (await field(page, 'User ID / Email ID')).fill('asha');
  const password = await field(page, 'Password');
  await password.fill('wrong');
  await page.keyboard.press('Enter');

  const dialog = page.getByRole('dialog', { name: 'The password entered is incorrect' });
  await dialog.locator(':focus').waitFor();
  await checkAccessibility(page);
  for (let tabs = 0; tabs < 3; tabs++) {
    await page.keyboard.press('Tab');
    assert.equal(await dialog.locator(':focus').count(), 1);
  }
  await page.keyboard.press('Escape');
  await dialog.waitFor({ state: 'detached' });
  assert.equal(await focused(page).getAttribute('id'), await password.getAttribute('id'));
});
