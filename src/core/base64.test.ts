/*
 * Takes Node's Buffer as the reference in both directions. The lengths cover each remainder of a
 * division by three, and 256 includes every byte value.
 */
import { fromBase64, toBase64 } from './base64';

test('encodes and decodes every byte and length as Node.js does', () => {
  const all = Uint8Array.from({ length: 256 }, (_, i) => i);
  for (const length of [0, 1, 2, 3, 4, 5, 254, 255, 256]) {
    const bytes = all.slice(0, length);
    const text = Buffer.from(bytes).toString('base64');
    expect(toBase64(bytes)).toBe(text);
    expect(fromBase64(text)).toEqual(bytes);
  }
});

test.each(['abc', 'ab=c', 'a===', 'ab-_', 'YWJj\n'])('fromBase64(%j) throws', (text) => {
  expect(() => fromBase64(text)).toThrow();
});
