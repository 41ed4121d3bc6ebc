import { addedBehindBlank, followLoss, isShortened, type Loss } from './lostLetters';

/** The message under each field that has one. */
export type Errors<Values> = { [Name in keyof Values]?: string };

/** What a form holds. It stands in the state of its screen as `form`. */
export interface Form<Values> {
  values: Values;
  errors: Errors<Values>;
  /** The letters that fields did not take; they hold nothing back. */
  lost?: { [Name in keyof Values]?: Loss };
}

export const newForm = <Values>(values: Values): Form<Values> => ({ values, errors: {} });

interface Change<Values, Name extends keyof Values> {
  /** What the field takes. Left out, the change is refused: the field keeps what it has. */
  value?: Values[Name];
  /** The message under the field; none when left out. */
  error?: string;
  /** What becomes of the fields that depend on it. */
  values?: Partial<Values>;
  errors?: Errors<Values>;
}

/**
 * What a change of a field makes of the form; an answer of nothing leaves everything as it was. A field
 * without a rule takes every change and loses its message.
 */
export type Rules<Values> = {
  [Name in keyof Values]?: (
    changed: Values[Name],
    form: Form<Values>,
  ) => Change<Values, Name> | undefined;
};

/**
 * The form after a change of one field. Fields tell of a typed blank together with what follows it; one that takes no
 * blank goes on without it, and says so.
 */
export function changeField<Values, Name extends keyof Values>(
  form: Form<Values>,
  rules: Rules<Values>,
  name: Name,
  value: Values[Name],
): Form<Values> {
  const changed = changeOnce(form, rules, name, value);
  const before = form.values[name];
  const added = addedBehindBlank(before, value);
  if (!added || changed.values[name] !== before) return changed;
  const withoutBlank = refuseBlank(form, rules, name);
  if (!withoutBlank) return changed;
  return changeOnce(withoutBlank, rules, name, `${before}${added}` as Values[Name]);
}

/** The form after a blank behind a text that takes none; nothing where one is taken. */
function refuseBlank<Values>(form: Form<Values>, rules: Rules<Values>, name: keyof Values) {
  const text: unknown = form.values[name];
  if (typeof text !== 'string') return undefined;
  const changed = changeOnce(form, rules, name, `${text} ` as Values[typeof name]);
  return changed.values[name] === text ? changed : undefined;
}

/** Whether a field takes no second word. Some take one, but no blank at the end. */
function isOneWord<Values>(form: Form<Values>, rules: Rules<Values>, name: keyof Values) {
  const text: unknown = form.values[name];
  if (typeof text !== 'string' || !text || !refuseBlank(form, rules, name)) return false;
  const words = `${text} ${text.slice(-1)}`;
  return changeOnce(form, rules, name, words as Values[typeof name]).values[name] !== words;
}

function changeOnce<Values, Name extends keyof Values>(
  form: Form<Values>,
  rules: Rules<Values>,
  name: Name,
  value: Values[Name],
): Form<Values> {
  const rule = rules[name];
  const before = form.values[name];
  let change: Change<Values, Name> | undefined = rule ? rule(value, form) : { value };
  // What came from elsewhere, and could not be typed, can at least be taken out.
  if (isRefused(change) && isShortened(before, value) && isRefused(rule?.(before, form)))
    change = { ...change, value };
  if (!change) return form;
  const taken = 'value' in change ? change.value : before;
  return {
    values: { ...form.values, [name]: taken, ...change.values },
    errors: { ...form.errors, [name]: change.error, ...change.errors },
    lost: {
      ...form.lost,
      [name]: followLoss(form.lost?.[name], { before, typed: value, taken, error: change.error }),
    },
  };
}

const isRefused = (change?: object) => !change || !('value' in change);

/** What a field says: its message, or that it lacks a letter. */
function errorOf<Values>({ values, errors, lost }: Form<Values>, name: keyof Values) {
  const loss = lost?.[name];
  return errors[name] ?? (loss?.text === values[name] ? loss?.error : undefined);
}

/** The messages that the rules have for what the fields hold. */
export function errorsByRules<Values extends object>(
  form: Form<Values>,
  rules: Rules<Values>,
): Errors<Values> {
  const errors: Errors<Values> = {};
  for (const name in rules) errors[name] = rules[name]?.(form.values[name], form)?.error;
  return errors;
}

interface FormScreen<Values> {
  state: { form: Form<Values> };
  setState(update: (state: { form: Form<Values> }) => { form: Form<Values> }): void;
}

/**
 * Ties a form to its screen. `rules` work at each change; `check` gives all messages when the customer
 * presses the button, by the same rules when it is left out.
 */
export function formOf<Values extends object>(
  screen: FormScreen<Values>,
  rules: Rules<Values>,
  check = (form: Form<Values>) => errorsByRules(form, rules),
) {
  const update = (change: (form: Form<Values>) => Form<Values>) =>
    screen.setState(({ form }) => ({ form: change(form) }));
  return {
    /** What the input of a field needs: `<InputField placeholder="City" {...form.field('city')} />`. */
    field: <Name extends keyof Values>(name: Name) => ({
      value: screen.state.form.values[name],
      error: errorOf(screen.state.form, name),
      isOneWord: isOneWord(screen.state.form, rules, name),
      onChangeText: (text: Values[Name]) => update((form) => changeField(form, rules, name, text)),
    }),
    /** Takes values that were chosen, or that an answer brought; their fields lose their messages. */
    set: (values: Partial<Values>) =>
      update((form) => {
        const errors = { ...form.errors };
        const lost: Form<Values>['lost'] = { ...form.lost };
        for (const name in values) errors[name] = lost[name] = undefined;
        return { values: { ...form.values, ...values }, errors, lost };
      }),
    /** Shows messages that the rules do not know, such as those of the service. */
    show: (errors: Errors<Values>) =>
      update((form) => ({ ...form, errors: { ...form.errors, ...errors } })),
    /** Shows all messages; true when there is none and the form can be sent. */
    check: () => {
      const errors = check(screen.state.form);
      update((form) => ({ ...form, errors }));
      // A blank only keeps the place of a message.
      return !Object.values<string | undefined>(errors).some((error) => error?.trim());
    },
  };
}
