/*
 * Runs the history screen against a simulated service and checks what the customer sees after
 * loads, searches and actions. Each test signs in and opens the screen through openHistory, then
 * delays, refuses or replaces single responses to reach the cases where requests overlap or fail.
 * Expectations look at the screen, the toasts, the requests the service received and the stored
 * reminders of sent transfers.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { openScreen } from '#/app/screenForTests';
import {
  saveSentTransfer,
  markSentTransferRegistered,
  readSentTransfers,
} from '#/payment/sentTransfers';
import { serviceForTests, signInAsha } from '../../service/serviceForTests';
import MyTransaction from './MyTransaction';

const service = serviceForTests();
// Reminders of sent transfers outlive a screen, so storage is emptied to keep one test's data out
// of the next.
beforeEach(() => AsyncStorage.clear());

const all = '/managetransactions/myAllTransList';
const paid = 'G2N10000014';
const unpaid = 'G2N10000031';

/** Opens the history in the phone app and waits for its list. */
async function openHistory() {
  // The sign-in comes first because the screen reads the customer before it requests its list.
  const asha = signInAsha(service());
  const phone = await openScreen((props) => <MyTransaction {...props} />);
  await phone.tell('focus');
  await screen.findByText(paid);
  return { ...phone, asha };
}

const press = async (...labels: string[]) => {
  for (const label of labels) await userEvent.press(await screen.findByText(label));
};
const show = async (from: string, to: string) => {
  await userEvent.press(screen.getByLabelText(`Show: ${from}`));
  await userEvent.press(await screen.findByRole('menuitem', { name: to }));
};
const openMenu = async (number: string) =>
  userEvent.press(await screen.findByLabelText(`Actions for ${number}`));
const asked = (path: string) => service().requests.filter((request) => request.path === path);

test('ignores a late response for another view, and keeps the view when the customer returns', async () => {
  const { tell } = await openHistory();
  // Only the next request for the whole list is slow. The blur and focus below start it, and the
  // switch to Favourites happens while it is pending.
  service().delay(all, 300, { times: 1 });
  await tell('blur');
  await tell('focus');
  await show('All', 'Favourites');
  await waitFor(() => expect(screen.queryByText(paid)).toBeNull());
  await screen.findByText('G2N10000022');
  // 400 ms is longer than the delay of 300, so the late list has arrived by now and would show if
  // it weren't ignored.
  await act(() => new Promise((resolve) => setTimeout(resolve, 400)));
  expect(screen.queryByText(paid)).toBeNull();

  await tell('blur');
  await tell('focus');
  // One request came from choosing Favourites and the second from the return, which shows that the
  // view was kept.
  await waitFor(() => expect(asked('/managetransactions/myFavouritesTransList')).toHaveLength(2));
  expect(screen.queryByText(paid)).toBeNull();
});

test('lets the customer search again if the list fails to reload after clearing a search', async () => {
  await openHistory();
  const search = screen.getByPlaceholderText('Track ID / Beneficiary name');
  await userEvent.type(search, 'meena');
  expect(screen.queryByText(paid)).toBeNull();
  // Clearing the field starts a reload, which fails here. The rows loaded earlier stay, so the
  // transfer shows again and the next search still has rows to filter.
  service().refuse(all, 500, { times: 1 });
  await userEvent.clear(search);
  await screen.findByText(paid);
  await userEvent.type(search, 'nobody');
  await screen.findByText('Currently there are no transactions');
});

test('applies a search that is typed while the whole list is loading', async () => {
  await openHistory();
  const search = screen.getByPlaceholderText('Track ID / Beneficiary name');
  await userEvent.type(search, 'vikram');
  // The reload that clearing starts takes 300 ms, and the new text is typed meanwhile. After 500
  // ms the list has arrived, and the filter must still apply to it.
  service().delay(all, 300, { times: 1 });
  await userEvent.clear(search);
  await userEvent.type(search, 'nobody');
  await act(() => new Promise((resolve) => setTimeout(resolve, 500)));
  screen.getByDisplayValue('nobody');
  screen.getByText('Currently there are no transactions');
});

test('keeps the rows if a reload is refused, and offers a retry if there are none', async () => {
  const { tell, toasts } = await openHistory();
  const refusal = { status: 'fail', message: 'Not now.' };
  // The same refusal has two outcomes: a reload of the current view keeps its rows, while a switch
  // of view has dropped them, so the retry button appears. Each refusal applies once, which lets
  // the retry succeed.
  service().answer(all, refusal, { times: 1 });
  await tell('focus');
  await waitFor(() => expect(toasts()).toEqual(['Not now.']));
  await screen.findByText(paid);

  service().answer('/managetransactions/myFavouritesTransList', refusal, { times: 1 });
  await show('All', 'Favourites');
  await press('Try again');
  await screen.findByText('G2N10000022');
});

test('clears the reminder of a sent transfer once the list on screen contains it', async () => {
  const { tell, asha } = await openHistory();
  const sent = await saveSentTransfer('700101');
  const look = async () => {
    await tell('focus');
    // Waits for what happens after the list has loaded.
    await act(() => new Promise((resolve) => setTimeout(resolve, 100)));
  };
  await look();
  expect(await readSentTransfers()).toHaveLength(1);
  // The reminder now has a tracking number, but no listed transfer has it yet, so the reminder
  // must survive another load.
  await markSentTransferRegistered(sent, 'G2N1');
  await look();
  expect(await readSentTransfers()).toMatchObject([{ trackNo: 'G2N1' }]);
  const [last] = asha.transfers;
  if (last) last.trackingNumber = 'G2N1';
  // The list would now contain G2N1, but this load is refused, so the reminder stays until the
  // following one.
  service().answer(all, { status: 'fail' }, { times: 1 });
  await look();
  expect(await readSentTransfers()).toHaveLength(1);
  await look();
  expect(await readSentTransfers()).toEqual([]);
});

test('clears the reminder of a transfer that is not in the list after some minutes', async () => {
  const { tell } = await openHistory();
  await saveSentTransfer('700101');
  // Three minutes ahead. The clock moves only after the transfer is saved, so the next load sees a
  // reminder of that age.
  const later = Date.now() + 180_000;
  jest.spyOn(Date, 'now').mockReturnValue(later);
  await tell('focus');
  await waitFor(async () => expect(await readSentTransfers()).toEqual([]));
  jest.restoreAllMocks();
});

// The first message matches the screen's exact comparison, full stop included, and gets the
// screen's own wording. The second lacks the full stop, so its own text is shown.
test.each([
  ['Transaction cancelled successfully.', 'Transaction has been cancelled successfully'],
  ['Transaction cancelled successfully', 'Transaction cancelled successfully'],
])('shows a toast after the cancellation response "%s": "%s"', async (message, toast) => {
  const { toasts } = await openHistory();
  service().answer('/managetransactions/cancelTransaction', { status: 'success', message });
  await openMenu(unpaid);
  await press('Cancel Transaction', 'Confirm');
  await waitFor(() => expect(toasts()).toEqual([toast]));
  // Opening the screen made the first request; the second is the reload after the cancellation.
  await waitFor(() => expect(asked(all)).toHaveLength(2));
});

test("shows the transfer's current status if the response to a cancellation is lost", async () => {
  const { asha } = await openHistory();
  service().answer('/managetransactions/cancelTransaction', () => {
    throw new Error('lost');
  });
  jest.spyOn(console, 'error').mockImplementation();
  await openMenu(unpaid);
  await press('Cancel Transaction', 'Confirm');
  // Without a response the screen can't change the row itself, so this status can only come from
  // the reloaded list.
  await screen.findByText('250.00 EUR - Request Cancelled');
  expect(asha.transfers[0]?.status).toBe('Request Cancelled');
});

test('repeats a transfer only if the occupation and relationships are known', async () => {
  const { asha, toasts } = await openHistory();
  const { occupation } = asha;
  // With no occupation the check fails before anything is repeated, so the single request counted
  // at the end belongs to the second press.
  asha.occupation = undefined;
  await openMenu(paid);
  await press('Repeat Transaction');
  await waitFor(() => expect(toasts()).toEqual([expect.stringMatching(/^Kindly update/)]));
  asha.occupation = occupation;
  // The menu is still open.
  await press('Repeat Transaction');
  await waitFor(() => expect(asked('/managetransactions/repeatTransaction')).toHaveLength(1));
  expect(screen.queryByText('Repeat Transaction')).toBeNull();
});
