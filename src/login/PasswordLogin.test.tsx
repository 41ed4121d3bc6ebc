/*
 * Drives the real password form against the service for tests. One test follows a login that
 * belongs to an unfinished registration; the other collects refusals until a captcha appears and
 * then answers it wrongly. The results are read from navigation, stored values, toasts and the
 * requests that reached the service.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { openScreen } from '#/app/screenForTests';
import { navigate } from '#/core/navigation/NavigationService';
import { getPrefData } from '#/core/store/deviceStore';
import { tabSession } from '#/core/store/tabSession';
import { getSignUp } from '#/onboarding/begunSignUp';
import { INPUT_NAME } from '#/ui/PlainTextInput';
import { serviceForTests } from '../../service/serviceForTests';
import PasswordLogin from './PasswordLogin';

// The automatic mock only records calls to `navigate`, so no other screen has to exist.
jest.mock('#/core/navigation/NavigationService');

const service = serviceForTests();

const openForm = () => openScreen(() => <PasswordLogin />);

/** Fills in the fields from top to bottom and submits them. */
async function send(...texts: string[]) {
  // The fields share one label and are told apart by their order: user id, password, then the
  // captcha if it shows.
  const fields = screen.getAllByLabelText(INPUT_NAME);
  for (const [place, text] of texts.entries()) {
    const field = fields[place];
    if (field) await fireEvent.changeText(field, text);
  }
  await userEvent.press(screen.getByRole('button', { name: 'Login' }));
}

// A value stored by an earlier test could otherwise meet, or spoil, the expectations of the next.
beforeEach(() => AsyncStorage.clear());

test('a customer with an unfinished registration continues it without being signed in', async () => {
  await openForm();
  await send('imran', 'Imran@2024');
  await waitFor(() => expect(navigate).toHaveBeenCalledWith('PersonalDetail'));
  expect(getSignUp()).toMatchObject({ password: 'Imran@2024', pword: expect.any(String) });
  expect(await getPrefData('auth_token')).toBeUndefined();
  // The form doesn't wait for this value to be stored, so the test has to.
  await waitFor(async () => expect(await getPrefData('signup_otp_verified')).toBe(true));
  expect(tabSession.isSignedIn).toBe(false);
});

test('a wrong captcha is reported at once, even if no new one arrives', async () => {
  const { toasts } = await openForm();
  await send('asha', 'first');
  await userEvent.press(await screen.findByRole('button', { name: 'Close' }));
  await send('asha', 'second');
  // The third field is the captcha, which the second refusal has brought up.
  await waitFor(() => expect(screen.getAllByLabelText(INPUT_NAME)).toHaveLength(3));

  service().silence('/login/generateCaptcha');
  await send('asha', 'Asha@2024', 'wrong');
  await waitFor(() => {
    expect(toasts().at(-1)).toMatch(/^You have entered incorrect captcha/);
    // A new captcha has been requested.
    expect(service().requests.at(-1)?.path).toBe('/login/generateCaptcha');
  });
});
