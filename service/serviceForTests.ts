import { beginSession } from '#/core/session';
import { settings } from '#/core/settings';
import { storePrefData } from '#/core/store/deviceStore';
import type { Customer } from './bank/customer';
import { renewKeys } from './keysForTests';
import { startService, type Service } from './startService';
import { storedLogin } from './storedLogin';

/** Gives each test of a file a service of its own, which the app's requests reach. */
export function serviceForTests(): () => Service {
  settings.servicePublicKey = renewKeys().publicKey;

  let service: Service | undefined;
  beforeEach(async () => {
    service = await startService();
    settings.serviceUrl = service.address;
  });
  afterEach(async () => {
    await service?.close();
    expect(service?.faults).toEqual([]);
  });
  return () => {
    if (!service) throw new Error('The service runs only during a test.');
    return service;
  };
}

/** The demo customer who has everything, and nothing due. */
export function findAsha({ bank }: Service): Customer {
  const customer = bank.findCustomer('asha');
  if (!customer) throw new Error('The demo bank has no Asha');
  return customer;
}

/** Signs Asha in on this device, with all that a login keeps. */
export function signInAsha(service: Service): Customer {
  const customer = findAsha(service);
  // She was the last one here, so nothing of another customer has to go.
  storePrefData('accounts_of', Number(customer.custId));
  beginSession(storedLogin(service, customer));
  return customer;
}
