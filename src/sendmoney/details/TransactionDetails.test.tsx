import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import * as mockNative from 'react-native';
import { openScreen } from '#/app/screenForTests';
import { getPrefData, removePrefData, storePrefData } from '#/core/store/deviceStore';
import { snapshotOf } from '#/core/transfer/conversionSnapshot';
import type { TransferDetailsParams } from '#/sendmoney/sendMoneyContext';
import { priceOf } from '#/sendmoney/transferForTests';
import { daysAfter, today } from '#/ui/dateFormat';
import { serviceForTests, signInAsha } from '../../../service/serviceForTests';
import TransactionDetails from './TransactionDetails';

// Replaces the native calendar with a text that moves the date on by a week.
jest.mock('@react-native-community/datetimepicker', () => ({
  __esModule: true,
  default: jest.fn(({ value, onValueChange }: Calendar) => {
    // 86,400,000 milliseconds are a day, so a press moves the shown date on by 7 days from
    // wherever the calendar opened.
    const weekLater = new Date(value.getTime() + 7 * 86_400_000);
    return (
      <mockNative.Text onPress={() => onValueChange({}, weekLater)}>A week on</mockNative.Text>
    );
  }),
}));
interface Calendar {
  value: Date;
  onValueChange: (event: object, date: Date) => void;
}

/**
 * Gives a function and not the service itself, so the tests call it whenever they need the
 * service.
 */
const service = serviceForTests();

const openPage = (params: TransferDetailsParams = {}) =>
  openScreen((props) => <TransactionDetails {...props} params={params} />);

const press = async (name: string | RegExp) =>
  userEvent.press(await screen.findByRole('button', { name }));

async function choose(field: string | RegExp, choice: string) {
  await press(field);
  await fireEvent.press(await screen.findByText(choice));
  // The menu has to be gone before the next field is pressed.
  await waitFor(() => expect(screen.queryAllByRole('menuitem').length).toBe(0));
}

/**
 * The press on the text only moves the calendar's date; OK is what confirms it. The field argument
 * includes the message shown while the field is empty, so this also checks that the error is
 * visible.
 */
async function pickDay(field: string) {
  await press(field);
  await userEvent.press(screen.getByText('A week on'));
  await userEvent.press(screen.getByText('OK'));
  // Waits until the label of the filled field has moved up.
  await act(() => new Promise<void>((resolve) => setTimeout(resolve, 250)));
}

beforeEach(async () => {
  // Clears the recorded calls but keeps the implementations, so the calendar replacement still
  // works in the next test.
  jest.clearAllMocks();
  // Has to come before signing in and storing, or it would wipe what this test needs.
  await AsyncStorage.clear();
  signInAsha(service());
  storePrefData('bene_id', 'P1001');
  storePrefData('currencyConverter', snapshotOf(priceOf(1000)));
});

test('preselects the last purpose, and passes a recurring transfer to the summary', async () => {
  const { navigate } = await openPage();
  await screen.findByRole('button', { name: /^Purpose For Transfer, Family/ });
  await screen.findByRole('button', { name: /^Sub Purpose For Transfer, Family living/ });
  await choose(/^Source of Funds/, 'Savings');
  await press('Recurring');
  await choose(/^Select Frequency/, 'Daily');
  await choose(/^Select Method/, 'Date Range');
  // Frequency and method are filled but both dates are missing, so Review must stay on the page
  // and mark the date fields.
  await press(/^Review/);
  expect(navigate).not.toHaveBeenCalled();

  await pickDay('Start Date, Please select the date');
  // The calendar opens on the day after the start date.
  await pickDay('End Date, Please select the date');
  await press(/^Review/);
  await waitFor(() => expect(navigate).toHaveBeenCalledTimes(1));
  // The first pick moves the start from today to day 7. The end calendar then opens on day 8, and
  // a week on gives day 15.
  expect(navigate).toHaveBeenCalledWith(
    'Confirmation',
    expect.objectContaining({
      selectedPurposeForTransfer: { key: '1', value: 'Family maintenance' },
      selectedSubPurposeCode: { USSUBPURPOSEDESC: 'Family living costs' },
      selectedSourceOfFunds: { key: 1, value: 'Savings' },
      transType: 'selectedRecurringTab',
      startDate: daysAfter(today(), 7),
      endDate: daysAfter(today(), 15),
    }),
  );
  expect(await getPrefData('purpose_id')).toBe('1');
});

const property = { key: '5', value: 'Purchase of immovable property in India' };
/**
 * Fills the other fields through the params, so that only the declaration can hold Review back.
 */
const details = {
  selectedPurposeForTransfer: property,
  selectedSubPurposeCode: { USSUBPURPOSEDESC: 'House or flat' },
  selectedSourceOfFunds: { key: 0, value: 'Salary' },
};

test('requires a declaration for a purpose that needs one, even after failed requests', async () => {
  // Each failure happens once. The first check of the purpose fails and shows a toast, and the
  // first submission is refused with 'Not now', so a second attempt succeeds in both cases.
  service().refuse('/commons/GetPurposePopup', 500, { times: 1 });
  service().answer(
    '/commons/GetPurposePopupDec',
    { status: 'fail', message: 'Not now' },
    { times: 1 },
  );
  const { navigate, toasts } = await openPage(details);
  await screen.findByRole('button', { name: /^Purpose For Transfer, Purchase/ });
  // The failed check must have used up the single refusal before Review is pressed, because Review
  // is meant to ask again and get an answer.
  await waitFor(() => expect(toasts()).toHaveLength(1));
  await press(/^Review/);
  await screen.findByText('Declaration');
  expect(navigate).not.toHaveBeenCalled();

  for (const answer of [/^a non-resident/, 'Residential'])
    await userEvent.press(screen.getByRole('radio', { name: answer }));
  await userEvent.press(screen.getByRole('checkbox'));
  await press('Submit');
  // The popup has to stay open after the refusal with its answers kept, since the second Submit
  // follows without filling them in again.
  await waitFor(() => expect(toasts().at(-1)).toBe('Not now'));
  await press('Submit');
  await waitFor(() => expect(screen.queryByText('Declaration')).toBeNull());
  await press(/^Review/);
  expect(navigate).toHaveBeenCalledWith('Confirmation', expect.objectContaining(details));
});

test('redirects to the home page if there is no price', async () => {
  // Undoes the price stored before each test. It has to happen before the page opens and reads it.
  await removePrefData('currencyConverter');
  const { navigate } = await openPage();
  await waitFor(() => expect(navigate).toHaveBeenCalledWith('SendMoneyForRegUser'));
});
