/*
 * Runs newPasswordError over a table of passwords, where undefined means accepted. Some rows miss
 * a single requirement, such as length or a digit. An unsupported character is reported first:
 * “Łódź” is also too short, yet its error names “Ł”.
 */
import { messages } from '#/core/tables/messages';
import { newPasswordError } from './newPassword';

test.each([
  ['Abcdef1#', undefined],
  ['Abc 1 2|', undefined],
  ['Müller-Straße_1', undefined],
  ['', messages.ERROR_NEW_PASSWORD_EMPTY],
  ['Abcde1#', messages.ERROR_INVALID_PASSWORD],
  ['abcdef1#', messages.ERROR_INVALID_PASSWORD],
  ['ABCDEF1#', messages.ERROR_INVALID_PASSWORD],
  ['Abcdefg#', messages.ERROR_INVALID_PASSWORD],
  // Its punctuation isn't among the accepted symbols.
  ['Abc-def.1', messages.ERROR_INVALID_PASSWORD],
  ['Abcdef1#€', 'The character “€” cannot be used in a password'],
  ['Łódź', 'The character “Ł” cannot be used in a password'],
  ['Abcdef1#😀', 'The character “😀” cannot be used in a password'],
])('newPasswordError(%j) returns %j', (password, error) => {
  expect(newPasswordError(password)).toBe(error);
});
