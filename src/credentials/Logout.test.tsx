/*
 * Opens the logout page after different kinds of sessions and checks what is left in the app
 * context, the storage and the requests sent. `openPage` waits for the end of the cleanup, so the
 * tests can look at the result directly. They cover a session that is still open, one that another
 * tab has begun meanwhile, and one that was already ended from the menu.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { screen, userEvent, waitFor } from '@testing-library/react-native';
import { initialContext, type AppContextValue } from '#/core/AppContext';
import { appNavigation, navigate } from '#/core/navigation/NavigationService';
import { openScreen, screenProps } from '#/app/screenForTests';
import { getPrefData, storePrefData } from '#/core/store/deviceStore';
import { updateTabSession } from '#/core/store/tabSession';
import { serviceForTests, signInAsha } from '../../service/serviceForTests';
import Logout from './Logout';

// With the module mocked, the tests can check where the links lead without a real navigator.
jest.mock('#/core/navigation/NavigationService');

const service = serviceForTests();
/** Opens the page with what a session left in the app context, and returns what remains of it. */
async function openPage(left: Partial<AppContextValue> = {}) {
  const { context } = await openScreen(() => <Logout {...screenProps(appNavigation)} />, left);
  // The page sets this flag in its last step, after awaiting the session's end and the clearing of
  // the storage.
  await waitFor(() => expect(context().customerLoginType).toBe(true));
  return context();
}

beforeEach(async () => {
  // Removes the recorded calls only. The storage needs its own reset, as its content would
  // otherwise survive into the next test.
  jest.clearAllMocks();
  await AsyncStorage.clear();
});

test('an open session is ended at the service, and the customer data is cleared', async () => {
  signInAsha(service());
  // Read before the page opens, because the page removes it and the expected header needs it.
  const token = await getPrefData('auth_token');
  const passwords = { password: 'a', d2dPassword: 'b' };
  const context = await openPage({ ...passwords, senderAmt: 100, lastLoginTime: 'today' });
  // The round trip through JSON drops functions and undefined values, so that just the data is
  // compared. A password or amount left over from the session would show up as an extra property.
  expect(JSON.parse(JSON.stringify(context))).toEqual({
    ...JSON.parse(JSON.stringify(initialContext)),
    tickerValues: expect.anything(),
    customerLoginType: true,
  });
  await waitFor(async () => expect(await getPrefData('auth_token')).toBeUndefined());
  // The device is cleared before the service is told.
  await waitFor(() =>
    expect(service().requests).toMatchObject([
      { path: '/signup/logoutApplication', headers: { authorization: `Bearer ${token}` } },
    ]),
  );
});

test('a session begun in another tab is kept, and no request is sent', async () => {
  storePrefData('auth_token', 'of the other tab');
  // The token of this tab differs from the stored one, which marks the stored session as another
  // tab's.
  updateTabSession({ authToken: 'of an earlier session' });
  storePrefData('signin_otp_verified', true);
  await openPage();
  expect(await getPrefData('auth_token')).toBe('of the other tab');
  expect(await getPrefData('signin_otp_verified')).toBe(true);
  expect(service().requests).toEqual([]);
});

test('after a sign-out from the menu, no request is sent and the links open their pages', async () => {
  storePrefData('csrf_token', 'old');
  await openPage();
  expect(await getPrefData('csrf_token')).toBeUndefined();
  expect(service().requests).toEqual([]);

  await userEvent.press(screen.getByText('Back To Login'));
  expect(navigate).toHaveBeenCalledWith(
    'Registration',
    expect.objectContaining({ showScreen: false, hideOtherComponents: true }),
  );
  // Outside the browser, the feedback button navigates within the app instead of opening a link.
  await userEvent.press(screen.getByLabelText('Give feedback'));
  expect(appNavigation.navigate).toHaveBeenCalledWith('FeedBack');
});
