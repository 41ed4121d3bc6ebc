import {
  createCipheriv,
  createDecipheriv,
  pbkdf2Sync,
  privateDecrypt,
  randomBytes,
  type KeyObject,
} from 'node:crypto';

/** The body of an encrypted request or response. */
export interface Envelope {
  /** Salt and initialisation vector, 32 hex digits each, then the encrypted text in Base64. */
  part1: string;
  /** In a request, its pass phrase under the service's key; in a response, the request's id. */
  part2: string;
}

const payloadKey = (passPhrase: string, salt: Buffer) =>
  pbkdf2Sync(passPhrase, salt, 100, 32, 'sha256');

/** Decrypts a request; throws if it was encrypted for another key. */
export function openEnvelope({ part1, part2 }: Envelope, privateKey: KeyObject) {
  const passPhrase = privateDecrypt(
    { key: privateKey, oaepHash: 'sha256' },
    Buffer.from(part2, 'base64'),
  ).toString();
  const salt = Buffer.from(part1.slice(0, 32), 'hex');
  const vector = Buffer.from(part1.slice(32, 64), 'hex');
  const cipher = createDecipheriv('aes-256-cbc', payloadKey(passPhrase, salt), vector);
  const bytes = Buffer.concat([cipher.update(part1.slice(64), 'base64'), cipher.final()]);
  return { passPhrase, text: bytes.toString() };
}

/** Encrypts a response with the pass phrase of its request. */
export function sealEnvelope(text: string, passPhrase: string, requestId: string): Envelope {
  const [salt, vector] = [randomBytes(16), randomBytes(16)];
  const cipher = createCipheriv('aes-256-cbc', payloadKey(passPhrase, salt), vector);
  const bytes = Buffer.concat([cipher.update(text), cipher.final()]);
  return {
    part1: salt.toString('hex') + vector.toString('hex') + bytes.toString('base64'),
    part2: requestId,
  };
}
