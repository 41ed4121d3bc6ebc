import { plainSigns } from '#/core/plainSigns';

/**
 * The code that a typed or pasted text stands for. What is masked cannot be checked by eye: there
 * every character counts, so that the screen can tell the customer of a wrong one.
 */
export function readCode(text: string, length: number, isMasked = false): string {
  const plain = plainSigns(text);
  if (isMasked) return plain.replace(/\s/g, '').slice(0, length);
  // A whole message may name an amount or a time as well.
  const [code] = plain.match(/\d+/g)?.filter((digits) => digits.length === length) ?? [];
  return code ?? plain.replace(/\D/g, '').slice(0, length);
}
