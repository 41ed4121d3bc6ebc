// Takes the browser journeys whose file name or title contains a text, or all of them:
// node scripts/journey.mjs [--late] [text]
import { spawnSync } from 'node:child_process';
import { readdirSync, readFileSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import { parseArgs } from 'node:util';
import { getBrowser } from './browser.mjs';
import { useLocalSettings } from './settings.mjs';

useLocalSettings();
process.env.BROWSER_PATH = getBrowser();

const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: { late: { type: 'boolean' } },
});
if (values.late) process.env.JOURNEYS_ARE_LATE = 'yes';
const text = positionals.join(' ').toLowerCase();
const files = readdirSync('e2e').filter((file) => file.endsWith('.test.ts'));
const named = files.filter((file) => file.toLowerCase().includes(text));
const titled = files.filter((file) => !named.includes(file) && hasTitle(file));
if (!named.length && !titled.length) {
  console.error(
    `No journey has "${text}" in its title or file name. The files: ${files.join(', ')}`,
  );
  process.exit(1);
}

const pattern = text.replace(/[^\w\s]/g, '\\$&');
const runs = [run(named), run(titled, `--test-name-pattern=/${pattern}/i`)];
process.exitCode = runs.every((hasPassed) => hasPassed) ? 0 : 1;

function hasTitle(file) {
  const tests = readFileSync(`e2e/${file}`, 'utf8').match(/^test\(.*/gm) ?? [];
  return tests.some((line) => line.toLowerCase().includes(text));
}

function run(chosen, ...options) {
  if (!chosen.length) return true;
  const half = Math.max(1, Math.floor(availableParallelism() / 2));
  // For all journeys of a file together, which take long on a small machine.
  const timeout = 30 * 60 * 1000;
  const { status } = spawnSync(
    process.execPath,
    [
      ...['--import', 'tsx', '--test', '--test-reporter=spec', `--test-timeout=${timeout}`],
      ...[`--test-concurrency=${half}`, ...options, ...chosen.map((file) => `e2e/${file}`)],
    ],
    { stdio: 'inherit' },
  );
  return status === 0;
}
