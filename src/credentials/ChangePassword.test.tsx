/*
 * Runs the password change against a test service, starting from a device whose biometric login
 * holds the old password. `sendPassword` fills in and submits the form, and `changePassword` also
 * confirms the popup that follows. The tests then compare what remains in the keychain, the
 * preferences and the app context for the two platforms, and for a customer who leaves before the
 * response.
 */
import { fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import * as LocalAuthentication from 'expo-local-authentication';
import { Platform } from 'react-native';
import { openScreen } from '#/app/screenForTests';
import { hasCredentialOf, saveCredential } from '#/core/store/credentialStore';
import { getPrefData, storePrefData } from '#/core/store/deviceStore';
import { fakeKeychain } from '#/core/store/keychainForTests';
import { serviceForTests, signInAsha } from '../../service/serviceForTests';
import ChangePassword from './ChangePassword';

jest.mock('expo-secure-store');
jest.mock('expo-local-authentication');

const service = serviceForTests();
const password = 'Changed#1';

// Also undoes `replaceProperty`, so the Android platform does not leak into the next test.
afterEach(() => jest.restoreAllMocks());

async function sendPassword() {
  const keychain = fakeKeychain();
  const customer = signInAsha(service());
  const { userId } = customer;
  jest.mocked(LocalAuthentication.supportedAuthenticationTypesAsync).mockResolvedValue([1]);
  jest.mocked(LocalAuthentication.authenticateAsync).mockResolvedValue({ success: true });
  storePrefData('Touch_id_flag', 'true');
  // Without this old credential, an empty keychain at the end of a test would prove nothing.
  await saveCredential({ userId, password: customer.password });

  const page = await openScreen((props) => <ChangePassword {...props} />);
  // The `^` matters: without it, "New Password" would also match the hint of the "Confirm New
  // Password" field, and `getByHintText` throws if it finds two.
  const type = (label: string, text: string) =>
    fireEvent.changeText(screen.getByHintText(new RegExp(`^${label}`)), text);
  await type('Current Password', customer.password);
  await type('New Password', password);
  await type('Confirm New Password', password);
  await userEvent.press(screen.getByText('Confirm'));
  return { ...page, keychain, customer };
}

async function changePassword() {
  const page = await sendPassword();
  await userEvent.press(await screen.findByText('OK'));
  return page;
}

test('on an iPhone, changing the password turns off the biometric login', async () => {
  const { keychain, context } = await changePassword();
  // The popup closes only after the old credential has been removed, so its disappearance tells
  // that the keychain can be checked.
  await waitFor(() => expect(screen.queryByText('Password changed')).toBeNull());
  expect(keychain.size).toBe(0);
  expect(await getPrefData('Touch_id_flag')).toBeUndefined();
  expect(context().password).toBe(password);
});

test('on Android, the biometric login can be enabled for the new password at once', async () => {
  // Must come before the page handles OK, since the platform is read at that moment.
  jest.replaceProperty(Platform, 'OS', 'android');
  const { keychain, customer, toasts } = await changePassword();
  await screen.findByText('Enable Touch Id');
  expect(await hasCredentialOf(customer.userId)).toBe(false);
  // Text matches are case-sensitive: "Ok" belongs to the biometric offer, "OK" to the popup before
  // it.
  await userEvent.press(screen.getByText('Ok'));
  await waitFor(() => expect(toasts()).toEqual(['Fingerprint Enabled ']));
  expect([...keychain.values()].join()).toContain(password);
});

test('a toast confirms the change if the customer has left the page', async () => {
  // Holds the response back, so that the blur arrives while the request is still running.
  service().delay('/changePass/changePassword', 300);
  const { keychain, tell, toasts } = await sendPassword();
  await tell('blur');
  await waitFor(() => expect(toasts()).toEqual(['Your password has been changed.']));
  expect(keychain.size).toBe(0);
});
