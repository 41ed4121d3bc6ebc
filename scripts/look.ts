/*
 * Opens each named page in a browser at each width, takes the given steps there, and prints the
 * screenshot paths with the page's errors and accessibility barriers. The arguments are parsed and
 * checked while the module loads; `lookAtAll` then starts one `look` per page and width. Each
 * `look` owns its tab until its `finally`, and passes it through the sign-in, `takeSteps` and
 * `takePictures`. The steps come from the shared `tokens`, so they are repeated for each page and
 * width.
 */
import { mkdirSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { basename, join } from 'node:path';
import { parseArgs } from 'node:util';
import type { Page } from 'playwright-core';
import { findBarriers } from '../e2e/accessibility';
import { enter, field, openTab, type Tab } from '../e2e/browser';
import { enterLogin } from '../e2e/signIn';
import { isPageName, type PageName, pageNames, pageOf } from '../src/core/navigation/pages';
import { needsSignIn } from '../src/core/navigation/sessionRules';
import { pathOf } from '../src/core/navigation/webPaths';
import { useLocalSettings } from './settings.mjs';

/** Takes screenshots of pages, by default at the widths of a phone, a tablet and a desktop. */
const usage = `Usage: npm run look -- <page> [more pages] [options] [steps]

Takes screenshots of pages and lists accessibility problems.

Options:
  --as <user ID>            the customer to sign in
  --widths <points,points>  the widths of the window

Steps to take before the screenshots, in the given order and as often as needed:
  --press "<text>"          press the control with this text
  --type "<label>=<text>"   type into a field
  --open <page>             open another page, which may depend on the steps before

Pages: ${pageNames.join(', ')}`;

/** Who signs in by default for a page that requires it. */
const usualCustomer = 'asha';
/** How many points consecutive screenshots of a long page overlap. */
const OVERLAP = 120;
/**
 * The most points in height that a later screenshot covers. Less the overlap, each starts 1,080
 * below the one before.
 */
const TALLEST = 1200;

/**
 * `tokens` keeps the options in the order typed, which `values` loses by grouping them by name. A
 * `--press`, a `--type` and another `--press` must run in just that order.
 */
const { positionals, values, tokens } = parseArgs({
  allowPositionals: true,
  tokens: true,
  options: {
    as: { type: 'string' },
    widths: { type: 'string', default: '390,820,1280' },
    press: { type: 'string', multiple: true },
    type: { type: 'string', multiple: true },
    open: { type: 'string', multiple: true },
  },
});
const pages = positionals.filter(isPageName);
const widths = values.widths.split(',').map(Number);
// An unknown page name makes `pages` shorter than `positionals`. A width that isn't a number
// becomes NaN and an empty one 0, so `390,` shows the usage too.
if (!pages.length || pages.length < positionals.length || !widths.every((width) => width > 0)) {
  console.error(usage);
  process.exit(1);
}

useLocalSettings();
const folder = join(tmpdir(), `${basename(process.cwd())}-pictures`);
mkdirSync(folder, { recursive: true });
// `steps` is assigned further down. This call may come first because `look` awaits its tab before
// anything reads them.
void lookAtAll();

async function lookAtAll() {
  // The widths of a page run side by side, but the next page waits for them, so no more tabs are
  // open at once than there are widths.
  for (const page of pages) await Promise.all(widths.map((width) => look(page, width)));
}

async function look(name: PageName, width: number) {
  const tab = await openTab(width);
  const { page } = tab;
  page.setDefaultTimeout(10_000);
  // Enough for a busy machine.
  page.setDefaultNavigationTimeout(60_000);
  try {
    if (pageOf(name).needs === 'signUpCode') await beginSignUp(tab, name);
    else {
      // `--as` also signs in on pages that don't require it.
      const userId = values.as ?? (needsSignIn(name) ? usualCustomer : undefined);
      await enter(tab, { path: pathOf(name), userId });
    }
    await tab.settle();
    await takeSteps(tab);
    const barriers = await findBarriers(page);
    const paths = await takePictures(tab, join(folder, `${name}-${width}`));
    const heading = `${new URL(page.url()).pathname}, ${width} points wide:`;
    console.log([heading, ...paths, ...tab.errors, ...barriers].join('\n'));
  } finally {
    await tab.close();
  }
}

/** Signs in a customer who hasn't completed the sign-up, as its later steps need the first ones. */
async function beginSignUp(tab: Tab, name: PageName) {
  const { page } = tab;
  await enter(tab, { path: pathOf('Registration') });
  await enterLogin(page, 'Imran');
  // The login must have led to the next page before another address is loaded, or that would
  // interrupt it.
  await page.waitForURL((url) => url.pathname === pathOf('PersonalDetail'));
  if (name !== 'PersonalDetail') await page.goto(new URL(pathOf(name), page.url()).href);
}

/** Stops at the first step that fails; the screenshots then show why. */
async function takeSteps({ page, settle }: Tab) {
  for (const token of tokens) {
    // Page names, and options such as `--widths`, have no entry in `steps` and are skipped, as is
    // a step with an empty text.
    const step = token.kind === 'option' && steps[token.name];
    if (!step || !token.value) continue;
    try {
      await step(page, token.value);
      await settle();
    } catch {
      console.error(`Cannot ${token.name} "${token.value}" on ${page.url()}`);
      process.exitCode = 1;
      return;
    }
  }
}

const steps: Record<string, (page: Page, text: string) => Promise<void>> = {
  async press(page, text) {
    const roles = ['button', 'link', 'tab', 'radio', 'checkbox', 'menuitem', 'option'] as const;
    // If several match, the last one belongs to the dialog or form, not to the header.
    const find = (exact: boolean) =>
      roles
        .map((role) => page.getByRole(role, { name: text, exact }))
        .reduce((all, some) => all.or(some), page.getByText(text, { exact }))
        .filter({ visible: true })
        // Excludes closed panels, whose controls stay on the page.
        .and(page.locator(':not([inert] *)'))
        .last();
    await find(false).waitFor();
    // The wait above accepts part of a text, but an exact match wins if one is visible: with "Pay"
    // and "Pay later" on the page, "Pay" presses the first.
    await find(await find(true).isVisible()).click();
  },

  async type(page, entry) {
    // Just the first `=` ends the label. `Note=a=b` splits into three, and the join below types
    // `a=b`.
    const [label = '', ...text] = entry.split('=');
    const input = await field(page, label);
    await input.fill('');
    await input.pressSequentially(text.join('='));
  },

  async open(page, name) {
    if (!isPageName(name)) throw new Error('no such page');
    await page.goto(new URL(pathOf(name), page.url()).href);
  },
};

/** Takes the first screenful, then the rest of a page that scrolls. */
async function takePictures({ page, settle }: Tab, name: string) {
  const paths = [`${name}.png`];
  await page.screenshot({ path: paths[0] });
  const { width = 0, height = 0 } = page.viewportSize() ?? {};
  const { hidden, isScrolled } = await page.evaluate(() => {
    const parts = [...document.querySelectorAll('*')].filter((part) =>
      /auto|scroll/.test(getComputedStyle(part).overflowY),
    );
    return {
      hidden: Math.max(...parts.map((part) => part.scrollHeight - part.clientHeight)),
      isScrolled: parts.some((part) => part.scrollTop > 0),
    };
  });
  // If nothing on the page can scroll, `Math.max` of no values is -Infinity, which ends here as
  // well.
  if (hidden <= 0) return paths;

  const end = height + hidden;
  // With the window taller by the hidden part, the scrolling area can show its whole content, and
  // clips can be cut from it.
  await page.setViewportSize({ width, height: end });
  await settle();
  // A page that was already scrolled didn't show its top in the first picture, so the clips start
  // at 0. Otherwise, with a height of 800 and 1,500 hidden, they cover 680 to 1,880 and 1,760 to
  // 2,300; the next would start past the end.
  const start = isScrolled ? 0 : height - OVERLAP;
  for (let top = start; top < end - OVERLAP; top += TALLEST - OVERLAP) {
    const path = `${name}-${paths.length + 1}.png`;
    const clip = { x: 0, y: top, width, height: Math.min(TALLEST, end - top) };
    await page.screenshot({ path, clip });
    paths.push(path);
  }
  return paths;
}
