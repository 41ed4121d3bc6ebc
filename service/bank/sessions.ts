import { randomBytes } from 'node:crypto';
import { Refusal } from '../refusal';
import type { Customer } from './customer';

const newToken = () => randomBytes(24).toString('hex');

/** The tokens that this service has issued and not ended. */
export class Sessions {
  private csrfTokens = new Map<string, string>();
  private customers = new Map<string, Customer>();

  /** Issues the token for requests that name this user id, e-mail or number; ends the earlier one. */
  issueCsrfToken(identifier: string): string {
    const token = newToken();
    this.csrfTokens.set(identifier.toUpperCase(), token);
    return token;
  }

  checkCsrfToken(token: string, identifier: string): void {
    if (this.csrfTokens.get(identifier.toUpperCase()) === token) return;
    throw new Refusal(403, 'Your request could not be verified. Please try again.');
  }

  /** Begins a session and gives its bearer token. */
  open(customer: Customer): string {
    const token = newToken();
    this.customers.set(token, customer);
    return token;
  }

  customerOf(token: string): Customer {
    const customer = this.customers.get(token);
    if (customer) return customer;
    throw new Refusal(401, 'Your session has ended. Please log in again.');
  }

  close(token: string): void {
    this.customers.delete(token);
  }
}
