/*
 * Drives the transactions list, the receipts and the tracking pages in a browser, and checks both
 * what appears on screen and what the service was asked. A test opens its page with `openSignedIn`
 * or `openApp`, which also hands over the service: its bank holds data that can be changed
 * beforehand, and its `requests` show afterwards what was sent. Steps build on the state that
 * earlier ones left, so waits for text or an address separate them.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { checkAccessibility } from './accessibility';
import {
  field,
  openApp,
  openSignedIn,
  passToast,
  pickDay,
  press,
  readToast,
  travelTo,
  until,
} from './browser';

const path = '/usa/my-transactions';

/** Picks an entry from a row's menu, or an option from the list of views. */
const choose = async (page: Page, menu: string, entry: string) => {
  // Rows open menus with the role `menuitem`, while the list of views has the role `option`; `or`
  // matches whichever of the two is open.
  await press(page, menu);
  const name = { name: entry };
  await page.getByRole('menuitem', name).or(page.getByRole('option', name)).click();
};

/**
 * `waitFor` expects a visible element by default; this makes it wait until the element has left
 * the page.
 */
const gone = { state: 'detached' } as const;

test('a customer finds, stars, views, cancels and repeats transfers, and orders a statement', async (t) => {
  const { page, service } = await openSignedIn(t, { path });
  await page.getByText('250.00 EUR - Funds awaited').waitFor();
  const search = page.getByPlaceholder('Track ID / Beneficiary name');
  await search.pressSequentially('vikram');
  // The disappearance of another recipient's row proves that the search has taken effect before
  // the star is pressed.
  await page.getByText('G2N10000031').waitFor(gone);
  await press(page, 'Favourite G2N10000014');
  await page.getByText('Transaction added to Favourites').waitFor();
  // The whole list shows again, and the search text is still there to be changed.
  await page.getByText('G2N10000031').waitFor();
  assert.equal(await search.inputValue(), 'vikram');
  await passToast(page.getByText('Transaction added to Favourites'));

  await choose(page, 'Show: All', 'Favourites');
  await page.getByText('G2N10000014').waitFor();
  // The same button works as a toggle: it added G2N10000014 above, but this transfer is already a
  // favourite, so pressing it removes the star and the row leaves the view.
  await press(page, 'Favourite G2N10000022');
  await page.getByText('Transaction removed from Favourites').waitFor();
  await page.getByText('G2N10000022').waitFor(gone);
  await passToast(page.getByText('Transaction removed from Favourites'));

  await choose(page, 'Actions for G2N10000014', 'View Receipt');
  await page.getByText('Transaction Initiation Date:').waitFor();
  await press(page, 'Close receipt');
  await choose(page, 'Show: Favourites', 'All');
  // The same menu entry leads elsewhere for this transfer: instead of a receipt to close, it shows
  // the steps to complete the payment, which are left with "Back".
  await choose(page, 'Actions for G2N10000031', 'View Receipt');
  await page.getByText('Follow the steps below to complete your transfer to Meena Iyer').waitFor();
  await press(page, 'Back');

  await choose(page, 'Actions for G2N10000031', 'Cancel Transaction');
  // The second click must not cancel again: the count of recorded requests below has to be one.
  await page.getByRole('button', { name: 'Confirm' }).dblclick();
  await page.getByText('Transaction has been cancelled successfully').waitFor();
  await page.getByText('250.00 EUR - Request Cancelled').waitFor();
  const sent = service.requests.filter((request) => request.path.endsWith('cancelTransaction'));
  assert.equal(sent.length, 1);
  await passToast(page.getByText('Transaction has been cancelled successfully'));

  await choose(page, 'Show: All', 'Statements');
  await press(page, 'Send To Email');
  await page.getByText('Please select from date and to date').waitFor();
  // Months count from zero, so this is 2 May 2024. An end on 1 May is refused as too early, while
  // an end on the same day as the start is accepted.
  await pickDay(page, 'From', new Date(2024, 4, 2));
  await pickDay(page, 'To', new Date(2024, 4, 1));
  await page.getByText('To date should be greater').waitFor();
  await pickDay(page, 'To', new Date(2024, 4, 2));
  await checkAccessibility(page);
  // The dates were picked before the change of time zone and must still be sent as the same days.
  // If they were converted as moments, midnight of 2 May in UTC would become 1 May, 14:00, in
  // Honolulu.
  await travelTo(page, 'Pacific/Honolulu');
  await press(page, 'Send To Email');
  await page.getByText('Your e-statement is on its way.').waitFor();
  const order = service.requests.find((request) => request.path.endsWith('submitTrans'));
  assert.equal(order?.fields.fromDate, '02/05/2024');
  assert.equal(order?.fields.toDate, '02/05/2024');

  await choose(page, 'Show: Statements', 'All');
  await choose(page, 'Actions for G2N10000014', 'Repeat Transaction');
  await page.waitForURL(/confirmation/);
});

test('a list of a thousand transfers can be searched, and keeps its position behind a receipt', async (t) => {
  const { page, service } = await openSignedIn(t, { width: 390 });
  const asha = service.bank.findCustomer('asha');
  const [transfer] = asha?.transfers ?? [];
  assert(asha && transfer);
  // Copies the first transfer under new tracking numbers: index 0 gives G2N10000000, index 30
  // gives G2N10000030 and index 999 gives G2N10000999. This has to happen before the list is
  // opened below.
  asha.transfers = Array.from({ length: 1000 }, (_, index) => ({
    ...transfer,
    trackingNumber: `G2N${10_000_000 + index}`,
  }));
  await page.goto(new URL(path, page.url()).href);
  await page.getByText('G2N10000000').waitFor();
  const later = page.getByText('G2N10000030');
  // `isVisible` answers at once instead of waiting, so "End" is pressed anew on each try until the
  // row shows.
  await until(async () => {
    await page.keyboard.press('End');
    assert(await later.isVisible());
  });
  await later.scrollIntoViewIfNeeded();
  // The box is measured from the top of the visible area, so the same `y` after "Back" means that
  // the list has returned to its scroll position.
  const { y: place } = (await later.boundingBox()) ?? {};
  await choose(page, 'Actions for G2N10000030', 'View Receipt');
  await page.getByText('Follow the steps below').waitFor();
  await press(page, 'Back');
  await until(async () => assert.equal((await later.boundingBox())?.y, place));

  await page.getByPlaceholder('Track ID').pressSequentially('10000999');
  await page.getByText('G2N10000999').waitFor();
});

test('anyone with the tracking ID and user ID can track a transfer', async (t) => {
  const { page, service } = await openApp(t, { path: '/track-Transfer', width: 390 });
  await press(page, 'Track');
  await page.getByText('Please enter transaction ID').waitFor();
  await page.getByText('Please enter user id').waitFor();
  await (await field(page, 'Enter 11 Digit Tracking ID')).pressSequentially('G2N10000022');
  const userId = await field(page, 'User ID');
  await userId.pressSequentially('ravi');
  await userId.press('Enter');
  await readToast(page, 'No transfer matches this tracking ID and user ID.');

  // The field still has the focus.
  for (let left = 'ravi'.length; left; left--) await page.keyboard.press('Backspace');
  await page.keyboard.type('asha');
  await page.getByRole('button', { name: 'Track' }).dblclick();
  await page.getByText('Current status - Paid').waitFor();
  await page.getByLabel('Disbursed to Recipients account: done').waitFor();
  assert(!/G2N/.test(page.url()), 'the address tells of the transfer');
  // Three submissions came before this: "Enter" with the wrong user ID and two clicks with the
  // right one. A single request is expected here, so neither the refused try nor the second click
  // may add one.
  const asked = service.requests.filter((request) => request.path.endsWith('TrackPostStatus'));
  assert.equal(asked.length, 1);

  // After a new visit, the page has nothing to show, and Back no longer leads to it.
  await page.goto(new URL('/registration', page.url()).href);
  // A full page load drops what the page held in memory, so the form appears instead of a status.
  // Going back then reaches the registration page only if the form took the place of this address
  // in the history.
  await page.goto(new URL('/track-connection', page.url()).href);
  await page.getByRole('button', { name: 'Track' }).waitFor();
  await page.goBack();
  await page.waitForURL(/registration/);
});

test('a customer who tracks a transfer stays signed in', async (t) => {
  const { page } = await openSignedIn(t, { path: '/track-Transfer' });
  await (await field(page, 'Enter 11 Digit Tracking ID')).pressSequentially('G2N10000031');
  await (await field(page, 'User ID')).pressSequentially('asha');
  await press(page, 'Track');
  await page.getByText('Current status - Request Received').waitFor();
  await checkAccessibility(page);
  // Reaching the home page for sending money, rather than a login, shows that the session has
  // survived the tracking.
  await press(page, 'BACK TO HOME');
  await page.waitForURL(/send-money-promo/);
});
