import { Refusal } from './refusal';
import { setting } from './setting';

/** The fields and files of one request; a field that an operation needs and lacks refuses it. */
export class Payload {
  constructor(
    readonly fields: Record<string, unknown>,
    readonly files: File[] = [],
    /** Where the fields stand within the request, for refusals. */
    private readonly place = '',
  ) {}

  /** A text, or a number as text: ids come in both forms. */
  text(name: string): string {
    const value = this.fields[name];
    if (typeof value === 'number') return String(value);
    if (typeof value === 'string' && value) return value;
    throw new Refusal(400, `The request lacks ${this.place}${name}.`);
  }

  /** A record within the request. */
  record(name: string): Payload {
    const value = this.fields[name];
    if (typeof value === 'object' && value)
      return new Payload({ ...value }, [], `${this.place}${name}.`);
    throw new Refusal(400, `The request lacks ${this.place}${name}.`);
  }

  /** A text that the app has encoded as it does ids, codes and account numbers. */
  decoded(name: string): string {
    return decodeText(this.text(name));
  }
}

/** Undoes the app's form of identifying values: Base64 with its letters rotated. */
export function decodeText(encoded: string): string {
  const places = Number(setting('EXPO_PUBLIC_LETTER_ROTATION'));
  const base64 = encoded.replace(/[A-Za-z]/g, (letter) => {
    const first = letter < 'a' ? 65 : 97;
    return String.fromCharCode(((letter.charCodeAt(0) - first + 26 - places) % 26) + first);
  });
  return Buffer.from(base64, 'base64').toString('latin1');
}
