import { generateKeyPairSync } from 'node:crypto';

/** Gives the services that start from now on a key pair of their own. */
export function renewKeys() {
  const keys = generateKeyPairSync('rsa', {
    modulusLength: 2048,
    publicKeyEncoding: { type: 'spki', format: 'pem' },
    privateKeyEncoding: { type: 'pkcs8', format: 'pem' },
  });
  process.env.LOCAL_SERVICE_PRIVATE_KEY = keys.privateKey.replace(/\n/g, '\\n');
  return keys;
}
