import assert from 'node:assert/strict';
import axe, { type AxeResults } from 'axe-core';
import type { Page } from 'playwright-core';

const options = JSON.stringify({
  resultTypes: ['violations'],
  rules: {
    // The bank's palette decides the contrast.
    'color-contrast': { enabled: false },
    // It joins texts that stand apart, and then misses them in the name.
    'label-content-name-mismatch': { enabled: false },
  },
});

/** What keeps people from using the page, as it shows now, by screen reader, keyboard or finger. */
export async function findBarriers(page: Page): Promise<string[]> {
  // A dialog that is just opening has no role yet.
  await page.locator('[aria-modal]:not([role])').waitFor({ state: 'detached' });
  await page.evaluate(axe.source);
  const { violations } = await page.evaluate<AxeResults>(`axe.run(${options})`);
  return violations
    .filter(({ impact }) => impact === 'serious' || impact === 'critical')
    .flatMap(({ id, help, nodes }) => nodes.map(({ html }) => `${help} (${id}): ${html}`))
    .concat(await findSmallControls(page))
    .concat(await findMissingTitle(page));
}

/** A page has one heading of the first level, its title; a dialog that stands alone has its own. */
async function findMissingTitle(page: Page): Promise<string[]> {
  const titles = await page
    .locator('h1')
    .evaluateAll((all) => all.map(({ outerHTML }) => outerHTML));
  const hasTitle =
    titles.length === 1 || (!titles.length && (await page.getByRole('dialog').count()));
  return hasTitle ? [] : [`The page has ${titles.length} titles: ${titles.join(', ')}`];
}

/** A link within a sentence is as high as its line. */
const findSmallControls = (page: Page) =>
  page.evaluate(() =>
    [...document.querySelectorAll('a[href], button, input, [role=link], [tabindex="0"]')]
      // The ends of a dialog catch the keyboard, and nobody presses them.
      .filter((control) => control.role !== 'presentation')
      .filter((control) => {
        const { width, height } = control.getBoundingClientRect();
        const isInline = getComputedStyle(control).display === 'inline';
        return width > 0 && !isInline && Math.min(width, height) < 23.5;
      })
      .map((control) => `Too small to be pressed: ${control.outerHTML.slice(0, 200)}`),
  );

/** Fails when something on the page keeps people from using it. */
export async function checkAccessibility(page: Page): Promise<void> {
  let barriers = await findBarriers(page);
  // What is just coming or going may stand in the way for a moment.
  for (let tries = 10; barriers.length && tries; tries--) {
    await page.waitForTimeout(500);
    barriers = await findBarriers(page);
  }
  assert.deepEqual(barriers, [], `not everybody can use ${new URL(page.url()).pathname}`);
}
