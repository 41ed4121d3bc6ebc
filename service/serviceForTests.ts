import { beginSession } from '#/core/session';
import { settings } from '#/core/settings';
import { storePrefData } from '#/core/store/deviceStore';
import type { Customer } from './bank/customer';
import { renewKeys } from './keysForTests';
import { startService, type Service } from './startService';
import { storedLogin } from './storedLogin';

/** Starts a new service for each test of a file, and connects the app to it. */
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

/** Returns the demo customer who has something of everything, and nothing due. */
export function findAsha({ bank }: Service): Customer {
  const customer = bank.findCustomer('asha');
  if (!customer) throw new Error('The demo bank has no Asha');
  return customer;
}

/** Signs in Asha on this device, and stores what a login does. */
export function signInAsha(service: Service): Customer {
  const customer = findAsha(service);
  // As if she had been the last customer here, so that nothing of another one has to be removed.
  storePrefData('accounts_of', Number(customer.custId));
  beginSession(storedLogin(service, customer));
  return customer;
}
