import {
  AuthenticationType,
  authenticateAsync,
  supportedAuthenticationTypesAsync,
} from 'expo-local-authentication';
import * as SecureStore from 'expo-secure-store';
import { Platform } from 'react-native';
import { fromJson } from '#/core/json';

/** What the biometric login signs in with. */
export interface Credential {
  userId: string;
  password: string;
}

export type Biometry = 'FaceID' | 'TouchID' | 'Fingerprint';

const entry = 'biometric_login';
/** The user id that the password belongs to; readable without a biometric match. */
const ownerEntry = 'biometric_login_user';

/** The biometric method that can protect a password on this device; undefined if there is none. */
export async function getBiometry(): Promise<Biometry | undefined> {
  try {
    if (!SecureStore.canUseBiometricAuthentication()) return undefined;
    if (Platform.OS !== 'ios') return 'Fingerprint';
    const types = await supportedAuthenticationTypesAsync();
    return types.includes(AuthenticationType.FACIAL_RECOGNITION) ? 'FaceID' : 'TouchID';
  } catch {
    return undefined;
  }
}

const promptFor = (biometry: Biometry) =>
  biometry === 'FaceID' ? 'Scan you Face' : 'Scan your finger';

const guardedBy = (biometry: Biometry): SecureStore.SecureStoreOptions => ({
  requireAuthentication: true,
  authenticationPrompt: promptFor(biometry),
  keychainAccessible: SecureStore.WHEN_PASSCODE_SET_THIS_DEVICE_ONLY,
});

/**
 * Asks for a biometric match and stores the customer's password behind it. Returns false if the
 * device has no biometrics or the match fails. A failed match also deletes an earlier password.
 */
export async function saveCredential(credential: Credential): Promise<boolean> {
  const biometry = await getBiometry();
  if (!biometry) return false;
  await forgetCredential();
  try {
    // Android asks for a match when storing. iOS asks only when reading, so the app asks here.
    if (Platform.OS === 'ios') {
      const match = await authenticateAsync({
        promptMessage: promptFor(biometry),
        cancelLabel: 'Cancel',
        disableDeviceFallback: true,
      });
      if (!match.success) return false;
    }
    await SecureStore.setItemAsync(entry, JSON.stringify(credential), guardedBy(biometry));
    await SecureStore.setItemAsync(ownerEntry, credential.userId);
    return true;
  } catch {
    return false;
  }
}

/** Asks for a biometric match and returns the stored password; undefined without a match. */
export async function releaseCredential(): Promise<Credential | undefined> {
  const biometry = await getBiometry();
  if (!biometry) return undefined;
  try {
    const kept = await SecureStore.getItemAsync(entry, guardedBy(biometry));
    return kept ? fromJson<Credential>(kept) : undefined;
  } catch {
    return undefined;
  }
}

/** Whether this user's password is stored; doesn't ask for a match. */
export async function hasCredentialOf(userId: string): Promise<boolean> {
  const owner = await SecureStore.getItemAsync(ownerEntry).catch(() => null);
  // A sign-up has the user id in capitals, a login as the service writes it.
  return owner?.toUpperCase() === userId.toUpperCase();
}

export async function forgetCredential(): Promise<void> {
  await SecureStore.deleteItemAsync(entry).catch(() => {});
  await SecureStore.deleteItemAsync(ownerEntry).catch(() => {});
}
