import assert from 'node:assert/strict';
import { test } from 'node:test';
import { checkAccessibility } from './accessibility';
import { field, openApp, until } from './browser';

test('a dialog takes the keyboard, keeps it, and gives it back', async (t) => {
  const { page } = await openApp(t, { width: 390, path: '/login' });
  await page.setViewportSize({ width: 390, height: 450 });
  await (await field(page, 'User ID / Email ID')).pressSequentially('asha');
  const password = await field(page, 'Password');
  await password.pressSequentially('wrong');
  await page.keyboard.press('Enter');

  const dialog = page.getByRole('dialog', { name: 'The password entered is incorrect' });
  await dialog.locator(':focus').waitFor();
  await checkAccessibility(page);
  for (let tabs = 0; tabs < 3; tabs++) {
    await page.keyboard.press('Tab');
    await dialog.locator(':focus').waitFor();
  }
  await page.keyboard.press('Escape');
  await dialog.waitFor({ state: 'detached' });
  await until(async () => assert(await password.evaluate((it) => it === document.activeElement)));
});
