// Builds the browser app into dist/, or the phone bundles: node scripts/build.mjs [android ios]
// With --if-changed, it builds the browser app only if a source is newer than the build; with
// --hold-limit, it fails if the first page has become too heavy.
import {
  existsSync,
  readdirSync,
  readFileSync,
  statSync,
  utimesSync,
  writeFileSync,
} from 'node:fs';
import { basename } from 'node:path';
import { parseArgs } from 'node:util';
import { runExpo } from './expo.mjs';
import { packScripts, scriptsIn } from './pack.mjs';

/**
 * The most that the first page's compressed scripts may weigh, in KB (1,000 bytes). Expo's
 * experimental tree shaking would save only another 3 KB.
 */
const limit = 200;
/** The scripts of the pages that customers open first after signing in, in order. */
const firstScripts = ['sendmoney', 'payment'];

const builtPage = 'dist/index.html';

const { values: options, positionals: platforms } = parseArgs({
  allowPositionals: true,
  options: { 'if-changed': { type: 'boolean' }, 'hold-limit': { type: 'boolean' } },
});
if (options['if-changed']) {
  if (hasChanged()) {
    console.log('Building the browser app…');
    await exportBrowserApp({ isQuiet: true });
  }
} else if (platforms.length) {
  exportApp(platforms, 'dist-phone');
  if (!process.env.EXPO_PUBLIC_SERVICE_URL) {
    console.warn(
      'These bundles cannot reach the service: set EXPO_PUBLIC_SERVICE_URL to its address.',
    );
  }
} else {
  await exportBrowserApp();
  printSizes('dist');
}

async function exportBrowserApp(options) {
  const start = new Date();
  exportApp(['web'], 'dist', options);
  lightenFirstPage();
  hastenFirstScript();
  await packScripts('dist');
  // A source that changes during the build is then newer than it.
  utimesSync(builtPage, start, start);
}

/**
 * Shows until the script has loaded and renders over it. If the script fails, it can't say so:
 * after a while, CSS alone shows a link to load the page again.
 */
function firstSight() {
  const logo = readFileSync('assets/pictures/europeLogo.svg', 'utf8').trim();
  return `<style>
      body { margin: 0; }
      .first-sight { display: grid; gap: 32px; justify-items: center; margin: auto; }
      .first-sight svg { width: 210px; height: auto; }
      .first-sight i {
        width: 32px; height: 32px; border: 4px solid #e4e6e8; border-top-color: #e77817;
        border-radius: 50%; animation: turn 1s linear infinite;
      }
      @keyframes turn { to { transform: rotate(1turn); } }
      .first-sight + p {
        visibility: hidden; position: fixed; inset: auto 0 0; margin: 0 0 12vh; padding: 0 24px;
        text-align: center; font: 16px/1.5 sans-serif; color: #4a4a4a; animation: show 0s 15s forwards;
      }
      .first-sight + p a { color: #182340; }
      @keyframes show { to { visibility: visible; } }
      @media (prefers-reduced-motion: reduce) { .first-sight i { animation: none; } }
    </style>
    <div class="first-sight" role="progressbar" aria-label="Loading">
      ${logo}<i></i>
    </div>
    <p>This is taking longer than usual. Please check your internet connection and <a href="">reload the page</a>.</p>`;
}

/**
 * Expo makes the first page load the script that the later pages share. This puts links in its
 * place, so that the app can fetch that script and `firstScripts` once the first page shows.
 */
function lightenFirstPage() {
  const page = readFileSync(builtPage, 'utf8');
  const link = (file, mark = '') => `<link rel="later" as="script" href="${file}"${mark}>`;
  const later = firstScripts.map((name) => `/${scriptOf(name)}`);
  const lighter = page
    .replace(/<script src="([^"]*__common-[^"]*)" defer><\/script>/, (_, file) =>
      [link(file, ' data-shared-script'), ...later.map((file) => link(file))].join(''),
    )
    .replace('<div id="root"></div>', () => `<div id="root">${firstSight()}</div>`);
  writeFileSync(builtPage, lighter);
}

/** Makes Chromium compile the whole first script while it downloads, not function by function. */
function hastenFirstScript() {
  const script = `dist/${scriptOf('index')}`;
  writeFileSync(script, `//# allFunctionsCalledOnLoad\n${readFileSync(script, 'utf8')}`);
}

function scriptOf(name) {
  return scriptsIn('dist').find((file) => nameOf(file) === name);
}

function hasChanged() {
  if (!existsSync(builtPage)) return true;
  const built = statSync(builtPage).mtimeMs;
  const sources = readdirSync('src', { recursive: true })
    .filter((file) => /\.\w+$/.test(file) && !/\.test\.tsx?$/.test(file))
    .map((file) => `src/${file}`);
  const others = ['index.ts', 'app.config.ts', 'metro.config.js', 'babel.config.js', '.env.local'];
  const builders = ['build.mjs', 'pack.mjs', 'withoutUnused.cjs'].map((name) => `scripts/${name}`);
  return [...sources, ...others, ...builders, 'package-lock.json'].some(
    (file) => existsSync(file) && statSync(file).ctimeMs > built,
  );
}

function exportApp(targets, folder, options) {
  const platforms = targets.flatMap((target) => ['--platform', target]);
  runExpo(['export', ...platforms, '--output-dir', folder], options);
}

function nameOf(file) {
  return basename(file).replace(/-[0-9a-f]{32}\.js$/, '');
}

function printSizes(folder) {
  const weigh = (file) => statSync(`${folder}/${file}.br`).size / 1000;
  const page = readFileSync(`${folder}/index.html`, 'utf8');
  const isFirst = (file) => page.includes(`<script src="/${file}"`);
  const files = scriptsIn(folder)
    .map((file) => ({ file, name: nameOf(file), size: weigh(file), isFirst: isFirst(file) }))
    .sort((one, other) => other.isFirst - one.isFirst || other.size - one.size);

  console.log('Scripts, in KB after compression (Brotli):');
  for (const { name, size, isFirst } of files) {
    console.log(`${size.toFixed(1).padStart(7)}  ${name}${isFirst ? ' (first page)' : ''}`);
  }
  const sum = (isMeant) => files.reduce((sum, file) => sum + (isMeant(file) ? file.size : 0), 0);
  const first = sum(({ isFirst }) => isFirst);
  const second = sum(({ name }) => name === '__common' || name === firstScripts[0]);
  console.log(
    `First page: ${first.toFixed(1)} KB. First page after the sign-in: ${second.toFixed(1)} KB more.`,
  );
  if (first > limit) {
    console.error(`The first page is too heavy: its limit is ${limit} KB.`);
    if (options['hold-limit']) process.exitCode = 1;
  }
}
