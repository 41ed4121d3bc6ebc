import { readFile } from 'node:fs/promises';
import { extname, join, resolve, sep } from 'node:path';
import { promisify } from 'node:util';
import { brotliCompress, gzip } from 'node:zlib';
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

/** What every server of the app should send: nobody may frame a page, or take a file for another type. */
const safetyHeaders = {
  'Content-Security-Policy': "frame-ancestors 'none'",
  'Referrer-Policy': 'strict-origin-when-cross-origin',
  'X-Content-Type-Options': 'nosniff',
};

const packers = { br: brotliCompress, gzip };
type Encoding = keyof typeof packers;
/** The best first. */
const encodings: Encoding[] = ['br', 'gzip'];

/** Names of built files carry a digest of their content, so they never change. */
const isBuilt = (path: string) => /^\/(_expo|assets)\//.test(path);

/** Serves the built browser app: its files, and its page for every other path. */
export function appFiles(folder: string) {
  const root = resolve(folder);
  const packed = new Map<string, Promise<Buffer>>();

  /** Nothing for a folder, a missing file and any path that leads out of the root. */
  async function read(path: string) {
    try {
      const file = join(root, decodeURIComponent(path));
      return file.startsWith(root + sep) ? await readFile(file) : undefined;
    } catch {
      return undefined;
    }
  }

  function pack(encoding: Encoding, path: string, content: Buffer) {
    const key = `${encoding} ${path}`;
    const known = packed.get(key) ?? promisify(packers[encoding])(content);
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
      ...safetyHeaders,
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
