import AsyncStorage from '@react-native-async-storage/async-storage';
import { fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { openScreen } from '#/app/screenForTests';
import { getPrefData, storeValues } from '#/core/store/deviceStore';
import { ownSession } from '#/core/store/ownSession';
import { countryArray, germany } from '#/core/tables/countryFlags';
import { messages } from '#/core/tables/messages';
import { encodeBase64 } from '#/core/transport/encodeBase64';
import type { SignupSetPasswordProps } from '#/login/panes';
import { residences } from '../../../service/bank/customer';
import { serviceForTests } from '../../../service/serviceForTests';
import { detailsOf, noEntries } from './signUpRules';
import SignUpForm from './SignUpForm';
import SignupOtpVerification from './SignupOtpVerification';
import SignupSetPassword from './SignupSetPassword';

const service = serviceForTests();
beforeEach(() => AsyncStorage.clear());

const sweden = countryArray.at(-1) ?? germany;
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

const requestsTo = (path: string) => service().requests.filter((request) => request.path === path);

const sendCode = '/signup/OtpSendWithEncryptToOthers';
const saveContact = '/moneytransfer/saveContactDetails';

async function openForm(emailId = nina.emailId) {
  const showOTPView = jest.fn();
  const visit = await openScreen(
    ({ navigation }) => (
      <SignUpForm navigation={navigation} ssoDetails={{}} showOTPView={showOTPView} />
    ),
    { usrDetails: { ...nina, emailId }, selectedCountryDetails: sweden },
  );
  await screen.findByDisplayValue('Sweden');
  return { showOTPView, ...visit };
}

const press = (name: string) => userEvent.press(screen.getByRole('button', { name }));

test('wherever a sign-up is refused or lost, it can be tried again at once', async () => {
  const { showOTPView, toasts } = await openForm();
  const failWith = async (message: string) => {
    await press('Sign Up');
    await waitFor(() => expect(toasts().at(-1)).toBe(message));
  };
  service().answer('/commons/CsrfToken', { status: 'fail' }, { times: 1 });
  await failWith('User already exist');
  service().answer(sendCode, { status: 'fail', message: 'Not today.' }, { times: 1 });
  await failWith('Not today.');
  service().refuse(saveContact, 500, { times: 1 });
  await failWith('Unable to process the request, please try after some time');
  expect(screen.getByRole('button', { name: 'Sign Up' })).toBeEnabled();
  expect(showOTPView).not.toHaveBeenCalled();
});

test('a known e-mail address can be signed up again; then the next sign-up has to wait', async () => {
  const { showOTPView, context } = await openForm('imran.ali@example.com');
  await press('Sign Up');
  await screen.findByText(/already initiated/);
  const [, again] = screen.getAllByRole('link', { name: 'Click here' });
  if (again) await userEvent.press(again);
  await waitFor(() => expect(showOTPView).toHaveBeenCalledTimes(1));

  const [first, second] = requestsTo(sendCode).map(({ fields }) => fields);
  expect([first?.freshFlag, second?.freshFlag]).toEqual([true, false]);
  expect(second?.sessionId).not.toBe(first?.sessionId);
  expect(await getPrefData('sessionId')).toBe(second?.sessionId);
  expect(context()).toMatchObject({ freshLogin: false, leadMesaage: '' });
  expect(requestsTo(saveContact)[0]?.fields.siteCode).toBeNull();
  await waitFor(() => expect(screen.getByRole('button', { name: 'Sign Up' })).toBeDisabled());
});

test('a look at the form does not change the country of a sign-up that lacks its last step', async () => {
  storeValues({ RESCOUNTRYID: sweden.countryId });
  await openScreen(
    ({ navigation }) => (
      <SignUpForm navigation={navigation} ssoDetails={{}} showOTPView={() => {}} />
    ),
    { pword: 'wrapped' },
  );
  await screen.findByDisplayValue('Germany');
  expect(await getPrefData('RESCOUNTRYID')).toBe(sweden.countryId);
});

/** Leaves in the store what a sign-up has by the time that its code was sent. */
function beginSignUp() {
  const sessionId = 'x7y'.repeat(26);
  const auth_token = service().bank.signUps.sendCode(sessionId, {
    email: nina.emailId,
    firstName: nina.firstName,
    mobile: nina.mobileNumber,
    residence: residences.sweden,
  });
  const { customer } = service().bank.sessions.find(auth_token);
  storeValues({ auth_token, sessionId, cust_id: customer.custId, INSTID: 1, RESCOUNTRYID: '97' });
  return customer;
}

test('a code that was right is not sent twice when the step after it was lost', async () => {
  beginSignUp();
  const steps: string[] = [];
  await openScreen(
    ({ navigation }) => (
      <SignupOtpVerification
        navigation={navigation}
        isBusiness
        dismissOTPView1={() => steps.push('closed')}
        showPasswordView1={() => steps.push('password')}
      />
    ),
    { usrDetails: nina },
  );
  service().refuse('/signup/saveLeadCustomer', 500, { times: 1 });
  const cells = screen.getByLabelText(messages.ENTER_SIX_DIGIT_OTP);
  await fireEvent.changeText(cells, service().bank.oneTimePassword);
  await screen.findByText(/Unable to process the request/);
  await press('Submit');
  await waitFor(() => expect(steps).toEqual(['closed', 'password']));
  expect(requestsTo('/signup/verifyOTPOthers')).toHaveLength(1);
  expect(service().bank.findCustomer(nina.emailId)).toMatchObject({ accountType: 'BUSINESS' });
});

const passwordPane = (navigation: SignupSetPasswordProps['navigation'], goOn: jest.Mock) => (
  <SignupSetPassword
    navigation={navigation}
    navigateToAmtTransferPage={goOn}
    scrollTop={() => {}}
    onCancelClick={() => {}}
  />
);

async function setPassword(password: string) {
  // The phone's own password store fills in both fields at once.
  for (const field of screen.getAllByLabelText('See an informative alert')) {
    await fireEvent.changeText(field, password);
  }
  await press('Sign Up');
}

test('the first password is saved while the customer goes on', async () => {
  const customer = beginSignUp();
  service().bank.sessions.complete((await getPrefData('auth_token')) ?? '');
  const goOn = jest.fn();
  const { context } = await openScreen(({ navigation }) => passwordPane(navigation, goOn), {
    usrDetails: nina,
  });
  service().delay('/signup/saveLeadCustomerTmp', 300);
  await setPassword('Müller#24');
  await waitFor(() => expect(goOn.mock.calls).toEqual([[encodeBase64('x7yMüller#24x7y')]]));
  expect(customer.password).toBe('');
  await waitFor(() => expect(context().password).toBe('Müller#24'));
  expect(customer.password).toBe('Müller#24');
  expect(ownSession.isSignedIn).toBe(false);
});

test('a sign-up that has lost the store to a login in another tab leaves that login alone', async () => {
  beginSignUp();
  ownSession.authToken = 'of this tab';
  const goOn = jest.fn();
  const close = jest.fn();
  const { toasts } = await openScreen(
    ({ navigation }) => (
      <>
        {passwordPane(navigation, goOn)}
        <SignupOtpVerification
          navigation={navigation}
          isBusiness={false}
          dismissOTPView1={close}
          showPasswordView1={() => {}}
        />
      </>
    ),
    { usrDetails: nina },
  );
  await press('Close');
  expect(close).toHaveBeenCalled();
  await setPassword('Nina@2024');
  await waitFor(() => expect(toasts()).toEqual([expect.stringMatching(/sign up again/)]));
  expect(goOn).not.toHaveBeenCalled();
  expect(await getPrefData('sessionId')).toBeTruthy();
});
