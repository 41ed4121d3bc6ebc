import { changeField, type Form, newForm } from '#/core/screen/form';
import {
  checkInvitations,
  emailsOf,
  invitationRules,
  type Invitations,
  noInvitations,
} from './invitations';

const invalid = 'Please enter valid email address';

const type = (form: Form<Invitations>, text: string) =>
  changeField(form, invitationRules, 'email', text);

test.each([
  { text: 'a@b.de', email: 'a@b.de' },
  { text: 'a@b', email: 'a@b', error: invalid },
  { text: ' ', email: ' ', error: invalid },
  { text: 'a@b.de ', email: '', tags: ['a@b.de '] },
  { text: 'a@b.de,', email: '', tags: ['a@b.de'] },
  // A suggestion of the keyboard comes whole, with its blank.
  { text: 'tomorrow ', email: 'tomorrow ', error: invalid },
  { text: 'a@b.de, A@b.de; c@d.de\te@f.de', email: 'e@f.de', tags: ['a@b.de', 'c@d.de'] },
  { text: 'a@b.de, c@d, e@f.de,', email: 'c@d', tags: ['a@b.de', 'e@f.de'], error: invalid },
  { text: `${'a'.repeat(44)}@b.de`, email: `${'a'.repeat(44)}@b.de` },
  { text: `${'a'.repeat(45)}@b.de`, email: '' },
])('typing "$text"', ({ text, email, error, tags = [] }) => {
  const { values, errors } = type(newForm(noInvitations), text);
  expect(values).toEqual({ email, tags });
  expect(errors.email).toBe(error);
});

test.each([
  { typed: [], error: 'Please enter email ID', emails: '' },
  { typed: ['a@b.de'], emails: 'a@b.de' },
  { typed: ['a@b.de ', 'c@d.de ', 'a@b.de '], emails: 'a@b.de ,c@d.de' },
  { typed: ['a@b.de ', 'c@d.de ', 'e@f.de'], emails: 'e@f.de,a@b.de ,c@d.de' },
  { typed: ['a@b.de ', 'a@b.de'], emails: 'a@b.de' },
  { typed: ['a@b.de ', 'c@'], error: invalid, emails: 'c@,a@b.de' },
])('$typed goes out as "$emails"', ({ typed, error, emails }) => {
  const form = typed.reduce(type, newForm(noInvitations));
  expect(checkInvitations(form).email).toBe(error);
  expect(emailsOf(form.values)).toBe(emails);
});

test('a list can be typed with a blank after each comma', () => {
  let form = newForm(noInvitations);
  for (const key of 'a@b.de, c@d.de, e@f.de') form = type(form, form.values.email + key);
  expect(form.errors.email).toBeUndefined();
  expect(checkInvitations(form)).toEqual({});
  expect(emailsOf(form.values)).toBe('e@f.de,a@b.de,c@d.de');
});
