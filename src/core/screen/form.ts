import {
  textAfterSpace,
  trackRejectedCharacter,
  isShortened,
  type RejectedCharacter,
} from './rejectedCharacters';

export type Errors<Values> = { [Name in keyof Values]?: string };

/** Kept in the state of its screen as `form`. */
export interface Form<Values> {
  values: Values;
  errors: Errors<Values>;
  /** Characters that fields refused. They don't block the form. */
  rejected?: { [Name in keyof Values]?: RejectedCharacter };
}

export const newForm = <Values>(values: Values): Form<Values> => ({ values, errors: {} });

interface Change<Values, Name extends keyof Values> {
  /** The new value. If left out, the change is refused and the field keeps what it has. */
  value?: Values[Name];
  /** If left out, the field's error is cleared. */
  error?: string;
  /** Changes to the fields that depend on this one. */
  values?: Partial<Values>;
  errors?: Errors<Values>;
}

/**
 * What a change to a field does to the form; undefined leaves everything as it was. A field without
 * a rule accepts every change and loses its error.
 */
export type Rules<Values> = {
  [Name in keyof Values]?: (
    changed: Values[Name],
    form: Form<Values>,
  ) => Change<Values, Name> | undefined;
};

/**
 * Applies a change to one field. Inputs report a typed space only together with what follows it. A
 * field that takes no spaces drops the space, keeps the rest and shows an error.
 */
export function changeField<Values, Name extends keyof Values>(
  form: Form<Values>,
  rules: Rules<Values>,
  name: Name,
  value: Values[Name],
): Form<Values> {
  const changed = changeOnce(form, rules, name, value);
  const before = form.values[name];
  const added = textAfterSpace(before, value);
  if (!added || changed.values[name] !== before) return changed;
  const withoutBlank = refuseBlank(form, rules, name);
  if (!withoutBlank) return changed;
  return changeOnce(withoutBlank, rules, name, `${before}${added}` as Values[Name]);
}

/** The form after typing a trailing space that is refused; undefined if the field accepts it. */
function refuseBlank<Values>(form: Form<Values>, rules: Rules<Values>, name: keyof Values) {
  const text: unknown = form.values[name];
  if (typeof text !== 'string') return undefined;
  const changed = changeOnce(form, rules, name, `${text} ` as Values[typeof name]);
  return changed.values[name] === text ? changed : undefined;
}

/** Whether a field refuses a second word. Some accept one, but no trailing space. */
function rejectsSpaces<Values>(form: Form<Values>, rules: Rules<Values>, name: keyof Values) {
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
  // A prefilled value may itself break the rule. It can at least be shortened.
  if (isRefused(change) && isShortened(before, value) && isRefused(rule?.(before, form)))
    change = { ...change, value };
  if (!change) return form;
  const taken = 'value' in change ? change.value : before;
  return {
    values: { ...form.values, [name]: taken, ...change.values },
    errors: { ...form.errors, [name]: change.error, ...change.errors },
    rejected: {
      ...form.rejected,
      [name]: trackRejectedCharacter(form.rejected?.[name], {
        before,
        typed: value,
        taken,
        error: change.error,
      }),
    },
  };
}

const isRefused = (change?: object) => !change || !('value' in change);

/** The field's error, or the one about a refused character that is still missing. */
function errorOf<Values>({ values, errors, rejected }: Form<Values>, name: keyof Values) {
  const character = rejected?.[name];
  return errors[name] ?? (character?.text === values[name] ? character?.error : undefined);
}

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
 * Ties a form to its screen. `rules` run on each change, `check` when the customer presses the
 * button; by default it applies the same rules.
 */
export function bindForm<Values extends object>(
  screen: FormScreen<Values>,
  rules: Rules<Values>,
  check = (form: Form<Values>) => errorsByRules(form, rules),
) {
  const update = (change: (form: Form<Values>) => Form<Values>) =>
    screen.setState(({ form }) => ({ form: change(form) }));
  return {
    /** Props for a field's input: `<InputField placeholder="City" {...form.field('city')} />`. */
    field: <Name extends keyof Values>(name: Name) => ({
      value: screen.state.form.values[name],
      error: errorOf(screen.state.form, name),
      rejectsSpaces: rejectsSpaces(screen.state.form, rules, name),
      onChangeText: (text: Values[Name]) => update((form) => changeField(form, rules, name, text)),
    }),
    /** Sets values that were chosen or came from the service, and clears their errors. */
    set: (values: Partial<Values>) =>
      update((form) => {
        const errors = { ...form.errors };
        const rejected: Form<Values>['rejected'] = { ...form.rejected };
        for (const name in values) errors[name] = rejected[name] = undefined;
        return { values: { ...form.values, ...values }, errors, rejected };
      }),
    /** Shows errors that the rules don't know, such as the service's. */
    show: (errors: Errors<Values>) =>
      update((form) => ({ ...form, errors: { ...form.errors, ...errors } })),
    /** Shows all errors. Returns true if there are none and the form can be sent. */
    check: () => {
      const errors = check(screen.state.form);
      update((form) => ({ ...form, errors }));
      // A blank error only reserves the space for one.
      return !Object.values<string | undefined>(errors).some((error) => error?.trim());
    },
  };
}
