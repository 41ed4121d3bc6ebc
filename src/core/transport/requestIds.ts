import { randomBytes } from '#/core/platform/randomBytes';
import { randomText } from '#/core/randomText';

/** Ties a response to the pass phrase of its request. */
export interface RequestPair {
  /** Sent in the payload; the response brings it back. */
  requestId: string;
  /** The pass phrase, followed by as many letters as the id has characters. */
  secret: string;
}

const digits = '0123456789abcdefghijklmnopqrstuvwxyz';
const letters = 'abcdefghijklmnopqrstuvwxyzABCDEFGHIJKLMNOPQRSTUVWXYZ';

/** Generates the pass phrase for one request: 26 random base-36 digits. */
export const drawPassPhrase = () => randomText(26, digits);

/** Random letters, not quite evenly distributed: they only pad a secret that stays in the app. */
export function generateSecreteKey(length: number): string {
  return Array.from(randomBytes(length), (byte) =>
    letters.charAt(Math.round((byte / 255) * 51)),
  ).join('');
}

/** A fraction derived from the clock. The product exceeds 2 ** 53, so it is rounded. */
const clockFraction = () => ((1664525 * Date.now() + 1013904223) % 2 ** 32) / 2 ** 32;

/** Creates a request's id, made unique within its screen by the counter, and its secret. */
export function createRequestIds(counter: number, passPhrase: string): RequestPair {
  const firstEnd = Math.floor(clockFraction() * 10) + 3;
  const secondEnd = Math.floor(clockFraction() * 10) + 4;
  const first = clockFraction().toString(36).slice(2, firstEnd);
  const second = clockFraction().toString(36).slice(2, secondEnd);
  const requestId = `${first}${second}${counter}`;
  return { requestId, secret: passPhrase + generateSecreteKey(requestId.length) };
}

/** The pass phrases of the requests that are waiting for a response. */
export class PendingRequests {
  private readonly secrets = new Map<string, string>();

  add({ requestId, secret }: RequestPair) {
    this.secrets.set(requestId, secret);
  }

  /** Returns a request's pass phrase and forgets it; an empty string if the id is unknown. */
  changeTransactionId = (requestId: string): string => {
    const secret = this.secrets.get(requestId) ?? '';
    this.secrets.delete(requestId);
    return secret.slice(0, secret.length - requestId.length);
  };
}
