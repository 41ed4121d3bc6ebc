import { INDIA_ID } from './catalogues';
import type { Customer } from './customer';
import type { Sessions } from './sessions';

const CODE_VALIDITY = 10 * 60 * 1000;

/** What a visitor enters before anything is proved. */
type Beginning = Pick<Customer, 'email' | 'firstName' | 'mobile' | 'residence'>;

interface SignUp {
  customer: Customer;
  /** The bearer token, which becomes valid with the right code. */
  token: string;
  sentAt: number;
}

/** Pending sign-ups, by the app's id for them. Their customers are provisional. */
export class SignUps {
  private readonly signUps = new Map<string, SignUp>();
  private lastNumber = 700_900;

  constructor(private readonly sessions: Sessions) {}

  /** Sends the first or another code, and returns the bearer token that it makes valid. */
  sendCode(sessionId: string, beginning: Beginning): string {
    const earlier = this.signUps.get(sessionId)?.customer;
    const customer =
      earlier?.email === beginning.email ? earlier : newcomer(String(++this.lastNumber), beginning);
    const token = this.sessions.open(customer, true);
    this.signUps.set(sessionId, { customer, token, sentAt: Date.now() });
    return token;
  }

  /** Returns whether the code is right; if so, the sign-up can continue. */
  checkCode(sessionId: string, customer: Customer, isRight: boolean): boolean {
    const signUp = this.signUps.get(sessionId);
    if (signUp?.customer !== customer || !isRight) return false;
    if (Date.now() > signUp.sentAt + CODE_VALIDITY) return false;
    this.sessions.complete(signUp.token);
    return true;
  }
}

/** A provisional customer. With no password yet, nobody can log in to the account. */
const newcomer = (custId: string, beginning: Beginning): Customer => ({
  ...beginning,
  note: 'is signing up',
  custId,
  loginId: `8${custId}`,
  userId: beginning.email,
  password: '',
  lastName: '',
  phoneCode: '',
  accountType: 'INDIVIDUAL',
  category: 'BLUE',
  registration: 'TEMPORARY',
  identityCheck: 'passed',
  profile: {
    birthDate: '',
    gender: 'F',
    citizenshipId: INDIA_ID,
    address1: '',
    address2: '',
    zip: '',
    city: '',
    email: beginning.email,
    wantsNews: false,
  },
  isMigrated: false,
  hasAcceptedTerms: false,
  hasTouchId: false,
  notifications: [],
  accounts: [],
  recipients: [],
  recipientRequests: [],
  transfers: [],
  referrals: [],
});
