import { readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { promisify } from 'node:util';
import { brotliCompress } from 'node:zlib';

export const scriptsIn = (folder) =>
  readdirSync(folder, { recursive: true }).filter((file) => file.endsWith('.js'));

/** Compresses each script in advance, as the best quality takes too long to do on request. */
export async function packScripts(folder) {
  await Promise.all(
    scriptsIn(folder).map(async (file) => {
      const packed = await promisify(brotliCompress)(readFileSync(`${folder}/${file}`));
      writeFileSync(`${folder}/${file}.br`, packed);
    }),
  );
}
