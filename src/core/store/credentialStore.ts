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
/** Whose password it is; read without a match. */
const ownerEntry = 'biometric_login_user';

/** The biometry that can guard a password on this device, or nothing. */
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
 * Asks for a biometric match and keeps the customer's password behind it, in place of an earlier one.
 * False when the device has no biometry or the customer was not recognised; then nothing is kept.
 */
export async function keepCredential(credential: Credential): Promise<boolean> {
  const biometry = await getBiometry();
  if (!biometry) return false;
  await forgetCredential();
  try {
    // Android asks when it stores. iOS asks only when it reads, so it is asked here.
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

/** Asks for a biometric match and gives the kept password; nothing without a match. */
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

/** Whether the password of this user is kept; nobody is asked for a match. */
export async function hasCredentialOf(userId: string): Promise<boolean> {
  const owner = await SecureStore.getItemAsync(ownerEntry).catch(() => null);
  // A sign-up knows the user id in capitals, a login as the service writes it.
  return owner?.toUpperCase() === userId.toUpperCase();
}

/** Forgets the kept password; done when it is gone. */
export async function forgetCredential(): Promise<void> {
  await SecureStore.deleteItemAsync(entry).catch(() => {});
  await SecureStore.deleteItemAsync(ownerEntry).catch(() => {});
}
