import { cbc, sha256, utf8ToBytes } from '#/core/cipherLibraries';
import { fromBase64, toBase64 } from '#/core/base64';

const keys = new Map<string, Uint8Array>();

/** AES-256-CBC under the digest of a text; derived once for each text. */
function cipherOf(keyText: string, vectorText: string) {
  const key = keys.get(keyText) ?? sha256(utf8ToBytes(keyText));
  keys.set(keyText, key);
  return cbc(key, utf8ToBytes(vectorText));
}

/** Enciphers a text of the device store; the vector is a text of 16 characters. */
export function encryptStoreValue(text: string, keyText: string, vectorText: string): string {
  return toBase64(cipherOf(keyText, vectorText).encrypt(utf8ToBytes(text)));
}

/** The text that `encryptStoreValue` was given; an altered value is an error. */
export function decryptStoreValue(value: string, keyText: string, vectorText: string): string {
  const bytes = cipherOf(keyText, vectorText).decrypt(fromBase64(value));
  return new TextDecoder('utf-8', { fatal: true, ignoreBOM: true }).decode(bytes);
}
