import assert from 'node:assert/strict';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { TestContext } from 'node:test';
import { setTimeout as wait } from 'node:timers/promises';
import {
  chromium,
  errors,
  type Browser,
  type BrowserContext,
  type Locator,
  type Page,
  type Request,
} from 'playwright-core';
import { findBrowser, findLeftOut } from '../scripts/browser.mjs';
import { startService, type Service } from '../service/startService';
import { storedLogin } from '../service/storedLogin';
import { markOf, sessionMark } from '../src/core/navigation/sessionRules';
import type { StoredValues } from '../src/core/store/deviceStore';
import { storedKeys } from '../src/core/store/storageKeys';
import { decryptStoreValue, encryptStoreValue } from '../src/core/store/valueCipher';
import { type DateLike, formatDate } from '../src/ui/dateFormat';
import { checkAccessibility } from './accessibility';

/**
 * Responses always take a moment, as in real use. With `--late`, the page's timers are late too,
 * and its CPU is slow: that exposes code that checks something once instead of waiting for it.
 */
const isLate = process.env.JOURNEYS_ARE_LATE === 'yes';
const lateness = isLate ? 800 : 200;
/** How long a journey waits for something, in milliseconds; enough for a busy machine. */
const PATIENCE = isLate ? 180_000 : 60_000;

interface Visit {
  page: Page;
  service: Service;
}

export interface Tab extends Visit {
  /** Uncaught errors, and those in the browser's console. */
  errors: string[];
  /** Waits until no request has been pending for half a second, so that all responses show. */
  settle: () => Promise<void>;
  close: () => Promise<void>;
}

interface Entry {
  /** The page to open; by default, the start page. */
  path?: string;
  /** Values in the device store from an earlier visit. */
  stored?: Partial<StoredValues>;
  /** A customer who is already signed in; by default, a visitor opens the page. */
  userId?: string;
}

interface Options extends Entry {
  width?: number;
  /** Errors that the browser may report, such as that of a request that the journey refuses. */
  expected?: RegExp;
}

/**
 * Opens the app with a local service of its own. The journey fails if the browser reports an error,
 * if the service gets a malformed request, or if the last page has accessibility barriers.
 */
export async function openApp(t: TestContext, options: Options = {}): Promise<Visit> {
  const { width, expected } = options;
  const tab = await openTab(width);
  const errors = () => tab.errors.filter((text) => !expected?.test(text));
  t.after(async () => {
    try {
      // Missing from the types of Node.js 20.
      if ('error' in t && t.error) await keepPicture(t, tab.page);
      await tab.settle();
      await checkAccessibility(tab.page);
    } finally {
      await tab.close();
      // Often the cause of another failure, which would hide the checks below.
      for (const text of errors()) t.diagnostic(`The browser reported: ${text}`);
    }
    assert.deepEqual(tab.service.faults, [], 'the service could not take these requests');
    assert.deepEqual(errors(), [], 'the browser reported errors');
  });
  await enter(tab, options);
  return tab;
}

/** Shows why a journey failed: its error often says only what never appeared. */
async function keepPicture(t: TestContext, page: Page) {
  const path = join(tmpdir(), `${t.name.replace(/\W+/g, '-')}.png`);
  await page.screenshot({ path });
  t.diagnostic(`The page when this journey failed: ${path}`);
}

/** Like `openApp`, for a customer who is already signed in; by default, Asha. */
export const openSignedIn = (t: TestContext, options: Options = {}) =>
  openApp(t, { userId: 'asha', ...options });

let browser: Promise<Browser> | undefined;
let openTabs = 0;
let hands: Locator | undefined;

/** All tabs of a process share one browser, as each start takes seconds on a small machine. */
const useBrowser = () => (browser ??= launch());

async function launch() {
  const leftOut = process.env.BROWSER_LEAVES_OUT ?? (await findLeftOut());
  return chromium.launch({ executablePath: findBrowser(), args: ['--no-sandbox', leftOut] });
}

/** Closes the browser if no other journey starts, as it would keep the process running. */
async function closeUnusedBrowser() {
  await wait(300);
  if (openTabs) return;
  const unused = browser;
  browser = undefined;
  await (await unused)?.close();
}

/** Opens a tab with its own device store and local service. */
export async function openTab(width = 1280, appFolder?: string): Promise<Tab> {
  openTabs++;
  const service = await startService({ appFolder, lateness });
  const context = await (await useBrowser()).newContext({ viewport: { width, height: 800 } });
  // The clock runs normally until a journey fast-forwards it.
  await context.clock.install();
  if (isLate) await slowDown(context);
  const page = await context.newPage();
  hands ??= holdButtons(page);
  page.setDefaultTimeout(PATIENCE);

  const errors: string[] = [];
  page.on('pageerror', (error) => errors.push(String(error)));
  page.on('console', (message) => {
    // Requests that are still pending when the customer signs out may be refused.
    const isSignedOut = service.requests.some(({ path }) => path === '/signup/logoutApplication');
    const isRefused = isSignedOut && /status of 40[13]/.test(message.text());
    if (message.type() === 'error' && !isRefused) errors.push(message.text());
  });
  const open = new Set<Request>();
  page.on('request', (request) => open.add(request));
  page.on('requestfinished', (request) => open.delete(request));
  page.on('requestfailed', (request) => open.delete(request));

  const settle = async () => {
    const latest = Date.now() + PATIENCE / 2;
    for (let quiet = 0; quiet < 5 && Date.now() < latest; quiet++) {
      await wait(100);
      if (open.size) quiet = -1;
    }
  };
  const close = async () => {
    openTabs--;
    await context.close();
    await service.close();
    void closeUnusedBrowser();
  };
  return { page, service, errors, settle, close };
}

/** Simulates a small, busy machine. */
async function slowDown(context: BrowserContext) {
  await context.addInitScript(`{
    const { setTimeout } = window;
    window.setTimeout = (run, time = 0, ...rest) => setTimeout(run, time + 200, ...rest);
  }`);
  context.on('page', async (page) => {
    const session = await context.newCDPSession(page);
    await session.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  });
}

/**
 * Makes each click like a person's: it waits until the control shows, and holds the button for a
 * moment. If the page changes in that moment, as it does when a field loses the focus, the click
 * can get lost.
 */
function holdButtons(page: Page): Locator {
  const locators: Locator = Object.getPrototypeOf(page.locator('html'));
  const { click, dblclick, press, waitFor } = locators;
  const hold = { delay: 80 };
  return Object.assign(locators, {
    async waitFor(this: Locator, options?: object) {
      await soon((timeout) => waitFor.call(this, { timeout, ...options }));
    },
    async press(this: Locator, key: string) {
      await this.waitFor();
      await press.call(this, key);
    },
    async click(this: Locator, options?: object) {
      // A tab in the background renders only once a second.
      await this.page().bringToFront();
      await this.waitFor({ state: 'attached' });
      await until(async () => assert(await this.evaluate(isUncovered), `${this} does not show`));
      await click.call(this, { ...hold, ...options });
    },
    dblclick(this: Locator, options?: object) {
      return dblclick.call(this, { ...hold, ...options });
    },
  });
}

/**
 * Whether a control is visible or can be scrolled into view. A panel that is still opening cuts it
 * off, and a menu is first measured beyond the window's edge, where nobody could press it.
 */
function isUncovered(control: Element): boolean {
  const { top, left, height } = control.getBoundingClientRect();
  if (control.closest('[role=menu], [role=listbox]') && left >= window.innerWidth) return false;
  const middle = top + height / 2;
  for (let part = control.parentElement; part; part = part.parentElement) {
    const { overflowY } = getComputedStyle(part);
    if (overflowY === 'auto' || overflowY === 'scroll') return true;
    if (overflowY === 'hidden' && middle > part.getBoundingClientRect().bottom) return false;
  }
  return true;
}

/** Loads a page of the app, with these values in the device store. */
export async function enter(visit: Visit, { path = '/', stored, userId }: Entry): Promise<void> {
  const { page, service } = visit;
  if (userId) {
    const customer = service.bank.findCustomer(userId);
    assert(customer, `There is no customer ${userId}`);
    const values = { ...storedLogin(service, customer), ...stored };
    await fillStore(visit, values);
    const entry = [sessionMark, markOf(values.auth_token)] as const;
    await page.evaluate(([key, mark]) => {
      sessionStorage.setItem(key, mark);
      localStorage.setItem('last_use', String(Date.now()));
    }, entry);
  } else if (stored) {
    await fillStore(visit, stored);
  }
  await page.goto(new URL(path, service.address).href);
}

/** Fills the device store from an empty page, as the app would read it too early. Stays there. */
async function fillStore({ page, service }: Visit, values: Partial<StoredValues>) {
  const entries = Object.entries(values).map(([name, value]) => [
    name,
    encryptStoreValue(JSON.stringify(value), ...storeSecrets()),
  ]);

  const empty = new URL('/empty', service.address).href;
  await page.route(empty, (route) => route.fulfill({ contentType: 'text/html', body: '' }));
  await page.goto(empty);
  await page.evaluate(
    ({ entries, tabKeys }) => {
      for (const [name = '', value = ''] of entries) {
        (tabKeys.includes(name) ? sessionStorage : localStorage).setItem(name, value);
      }
    },
    { entries, tabKeys: [...storedKeys.ofTab, ...storedKeys.ofVisitor] as string[] },
  );
}

/**
 * Retries a step with short timeouts, for as long as a journey waits. With a single long timeout,
 * Playwright would check only twice a second.
 */
async function soon(step: (timeout: number) => Promise<void>): Promise<void> {
  const latest = Date.now() + PATIENCE;
  for (let timeout = 490; ; timeout = Math.min(timeout * 1.5, 2400)) {
    try {
      return await step(timeout);
    } catch (error) {
      if (!(error instanceof errors.TimeoutError) || Date.now() > latest) throw error;
    }
  }
}

/**
 * Waits until a check stops throwing, and returns its result. Use it for whatever the app reaches
 * on its own: an element's position, a field's value, the service's data.
 */
export async function until<Result>(check: () => Result | Promise<Result>): Promise<Result> {
  const latest = Date.now() + PATIENCE;
  for (;;) {
    try {
      return await check();
    } catch (error) {
      if (Date.now() > latest) throw error;
      await wait(50);
    }
  }
}

/** Reads values from the device store; a missing one is an empty string. */
export async function readStore(page: Page, names: string[]): Promise<Record<string, unknown>> {
  const store = await page.evaluate(() => ({ ...localStorage, ...sessionStorage }));
  const read = (text = '') => text && JSON.parse(decryptStoreValue(text, ...storeSecrets()));
  return Object.fromEntries(names.map((name) => [name, read(store[name])]));
}

function storeSecrets(): [key: string, vector: string] {
  const { EXPO_PUBLIC_STORE_KEY = '', EXPO_PUBLIC_STORE_VECTOR = '' } = process.env;
  return [EXPO_PUBLIC_STORE_KEY, EXPO_PUBLIC_STORE_VECTOR];
}

/** Waits for a toast, then lets it expire, as only one shows at a time. */
export async function readToast(page: Page, text: string | RegExp): Promise<void> {
  const toast = page.getByRole('alert').getByText(text).first();
  await toast.waitFor();
  await passToast(toast);
}

/** Fast-forwards the clock until a toast disappears. */
export async function passToast(toast: Locator): Promise<void> {
  await toast.page().clock.fastForward(4000);
  await toast.waitFor({ state: 'detached' });
}

/** How many requests the service got for a path. */
export const count = ({ requests }: Service, path: string) =>
  requests.filter((request) => request.path === path).length;

export const press = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).click();

/** Types into a field without clearing it. */
export async function type(page: Page, label: string, text: string) {
  const input = await field(page, label);
  await input.click();
  await input.pressSequentially(text);
}

/** Types words as a phone's keyboard does, which rewrites the whole word with each letter. */
export async function compose(page: Page, label: string, words: string) {
  await (await field(page, label)).click();
  const keyboard = await page.context().newCDPSession(page);
  for (const [place, word] of words.split(' ').entries()) {
    if (place) await page.keyboard.insertText(' ');
    for (let end = 1; end <= word.length; end++) {
      const text = word.slice(0, end);
      await keyboard.send('Input.imeSetComposition', {
        text,
        selectionStart: end,
        selectionEnd: end,
      });
    }
    await page.keyboard.insertText(word);
  }
}

/** Replaces the text of a field. Uses Backspace, as some fields don't support selection. */
export async function retype(page: Page, label: string, text: string) {
  const input = await field(page, label);
  await input.press('End');
  while (await input.inputValue()) await input.press('Backspace');
  await input.pressSequentially(text);
}

/** Finds an input by its visible label. */
export async function field(page: Page, label: string): Promise<Locator> {
  // The page's title may have the same text, but has no `id`.
  const text = page.getByText(label, { exact: true }).and(page.locator('[id]'));
  await text.waitFor({ state: 'attached' });
  const id = await text.getAttribute('id');
  return page.locator(`[aria-labelledby="${id}"]`);
}

/** Opens a list with the Enter key, so that the keyboard can move through its options. */
export async function openList(page: Page, name: string): Promise<void> {
  await page.getByRole('button', { name }).press('Enter');
  // Keys that are pressed before the list has the focus are lost.
  await page.locator(':is([role=menu], [role=listbox]):focus-within').waitFor();
}

/** Waits until an option is visible, as an open list is first measured beyond the window's edge. */
export async function seeChoice(page: Page, name: string): Promise<void> {
  const choice = page.getByRole('option', { name });
  await until(async () => assert(await choice.evaluate(isUncovered), `"${name}" does not show`));
}

/** Picks an option of a list field with the arrow keys; part of its text is enough. */
export async function choose(page: Page, list: string, choice: string): Promise<void> {
  await openList(page, list);
  const isReached = async () =>
    (await page.locator('[role=option]:focus').filter({ hasText: choice }).count()) === 1;
  await page.getByRole('option', { name: choice }).first().waitFor();
  for (let left = await page.getByRole('option').count(); left && !(await isReached()); left--) {
    await page.keyboard.press('ArrowDown');
  }
  assert(await isReached(), `The keyboard does not reach "${choice}"`);
  await page.keyboard.press('Enter');
  await page.getByRole('button', { name: `${list}, ${choice}` }).waitFor();
}

/** Types a date into a date field. */
export async function pickDay(page: Page, label: string, day: DateLike): Promise<void> {
  const input = page.getByLabel(label, { exact: true });
  await input.click();
  // The journeys' browser is set to American English, so the month comes first.
  const [date = '', month = '', year = ''] = formatDate(day, 'DD-MM-YYYY').split('-');
  await page.keyboard.type(month + date + year);
  // The field clears a date that it doesn't accept when it loses the focus.
  await page.keyboard.press('Enter');
  await input.blur();
  assert.equal(await input.inputValue(), `${year}-${month}-${date}`);
}

/** Moves the device to another time zone while the page is open. */
export async function travelTo(page: Page, timezoneId: string): Promise<void> {
  const browser = await page.context().newCDPSession(page);
  await browser.send('Emulation.setTimezoneOverride', { timezoneId });
}
