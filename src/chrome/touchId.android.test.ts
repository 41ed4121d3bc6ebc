/*
 * Runs enableTouchId with a mocked secure store and a service stub that accepts each request, then
 * checks the stored flag, the toasts and what the service was told. The outcome of setItemAsync
 * plays the part of the prompt: it resolves for a match and rejects for a cancelled one.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import * as SecureStore from 'expo-secure-store';
import { getPrefData, storePrefData } from '#/core/store/deviceStore';
import { enableTouchId } from './touchId';

jest.mock('expo-secure-store');

const ShowToast = jest.fn();
const makeAPICall = jest.fn((_request, onSuccess) => onSuccess?.({ status: 'success' }));
/**
 * Without a password, enableTouchId would return before it reaches the service or the prompt.
 */
const context = { ShowToast, iphoneX: false, password: 'Secret#1' };
const enable = (isOffered?: boolean) => enableTouchId({ makeAPICall, context, isOffered });

beforeEach(async () => {
  // This forgets recorded calls but keeps implementations, so the mocks that a test made fail are
  // set to succeed again below.
  jest.clearAllMocks();
  await AsyncStorage.clear();
  jest.mocked(SecureStore.canUseBiometricAuthentication).mockReturnValue(true);
  jest.mocked(SecureStore.deleteItemAsync).mockResolvedValue();
  jest.mocked(SecureStore.setItemAsync).mockResolvedValue();
});

test.each([
  ['the menu', false, 'Touch ID enabled successfully'],
  ['an offer', true, 'Fingerprint Enabled '],
])('a match switches on the biometric login from %s', async (_case, isOffered, message) => {
  expect(await enable(isOffered)).toBe(true);
  expect(await getPrefData('Touch_id_flag')).toBe('true');
  expect(ShowToast.mock.calls).toEqual([[{ message, align: 'center' }]]);
});

test('cancelling the prompt switches the biometric login off here and at the service, as the earlier password is gone', async () => {
  // The flag starts as "true", so finding it undefined later proves that it was removed.
  storePrefData('Touch_id_flag', 'true');
  jest.mocked(SecureStore.setItemAsync).mockRejectedValue(new Error('User canceled'));
  expect(await enable()).toBe(false);
  expect(await getPrefData('Touch_id_flag')).toBeUndefined();
  expect(ShowToast).not.toHaveBeenCalled();
  // "Y" goes out before the prompt, and "N" takes it back once saving fails.
  expect(makeAPICall.mock.calls.map(([{ payload }]) => payload.touchId)).toEqual(['Y', 'N']);
});

test('a phone without biometrics shows an error and registers nothing', async () => {
  jest.mocked(SecureStore.canUseBiometricAuthentication).mockReturnValue(false);
  expect(await enable()).toBe(false);
  expect(makeAPICall).not.toHaveBeenCalled();
  expect(ShowToast.mock.lastCall[0]).toMatchObject({ errortype: 'error' });
});
