/*
 * Starts the local service from the command line and prints a guide to it: the app's address, the
 * customers to sign in as, the promo codes and the pages without a menu entry. The customers,
 * codes and test deposits come from the running bank and its modules, so those parts of the guide
 * follow the data.
 */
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

// Has to run before the port is read and the service starts, so that both see whatever it puts
// into the environment.
useLocalSettings();
/**
 * The option wins over the variable: --port 8080 with PORT=3000 gives 8080, and with neither the
 * port is 0.
 */
const port = Number(values.port ?? process.env.PORT ?? 0);

startService({ port, host: values.host }).then(
  ({ address, bank }) => {
    console.log(`
The app is at ${values.app ?? address}

A small local service stands in for the bank. It is not part of the product, and it forgets
everything when you stop it (Ctrl+C).

Sign in as one of these customers. The one-time password is always ${bank.oneTimePassword}.
`);
    const row = (...cells: string[]) => cells.map((cell) => cell.padEnd(13)).join('');
    console.log(row('User ID', 'Password', 'MPIN', 'Customer'));
    for (const { userId, password, mpin = '-', note } of bank.customers) {
      console.log(row(userId, password, mpin, note));
    }
    console.log(`\nPromo codes: ${[...bank.prices.promoCodes.keys()].join(', ')}`);
    console.log(`
To recover a forgotten user ID or MPIN, asha needs her mobile number +49 15112345601, her date of
birth 12-04-1988 and her ZIP code 60311.

Some pages have no menu entry. Open them in the tab in which you signed in; a new tab signs you out.
/manage-my-account      the customer's bank accounts; test deposits are always ${testDeposits.join(' and ')}
/usa/my-rewards         the customer's tier in the reward programme
/usa/refer-friend       invitations to friends
/usa/all-notifications  the customer's notifications
/track-Transfer         the status of a transfer, such as asha's G2N10000031`);
  },
  (error: Error) => {
    // Handles a failed start, not an error thrown while the guide is printed. Setting exitCode
    // instead of exiting lets pending output finish.
    console.error(`The local service cannot start: ${error.message}`);
    process.exitCode = 1;
  },
);
