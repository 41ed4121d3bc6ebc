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
  /** Missing for a visitor. */
  customer?: Customer;
  stars: number;
  reasons: string[];
  description: string;
}

/** All that one running service knows. A recipient or transfer belongs to its customer. */
export class Bank {
  readonly customers = makeDemoCustomers();
  readonly prices = makePrices();
  readonly sessions = new Sessions();
  readonly payments = new Payments();
  readonly partnerVisits = new PartnerVisits();
  /** Who is being identified by video, by the number of the call. */
  readonly identifications = new Map<string, Customer>();
  readonly logins = new Logins(this.sessions);
  readonly signUps = new SignUps(this.sessions);
  /** Each for one purpose: a migrated customer's first password, and what others have forgotten or set anew. */
  readonly contactProofs = new ContactProofs();
  readonly passwordProofs = new ContactProofs();
  readonly userIdProofs = new ContactProofs();
  readonly mpinProofs = new ContactProofs();
  /** The codes of the captchas that nobody has answered yet, by their id. */
  readonly captchas = new Map<string, string>();
  /** What partners have told of people whom they send here, by the id in their link. */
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
  /** What customers and visitors have said of the app. */
  readonly feedback: Feedback[] = [];
  /** The code that every customer gets, so that no telephone is needed. */
  oneTimePassword = '246810';
  news = {
    forVisitors: 'Send money to India at today’s best rate.',
    forCustomers: 'Transfers made before 15:00 are paid in India on the same day.',
  };

  private lastAccountId = 2100;
  nextAccountId = () => String(++this.lastAccountId);

  /** One name for a customer's user id and e-mail; others are their own. */
  nameOf = (login: string) => this.findCustomer(login)?.userId ?? login;

  /** By user id or e-mail, in any letter case. */
  findCustomer(login: string): Customer | undefined {
    const wanted = login.trim().toUpperCase();
    return this.customers.find(({ userId, email }) =>
      [userId, email].some((name) => name.toUpperCase() === wanted),
    );
  }
}
