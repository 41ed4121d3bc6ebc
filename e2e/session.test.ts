import assert from 'node:assert/strict';
import { test } from 'node:test';
import { openSignedIn } from './browser';

test('ten idle minutes sign the customer out, at the service too', async (t) => {
  const { page, service } = await openSignedIn(t, { path: '/usa/my-transactions' });
  await page.clock.install();
  await page.reload();
  await page.getByRole('heading', { name: 'My Transactions' }).waitFor();

  await page.clock.fastForward('09:30');
  await page.mouse.move(200, 200);
  await page.clock.fastForward('09:30');
  assert.match(page.url(), /my-transactions/);

  const signedOut = page.waitForResponse(/logoutApplication/);
  await page.clock.fastForward('01:00');
  await page.waitForURL(/logout/);
  await (await signedOut).finished();
  await page.goto(new URL('/usa/my-transactions', page.url()).href);
  await page.waitForURL(/registration/);
  const signOuts = service.requests.filter(({ path }) => path === '/signup/logoutApplication');
  assert.deepEqual(
    signOuts.map(({ fields }) => fields.custId),
    [service.bank.findCustomer('asha')?.custId],
  );
});

test('a customer whose session the service has ended is told so', async (t) => {
  const { page, service } = await openSignedIn(t, {
    path: '/usa/my-transactions',
    expected: /status of 403/,
  });
  service.refuse('/manageNotifications/notifications', 403, { message: 'Your session has ended' });
  await page.goto(new URL('/usa/all-notifications', page.url()).href);
  await page.getByText('Your session has ended').waitFor();
  await page.waitForURL(/logout/);
  await page.getByRole('button', { name: 'Back To Login' }).click();
  await page.waitForURL(/registration/);
});
