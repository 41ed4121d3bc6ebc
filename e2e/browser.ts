import assert from 'node:assert/strict';
import { after, before, type TestContext } from 'node:test';
import { chromium, type Browser, type Locator, type Page } from 'playwright-core';
import { findBrowser } from '../scripts/browser.mjs';
import { startService, type Service } from '../service/startService';
import { sessionMark } from '../src/core/navigation/sessionRules';
import type { StoredValues } from '../src/core/store/deviceStore';
import { encryptStoreValue } from '../src/core/store/valueCipher';

interface Visit {
  page: Page;
  service: Service;
}

let browser: Browser;

before(async () => {
  browser = await chromium.launch({ executablePath: findBrowser(), args: ['--no-sandbox'] });
});
after(() => browser.close());

interface Options {
  width?: number;
  /** Where the customer enters; the start page when left out. */
  path?: string;
  /** What the browser may complain about, such as a request that the journey has refused. */
  expected?: RegExp;
  /** What the device store holds from an earlier visit. */
  stored?: Partial<StoredValues>;
}

/**
 * Opens the app as a customer of a fresh local service. The journey fails when the browser's console
 * shows an error.
 */
export async function openApp(t: TestContext, options: Options = {}): Promise<Visit> {
  const visit = await openTab(t, options);
  if (options.stored) await fillStore(visit, options.stored);
  await visit.page.goto(new URL(options.path ?? '/', visit.service.address).href);
  return visit;
}

/** As `openApp`, for a customer who has signed in and loads a page again. */
export async function openSignedIn(
  t: TestContext,
  { userId = 'asha', ...options }: Options & { userId?: string } = {},
): Promise<Visit> {
  const visit = await openTab(t, options);
  const { page, service } = visit;
  const customer = service.bank.findCustomer(userId);
  assert(customer, `There is no customer ${userId}`);

  await fillStore(visit, {
    signin_otp_verified: true,
    auth_token: service.bank.sessions.open(customer),
    sessionId: 'journey',
    cust_id: customer.custId,
    login_id: customer.loginId,
    user_id: customer.userId,
    RESCOUNTRYID: customer.residence.id,
    account_type: customer.accountType,
    ...options.stored,
  });
  await page.evaluate((mark) => sessionStorage.setItem(mark, 'true'), sessionMark);
  await page.goto(new URL(options.path ?? '/', service.address).href);
  return visit;
}

/** Leaves the tab on a page without the app, so that nothing reads the store before it is complete. */
async function fillStore({ page, service }: Visit, values: Partial<StoredValues>) {
  const { EXPO_PUBLIC_STORE_KEY: key = '', EXPO_PUBLIC_STORE_VECTOR: vector = '' } = process.env;
  const entries = Object.entries(values).map(([name, value]) => [
    name,
    encryptStoreValue(JSON.stringify(value), key, vector),
  ]);

  const empty = new URL('/empty', service.address).href;
  await page.route(empty, (route) => route.fulfill({ contentType: 'text/html', body: '' }));
  await page.goto(empty);
  await page.evaluate((entries) => {
    for (const [name = '', value = ''] of entries) localStorage.setItem(name, value);
  }, entries);
}

async function openTab(t: TestContext, { width = 1280, expected }: Options): Promise<Visit> {
  const service = await startService({ appFolder: process.env.APP_FOLDER });
  const context = await browser.newContext({ viewport: { width, height: 800 } });
  const page = await context.newPage();
  page.setDefaultTimeout(30_000);

  const errors: string[] = [];
  page.on('pageerror', (error) => errors.push(String(error)));
  page.on('console', (message) => {
    if (message.type() === 'error' && !expected?.test(message.text())) errors.push(message.text());
  });
  t.after(async () => {
    await context.close();
    await service.close();
    assert.deepEqual(errors, [], 'the browser reported errors');
  });
  return { page, service };
}

/** The input that a label stands over. All inputs bear the same name; the label describes them. */
export async function field(page: Page, label: string): Promise<Locator> {
  const id = await page.getByText(label, { exact: true }).getAttribute('id');
  return page.locator(`[aria-describedby~="${id}"]`);
}

/** Opens a list by the keyboard, which then goes through its choices. */
export async function openList(page: Page, name: string): Promise<void> {
  await page.getByRole('button', { name }).press('Enter');
  // A key that comes before the list has taken the keyboard is lost.
  await page.locator('[role=menu]:focus, [role=menu] :focus').waitFor();
}
