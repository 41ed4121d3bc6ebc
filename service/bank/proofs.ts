import type { Customer } from './customer';

const CODE_VALIDITY = 10 * 60 * 1000;

type Purpose = 'password' | 'userId' | 'mpin';

/** The codes by which customers prove who they are before the bank changes how they sign in. */
export class Proofs {
  /** The codes by the session id of the request for them. */
  private readonly codes = new Map<string, { customer: Customer; purpose: Purpose; end: number }>();
  private readonly proved = new Map<Customer, Purpose>();

  sendCode(purpose: Purpose, sessionId: string, customer: Customer): void {
    this.codes.set(sessionId, { customer, purpose, end: Date.now() + CODE_VALIDITY });
  }

  /** Each code is good for one proof. */
  checkCode(purpose: Purpose, sessionId: string, customer?: Customer): boolean {
    const code = this.codes.get(sessionId);
    if (!code || code.purpose !== purpose || code.customer !== customer) return false;
    if (Date.now() > code.end) return false;
    this.codes.delete(sessionId);
    this.proved.set(code.customer, purpose);
    return true;
  }

  isProved = (purpose: Purpose, customer: Customer) => this.proved.get(customer) === purpose;

  /** What was proved has been used. */
  end(customer: Customer): void {
    this.proved.delete(customer);
  }
}
