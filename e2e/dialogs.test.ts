/*
 * Uses the keyboard to check where the focus goes when dialogs open and close, and when a button
 * is disabled or removed. The tests wait for the focus instead of reading it once, because it may
 * move a moment after the page has changed.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { checkAccessibility } from './accessibility';
import { field, openApp, openSignedIn, until } from './browser';

test('a dialog traps the focus and returns it to the field when it closes', async (t) => {
  const { page } = await openApp(t, { width: 390, path: '/login' });
  await page.setViewportSize({ width: 390, height: 450 });
  await (await field(page, 'User ID / Email ID')).pressSequentially('asha');
  const password = await field(page, 'Password');
  await password.pressSequentially('wrong');
  await page.keyboard.press('Enter');

  const dialog = page.getByRole('dialog', { name: 'The password entered is incorrect' });
  await dialog.locator(':focus').waitFor();
  await checkAccessibility(page);
  // The Tab key must not lead out of the dialog, so the focus is looked for inside it after each
  // press.
  for (let tabs = 0; tabs < 3; tabs++) {
    await page.keyboard.press('Tab');
    await dialog.locator(':focus').waitFor();
  }
  await page.keyboard.press('Escape');
  await dialog.waitFor({ state: 'detached' });
  // Enter was pressed in the password field, so that is where the focus must return.
  await until(async () => assert(await password.evaluate((it) => it === document.activeElement)));
});

test('a button keeps the focus while briefly disabled, and the page takes it if the button disappears', async (t) => {
  const { page } = await openSignedIn(t, { path: '/usa/manage-recipients' });
  // Playwright's `press` focuses the button before it sends the key, as a keyboard user would.
  const press = (name: string) => page.getByRole('button', { name, exact: true }).press('Enter');
  await press('Delete Vikram Rao');
  await press('Confirm');
  await page.getByText('Vikram Rao').waitFor({ state: 'detached' });
  // The "Delete" button went away with its row and can't take the focus back.
  await page.locator('[role=main]:focus, main:focus').waitFor();

  await press('Add');
  await press('Add Recipient');
  await page.getByText('Please enter email ID').waitFor();
  // The button must have the focus and be enabled again at the same moment.
  await page.locator('#recipient_bank_selection_next:focus:not([aria-disabled])').waitFor();
});

test('closing a dialog returns the focus to the link or menu button that opened it', async (t) => {
  const { page } = await openSignedIn(t, { path: '/usa/my-transactions' });
  const question = page.getByRole('dialog');
  const account = page.getByRole('link', { name: 'Open NRI/NRO Account?' });
  await account.press('Enter');
  await question.getByRole('button', { name: 'Close' }).press('Enter');
  await question.waitFor({ state: 'detached' });
  const hasFocus = account.and(page.locator(':focus'));
  await hasFocus.waitFor();
  // The link can still be reached with the Tab key.
  await page.keyboard.press('Tab');
  await hasFocus.waitFor({ state: 'detached' });
  await page.keyboard.press('Shift+Tab');
  await hasFocus.waitFor();

  const row = page.getByRole('button', { name: /^Actions for/ }).first();
  await row.press('Enter');
  await page.getByRole('menuitem', { name: 'Cancel Transaction' }).press('Enter');
  await question.getByRole('button', { name: 'Cancel' }).press('Enter');
  await question.waitFor({ state: 'detached' });
  // The item that opened the dialog belonged to a menu that has closed, so the menu's button gets
  // the focus.
  await row.and(page.locator(':focus')).waitFor();
});
