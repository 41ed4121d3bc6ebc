import { plainDigits } from '#/core/plainDigits';

/**
 * The code that a typed or pasted text stands for. What is masked cannot be checked by eye: there
 * every character counts, so that the screen can tell the customer of a wrong one.
 */
export function readCode(text: string, length: number, isMasked = false): string {
  return plainDigits(text)
    .replace(isMasked ? /\s/g : /\D/g, '')
    .slice(0, length);
}
