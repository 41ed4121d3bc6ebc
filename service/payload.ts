import { Refusal } from './refusal';
import { setting } from './setting';

/** The fields and files of one request. The methods refuse the request if it lacks the field. */
export class Payload {
  constructor(
    readonly fields: Record<string, unknown>,
    readonly files: File[] = [],
    /** The path of the fields within the request, for error messages. */
    private readonly place = '',
  ) {}

  /** Returns a string; a number is converted, as ids come in both forms. */
  text(name: string): string {
    const value = this.fields[name];
    if (typeof value === 'number') return String(value);
    if (typeof value === 'string' && value) return value;
    throw new Refusal(400, `The request lacks ${this.place}${name}.`);
  }

  /** Returns an object within the request. */
  record(name: string): Payload {
    const value = this.fields[name];
    if (typeof value === 'object' && value)
      return new Payload({ ...value }, [], `${this.place}${name}.`);
    throw new Refusal(400, `The request lacks ${this.place}${name}.`);
  }

  /** Returns a string that the app has encoded, as it does with ids, codes and account numbers. */
  decoded(name: string): string {
    return decodeText(this.text(name));
  }
}

/** Reverses the app's encoding of identifying values: Base64 with its letters rotated. */
export function decodeText(encoded: string): string {
  const places = Number(setting('EXPO_PUBLIC_LETTER_ROTATION'));
  const base64 = encoded.replace(/[A-Za-z]/g, (letter) => {
    const first = letter < 'a' ? 65 : 97;
    return String.fromCharCode(((letter.charCodeAt(0) - first + 26 - places) % 26) + first);
  });
  return Buffer.from(base64, 'base64').toString('latin1');
}
