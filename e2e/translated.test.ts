/*
 * Checks that the app can still update its pages after something else has replaced their text
 * nodes, as happens when a browser translates them. `translate` is handed to the page and runs
 * there, while the test visits places whose texts change after they first show: a heading that
 * loads late, a list with pages and a text that unfolds.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { openSignedIn, press } from './browser';
import { home, pickMethod, reachPayment } from './transferSteps';

/** Replaces each new or changed text node with an element, as a browser's translator does. */
function translate() {
  // Runs inside the page, so it can use the browser's globals but nothing from this module.
  new MutationObserver(() => {
    const texts = document.createTreeWalker(document, NodeFilter.SHOW_TEXT);
    // The nodes are collected first, because replacing the walker's current node would cut its
    // walk short.
    const found: Node[] = [];
    while (texts.nextNode()) found.push(texts.currentNode);
    for (const text of found) {
      const parent = text.parentElement;
      // The replacement below is itself a change that calls the observer again. Skipping text
      // inside `font` ends this: "Next" is wrapped once and left alone on the second call.
      if (!text.textContent?.trim() || parent?.closest('font, script, style, title')) continue;
      const translation = document.createElement('font');
      translation.textContent = text.textContent;
      parent?.replaceChild(translation, text);
    }
  }).observe(document, { childList: true, characterData: true, subtree: true });
}

test('pages keep updating while the browser translates them', async (t) => {
  const { page, service } = await openSignedIn(t);
  const asha = service.bank.findCustomer('asha');
  const karan = service.bank.findCustomer('karan');
  const [vikram] = asha?.recipients ?? [];
  assert(asha && karan && vikram);
  // Ten more recipients besides the existing one make at least eleven, so the list gets a second
  // page.
  asha.recipients.push(
    ...Array.from({ length: 10 }, (_, index) => ({
      ...vikram,
      id: `P${index}`,
      name: `P${index}`,
    })),
  );
  // Adds a wire transfer.
  asha.transfers.push(...karan.transfers);
  // The script takes effect from the next page load, hence the `goto` after it.
  await page.addInitScript(translate);
  await page.goto(new URL(home, page.url()).href);

  await reachPayment(page);
  await pickMethod(page, 'Pay Manually Using Bank', '89798.75');
  await press(page, 'Send Money');
  // The recipient's name loads after the page.
  await page.getByRole('heading', { name: 'complete your transfer to Vikram Rao' }).waitFor();

  await page.getByRole('link', { name: 'Recipients' }).click();
  await page.getByText(/^1–10 of/).waitFor();
  await press(page, 'Next');
  await page.getByText(/^11–\d+ of/).waitFor();

  await page.getByRole('link', { name: 'My Transactions' }).click();
  await press(page, 'Actions for G2N10000041');
  await page.getByRole('menuitem', { name: 'View Receipt' }).click();
  await page.getByText('Read More').click();
  await page.getByText('is unique to this transaction').waitFor();
  await page.getByText('Read Less').click();
  await page.getByText('Read More').waitFor();
});
