/*
 * Checks that presses take effect once and on the intended button when the timing is awkward: slow
 * answers, a layout that shifts under the pointer, and double clicks. The first two tests delay
 * the service's field checks, so that buttons are pressed while answers are still pending. The
 * other two act on the page itself, by moving a button or by holding the page's clock. The
 * evidence is the page that follows or the number of requests sent.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { setTimeout as wait } from 'node:timers/promises';
import type { Page } from 'playwright-core';
import { choose, field, openSignedIn, type } from './browser';
import { fillDetails, home } from './transferSteps';

/**
 * The exact name matters because "Add" would otherwise also match "Add Recipient".
 */
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

test('buttons respond while a field of a new recipient is still being checked', async (t) => {
  const { page, service } = await openSignedIn(t, { path: '/usa/manage-recipients' });
  // These delays must be set before the form is filled in, since the checks start while the fields
  // are being completed.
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
  await (await field(page, 'Relationship')).click();
  await page.getByRole('option', { name: 'Sister' }).click();
  await button(page, 'Non-Quorlan').click();
  await type(page, 'Enter IFSC Code', 'hdfc0000001');
  await type(page, 'Account number', '30214455999');
  await page.getByText('I hereby confirm').click();
  await type(page, 'Account number', '');
  await button(page, 'Add Recipient').dblclick();
  await page.getByText('Nisha Shah has been added.').waitFor();
  // The double click on "Add Recipient" must end in a single request, even though it arrives while
  // checks are pending.
  const added = service.requests.filter(({ path }) => path.endsWith('ActAddBeneDisb'));
  assert.equal(added.length, 1);
});

test('buttons respond while a field of a new bank account is still being checked', async (t) => {
  const stored = { currencyConverter: { senderAmt: 100, currencyId: 458751 } };
  const { page, service } = await openSignedIn(t, { path: '/manage-my-account', stored });
  service.delay('/moneytransfer/RetrieveBankNameByRtnoService', 300);
  service.delay('/commons/DuplicateRemitterAccountCheck', 300);
  await button(page, 'Add Bank Account').click();
  await choose(page, 'Account Type', 'Saving');
  await type(page, 'ABA Routing Number', '900000022');
  await button(page, 'Account Details >').click();
  await page.waitForURL(/account_details/);
  await type(page, 'Account Number', '400155550027');
  // Leaves the page and returns to it. The account number isn't typed again afterwards, so the
  // confirmation can only match if the form has kept it.
  await button(page, 'Back').click();
  await page.waitForURL(/new_add_account/);
  await button(page, 'Account Details >').click();
  await page.waitForURL(/account_details/);
  await type(page, 'Confirm Account Number', '400155550027');
  await type(page, 'Nick Name', 'holidays');
  // The account number is the last field to lose the focus.
  await (await field(page, 'Account Number')).click();
  await button(page, 'Review >').click();
  await page.getByText('Cedar Savings Bank').waitFor();
});

test('a click works on a button that moves away, and a double click does not reach the menu it opens', async (t) => {
  const { page } = await openSignedIn(t, { path: '/usa/profile' });
  // Excludes closed cards, whose buttons stay on the page.
  const open = (name: string) => button(page, name).and(page.locator(':not([inert] *)'));
  await open('Edit').click();
  // Moves the button when the field loses the focus, as an error message would.
  const save = await open('Save').elementHandle();
  // Gives the field the focus before the listener is attached, because the code below attaches it
  // to whichever element is active.
  await page.getByRole('textbox').first().click();
  await page.evaluate((moved) => {
    document.activeElement?.addEventListener('blur', () =>
      moved?.parentElement?.style.setProperty('margin-top', '200px'),
    );
  }, save);
  // Pressing the mouse button takes the focus from the field, which pushes "Save" down by 200px
  // before the release. The release then lands elsewhere, and a browser by itself may not report a
  // click on the button.
  await open('Save').click();
  await page.getByText('Profile Info has been updated successfully').waitFor();

  await page.setViewportSize({ width: 390, height: 800 });
  await page.goto(new URL('/usa/manage-recipients', page.url()).href);
  // The second click falls after the menu has begun to open. It must neither choose an item nor
  // close the menu, or "Delete" couldn't be clicked next.
  await button(page, 'Actions for Vikram Rao').dblclick();
  await page.getByRole('menuitem', { name: 'Delete' }).click();
  await page.getByRole('dialog').waitFor();
});

test('a slow double click on "Review" does not confirm a summary that nobody has read', async (t) => {
  const { page } = await openSignedIn(t, { path: home });
  await fillDetails(page);
  const review = page.getByRole('button', { name: 'Review' });
  // Waits until nothing moves or covers the button.
  await review.hover();
  const box = await review.boundingBox();
  assert(box);
  // Raw mouse events need coordinates, so this takes the middle of the button: a box at x 100 with
  // a width of 80 gives 140. The point is fixed now, because "Review" may be gone by the second
  // click.
  const doubleClick = [box.x + box.width / 2, box.y + box.height / 2] as const;
  // The pause between the clicks doesn't depend on how busy the machine is.
  await page.clock.pauseAt(Date.now() + 1000);
  await page.mouse.click(...doubleClick);
  // Lets 450 ms pass for the page while its clock is otherwise paused, so timers due within that
  // span run.
  await page.clock.runFor(450);
  const confirm = button(page, 'Confirm');
  await confirm.waitFor();
  // A click count of 2 marks this as the second half of a double click. The mouse hasn't moved, so
  // it hits whatever now lies where "Review" was.
  await page.mouse.down({ clickCount: 2 });
  await page.mouse.up({ clickCount: 2 });
  await page.clock.resume();
  // Gives a page that the click might have opened the time to appear.
  await wait(500);
  // If the second click had already confirmed the summary, this button would be gone and the click
  // would time out.
  await confirm.click();
  await page.waitForURL(/mode-of-transfer/);
});
