/*
 * Runs the typing rules and the final check of the account step without rendering a page. The
 * table puts each case through `changeField`, starting from a form with the given values, and
 * compares the resulting values and errors. The separate test covers `accountErrors`, which looks
 * at all the fields at once.
 */
import { changeField, newForm } from '#/core/screen/form';
import { type AccountEntries, accountErrors, accountRules } from './accountValidators';

const empty: AccountEntries = { accountNumber: '', confirmAccountNumber: '', nickName: '' };
const mismatch = /doesn’t match/;

// Columns: case name, values before, field, typed text, expected values, expected errors. An empty
// object for the values matches anything, so those rows check just the errors.
test.each<[string, Partial<AccountEntries>, keyof AccountEntries, string, object, object]>([
  [
    'a letter in the number',
    { accountNumber: '12' },
    'accountNumber',
    '12a',
    { accountNumber: '12' },
    { accountNumber: expect.stringMatching(/numeric/) },
  ],
  [
    'a 21st digit',
    { accountNumber: '1'.repeat(20) },
    'accountNumber',
    '1'.repeat(21),
    { accountNumber: '1'.repeat(20) },
    { accountNumber: undefined },
  ],
  [
    'a number that no longer matches',
    { accountNumber: '123', confirmAccountNumber: '123' },
    'accountNumber',
    '1234',
    {},
    { confirmAccountNumber: expect.stringMatching(mismatch) },
  ],
  [
    'a number that matches again',
    { accountNumber: '1234', confirmAccountNumber: '123' },
    'accountNumber',
    '123',
    {},
    { confirmAccountNumber: undefined },
  ],
  [
    'a letter in the confirmation',
    { accountNumber: '123', confirmAccountNumber: '12' },
    'confirmAccountNumber',
    '12x',
    { confirmAccountNumber: '12' },
    { confirmAccountNumber: expect.stringMatching(/numeric/) },
  ],
  [
    'a space in the nickname',
    { nickName: 'my' },
    'nickName',
    'my ',
    { nickName: 'my' },
    { nickName: undefined },
  ],
])('checks %s while typing', (_case, before, name, typed, values, errors) => {
  // The row's values are laid over the empty ones, so a row lists just the fields that matter to
  // it.
  const form = changeField(newForm({ ...empty, ...before }), accountRules, name, typed);
  expect(form.values).toMatchObject(values);
  expect(form.errors).toMatchObject(errors);
});

test('reports an account that is already registered along with the other errors', () => {
  // '12' must yield the message about the existing account, as that one takes precedence over the
  // length check.
  expect(accountErrors({ ...empty, accountNumber: '12' }, false)).toEqual({
    accountNumber: expect.stringMatching(/already exists/),
    confirmAccountNumber: 'Please confirm account number',
    nickName: 'Please enter nick name',
  });
});
