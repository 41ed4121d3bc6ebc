import { decodeText } from './payload';
import { Refusal } from './refusal';

/** What a field of a request has to be: in words for the refusal, and as a test. */
export interface Form {
  is: string;
  holds: (value: unknown) => boolean;
  isOptional?: true;
  /** Says which field within a value of this form is wrong; `name` is that of the value. */
  faultWithin?: (value: unknown, name: string) => string | undefined;
}

/** The fields that an operation must be sent, by name. Others may come along. */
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
/** Only has to be there. */
export const anything: Form = { is: 'there', holds: () => true };
export const nothing: Form = { is: 'null', holds: (value) => value === null };

/** The app keeps ids as they came: as a number or as a text. */
export const id: Form = {
  is: 'an id',
  holds: (value) => isNumber(value) || (typeof value === 'string' && /^\w+$/.test(value)),
};

/** An amount of money, as a number or as typed. */
export const amount: Form = {
  is: 'an amount',
  holds: (value) => isNumber(value) || (typeof value === 'string' && /^\d+(\.\d+)?$/.test(value)),
};

/** What identifies a person or an account travels in a form of its own. */
export const encoded: Form = {
  is: 'an encoded text',
  // Anything can be decoded, but a text that was never encoded gives no readable one.
  holds: (value) =>
    typeof value === 'string' &&
    /^[\w+/=\n]+$/.test(value) &&
    /^[\x20-\x7e\xa0-\xff]+$/.test(decodeText(value)),
};

/** As `encoded`, where the service wants a user id in capitals. */
export const encodedCapitals: Form = {
  is: 'an encoded text in capital letters',
  holds: (value) => encoded.holds(value) && !/[a-z]/.test(decodeText(String(value))),
};

export const is = (...values: unknown[]): Form => ({
  is: values.map((value) => JSON.stringify(value)).join(' or '),
  holds: (value) => values.includes(value),
});

/** A field that the service still wants, and that nobody fills in. */
export const blank = is('');

export const yesOrNo = is('Y', 'N');

/** A text of this form, such as a date. */
export const like = (pattern: RegExp, example: string): Form => ({
  is: `a text such as "${example}"`,
  holds: (value) => typeof value === 'string' && pattern.test(value),
});

/** Several fields of one form. */
export const all = (form: Form, ...names: string[]): Fields =>
  Object.fromEntries(names.map((name) => [name, form]));

/** Left out when the device does not know it. */
export const optional = (form: Form): Form => ({ ...form, isOptional: true });

/** One of several forms. */
export const anyOf = (...forms: Form[]): Form => ({
  is: forms.map((form) => form.is).join(' or '),
  holds: (value) => forms.some((form) => form.holds(value)),
});

export const orNull = (form: Form): Form => anyOf(form, nothing);

/** A record within the request, with fields of its own. */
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
        ? value.map((item, place) => row.faultWithin?.(item, `${name}[${place}]`)).find(Boolean)
        : undefined,
  };
};

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null;

function findFault(fields: Fields, sent: Record<string, unknown>, place = ''): string | undefined {
  for (const [name, { is, holds, isOptional, faultWithin }] of Object.entries(fields)) {
    const value = sent[name];
    if (value === undefined && isOptional) continue;
    if (value === undefined) return `lacks ${place}${name}, which has to be ${is}`;
    if (holds(value)) continue;
    const fault = faultWithin?.(value, place + name);
    return fault ?? `has a wrong ${place}${name}: it has to be ${is}`;
  }
  return undefined;
}

/** Refuses a request that lacks a field, or sends it in another form. */
export function checkFields(fields: Fields, sent: Record<string, unknown>): void {
  const fault = findFault(fields, sent);
  if (fault) throw new Refusal(400, `The request ${fault}.`);
}
