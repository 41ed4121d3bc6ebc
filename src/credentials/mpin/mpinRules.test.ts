/*
 * Exercises the MPIN rules at the two moments they run: through `changeField` while one field is
 * typed, and through the `...Errors` functions when the whole form is submitted. The table covers
 * typing, with a row for the stored value as well as the message, because some input is stored
 * with an error and some is turned away.
 */
import { changeField, newForm } from '#/core/screen/form';
import { messages } from '#/core/tables/messages';
import { changedMpinErrors, changedMpinRules, newMpinErrors, newMpinRules } from './mpinRules';

const { MPIN_INVALID_ERROR, MPIN_ERROR, MPIN_EMPTY_ERROR } = messages;
const { Choose_Another_MPIN: chooseAnother } = messages.MPIN;
const differs = messages.CONFIRM_MPIN_DOESNT_MATCH_ERROR;

test.each([
  ['mpin', '', '', MPIN_EMPTY_ERROR],
  ['mpin', ' 123 ', '123', MPIN_ERROR],
  ['mpin', '12a', '9999', MPIN_INVALID_ERROR],
  ['mpin', '12345', '9999', undefined],
  ['mpin', '1111', '1111', chooseAnother],
  ['mpin', '0000', '0000', undefined],
  ['current', '12', '12', MPIN_ERROR],
  ['confirmation', '99', '99', differs],
  ['confirmation', '9999', '9999', undefined],
  ['confirmation', '', '', messages.CONFIRM_MPIN_EMPTY_ERROR],
] as const)('%s typed as %j becomes %j with the error %j', (name, typed, value, error) => {
  // With 9999 already in `mpin`, '12a' and '12345' show that refused input keeps the old value.
  // '1111' is stored, yet reported, because it equals `current`.
  const form = newForm({ current: '1111', mpin: '9999', confirmation: '' });
  const changed = changeField(form, changedMpinRules, name, typed);
  expect([changed.values[name], changed.errors[name]]).toEqual([value, error]);
});

test('all fields are checked again when the form is submitted', () => {
  const empty = { current: '', mpin: '', confirmation: '' };
  expect(changedMpinErrors(newForm(empty))).toEqual({
    current: 'Current MPIN cannot be empty',
    mpin: 'New MPIN cannot be empty',
    confirmation: 'Please confirm new MPIN',
  });
  // Changing the new MPIN doesn't check its confirmation again.
  const confirmed = newForm({ mpin: '1234', confirmation: '1234' });
  // The confirmation 1234 no longer equals 123, but that mismatch appears only once
  // `newMpinErrors` looks at both fields together.
  const changed = changeField(confirmed, newMpinRules, 'mpin', '123');
  expect(changed.errors.confirmation).toBeUndefined();
  expect(newMpinErrors(changed)).toEqual({ mpin: MPIN_ERROR, confirmation: differs });
});
