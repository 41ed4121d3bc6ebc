import { fromBase64, toBase64 } from '#/core/base64';
import {
  bytesToHex,
  cbc,
  hexToBytes,
  mgf1,
  OAEP,
  pbkdf2,
  type PublicKey,
  sha256,
  utf8ToBytes,
} from '#/core/cipherLibraries';
import { randomBytes } from '#/core/platform/randomBytes';
import { settings } from '#/core/settings';
import { readPublicKey } from './rsaPublicKey';

/** The body of an encrypted request or response. */
export interface WireEnvelope {
  /** Salt and vector in hexadecimal, 32 characters each, then the encrypted payload in Base64. */
  part1: string;
  /** Request: its pass phrase, encrypted for the service. Response: the id of its request. */
  part2: string;
}

const oaep = OAEP(sha256, mgf1(sha256));

const keys = new Map<string, PublicKey>();

/** The service's public key, parsed only once. */
function serviceKey() {
  const pem = settings.servicePublicKey;
  const key = keys.get(pem) ?? readPublicKey(pem);
  keys.set(pem, key);
  return key;
}

function payloadCipher(passPhrase: string, salt: Uint8Array, vector: Uint8Array) {
  return cbc(pbkdf2(sha256, utf8ToBytes(passPhrase), salt, { c: 100, dkLen: 32 }), vector);
}

/** Encrypts a payload, or a string as it is; returns undefined if that fails. */
export function encrypt(
  payload: object | string | undefined,
  passPhrase: string,
): WireEnvelope | undefined {
  try {
    const text = typeof payload === 'string' ? payload : JSON.stringify(payload);
    const [salt, vector] = [randomBytes(16), randomBytes(16)];
    const ciphertext = payloadCipher(passPhrase, salt, vector).encrypt(utf8ToBytes(text));
    return {
      part1: bytesToHex(salt) + bytesToHex(vector) + toBase64(ciphertext),
      part2: toBase64(oaep.encrypt(serviceKey(), utf8ToBytes(passPhrase))),
    };
  } catch {
    return undefined;
  }
}

/** Decrypts the value in a response's `part1`: null for an empty text, undefined if that fails. */
export function decrypt<Value>(
  part1: string | undefined,
  passPhrase: string,
): Value | null | undefined {
  try {
    if (!part1) return undefined;
    const [salt, vector] = [hexToBytes(part1.slice(0, 32)), hexToBytes(part1.slice(32, 64))];
    const bytes = payloadCipher(passPhrase, salt, vector).decrypt(fromBase64(part1.slice(64)));
    const text = new TextDecoder('utf-8', { fatal: true }).decode(bytes);
    return text ? JSON.parse(text) : null;
  } catch {
    return undefined;
  }
}
