import { generateKeyPairSync } from 'node:crypto';

/** Creates the key pair of the services that start from now on, and returns it. */
export function renewKeys() {
  const keys = generateKeyPairSync('rsa', {
    modulusLength: 2048,
    publicKeyEncoding: { type: 'spki', format: 'pem' },
    privateKeyEncoding: { type: 'pkcs8', format: 'pem' },
  });
  process.env.LOCAL_SERVICE_PRIVATE_KEY = keys.privateKey.replace(/\n/g, '\\n');
  return keys;
}
