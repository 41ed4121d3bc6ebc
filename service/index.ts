import { parseArgs } from 'node:util';
import { useLocalSettings } from '../scripts/settings.mjs';
import { testDeposits } from './bank/bankAccounts';
import { startService } from './startService';

const { values } = parseArgs({
  options: {
    port: { type: 'string' },
    host: { type: 'string' },
    /** The address of the app, if this service doesn't host it. */
    app: { type: 'string' },
  },
});

useLocalSettings();
const port = Number(values.port ?? process.env.PORT ?? 0);

startService({ port, host: values.host }).then(
  ({ address, bank }) => {
    console.log(`
The app is at ${values.app ?? address}

It talks to a small service on this machine that stands in for the bank. This service is no part of
the product and forgets everything when it stops (Ctrl+C).

Sign in as one of its customers. The one-time password is always ${bank.oneTimePassword}.
`);
    const row = (...cells: string[]) => cells.map((cell) => cell.padEnd(13)).join('');
    console.log(row('User ID', 'Password', 'MPIN', 'The customer'));
    for (const { userId, password, mpin = '-', note } of bank.customers) {
      console.log(row(userId, password, mpin, note));
    }
    console.log(`\nPromo codes: ${[...bank.prices.promoCodes.keys()].join(', ')}`);
    console.log(`
Those who forget a user ID or an MPIN are asked who they are: asha has the mobile number
+49 15112345601, the birthday 12-04-1988 and the ZIP code 60311.

Pages without a menu entry:
/track-Transfer     follows a transfer, such as G2N10000031 of asha
/manage-my-account  shows the customer's own bank accounts; test deposits are always ${testDeposits.join(' and ')}`);
  },
  (error: Error) => {
    console.error(`The local service cannot start: ${error.message}`);
    process.exitCode = 1;
  },
);
