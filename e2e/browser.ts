import assert from 'node:assert/strict';
import { after, before, type TestContext } from 'node:test';
import { chromium, type Browser, type Page } from 'playwright-core';
import { findBrowser } from '../scripts/browser.mjs';
import { startService, type Service } from '../service/startService';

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
}

/**
 * Opens the app as a customer of a fresh local service. The journey fails when the browser's console
 * shows an error.
 */
export async function openApp(
  t: TestContext,
  { width = 1280, path = '/', expected }: Options = {},
): Promise<Visit> {
  const service = await startService();
  const context = await browser.newContext({ viewport: { width, height: 800 } });
  const page = await context.newPage();
  page.setDefaultTimeout(15_000);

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
  await page.goto(new URL(path, service.address).href);
  return { page, service };
}
