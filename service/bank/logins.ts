import { randomBytes } from 'node:crypto';
import type { Customer } from './customer';
import type { Sessions } from './sessions';

const CODE_VALIDITY = 5 * 60 * 1000;
const MOST_WRONG_CODES = 3;
const MOST_RESENDS = 3;

/** After this many wrong passwords or MPINs, the customer can't sign in with one. */
export const MOST_FAILURES = { password: 4, mpin: 3 };

/** A sign-in that still needs its one-time password. */
interface Login {
  /** The bearer token, which becomes valid with the right code. */
  token: string;
  /** The app's id for this sign-in; the code is valid for no other. */
  sessionId?: string;
  codeId?: number;
  sentAt: number;
  sent: number;
  wrongCodes: number;
}

type CodeCheck = 'right' | 'wrong' | 'tooMany' | 'expired' | 'ended';

/** Pending sign-ins, and the number of failed ones. */
export class Logins {
  private randomTexts = new Map<string, string>();
  private failures = new Map<string, number>();
  private logins = new Map<Customer, Login>();
  private lastCodeId = 500_000;

  constructor(private readonly sessions: Sessions) {}

  /** Returns a new random text, which the user's next login has to encrypt with the password. */
  issueRandomText(userId: string): string {
    const text = randomBytes(8).toString('hex');
    this.randomTexts.set(userId.toUpperCase(), text);
    return text;
  }

  /** Returns each text only once, so that nobody can reuse a recorded request. */
  takeRandomText(userId: string): string | undefined {
    const text = this.randomTexts.get(userId.toUpperCase());
    this.randomTexts.delete(userId.toUpperCase());
    return text;
  }

  /** Unknown users are counted too, so that a refusal doesn't reveal who is a customer. */
  failuresOf(kind: 'password' | 'mpin', userId: string): number {
    return this.failures.get(`${kind} ${userId.toUpperCase()}`) ?? 0;
  }

  countFailure(kind: 'password' | 'mpin', userId: string): number {
    const count = this.failuresOf(kind, userId) + 1;
    this.failures.set(`${kind} ${userId.toUpperCase()}`, count);
    return count;
  }

  unlock({ userId }: Customer, kinds: readonly ('password' | 'mpin')[] = ['password', 'mpin']) {
    for (const kind of kinds) this.failures.delete(`${kind} ${userId.toUpperCase()}`);
  }

  /** Starts a sign-in, which ends an earlier one, and returns its bearer token. */
  start(customer: Customer, sessionId?: string): string {
    this.end(customer);
    const token = this.sessions.open(customer, true);
    this.logins.set(customer, { token, sessionId, sentAt: 0, sent: 0, wrongCodes: 0 });
    return token;
  }

  end(customer: Customer): void {
    const login = this.logins.get(customer);
    if (login) this.sessions.close(login.token);
    this.logins.delete(customer);
  }

  /** Sends a code and returns its id. The previous code becomes invalid. */
  sendCode(customer: Customer, sessionId: string): number | 'tooMany' | 'ended' {
    const login = this.find(customer, sessionId);
    if (!login) return 'ended';
    if (login.sent > MOST_RESENDS) return 'tooMany';
    login.sessionId = sessionId;
    login.codeId = ++this.lastCodeId;
    login.sentAt = Date.now();
    login.sent += 1;
    return login.codeId;
  }

  checkCode(customer: Customer, sessionId: string, codeId: string, isRight: boolean): CodeCheck {
    const login = this.find(customer, sessionId);
    if (!login?.codeId) return 'ended';
    if (Date.now() > login.sentAt + CODE_VALIDITY) return 'expired';
    if (isRight && codeId === String(login.codeId)) {
      this.sessions.complete(login.token);
      this.logins.delete(customer);
      this.unlock(customer);
      return 'right';
    }
    login.wrongCodes += 1;
    if (login.wrongCodes < MOST_WRONG_CODES) return 'wrong';
    this.end(customer);
    return 'tooMany';
  }

  private find(customer: Customer, sessionId: string) {
    const login = this.logins.get(customer);
    return login && (login.sessionId ?? sessionId) === sessionId ? login : undefined;
  }
}
