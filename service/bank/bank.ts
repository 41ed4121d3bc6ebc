import { PartnerVisits } from './bankAccounts';
import type { Customer } from './customer';
import { makeDemoCustomers } from './demoCustomers';
import { Logins } from './logins';
import { Payments } from './payments';
import { makePrices } from './prices';
import { Sessions } from './sessions';

/** All that one running service knows. A recipient or transfer belongs to its customer. */
export class Bank {
  readonly customers = makeDemoCustomers();
  readonly prices = makePrices();
  readonly sessions = new Sessions();
  readonly payments = new Payments();
  readonly partnerVisits = new PartnerVisits();
  readonly logins = new Logins(this.sessions);
  /** The codes of the captchas that nobody has answered yet, by their id. */
  readonly captchas = new Map<string, string>();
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
