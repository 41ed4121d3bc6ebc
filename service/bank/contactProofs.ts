import type { Customer } from './customer';

const VALIDITY = 30 * 60 * 1000;

interface Proof {
  /** The app's id for the latest code. */
  codeId: string;
  sentAt: number;
  isGiven: boolean;
}

/** The codes with which customers prove who they are before the bank changes how they sign in. */
export class ContactProofs {
  private proofs = new Map<Customer, Proof>();

  sendCode(customer: Customer, codeId: string): void {
    this.proofs.set(customer, { codeId, sentAt: Date.now(), isGiven: false });
  }

  /** Accepts only the latest code. */
  checkCode(customer: Customer, codeId: string, isRight: boolean): boolean {
    const proof = this.find(customer);
    if (!proof || proof.codeId !== codeId || !isRight) return false;
    proof.isGiven = true;
    return true;
  }

  isGivenBy = (customer: Customer) => this.find(customer)?.isGiven === true;

  /** Call once the proof has served its purpose. */
  end(customer: Customer): void {
    this.proofs.delete(customer);
  }

  private find(customer: Customer): Proof | undefined {
    const proof = this.proofs.get(customer);
    return proof && Date.now() < proof.sentAt + VALIDITY ? proof : undefined;
  }
}
