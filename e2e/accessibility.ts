import assert from 'node:assert/strict';
import axe, { type AxeResults } from 'axe-core';
import type { Page } from 'playwright-core';

const options = JSON.stringify({
  resultTypes: ['violations'],
  rules: {
    // The bank's palette decides the contrast.
    'color-contrast': { enabled: false },
    // The rule joins separate texts, and then doesn't find the result in the accessible name.
    'label-content-name-mismatch': { enabled: false },
  },
});

/** Lists what keeps people from using the current page by screen reader, keyboard or touch. */
export async function findBarriers(page: Page): Promise<string[]> {
  // A dialog that is still opening has no role yet.
  await page.locator('[aria-modal]:not([role])').waitFor({ state: 'detached' });
  await page.evaluate(axe.source);
  const { violations } = await page.evaluate<AxeResults>(`axe.run(${options})`);
  return violations
    .filter(({ impact }) => impact === 'serious' || impact === 'critical')
    .flatMap(({ id, help, nodes }) => nodes.map(({ html }) => `${help} (${id}): ${html}`))
    .concat(await findSmallControls(page))
    .concat(await findMissingTitle(page));
}

/** Checks that the page has exactly one `h1`, its title. It may have none if a dialog is open. */
async function findMissingTitle(page: Page): Promise<string[]> {
  const titles = await page
    .locator('h1')
    .evaluateAll((all) => all.map(({ outerHTML }) => outerHTML));
  const hasTitle =
    titles.length === 1 || (!titles.length && (await page.getByRole('dialog').count()));
  return hasTitle ? [] : [`The page has ${titles.length} titles: ${titles.join(', ')}`];
}

/** Ignores inline links, which are only as high as their line of text. */
const findSmallControls = (page: Page) =>
  page.evaluate(() =>
    [...document.querySelectorAll('a[href], button, input, [role=link], [tabindex="0"]')]
      // Those at both ends of a dialog only trap the focus, and nobody presses them.
      .filter((control) => control.role !== 'presentation')
      .filter((control) => {
        const { width, height } = control.getBoundingClientRect();
        const isInline = getComputedStyle(control).display === 'inline';
        return width > 0 && !isInline && Math.min(width, height) < 23.5;
      })
      .map((control) => `Too small to be pressed: ${control.outerHTML.slice(0, 200)}`),
  );

/** Fails if the current page has accessibility barriers. */
export async function checkAccessibility(page: Page): Promise<void> {
  let barriers = await findBarriers(page);
  // Something that is still opening or closing may count as a barrier for a moment.
  for (let tries = 10; barriers.length && tries; tries--) {
    await page.waitForTimeout(500);
    barriers = await findBarriers(page);
  }
  assert.deepEqual(barriers, [], `not everybody can use ${new URL(page.url()).pathname}`);
}
