import { INDIA_ID } from './catalogues';
import type { Customer } from './customer';
import type { Sessions } from './sessions';

const CODE_VALIDITY = 10 * 60 * 1000;

/** What a visitor says before anything is proved. */
type Beginning = Pick<Customer, 'email' | 'firstName' | 'mobile' | 'residence'>;

interface SignUp {
  customer: Customer;
  /** The bearer token that the right code brings to life. */
  token: string;
  sentAt: number;
}

/** The sign-ups under way, each by the app's name for it. Their customers are provisional. */
export class SignUps {
  private readonly signUps = new Map<string, SignUp>();
  private lastNumber = 700_900;

  constructor(private readonly sessions: Sessions) {}

  /** Sends a code, the first or another one, and gives the token that goes with it. */
  sendCode(sessionId: string, beginning: Beginning): string {
    const earlier = this.signUps.get(sessionId)?.customer;
    const customer =
      earlier?.email === beginning.email ? earlier : newcomer(String(++this.lastNumber), beginning);
    const token = this.sessions.open(customer, true);
    this.signUps.set(sessionId, { customer, token, sentAt: Date.now() });
    return token;
  }

  /** A right code opens the rest of the sign-up. */
  checkCode(sessionId: string, customer: Customer, isRight: boolean): boolean {
    const signUp = this.signUps.get(sessionId);
    if (signUp?.customer !== customer || !isRight) return false;
    if (Date.now() > signUp.sentAt + CODE_VALIDITY) return false;
    this.sessions.complete(signUp.token);
    return true;
  }
}

/** A customer of whom next to nothing is known yet; no password opens the account. */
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
