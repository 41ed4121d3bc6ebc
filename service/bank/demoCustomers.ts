/*
 * Builds the ten customers with whom the bank starts, each in a different state of registration,
 * identification or profile. Small builder functions supply a complete, unremarkable record, and
 * the list at the end passes only what makes a customer differ, so an entry there reads as a
 * description of its case. Transfers and requests point to recipients by id, and those ids have to
 * exist among the same customer's `recipients`. Past dates are counted back from the moment of the
 * call, so the histories look equally recent whenever the service starts.
 */
import { bankAccount } from './bankAccounts';
import { INDIA_ID } from './catalogues';
import {
  residences,
  type Business,
  type Customer,
  type Recipient,
  type RecipientRequest,
  type Referral,
  type Transfer,
} from './customer';

/**
 * In milliseconds, so dates built with it go back by whole spans of 24 hours, not by calendar
 * days.
 */
const DAY = 24 * 60 * 60 * 1000;

/** A customer with nothing due. The passwords work only with this local service. */
function customer(
  number: number,
  firstName: string,
  lastName: string,
  note: string,
  special: Partial<Customer> = {},
): Customer {
  // Derived from the first name, so first names have to differ: `Bank.findCustomer` returns the
  // first match and would never reach a second customer with the same user id.
  const userId = firstName.toLowerCase();
  const email = `${userId}.${lastName.toLowerCase()}@example.com`;
  // Customer 1 gets `custId` 700101, `loginId` 810201 and a mobile number ending in 601. `special`
  // is spread last, so even an explicit `undefined` replaces a default: that is how Leela has no
  // occupation and Ravi no last login. The spread is shallow, so a `profile` given there replaces
  // the whole default profile. Residence and phone code don't depend on each other; a customer
  // outside Germany needs both, as Ravi has the Netherlands with 31.
  return {
    note,
    custId: String(700100 + number),
    loginId: String(810200 + number),
    userId,
    email,
    password: `${firstName}@2024`,
    firstName,
    lastName,
    phoneCode: '49',
    mobile: `15112345${600 + number}`,
    residence: residences.germany,
    accountType: 'INDIVIDUAL',
    category: 'BLUE',
    registration: 'EXISTINGUSER',
    identityCheck: 'passed',
    occupation: {
      id: '501',
      name: 'Employed',
      incomeId: '10000673',
      income: '25k-50k',
      details: ['Rhine Engineering', '1-10 yrs'],
    },
    profile: {
      birthDate: '1988-04-12',
      gender: 'F',
      citizenshipId: INDIA_ID,
      address1: `${number} Garden Street`,
      address2: '',
      zip: '60311',
      city: 'Neustadt',
      email,
      wantsNews: false,
    },
    isMigrated: false,
    riskFlag: 'N',
    hasAcceptedTerms: true,
    hasTouchId: false,
    lastLogin: new Date(Date.now() - DAY),
    notifications: [],
    accounts: [],
    recipients: [],
    recipientRequests: [],
    transfers: [],
    referrals: [],
    ...special,
  };
}

export const recipient = (
  id: string,
  name: string,
  bank: string,
  accountNumber: string,
  special: Partial<Recipient> = {},
): Recipient => ({
  id,
  name,
  nickname: name.split(' ')[0]?.toLowerCase() ?? name,
  bank,
  accountNumber,
  isQuorlanAccount: bank === 'Quorlan Bank',
  isBusiness: false,
  relationship: 'Friend',
  email: `${name.split(' ')[0]?.toLowerCase()}@example.in`,
  city: 'MUMBAI',
  ...special,
});

/**
 * One number yields both ids, so it must be unique among the requests: 1 gives serial number 5101
 * and id `R9101`. The amount is text that includes its currency, such as `150 EUR`.
 */
const recipientRequest = (
  number: number,
  recipientId: string,
  amount: string,
  message: string,
  status: RecipientRequest['status'] = 'PENDING',
): RecipientRequest => ({
  serialNumber: String(5100 + number),
  id: `R${9100 + number}`,
  recipientId,
  amount,
  message,
  status,
});

/**
 * Describes a finished transfer unless `special` says otherwise, so one that is still open has to
 * pass its status. With `daysAgo` 0 the date is the moment of the call; 33 lies 33 times 24 hours
 * before it.
 */
const transfer = (
  trackingNumber: string,
  daysAgo: number,
  recipientId: string,
  paid: number,
  special: Partial<Transfer> = {},
): Transfer => ({
  trackingNumber,
  date: new Date(Date.now() - daysAgo * DAY),
  recipientId,
  paid,
  purposeId: '1',
  payment: 'Sofort',
  status: 'Paid',
  isFavourite: false,
  ...special,
});

/**
 * By default the friend hasn't reacted to the invitation. The two flags are independent, so a
 * friend who has sent money needs both, as the first of Asha's referrals shows.
 */
const referral = (email: string, daysAgo: number, done: Partial<Referral> = {}): Referral => ({
  email,
  date: new Date(Date.now() - daysAgo * DAY),
  hasRegistered: false,
  hasSentMoney: false,
  ...done,
});

/** A business in the same town as the customer who acts for it. */
const business = (name: string, special: Partial<Business> = {}): Business => ({
  name,
  tradeName: '',
  legalStatus: 'Limited company',
  incorporated: '01-Jun-2015',
  taxNumber: 'DE811907980',
  workPhone: '69123450',
  hasLargeOwner: true,
  socialSecurityNumber: '65170839J008',
  address: {
    line1: '14 Market Square',
    line2: '',
    zip: '60311',
    state: 'Bavaria',
    city: 'Neustadt',
  },
  personAddress: {
    line1: '3 Mill Lane',
    line2: '',
    zip: '60313',
    state: 'Bavaria',
    city: 'Neustadt',
  },
  ...special,
});

/**
 * The order matters: Asha gets the first three messages and Karan all seven, so a message inserted
 * near the top also changes what Asha sees.
 */
const news = [
  'Your transfer to Vikram has been paid.',
  'A new rate is waiting for you: 1 EUR is 90.25 INR today.',
  'Please check your mobile number in your profile.',
  'Quorlan is closed in India on Friday. Transfers are paid on Monday.',
  'You can now send up to 15,000 EUR in one transfer.',
  'Invite a friend and get a better rate for your next transfer.',
  'Your annual statement is ready.',
];

/** One customer for each page to which signing in can lead. */
export const makeDemoCustomers = (): Customer[] => [
  customer(1, 'Asha', 'Rao', 'ready to send money; has recipients and past transfers', {
    mpin: '1357',
    category: 'GOLD',
    notifications: news.slice(0, 3),
    accounts: [
      bankAccount('2001', 'salary', 'Sparkasse', 'DE89370400440532013000'),
      bankAccount('2002', 'savings', 'First Harbor Bank', '400155550022', {
        status: 'Validate Your Account',
      }),
      bankAccount('2003', 'travel', 'First Harbor Bank', '400155550033', {
        status: 'Verify Your Account',
      }),
      bankAccount('2004', 'household', 'Cedar Savings Bank', '71002244', {
        status: 'Statement Submission Pending',
        routingNumber: '900000022',
        isWithPartner: false,
      }),
      bankAccount('2005', 'rent', 'First Harbor Bank', '400155550055', {
        status: 'Re-Verify',
        type: 'Current / Checking',
      }),
      bankAccount('2006', 'reserve', 'Old Mill Bank', '55100066', {
        routingNumber: '900000033',
        isWithPartner: false,
        isOffline: true,
      }),
    ],
    recipients: [
      recipient('P1001', 'Vikram Rao', 'Quorlan Bank', '001201234567', { relationship: 'Brother' }),
      recipient('P1002', 'Meena Iyer', 'State Bank of India', '30214455667', {
        relationship: 'Mother',
        ifsc: 'SBIN0000300',
      }),
      recipient('P1003', 'Lotus Textiles', 'HDFC Bank', '50200011223344', { isBusiness: true }),
    ],
    recipientRequests: [
      recipientRequest(1, 'P1002', '150 EUR', 'For the new spectacles'),
      recipientRequest(2, 'P1001', '900 EUR', 'Rent for March', 'Expired'),
    ],
    transfers: [
      transfer('G2N10000031', 0, 'P1002', 250, {
        status: 'Request Received',
        payment: 'Quickwire',
      }),
      transfer('G2N10000022', 33, 'P1001', 1000, { isFavourite: true }),
      transfer('G2N10000014', 61, 'P1001', 500),
    ],
    referrals: [
      referral('priya.das@example.com', 70, { hasRegistered: true, hasSentMoney: true }),
      referral('anil.kumar@example.com', 40, { hasRegistered: true }),
      referral('tara.bose@example.com', 5),
    ],
  }),
  customer(2, 'Ravi', 'Menon', 'ready to send money; has just signed up', {
    registration: 'NEWUSER',
    lastLogin: undefined,
    residence: residences.netherlands,
    phoneCode: '31',
    riskFlag: undefined,
    hasAcceptedTerms: false,
  }),
  customer(3, 'Leela', 'Nair', 'must add an occupation to the profile', {
    residence: residences.france,
    phoneCode: '33',
    occupation: undefined,
  }),
  customer(4, 'Karan', 'Shah', 'must state the relationship to a recipient', {
    residence: residences.austria,
    phoneCode: '43',
    notifications: news,
    recipients: [
      recipient('P1041', 'Nisha Shah', 'Axis Bank', '917010045566778', { relationship: undefined }),
    ],
    transfers: [
      transfer('G2N10000041', 1, 'P1041', 12_500, { status: 'Request Received', payment: 'Tidal' }),
    ],
  }),
  customer(5, 'Divya', 'Pillai', 'must upload identity documents', {
    identityCheck: 'documentsDue',
  }),
  customer(6, 'Farah', 'Khan', 'must upload documents of a business', {
    accountType: 'BUSINESS',
    business: business('Khan Textiles', { tradeName: 'Silk & Cotton' }),
    identityCheck: 'businessDocumentsDue',
    documentsDue: ['Article of Incorporation', 'Board Resolution', 'Beneficial Ownership Details'],
  }),
  customer(7, 'Gopal', 'Das', 'has a business that failed its check', {
    accountType: 'BUSINESS',
    business: business('Das Engineering'),
    identityCheck: 'businessFailed',
  }),
  customer(8, 'Hema', 'Joshi', 'must confirm the profile that the bank entered', {
    residence: residences.sweden,
    phoneCode: '46',
    isMigrated: true,
  }),
  customer(9, 'Imran', 'Ali', 'must finish signing up', {
    residence: residences.ireland,
    phoneCode: '353',
    registration: 'TEMPORARY',
  }),
  customer(10, 'Jaya', 'Reddy', 'must prove their identity before the first transfer', {
    identityCheck: 'unidentified',
  }),
];
