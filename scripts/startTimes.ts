import { mkdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import type { Page } from 'playwright-core';
import { openTab } from '../e2e/browser';
import { runExpo } from './expo.mjs';
import { packScripts } from './pack.mjs';

/** The bundler reads nothing outside the project, so the empty page is built where git does not look. */
const emptyPage = '.expo/emptyPage';

const slowPhone = { cpu: 4, latency: 150, bytesPerSecond: 1_600_000 / 8 };
const ROUNDS = 5;

/** The milliseconds until the login can be used on a slow phone, and an empty page of this toolkit. */
export async function measureStart() {
  await buildEmptyPage();
  const visits = {
    login: await prepare('dist', '#login_withpassword_submit'),
    empty: await prepare(emptyPage, '#hello'),
  };
  const times: Record<keyof typeof visits, number[]> = { login: [], empty: [] };
  // In turns, so that whatever else the machine does slows both.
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
  /** Gives the time from the visit until the control can be pressed. */
  const open = async (visited: Page) => {
    await visited.goto(`${service.address}/login`, { waitUntil: 'commit' });
    const time = await visited.waitForFunction(timeWhenFree, control, { polling: 'raf' });
    return (await time.jsonValue()) ?? NaN;
  };
  // The service compresses a file when it is first asked for.
  await open(page);

  /** The time of a visitor who comes for the first time. */
  const measure = async () => {
    const context = await page.context().browser()?.newContext({ viewport: page.viewportSize() });
    if (!context) throw new Error('The browser has closed.');
    const visited = await context.newPage();
    const phone = await context.newCDPSession(visited);
    await phone.send('Emulation.setCPUThrottlingRate', { rate: slowPhone.cpu });
    await phone.send('Network.emulateNetworkConditions', {
      offline: false,
      latency: slowPhone.latency,
      downloadThroughput: slowPhone.bytesPerSecond,
      uploadThroughput: slowPhone.bytesPerSecond,
    });
    const time = await open(visited);
    await context.close();
    return time;
  };
  return { measure, close };
}

/** In the page: the milliseconds since the visit began, once a control shows and lies under nothing else. */
function timeWhenFree(control: string) {
  const element = document.querySelector(control);
  if (!element) return undefined;
  const { left, top, width, height } = element.getBoundingClientRect();
  const uppermost = document.elementFromPoint(left + width / 2, top + height / 2);
  return element.contains(uppermost) ? performance.now() : undefined;
}

const median = (values: number[]) => values.sort((a, b) => a - b)[values.length >> 1] ?? NaN;
