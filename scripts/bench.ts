/*
 * Prints how long the encryption takes and how soon the login is ready compared with an empty
 * page. The public key must be set before the first exchange, and the timings run as soon as the
 * script is loaded.
 */
import { generateKeyPairSync } from 'node:crypto';
import { settings } from '#/core/settings';
import { decrypt, encrypt } from '#/core/transport/envelope';
import { measureStart } from './startTimes';

/** Measures the encryption of a request and its response, and the app's start on a slow phone. */
settings.servicePublicKey = generateKeyPairSync('rsa', {
  modulusLength: 2048,
  publicKeyEncoding: { type: 'spki', format: 'pem' },
  privateKeyEncoding: { type: 'pkcs8', format: 'pem' },
}).publicKey;

const payload = { requestId: 'r1', text: 'x'.repeat(2000) };

function exchange() {
  // A failed decryption throws, so it can't pass for a fast round.
  const envelope = encrypt(payload, 'k3y9x0abc');
  if (!decrypt(envelope?.part1, 'k3y9x0abc')) throw new Error('The envelope cannot be opened');
}

function milliseconds(rounds: number) {
  const start = performance.now();
  for (let round = 0; round < rounds; round++) exchange();
  return ((performance.now() - start) / rounds).toFixed(2);
}

// This must be the first exchange, as one-time work would otherwise be missing from its time.
console.log(`Encrypting and decrypting 2 KB takes ${milliseconds(1)} ms the first time`);
console.log(`and ${milliseconds(200)} ms on average after that.`);

void measureStart().then(({ login, empty }) => {
  // Turns milliseconds into seconds: 2345 becomes "2.3".
  const seconds = (time: number) => (time / 1000).toFixed(1);
  console.log(
    `On a slow phone the login is ready after ${seconds(login)} s, an empty page after ${seconds(empty)} s (ratio ${(login / empty).toFixed(2)}).`,
  );
});
