import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, fireEvent, render, screen, userEvent, waitFor } from '@testing-library/react-native';
import { authenticateAsync, supportedAuthenticationTypesAsync } from 'expo-local-authentication';
import { printAsync, printToFileAsync } from 'expo-print';
import { PermissionsAndroid } from 'react-native';
import { fakeKeychain } from '#/core/store/keychainForTests';
import { messages } from '#/core/tables/messages';
import { INPUT_NAME } from '#/ui/PlainTextInput';
import { findAsha } from '../../service/serviceForTests';
import type { Service } from '../../service/startService';
import { App } from './App';

// Mocks only the device's own modules.
jest.mock('@react-native-community/datetimepicker', () => ({}));
jest.mock('expo-file-system', () => jest.requireActual('#/core/platform/filesForTests'));
jest.mock('expo-local-authentication');
jest.mock('expo-notifications', () => ({
  setNotificationHandler: () => {},
  addNotificationReceivedListener: () => ({ remove: () => {} }),
  addNotificationResponseReceivedListener: () => ({ remove: () => {} }),
}));
jest.mock('expo-print');
jest.mock('expo-secure-store');
jest.mock('#/ui/DialogWindow', () => jest.requireActual('#/ui/DialogWindow'));
jest.mock('react-native-webview', () => ({
  WebView(props: WebViewProps) {
    mockWebView = props;
    return null;
  },
}));

interface WebViewProps {
  onNavigationStateChange(state: { url: string }): void;
}

let mockWebView: WebViewProps | undefined;

/** Starts the whole app on a new phone, and returns the phone's keychain. */
export async function openPhone() {
  mockWebView = undefined;
  await AsyncStorage.clear();
  const keychain = fakeKeychain();
  jest.mocked(authenticateAsync).mockResolvedValue({ success: true });
  jest.mocked(supportedAuthenticationTypesAsync).mockResolvedValue([1]);
  jest.spyOn(PermissionsAndroid, 'request').mockResolvedValue('granted');

  await render(<App />);
  await screen.findByRole('button', { name: 'Sign up' });
  // Menus only open in a window that has been measured.
  const layout = { x: 0, y: 0, width: 390, height: 800 };
  for (const view of screen.container.queryAll(({ props }) => Boolean(props.onLayout))) {
    await fireEvent(view, 'layout', { nativeEvent: { layout } });
  }
  return keychain;
}

/** Presses a control once it is enabled. One in the side menu only counts if it is the only one. */
export async function press(name: string | RegExp, role = 'button') {
  const [control] = await screen.findAllByRole(role, { name, disabled: false });
  if (control) await userEvent.press(control);
}

export async function choose(field: RegExp, row: string) {
  await press(field);
  await fireEvent.press(await screen.findByText(row));
  await waitFor(() => expect(screen.queryByRole('menuitem')).toBeNull());
}

/** Signs Asha in with password and code, from the login form to the home page. */
export async function signIn(service: Service) {
  const [userId, password] = await screen.findAllByLabelText(INPUT_NAME);
  if (!userId || !password) throw new Error('The login form has two fields');
  await fireEvent.changeText(userId, 'asha');
  await fireEvent.changeText(password, findAsha(service).password);
  await press('Login');
  await enterCode(service);
}

/** Enters the code of a login, which opens the home page. */
export async function enterCode({ bank }: Service) {
  const code = await screen.findByLabelText(messages.ENTER_SIX_DIGIT_OTP);
  await fireEvent.changeText(code, bank.oneTimePassword);
  await press('Submit');
  await screen.findByRole('button', { name: 'Proceed' });
}

/** Waits for the web view with a partner's page. */
export async function partnerPage(): Promise<WebViewProps> {
  await waitFor(() => expect(mockWebView).toBeDefined());
  if (!mockWebView) throw new Error('No partner has a page in front');
  return mockWebView;
}

/** Makes the partner's page navigate to this address. */
export async function arriveAt(url: string) {
  const { onNavigationStateChange } = await partnerPage();
  await act(async () => onNavigationStateChange({ url }));
}

/** The HTML of the page last printed or saved as a document. */
export const printed = () =>
  [printAsync, printToFileAsync].flatMap((print) => jest.mocked(print).mock.calls).at(-1)?.[0]
    ?.html ?? '';
