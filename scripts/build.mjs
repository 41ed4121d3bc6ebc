// Builds the browser app into dist/, or the phone bundles: node scripts/build.mjs [android ios]
// With --if-changed it builds the browser app only when a source is newer than the build.
import { existsSync, readdirSync, readFileSync, statSync, utimesSync } from 'node:fs';
import { brotliCompressSync } from 'node:zlib';
import { runExpo } from './expo.mjs';

/** What the first page may weigh, in KB of compressed script. */
const limit = 250;

const builtPage = 'dist/index.html';

const platforms = process.argv.slice(2);
if (platforms[0] === '--if-changed') {
  if (hasChanged()) {
    console.log('Building the browser app, as its sources have changed…');
    exportBrowserApp({ isQuiet: true });
  }
} else if (platforms.length) {
  exportApp(platforms, 'dist-phone');
  if (!process.env.EXPO_PUBLIC_SERVICE_URL) {
    console.warn('These bundles reach no service. Set EXPO_PUBLIC_SERVICE_URL to its address.');
  }
} else {
  exportBrowserApp();
  printSizes('dist');
}

function exportBrowserApp(options) {
  const start = new Date();
  exportApp(['web'], 'dist', options);
  // What is changed while the bundler works is newer than the build.
  utimesSync(builtPage, start, start);
}

function hasChanged() {
  if (!existsSync(builtPage)) return true;
  const built = statSync(builtPage).mtimeMs;
  const sources = readdirSync('src', { recursive: true })
    .filter((file) => /\.\w+$/.test(file) && !/\.test\.tsx?$/.test(file))
    .map((file) => `src/${file}`);
  const others = ['index.ts', 'app.config.ts', 'metro.config.js', 'babel.config.js', '.env.local'];
  return [...sources, ...others, 'package-lock.json'].some(
    (file) => existsSync(file) && statSync(file).ctimeMs > built,
  );
}

function exportApp(targets, folder, options) {
  const platforms = targets.flatMap((target) => ['--platform', target]);
  runExpo(['export', ...platforms, '--output-dir', folder], options);
}

function printSizes(folder) {
  const weigh = (file) => brotliCompressSync(readFileSync(`${folder}/${file}`)).length / 1024;
  const page = readFileSync(`${folder}/index.html`, 'utf8');
  const firstPage = [...page.matchAll(/<script[^>]+src="\/([^"]+)"/g)].map(([, file]) => file);
  const all = readdirSync(folder, { recursive: true }).filter((file) => file.endsWith('.js'));
  const sum = (files) => Math.round(files.reduce((total, file) => total + weigh(file), 0));

  const first = sum(firstPage);
  console.log(
    `Script, compressed as servers send it (Brotli): first page ${first} KB (limit ${limit} KB), all ${sum(all)} KB`,
  );
  if (first > limit) {
    console.error('The first page has become too heavy.');
    process.exit(1);
  }
}
