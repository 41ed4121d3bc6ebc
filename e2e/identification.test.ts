/*
 * Takes a customer whom the bank hasn't identified through the two ways to change that: a video
 * call in a popup window and a coupon for the post office. The video tests follow two windows at
 * once, the app's own and the popup, and check that neither is left in a wrong state when a
 * request hangs, fails or is slow. Waits for popups, closings and downloads are created before the
 * press that causes them, because an event that has already happened would be missed.
 */
import assert from 'node:assert/strict';
import { readFile } from 'node:fs/promises';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { checkAccessibility } from './accessibility';
import { enter, openSignedIn, press, readStore, readToast, until } from './browser';

const home = '/usa/send-money-promo';

/** Takes a customer whom the bank hasn't identified yet to the choice of identification methods. */
async function startTransfer(page: Page) {
  await press(page, 'Proceed');
  await page.waitForURL(/user-identification/);
}

test('a customer is identified by video in a separate window, and can then send money', async (t) => {
  // Kept whole, as signing in again at the end needs it and not just the page.
  const visit = await openSignedIn(t, { userId: 'jaya', path: home });
  const { page, service } = visit;
  await startTransfer(page);
  await press(page, /^Online Identification/);
  await checkAccessibility(page);

  // Customers can cancel if no response comes.
  service.silence('/signup/IDNowPostResp', { times: 1 });
  const waiting = page.waitForEvent('popup');
  await press(page, 'OK');
  const closed = (await waiting).waitForEvent('close');
  await press(page, 'Close');
  await closed;
  await press(page, /^Online Identification/);

  // Without a page that may be opened, the customer stays signed in, and the window closes.
  service.answer('/signup/IDNowPostResp', { redirect_url: 'javascript:alert(1)' }, { times: 1 });
  // Keeps the rest of the service's usual answer and replaces only the address, whereas the answer
  // before has nothing but an address. Each is used once, so the loop presses OK twice.
  service.answer(
    '/signup/IDNowPostResp',
    (answer) => ({ ...answer, redirect_url: 'http://elsewhere.example' }),
    { times: 1 },
  );
  for (const text of ['Unable to process the request', 'could not open the video identification']) {
    await press(page, 'OK');
    await readToast(page, text);
  }
  // Only the app's own page may remain, so the popups of both attempts must have closed.
  await until(() => assert.equal(page.context().pages().length, 1));

  const opened = page.waitForEvent('popup');
  await press(page, 'OK');
  const agent = await opened;
  await agent.getByText('Show my passport').click();
  await agent.getByText('You have been identified.').waitFor();
  await page.waitForURL(/logout/);
  // The sign-out empties these entries but leaves them in the store, so they are compared with
  // empty strings.
  await until(async () =>
    assert.deepEqual(await readStore(page, ['auth_token', 'user_id']), {
      auth_token: '',
      user_id: '',
    }),
  );
  const signOut = service.requests.findLast(({ path }) => path === '/signup/logoutApplication');
  assert.deepEqual(Object.keys(signOut?.fields ?? {}), [
    ...['loginId', 'custId', 'resCountryId', 'emailId', 'requestId'],
  ]);

  // The same customer signs in again. Proceed now leads to the account details instead of the
  // identification, since the bank has recorded the result.
  await enter(visit, { path: home, userId: 'jaya' });
  await press(page, 'Proceed');
  await page.waitForURL(/select_account_details/);
});

test('an expired session closes the video window, and a customer who closes it early is told so', async (t) => {
  const visit = await openSignedIn(t, {
    userId: 'jaya',
    path: '/usa/user-identification',
    expected: /status of 401/,
  });
  const { page, service } = visit;
  service.refuse('/signup/logoutApplication', 401, { times: 1 });
  await press(page, /^Online Identification/);
  const refused = page.waitForEvent('popup');
  await press(page, 'OK');
  // Listens for the closing before waiting for the logout page, as the popup may close while that
  // page loads.
  const closed = (await refused).waitForEvent('close');
  await page.waitForURL(/logout/);
  await closed;

  await enter(visit, { path: '/usa/user-identification', userId: 'jaya' });
  // Keeps the sign-out pending long enough for the customer to close the popup in the meantime.
  service.delay('/signup/logoutApplication', 1500, { times: 1 });
  await press(page, /^Online Identification/);
  const signingOut = page.waitForRequest(/logoutApplication/);
  const opened = page.waitForEvent('popup');
  await press(page, 'OK');
  await signingOut;
  await (await opened).close();
  await page.getByText('The video identification window was closed.').waitFor();
  assert.match(page.url(), /logout/);
});

test('the post office coupon downloads as a PDF, unless the service refuses it', async (t) => {
  const { page, service } = await openSignedIn(t, {
    userId: 'jaya',
    path: home,
    width: 390,
    expected: /status of 401/,
  });
  const path = '/moneytransfer/offlineKycPdf';
  await startTransfer(page);
  await press(page, /^Post Office Identification/);
  await checkAccessibility(page);
  // Collects the names of all downloads, so that the refused request can be shown to have produced
  // none.
  const downloads: string[] = [];
  page.on('download', (download) => downloads.push(download.suggestedFilename()));
  service.refuse(path, 401, { times: 1 });
  await press(page, 'Download');
  await page.getByText('Unable to process the request').waitFor();
  assert.deepEqual(downloads, []);

  const download = page.waitForEvent('download');
  await press(page, 'Download');
  const file = await download;
  const { custId } = service.bank.findCustomer('jaya') ?? {};
  assert.equal(file.suggestedFilename(), `KYC${custId}.pdf`);
  // Latin-1 turns every byte into one character, so binary content can be searched as text. `[^]*`
  // also matches line breaks. Finding both the header and the end mark shows that the file arrived
  // whole.
  assert.match(await readFile(await file.path(), 'latin1'), /^%PDF-1.4[^]*%%EOF\n$/);
  const sent = service.requests.findLast((request) => request.path === path);
  assert.deepEqual(Object.keys(sent?.fields ?? {}), ['login', 'instanceId']);
  await press(page, 'Close');
  await press(page, 'Back');
  await page.waitForURL(/send-money-promo/);
});
