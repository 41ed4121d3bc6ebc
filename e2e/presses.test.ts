import assert from 'node:assert/strict';
import { test } from 'node:test';
import { setTimeout as wait } from 'node:timers/promises';
import type { Locator, Page } from 'playwright-core';
import { choose, field, openSignedIn } from './browser';

/** Presses as people do, who hold the button for a moment: by then a field that was left asks its question. */
async function press(target: Locator, { times = 1 } = {}) {
  await target.scrollIntoViewIfNeeded();
  const box = await target.boundingBox();
  assert(box);
  const { mouse } = target.page();
  await mouse.move(box.x + box.width / 2, box.y + box.height / 2);
  for (let clickCount = 1; clickCount <= times; clickCount++) {
    await mouse.down({ clickCount });
    await wait(80);
    await mouse.up({ clickCount });
  }
}

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

async function type(page: Page, label: string, text: string) {
  await press(await field(page, label));
  await page.keyboard.type(text);
}

test('a press counts while the field that it leaves asks about a recipient', async (t) => {
  const { page, service } = await openSignedIn(t, { path: '/usa/manage-recipients' });
  for (const question of [
    '/managerecipients/ifscCodeCheck',
    '/commons/DuplicateBeneAccountCheck',
    '/commons/getBeneNickname',
  ]) {
    service.delay(question, 300);
  }
  await button(page, 'Add').click();
  await type(page, 'Recipient Full Name', 'Nisha Shah');
  await type(page, 'Email ID', 'nisha@example.in');
  await press(await field(page, 'Relationship'));
  const sister = page.getByRole('menuitem', { name: 'Sister' });
  await sister.click();
  await sister.waitFor({ state: 'detached' });
  await press(button(page, 'Non-Quorlan'));
  await type(page, 'Enter IFSC Code', 'hdfc0000001');
  await type(page, 'Account number', '30214455999');
  await press(page.getByText('I hereby confirm'));
  await type(page, 'Account number', '');
  await press(button(page, 'Add Recipient'), { times: 2 });
  await page.getByText('Nisha Shah has been added.').waitFor();
  const added = service.requests.filter(({ path }) => path.endsWith('ActAddBeneDisb'));
  assert.equal(added.length, 1);
});

test('a press counts while the field that it leaves asks about a bank account', async (t) => {
  const stored = { currencyConverter: { senderAmt: 100, currencyId: 458751 } };
  const { page, service } = await openSignedIn(t, { path: '/manage-my-account', stored });
  service.delay('/moneytransfer/RetrieveBankNameByRtnoService', 300);
  service.delay('/commons/DuplicateRemitterAccountCheck', 300);
  await button(page, 'Add Bank Account').click();
  await choose(page, 'Account Type', 'Saving');
  await type(page, 'ABA Routing Number', '900000022');
  await press(button(page, 'Account Details >'));
  await page.waitForURL(/account_details/);
  await type(page, 'Account Number', '400155550027');
  await press(button(page, 'Back'));
  await press(button(page, 'Account Details >'));
  await page.waitForURL(/account_details/);
  await type(page, 'Confirm Account Number', '400155550027');
  await type(page, 'Nick Name', 'holidays');
  // The number is the last field to be left.
  await press(await field(page, 'Account Number'));
  await press(button(page, 'Review >'));
  await page.getByText('Cedar Savings Bank').waitFor();
});
