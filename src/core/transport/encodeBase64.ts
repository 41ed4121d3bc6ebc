import { toBase64 } from '#/core/base64';
import { settings } from '#/core/settings';

/**
 * The form in which identifying values travel to the service: Base64 in lines of 76 characters, its
 * letters rotated. The service reads one byte for each character, so only the low one is kept. A value
 * that the service itself has given as a number is sent as its digits.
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
