import { visitorMessages as messages } from '#/core/tables/visitorMessages';

/** Returns the message under the user id, or undefined if it can be sent. */
export function userIdError(userId: string): string | undefined {
  if (!userId) return messages.FIELD_LOGIN_EMAIL_IS_REQUIRED;
  if (userId.length > 50) return messages.EMAIL_INVALID_ERROR_MAX_LENGTH;
  return /^[A-Za-z0-9_@.-]*$/.test(userId.trim()) ? undefined : messages.EMAIL_INVALID_ERROR;
}

export const passwordError = (password: string): string | undefined =>
  password ? undefined : 'Please enter password';

/** `captcha` is undefined while none is asked for. */
export const captchaErrorOf = (captcha?: string): string | undefined =>
  captcha?.trim() === '' ? 'Please enter captcha' : undefined;
