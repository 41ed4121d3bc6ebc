/*
 * Checks both directions of the encryption against a fixed ciphertext. A counter replaces the
 * random bytes, which makes `part1` repeatable, and a key pair made here plays the service, so
 * that `part2` can be opened with the private key.
 */
import { constants, generateKeyPairSync, privateDecrypt } from 'node:crypto';
import { randomBytes } from '#/core/platform/randomBytes';
import { settings } from '#/core/settings';
import { decrypt, encrypt } from './envelope';

jest.mock('#/core/platform/randomBytes');

const service = generateKeyPairSync('rsa', { modulusLength: 2048 });
settings.servicePublicKey = service.publicKey.export({ type: 'spki', format: 'pem' }).toString();

/**
 * The counter gives salt 00 to 0f and vector 10 to 1f. The JSON has 28 bytes, as "€" takes three,
 * and is padded to two blocks of 16.
 */
const part1 =
  '000102030405060708090a0b0c0d0e0f101112131415161718191a1b1c1d1e1f' +
  'JhY5aKPPqCaIrebF1bA5T7YbCmq6uBRkufKA3U7g6fc=';

beforeEach(() => {
  // Restarts for each test, as the fixed ciphertext holds only for a count from zero.
  let next = 0;
  jest
    .mocked(randomBytes)
    .mockImplementation((length = 0) => Uint8Array.from({ length }, () => next++));
});

test('the service can decrypt a request with its private key', () => {
  const envelope = encrypt({ a: '€', requestId: 'r1' }, 'k3y9x0abc');
  expect(envelope?.part1).toBe(part1);
  // A 2048-bit key gives 256 bytes, which are 342 Base64 characters and two padding signs.
  expect(envelope?.part2).toMatch(/^[A-Za-z0-9+/]{342}==$/);
  const passPhrase = privateDecrypt(
    { key: service.privateKey, oaepHash: 'sha256', padding: constants.RSA_PKCS1_OAEP_PADDING },
    Buffer.from(envelope?.part2 ?? '', 'base64'),
  );
  expect(passPhrase.toString()).toBe('k3y9x0abc');
});

test('a string is encrypted unchanged, and an empty one is decrypted as null', () => {
  expect(encrypt('{"a":"€","requestId":"r1"}', 'k3y9x0abc')?.part1).toBe(part1);
  expect(decrypt(encrypt('', 'phrase')?.part1, 'phrase')).toBeNull();
});

test('a response can be decrypted only if it is intact and the pass phrase is right', () => {
  expect(decrypt(part1, 'k3y9x0abc')).toEqual({ a: '€', requestId: 'r1' });
  expect(decrypt(part1, 'k3y9x0abd')).toBeUndefined();
  expect(decrypt(part1, '')).toBeUndefined();
  expect(decrypt(encrypt('no JSON', 'phrase')?.part1, 'phrase')).toBeUndefined();
  // Cutting four characters leaves 30 bytes, no whole number of blocks. "Jg" changes one bit of
  // the ciphertext, and the extra "0" shifts salt, vector and payload by one character.
  for (const damaged of [
    undefined,
    '',
    'x',
    part1.slice(0, -4),
    part1.replace('Jh', 'Jg'),
    `0${part1}`,
  ]) {
    expect(decrypt(damaged, 'k3y9x0abc')).toBeUndefined();
  }
});

test('encrypt returns undefined if the payload has no JSON form or the key is unreadable', () => {
  const cyclic: { self?: object } = {};
  cyclic.self = cyclic;
  expect(encrypt(cyclic, 'phrase')).toBeUndefined();
  expect(encrypt(undefined, 'phrase')).toBeUndefined();
  const key = settings.servicePublicKey;
  settings.servicePublicKey = 'no key';
  // Parsed keys are cached by their text, so the new text is parsed afresh and fails.
  expect(encrypt({}, 'phrase')).toBeUndefined();
  settings.servicePublicKey = key;
});
