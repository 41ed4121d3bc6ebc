import { randomBytes } from 'node:crypto';
import type { Transfer } from './customer';

export type Gateway = 'Sofort' | 'Trustly' | 'iDEAL';

/** A customer's visit to a payment gateway, to pay for one transfer. */
export interface Payment {
  id: string;
  gateway: Gateway;
  transfer: Transfer;
  /** The address of the app, to which the gateway sends the customer back; ends in "/". */
  homePage: string;
}

/** All payments that were started, and the tracking numbers of new transfers. */
export class Payments {
  private payments = new Map<string, Payment>();
  private lastNumber = 10_000_100;

  nextTrackingNumber(): string {
    return `G2N${++this.lastNumber}`;
  }

  begin(payment: Omit<Payment, 'id'>): Payment {
    const begun = { ...payment, id: randomBytes(12).toString('hex') };
    this.payments.set(begun.id, begun);
    return begun;
  }

  find(id: string): Payment | undefined {
    return this.payments.get(id);
  }
}
