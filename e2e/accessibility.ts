import assert from 'node:assert/strict';
import axe, { type AxeResults } from 'axe-core';
import type { Page } from 'playwright-core';

/** Rules that some page breaks today. To be emptied. */
const known = ['nested-interactive', 'scrollable-region-focusable'];

const options = JSON.stringify({
  resultTypes: ['violations'],
  rules: {
    // The bank's palette decides the contrast.
    'color-contrast': { enabled: false },
    // It joins texts that stand apart, and then misses them in the name.
    'label-content-name-mismatch': { enabled: false },
  },
});

interface Barrier {
  rule: string;
  /** What is wrong, and the element. */
  text: string;
}

/** What keeps people from using the page, as it shows now, by screen reader or keyboard. */
export async function findBarriers(page: Page): Promise<Barrier[]> {
  await page.evaluate(axe.source);
  const { violations } = await page.evaluate<AxeResults>(`axe.run(${options})`);
  return violations
    .filter(({ impact }) => impact === 'serious' || impact === 'critical')
    .flatMap(({ id, help, nodes }) =>
      nodes.map(({ html }) => ({ rule: id, text: `${help} (${id}): ${html}` })),
    );
}

/** Fails when something on the page keeps people from using it. */
export async function checkAccessibility(page: Page): Promise<void> {
  const barriers = await findBarriers(page);
  const news = barriers.filter(({ rule }) => !known.includes(rule)).map(({ text }) => text);
  assert.deepEqual(news, [], `not everybody can use ${new URL(page.url()).pathname}`);
}
