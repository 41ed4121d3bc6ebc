/*
 * Compares `encodeBase64` with fixed results, checks its line breaks, and reverses it with an
 * independent decoder.
 */
import { encodeBase64 } from './encodeBase64';

/** Undoes the line breaks and the rotation as the service does; tests rotate by 13 places. */
function decode(text: string) {
  const base64 = text.replace(/[A-Za-z]/g, (letter) => {
    // Rotating by 13 twice gives the same letter again. "N" is 78, and 91 is beyond "Z", so it
    // wraps to 65, "A".
    const code = letter.charCodeAt(0) + 13;
    return String.fromCharCode(code > (letter < 'a' ? 90 : 122) ? code - 26 : code);
  });
  // `Buffer` skips the line feeds, and latin1 turns each byte into one character.
  return Buffer.from(base64, 'base64').toString('latin1');
}

// "€" is U+20AC, so just the byte AC is encoded.
test.each([
  ['a', 'LD=='],
  ['abc', 'LJWw'],
  ['€', 'eN=='],
  [42, 'AQV='],
  ['', ''],
  [undefined, ''],
  [null, ''],
])('encodeBase64(%j) returns %j', (text, encoded) => {
  expect(encodeBase64(text)).toBe(encoded);
});

test('every full line has 76 characters and ends with a line feed, even the last', () => {
  expect(encodeBase64('x'.repeat(57))).toMatch(/^.{76}\n$/);
  expect(encodeBase64('x'.repeat(58))).toMatch(/^.{76}\n.{2}==$/);
  expect(encodeBase64('x'.repeat(114))).toMatch(/^.{76}\n.{76}\n$/);
});

test('only the low byte of each character is encoded', () => {
  const text = 'NAME+1@Example.com/ÿ 0123456789 €😀';
  // Without the `u` flag, the pattern sees the emoji as two units, D83D and DE00, which leave the
  // bytes 3D and 00.
  const lowBytes = text.replace(/[\u0100-\uffff]/g, (c) =>
    String.fromCharCode(c.charCodeAt(0) % 256),
  );
  expect(decode(encodeBase64(text))).toBe(lowBytes);
});
