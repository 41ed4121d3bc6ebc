import { randomBytes } from './platform/randomBytes';

/** Generates random text in which all characters are equally likely. */
export function randomText(length: number, characters: string): string {
  // Higher bytes would make the first characters likelier than the others.
  const fairBelow = 256 - (256 % characters.length);
  let text = '';
  while (text.length < length) {
    for (const byte of randomBytes(length - text.length)) {
      if (byte < fairBelow) text += characters.charAt(byte % characters.length);
    }
  }
  return text;
}
