import { generateKeyPairSync } from 'node:crypto';
import { settings } from '#/core/settings';
import { startService, type Service } from './startService';

/** Gives each test of a file a service of its own, which the app's requests reach. */
export function serviceForTests(): () => Service {
  const keys = generateKeyPairSync('rsa', {
    modulusLength: 2048,
    publicKeyEncoding: { type: 'spki', format: 'pem' },
    privateKeyEncoding: { type: 'pkcs8', format: 'pem' },
  });
  process.env.LOCAL_SERVICE_PRIVATE_KEY = keys.privateKey;
  settings.servicePublicKey = keys.publicKey;

  let service: Service | undefined;
  beforeEach(async () => {
    service = await startService();
    settings.serviceUrl = service.address;
  });
  afterEach(() => service?.close());
  return () => {
    if (!service) throw new Error('The service runs only during a test.');
    return service;
  };
}
