/*
 * Runs the signed-in drawer against a test service, with navigation, biometrics and the secure
 * store mocked. Tests first prepare the customer, the storage or the service's answers, then call
 * openMenu and press rows by their labels. The results are read from four places: the toasts, the
 * navigation calls, the requests that the service has seen, and what is left in storage and
 * keychain.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { render, screen, userEvent, waitFor } from '@testing-library/react-native';
import * as LocalAuthentication from 'expo-local-authentication';
import { Linking } from 'react-native';
import { AppContext, initialContext, type AppContextValue } from '#/core/AppContext';
import { appNavigation, navigate } from '#/core/navigation/NavigationService';
import { USUAL_FAILURE } from '#/core/screen/failures';
import { saveCredential } from '#/core/store/credentialStore';
import { getPrefData, storePrefData } from '#/core/store/deviceStore';
import { fakeKeychain } from '#/core/store/keychainForTests';
import { findAsha, serviceForTests, signInAsha } from '../../service/serviceForTests';
import { SignedInMenu } from './SignedInMenu';

// Jest hoists these calls above the imports, so the menu and its helpers get the mocks too.
jest.mock('#/core/navigation/NavigationService');
jest.mock('expo-local-authentication');
jest.mock('expo-secure-store');

const service = serviceForTests();
const ShowToast = jest.fn();

/** Opens Asha's drawer, and waits for the requests that it sends by itself. */
async function openMenu(route = 'SendMoneyForRegUser', context: Partial<AppContextValue> = {}) {
  const customer = signInAsha(service());
  // The drawer reads the current route from storage when it mounts, so the route has to be stored
  // before the render.
  storePrefData('router', route);
  await render(
    <AppContext value={{ ...initialContext, ShowToast, ...context }}>
      <SignedInMenu navigation={appNavigation} isOpen />
    </AppContext>,
  );
  // A change to what the drawer sends on opening has to change this number, or the tests that open
  // it fail here.
  await waitFor(() => expect(service().requests).toHaveLength(2));
  return customer;
}

/**
 * Each label is awaited before the press, because a group's rows only appear once the group is
 * open. The whole text has to match, so 'Profile' does not find 'My Profile'.
 */
const press = async (...labels: string[]) => {
  for (const label of labels) await userEvent.press(await screen.findByText(label));
};
const toasts = () => ShowToast.mock.calls.map(([toast]) => toast.message);
/**
 * The error makes waitFor try again until a request to this path has been seen. If there are
 * several, the first is returned.
 */
const answerOf = (path: string) =>
  waitFor(() => {
    const request = service().requests.find((seen) => seen.path === path);
    if (!request) throw new Error(`Nothing was sent to ${path}`);
    return request;
  });

// The mocks and the storage are shared by the whole file, so calls and values from one test would
// otherwise count in the next. Clearing keeps the mocks' implementations.
beforeEach(async () => {
  jest.clearAllMocks();
  await AsyncStorage.clear();
});

describe('the sign-out', () => {
  const path = '/signup/logoutApplication';

  it('ends the session at the service and on the device, then opens the logout page', async () => {
    const customer = await openMenu();
    await press('Logout');
    await waitFor(() => expect(toasts()).toEqual(['Successfully logged out']));
    expect(navigate).toHaveBeenCalledWith('Logout');
    expect(appNavigation.closeDrawer).toHaveBeenCalled();
    const { fields, isEnciphered } = await answerOf(path);
    expect(isEnciphered).toBe(true);
    // The number type matters here: the same digits sent as a string would not match. Fields that
    // are not listed may be present.
    expect(fields).toMatchObject({
      loginId: customer.loginId,
      custId: Number(customer.custId),
      resCountryId: 80,
      channel: 'Ruveru2020_iOS',
    });
    for (const key of ['auth_token', 'signin_otp_verified', 'RESCOUNTRYID'] as const) {
      expect(await getPrefData(key)).toBeUndefined();
    }
  });

  it.each([
    ['it is refused', () => service().answer(path, { status: 'fail' })],
    ['the response cannot be read', () => service().damage(path, 'part1')],
    ['the service is down', () => service().close()],
  ])('keeps the customer signed in and shows an error if %s', async (_case, spoil) => {
    // The service is spoiled only after the drawer has opened, because openMenu waits for its
    // start-up requests to arrive.
    await openMenu();
    await spoil();
    await press('Logout');
    await waitFor(() => expect(toasts()).toContain('Something went wrong'));
    expect(navigate).not.toHaveBeenCalled();
    expect(await getPrefData('auth_token')).toBeTruthy();
    expect(await getPrefData('signin_otp_verified')).toBe(true);
  });

  it('works without the stored session too', async () => {
    await openMenu();
    // Cleared after opening, so that the drawer starts normally and only the sign-out finds
    // nothing stored.
    await AsyncStorage.clear();
    await press('Logout');
    await waitFor(() => expect(navigate).toHaveBeenCalledWith('Logout'));
    expect(toasts()).toEqual([]);
  });
});

describe('the biometric login', () => {
  const path = '/mpin/updateTouchId';
  let keychain: Map<string, string>;

  // Runs after the outer beforeEach. It gives each test an empty keychain, and brings back the
  // successful match after a test that has replaced it.
  beforeEach(() => {
    keychain = fakeKeychain();
    jest.mocked(LocalAuthentication.supportedAuthenticationTypesAsync).mockResolvedValue([1]);
    jest.mocked(LocalAuthentication.authenticateAsync).mockResolvedValue({ success: true });
  });

  it('can be switched on with a match, and off again', async () => {
    const customer = await openMenu('MyProfile', { password: 'Secret#1' });
    await press('Profile', 'Enable Touch ID');
    await waitFor(() => expect(toasts()).toEqual(['Touch ID enabled successfully']));
    // The entry is compared as text, so the order of userId and password counts as well.
    expect([...keychain.values()]).toContain(
      JSON.stringify({ userId: customer.userId, password: 'Secret#1' }),
    );
    expect(customer.hasTouchId).toBe(true);
    expect(await getPrefData('Touch_id_flag')).toBe('true');

    // The Profile group is still open from the first press; pressing it again would close it and
    // hide this row.
    await press('Disable Touch ID');
    await waitFor(() => expect(toasts()).toContain('Touch ID disabled successfully'));
    expect(customer.hasTouchId).toBe(false);
    expect(keychain.size).toBe(0);
    expect(await getPrefData('Touch_id_flag')).toBeUndefined();
    expect(await screen.findByText('Enable Touch ID')).toBeOnTheScreen();
  });

  it('stays off when the customer is not recognised', async () => {
    jest
      .mocked(LocalAuthentication.authenticateAsync)
      .mockResolvedValue({ success: false, error: 'user_cancel' });
    await openMenu('MyProfile', { password: 'Secret#1' });
    await press('Profile', 'Enable Touch ID');
    // Both steps are awaited before the checks below, which would also pass if nothing had
    // happened yet.
    await answerOf(path);
    await waitFor(() => expect(LocalAuthentication.authenticateAsync).toHaveBeenCalled());
    expect(await getPrefData('Touch_id_flag')).toBeUndefined();
    expect(keychain.size).toBe(0);
    expect(ShowToast).not.toHaveBeenCalled();
  });

  // Both rows start with the flag set and one saved credential, which takes two keychain entries.
  // Asha's is forgotten, which leaves no flag and 0 entries. Ravi's stays, with the flag and both
  // entries.
  it.each([
    ["deletes the customer's password if another device has switched it off", 'asha', undefined, 0],
    ['keeps the password of another customer', 'ravi', 'true', 2],
  ])('shows as off and %s', async (_case, userId, flag, left) => {
    storePrefData('Touch_id_flag', 'true');
    await saveCredential({ userId, password: 'Secret#1' });
    await openMenu('MyProfile');
    await press('Profile');
    expect(await screen.findByText('Enable Touch ID')).toBeOnTheScreen();
    expect(await getPrefData('Touch_id_flag')).toBe(flag);
    expect(keychain.size).toBe(left);
  });

  it.each([
    ['on', { message: 'Please call the bank' }, 'Please call the bank'],
    ['off', { message: 'Please call the bank' }, 'Please call the bank'],
    ['on', {}, USUAL_FAILURE],
  ])('says why it cannot be switched %s if the service refuses', async (change, reason, toast) => {
    // The table names the change that is tried, so switching off has to start from on.
    const isOn = change === 'off';
    if (isOn) {
      // On means three things: the service's record, the device's flag and the saved password.
      // Without the first, the check that the drawer makes on opening would remove the other two.
      findAsha(service()).hasTouchId = true;
      storePrefData('Touch_id_flag', 'true');
      await saveCredential({ userId: 'asha', password: 'Secret#1' });
    }
    service().answer(path, { status: 'fail', ...reason });
    await openMenu('MyProfile', { password: 'Secret#1' });
    await press('Profile', isOn ? 'Disable Touch ID' : 'Enable Touch ID');
    await waitFor(() => expect(toasts()).toEqual([toast]));
    // A refusal leaves the device as it was: the flag and two entries if it was on, nothing if it
    // was off.
    expect(await getPrefData('Touch_id_flag')).toBe(isOn ? 'true' : undefined);
    expect(keychain.size).toBe(isOn ? 2 : 0);
  });

  it('asks the customer to log in with the password if the app does not have it', async () => {
    // The context has no password here, and iphoneX changes the wording from Touch ID to Face ID.
    await openMenu('MyProfile', { iphoneX: true });
    await press('Profile', 'Enable Face ID');
    expect(toasts()).toEqual(['Please log in with your password to enable Face ID']);
    expect(service().requests.map((request) => request.path)).not.toContain(path);
    expect(await getPrefData('Touch_id_flag')).toBeUndefined();
  });
});

test('rows open their pages, except for the page that is already open', async () => {
  findAsha(service()).accountType = 'BUSINESS';
  await openMenu('ChangePassword');
  // Seven presses lead to five pages: Profile only opens its group, and Change Password is already
  // showing. The business account turns My Profile into MyProfileBusiness.
  await press('Send Money', 'My Transactions', 'Recipients', 'Profile', 'Change Password');
  await press('My Profile', 'Set MPIN');
  await waitFor(() => expect(appNavigation.navigate).toHaveBeenCalledTimes(5));
  expect(jest.mocked(appNavigation.navigate).mock.calls.map(([page]) => page)).toEqual([
    ...['SendMoneyForRegUser', 'MyTransaction', 'MyRecipientList', 'MyProfileBusiness', 'SetMpin'],
  ]);
});

test('the account-opening form opens only after a confirmation', async () => {
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  await openMenu();
  await press('Open NRI/NRO Account?');
  // Closing the question once shows that it can be opened again, and that only Ok leaves the app.
  await userEvent.press(screen.getByLabelText('Close'));
  expect(screen.queryByText('Ok')).toBeNull();
  await press('Open NRI/NRO Account?');
  expect(openURL).not.toHaveBeenCalled();
  await press('Ok');
  expect(openURL).toHaveBeenCalledTimes(1);
  expect(openURL.mock.lastCall?.[0]).toContain('/ucj/leadform/product?ius=');
  expect(screen.queryByText('Ok')).toBeNull();
});

test('a customer who has to confirm the profile sees only help and logout', async () => {
  await openMenu('MyProfileD2D');
  // The first render does not know the route yet and shows the usual rows, so the test waits until
  // they are gone.
  await waitFor(() => expect(screen.queryByText('Send Money')).toBeNull());
  const labels = screen.getAllByRole('button').map((row) => row.props.nativeID);
  expect(labels).toEqual(['header_help', 'header_logout']);
});
