/*
 * Checks how text in the email field becomes a list of addresses, without rendering a screen. Each
 * case starts from an empty form and sends it through the real rules, either in one change, as a
 * paste does, or key by key.
 */
import { changeField, type Form, newForm } from '#/core/screen/form';
import {
  checkInvitations,
  emailsOf,
  invitationRules,
  type Invitations,
  noInvitations,
} from './invitations';

const invalid = 'Please enter valid email address';

const enter = (form: Form<Invitations>, text: string) =>
  changeField(form, invitationRules, 'email', text);

const type = (form: Form<Invitations>, text: string) =>
  [...text].reduce((form, key) => enter(form, form.values.email + key), form);

test.each([
  { text: 'a@b.de', email: '', tags: ['a@b.de'] },
  { text: 'a@b', email: 'a@b', error: invalid },
  { text: ' ', email: ' ', error: invalid },
  { text: 'a@b.de ', email: '', tags: ['a@b.de '] },
  { text: 'a@b.de,', email: '', tags: ['a@b.de'] },
  // The keyboard inserts a suggestion all at once, with a space at its end.
  { text: 'tomorrow ', email: 'tomorrow ', error: invalid },
  { text: 'a@b.de, A@b.de; c@d.de\te@f.de', email: '', tags: ['a@b.de', 'c@d.de', 'e@f.de'] },
  { text: 'a@b.de, c@d, e@f.de,', email: 'c@d', tags: ['a@b.de', 'e@f.de'], error: invalid },
  { text: 'a'.repeat(49), email: 'a'.repeat(49), error: invalid },
  { text: 'a'.repeat(50), email: '', error: invalid },
])(
  'reads the addresses in "$text" when it is pasted or suggested',
  ({ text, email, error, tags = [] }) => {
    // The field starts empty, so the whole text counts as added in one go. That is why 50 letters
    // give an error and leave the field empty, while 49 still fit.
    const { values, errors } = enter(newForm(noInvitations), text);
    expect(values).toEqual({ email, tags });
    expect(errors.email).toBe(error);
  },
);

test.each([
  { typed: [], error: 'Please enter email ID', emails: '' },
  { typed: ['a@b.de'], emails: 'a@b.de' },
  { typed: ['a@b.de ', 'c@d.de ', 'a@b.de '], emails: 'a@b.de ,c@d.de' },
  { typed: ['a@b.de ', 'c@d.de ', 'e@f.de'], emails: 'e@f.de,a@b.de ,c@d.de' },
  { typed: ['a@b.de ', 'a@b.de'], emails: 'a@b.de' },
  { typed: ['a@b.de ', 'c@'], error: invalid, emails: 'c@,a@b.de' },
])('reads $typed as the list "$emails"', ({ typed, error, emails }) => {
  // An entry ending in a space becomes a tag and frees the field for the next one; an entry
  // without it stays in `email`, which `emailsOf` puts first.
  const form = typed.reduce(type, newForm(noInvitations));
  expect(checkInvitations(form).email).toBe(error);
  expect(emailsOf(form.values)).toBe(emails);
});

test('accepts a typed list with a space after each comma', () => {
  const form = type(newForm(noInvitations), 'a@b.de, c@d.de, e@f.de');
  expect(form.errors.email).toBeUndefined();
  expect(checkInvitations(form)).toEqual({});
  expect(emailsOf(form.values)).toBe('e@f.de,a@b.de,c@d.de');
});
