import { plainSigns } from '#/core/plainSigns';

/**
 * The code that a typed or pasted text stands for. What is masked cannot be checked by eye: there
 * every character counts, so that the screen can tell the customer of a wrong one.
 */
export function readCode(text: string, length: number, isMasked = false): string {
  const plain = plainSigns(text);
  if (isMasked) return plain.replace(/\s/g, '').slice(0, length);
  // A whole message may name an amount, a day or a time as well, and write the code as "246 810".
  const half = length / 2;
  const find = (code: string) => new RegExp(`(?:^|\\D)(${code})(?!\\d)`).exec(plain)?.[1];
  const code = find(`\\d{${length}}`) ?? find(`\\d{${half}}[ -]\\d{${half}}`);
  return (code ?? plain).replace(/\D/g, '').slice(0, length);
}
