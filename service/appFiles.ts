import { readFile } from 'node:fs/promises';
import { extname, join, resolve, sep } from 'node:path';
import { promisify } from 'node:util';
import { brotliCompress, constants, gzip } from 'node:zlib';
import type { Reply } from './reply';

const types: Record<string, string> = {
  '.css': 'text/css; charset=utf-8',
  '.html': 'text/html; charset=utf-8',
  '.ico': 'image/x-icon',
  '.gif': 'image/gif',
  '.jpg': 'image/jpeg',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json',
  '.map': 'application/json',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
  '.webp': 'image/webp',
  '.woff2': 'font/woff2',
};
const packable = new Set(['.css', '.html', '.js', '.json', '.map', '.svg', '.ttf']);

/** Allows the app's own origin, and others only if the build's settings name them. */
function contentPolicy(
  {
    EXPO_PUBLIC_SERVICE_URL: service = '',
    EXPO_PUBLIC_COUNTRY_LOOKUP_URL: countryLookup = '',
    GATEWAY_ORIGIN: gateway = '',
  } = process.env,
) {
  const originOf = (address: string) => (address ? new URL(address).origin : '');
  return Object.entries({
    'default-src': ["'self'", gateway],
    'script-src': ["'self'", gateway],
    // react-native-web adds the page's styles while it runs.
    'style-src': ["'self'", "'unsafe-inline'", gateway],
    'img-src': ["'self'", 'data:', 'blob:', gateway],
    'connect-src': ["'self'", originOf(service), originOf(countryLookup), gateway],
    // Forms lead to partners' pages, whose addresses come from the service.
    'form-action': ["'self'", 'https:'],
    'object-src': ["'none'"],
    'base-uri': ["'none'"],
    'frame-ancestors': ["'none'"],
  })
    .map(([name, sources]) => [name, ...sources.filter(Boolean)].join(' '))
    .join('; ');
}

/** Headers that every server of the app should send. */
const safetyHeaders = () => ({
  'Content-Security-Policy': contentPolicy(),
  // Keeps a page that opened the app in a new tab from leading that tab elsewhere later.
  'Cross-Origin-Opener-Policy': 'same-origin-allow-popups',
  'Referrer-Policy': 'strict-origin-when-cross-origin',
  // Browsers only apply this over https:.
  'Strict-Transport-Security': 'max-age=31536000',
  'X-Content-Type-Options': 'nosniff',
});

/** For files that the build hasn't compressed: the best quality would take seconds. */
const quickly = { params: { [constants.BROTLI_PARAM_QUALITY]: 5 } };

const packers = {
  br: (content: Buffer) => promisify(brotliCompress)(content, quickly),
  gzip: promisify(gzip),
};
type Encoding = keyof typeof packers;
/** In order of preference. */
const encodings: Encoding[] = ['br', 'gzip'];

/** The names of built files contain a hash of their content, so the files never change. */
const isBuilt = (path: string) => /^\/(_expo|assets)\//.test(path);

/** Serves the built browser app: its files, and its page for every other path. */
export function appFiles(folder: string) {
  const root = resolve(folder);
  const packed = new Map<string, Promise<Buffer>>();

  /** Returns undefined for a folder, a missing file, and any path that leads out of the root. */
  async function read(path: string) {
    try {
      const file = join(root, decodeURIComponent(path));
      return file.startsWith(root + sep) ? await readFile(file) : undefined;
    } catch {
      return undefined;
    }
  }

  const packNow = async (encoding: Encoding, path: string, content: Buffer) =>
    (encoding === 'br' && (await read(`${path}.br`))) || packers[encoding](content);

  function pack(encoding: Encoding, path: string, content: Buffer) {
    const key = `${encoding} ${path}`;
    const known = packed.get(key) ?? packNow(encoding, path, content);
    if (isBuilt(path)) packed.set(key, known);
    return known;
  }

  return async (path: string, acceptEncoding = ''): Promise<Reply> => {
    const file = await read(path);
    if (!file && isBuilt(path)) return { status: 404, body: 'Not found' };

    const name = file ? path : '/index.html';
    const content = file ?? (await read(name));
    if (!content) return { status: 503, body: 'The app is not built yet: npm run build' };

    const extension = extname(name);
    const headers = {
      ...safetyHeaders(),
      'Content-Type': types[extension] ?? 'application/octet-stream',
      'Cache-Control': isBuilt(name) ? 'public, max-age=31536000, immutable' : 'no-cache',
      Vary: 'Accept-Encoding',
    };
    const encoding = encodings.find((known) => acceptEncoding.split(/[,;\s]+/).includes(known));
    if (!encoding || !packable.has(extension)) return { status: 200, headers, body: content };
    const body = await pack(encoding, name, content);
    return { status: 200, headers: { ...headers, 'Content-Encoding': encoding }, body };
  };
}
