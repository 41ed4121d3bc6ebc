import { bytesToHex, type PublicKey } from '#/core/cipherLibraries';
import { fromBase64 } from '#/core/base64';

/** Returns the content of the first DER element, and the data after it. */
function firstElement(der: Uint8Array) {
  let [start, length] = [2, der[1] ?? 0];
  if (length > 127) {
    start += length & 127;
    length = Number(wholeNumber(der.subarray(2, start)));
  }
  return { content: der.subarray(start, start + length), rest: der.subarray(start + length) };
}

const wholeNumber = (bytes: Uint8Array) => BigInt(`0x${bytesToHex(bytes)}`);

/** Reads an RSA key in SubjectPublicKeyInfo format from PEM text. */
export function readPublicKey(pem: string): PublicKey {
  const keyInfo = firstElement(fromBase64(pem.replace(/-----[A-Z ]+-----|\s/g, '')));
  const algorithm = firstElement(keyInfo.content);
  // A bit string starts with the number of its unused bits.
  const bits = firstElement(algorithm.rest).content.subarray(1);
  const modulus = firstElement(firstElement(bits).content);
  const exponent = firstElement(modulus.rest);
  return { n: wholeNumber(modulus.content), e: wholeNumber(exponent.content) };
}
