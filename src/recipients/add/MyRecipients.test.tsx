/*
 * Runs the page for adding a recipient against a test service and checks what is sent, shown and
 * stored. `fill` opens the page and completes the form up to the account number, and each test
 * then decides when that field is left, when the button is pressed and how the service answers.
 * The tests cover suggested nicknames, account checks, branch look-ups, and additions whose
 * response is lost or late. Counting requests to the path in `add` shows whether a recipient was
 * sent twice or not at all.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { openScreen } from '#/app/screenForTests';
import { serviceForTests, signInAsha } from '../../../service/serviceForTests';
import MyRecipients from './MyRecipients';

const service = serviceForTests();
beforeEach(() => AsyncStorage.clear());

const add = '/managerecipients/ActAddBeneDisb';

/**
 * Replaces the whole text of a field in one step, without a focus or blur event. Tests that need
 * the page to react to leaving a field have to fire `blur` themselves.
 */
const type = (label: string, text: string) =>
  fireEvent.changeText(screen.getByHintText(label), text);

/** Fills in the form without leaving the account number's field. */
async function fill(accountNumber: string) {
  const asha = signInAsha(service());
  const phone = await openScreen((props) => <MyRecipients {...props} />, {
    from: 'MyRecipientsList',
  });
  await type('Recipient Full Name', 'Nisha Shah');
  await type('Email ID', 'nisha@example.in');
  await type('Relationship', 'Sister');
  await type('Nickname', 'didi');
  await userEvent.press(screen.getByText(/^I hereby confirm/));
  await type('Account number', accountNumber);
  return { ...phone, asha };
}

test('adds the recipient once, with the nickname on screen', async () => {
  const { asha, navigate, toasts } = await fill('001299998888');
  const button = screen.getByRole('button', { name: 'Add Recipient' });
  // Blur and press share one `act`, so the press follows at once, before the test waits for
  // anything that leaving the field has started. The typed nickname "didi" must still be the one
  // that is sent.
  await act(async () => {
    await fireEvent(screen.getByHintText('Account number'), 'blur');
    await fireEvent.press(button);
  });
  await waitFor(() => expect(navigate).toHaveBeenCalledWith('MyRecipientList'));
  // Presses again after the page has navigated. The count at the end shows that this sent nothing
  // more.
  await fireEvent.press(button);
  expect(asha.recipients.at(-1)).toMatchObject({ name: 'Nisha Shah', nickname: 'didi' });
  expect(toasts()).toEqual(['Nisha Shah has been added.']);
  expect(service().requests.filter(({ path }) => path === add)).toHaveLength(1);
});

test('replaces a suggested nickname with the next suggestion, but keeps a typed one', async () => {
  await fill('001299998888');
  const leave = (field: string) => fireEvent(screen.getByHintText(field), 'blur');
  // Each answer is used once, so the first look-up gets "nisha" and the next one "nishas".
  const suggest = (nickname: string) =>
    service().answer('/commons/getBeneNickname', { status: 'success', nickname }, { times: 1 });
  // Clears the nickname that `fill` typed, as a suggestion wouldn't replace it.
  await type('Nickname', '');
  suggest('nisha');
  await leave('Account number');
  await screen.findByDisplayValue('nisha');
  suggest('nishas');
  await leave('Recipient Full Name');
  await screen.findByDisplayValue('nishas');

  await type('Nickname', 'didi');
  await leave('Recipient Full Name');
  // Nothing visible is expected to happen, so there is nothing to wait for. The pause gives an
  // unwanted suggestion time to show up.
  await act(() => new Promise((resolve) => setTimeout(resolve, 300)));
  screen.getByDisplayValue('didi');
});

test('fills in a suggested nickname only when its field does not have the focus', async () => {
  await fill('001299998888');
  const suggestion = '/commons/getBeneNickname';
  await type('Nickname', '');
  await fireEvent(screen.getByHintText(/^Nickname/), 'focus');
  service().answer(suggestion, { status: 'success', nickname: 'nisha' });
  await fireEvent(screen.getByHintText('Account number'), 'blur');
  // Makes sure that the suggestion was requested. Otherwise the check that it's absent could pass
  // simply because nothing had been asked yet.
  await waitFor(() => expect(service().requests.at(-1)?.path).toBe(suggestion));
  await act(() => new Promise((resolve) => setTimeout(resolve, 300)));
  expect(screen.queryByDisplayValue('nisha')).toBeNull();
  await fireEvent(screen.getByHintText(/^Nickname/), 'blur');
  await screen.findByDisplayValue('nisha');
});

test('does not add an unknown account after the bank is selected again', async () => {
  const { asha } = await fill('123456');
  const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
  await fireEvent(screen.getByHintText('Account number'), 'blur');
  const refusal = 'Please enter a valid Quorlan account number.';
  await screen.findByText(refusal);
  await userEvent.press(screen.getByText('Non-Quorlan'));
  await userEvent.press(screen.getByText('Quorlan Bank'));
  // Choosing the bank again removes the message but doesn't make the account valid. The button is
  // then pressed without leaving the field first, so the press itself has to bring the refusal
  // back.
  await waitFor(() => expect(screen.queryByText(refusal)).toBeNull());
  await press('Add Recipient');
  await screen.findByText(refusal);
  expect(service().requests.filter(({ path }) => path === add)).toHaveLength(0);
  expect(asha.recipients).toHaveLength(3);
});

test('waits for a pending branch look-up before checking the account', async () => {
  await fill('123456');
  await userEvent.press(screen.getByText('Non-Quorlan'));
  // Keeps the branch look-up pending for 200 ms, so that the account number is left before the
  // bank is known. The account check must still carry a numeric `bankId`.
  service().delay('/managerecipients/ifscCodeCheck', 200);
  await type('Enter IFSC Code', 'hdfc0000001');
  await type('Account number', '30214455999');
  await fireEvent(screen.getByHintText('Account number'), 'blur');
  const check = '/commons/DuplicateBeneAccountCheck';
  await waitFor(() => expect(service().requests.at(-1)?.path).toBe('/commons/getBeneNickname'));
  expect(service().requests.find(({ path }) => path === check)?.fields).toMatchObject({
    bankId: expect.any(Number),
  });
});

test('replaces the city of the previous branch, but keeps a typed one', async () => {
  await fill('50100099990001');
  await fireEvent.press(screen.getByRole('button', { name: 'Non-Quorlan' }));
  const path = '/managerecipients/ifscCodeCheck';
  // Answers one look-up with a branch in the given city, then waits for that branch to appear, so
  // that the city field can be read right after.
  const lookUp = async (ifscCode: string, CITYDESC: string) => {
    const result = [{ BANKDESC: 'HDFC', BRANCHDESC: `Branch in ${CITYDESC}`, CITYDESC }];
    service().answer(path, { status: 'success', result }, { times: 1 });
    await type('Enter IFSC Code', ifscCode);
    await screen.findByText(new RegExp(`Branch in ${CITYDESC}`));
  };
  await lookUp('hdfc0000001', 'MUMBAI');
  screen.getByDisplayValue('MUMBAI');
  await lookUp('hdfc0000002', 'PUNE');
  screen.getByDisplayValue('PUNE');
  // From here on the city is the customer's own text. "MUMBAI" gave way to "PUNE", but "New D" has
  // to survive the look-up for "DELHI".
  await type('City', 'New D');
  await lookUp('hdfc0000003', 'DELHI');
  screen.getByDisplayValue('New D');
});

test('does not add a recipient until a failed branch look-up has succeeded', async () => {
  const lookUp = '/managerecipients/ifscCodeCheck';
  const { asha, toasts } = await fill('123456');
  await userEvent.press(screen.getByText('Non-Quorlan'));
  // Refuses twice, so that the look-up fails when the code is typed and there is still no branch
  // at the first press of the button.
  service().refuse(lookUp, 500, { times: 2 });
  await type('Enter IFSC Code', 'hdfc0000001');
  await waitFor(() => expect(toasts()).toHaveLength(1));
  await type('City', 'Mumbai');
  await type('Account number', '30214455999');
  const button = screen.getByRole('button', { name: 'Add Recipient' });
  await fireEvent.press(button);
  // Waits until the first attempt has ended, as a press on a disabled button would do nothing. The
  // three recipients are those that the customer had from the start.
  await waitFor(() => expect(button).toBeEnabled());
  expect(asha.recipients).toHaveLength(3);
  await fireEvent.press(button);
  await waitFor(() => expect(asha.recipients).toHaveLength(4));
  expect(service().requests.find(({ path }) => path === add)?.fields).toMatchObject({
    seftDisb: { plngBankId: expect.any(Number), plngBranchId: expect.any(Number) },
  });
});

test('finds a recipient that was already added if the first response was lost', async () => {
  const { navigate, toasts } = await fill('001299998888');
  const button = screen.getByRole('button', { name: 'Add Recipient' });
  // The service stores the recipient, but its response can't be read. `RecipientAddition`
  // therefore keeps the recipient as unanswered, and at the second press it looks for the account
  // and nickname in the list instead of sending them again.
  service().damage(add, 'part1', { times: 1 });
  await fireEvent.press(button);
  await waitFor(() => expect(toasts()[0]).toMatch(/^Unable to process/));
  await fireEvent(screen.getByHintText('Account number'), 'blur');
  await fireEvent.press(button);
  await waitFor(() => expect(navigate).toHaveBeenCalledWith('MyRecipientList'));
  // The wording differs from the usual "Nisha Shah has been added." because no reply with a
  // message was received, so `endAddition` uses its own text.
  expect(toasts().at(-1)).toBe('The recipient has been added.');
  expect(service().requests.filter(({ path }) => path === add)).toHaveLength(1);
});

test('does not report a corrected recipient as added if the first response was lost', async () => {
  const { asha, navigate, toasts } = await fill('001299998888');
  const button = screen.getByRole('button', { name: 'Add Recipient' });
  service().damage(add, 'part1', { times: 1 });
  await fireEvent.press(button);
  await waitFor(() => expect(toasts()[0]).toMatch(/^Unable to process/));
  // The account and the nickname still match the stored recipient, but the name doesn't. Reporting
  // success would hide that the service kept "Nisha Shah".
  await type('Recipient Full Name', 'Nisha Shaw');
  await fireEvent.press(button);
  await waitFor(() => expect(toasts().at(-1)).toMatch(/already added with the earlier details/));
  expect(navigate).not.toHaveBeenCalled();
  expect(asha.recipients.at(-1)?.name).toBe('Nisha Shah');
});

test('shows a toast if the customer leaves while a recipient is being added', async () => {
  const { navigate, toasts, tell } = await fill('001299998888');
  // Holds the response back until `answer` is called, so that the customer can leave in between.
  const answer = service().hold(add);
  await fireEvent.press(screen.getByRole('button', { name: 'Add Recipient' }));
  await waitFor(() => expect(service().requests.at(-1)?.path).toBe(add));
  // Comes after the request was seen, so the addition is already under way. Its result is then
  // reported by a toast alone, as navigating would pull the customer away from another page.
  await tell('blur');
  answer();
  await waitFor(() => expect(toasts()).toEqual(['Nisha Shah has been added.']));
  expect(navigate).not.toHaveBeenCalled();
});
