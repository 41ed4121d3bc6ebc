import * as LocalAuthentication from 'expo-local-authentication';
import * as SecureStore from 'expo-secure-store';
import {
  forgetCredential,
  getBiometry,
  keepCredential,
  releaseCredential,
} from './credentialStore';

jest.mock('expo-local-authentication');
jest.mock('expo-secure-store');

const credential = { userId: 'A@B.TEST', password: 'secret' };
const entries = new Map<string, string>();

beforeEach(() => {
  entries.clear();
  jest.mocked(SecureStore.canUseBiometricAuthentication).mockReturnValue(true);
  jest.mocked(SecureStore.getItemAsync).mockImplementation(async (key) => entries.get(key) ?? null);
  jest
    .mocked(SecureStore.setItemAsync)
    .mockImplementation(async (key, value) => void entries.set(key, value));
  jest
    .mocked(SecureStore.deleteItemAsync)
    .mockImplementation(async (key) => void entries.delete(key));
  jest.mocked(LocalAuthentication.supportedAuthenticationTypesAsync).mockResolvedValue([1]);
  jest.mocked(LocalAuthentication.authenticateAsync).mockResolvedValue({ success: true });
});

test('a password is kept and released behind the biometrics', async () => {
  expect(await getBiometry()).toBe('TouchID');
  expect(await keepCredential(credential)).toBe(true);
  expect(await releaseCredential()).toEqual(credential);
  for (const operation of [SecureStore.setItemAsync, SecureStore.getItemAsync]) {
    expect(jest.mocked(operation).mock.lastCall?.at(-1)).toMatchObject({
      requireAuthentication: true,
    });
  }
  await forgetCredential();
  expect(await releaseCredential()).toBeUndefined();
});

test('without a match nothing is kept and nothing is released', async () => {
  await keepCredential({ userId: 'a', password: 'earlier' });
  jest
    .mocked(LocalAuthentication.authenticateAsync)
    .mockResolvedValue({ success: false, error: 'user_cancel' });
  expect(await keepCredential(credential)).toBe(false);
  expect(await releaseCredential()).toBeUndefined();
  jest
    .mocked(SecureStore.getItemAsync)
    .mockRejectedValue(new Error('User canceled the operation.'));
  expect(await releaseCredential()).toBeUndefined();
});

test('a device without biometrics keeps nothing', async () => {
  jest.mocked(SecureStore.canUseBiometricAuthentication).mockReturnValue(false);
  expect(await getBiometry()).toBeUndefined();
  expect(await keepCredential(credential)).toBe(false);
  expect(entries.size).toBe(0);
});
