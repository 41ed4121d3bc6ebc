/*
 * Runs the profile page and the password page against a demo service, from the customer's first
 * press to the data that reaches the bank. Each test signs the demo customer in before it opens a
 * page. The tests make single requests fail or wait, to check what the customer keeps and what
 * gets confirmed. The profile page leaves its record in the context, and the password page needs
 * it there.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { BackHandler } from 'react-native';
import { openScreen } from '#/app/screenForTests';
import { unconfirmedChangeText } from '#/core/screen/newPassword';
import { beginSession } from '#/core/session';
import { messages } from '#/core/tables/messages';
import { serviceForTests } from '../../../service/serviceForTests';
import { storedLogin } from '../../../service/storedLogin';
import { entriesOf, recordOf } from './confirmedProfile';
import D2dChangePassword from './D2dChangePassword';
import MyProfileD2D from './MyProfileD2D';

const service = serviceForTests();

/**
 * Returns the bank's own customer object, so a test can prepare it and later read what the service
 * changed.
 */
function signInHema() {
  const hema = service().bank.findCustomer('hema');
  if (!hema) throw new Error('The demo bank has no Hema');
  beginSession(storedLogin(service(), hema));
  return hema;
}

beforeEach(() => AsyncStorage.clear());

const press = async (text: string) => userEvent.press(await screen.findByText(text));
/**
 * Enters all digits at once. The dialog submits by itself when it is filled, so no test presses a
 * button for it.
 */
const enterCode = async (code: string) =>
  fireEvent.changeText(await screen.findByLabelText(messages.ENTER_SIX_DIGIT_OTP), code);
/**
 * Sending and verifying a code share this path, so a rule set for one request applies to whichever
 * comes next.
 */
const codes = '/dtod/DtodService';

test('replaces the profile with the code entry, and restores the typed values if the verification request fails', async () => {
  signInHema();
  const { navigate, toasts, context } = await openScreen((props) => <MyProfileD2D {...props} />);
  await press('Contact Details');
  await fireEvent.changeText(screen.getByDisplayValue('15112345608'), '701234567');
  await press('Marketing Communication');
  await userEvent.press(screen.getByRole('radio', { name: 'No' }));
  await userEvent.press(screen.getByRole('checkbox', { name: /^I agree to the/ }));

  await press('Save');
  await screen.findByText(messages.VERIFY_WITH_OTP);
  expect(screen.queryByText('Contact Details')).toBeNull();
  // Set only now that the dialog is open. Any earlier, the single refusal would hit the request
  // that sends the code.
  service().refuse(codes, 500, { times: 1 });
  await enterCode('246810');
  await screen.findByDisplayValue('701234567');
  expect(toasts()).toContain('Unable to verify OTP');

  // The refusal is used up, so this second round, with a new code, succeeds.
  await press('Save');
  await enterCode('246810');
  await waitFor(() => expect(navigate).toHaveBeenCalledWith('D2dChangePassword'));
  const { mobileNumber, mktFlag } = context().payloadChangePasswordD2D?.customerDetailsDto ?? {};
  expect([mobileNumber, mktFlag]).toEqual(['701234567', 'N']);
});

test('confirms only the mobile number that received the code', async () => {
  signInHema();
  const { context } = await openScreen((props) => <MyProfileD2D {...props} />);
  await press('Contact Details');
  await press('Marketing Communication');
  await userEvent.press(screen.getByRole('radio', { name: 'No' }));
  await userEvent.press(screen.getByRole('checkbox', { name: /^I agree to the/ }));
  // Holds back the reply to "Save", which leaves time to type another number before the dialog
  // opens.
  service().delay(codes, 300, { times: 1 });
  await press('Save');
  // The field keeps the focus while the loader is showing.
  await fireEvent.changeText(screen.getByDisplayValue('15112345608'), '701234567');
  await enterCode('246810');
  await waitFor(() => expect(context().payloadChangePasswordD2D).toBeDefined());
  const { mobileNumber } = context().payloadChangePasswordD2D?.customerDetailsDto ?? {};
  // `sendCode` puts back the form as it was when the code was requested, so the number typed
  // meanwhile is dropped.
  expect(mobileNumber).toBe('15112345608');
});

test('blocks the back button on both pages, and releases it when they are left', async () => {
  signInHema();
  const remove = jest.fn();
  const listen = jest.spyOn(BackHandler, 'addEventListener').mockReturnValue({ remove });
  for (const Page of [MyProfileD2D, D2dChangePassword]) {
    const { tell } = await openScreen((props) => <Page {...props} />);
    await tell('focus');
    // Calls the handler that the page registered. Returning true tells React Native that the press
    // is dealt with, so the app doesn't go back.
    expect(listen.mock.lastCall?.[1]()).toBe(true);
    expect(remove).not.toHaveBeenCalled();
    await tell('blur');
    expect(remove).toHaveBeenCalled();
    // Without this, the check for the second page that nothing was removed yet would see the first
    // page's call.
    remove.mockClear();
  }
  listen.mockRestore();
});

test('requires a confirmed profile, and saves it before checking the password', async () => {
  const hema = signInHema();
  const lost = await openScreen((props) => <D2dChangePassword {...props} />);
  expect(lost.navigate).toHaveBeenCalledWith('MyProfileD2D');
  // Otherwise the searches below could also find the texts of this first page.
  await screen.unmount();

  // Gives the bank the proof of the mobile number directly, in place of a visit to the code
  // dialog.
  service().bank.contactProofs.sendCode(hema, 'code');
  service().bank.contactProofs.checkCode(hema, 'code', true);
  hema.newMobile = { number: '701234567', isProved: true };
  const profile = { cid: 'hema', fname: 'Hema', lname: 'Joshi', gender: 'F', state: '' };
  const record = recordOf(
    { ...profile, valueDate: '12-Apr-1988', phonecitycode: '46', phoneno: '' },
    {
      ...entriesOf({ nationality: 751477, address1: '1 Lake Road', city: 'Uppsala' }, '97'),
      zipCode: '75310',
      mobile: '701234567',
      email: 'hema@example.com',
      hasAcceptedTerms: true,
    },
    '97',
  );
  const { toasts } = await openScreen((props) => <D2dChangePassword {...props} />, {
    payloadChangePasswordD2D: record,
  });
  // Both password fields are still empty. The errors appear, yet the bank already has the new
  // city, which shows that the profile was saved first.
  await press('Submit');
  await screen.findByText('Please enter your new password');
  screen.getByText('Please confirm your password');
  expect(hema.profile.city).toBe('Uppsala');

  // The first match isn't one of the two password fields, so it is skipped.
  const [password, confirmation] = screen.getAllByLabelText('See an informative alert').slice(1);
  if (!password || !confirmation) throw new Error('The form has no fields');
  await fireEvent.changeText(password, 'Uppsala#2026');
  await fireEvent.changeText(confirmation, 'Uppsala#2026');
  // After a 502 the customer can't know whether the password was set, so the page must say that
  // the change is unconfirmed. The same form can then be submitted again.
  service().refuse('/dtod/DtoDCreatePassword', 502, { times: 1 });
  await press('Submit');
  await waitFor(() => expect(toasts()).toContain(unconfirmedChangeText('password')));
  await press('Submit');
  await screen.findByText(messages.PASSWORD_CHANGE_D2D);
  expect(hema.password).toBe('Uppsala#2026');
});
