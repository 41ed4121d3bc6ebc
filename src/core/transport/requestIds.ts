import { randomBytes } from '#/core/platform/randomBytes';
import { randomText } from '#/core/randomText';

/** Ties an answer to the pass phrase of its request. */
export interface RequestPair {
  /** Travels in the payload and comes back with the answer. */
  requestId: string;
  /** The pass phrase, followed by as many letters as the id has characters. */
  secret: string;
}

const digits = '0123456789abcdefghijklmnopqrstuvwxyz';
const letters = 'abcdefghijklmnopqrstuvwxyzABCDEFGHIJKLMNOPQRSTUVWXYZ';

/** A new pass phrase for one request: 26 random digits of base 36. */
export const drawPassPhrase = () => randomText(26, digits);

/** Random letters; they only lengthen a secret that stays in the app. */
export function generateSecreteKey(length: number): string {
  return Array.from(randomBytes(length), (byte) =>
    letters.charAt(Math.round((byte / 255) * 51)),
  ).join('');
}

/** A fraction drawn from the clock, in floating-point arithmetic with its rounding. */
const clockFraction = () => ((1664525 * Date.now() + 1013904223) % 2 ** 32) / 2 ** 32;

/** The id of a request, unique among those of one screen by their counter, and its pair's secret. */
export function createRequestIds(counter: number, passPhrase: string): RequestPair {
  const firstEnd = Math.floor(clockFraction() * 10) + 3;
  const secondEnd = Math.floor(clockFraction() * 10) + 4;
  const first = clockFraction().toString(36).slice(2, firstEnd);
  const second = clockFraction().toString(36).slice(2, secondEnd);
  const requestId = `${first}${second}${counter}`;
  return { requestId, secret: passPhrase + generateSecreteKey(requestId.length) };
}

/** The pass phrases of the requests that await their answers. */
export class PendingRequests {
  private readonly secrets = new Map<string, string>();

  add({ requestId, secret }: RequestPair) {
    this.secrets.set(requestId, secret);
  }

  /** The pass phrase of a request, which is then forgotten; the empty text when none has this id. */
  changeTransactionId = (requestId: string): string => {
    const secret = this.secrets.get(requestId) ?? '';
    this.secrets.delete(requestId);
    return secret.slice(0, secret.length - requestId.length);
  };
}
