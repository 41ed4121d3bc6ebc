/*
 * Drives the whole path of repeating a transfer with a fake service: open a list, press "Repeat",
 * confirm, and land on the summary, the details or an alert. Navigation is mocked, so a test sees
 * the page asked for and not the page itself. Tests steer the service in two ways: `changed`
 * replaces answers before the page opens, and writing to `service.answers` changes those that
 * follow.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { screen, userEvent, waitFor } from '@testing-library/react-native';
import { openScreen } from '#/app/screenForTests';
import { navigate } from '#/core/navigation/NavigationService';
import { invalidateFromLeftPage } from '#/core/screen/invalidateForTests';
import { messages } from '#/core/tables/messages';
import { FakeService } from '#/core/transport/fakeServiceForTests';
import { priceOf } from '#/sendmoney/transferForTests';
import { PastTransfers } from './PastTransfers';

// Replaces navigate with a mock whose calls are cleared before each test.
jest.mock('#/core/navigation/NavigationService');
// The panels open with an animation.
jest.useFakeTimers();

/**
 * By default each list has one transfer, T1 as recent and T2 as favourite, and all steps of
 * repeating succeed. A test changes just the step that it is about.
 */
const answers = {
  LastFiveTransactionService: { result: [{ NAME: 'Asha Rao', TRACKNO: 'T1' }] },
  FavourateTransactionListService: { result: [{ NAME: 'Ravi Menon', TRACKNO: 'T2' }] },
  repeatTransaction: { status: 'success', obj: priceOf(100) },
  IPBasedCountryService: { status: 'success', obj: priceOf(100) },
  repeatTransactionDetails: { status: 'success' },
  repeatTransactionValidation: { status: 'success', message: {} },
  confirmOnetimeTransaction: { status: 'success' },
};

const nothing = () => {};

interface Case {
  /** Whether the customer's details are complete; undefined until the service has responded. */
  flag?: boolean | number;
  /**
   * An answer set to undefined makes the request fail, while an empty object is a response without
   * transfers.
   */
  changed?: Partial<Record<keyof typeof answers, object | undefined>>;
}

/**
 * One flag stands for both the occupation and the beneficiary details. Without it no standing is
 * passed at all, as before the first response.
 */
async function open({ flag, changed }: Case = {}) {
  const service = new FakeService({ ...answers, ...changed });
  const page = await openScreen(({ navigation }) => (
    <PastTransfers
      navigation={navigation}
      makeAPICall={service.makeAPICall}
      showLoader={nothing}
      hideLoader={nothing}
      measure="MDPI"
      curVal="EUR"
      standing={flag === undefined ? undefined : { occupationFlag: flag, allBeneRelFlag: flag }}
    />
  ));
  return { ...page, service };
}

const press = (name: string) => userEvent.press(screen.getByRole('button', { name }));
const openList = (title: string) => userEvent.press(screen.getByText(title));
const notice = () => screen.queryByText(/^Kindly update the Occupation/);
const question = () => screen.queryByText('Confirm Repeat Transaction');

beforeEach(async () => {
  jest.clearAllMocks();
  await AsyncStorage.clear();
});

test('opens one list at a time, and closes it when the customer leaves', async () => {
  // A response without `result` counts as an empty list, not as a failure.
  const { tell } = await open({ changed: { FavourateTransactionListService: {} } });
  await openList('Recent Transactions');
  // Queries by role skip hidden elements, so finding the button proves that the panel is open.
  expect(screen.getByRole('button', { name: /Repeat/ })).toBeOnTheScreen();
  expect(screen.queryByText('No transaction set as favourite')).toBeNull();
  await openList('Recent Favourite');
  expect(screen.getByText('No transaction set as favourite')).toBeOnTheScreen();
  expect(screen.queryByRole('button', { name: /Repeat/ })).toBeNull();
  await tell('blur');
  expect(screen.queryByText('No transaction set as favourite')).toBeNull();
});

test('lets the customer retry a failed list, and keeps the list if a later reload fails', async () => {
  const { service, tell } = await open({ changed: { LastFiveTransactionService: undefined } });
  await openList('Recent Transactions');
  // A failure must not read as an empty list.
  expect(screen.queryByText('No transaction')).toBeNull();
  service.answers.LastFiveTransactionService = answers.LastFiveTransactionService;
  await userEvent.press(screen.getByText('Try again'));
  await screen.findByText('Asha Rao');
  service.answers.LastFiveTransactionService = undefined;
  // Coming back to the page reloads the lists, this time with a failing answer.
  await tell('blur');
  await tell('focus');
  // Leaving has closed the panel, so the row is still rendered but hidden, and the query has to
  // include hidden elements.
  expect(screen.getByText('Asha Rao', { includeHiddenElements: true })).toBeOnTheScreen();
});

test('shows a change that a page made after the customer had left it', async () => {
  const { service } = await open();
  await openList('Recent Favourite');
  await screen.findByText('Ravi Menon');
  // Set before the invalidation, so that the reload it causes gets the new answer.
  service.answers.FavourateTransactionListService = { result: [] };
  await invalidateFromLeftPage();
  await screen.findByText('No transaction set as favourite');
});

// The value 1 is enough for a recent transfer but not for a favourite, which asks for true.
// Unknown details open neither the notice nor the question.
test.each([
  ['the details are unknown', undefined, 'Recent Transactions', 'nothing'],
  ['details are missing', false, 'Recent Transactions', 'notice'],
  ['the details are given as 1', 1, 'Recent Transactions', 'question'],
  ['the details are given as 1', 1, 'Recent Favourite', 'notice'],
  ['the details are complete', true, 'Recent Favourite', 'question'],
])('if %s (%s), "Repeat" under %s opens: %s', async (_case, flag, list, outcome) => {
  await open({ flag });
  await openList(list);
  await userEvent.press(screen.getByRole('button', { name: /Repeat/ }));
  // Both popups are checked in each case, so "nothing" fails if either of them shows.
  expect(Boolean(question())).toBe(outcome === 'question');
  expect(Boolean(notice())).toBe(outcome === 'notice');
});

/**
 * Confirms the repeat of the favourite with complete details. The question has to close on "OK" at
 * once, whatever the service goes on to answer.
 */
async function repeat(changed?: Case['changed']) {
  const page = await open({ flag: true, changed });
  await openList('Recent Favourite');
  await press('Repeat transfer to Ravi Menon');
  await press('OK');
  expect(question()).toBeNull();
  return page;
}

test('repeats the transfer only on "OK", and opens its summary', async () => {
  const { service } = await open({ flag: true });
  await openList('Recent Favourite');
  await press('Repeat transfer to Ravi Menon');
  // Closing the question must not send anything.
  await press('Close');
  expect(service.names).not.toContain('repeatTransaction');
  await press('Repeat transfer to Ravi Menon');
  await press('OK');
  await waitFor(() => expect(navigate).toHaveBeenCalledWith('Confirmation'));
  // T2 belongs to the favourite, which proves that the pressed row is the one repeated.
  expect(service.payloadOf('repeatTransaction')).toMatchObject({ trackNo: 'T2' });
});

test('opens the details if the service objects', async () => {
  const { recAccError } = messages.repeatErrormessage;
  await repeat({
    repeatTransactionValidation: {
      status: 'fail',
      message: { recipientAccountMessage: recAccError },
    },
  });
  // Waits for any navigation first, so that a wrong page or parameter fails in the next check with
  // the actual call, not as a timeout.
  await waitFor(() => expect(navigate).toHaveBeenCalled());
  expect(navigate).toHaveBeenCalledWith(
    'SelectAccountDetails',
    expect.objectContaining({
      messageError: expect.objectContaining({ recipientAccountMessage: recAccError }),
    }),
  );
});

test('explains a refusal of fixed rupees, and starts the next one with the alert again', async () => {
  // The refusal has to contain CLICK_HERE_MSG; this one leads to the alert with its "click here",
  // and to no toast.
  const message = `${messages.CLICK_HERE_MSG} your remittance request`;
  const { toasts } = await repeat({ confirmOnetimeTransaction: { status: 'fail', message } });
  await screen.findByText('Alert');
  // The explanation takes the place of the alert; the two don't show together.
  await userEvent.press(screen.getByText('click here'));
  expect(screen.getByText('Tarvelo Fixed Rupee facility')).toBeOnTheScreen();
  expect(screen.queryByText('Alert')).toBeNull();
  await press('Close');
  expect(screen.queryByText('Tarvelo Fixed Rupee facility')).toBeNull();

  // After the explanation was closed, a second refusal has to begin with the alert, so the step
  // reached before must not be remembered.
  await press('Repeat transfer to Ravi Menon');
  await press('OK');
  await screen.findByText('Alert');
  expect(toasts()).toEqual([]);
  expect(navigate).not.toHaveBeenCalled();
});
