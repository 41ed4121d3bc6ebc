import { fromBase64, toBase64 } from './base64';

test('Base64 agrees with that of Node.js for every length and byte', () => {
  const all = Uint8Array.from({ length: 256 }, (_, i) => i);
  for (const length of [0, 1, 2, 3, 4, 5, 254, 255, 256]) {
    const bytes = all.slice(0, length);
    const text = Buffer.from(bytes).toString('base64');
    expect(toBase64(bytes)).toBe(text);
    expect(fromBase64(text)).toEqual(bytes);
  }
});

test.each(['abc', 'ab=c', 'a===', 'ab-_', 'YWJj\n'])('%j is no Base64 text', (text) => {
  expect(() => fromBase64(text)).toThrow();
});
