/*
 * Types into a form and reads back what its fields show. Each test opens a fresh form on a plain
 * object that holds the state, sends texts through onChangeText as an input would, and asks for
 * the field again, since the props it returned earlier keep their old value. Each text is the
 * whole content of the input, so the outcome depends on the texts before it.
 */
import { type Form, bindForm, newForm, type Rules } from './form';

interface Entries {
  name: string;
  code: string;
  account: string;
  repeated: string;
  isAgreed: boolean;
}

const rules: Rules<Entries> = {
  name: (name) => {
    // Undefined leaves the form untouched, its error included; an answer with only an error keeps
    // the value but replaces the error.
    if (name === ' ') return undefined;
    if (!/^[a-z ]*$/i.test(name)) return { error: 'Only letters' };
    return { value: name, error: name.length < 3 ? 'Too short' : undefined };
  },
  code: (code) => (/^\w*$/.test(code) ? { value: code } : { error: 'No blanks' }),
  // Compares with the account just typed, because `values` still holds the one from before the
  // change. An empty repetition gets no error.
  account: (account, { values }) => ({
    value: account,
    errors: { repeated: values.repeated && values.repeated !== account ? 'Differs' : undefined },
  }),
};

/** A form on a minimal stand-in for a screen. */
function openForm(check?: Parameters<typeof bindForm<Entries>>[2]) {
  const values = { name: '', code: '', account: '', repeated: '', isAgreed: false };
  const screen = {
    state: { form: newForm(values) },
    // Replaces the state at once, so a test can read the result right after typing.
    setState(update: (state: { form: Form<Entries> }) => { form: Form<Entries> }) {
      screen.state = update(screen.state);
    },
  };
  return { screen, form: bindForm(screen, rules, check) };
}

test('a change is accepted with or without an error, rejected with one, or ignored', () => {
  const { form } = openForm();
  const type = (name: string) => {
    form.field('name').onChangeText(name);
    const { value, error } = form.field('name');
    return [value, error];
  };
  expect(type('Al')).toEqual(['Al', 'Too short']);
  expect(type('Al1')).toEqual(['Al', 'Only letters']);
  expect(type(' ')).toEqual(['Al', 'Only letters']);
  expect(type('Alma')).toEqual(['Alma', undefined]);
});

test.each([
  // The customer types on without noticing: the error stays.
  ['J,Jö,Jr,Jrg', 'Jrg', 'Only letters'],
  ['D,D’,Ds,Dso', 'Dso', 'Only letters'],
  ['J,Jö,Jr,Jrg,Jrgx,Jrg', 'Jrg', 'Only letters'],
  // A trailing space arrives as the same text again.
  ['Jos,José,Jos,Jos S', 'Jos S', 'Only letters'],
  // The customer replaces the letter, goes back to it or edits there: the error has been read.
  ['J,Jö,Jo,Joe,Joer', 'Joer', undefined],
  ['J,Jö,Jr,J,Jan', 'Jan', undefined],
  ['J,Jö,Jr,Jrg,Joerg', 'Joerg', undefined],
])('after typing %s, the field holds %p with the error %p', (keys, value, error) => {
  const { form } = openForm();
  for (const text of keys.split(',')) form.field('name').onChangeText(text);
  // A choice in another field doesn't clear the error.
  form.set({ isAgreed: true });
  // In the first row "Jö" is refused and "J" stays, then "Jr" and "Jrg" are accepted. The rule has
  // no objection to "Jrg", so the error comes from the form's `rejected`.
  expect(form.field('name')).toMatchObject({ value, error });
  // The error doesn't block the form.
  form.field('name').onChangeText(`${value}a`);
  expect(form.check()).toBe(true);
});

test('a field that allows no spaces removes them and shows an error', () => {
  const { form } = openForm();
  const type = (code: string) => {
    form.field('code').onChangeText(code);
    const { value, error } = form.field('code');
    return [value, error];
  };
  expect(type('Anna')).toEqual(['Anna', undefined]);
  // The whole text is refused, so the space is tried alone, which gives the error, and then
  // "AnnaM", which is accepted.
  expect(type('Anna M')).toEqual(['AnnaM', 'No blanks']);
  expect(type('AnnaMa')).toEqual(['AnnaMa', 'No blanks']);
  // A code with digits is the same without its hyphen.
  for (const code of ['', 'L', 'L-']) type(code);
  expect(type('L1')).toEqual(['L1', undefined]);
  // A field that accepts spaces doesn't join words.
  form.field('name').onChangeText('Anna');
  form.field('name').onChangeText('Anna 5');
  expect(form.field('name')).toMatchObject({ value: 'Anna', error: 'Only letters' });
});

test('a prefilled value that breaks the rules can only be shortened', () => {
  const { form } = openForm();
  const type = (name: string) => {
    form.field('name').onChangeText(name);
    return form.field('name').value;
  };
  // Setting a value doesn't run the rules, so the "Ö" gets in.
  form.set({ name: 'Örnsköld' });
  expect(type('Örnskölda')).toBe('Örnsköld');
  // This is shorter too, but the "!" is new, so it doesn't count as shortening.
  expect(type('Ö!')).toBe('Örnsköld');
  expect(type('Örnsköl')).toBe('Örnsköl');
  expect(type('Örnskl')).toBe('Örnskl');
  // Without the "Ö" the text meets the rule, so from here it can grow again.
  expect(type('rnskl')).toBe('rnskl');
  expect(type('rnskla')).toBe('rnskla');
});

test('a change can set the error of another field, and setting a value clears its error', () => {
  const { form } = openForm();
  form.field('repeated').onChangeText('123');
  form.field('account').onChangeText('12');
  expect(form.field('repeated')).toMatchObject({ value: '123', error: 'Differs' });
  form.set({ repeated: '12' });
  expect(form.field('repeated')).toMatchObject({ value: '12', error: undefined });
});

test('the button shows all errors, found by the rules or by a custom check', () => {
  const byRules = openForm();
  expect(byRules.form.check()).toBe(false);
  // The result also has undefined entries for code and account, which toEqual ignores.
  expect(byRules.screen.state.form.errors).toEqual({ name: 'Too short' });
  byRules.form.set({ name: 'Alma' });
  expect(byRules.form.check()).toBe(true);

  // The blank error for the name doesn't block the form, so isAgreed alone decides the result.
  const { form } = openForm(({ values }) => ({
    name: ' ',
    isAgreed: values.isAgreed ? undefined : 'Please confirm',
  }));
  form.show({ account: 'This account is registered already' });
  expect(form.check()).toBe(false);
  // The check replaces all errors, also those set by `show`.
  expect(form.field('account').error).toBeUndefined();
  form.set({ isAgreed: true });
  expect(form.check()).toBe(true);
});
