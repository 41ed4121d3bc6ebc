// Finds a browser for the journeys, and installs one where that is possible.
import { execFileSync, spawnSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import { chromium } from 'playwright-core';

const onPath = (name) => {
  const { stdout } = spawnSync('sh', ['-c', `command -v ${name}`], { encoding: 'utf8' });
  return stdout.trim();
};

/** A Mac has its apps on no path. */
const onMac = ['Google Chrome', 'Chromium'].map(
  (name) => `/Applications/${name}.app/Contents/MacOS/${name}`,
);

/** The path of a Chromium or Chrome on this machine. */
export function findBrowser() {
  return [
    process.env.BROWSER_PATH,
    ...['chromium', 'google-chrome', 'google-chrome-stable', 'chromium-browser'].map(onPath),
    ...onMac,
    chromium.executablePath(),
  ].find((path) => path && existsSync(path));
}

/**
 * What the browser is told to leave out: with it go the lists of its address bar, which nobody sees, and which
 * cost half a second of work for each tab. It takes only one such list, so a trial start tells Playwright's own.
 */
export async function findLeftOut() {
  const trial = await chromium.launchServer({
    executablePath: findBrowser(),
    args: ['--no-sandbox'],
  });
  const isList = (arg) => arg.startsWith('--disable-features=');
  const own = trial.process().spawnargs.find(isList) ?? '--disable-features=';
  await trial.close();
  return [own, 'WebUIOmniboxPopup', 'WebUIOmniboxAimPopup'].join();
}

/** As `findBrowser`; as root on Debian it installs the package first. */
export function getBrowser() {
  const found = findBrowser();
  if (found) return found;
  if (process.getuid?.() === 0 && onPath('apt-get')) {
    // A fresh machine may still be installing its updates.
    const patience = ['-o', 'DPkg::Lock::Timeout=600'];
    const run = (...args) => execFileSync('apt-get', [...patience, ...args], { stdio: 'inherit' });
    run('update', '-qq');
    run('install', '-y', '-qq', '--no-install-recommends', 'chromium');
  }
  const installed = findBrowser();
  if (installed) return installed;
  throw new Error(
    'The browser journeys need Chromium or Chrome: install one, or set BROWSER_PATH to it.',
  );
}
