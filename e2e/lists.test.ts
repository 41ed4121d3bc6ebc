/*
 * Tests the lists, comboboxes, tooltips and date fields in a real browser, where layout, scrolling
 * and focus matter. Test data goes into the bank, or into the service's answers, before the page
 * that loads it is opened. Positions are measured in the window and compared with a few pixels of
 * tolerance, and these checks are repeated until they hold, as the page may still be moving. The
 * helpers for schedules, scroll offsets and boxes serve the tests about placing and dates.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { setTimeout as wait } from 'node:timers/promises';
import type { Locator, Page } from 'playwright-core';
import { recipient } from '../service/bank/demoCustomers';
import { daysAfter, formatDate, today } from '../src/ui/dateFormat';
import { checkAccessibility } from './accessibility';
import { field, openList, openSignedIn, pickDay, press, until } from './browser';

test('a list of a thousand rows grows as the page scrolls, and renders only those near the viewport', async (t) => {
  const { page, service } = await openSignedIn(t, { width: 390 });
  const asha = service.bank.findCustomer('asha');
  assert(asha);
  // Replaced before the page with the notifications is opened. The full stop makes each text
  // unique: without it, a search for "Message 1" would also find "Message 10" and "Message 1000".
  asha.notifications = Array.from({ length: 1000 }, (_, index) => `Message ${index + 1}.`);
  await page.goto(new URL('/usa/all-notifications', page.url()).href);
  await page.getByText('Message 1.').waitFor();

  const last = page.getByText('Message 1000.');
  const drawsFew = () =>
    until(async () => {
      // Out of a thousand rows, fewer than 100 may exist in the document at any check.
      const drawn = await page.getByRole('listitem').count();
      assert(drawn < 100, `${drawn} rows are drawn`);
    });
  // The pointer has to be over the page for the wheel to scroll it.
  await page.mouse.move(200, 400);
  // `isVisible` doesn't wait, so each turn scrolls on until the last row has been rendered. The
  // number of rows is checked on the way, not just at the end.
  while (!(await last.isVisible())) {
    await drawsFew();
    await page.mouse.wheel(0, 3000);
  }
  // Going back to the top must render the first rows again and drop the last ones.
  await page.keyboard.press('Home');
  await page.getByText('Message 1.').waitFor();
  await drawsFew();
});

/**
 * Opens the form for a recurring transfer. The page must show the start of a transfer, for a
 * customer whom Proceed takes to the account details.
 */
async function openSchedule(page: Page) {
  await page.getByRole('button', { name: 'Proceed' }).click();
  await page.waitForURL(/select_account_details/);
  await page.goto(new URL('/usa/transaction-details', page.url()).href);
  await page.getByRole('button', { name: 'Recurring' }).click();
}

/** The scroll offset of the page that contains a control. */
const scrollOf = (control: Locator) =>
  control.evaluate((element) => {
    let part: Element | null = element;
    // Climbs from the control to the nearest element that is scrolled, whichever that is at the
    // current width. With offsets 0, 0 and 130 on the way up, the result is 130. If nothing is
    // scrolled, it is 0.
    while (part && !part.scrollTop) part = part.parentElement;
    return part?.scrollTop ?? 0;
  });

/**
 * Adds the right and bottom edges to the box: x 20 and width 200 give right 220. It throws if the
 * element isn't visible, which makes a surrounding `until` try again.
 */
async function boxOf(locator: Locator) {
  const box = await locator.boundingBox();
  assert(box);
  return { ...box, right: box.x + box.width, bottom: box.y + box.height };
}

test('lists and tooltips open next to their field at every width, even on a scrolled page', async (t) => {
  const { page } = await openSignedIn(t, { path: '/usa/send-money-promo' });
  await openSchedule(page);
  // Hides the imported `field` helper within this test.
  const field = page.getByRole('button', { name: 'Source of Funds', exact: true });
  // The button extends slightly beyond the field, to make room for the focus ring.
  const place = field.locator('..');
  const tip = page.getByRole('button', { name: 'About the sources of funds' });
  for (const width of [1280, 820, 390]) {
    // The low window makes the page scroll, and can leave too little room for a list below the
    // field.
    await page.setViewportSize({ width, height: 500 });
    // Keeps the pointer inside the new width, so that the wheel still reaches the page.
    await page.mouse.move(width / 2, 250);
    // Scrolls on each attempt, as the page may still be adapting to its new width.
    await until(async () => {
      await page.mouse.wheel(0, -1000);
      assert.equal(await scrollOf(field), 0);
    });
    // The list has to be placed correctly on a scrolled page, so the field must have a scrolled
    // ancestor before it is clicked.
    await until(async () => {
      await page.mouse.wheel(0, 130);
      assert.notEqual(await scrollOf(field), 0);
    });

    await field.click();
    await page.getByRole('option', { name: 'Salary' }).waitFor();
    await until(async () => {
      const [list, at] = [await boxOf(page.getByRole('listbox')), await boxOf(place)];
      // The list must be as wide as the field, with both edges in line.
      assert(Math.abs(list.x - at.x) < 2 && Math.abs(list.right - at.right) < 2);
      // Accepts a list below or above the field. With a field from 200 to 240, a list that starts
      // at 244 or ends at 196 is 4 pixels away and passes.
      assert(Math.min(Math.abs(list.y - at.bottom), Math.abs(list.bottom - at.y)) < 6);
    });
    await page.keyboard.press('Escape');
    // The list must be gone before the tooltip opens, or the next Escape could be meant for
    // either.
    await page.getByRole('listbox').waitFor({ state: 'detached' });

    await tip.click();
    // The tip grows as it opens, and moves again once its text has been measured.
    await until(async () => {
      const [text, icon] = [await boxOf(page.getByRole('tooltip')), await boxOf(tip)];
      const gap = Math.min(Math.abs(text.y - icon.bottom), Math.abs(text.bottom - icon.y));
      // The width is 200 only once the tip has fully opened, so earlier attempts fail and are
      // repeated. In a window 390 wide, its left edge must then lie between 0 and 190.
      assert(text.width === 200 && text.x >= 0 && text.right <= width && gap < 20);
    });
    await page.keyboard.press('Escape');
    await page.getByRole('tooltip').waitFor({ state: 'detached' });
  }
});

test('a date can be typed or pasted into its field', async (t) => {
  const { page } = await openSignedIn(t, { path: '/usa/send-money-promo' });
  await openSchedule(page);
  const inDays = (days: number) => daysAfter(today(), days);
  // Two days from today is too early and brings up the message about 5 days. Nine days is late
  // enough, so the message must go away.
  await pickDay(page, 'Start Date', inDays(2));
  await page.getByText(/at least 5 calendar days after/).waitFor();
  await pickDay(page, 'Start Date', inDays(9));
  await page.getByText(/at least 5 calendar days after/).waitFor({ state: 'detached' });
  // A day in the past isn't accepted: `pickDay` fails, the field says which date is the earliest,
  // and its value is empty afterwards.
  await assert.rejects(pickDay(page, 'Start Date', inDays(-9)));
  await page.getByText(/The earliest possible date is/).waitFor();
  const start = page.getByLabel('Start Date', { exact: true });
  assert.equal(await start.inputValue(), '');

  await page.context().grantPermissions(['clipboard-write']);
  // The day is copied with slashes, but the field must end up with the same string that
  // `daysAfter` returns.
  const copied = formatDate(inDays(9), 'DD/MM/YYYY');
  await page.evaluate((text) => navigator.clipboard.writeText(text), copied);
  await start.press('Control+V');
  assert.equal(await start.inputValue(), inDays(9));
  await page.getByText(/The earliest possible date is/).waitFor({ state: 'detached' });
});

test('a list works by keyboard, returns the focus to its field, and is not reopened by a double key press', async (t) => {
  const { page, service } = await openSignedIn(t, { path: '/usa/send-money-promo' });
  const recipients = service.bank.findCustomer('asha')?.recipients;
  // Recipients 1 to 89 are called Nisha and 90 to 100 Zoya, so the names with a Z are added at the
  // far end of a long list. They must be in the bank before the next page loads the recipients.
  for (let id = 1; id <= 100; id++) {
    recipients?.push(
      recipient(`P${id}`, id < 90 ? `Nisha ${id}` : 'Zoya', 'Axis Bank', `9170${id}`),
    );
  }
  await press(page, 'Proceed');
  await page.waitForURL(/select_account_details/);
  // Typing a letter also finds rows that aren't rendered yet.
  await openList(page, 'Select Recipient');
  await page.keyboard.press('z');
  await page.locator(':focus').filter({ hasText: 'Zoya' }).waitFor();
  await page.keyboard.press('Escape');

  const list = 'Purpose For Transfer';
  const rows = page.getByRole('option');
  const hasFocus = page.locator(':focus');
  await openList(page, list);
  // Presses outside the list.
  await page.mouse.click(5, 400);
  // Closing the list by a press elsewhere must return the focus to its button.
  await page.getByRole('button', { name: list }).and(hasFocus).waitFor();
  for (const key of ['Enter', 'Space']) {
    await openList(page, list);
    await page.keyboard.press('End');
    await rows.last().and(hasFocus).waitFor();
    await page.keyboard.press('Home');
    await rows.first().and(hasFocus).waitFor();
    // The first press chooses the row and returns the focus to the button. The second one then
    // arrives at that button, where it would open the list again if it weren't ignored.
    await page.keyboard.press(key);
    await page.keyboard.press(key);
    await rows.first().waitFor({ state: 'detached' });
    await page.getByRole('button', { name: list }).and(hasFocus).waitFor();
    // By now, a list would have opened, and the next press doesn't count as a double one.
    await wait(400);
    assert.equal(await rows.count(), 0);
  }
});

test('a combobox opens its list on every click, and typing replaces the choice', async (t) => {
  // Opens no particular page yet, so that the empty answer is in place before the form asks for
  // the relationships.
  const { page, service } = await openSignedIn(t);
  const result = ['Brother', 'Mother', 'Friend'].map((RELATIONDESC) => ({ RELATIONDESC }));
  const list = '/managerecipients/relationshipList';
  service.answer(list, { status: 'success', result: [] });
  await page.goto(new URL('/usa/add-recipients', page.url()).href);
  const relationship = await field(page, 'Relationship');
  await relationship.click();
  await page.getByRole('note').getByText('No results found').waitFor();
  await checkAccessibility(page);
  await page.keyboard.press('Escape');
  // The app reloads an empty list when it opens.
  service.reset(list);
  // Has no limit on its use, so it applies however often the app asks.
  service.answer(list, { status: 'success', result });
  const holds = (choice: string) =>
    until(async () => assert.equal(await relationship.inputValue(), choice));
  const chooseByMouse = async (choice: string) => {
    await relationship.click();
    await page.getByRole('option', { name: choice, exact: true }).click();
    await page.getByRole('listbox').waitFor({ state: 'detached' });
    await holds(choice);
  };
  await chooseByMouse('Brother');
  // The field now holds "Brother", yet a click must still offer "Mother". The list therefore can't
  // be filtered by the current choice.
  await chooseByMouse('Mother');
  await relationship.click();
  await page.getByRole('listbox').waitFor();
  // The typed text must replace "Mother" as a whole. If it were added to it, the field would hold
  // "MotherFriend".
  await page.keyboard.type('Friend');
  await holds('Friend');
  // Leaving the field closes the list and must keep what was typed.
  await page.keyboard.press('Tab');
  await page.getByRole('listbox').waitFor({ state: 'detached' });
  await holds('Friend');
});

test('entering another combobox replaces the open list with its own', async (t) => {
  const { page } = await openSignedIn(t, { path: '/usa/profile', userId: 'gopal' });
  await page.locator('#my_profile_business_address_edit').click();
  // The first three turns click the field and the last three only focus it, so both City and State
  // are entered in both ways.
  for (const [turn, name] of ['City', 'State', 'City', 'State', 'City', 'State'].entries()) {
    const combobox = page.getByRole('combobox', { name });
    // Like the arrows above an iPhone's keyboard, `focus` presses no key.
    await (turn < 3 ? combobox.click() : combobox.focus());
    await page.getByRole('combobox', { name, expanded: true }).waitFor();
    await page.getByRole('listbox', { name }).waitFor();
    // The list of the field just left must be gone, not merely covered by the new one.
    await until(async () => assert.equal(await page.getByRole('listbox').count(), 1));
  }
});

test("a list stays next to its field and above a phone browser's on-screen keyboard", async (t) => {
  const { page } = await openSignedIn(t, { width: 390 });
  // The height left above the keyboard, half of the 800 pixels that the window starts with.
  const free = 400;
  // Runs before the scripts of the next page that is loaded, so the app finds the replaced
  // viewport from the start. That is why the form is opened only afterwards.
  await page.addInitScript(() => {
    // An event target with plain properties, so that the app can listen to it and the test can
    // change its size.
    const seen = Object.assign(new EventTarget(), {
      width: 390,
      height: 800,
      scale: 1,
      offsetTop: 0,
    });
    Object.defineProperty(window, 'visualViewport', { value: seen });
  });
  await page.goto(new URL('/usa/add-recipients', page.url()).href);
  const relationship = await field(page, 'Relationship');
  await relationship.click();
  await page.getByRole('option', { name: 'Father' }).waitFor();
  const staysInSight = () =>
    until(async () => {
      const [list, at] = [await boxOf(page.getByRole('listbox')), await boxOf(relationship)];
      // The list must keep a usable height and end above the keyboard, rather than just shrink to
      // nothing.
      assert(list.height > 100 && list.y >= 0 && list.bottom <= free);
      // If the list is above the field, the label is between them.
      assert(Math.abs(list.y - at.bottom) < 6 || Math.abs(list.bottom - at.y) < 30);
    });
  // Acts as the opening keyboard: the height drops from 800 to 400. The replaced viewport sends no
  // events by itself, so the test has to send the resize event too.
  await page.evaluate((height) => {
    Object.assign(window.visualViewport ?? {}, { height });
    window.visualViewport?.dispatchEvent(new Event('resize'));
  }, free);
  await staysInSight();
  // The browser scrolls the field up.
  await relationship.evaluate((input) => input.scrollIntoView());
  await staysInSight();
  // After both moves, the list must still respond to a click and fill in the field.
  await page.getByRole('option', { name: 'Father' }).click();
  await until(async () => assert.equal(await relationship.inputValue(), 'Father'));
});
