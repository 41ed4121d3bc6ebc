import { normalizeCharacters } from '#/core/normalizeCharacters';

/**
 * Reads the code from a typed or pasted text. A masked code can't be checked by eye, so every
 * character counts there, and the screen can report a wrong one.
 */
export function readCode(text: string, length: number, isMasked = false): string {
  const plain = normalizeCharacters(text);
  if (isMasked) return plain.replace(/\s/g, '').slice(0, length);
  // A pasted message may also contain an amount, a date or a time, and have the code as "246 810".
  const half = length / 2;
  const find = (code: string) => new RegExp(`(?:^|\\D)(${code})(?!\\d)`).exec(plain)?.[1];
  const code = find(`\\d{${length}}`) ?? find(`\\d{${half}}[ -]\\d{${half}}`);
  return (code ?? plain).replace(/\D/g, '').slice(0, length);
}
