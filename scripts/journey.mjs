// Runs the browser journeys whose file name or title contains a text, or all of them:
// node scripts/journey.mjs [--late] [text]
import { readdirSync, readFileSync, statSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import { resolve } from 'node:path';
import { pipeline } from 'node:stream/promises';
import { run } from 'node:test';
import { spec } from 'node:test/reporters';
import { parseArgs } from 'node:util';
import { findLeftOut, getBrowser } from './browser.mjs';
import { useLocalSettings } from './settings.mjs';

useLocalSettings();
process.env.BROWSER_PATH = getBrowser();
// Each file runs in its own process, which has to load TypeScript.
process.env.NODE_OPTIONS = `${process.env.NODE_OPTIONS ?? ''} --import tsx`;

const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: { late: { type: 'boolean' } },
});
if (values.late) process.env.JOURNEYS_ARE_LATE = 'yes';
const text = positionals.join(' ').toLowerCase();
// The longest first: if one started last, everything would have to wait for it.
const lengthOf = (file) => statSync(`e2e/${file}`).size;
const files = readdirSync('e2e')
  .filter((file) => file.endsWith('.test.ts'))
  .sort((one, other) => lengthOf(other) - lengthOf(one));
const named = files.filter((file) => file.toLowerCase().includes(text));
const titled = files.filter((file) => !named.includes(file) && hasTitle(file));
if (!named.length && !titled.length) {
  console.error(`No journey has "${text}" in its file name or title. Files: ${files.join(', ')}`);
  process.exit(1);
}

// Determined once here, as otherwise each file's process would have to do it.
process.env.BROWSER_LEAVES_OUT = await findLeftOut();

await take(named);
await take(titled, new RegExp(text.replace(/[^\w\s]/g, '\\$&'), 'i'));

function hasTitle(file) {
  const tests = readFileSync(`e2e/${file}`, 'utf8').match(/^test\(.*/gm) ?? [];
  return tests.some((line) => line.toLowerCase().includes(text));
}

async function take(chosen, testNamePatterns) {
  if (!chosen.length) return;
  const results = run({
    files: chosen.map((file) => resolve('e2e', file)),
    testNamePatterns,
    concurrency: availableParallelism(),
    // Milliseconds for all journeys of a file together, which take long on a small machine.
    timeout: 30 * 60 * 1000,
  });
  results.on('test:fail', () => (process.exitCode = 1));
  await pipeline(results.compose(new spec()), process.stdout, { end: false });
}
