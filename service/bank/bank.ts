import { PartnerVisits } from './bankAccounts';
import { ContactProofs } from './contactProofs';
import type { Customer } from './customer';
import { makeDemoCustomers } from './demoCustomers';
import { Logins } from './logins';
import { Payments } from './payments';
import { makePrices } from './prices';
import { Sessions } from './sessions';
import { SignUps } from './signUps';

interface Feedback {
  /** Undefined for a visitor. */
  customer?: Customer;
  stars: number;
  reasons: string[];
  description: string;
}

/** All data of one running service. Recipients and transfers are stored with their customer. */
export class Bank {
  readonly customers = makeDemoCustomers();
  readonly prices = makePrices();
  readonly sessions = new Sessions();
  readonly payments = new Payments();
  readonly partnerVisits = new PartnerVisits();
  /** Customers who are being identified by video, by the id of the call. */
  readonly identifications = new Map<string, Customer>();
  readonly logins = new Logins(this.sessions);
  readonly signUps = new SignUps(this.sessions);
  /**
   * One-time passwords, separate for each purpose: `contactProofs` is for the profile and first
   * password of migrated customers, the others for forgotten credentials or a new MPIN.
   */
  readonly contactProofs = new ContactProofs();
  readonly passwordProofs = new ContactProofs();
  readonly userIdProofs = new ContactProofs();
  readonly mpinProofs = new ContactProofs();
  /** The codes of unanswered captchas, by their id. */
  readonly captchas = new Map<string, string>();
  /** What partners have passed on about people whom they send here, by the id in their link. */
  readonly leads = new Map([
    [
      'L4711',
      {
        fname: 'Tara',
        lname: 'Bose',
        mobile: '15119876543',
        email: 'tara.bose@example.com',
        dtobirth: '1991-03-05',
      },
    ],
  ]);
  readonly feedback: Feedback[] = [];
  /** The same code for every customer, so that no phone is needed. */
  oneTimePassword = '246810';
  news = {
    forVisitors: 'Send money to India at today’s best rate.',
    forCustomers: 'Transfers made before 15:00 are paid in India on the same day.',
  };

  private lastAccountId = 2100;
  nextAccountId = () => String(++this.lastAccountId);

  /** Returns the user id for a customer's user id or email address, and other names unchanged. */
  nameOf = (login: string) => this.findCustomer(login)?.userId ?? login;

  /** Finds a customer by user id or email address, ignoring case. */
  findCustomer(login: string): Customer | undefined {
    const wanted = login.trim().toUpperCase();
    return this.customers.find(({ userId, email }) =>
      [userId, email].some((name) => name.toUpperCase() === wanted),
    );
  }
}
