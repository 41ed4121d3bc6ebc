import { messages } from '#/core/tables/messages';
import { unsupportedCharacterError, isEmpty, doesNotMatch, messageOf } from './textRules';

const breaksRule = doesNotMatch(
  /^(?=.*[A-Z])(?=.*[a-z])(?=.*[0-9])(?=.*[!^()*@#$%&{}=_+|])(?=.{8,})/,
);

/** Why a new password is refused, if it is. Holds for first, changed and reset passwords alike. */
export function newPasswordError(
  password: string,
  emptyText: string = messages.ERROR_NEW_PASSWORD_EMPTY,
): string | undefined {
  const error = messageOf([isEmpty, emptyText], [breaksRule, messages.ERROR_INVALID_PASSWORD]);
  return unsupportedCharacterError(password, 'a password') ?? error(password);
}

export const confirmationError = (confirmation: string, password: string): string | undefined =>
  messageOf(
    [isEmpty, messages.ERROR_CONFIRM_PASSWORD_EMPTY],
    [(text) => text !== password, messages.ERROR_PASSWORD_NOT_MATCH],
  )(confirmation);

/** Shown when the response to a new password or MPIN is lost: it may already be valid. */
export const unconfirmedChangeText = (secret: 'password' | 'MPIN') =>
  `Your ${secret} may have been changed, but we could not confirm it. Please check your connection and try the new one.`;
