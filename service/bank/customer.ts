import type { BankAccount } from './bankAccounts';
import type { Gateway } from './payments';
import type { Currency, TransferPrice } from './prices';

/** A country of residence, as the service names it. */
interface Residence {
  id: string;
  code: string;
  name: string;
  currency: Currency;
}

export const residences = {
  austria: { id: '89', code: 'AUT', name: 'Austria', currency: 'EUR' },
  belgium: { id: '751402', code: 'BE', name: 'Belgium', currency: 'EUR' },
  cyprus: { id: '751436', code: 'CY', name: 'Cyprus', currency: 'EUR' },
  denmark: { id: '90', code: 'DEN', name: 'Denmark', currency: 'DKK' },
  estonia: { id: '751447', code: 'EE', name: 'Estonia', currency: 'EUR' },
  finland: { id: '751452', code: 'FI', name: 'Finland', currency: 'EUR' },
  france: { id: '93', code: 'FRC', name: 'France', currency: 'EUR' },
  germany: { id: '80', code: 'GER', name: 'Germany', currency: 'EUR' },
  greece: { id: '751462', code: 'GR', name: 'Greece', currency: 'EUR' },
  ireland: { id: '751480', code: 'IE', name: 'Ireland', currency: 'EUR' },
  italy: { id: '91', code: 'ITL', name: 'Italy', currency: 'EUR' },
  luxembourg: { id: '751498', code: 'LU', name: 'Luxembourg', currency: 'EUR' },
  malta: { id: '751505', code: 'MT', name: 'Malta', currency: 'EUR' },
  netherlands: { id: '751523', code: 'NL', name: 'Netherlands', currency: 'EUR' },
  norway: { id: '96', code: 'NRW', name: 'Norway', currency: 'NOK' },
  portugal: { id: '751542', code: 'PT', name: 'Portugal', currency: 'EUR' },
  slovakia: { id: '751557', code: 'SK', name: 'Slovakia', currency: 'EUR' },
  slovenia: { id: '751558', code: 'SI', name: 'Slovenia', currency: 'EUR' },
  spain: { id: '751562', code: 'ES', name: 'Spain', currency: 'EUR' },
  sweden: { id: '97', code: 'SWE', name: 'Sweden', currency: 'SEK' },
} satisfies Record<string, Residence>;

export const residenceOf = (id: string) =>
  Object.values(residences).find((residence) => residence.id === id);

/** Someone in India to whom one customer sends money. */
export interface Recipient {
  id: string;
  name: string;
  nickname: string;
  bank: string;
  accountNumber: string;
  /** The account is at Quorlan itself, not at another Indian bank. */
  isQuorlanAccount: boolean;
  isBusiness: boolean;
  /** How the recipient is related to the customer; undefined until the customer has said so. */
  relationship?: string;
  email: string;
  city: string;
  /** The code of the branch, for an account at another bank. */
  ifsc?: string;
}

/** A request for money from someone in India. */
export interface RecipientRequest {
  serialNumber: string;
  id: string;
  recipientId: string;
  amount: string;
  message: string;
  status: 'PENDING' | 'ACCEPTED' | 'REJECTED' | 'Expired';
}

/** A friend whom the customer has invited. */
export interface Referral {
  email: string;
  date: Date;
  hasRegistered: boolean;
  hasSentMoney: boolean;
}

export interface Transfer {
  trackingNumber: string;
  date: Date;
  recipientId: string;
  /** In the customer's currency, including the fee. */
  paid: number;
  /** The price at which it was confirmed. */
  price?: TransferPrice;
  purposeId: string;
  payment: Gateway | 'Quickwire' | 'Tidal';
  /** `Funds Received` once the customer has paid through a gateway. */
  status: 'Request Received' | 'Funds Received' | 'Paid' | 'Request Cancelled';
  isFavourite: boolean;
}

/** An occupation, with the customer's answers about it. */
export interface CustomerOccupation {
  id: string;
  name: string;
  incomeId: string;
  income: string;
  details: string[];
}

export interface Profile {
  /** Such as 1984-03-05. */
  birthDate: string;
  gender: 'M' | 'F';
  citizenshipId: string;
  address1: string;
  address2: string;
  zip: string;
  city: string;
  /** The address to which the bank writes. */
  email: string;
  wantsNews: boolean;
}

interface Address {
  line1: string;
  line2: string;
  zip: string;
  state: string;
  city: string;
}

/** What the bank knows about a customer's business. */
export interface Business {
  name: string;
  /** The name under which it trades; empty if that is `name`. */
  tradeName: string;
  legalStatus: string;
  incorporated: string;
  taxNumber: string;
  workPhone: string;
  hasLargeOwner: boolean;
  /** That of the customer who acts for the business. */
  socialSecurityNumber: string;
  address: Address;
  /** The home address of the customer who acts for the business. */
  personAddress: Address;
}

export interface Customer {
  /** What a demo customer is useful for, in the list that the service prints. */
  note: string;
  custId: string;
  loginId: string;
  userId: string;
  /** For signing in, like the user id; stays the same if the address in the profile changes. */
  email: string;
  password: string;
  mpin?: string;
  firstName: string;
  lastName: string;
  phoneCode: string;
  mobile: string;
  residence: Residence;
  accountType: 'INDIVIDUAL' | 'BUSINESS';
  category: 'BLUE' | 'SILVER' | 'GOLD' | 'PLATINUM';
  /** `TEMPORARY` customers haven't completed the registration. */
  registration: 'EXISTINGUSER' | 'NEWUSER' | 'TEMPORARY';
  identityCheck:
    'passed' | 'unidentified' | 'documentsDue' | 'businessDocumentsDue' | 'businessFailed';
  /** Those of the `businessDocuments` that a business still has to upload. */
  documentsDue?: string[];
  /** Undefined until the customer has named one. */
  occupation?: CustomerOccupation;
  profile: Profile;
  business?: Business;
  /** The number that replaces `mobile` once the customer has proved it with a code. */
  newMobile?: { number: string; isProved: boolean };
  /** The bank's staff registered this customer, who has to confirm the profile once. */
  isMigrated: boolean;
  /** Whether the customer works in a cash-intensive occupation; undefined until answered. */
  riskFlag?: 'Y' | 'N';
  hasAcceptedTerms: boolean;
  hasTouchId: boolean;
  lastLogin?: Date;
  notifications: string[];
  accounts: BankAccount[];
  recipients: Recipient[];
  recipientRequests: RecipientRequest[];
  transfers: Transfer[];
  referrals: Referral[];
  /** Entered for the transfer that the customer is making. */
  promoCode?: string;
  /** The transfer that the bank has checked, and that the customer may now confirm. */
  checkedTransfer?: { recipientId: string; price: TransferPrice };
  /** The one-time password for a transfer: sent, or entered and valid for one transfer. */
  transferCode?: 'sent' | 'entered';
}

/** What the bank requires from every business, in the order that requests and responses use. */
export const businessDocuments = [
  'Article of Incorporation',
  'W8/W9 Certificate',
  'Address Proof',
  'Board Resolution',
  'Beneficial Ownership Details',
  'Ownership structure',
];

/** Whether the bank knows who the customer is. A business may send some documents later. */
export const isIdentified = ({ identityCheck }: Customer) =>
  identityCheck === 'passed' || identityCheck === 'businessDocumentsDue';

/** Whether the bank knows how all recipients are related to the customer. */
export const hasRelationships = ({ recipients }: Customer) =>
  recipients.every(({ relationship }) => relationship);
