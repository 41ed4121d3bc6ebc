/*
 * Runs the three sign-up panes against a test service whose replies can be replaced, refused or
 * delayed, and whose requests and bank data can be inspected. Sign-ups are begun directly in code,
 * so a test can open a later pane without passing through the earlier ones. Some tests check what
 * the customer sees, others which requests were made and what the service or the device has
 * stored.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { openScreen } from '#/app/screenForTests';
import type { AccountType } from '#/core/AppContext';
import { storeValues } from '#/core/store/deviceStore';
import { appConstants } from '#/core/tables/appConstants';
import { countryArray, germany } from '#/core/tables/countryFlags';
import { messages } from '#/core/tables/messages';
import { encodeBase64 } from '#/core/transport/encodeBase64';
import type { SignupSetPasswordProps } from '#/login/registrationPanes';
import { getSignUp, noteSignUp } from '#/onboarding/begunSignUp';
import { residences } from '../../../service/bank/customer';
import { serviceForTests } from '../../../service/serviceForTests';
import { newSignUp } from './signUpChain';
import { detailsOf, noEntries } from './signUpRules';
import SignUpForm from './SignUpForm';
import SignupOtpVerification from './SignupOtpVerification';
import SignupSetPassword from './SignupSetPassword';

const service = serviceForTests();
// The panes keep values on the device, which would otherwise carry over into the next test. The
// password test also compares the complete list of stored keys.
beforeEach(() => AsyncStorage.clear());

/**
 * Relies on Sweden being the last country in the table. Germany just satisfies the type for an
 * empty table.
 */
const sweden = countryArray.at(-1) ?? germany;
/**
 * Lives in a country other than the form's default, so seeing Sweden in the form shows that the
 * entries were restored.
 */
const nina = detailsOf(
  {
    ...noEntries,
    countryName: sweden.value,
    firstName: 'Nina',
    lastName: 'Bose',
    mobileNumber: '701234567',
    emailId: 'nina@example.com',
  },
  sweden,
);

/**
 * Keeps the order in which the service recorded the requests, which the test with two codes
 * depends on.
 */
const requestsTo = (path: string) => service().requests.filter((request) => request.path === path);

const sendCode = '/signup/OtpSendWithEncryptToOthers';
const saveContact = '/moneytransfer/saveContactDetails';

async function openForm(emailId = nina.emailId) {
  const showOTPView = jest.fn();
  // The form restores the entries of a sign-up in progress.
  newSignUp({ ...nina, emailId }, sweden, 'INDIVIDUAL');
  const visit = await openScreen(({ navigation }) => (
    <SignUpForm
      navigation={navigation}
      isBusiness={false}
      ssoDetails={{}}
      showOTPView={showOTPView}
    />
  ));
  // The entries are filled in after the form first renders. Pressing the button before that would
  // submit an empty form.
  await screen.findByDisplayValue('Sweden');
  return { showOTPView, ...visit };
}

const press = (name: string) => userEvent.press(screen.getByRole('button', { name }));

// Makes three requests fail one after another. Each failure is set for a single request, so the
// next press gets past it and on to the next one.
test('a sign-up can be retried at once, whichever of its requests fails', async () => {
  const { showOTPView, toasts } = await openForm();
  const failWith = async (message: string) => {
    await press('Sign Up');
    // Looks at the latest message, since those of the earlier failures stay in the list.
    await waitFor(() => expect(toasts().at(-1)).toBe(message));
  };
  service().answer('/commons/CsrfToken', { status: 'fail' }, { times: 1 });
  await failWith('User already exist');
  service().answer(sendCode, { status: 'fail', message: 'Not today.' }, { times: 1 });
  await failWith('Not today.');
  service().refuse(saveContact, 500, { times: 1 });
  await failWith('Unable to process the request, please try after some time');
  // A failed try must not begin the pause, or the customer couldn't retry at once.
  expect(screen.getByRole('button', { name: 'Sign Up' })).toBeEnabled();
  expect(showOTPView).not.toHaveBeenCalled();
});

// Uses an address that the test service already knows, so that the first try ends at the popup.
test('a known email address can sign up again, then the button is disabled for a while', async () => {
  const { showOTPView, context } = await openForm('imran.ali@example.com');
  await press('Sign Up');
  await screen.findByText(/already initiated/);
  // The popup has two links with the same name. The first leads to the login, the second to a
  // fresh registration.
  const [, again] = screen.getAllByRole('link', { name: 'Click here' });
  if (again) await userEvent.press(again);
  await waitFor(() => expect(showOTPView).toHaveBeenCalledTimes(1));

  const [first, second] = requestsTo(sendCode).map(({ fields }) => fields);
  expect([first?.freshFlag, second?.freshFlag]).toEqual([true, false]);
  // The second code belongs to a new sign-up, which is also the one that the app keeps from then
  // on.
  expect(second?.sessionId).not.toBe(first?.sessionId);
  expect(getSignUp()?.values.sessionId).toBe(second?.sessionId);
  expect(context().leadMesaage).toBe('');
  expect(requestsTo(saveContact)[0]?.fields.siteCode).toBeNull();
  // Needs waiting for, because the form opens the code view before it works out the pause.
  await waitFor(() => expect(screen.getByRole('button', { name: 'Sign Up' })).toBeDisabled());
});

/** Begins a sign-up whose code has been sent. */
function beginSignUp(accountType: AccountType = 'INDIVIDUAL') {
  const signUp = newSignUp(nina, sweden, accountType);
  // Has the test service issue the code directly, without a request from the app. The token it
  // returns then leads to the customer.
  const auth_token = service().bank.signUps.sendCode(signUp.values.sessionId ?? '', {
    email: nina.emailId,
    firstName: nina.firstName,
    mobile: nina.mobileNumber,
    residence: residences.sweden,
  });
  const { customer } = service().bank.sessions.find(auth_token);
  // Adds to the values that `newSignUp` set and doesn't replace them: the password test still
  // reads `sessionId` from the same object afterwards.
  noteSignUp(signUp, { values: { auth_token, cust_id: customer.custId } });
  return { signUp, customer };
}

test('a verified code is not sent again when the step after it is retried', async () => {
  beginSignUp('BUSINESS');
  const steps: string[] = [];
  await openScreen(({ navigation }) => (
    <SignupOtpVerification
      navigation={navigation}
      dismissOTPView1={() => steps.push('closed')}
      showPasswordView1={() => steps.push('password')}
    />
  ));
  // Lets the code be accepted and makes the save after it fail once.
  service().refuse('/signup/saveLeadCustomer', 500, { times: 1 });
  const cells = screen.getByLabelText(messages.ENTER_SIX_DIGIT_OTP);
  // Filling in the six digits submits them without a press, so the press on Submit below is the
  // second try.
  await fireEvent.changeText(cells, service().bank.oneTimePassword);
  await screen.findByText(/Unable to process the request/);
  await press('Submit');
  await waitFor(() => expect(steps).toEqual(['closed', 'password']));
  // Two tries but one verification, as the first had already proved the code.
  expect(requestsTo('/signup/verifyOTPOthers')).toHaveLength(1);
  expect(service().bank.findCustomer(nina.emailId)).toMatchObject({ accountType: 'BUSINESS' });
});

/**
 * Cancelling does nothing here, so the pane stays open even when it asks to leave. That is why the
 * background test can submit without marking the sign-up as proved.
 */
const passwordPane = (navigation: SignupSetPasswordProps['navigation'], goOn: jest.Mock) => (
  <SignupSetPassword
    navigation={navigation}
    navigateToAmtTransferPage={goOn}
    scrollTop={() => {}}
    onCancelClick={() => {}}
  />
);

async function setPassword(password: string) {
  // A phone's password manager fills in both fields at once.
  for (const field of screen.getAllByLabelText('See an informative alert')) {
    await fireEvent.changeText(field, password);
  }
  await press('Sign Up');
}

test('the first password is saved in the background while the customer continues', async () => {
  // The sign-up must not affect another tab's session, or what is stored about an earlier customer.
  const stored = { auth_token: 'of another tab', user_id: 'asha', Mpin_status_Check: true };
  storeValues(stored);
  const { signUp, customer } = beginSignUp();
  service().bank.sessions.complete(signUp.values.auth_token ?? '');
  const goOn = jest.fn();
  await openScreen(({ navigation }) => passwordPane(navigation, goOn));
  // Holds the reply back, so that the customer demonstrably moves on before the password is saved.
  // Without the delay, the check for a still empty password could come too late.
  service().delay('/signup/saveLeadCustomerTmp', 300);
  await setPassword('Müller#24');
  await waitFor(() => expect(goOn).toHaveBeenCalledTimes(1));
  // The wrapped password has the last three characters of the session id on both sides before it
  // is encoded.
  const key = signUp.values.sessionId?.slice(-3);
  expect(signUp.pword).toBe(encodeBase64(`${key}Müller#24${key}`));
  expect(customer.password).toBe('');
  expect(signUp.password).toBe('Müller#24');
  await waitFor(() => expect(customer.password).toBe('Müller#24'));
  // Finds just the keys stored at the start, so the sign-up has left nothing of its own on the
  // device. Both lists are sorted because the storage promises no order.
  expect([...(await AsyncStorage.getAllKeys())].sort()).toEqual(Object.keys(stored).sort());
});

test('the first password can still be set after a long pause', async () => {
  noteSignUp(beginSignUp().signUp, { isProved: true });
  const goOn = jest.fn();
  await openScreen(({ navigation }) => passwordPane(navigation, goOn));
  // The clock jumps to twice the app's timeout once the pane is open, so the pause falls between
  // opening and submitting.
  const later = Date.now() + 2 * appConstants.APP_TIMEOUT;
  jest.spyOn(Date, 'now').mockReturnValue(later);
  await setPassword('Nina@2024');
  await waitFor(() => expect(goOn).toHaveBeenCalledTimes(1));
  expect(getSignUp()?.password).toBe('Nina@2024');
  jest.restoreAllMocks();
});
