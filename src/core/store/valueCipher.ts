import { cbc, sha256, utf8ToBytes } from '#/core/cipherLibraries';
import { fromBase64, toBase64 } from '#/core/base64';

const keys = new Map<string, Uint8Array>();

/** AES-256-CBC. The key is the SHA-256 digest of `keyText`, computed only once. */
function cipherOf(keyText: string, vectorText: string) {
  const key = keys.get(keyText) ?? sha256(utf8ToBytes(keyText));
  keys.set(keyText, key);
  return cbc(key, utf8ToBytes(vectorText));
}

/** Encrypts a value for the device store; `vectorText` has 16 ASCII characters. */
export function encryptStoreValue(text: string, keyText: string, vectorText: string): string {
  return toBase64(cipherOf(keyText, vectorText).encrypt(utf8ToBytes(text)));
}

/** Reverses `encryptStoreValue`. Throws on most altered values, but there is no authentication. */
export function decryptStoreValue(value: string, keyText: string, vectorText: string): string {
  const bytes = cipherOf(keyText, vectorText).decrypt(fromBase64(value));
  return new TextDecoder('utf-8', { fatal: true, ignoreBOM: true }).decode(bytes);
}
