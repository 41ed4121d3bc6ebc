import { generateKeyPairSync, randomBytes, randomInt } from 'node:crypto';
import { existsSync, readFileSync, writeFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';

const settingsFile = fileURLToPath(new URL('../.env.local', import.meta.url));

const text = (length) => randomBytes(length).toString('hex').slice(0, length);

/** Writes settings for this machine, unless there are some, and loads them into the environment. */
export function useLocalSettings() {
  if (!existsSync(settingsFile)) writeFileSync(settingsFile, newSettings(), { mode: 0o600 });
  for (const line of readFileSync(settingsFile, 'utf8').split('\n')) {
    const [, name, value] = /^(\w+)="?(.*?)"?$/.exec(line) ?? [];
    if (name) process.env[name] ??= value;
  }
}

function newSettings() {
  const keys = generateKeyPairSync('rsa', {
    modulusLength: 2048,
    publicKeyEncoding: { type: 'spki', format: 'pem' },
    privateKeyEncoding: { type: 'pkcs8', format: 'pem' },
  });
  const oneLine = (pem) => `"${pem.trim().replace(/\n/g, '\\n')}"`;
  return [
    '# Settings of this machine, made by `npm start` and `npm test`. Not for a real service.',
    '# A value in this file wins over the environment while the bundler reloads the app.',
    `EXPO_PUBLIC_SERVICE_PUBLIC_KEY=${oneLine(keys.publicKey)}`,
    `EXPO_PUBLIC_LETTER_ROTATION=${randomInt(1, 26)}`,
    `EXPO_PUBLIC_LOGIN_PASS_PHRASE=${text(17)}`,
    `EXPO_PUBLIC_STORE_KEY=${text(16)}`,
    `EXPO_PUBLIC_STORE_VECTOR=${text(16)}`,
    '# The local service alone reads this one.',
    `LOCAL_SERVICE_PRIVATE_KEY=${oneLine(keys.privateKey)}`,
    '',
  ].join('\n');
}
