import { messages } from '#/core/tables/messages';
import { foreignError, isEmpty, matchesNot, messageOf } from './textRules';

const breaksRule = matchesNot(
  /^(?=.*[A-Z])(?=.*[a-z])(?=.*[0-9])(?=.*[!^()*@#$%&{}=_+|])(?=.{8,})/,
);

/**
 * Why a password cannot be a new one; nothing when it can. It is one rule for the first password, a
 * changed one and one that takes the place of a forgotten one.
 */
export function newPasswordError(
  password: string,
  emptyText: string = messages.ERROR_NEW_PASSWORD_EMPTY,
): string | undefined {
  const error = messageOf([isEmpty, emptyText], [breaksRule, messages.ERROR_INVALID_PASSWORD]);
  return foreignError(password, 'a password') ?? error(password);
}

/** Why a second entry does not confirm a new password; nothing when it does. */
export const confirmationError = (confirmation: string, password: string): string | undefined =>
  messageOf(
    [isEmpty, messages.ERROR_CONFIRM_PASSWORD_EMPTY],
    [(text) => text !== password, messages.ERROR_PASSWORD_NOT_MATCH],
  )(confirmation);

/** What the customer reads when the answer to a new password, or MPIN, gets lost: it may hold by then. */
export const mayBeChanged = (secret: 'password' | 'MPIN') =>
  `Your ${secret} may have been changed, although no answer has come. Please check your connection, and try the new one.`;
