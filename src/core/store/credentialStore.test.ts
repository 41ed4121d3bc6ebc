/*
 * Follows a password through saving, release and deletion, with Expo's biometric and keychain
 * modules mocked. The fake keychain never asks for a match itself, so the tests inspect the
 * options passed to it, or make the mocks refuse.
 */
import * as LocalAuthentication from 'expo-local-authentication';
import * as SecureStore from 'expo-secure-store';
import {
  forgetCredential,
  getBiometry,
  hasCredentialOf,
  saveCredential,
  releaseCredential,
} from './credentialStore';
import { fakeKeychain } from './keychainForTests';

jest.mock('expo-local-authentication');
jest.mock('expo-secure-store');

const credential = { userId: 'A@B.TEST', password: 'secret' };
let entries: Map<string, string>;

beforeEach(() => {
  entries = fakeKeychain();
  // A list without `FACIAL_RECOGNITION`, which `getBiometry` reports as Touch ID on iOS.
  jest.mocked(LocalAuthentication.supportedAuthenticationTypesAsync).mockResolvedValue([1]);
  jest.mocked(LocalAuthentication.authenticateAsync).mockResolvedValue({ success: true });
});

test('a password is saved and released only with biometric authentication', async () => {
  expect(await getBiometry()).toBe('TouchID');
  expect(await saveCredential(credential)).toBe(true);
  expect(await releaseCredential()).toEqual(credential);
  // The first write is the password's and the second the user id's, which has no guard.
  const [[, kept, guard] = []] = jest.mocked(SecureStore.setItemAsync).mock.calls;
  expect(kept).toContain('secret');
  // The last read is still that of `releaseCredential`. `hasCredentialOf` reads without a guard,
  // so it may only be called after this loop.
  for (const options of [guard, jest.mocked(SecureStore.getItemAsync).mock.lastCall?.[1]]) {
    expect(options).toMatchObject({ requireAuthentication: true });
  }
  // The saved id is in capitals; the comparison ignores case.
  expect(await hasCredentialOf('a@b.test')).toBe(true);
  expect(await hasCredentialOf('somebody else')).toBe(false);
  await forgetCredential();
  expect(await releaseCredential()).toBeUndefined();
  expect(entries.size).toBe(0);
});

test('without a biometric match, no password is saved or released', async () => {
  // This earlier password must be gone after the failed match below, because `saveCredential`
  // deletes it before it asks.
  await saveCredential({ userId: 'a', password: 'earlier' });
  jest
    .mocked(LocalAuthentication.authenticateAsync)
    .mockResolvedValue({ success: false, error: 'user_cancel' });
  expect(await saveCredential(credential)).toBe(false);
  expect(await releaseCredential()).toBeUndefined();
  // Now the keychain itself refuses the read. The rejection must come out as undefined, not as an
  // error.
  jest
    .mocked(SecureStore.getItemAsync)
    .mockRejectedValue(new Error('User canceled the operation.'));
  expect(await releaseCredential()).toBeUndefined();
});

test('a device without biometrics saves no password', async () => {
  // `fakeKeychain` sets this back to true before each test.
  jest.mocked(SecureStore.canUseBiometricAuthentication).mockReturnValue(false);
  expect(await getBiometry()).toBeUndefined();
  expect(await saveCredential(credential)).toBe(false);
  expect(entries.size).toBe(0);
});
