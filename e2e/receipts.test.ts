import { test } from 'node:test';
import { checkAccessibility } from './accessibility';
import { openSignedIn, press } from './browser';

test('a customer who pays by wire reads the instructions and prints the form for their bank', async (t) => {
  const entry = { path: '/usa/my-transactions', userId: 'karan', width: 390 };
  const { page } = await openSignedIn(t, entry);
  // The app prints an iframe. If it does so during the iframe's `load` event, browsers print later,
  // when the page no longer has the title that names the file.
  await page.addInitScript(() => {
    window.print = () => {
      const { document: page, event } = window.parent;
      page.body.setAttribute('data-printed', event?.type === 'load' ? 'too early' : page.title);
    };
  });
  await press(page, 'Actions for G2N10000041');
  await page.getByRole('menuitem', { name: 'View Receipt' }).click();
  await page.getByText('Read More').press('Enter');
  await page.getByText('The tracking number G2N10000041 is unique').waitFor();
  // "Read Less" has replaced "Read More" and kept the focus.
  await page.keyboard.press('Enter');
  await page.getByText('Read More').waitFor();

  await press(page, 'View Receipt(PDF)');
  await page.getByText('Signature of Nisha Shah').waitFor();
  await checkAccessibility(page);
  await press(page, 'Download PDF');
  await page.locator('body[data-printed=G2N10000041]').waitFor();
  await press(page, 'Close form');
  await press(page, 'Cancel');
  await page.getByText('12500.00 EUR').waitFor();
});

test('receipt pages that are opened without a transfer point to My Transactions', async (t) => {
  const { page } = await openSignedIn(t, { path: '/usa/tidalProduct' });
  await page.getByText('explains how to complete your transfer').waitFor();
  await page.goto(new URL('/usa/popup', page.url()).href);
  await page.getByText('There is no payment to show here.').waitFor();
  await press(page, 'My Transactions');
  await page.waitForURL(/my-transactions/);
});
