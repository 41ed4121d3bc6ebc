import { randomBytes } from 'node:crypto';
import { Refusal } from '../refusal';
import type { Customer } from './customer';

const newToken = () => randomBytes(24).toString('hex');

interface Session {
  customer: Customer;
  /** The one-time password hasn't been entered; until then, the session allows next to nothing. */
  awaitsCode: boolean;
}

/** The valid tokens of this service. */
export class Sessions {
  private csrfTokens = new Map<string, string>();
  private sessions = new Map<string, Session>();

  /** Issues a token for a user id, email address or number; the previous one becomes invalid. */
  issueCsrfToken(identifier: string): string {
    const token = newToken();
    this.csrfTokens.set(identifier.toUpperCase(), token);
    return token;
  }

  checkCsrfToken(token: string, identifier: string): void {
    if (this.csrfTokens.get(identifier.toUpperCase()) === token) return;
    throw new Refusal(403, 'Your request could not be verified. Please try again.');
  }

  /** Starts a session and returns its bearer token. */
  open(customer: Customer, awaitsCode = false): string {
    const token = newToken();
    this.sessions.set(token, { customer, awaitsCode });
    return token;
  }

  /** Call when the one-time password was right. */
  complete(token: string): void {
    const session = this.sessions.get(token);
    if (session) session.awaitsCode = false;
  }

  find(token: string): Session {
    const session = this.sessions.get(token);
    if (session) return session;
    throw new Refusal(401, 'Your session has ended. Please log in again.');
  }

  isOpen = (token: string) => this.sessions.has(token);

  close(token: string): void {
    this.sessions.delete(token);
  }
}
