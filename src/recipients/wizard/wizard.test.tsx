/*
 * Runs the pages of the recipient wizard against a test service, acting as a user does by typing,
 * pressing and reading messages. `openScreen` renders a page, in some tests with initial context
 * values, and gives back what the test inspects: the navigation mock, the toasts and the context.
 * Tests steer the service by replacing, delaying or refusing its answers for a path. The table at
 * the end needs no page and calls `businessErrors` directly.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { openScreen } from '#/app/screenForTests';
import { serviceForTests, signInAsha } from '../../../service/serviceForTests';
import AddRecipientDetails from './AddRecipientDetails';
import RecipientAddress from './RecipientAddress';
import RecipientBankDetails from './RecipientBankDetails';
import RecipientInfoBusiness from './RecipientInfoBusiness';
import RecipientInfoIndividual from './RecipientInfoIndividual';
import type { BusinessDetails } from './wizardRecipient';
import { businessErrors } from './wizardRules';

const service = serviceForTests();
beforeEach(async () => {
  // Stored values outlast a single test, so they are removed first; signing in follows, so that
  // the clearing can't undo any of it.
  await AsyncStorage.clear();
  signInAsha(service());
});

/**
 * A complete recipient for the context. Tests spread it and then override what they need to
 * differ.
 */
const person = {
  accountNumber: '001299998888',
  nickName: 'nisha',
  firstName: 'Nisha',
  lastName: 'Shah',
  emailId: 'nisha@example.in',
  cityName: 'Pune',
  countryname: 'India',
};

// Covers a refusal, a retry and a double press in one run. The refusal must leave the details in
// place, or the second attempt would have nothing to send.
test('adds the recipient once from the summary, and clears the details for the next one', async () => {
  const { navigate, toasts, context } = await openScreen(
    (props) => <AddRecipientDetails {...props} />,
    { ...person, from: 'MyRecipientsList' },
  );
  const add = '/managerecipients/ActAddBeneDisb';
  // Limited to one use, so the next attempt gets the service's ordinary answer.
  service().answer(add, { status: 'fail', description: 'Not today.' }, { times: 1 });
  await userEvent.press(screen.getByText('Add Recipient'));
  await waitFor(() => expect(toasts()).toEqual(['Not today.']));

  // Keeps the first request open while the second press arrives. With an instant answer the page
  // might be done by then, and the double press would prove nothing.
  service().delay(add, 500, { times: 1 });
  await userEvent.press(screen.getByText('Add Recipient'));
  await userEvent.press(screen.getByText('Add Recipient'));
  await waitFor(() => expect(navigate).toHaveBeenCalledWith('MyRecipientList'));
  // Index 0 still holds the refusal from the first attempt.
  expect(toasts()[1]).toBe('Nisha Shah has been added.');
  // One refused request and one for the double press; a third would mean that both presses were
  // sent.
  expect(service().requests.filter(({ path }) => path === add)).toHaveLength(2);
  expect(context()).toMatchObject({ accountNumber: '', firstName: '', from: '' });
  expect(service().bank.findCustomer('asha')?.recipients.at(-1)).toMatchObject({
    name: 'Nisha Shah',
    accountNumber: '001299998888',
    isQuorlanAccount: true,
  });
});

// The redirect is dispatched as an action and doesn't go through `navigate`, so `dispatch` is
// replaced by a mock here.
test('redirects from the summary to the first step if there is no recipient', async () => {
  const dispatch = jest.fn();
  await openScreen(({ navigation, ...props }) => (
    <AddRecipientDetails {...props} navigation={{ ...navigation, dispatch }} />
  ));
  // Takes the first argument of the last call. If nothing was dispatched, `lastCall` is undefined
  // and the destructuring fails the test.
  const [{ routeName }] = dispatch.mock.lastCall;
  expect(routeName).toBe('RecipientBankDetails');
});

// The page copies the account number from the context into both of its fields, so nothing has to
// be typed and the nickname decides the outcome.
test('continues from the account step only if the nickname is not in use', async () => {
  const { navigate, context } = await openScreen((props) => <RecipientBankDetails {...props} />, {
    accountNumber: '30214455667',
    nickName: 'meena',
  });
  const next = () => userEvent.press(screen.getByText('Recipient Info >'));
  await next();
  await screen.findByText(/Entered nick name already exists/);
  expect(navigate).not.toHaveBeenCalled();

  // The nickname stays the same; only the service's answer differs between the two presses.
  service().answer('/managerecipients/ChkDuplicateNick', { status: 'success' });
  await next();
  await waitFor(() => expect(navigate).toHaveBeenCalledWith('RecipientInfoIndividual'));
  expect(context()).toMatchObject({ accountNumber: '30214455667', nickName: 'meena' });
});

// The first number is refused, and the second must get through without inheriting that refusal,
// even though its own check is still running when the button is pressed.
test('clears the error of one account when another is typed', async () => {
  const { navigate } = await openScreen((props) => <RecipientBankDetails {...props} />);
  const type = async (label: string, text: string) => {
    // The `^` matters: without it "Account Number" would also find the field "Confirm Account
    // Number".
    const input = screen.getByHintText(new RegExp(`^${label}`));
    await fireEvent.changeText(input, text);
    // Changing the text doesn't start the account check; the blur does.
    await fireEvent(input, 'blur');
  };
  await type('Account Number', '30214455667');
  await screen.findByText('This account is already one of your recipients.');
  // Entered ahead of the matching account number, so the two fields differ until the last change
  // makes them equal.
  await type('Confirm Account Number', '30214455999');
  await type('Nick Name', 'nisha');
  // Holds back the answer for the second number, so the button is pressed before it arrives and
  // the page has to wait.
  service().delay('/commons/DuplicateBeneAccountCheck', 300);
  await type('Account Number', '30214455999');
  await userEvent.press(screen.getByText('Recipient Info >'));
  await waitFor(() => expect(navigate).toHaveBeenCalledWith('RecipientInfoIndividual'));
});

// "Nisha Rani" has an acceptable length, so it is the space that fails the rule for letters. The
// country is removed from the context to show that the page itself puts it there.
test('keeps invalid details for the next visit, but does not open the summary', async () => {
  const { navigate, context } = await openScreen(
    (props) => <RecipientInfoIndividual {...props} />,
    { ...person, firstName: 'Nisha Rani', countryname: undefined },
  );
  await userEvent.press(screen.getByText('Review >'));
  await screen.findByText('Special characters are not allowed in name');
  expect(context()).toMatchObject({ firstName: 'Nisha Rani', countryname: 'India' });
  expect(navigate).not.toHaveBeenCalled();
});

/**
 * Valid as it stands, since the landline, its area code and the IE code may all be empty. Each row
 * of the last table breaks it in one way.
 */
const business: BusinessDetails = {
  entityName: 'Lotus Textiles',
  areaCodeValue: '',
  phoneNumber: '',
  countryCode: { value: '+91', key: '0' },
  mobileNumber: '9820012345',
  emailId: 'lotus@example.in',
  ieCode: '',
};

// The old first name must disappear, while the address must survive, because "recpAddress" is one
// of the pages that keep the details.
test('passes the business details to the address step, and everything to the summary', async () => {
  const address = { addressLineOne: '12 Marine Drive', pinCode: '400001', cityName: 'Mumbai' };
  const state = { stateName: 'Maharashtra', stateId: 905 };
  const data = { ...business, ...address, ...state, recpAs: 'Business', firstName: 'Old' };
  const first = await openScreen((props) => (
    <RecipientInfoBusiness {...props} params={{ data, from: 'recpAddress' }} />
  ));
  await userEvent.press(screen.getByText('Recipient Address >'));
  const [page, handed] = first.navigate.mock.lastCall;
  expect([page, handed.from, handed.data.firstName]).toEqual([
    ...['RecipientAddress', 'recpInfoBus', undefined],
  ]);

  // Opens the second page with exactly what the first one passed on, so a mismatch between the two
  // steps would show up here.
  const second = await openScreen((props) => <RecipientAddress {...props} params={handed} />);
  await userEvent.press(screen.getByText('Review >'));
  expect(second.navigate).toHaveBeenCalledWith('AddRecipientDetails', {
    data: expect.objectContaining({ ...business, ...address, ...state }),
  });
});

// The first load of the states fails once, and opening the list must trigger another that
// succeeds.
test('retries loading the states when their list is opened', async () => {
  service().refuse('/commons/StateListService', 500, { times: 1 });
  const { toasts } = await openScreen((props) => <RecipientAddress {...props} />);
  // The toast shows that the first load is over. Pressing earlier could open the list while that
  // load is still pending, and no retry would be tested.
  await waitFor(() => expect(toasts()).toHaveLength(1));
  await userEvent.press(screen.getByLabelText('State'));
  await userEvent.press(await screen.findByRole('menuitem', { name: 'Maharashtra' }));
  await screen.findByLabelText('State, Maharashtra');
});

// Each row gives the change, the field that must carry the error, and a part of its message. In
// the third row the landline number "2" passes its own test, so only the area code "000" is
// reported. The fifth number also begins with 0, but the test for well-known sequences comes first
// and supplies the message.
test.each<[Partial<BusinessDetails>, keyof BusinessDetails, string]>([
  [{ areaCodeValue: '22' }, 'phoneNumber', 'Please enter phone number'],
  [{ phoneNumber: '23456789' }, 'areaCodeValue', 'Please enter area code'],
  [{ phoneNumber: '2', areaCodeValue: '000' }, 'areaCodeValue', 'Please enter valid Area code'],
  [{ phoneNumber: '87654321', areaCodeValue: '22' }, 'phoneNumber', 'valid phone number'],
  [{ mobileNumber: '0123456789' }, 'mobileNumber', 'Please enter valid mobile number'],
  [{ mobileNumber: '1230012345' }, 'mobileNumber', "can't begin with 0 or 1"],
  [{ mobileNumber: '982001234' }, 'mobileNumber', 'Number must contain 10 digits'],
  [{ ieCode: '123456789' }, 'ieCode', 'IE code must be 10 character'],
])('rejects a business with %j', (change, name, message) => {
  const errors = businessErrors({ ...business, ...change });
  expect(errors[name]).toContain(message);
  // Exactly one error, so a change to one half of the phone number must not blame the other half
  // as well.
  expect(Object.values(errors).filter(Boolean)).toHaveLength(1);
});
