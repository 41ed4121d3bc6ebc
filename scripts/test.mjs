// Runs all checks: types and style, unit and screen tests, browser journeys. The three run in
// parallel, and each prints its output when it's done.
import { spawn } from 'node:child_process';
import { availableParallelism } from 'node:os';

/**
 * Jest leaves half of the processors to the other lanes. On a single one, half rounds down to 0,
 * hence the minimum.
 */
const half = Math.max(1, Math.floor(availableParallelism() / 2));

/**
 * The commands of a lane run in order and stop at the first failure, so no journey starts after a
 * failed build.
 */
const lanes = {
  'types and style': ['tsc --noEmit', 'eslint .', 'prettier --check --log-level warn .'],
  'unit and screen tests': [`jest --maxWorkers=${half}`],
  'browser journeys': ['node scripts/build.mjs --hold-limit', 'node scripts/journey.mjs'],
};

const results = await Promise.all(
  Object.entries(lanes).map(async ([name, commands]) => {
    const start = Date.now();
    let output = '';
    for (const command of commands) {
      const { code, text } = await run(command);
      output += text;
      if (code === 0) continue;
      console.log(`\n=== ${name}: FAILED at \`${command}\`\n${output}`);
      // Returning instead of throwing lets `Promise.all` wait for the other lanes, which still
      // report.
      return false;
    }
    console.log(`\n=== ${name}: passed in ${Math.round((Date.now() - start) / 1000)} s\n${output}`);
    return true;
  }),
);

const failed = results.filter((hasPassed) => !hasPassed).length;
console.log(`checks: ${results.length - failed} passed, ${failed} failed`);
process.exitCode = failed ? 1 : 0;

function run(command) {
  return new Promise((resolve) => {
    const child = spawn(command, {
      shell: true,
      env: {
        ...process.env,
        PATH: `node_modules/.bin:${process.env.PATH}`,
        TESTS_ARE_PATIENT: 'yes',
      },
    });
    let text = '';
    child.stdout.on('data', (chunk) => (text += chunk));
    child.stderr.on('data', (chunk) => (text += chunk));
    // `close` comes once both streams have ended, so `text` is complete. A command killed by a
    // signal has the code null, which counts as failed.
    child.on('close', (code) => resolve({ code, text }));
  });
}
