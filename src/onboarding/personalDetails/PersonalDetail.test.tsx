/*
 * Drives the registration page against a test service and checks the requests it sends, the
 * messages it shows and the values it stores. Both tests open the page through one helper, which
 * clears the device's store and begins a sign-up from a login. They then arrange how the service
 * treats the next request to a path and act as the customer would. Such an arrangement has to be
 * in place before the press or choice that is to meet it.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { screen, userEvent, waitFor } from '@testing-library/react-native';
import { openScreen } from '#/app/screenForTests';
import { readCustomer } from '#/core/customer';
import { getPrefData } from '#/core/store/deviceStore';
import { tabSession } from '#/core/store/tabSession';
import { encodeBase64 } from '#/core/transport/encodeBase64';
import { beginSignUp } from '#/onboarding/begunSignUp';
import { serviceForTests } from '../../../service/serviceForTests';
import { storedLogin } from '../../../service/storedLogin';
import PersonalDetail from './PersonalDetail';
import { noEntries, type PersonalEntries } from './personalForm';

const register = '/signup/registerAboutDetails';
const postLogin = '/login/PostLoginService';
const service = serviceForTests();

/**
 * Fills in what the page checks before registering. As `questions` is included, the page doesn't
 * load them, and the first press on the button can register at once.
 */
const complete: PersonalEntries = {
  ...noEntries,
  dob: '1990-03-05',
  gender: 'Male',
  occupation: 'Employed',
  occupId: '501',
  questions: {
    occupation: 'Employed',
    captions: ['Employer name', 'Number of years'],
    count: 2,
    incomes: [],
  },
  paramName1: 'Rhine Engineering',
  paramName2: '1-10 yrs',
  annualIncome: '10k-25k',
  incomeID: '10000672',
  addressLineOne: '4 Garden Street',
  zipcode: 'D02X285',
  city: 'Dublin',
  Citizenship: 'India',
  nationality: 751477,
  isTermsAccepted: true,
  isSharingAccepted: true,
};

/** Opens the step for a customer who has logged in to complete the registration. */
async function openStep(personalDetail: PersonalEntries) {
  // Values that an earlier test has stored, such as those of a signed-in customer, would otherwise
  // still be there.
  await AsyncStorage.clear();
  const imran = service().bank.findCustomer('imran');
  if (!imran) throw new Error('The demo bank has no Imran');
  const login = storedLogin(service(), imran);
  // Unknown before the registration.
  const values = { ...login, currency_value: undefined, transfer_type: undefined };
  beginSignUp({
    values: { ...values, sessionId: 'session xyz' },
    pword: encodeBase64(`xyz${imran.password}xyz`),
  });
  const visit = await openScreen((props) => (
    <PersonalDetail {...props} params={{ personalDetail }} />
  ));
  // The page writes the country only after it has read the partner's data from the store, so its
  // appearance shows that the form has been filled in. The list of occupations may still be
  // loading.
  await screen.findByDisplayValue('Ireland');
  return { imran, ...visit };
}

const signUp = () => userEvent.press(screen.getByText('Sign Up'));
/**
 * Counts all requests to the path so far, so the expected numbers are running totals and not the
 * requests since the last press.
 */
const sent = (path: string) => service().requests.filter((request) => request.path === path).length;

test('a registration can be retried until it is accepted, then only the sign-in is repeated', async () => {
  const { imran, navigate, toasts, context } = await openStep(complete);
  const tryAgain = async (message: string) => {
    await signUp();
    await waitFor(() => expect(toasts()).toContain(message));
  };
  service().refuse(register, 401, { times: 1 });
  await tryAgain('Please log in to complete your registration.');
  const refusal = { status: 'fail', message: 'Not today.', CUSTID: null };
  service().answer(register, refusal, { times: 1 });
  await tryAgain('Not today.');
  service().answer(postLogin, { status: 'fail' }, { times: 1 });
  await tryAgain('Login Unsuccessful');
  // Three presses sent the registration three times: it was refused with 401, answered with `fail`
  // and then accepted. Only the third press got as far as the sign-in, which failed, hence 3 and
  // 1.
  expect([sent(register), sent(postLogin)]).toEqual([3, 1]);
  expect(navigate).not.toHaveBeenCalled();
  expect(tabSession.isSignedIn).toBe(false);

  // The delay keeps the sign-in of the first press pending while the second press arrives. That
  // one must send nothing, so the sign-ins rise from 1 to 2 and not to 3. The registrations stay
  // at 3, because one has already been accepted.
  service().delay(postLogin, 300, { times: 1 });
  await signUp();
  await signUp();
  await waitFor(() => expect(navigate).toHaveBeenCalledWith('SendMoneyForRegUser'));
  expect([sent(register), sent(postLogin)]).toEqual([3, 2]);
  await waitFor(() => expect(context().showTouchId).toBe(true));
  expect(tabSession.isSignedIn).toBe(true);
  // All pages rely on these values, whichever way the customer signed in.
  expect(await readCustomer()).toMatchObject({
    ...{ custId: imran.custId, name: 'Imran Ali', accountType: 'INDIVIDUAL' },
    ...{ currency: 'EUR', resCountryCode: 'IE', countryFlag: 'IE' },
  });
  expect(await getPrefData('transfer_type')).toMatchObject({ lnStatus: 'defaultTransfer' });
  expect(imran.occupation).toMatchObject({ name: 'Employed', income: '10k-25k' });
});

test('the questions match the occupation chosen last', async () => {
  const list = '/signup/OccupationList';
  // The last property overrides the questions in `complete`, so the page has to load those for its
  // occupation, 'Employed'.
  const { toasts } = await openStep({ ...noEntries, ...complete, questions: undefined });
  await screen.findByText('Employer name');
  const choose = async (occupation: string) => {
    await userEvent.press(screen.getByRole('button', { name: /^Occupation/ }));
    await userEvent.press(await screen.findByRole('menuitem', { name: occupation }));
    // Waits for the menu to close, so that the next choice can't find an item of the old one.
    await waitFor(() => expect(screen.queryByRole('menuitem')).toBeNull());
  };
  // Only the first choice is delayed, so its response arrives after that of the second. The wait
  // of 1600 ms below outlasts the 1500 ms, which gives the late response the chance to replace the
  // newer questions if the page let it.
  service().delay(list, 1500, { times: 1 });
  await choose('Self-employed');
  await choose('Retired personnel');
  await screen.findByText('Previous Employer Name');
  // Wait until the earlier response has arrived too.
  await new Promise((resolve) => setTimeout(resolve, 1600));
  expect(screen.queryByText('Business name')).toBeNull();

  // Nothing is registered without the questions; the button loads them again.
  service().refuse(list, 500, { times: 1 });
  await choose('Self-employed');
  await screen.findByText('Try again');
  // The choice has left the form without questions. The press therefore loads them, this time with
  // success, and the count of registrations stays at 0.
  await signUp();
  await screen.findByText('Business name');
  expect(sent(register)).toBe(0);

  // Once the service has ended the sign-up, only a login helps.
  service().refuse(list, 401, { times: 1 });
  await choose('Retired personnel');
  await waitFor(() => expect(toasts()).toContain('Please log in to complete your registration.'));
});
