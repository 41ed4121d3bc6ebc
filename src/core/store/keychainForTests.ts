import * as SecureStore from 'expo-secure-store';

/** Gives a test that mocks `expo-secure-store` an in-memory keychain, and returns its entries. */
export function fakeKeychain(): Map<string, string> {
  const entries = new Map<string, string>();
  jest.mocked(SecureStore.canUseBiometricAuthentication).mockReturnValue(true);
  jest.mocked(SecureStore.getItemAsync).mockImplementation(async (key) => entries.get(key) ?? null);
  jest
    .mocked(SecureStore.setItemAsync)
    .mockImplementation(async (key, value) => void entries.set(key, value));
  jest
    .mocked(SecureStore.deleteItemAsync)
    .mockImplementation(async (key) => void entries.delete(key));
  return entries;
}
