import type { Payload } from './payload';
import { Refusal } from './refusal';

export const passwordRule = /^(?=.*[A-Z])(?=.*[a-z])(?=.*\d)(?=.*[!^()*@#$%&{}=_+|]).{8,}$/;

/**
 * Reads the first password of a new customer, which is sent between two copies of the last three
 * characters of the sign-up's session id.
 */
export function openNewPassword(form: Payload): string {
  const text = form.decoded('password');
  const frame = form.text('sessionId').slice(-3);
  const isWhole = text.startsWith(frame) && text.endsWith(frame);
  const password = text.slice(frame.length, -frame.length);
  if (isWhole && passwordRule.test(password) && form.decoded('password2') === text) return password;
  throw new Refusal(400, 'The new password cannot be read, or breaks the rules for passwords.');
}
