import AsyncStorage from '@react-native-async-storage/async-storage';
import { render, screen, userEvent, waitFor } from '@testing-library/react-native';
import { AppContext, initialContext } from '#/core/AppContext';
import { appNavigation, navigate } from '#/core/navigation/NavigationService';
import { screenProps } from '#/app/screenForTests';
import { getPrefData, storePrefData } from '#/core/store/deviceStore';
import { serviceForTests, signInAsha } from '../../service/serviceForTests';
import Logout from './Logout';

jest.mock('#/core/navigation/NavigationService');

const service = serviceForTests();
const setContext = jest.fn();

const openPage = () =>
  render(
    <AppContext value={{ ...initialContext, setContext }}>
      <Logout {...screenProps(appNavigation)} />
    </AppContext>,
  );

beforeEach(async () => {
  jest.clearAllMocks();
  await AsyncStorage.clear();
});

test('a session that is still open ends at the service, and its passwords are forgotten', async () => {
  signInAsha(service());
  const token = await getPrefData('auth_token');
  await openPage();
  await waitFor(async () => expect(await getPrefData('auth_token')).toBeUndefined());
  expect(service().requests).toMatchObject([
    { path: '/signup/logoutApplication', headers: { authorization: `Bearer ${token}` } },
  ]);
  const [update] = setContext.mock.lastCall;
  expect(update).toMatchObject({ customerLoginType: true });
  const initial = { password: 'a', d2dPassword: 'b', pword: 'c', payloadChangePasswordD2D: {} };
  expect(Object.values({ ...initial, ...update }).filter(Boolean)).toEqual([true]);
});

test('after a sign-out in the menu nothing is sent, and the way back is open', async () => {
  storePrefData('csrf_token', 'old');
  await openPage();
  await waitFor(() => expect(setContext).toHaveBeenCalled());
  expect(await getPrefData('csrf_token')).toBeUndefined();
  expect(service().requests).toEqual([]);

  await userEvent.press(screen.getByText('Back To Login'));
  expect(navigate).toHaveBeenCalledWith(
    'Registration',
    expect.objectContaining({ showScreen: false, hideOtherComponents: true }),
  );
  await userEvent.press(screen.getByLabelText('Give feedback'));
  expect(appNavigation.navigate).toHaveBeenCalledWith('FeedBack');
});
