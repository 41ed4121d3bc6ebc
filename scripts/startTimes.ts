import { mkdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { setTimeout as wait } from 'node:timers/promises';
import type { CDPSession } from 'playwright-core';
import { openTab } from '../e2e/browser';
import { runExpo } from './expo.mjs';
import { packScripts } from './pack.mjs';

/** Metro reads nothing outside the project, so the empty page is built where Git ignores it. */
const emptyPage = '.expo/emptyPage';

const slowPhone = { cpu: 4, latency: 150, bytesPerSecond: 1_600_000 / 8 };
const ROUNDS = 11;

/** Milliseconds until the login, and an empty Expo page, can be used on a slow phone. */
export async function measureStart() {
  await buildEmptyPage();
  const visits = {
    login: await prepare('dist', '#login_withpassword_submit'),
    empty: await prepare(emptyPage, '#hello'),
  };
  const times: Record<keyof typeof visits, number[]> = { login: [], empty: [] };
  // Alternates between them, so that other load on the machine slows both.
  for (let round = 0; round < ROUNDS; round++) {
    times.empty.push(await visits.empty.measure());
    times.login.push(await visits.login.measure());
  }
  await visits.login.close();
  await visits.empty.close();
  rmSync(emptyPage, { recursive: true });
  return { login: median(times.login), empty: median(times.empty) };
}

async function buildEmptyPage() {
  mkdirSync(emptyPage, { recursive: true });
  writeFileSync(
    `${emptyPage}/index.js`,
    `import { registerRootComponent } from 'expo';
import { createElement } from 'react';
import { Text } from 'react-native';

registerRootComponent(() => createElement(Text, { id: 'hello' }, 'Hello'));
`,
  );
  const files = ['--entry-file', `${emptyPage}/index.js`, '--bundle-output', `${emptyPage}/app.js`];
  runExpo(['export:embed', '--platform', 'web', '--dev', 'false', '--minify', 'true', ...files], {
    isQuiet: true,
  });
  const page = readFileSync('dist/index.html', 'utf8');
  const scripts = /<script.*<\/script>/s;
  writeFileSync(
    `${emptyPage}/index.html`,
    page.replace(scripts, '<script src="/app.js" defer></script>'),
  );
  await packScripts(emptyPage);
}

async function prepare(appFolder: string, control: string) {
  const { page, service, close } = await openTab(390, appFolder);
  const address = `${service.address}/login`;
  // The service compresses a file when it's first requested.
  await page.goto(address);
  await page.locator(control).waitFor();
  const browser = await page.context().browser()?.newBrowserCDPSession();
  if (!browser) throw new Error('The browser has closed.');

  /** The milliseconds for a visitor who comes for the first time. */
  const measure = async () => {
    const { browserContextId } = await browser.send('Target.createBrowserContext');
    const send = await openPlainPage(browser, browserContextId);
    await send('Emulation.setCPUThrottlingRate', { rate: slowPhone.cpu });
    await send('Network.enable');
    await send('Network.emulateNetworkConditions', {
      offline: false,
      latency: slowPhone.latency,
      downloadThroughput: slowPhone.bytesPerSecond,
      uploadThroughput: slowPhone.bytesPerSecond,
    });
    await send('Page.enable');
    await send('Page.addScriptToEvaluateOnNewDocument', {
      source: `(${noteWhenFree.toString()})(${JSON.stringify(control)})`,
    });
    await send('Page.navigate', { url: address });
    let time: unknown;
    while (typeof time !== 'number') {
      await wait(100);
      time = (await send('Runtime.evaluate', { expression: 'usableAt' })).result?.value;
    }
    await browser.send('Target.disposeBrowserContext', { browserContextId });
    return time;
  };
  return { measure, close };
}

interface Answer {
  id?: number;
  result?: { result?: { value?: unknown } };
}

/**
 * Opens a page that Playwright doesn't watch. Otherwise the browser would record where each error
 * was created, and read the whole script again for that, which it doesn't do for visitors.
 */
async function openPlainPage(browser: CDPSession, browserContextId: string) {
  const size = { width: 390, height: 800 };
  const target = { url: 'about:blank', browserContextId, ...size };
  const { targetId } = await browser.send('Target.createTarget', target);
  const { sessionId } = await browser.send('Target.attachToTarget', { targetId });
  let count = 0;
  return (method: string, params = {}) =>
    new Promise<NonNullable<Answer['result']>>((resolve) => {
      const id = ++count;
      browser.on('Target.receivedMessageFromTarget', function onAnswer({ message }) {
        const answer: Answer = JSON.parse(message);
        if (answer.id !== id) return;
        browser.off('Target.receivedMessageFromTarget', onAnswer);
        resolve(answer.result ?? {});
      });
      const message = JSON.stringify({ id, method, params });
      void browser.send('Target.sendMessageToTarget', { sessionId, message });
    });
}

/** Runs in the page: sets `usableAt`, in milliseconds, once the control shows and is uncovered. */
function noteWhenFree(control: string) {
  const element = document.querySelector(control);
  const { left = 0, top = 0, width = 0, height = 0 } = element?.getBoundingClientRect() ?? {};
  const uppermost = document.elementFromPoint(left + width / 2, top + height / 2);
  if (element?.contains(uppermost)) Object.assign(window, { usableAt: performance.now() });
  else requestAnimationFrame(() => noteWhenFree(control));
}

const median = (values: number[]) => values.sort((a, b) => a - b)[values.length >> 1] ?? NaN;
