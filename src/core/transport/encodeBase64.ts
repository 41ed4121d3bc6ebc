import { toBase64 } from '#/core/base64';
import { settings } from '#/core/settings';

/**
 * The form in which identifying values travel to the service: Base64 in lines of 76 characters, its
 * letters rotated. The service reads one byte for each character, so only the low one is kept.
 */
export function encodeBase64(text?: string | null): string {
  const bytes = Uint8Array.from({ length: text?.length ?? 0 }, (_, i) => text?.charCodeAt(i) ?? 0);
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
