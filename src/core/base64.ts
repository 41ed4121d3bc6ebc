/**
 * Converts between bytes and Base64 through one alphabet, where a character's position is its
 * six-bit value. Encoding turns three bytes into four characters; decoding collects bits until
 * they fill a byte.
 */
const alphabet = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789+/';
const valueOf = new Map(Array.from(alphabet, (digit, value) => [digit, value]));

/** Encodes bytes as standard Base64, with padding and without line breaks. */
export function toBase64(bytes: Uint8Array): string {
  let text = '';
  for (let i = 0; i < bytes.length; i += 3) {
    const group = ((bytes[i] ?? 0) << 16) | ((bytes[i + 1] ?? 0) << 8) | (bytes[i + 2] ?? 0);
    text += alphabet.charAt(group >> 18) + alphabet.charAt((group >> 12) & 63);
    text += alphabet.charAt((group >> 6) & 63) + alphabet.charAt(group & 63);
  }
  // A single byte 77 gives "TQAA"; two characters are missing, so the result is "TQ==".
  const missing = (3 - (bytes.length % 3)) % 3;
  return text.slice(0, text.length - missing) + '='.repeat(missing);
}

/** Decodes standard Base64; throws on anything else. */
export function fromBase64(text: string): Uint8Array {
  if (text.length % 4 || !/^[A-Za-z0-9+/]*={0,2}$/.test(text)) throw new Error('Not a Base64 text');
  const digits = text.replace(/=+$/, '');
  const bytes = new Uint8Array(Math.floor((digits.length * 3) / 4));
  let [bits, bitCount, position] = [0, 0, 0];
  for (const digit of digits) {
    // The mask stops old bits from piling up; at most 12 bits are still needed here.
    bits = ((bits << 6) | (valueOf.get(digit) ?? 0)) & 0xffff;
    bitCount += 6;
    if (bitCount < 8) continue;
    bitCount -= 8;
    // For "TQ", bits is 1232 with 4 left over, and 1232 >> 4 is 77. The array keeps only the low
    // eight bits.
    bytes[position++] = bits >> bitCount;
  }
  return bytes;
}
