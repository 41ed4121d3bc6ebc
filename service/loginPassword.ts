import { createDecipheriv, pbkdf2Sync } from 'node:crypto';
import type { Payload } from './payload';
import { setting } from './setting';

/**
 * Decrypts the password of a login form: the random text, followed by that text and the password in
 * encrypted form. Returns undefined if another random text or pass phrase was used.
 */
export function openPassword(form: Payload, randomText: string): string | undefined {
  const sealed = form.text('password');
  if (!sealed.startsWith(randomText)) return undefined;
  const salt = Buffer.from(form.text('saltdId'), 'hex');
  const vector = Buffer.from(form.text('ivId'), 'hex');
  const key = pbkdf2Sync(setting('EXPO_PUBLIC_LOGIN_PASS_PHRASE'), salt, 100, 16, 'sha256');
  try {
    const cipher = createDecipheriv('aes-128-cbc', key, vector);
    const bytes = [cipher.update(sealed.slice(randomText.length), 'base64'), cipher.final()];
    const text = Buffer.concat(bytes).toString();
    return text.startsWith(randomText) ? text.slice(randomText.length) : undefined;
  } catch {
    return undefined;
  }
}
