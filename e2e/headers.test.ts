/*
 * Checks the page header at several window widths, for customers and for visitors: its links,
 * menus, logout, news line and skip control. Most steps use the keyboard and then wait for the
 * focus or the address to change, since the header reacts some time after a key press. The width
 * decides which controls the header shows, so a test that resizes the window opens the menu anew
 * and expects another first control in it.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { checkAccessibility } from './accessibility';
import { openApp, openSignedIn, until } from './browser';

const logoutPath = '/signup/logoutApplication';

/** Waits until the control of this name has the focus; an icon may precede the name. */
const hasFocus = (page: Page, name: string) =>
  page.waitForFunction((label) => document.activeElement?.textContent?.endsWith(label), name);

/** Opens a menu with the Enter key, which moves the focus to the menu's first control. */
async function openByKey(page: Page, name: string, first: string) {
  // Only the key press opens the menu, as focusing the button isn't enough. The wait fails if
  // another control gets the focus, so callers also check what comes first in the menu.
  await page.getByRole('button', { name, exact: true }).focus();
  await page.keyboard.press('Enter');
  await hasFocus(page, first);
}

test('a wide header links to the pages, marks the current one and has a logout button', async (t) => {
  const { page, service } = await openSignedIn(t, { path: '/usa/my-transactions' });
  const link = (name: string) => page.getByRole('banner').getByRole('link', { name, exact: true });
  const marked = page.locator('[aria-current=page]');
  // Matches only an element that is both the link and marked as the current page, so a mark on
  // another link doesn't count.
  await link('My Transactions').and(marked).waitFor();
  // Without the icon font, every icon is an empty box.
  await page.waitForFunction(() =>
    [...document.fonts].some(({ family, status }) => family === 'IcoMoon' && status === 'loaded'),
  );

  await link('Recipients').focus();
  await page.keyboard.press('Enter');
  await page.waitForURL('**/usa/manage-recipients');
  await link('Recipients').and(marked).waitFor();

  await openByKey(page, 'Profile', 'My Profile');
  await checkAccessibility(page);
  await page.keyboard.press('ArrowDown');
  await hasFocus(page, 'Change Password');
  await page.keyboard.press('Enter');
  await page.waitForURL('**/usa/change-password');

  // The first logout fails, and the customer must stay on the same page with a message. The second
  // gets the service's usual answer and leads to the logout page, hence two requests in the end.
  service.answer(logoutPath, { status: 'fail' }, { times: 1 });
  await page.getByRole('button', { name: 'Profile', exact: true }).click();
  await page.getByRole('button', { name: 'Logout' }).click();
  await page.getByText('Something went wrong').waitFor();
  assert.match(page.url(), /change-password$/);

  await page.getByRole('button', { name: 'Profile', exact: true }).click();
  await page.getByRole('button', { name: 'Logout' }).click();
  await page.waitForURL('**/logout');
  assert.equal(service.requests.filter(({ path }) => path === logoutPath).length, 2);
});

test('the keyboard can skip the header, which scrolls away in a low window', async (t) => {
  const { page } = await openSignedIn(t, { path: '/usa/my-transactions' });
  await page
    .getByRole('button', { name: /^Actions for/ })
    .first()
    .waitFor();
  await until(async () => assert.equal(await page.title(), 'My Transactions'));
  // The first Tab reaches the control that skips the header, and Enter uses it. The next Tab must
  // then land inside the main part rather than on a header link.
  await page.keyboard.press('Tab');
  await page.keyboard.press('Enter');
  await page.keyboard.press('Tab');
  await page.getByRole('main').locator(':focus').waitFor();

  await page.setViewportSize({ width: 640, height: 450 });
  // The wheel scrolls whatever is under the pointer, so the pointer has to be inside the smaller
  // window first.
  await page.mouse.move(300, 200);
  await until(async () => {
    await page.mouse.wheel(0, 300);
    const header = await page.getByRole('banner').boundingBox();
    // The box is measured from the top of the window. A header 80 pixels high is out of sight once
    // its y is -80 or less.
    assert(header && header.y + header.height <= 0);
  });
});

test('a narrow header has a single menu, and neither header nor footer covers the content', async (t) => {
  const { page } = await openSignedIn(t, { width: 390, path: '/usa/my-transactions' });
  await openByKey(page, 'Menu', 'Send Money');
  await page.getByRole('button', { name: 'Profile' }).click();
  // Opening Help must close Profile, whose controls then leave the page. For that reason Profile
  // is opened again below.
  await page.getByRole('button', { name: 'Help' }).click();
  await page.getByRole('button', { name: 'Contact' }).waitFor();
  await page.getByRole('button', { name: 'My Profile' }).waitFor({ state: 'detached' });
  await checkAccessibility(page);
  await page.getByRole('button', { name: 'Profile' }).click();
  await page.getByRole('button', { name: 'My Profile' }).click();
  await page.waitForURL('**/usa/profile');

  await page.setViewportSize({ width: 820, height: 800 });
  // At this width the menu starts with Help, and Send Money is no longer a button in it.
  await openByKey(page, 'Menu', 'Help');
  await page.getByRole('button', { name: 'Send Money' }).waitFor({ state: 'detached' });
  await page.keyboard.press('Escape');
  await page.getByRole('button', { name: 'Logout' }).waitFor({ state: 'detached' });

  await page.setViewportSize({ width: 390, height: 480 });
  const isAtEnd = () =>
    page.evaluate(() => {
      const [header, main, footer] = ['header', 'main', 'footer'].map((name) =>
        document.querySelector(name)?.getBoundingClientRect(),
      );
      // Rounds both edges, as layout can give fractions of a pixel. In a window 480 high with a
      // footer of 60, the main part must end at 420 or above.
      const isEndClear = main && footer && Math.round(main.bottom) <= Math.round(footer.top);
      // Header and footer must sit exactly at the window's edges even when the page is scrolled to
      // its end.
      return isEndClear && header?.top === 0 && footer.bottom === window.innerHeight;
    });
  // The page still grows while the profile loads.
  await until(async () => {
    await page.keyboard.press('End');
    assert(await isAtEnd());
  });
});

test('closed news stays closed after a reload', async (t) => {
  const { page } = await openSignedIn(t, {
    path: '/usa/all-notifications',
    stored: { login_ticker_text: 'The rate is up' },
  });
  await page.getByText('The rate is up').waitFor();
  await page.getByRole('button', { name: 'Close news' }).click();
  await page.reload();
  // The logo becomes a button once the header has read the store.
  await page.getByRole('button', { name: 'Tarvelo home' }).waitFor();
  // `count` answers at once, so zero means something only after the wait above.
  assert.equal(await page.getByText('The rate is up').count(), 0);
});

test('a visitor reaches the sign-up and the help links from the header', async (t) => {
  const { page } = await openApp(t, { width: 390, path: '/contact-us' });
  await openByKey(page, 'Menu', 'How it works');
  await page.getByRole('button', { name: 'Sign Up' }).click();
  await page.waitForURL('**/registration/sign-up');
  await page.goBack();

  await page.setViewportSize({ width: 1280, height: 800 });
  await page.getByRole('banner').getByRole('button', { name: 'Help' }).click();
  const faq = page.getByRole('link', { name: 'FAQ' }).last();
  // Reads the attributes instead of following the link, so no outside page is loaded. The link
  // opens a new tab, which gets neither a reference to this window nor a referrer.
  assert.equal(await faq.getAttribute('target'), '_blank');
  assert.equal(await faq.getAttribute('rel'), 'noopener noreferrer');
});
