// Finds a browser for the journeys and screenshots, and installs one where possible.
import { execFileSync, spawnSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import { chromium } from 'playwright-core';

const onPath = (name) => {
  const { stdout } = spawnSync('sh', ['-c', `command -v ${name}`], { encoding: 'utf8' });
  return stdout.trim();
};

/** On a Mac, apps aren't on the `PATH`. */
const onMac = ['Google Chrome', 'Chromium'].map(
  (name) => `/Applications/${name}.app/Contents/MacOS/${name}`,
);

/** The path of a Chromium or Chrome on this machine; undefined if there is none. */
export function findBrowser() {
  return [
    process.env.BROWSER_PATH,
    ...['chromium', 'google-chrome', 'google-chrome-stable', 'chromium-browser'].map(onPath),
    ...onMac,
    chromium.executablePath(),
  ].find((path) => path && existsSync(path));
}

/**
 * Returns the browser flag that turns off the address bar's popups, which nobody sees and which
 * cost half a second of CPU time per tab. The browser accepts only one such flag, so a trial start
 * reads the features that Playwright turns off.
 */
export async function findLeftOut() {
  const trial = await chromium.launchServer({
    executablePath: getBrowser(),
    args: ['--no-sandbox'],
  });
  const isList = (arg) => arg.startsWith('--disable-features=');
  const own = trial.process().spawnargs.find(isList) ?? '--disable-features=';
  await trial.close();
  return [own, 'WebUIOmniboxPopup', 'WebUIOmniboxAimPopup'].join();
}

/** Like `findBrowser`, but installs the package if necessary, as root on Debian. */
export function getBrowser() {
  const found = findBrowser();
  if (found) return found;
  if (process.getuid?.() === 0 && onPath('apt-get')) {
    // A new machine may still be installing its updates.
    const patience = ['-o', 'DPkg::Lock::Timeout=600'];
    const run = (...args) => execFileSync('apt-get', [...patience, ...args], { stdio: 'inherit' });
    run('update', '-qq');
    run('install', '-y', '-qq', '--no-install-recommends', 'chromium');
  }
  const installed = findBrowser();
  if (installed) return installed;
  throw new Error(
    'Chromium or Chrome is missing: install one of them, or set BROWSER_PATH to its path.',
  );
}
