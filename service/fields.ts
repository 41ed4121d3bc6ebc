import { decodeText } from './payload';
import { Refusal } from './refusal';

/** What a field of a request must be: in words for the error message, and as a test. */
export interface Form {
  is: string;
  holds: (value: unknown) => boolean;
  isOptional?: true;
  /** Describes which field within the value is wrong; `name` is that of the value. */
  faultWithin?: (value: unknown, name: string) => string | undefined;
}

/** The fields that an operation requires, by name. Requests may contain others. */
export type Fields = Record<string, Form>;

const isText = (value: unknown) => typeof value === 'string';
const isNumber = (value: unknown) => typeof value === 'number';

export const text: Form = { is: 'a text', holds: isText };
export const filled: Form = {
  is: 'a text that is not empty',
  holds: (value) => isText(value) && value !== '',
};
export const number: Form = { is: 'a number', holds: isNumber };
export const flag: Form = { is: 'true or false', holds: (value) => typeof value === 'boolean' };
/** Any value, as long as the field is there. */
export const anything: Form = { is: 'there', holds: () => true };
export const nothing: Form = { is: 'null', holds: (value) => value === null };

/** The app stores ids as it gets them, as a number or a string. */
export const id: Form = {
  is: 'an id',
  holds: (value) => isNumber(value) || (typeof value === 'string' && /^\w+$/.test(value)),
};

/** An amount of money, as a number or as typed. */
export const amount: Form = {
  is: 'an amount',
  holds: (value) => isNumber(value) || (typeof value === 'string' && /^\d+(\.\d+)?$/.test(value)),
};

/** A value that identifies a person or an account, in the encoding that `decodeText` reverses. */
export const encoded: Form = {
  is: 'an encoded text',
  // Any text can be decoded, but the result isn't readable if it was never encoded.
  holds: (value) =>
    typeof value === 'string' &&
    /^[\w+/=\n]+$/.test(value) &&
    /^[\x20-\x7e\xa0-\xff]+$/.test(decodeText(value)),
};

/** Like `encoded`, for values that the service expects in capitals. */
export const encodedCapitals: Form = {
  is: 'an encoded text in capital letters',
  holds: (value) => encoded.holds(value) && !/[a-z]/.test(decodeText(String(value))),
};

export const is = (...values: unknown[]): Form => ({
  is: values.map((value) => JSON.stringify(value)).join(' or '),
  holds: (value) => values.includes(value),
});

/** A field that the service still requires, but that the app always leaves empty. */
export const blank = is('');

export const yesOrNo = is('Y', 'N');

/** A string that matches a pattern, with an example for the error message. */
export const like = (pattern: RegExp, example: string): Form => ({
  is: `a text such as "${example}"`,
  holds: (value) => typeof value === 'string' && pattern.test(value),
});

/** Requires the same form for several fields. */
export const all = (form: Form, ...names: string[]): Fields =>
  Object.fromEntries(names.map((name) => [name, form]));

/** Accepts requests without the field, such as when the device doesn't know its value. */
export const optional = (form: Form): Form => ({ ...form, isOptional: true });

export const anyOf = (...forms: Form[]): Form => ({
  is: forms.map((form) => form.is).join(' or '),
  holds: (value) => forms.some((form) => form.holds(value)),
});

export const orNull = (form: Form): Form => anyOf(form, nothing);

/** An object with fields of its own. */
export const record = (fields: Fields): Form => {
  const faultWithin = (value: unknown, name: string) =>
    isRecord(value) ? findFault(fields, value, `${name}.`) : undefined;
  return {
    is: `a record of ${Object.keys(fields).join(', ')}`,
    holds: (value) => isRecord(value) && !faultWithin(value, ''),
    faultWithin,
  };
};

export const list = (fields: Fields): Form => {
  const row = record(fields);
  return {
    is: `a list of records of ${Object.keys(fields).join(', ')}`,
    holds: (value) => Array.isArray(value) && value.every(row.holds),
    faultWithin: (value, name) =>
      Array.isArray(value)
        ? value.map((item, index) => row.faultWithin?.(item, `${name}[${index}]`)).find(Boolean)
        : undefined,
  };
};

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null;

function findFault(fields: Fields, sent: Record<string, unknown>, place = ''): string | undefined {
  for (const [name, { is, holds, isOptional, faultWithin }] of Object.entries(fields)) {
    const value = sent[name];
    if (value === undefined && isOptional) continue;
    if (value === undefined) return `lacks ${place}${name}, which must be ${is}`;
    if (holds(value)) continue;
    const fault = faultWithin?.(value, place + name);
    return fault ?? `has a wrong ${place}${name}: it must be ${is}`;
  }
  return undefined;
}

/** Refuses a request in which a field is missing or malformed. */
export function checkFields(fields: Fields, sent: Record<string, unknown>): void {
  const fault = findFault(fields, sent);
  if (fault) throw new Refusal(400, `The request ${fault}.`);
}
