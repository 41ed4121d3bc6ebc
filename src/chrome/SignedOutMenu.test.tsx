/*
 * Renders the visitors' drawer and presses its entries to see which pages they lead to. Both tests
 * store their facts before rendering, because the drawer reads them on mounting. The navigation
 * service is mocked, so presses leave recorded calls instead of changing the page.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { render, screen, userEvent, waitFor } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { appNavigation, navigate } from '#/core/navigation/NavigationService';
import { storePrefData } from '#/core/store/deviceStore';
import { SignedOutMenu } from './SignedOutMenu';

jest.mock('#/core/navigation/NavigationService');

const menu = (isOpen = true) => <SignedOutMenu navigation={appNavigation} isOpen={isOpen} />;

beforeEach(async () => {
  jest.clearAllMocks();
  await AsyncStorage.clear();
});

test('Login and Sign Up open their own forms on the registration page', async () => {
  storePrefData('router', 'TrackTransfer');
  await render(menu());
  await userEvent.press(screen.getByText('Login'));
  await userEvent.press(screen.getByText('Sign Up'));
  const opened = jest.mocked(navigate).mock.calls;
  // A partial match, so the other fields that `open` adds, such as `cstType`, don't matter here.
  expect(opened).toMatchObject([
    ['Registration', { showScreen: false, hideOtherComponents: true }],
    ['Registration', { showScreen: true, hideOtherComponents: true }],
  ]);
  expect(appNavigation.closeDrawer).toHaveBeenCalledTimes(2);
});

test('only help is available until a sign-up in progress is over', async () => {
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  storePrefData('router', 'ContactUs');
  storePrefData('signup_otp_verified', true);
  await render(menu());
  // Login is there at first, since `showOnlyHelp` starts as false and turns true only after the
  // store has been read.
  await waitFor(() => expect(screen.queryByText('Login')).toBeNull());
  expect(screen.queryByText('How it works')).toBeNull();

  await userEvent.press(screen.getByText('Help'));
  // Does nothing, as the contact page is already showing.
  await userEvent.press(screen.getByText('Contact Us'));
  expect(openURL).not.toHaveBeenCalled();
  await userEvent.press(screen.getByText('FAQ'));
  expect(openURL.mock.lastCall?.[0]).toContain('/en/faqs?_ga=');

  await AsyncStorage.removeItem('signup_otp_verified');
  // The new props object alone makes the drawer read the store again; it doesn't look at `isOpen`.
  await screen.rerender(menu(false));
  expect(await screen.findByText('Login')).toBeOnTheScreen();
});
