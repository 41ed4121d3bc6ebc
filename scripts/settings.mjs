/*
 * Gives local runs their settings, kept in `.env.local` so that later runs load the same values.
 * `useLocalSettings` reads that file, or starts from the heading, runs the makers whose names it
 * lacks, writes the result back if anything was added, and then fills `process.env`.
 */
import { generateKeyPairSync, randomBytes, randomInt } from 'node:crypto';
import { existsSync, readFileSync, writeFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';

const settingsFile = fileURLToPath(new URL('../.env.local', import.meta.url));

/**
 * A byte gives two hex digits, so 17 bytes make 34, cut to 17.
 */
const text = (length) => randomBytes(length).toString('hex').slice(0, length);

/**
 * The loader below reads line by line, so a key's line breaks become a backslash and an n, and
 * stay so in `process.env`.
 */
const oneLine = (pem) => `"${pem.trim().replace(/\n/g, '\\n')}"`;

const heading = [
  '# Generated on this machine for the local service. Never use these values with a real service.',
  '# During `npm run dev`, values in this file override the environment.',
  '',
].join('\n');

/** How to generate each setting. The public key comes with the private one. */
const makers = {
  EXPO_PUBLIC_SERVICE_PUBLIC_KEY() {
    const keys = generateKeyPairSync('rsa', {
      modulusLength: 2048,
      publicKeyEncoding: { type: 'spki', format: 'pem' },
      privateKeyEncoding: { type: 'pkcs8', format: 'pem' },
    });
    return [
      oneLine(keys.publicKey),
      '# Only the local service reads this one.',
      `LOCAL_SERVICE_PRIVATE_KEY=${oneLine(keys.privateKey)}`,
    ].join('\n');
  },
  // The upper bound is exclusive: 1 to 25.
  EXPO_PUBLIC_LETTER_ROTATION: () => randomInt(1, 26),
  EXPO_PUBLIC_LOGIN_PASS_PHRASE: () => text(17),
  EXPO_PUBLIC_STORE_KEY: () => text(16),
  EXPO_PUBLIC_STORE_VECTOR: () => text(16),
  EXPO_PUBLIC_PROFILE_TOKEN: () => text(32).toUpperCase(),
};

/** Generates missing settings, and loads all that the environment doesn't have yet. */
export function useLocalSettings() {
  const kept = existsSync(settingsFile) ? readFileSync(settingsFile, 'utf8') : heading;
  const added = Object.entries(makers)
    .filter(([name]) => !kept.includes(`${name}=`))
    .map(([name, make]) => `${name}=${make()}\n`);
  const all = kept + added.join('');
  if (added.length) writeFileSync(settingsFile, all, { mode: 0o600 });
  for (const line of all.split('\n')) {
    const [, name, value] = /^(\w+)="?(.*?)"?$/.exec(line) ?? [];
    // A variable that is already set wins, even if it's empty.
    if (name) process.env[name] ??= value;
  }
}
