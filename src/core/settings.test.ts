/*
 * Loads the build configuration with good and bad environment variables and checks whether it
 * accepts them. A case lays its changes over one valid set of values, imports `app.config` afresh
 * and, where the build must fail, expects an error that names the variable at fault. The variables
 * live in the global `process.env`, so they are reset after each case.
 */
import { generateKeyPairSync } from 'node:crypto';
import files from 'node:fs';

/**
 * A PEM text has line breaks. Here each becomes the two characters `\n`, the form that
 * `settings.servicePublicKey` turns back into line breaks.
 */
const oneLine = (pem: string | Buffer) => pem.toString().replace(/\n/g, '\\n');

const pem = (modulusLength: number) =>
  oneLine(
    generateKeyPairSync('rsa', { modulusLength }).publicKey.export({ type: 'spki', format: 'pem' }),
  );

const { publicKey, privateKey } = generateKeyPairSync('rsa', { modulusLength: 2048 });

const sound = {
  EXPO_PUBLIC_SERVICE_URL: 'https://service.test',
  EXPO_PUBLIC_HOME_PAGE: 'https://app.test/',
  EXPO_PUBLIC_SERVICE_PUBLIC_KEY: pem(2048),
};
const before = { ...process.env };
afterEach(() => {
  // Assigns a copy, since `build` writes into `process.env` and would otherwise change `before`
  // itself.
  process.env = { ...before };
});

/** Loads the configuration as a build does. */
async function build(changes: Record<string, string>) {
  // Later sources win, so a case can override a valid value, even with an empty string.
  Object.assign(process.env, sound, changes);
  // A module runs once per registry. Without a registry of its own, a later case would get the
  // configuration already loaded, and its settings would go unchecked.
  await jest.isolateModulesAsync(async () => {
    await import('../../app.config');
  });
}

test.each([
  ['a service on the internet', {}],
  [
    'a service at the address of the page',
    { EXPO_PUBLIC_SERVICE_URL: '', EXPO_PUBLIC_HOME_PAGE: '' },
  ],
  [
    'a local service without encryption',
    {
      EXPO_PUBLIC_SERVICE_URL: 'http://192.168.1.5:4000',
      EXPO_PUBLIC_HOME_PAGE: '',
      EXPO_PUBLIC_REMOVE_ENCRYPTION: 'true',
    },
  ],
  [
    'a service on this machine',
    { EXPO_PUBLIC_SERVICE_URL: 'http://[::1]:4000', EXPO_PUBLIC_HOME_PAGE: '' },
  ],
])('a build accepts the settings for %s', async (_case, changes) => {
  await expect(build(changes)).resolves.toBeUndefined();
});

// One value is wrong per case, while the rest stay as in `sound`. That is why REMOVE_ENCRYPTION
// fails here with "true": the service address is still https:, whereas the local http: service
// above may use it. The host names starting with "10." and "192.168." only look like local
// addresses.
test.each([
  ['EXPO_PUBLIC_SERVICE_PUBLIC_KEY', pem(1024)],
  ['EXPO_PUBLIC_SERVICE_PUBLIC_KEY', oneLine(privateKey.export({ type: 'pkcs8', format: 'pem' }))],
  [
    'EXPO_PUBLIC_SERVICE_PUBLIC_KEY',
    pem(2048) + oneLine(privateKey.export({ type: 'pkcs1', format: 'pem' })),
  ],
  ['EXPO_PUBLIC_SERVICE_PUBLIC_KEY', oneLine(publicKey.export({ type: 'pkcs1', format: 'pem' }))],
  ['EXPO_PUBLIC_HOME_PAGE', 'http://app.test/'],
  ['EXPO_PUBLIC_HOME_PAGE', 'http://localhost/'],
  ['EXPO_PUBLIC_REMOVE_ENCRYPTION', 'true'],
  ['EXPO_PUBLIC_SERVICE_URL', 'https://service.test/?country=de'],
  ['EXPO_PUBLIC_SERVICE_URL', 'https:service.test'],
  ['EXPO_PUBLIC_SERVICE_URL', 'http://10.bank.test'],
  ['EXPO_PUBLIC_SERVICE_URL', 'http://192.168.bank.test'],
  ['EXPO_PUBLIC_SERVICE_URL', 'http://[2001:db8::1]'],
])('a build fails if %s is invalid', async (name, value) => {
  await expect(build({ [name]: value })).rejects.toThrow(name);
});

test.each(['EXPO_PUBLIC_SERVICE_URL', 'EXPO_PUBLIC_HOME_PAGE'])(
  'a build with an https: address as %s rejects settings generated for the local service',
  async (name) => {
    // The same store key as in `settings` below, so that the environment matches the file.
    const made = 'EXPO_PUBLIC_STORE_KEY=made-on-this-one\n';
    jest.spyOn(files, 'existsSync').mockReturnValue(true);
    jest.spyOn(files, 'readFileSync').mockReturnValue(made);
    const settings = {
      EXPO_PUBLIC_SERVICE_URL: '',
      EXPO_PUBLIC_HOME_PAGE: '',
      EXPO_PUBLIC_STORE_KEY: 'made-on-this-one',
    };
    // Passing first with both addresses empty shows that the https: address alone causes the
    // failure that follows.
    await expect(build(settings)).resolves.toBeUndefined();
    await expect(build({ ...settings, [name]: 'https://app.test/' })).rejects.toThrow('STORE_KEY');
  },
);
