/*
 * Drives the phone page through the biometric login against a test service, with navigation, the
 * secure store and the biometric library mocked. The full path goes from `openHomePage` to a
 * released password, the code view and then the customer's first page; the other tests bend one
 * step and check the requests, toasts and navigation that follow. Device and service are prepared
 * anew before each test, so a test that needs another starting state changes it before opening the
 * page.
 */
import { fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import * as LocalAuthentication from 'expo-local-authentication';
import * as SecureStore from 'expo-secure-store';
import { navigate } from '#/core/navigation/NavigationService';
import { beginSession } from '#/core/session';
import { getPrefData, removePrefData, storePrefData } from '#/core/store/deviceStore';
import { messages } from '#/core/tables/messages';
import { encodeBase64 } from '#/core/transport/encodeBase64';
import { serviceForTests } from '../../service/serviceForTests';
import {
  afterAWhile,
  keep,
  keptPassword,
  openHomePage,
  prepareDevice,
  setContext,
  toasts,
} from './homePageForTests';
import { checkForUpdate, openStore } from './storeVersion';

jest.mock('#/core/navigation/NavigationService');
jest.mock('expo-local-authentication');
jest.mock('expo-secure-store');
jest.mock('./notificationService', () => ({
  requestUserPermission: jest.fn(),
  showIncomingMessages: () => () => {},
}));
jest.mock('./storeVersion');

const service = serviceForTests();
/**
 * Read anew on each call, so `waitFor` sees requests that arrive later.
 */
const paths = () => service().requests.map(({ path }) => path);

async function enterCode() {
  await fireEvent.changeText(
    await screen.findByLabelText(messages.ENTER_SIX_DIGIT_OTP),
    service().bank.oneTimePassword,
  );
  await userEvent.press(screen.getByText('Submit'));
}

beforeEach(async () => {
  await prepareDevice(service());
  // With type 2 reported, the page's success toast says FaceID.
  jest.mocked(LocalAuthentication.supportedAuthenticationTypesAsync).mockResolvedValue([2]);
  // The app counts as current unless a test overrides this.
  jest.mocked(checkForUpdate).mockResolvedValue(false);
});

test('a biometric match signs the customer in once the code is entered', async () => {
  await openHomePage();
  await enterCode();
  await waitFor(() => expect(navigate).toHaveBeenCalledWith('SendMoneyForRegUser'));
  expect(toasts()).toEqual(['FaceID authenticated successfully', 'Login Successful']);
  // The password must not reach the app context.
  expect(setContext).toHaveBeenCalledWith(
    expect.not.objectContaining({ password: expect.anything() }),
  );
  const tokens = service().requests.filter(({ path }) => path === '/commons/CsrfToken');
  // A set drops repeats, so the number of token requests doesn't matter, but each must name asha
  // and there must be at least one.
  expect(new Set(tokens.map(({ fields }) => fields.valueName))).toEqual(
    new Set([encodeBase64('asha')]),
  );
  expect(await getPrefData('Mpin_status')).toBe('mpin exists');
  expect(await getPrefData('Mpin_status_Check')).toBe(true);
  expect(await getPrefData('Customer_risk_rate_flag')).toBe('N');
});

test('a cancelled prompt changes nothing', async () => {
  // Cancelling rejects the read, and the page goes on as if there were no credential: no toast, no
  // login request, and the stored password stays.
  keptPassword.mockRejectedValue(new Error('User canceled the operation.'));
  await openHomePage();
  await waitFor(() => expect(keptPassword).toHaveBeenCalled());
  await userEvent.press(screen.getByText('Sign up'));
  expect(navigate).toHaveBeenCalledWith(
    'Registration',
    expect.objectContaining({ showScreen: true }),
  );
  expect(toasts()).toEqual([]);
  expect(paths()).not.toContain('/login/PreLoginService');
  expect(SecureStore.deleteItemAsync).not.toHaveBeenCalled();
});

test('a password that is no longer valid is deleted, and the login opens', async () => {
  // The kept password no longer matches the bank's, so the service refuses the login.
  keep('Changed#1');
  await openHomePage();
  await waitFor(() =>
    expect(navigate).toHaveBeenCalledWith(
      'Registration',
      expect.objectContaining({ showScreen: false }),
    ),
  );
  expect(SecureStore.deleteItemAsync).toHaveBeenCalled();
  expect(toasts().at(-1)).toMatch(/^The password entered is incorrect/);
  expect(await getPrefData('Touch_id_flag')).toBe('true');
});

test('the landing page shows again if the MPIN check fails', async () => {
  // The code itself is accepted here; the MPIN check that follows it fails, so the code view
  // closes without opening a page.
  service().answer('/mpin/mpinExists', { status: 'fail' });
  await openHomePage();
  await enterCode();
  await screen.findByText('Sign up');
  expect(paths()).not.toContain('/signup/postLoginCalculation');
  expect(navigate).not.toHaveBeenCalled();
});

test.each([
  ['the device is not enrolled', () => removePrefData('Touch_id_flag')],
  [
    'the password belongs to another customer',
    () => {
      // The service reports ravi as enrolled, so only the mismatch between him and the owner of
      // the kept password can stop the prompt.
      storePrefData('user_id', 'ravi');
      Object.assign(service().bank.findCustomer('ravi') ?? {}, { hasTouchId: true });
    },
  ],
  ['the service has no enrolment', () => service().answer('/mpin/getTouchId', { touchId: 'N' })],
  ['the service fails', () => service().refuse('/mpin/getTouchId', 500)],
])('no biometric prompt appears if %s', async (_case, change) => {
  await change();
  await openHomePage();
  await afterAWhile();
  expect(keptPassword).not.toHaveBeenCalled();
  screen.getByText('Login');
});

test('no biometric prompt appears after the customer has left the page', async () => {
  // The answer is held back until the page has lost focus, so the check of `isInFront` after the
  // lookup is what prevents the prompt.
  const answer = service().hold('/mpin/getTouchId');
  const leave = await openHomePage();
  await waitFor(() => expect(paths()).toContain('/mpin/getTouchId'));
  await leave();
  answer();
  await afterAWhile();
  expect(keptPassword).not.toHaveBeenCalled();
});

test('abandoning a login does not end a newer session', async () => {
  const leave = await openHomePage();
  await screen.findByLabelText(messages.ENTER_SIX_DIGIT_OTP);
  // A newer login takes over the store while the code view is still open. Closing the view must
  // log the old session out at the service and leave the newer token alone.
  beginSession({ auth_token: 'newer' });
  await leave();
  await waitFor(() => expect(paths()).toContain('/signup/logoutApplication'));
  await afterAWhile();
  expect(await getPrefData('auth_token')).toBe('newer');
});

test('an outdated app asks for an update on every page and opens the store', async () => {
  await removePrefData('Touch_id_flag');
  jest.mocked(checkForUpdate).mockResolvedValue(true);
  const leave = await openHomePage();
  await screen.findByText('Update');
  // The page stays mounted after this, so its popup is still there to press.
  await leave();
  await userEvent.press(screen.getByText('Update'));
  expect(openStore).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('New version available')).toBeNull();
});
