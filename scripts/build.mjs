// Builds the browser app into dist/, or the phone bundles: node scripts/build.mjs [android ios]
import { spawnSync } from 'node:child_process';
import { readdirSync, readFileSync } from 'node:fs';
import { brotliCompressSync } from 'node:zlib';
import { useLocalSettings } from './settings.mjs';

/** What the first page may weigh, in KB of compressed script. */
const limit = 250;

const platforms = process.argv.slice(2);
if (platforms.length) {
  exportApp(platforms, 'dist-phone');
  if (!process.env.EXPO_PUBLIC_SERVICE_URL) {
    console.warn('These bundles reach no service. Set EXPO_PUBLIC_SERVICE_URL to its address.');
  }
} else {
  exportApp(['web'], 'dist');
  printSizes('dist');
}

function exportApp(targets, folder) {
  useLocalSettings();
  const { status } = spawnSync(
    process.execPath,
    [
      'node_modules/expo/bin/cli',
      'export',
      ...targets.flatMap((target) => ['--platform', target]),
      ...['--output-dir', folder],
    ],
    {
      stdio: 'inherit',
      env: { ...process.env, CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' },
    },
  );
  if (status !== 0) process.exit(1);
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
