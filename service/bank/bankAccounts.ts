export type AccountStatus =
  | 'Active'
  | 'Verify Your Account'
  | 'Validate Your Account'
  | 'Statement Submission Pending'
  | 'Re-Verify'
  | 'Account Disable- Incorrect Entry|Re-Register Account';

/** An account from which a customer sends money. */
export interface BankAccount {
  id: string;
  nickname: string;
  bank: string;
  number: string;
  routingNumber: string;
  type: 'Saving' | 'Current / Checking';
  registered: Date;
  status: AccountStatus;
  /** The verification partner can ask this account's bank who owns it. */
  isWithPartner: boolean;
  /** The customer transfers money from it by hand, not through the app. */
  isOffline: boolean;
  /** How often the customer has entered wrong test deposits. */
  wrongDeposits: number;
}

export const bankAccount = (
  id: string,
  nickname: string,
  bank: string,
  number: string,
  special: Partial<BankAccount> = {},
): BankAccount => ({
  id,
  nickname,
  bank,
  number,
  routingNumber: '900000011',
  type: 'Saving',
  registered: new Date(2024, 2, 5),
  status: 'Active',
  isWithPartner: true,
  isOffline: false,
  wrongDeposits: 0,
  ...special,
});

interface SendingBank {
  name: string;
  /** "Y": the partner serves it; "N": it takes a statement; "NA": customers transfer by hand. */
  flag: 'Y' | 'N' | 'NA';
}

/** The banks from which customers can send money, by routing number. */
export const sendingBanks = new Map<string, SendingBank>([
  ['900000011', { name: 'First Harbor Bank', flag: 'Y' }],
  ['900000022', { name: 'Cedar Savings Bank', flag: 'N' }],
  ['900000033', { name: 'Old Mill Bank', flag: 'NA' }],
]);

/** The amounts paid into an account to verify its owner; the same for every account. */
export const testDeposits = ['0.12', '0.34'];

/** What the partner found out; a visit has no finding if the customer left early. */
export type PartnerFinding = 'owner' | 'stranger' | 'locked' | 'unknown';

interface PartnerVisit {
  id: string;
  account: BankAccount;
  /** Where the partner's last page sends the customer. */
  returnAddress: string;
  finding?: PartnerFinding;
}

/** The customers' visits to the account-verification partner. */
export class PartnerVisits {
  private readonly visits: PartnerVisit[] = [];

  begin(account: BankAccount, returnAddress: (id: string) => string): PartnerVisit {
    const id = String(6001 + this.visits.length);
    const visit = { id, account, returnAddress: returnAddress(id) };
    this.visits.push(visit);
    return visit;
  }

  find = (id: string) => this.visits.find((visit) => visit.id === id);
}
