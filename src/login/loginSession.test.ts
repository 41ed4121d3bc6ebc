/*
 * Checks how a full name becomes first name and surname, including a trailing space, a single word
 * and no name.
 */
import { passwordLogin } from './loginSession';

test.each([
  ['Tara de Souza', 'Tara', 'de Souza'],
  ['Asha Rao ', 'Asha', 'Rao'],
  ['Asha', 'Asha', undefined],
  [undefined, undefined, undefined],
])('the name %j is split into %j and %j', (UNAME, firstName, lastName) => {
  const { values } = passwordLogin({ UNAME }, 'token', 'session');
  expect(values.user_detail).toMatchObject({ firstName, lastName });
});
