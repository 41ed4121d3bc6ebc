import { toBase64 } from '#/core/base64';
import { settings } from '#/core/settings';

/**
 * Encodes identifying values for the service: Base64 in lines of 76 characters, with rotated
 * letters. The service reads one byte per character, so only the low byte is kept. A value that the
 * service itself sent as a number is encoded as its digits.
 */
export function encodeBase64(value?: string | number | null): string {
  const text = String(value ?? '');
  const bytes = Uint8Array.from({ length: text.length }, (_, i) => text.charCodeAt(i));
  return toBase64(bytes)
    .replace(/.{76}/g, '$&\n')
    .replace(/[A-Za-z]/g, rotate);
}

function rotate(letter: string) {
  const first = letter < 'a' ? 65 : 97;
  return String.fromCharCode(
    ((letter.charCodeAt(0) - first + settings.letterRotation) % 26) + first,
  );
}
