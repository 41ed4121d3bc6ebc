import { unsupportedCharacterError } from '#/core/screen/textRules';
import { settings } from '#/core/settings';
import { messages } from '#/core/tables/messages';

/** Begins and ends with a letter or digit, and has no two other characters in a row. */
const goodAddress = /^[A-Za-z0-9](?!.*?[^\na-zA-Z0-9]{2})[^\s@]+@[^\s@]+\.[^\s@]+[a-zA-Z0-9]$/;
const anyAddress = /^[^\s@]+@[^\s@]+\.[^\s@]+$/;

/** Returns why the service doesn't accept an email address, or undefined if it does. */
export function emailError(email: string): string | undefined {
  if (!email) return messages.FIELD_EMAIL_IS_REQUIRED;
  if (email.length > 50) return messages.EMAIL_INVALID_ERROR_MAX_LENGTH;
  if (goodAddress.test(email)) return unsupportedCharacterError(email);
  const hasWrongForm = anyAddress.test(email) || email.includes('.@');
  return hasWrongForm ? messages.FIELD_EMAIL_IS_REQUIRED : messages.EMAIL_INVALID_ERROR1;
}

/** Suggests addresses at public mail services that complete the typed text. */
export function proposeEmails(typed: string, domains: string[] = settings.mailDomains): string[] {
  if (!typed) return [];
  const [name = '', domain = ''] = typed.split('@');
  if (!domain) return domains.map((known) => typed.replace('@', '') + known);
  const fitting = domains.filter((known) => known.toLowerCase().includes(domain.toLowerCase()));
  return (fitting.length || !name ? fitting : domains).map((known) => name + known);
}
