/*
 * Walks through a whole password recovery, from the user id to the new password, against a fake
 * service, and then looks at what is left in the phone's keychain. Both tests share
 * `replacePassword` and differ in one thing: whether the credential kept on the phone belongs to
 * Asha, whose password is replaced, or to someone else.
 */
import { fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import * as LocalAuthentication from 'expo-local-authentication';
import { openScreen } from '#/app/screenForTests';
import { saveCredential } from '#/core/store/credentialStore';
import { storePrefData, storeValues } from '#/core/store/deviceStore';
import { fakeKeychain } from '#/core/store/keychainForTests';
import { messages } from '#/core/tables/messages';
import { findAsha, serviceForTests } from '../../../service/serviceForTests';
import ForgotPasswordForm from './ForgotPasswordForm';

jest.mock('expo-secure-store');
jest.mock('expo-local-authentication');

const service = serviceForTests();

/** Replaces Asha's password on a phone that keeps the last user's old one. Returns its keychain. */
async function replacePassword(lastUserId: string) {
  const keychain = fakeKeychain();
  jest.mocked(LocalAuthentication.supportedAuthenticationTypesAsync).mockResolvedValue([1]);
  jest.mocked(LocalAuthentication.authenticateAsync).mockResolvedValue({ success: true });
  // The id is stored as 'asha' but typed as 'ASHA' below, so the first test also needs the two to
  // match despite their case.
  storeValues({ user_id: lastUserId, email_Id: `${lastUserId}@example.com` });
  storePrefData('Touch_id_flag', 'true');
  await saveCredential({ userId: lastUserId, password: 'old' });

  // These stand in for the callbacks of the page around the form. `updateParentState` is the one
  // that reports the end of the recovery.
  const host = {
    updateParentState: jest.fn(),
    dismissOTPView1: jest.fn(),
    cancelButtonClicked: jest.fn(),
    goToSignUpForgotScreen: jest.fn(),
  };
  await openScreen(({ navigation }) => (
    <ForgotPasswordForm {...host} navigation={navigation} showForgotpassword />
  ));
  const type = (label: string, text: string) =>
    fireEvent.changeText(screen.getByHintText(new RegExp(`^${label}`)), text);
  await type('Enter User ID', 'ASHA');
  // Holds back the first reply for 300 ms, which leaves time to type another id while the request
  // is still under way.
  service().delay('/Unlock/forgotPassword', 300, { times: 1 });
  await userEvent.press(screen.getByText('Send OTP'));
  // What is typed while the code is being sent doesn't count.
  await type('Enter User ID', 'ASHAX');
  const cells = await screen.findByLabelText(messages.ENTER_SIX_DIGIT_OTP);
  // The filled-in code is submitted by itself, so no button is pressed before the next step
  // appears.
  await fireEvent.changeText(cells, service().bank.oneTimePassword);
  await screen.findByText('Set New Password');
  await type('Enter new password', 'Changed#1');
  await type('Confirm New Password', 'Changed#1');
  await userEvent.press(screen.getByText('Submit'));
  // The form reports success after it has dealt with the biometric login. Waiting for that call
  // therefore makes the returned keychain final.
  await waitFor(() =>
    expect(host.updateParentState).toHaveBeenCalledWith(
      expect.objectContaining({ showResetLink: true }),
    ),
  );
  expect(findAsha(service()).password).toBe('Changed#1');
  return keychain;
}

test('replacing a password removes the old one from the biometric login', async () => {
  expect((await replacePassword('asha')).size).toBe(0);
});

test('replacing a password keeps the biometric login of another customer', async () => {
  // Ravi's credential is still valid after Asha's change, so its entries have to survive.
  expect((await replacePassword('ravi')).size).toBeGreaterThan(0);
});
