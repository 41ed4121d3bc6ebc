import assert from 'node:assert/strict';
import { test } from 'node:test';
import { openSignedIn } from './browser';

test('a list of a thousand rows grows as the page scrolls and draws only those near the window', async (t) => {
  const { page, service } = await openSignedIn(t, { width: 390 });
  const asha = service.bank.findCustomer('asha');
  assert(asha);
  asha.notifications = Array.from({ length: 1000 }, (_, index) => `Message ${index + 1}.`);
  await page.goto(new URL('/usa/all-notifications', page.url()).href);
  await page.getByText('Message 1.').waitFor();

  const last = page.getByText('Message 1000.');
  const drawn = () => page.getByRole('listitem').count();
  await page.mouse.move(200, 400);
  while (!(await last.isVisible())) {
    assert((await drawn()) < 100, `${await drawn()} rows are drawn`);
    await page.mouse.wheel(0, 3000);
  }
  await page.keyboard.press('Home');
  await page.getByText('Message 1.').waitFor();
  assert((await drawn()) < 100, `${await drawn()} rows are drawn`);
});
