/*
 * Drives the recipients page and the requests page through a rendered screen, against a simulated
 * service whose answers can be replaced, refused or held back. A test usually sets up the service,
 * opens the list with `openList`, presses labels as a customer would, and then checks the screen,
 * the toasts or the service's own records. Those records are the objects that `asha` holds, so a
 * test can change them behind the page's back or read what was saved. A fault set with `times: 1`
 * is used up by the next matching request, so the moment at which it is set matters.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { openScreen } from '#/app/screenForTests';
import { invalidateFromLeftPage } from '#/core/screen/invalidateForTests';
import { getPrefData } from '#/core/store/deviceStore';
import { serviceForTests, signInAsha } from '../../../service/serviceForTests';
import MyRecipientList from './MyRecipientList';

const service = serviceForTests();
// One test reads a request's ID from storage, so a value left by an earlier test must not be able
// to satisfy it.
beforeEach(() => AsyncStorage.clear());

/** Renders the list, and brings its page to the front. */
async function openList(showScreen?: string) {
  // The sign-in comes before rendering, as the pages read the customer when they load.
  const asha = signInAsha(service());
  const phone = await openScreen((props) => <MyRecipientList {...props} params={{ showScreen }} />);
  // The recipients page loads on a visit, not on mounting, so without this event its list would
  // stay empty.
  await phone.tell('focus');
  return { ...phone, asha };
}

/**
 * Presses the labels one after another. Each is awaited first, so a label may appear as a result
 * of the press before it, as "Confirm" does after "Delete".
 */
const press = async (...labels: string[]) => {
  for (const label of labels) {
    await userEvent.press(await screen.findByText(label));
  }
};
const openMenu = async (name: string) =>
  userEvent.press(await screen.findByLabelText(`Actions for ${name}`));
const answerRequest = '/managerecipients/AcceptReject';

test('starts a transfer when a request is accepted, unless the service refuses', async () => {
  const { navigate, toasts } = await openList('1');
  // Refuses the first acceptance only; the second one below gets the ordinary answer.
  service().answer(answerRequest, { status: 'fail', message: 'Too late.' }, { times: 1 });
  await openMenu('Meena Iyer');
  await press('Accept');
  await waitFor(() => expect(toasts()).toEqual(['Too late.']));
  // Checked after the toast, when the refusal has been handled, so a wrong navigation would have
  // had its chance to happen.
  expect(navigate).not.toHaveBeenCalled();

  await openMenu('Meena Iyer');
  await press('Accept');
  // The amount comes from the request, and the recipient's ID from the answer to the acceptance.
  const transfer = { acceptReqAmount: '150 EUR', beneId: 'P1002' };
  await waitFor(() => expect(navigate).toHaveBeenCalledWith('SendMoneyForRegUser', transfer));
  expect(await getPrefData('Recipient_request_id')).toBe('R9101');
});

test('offers a retry instead of an empty list if the service refuses', async () => {
  // Set before the list opens, because opening it sends the request that has to fail.
  service().answer('/managerecipients/myRecipientList', { status: 'fail' }, { times: 1 });
  await openList();
  await press('Try again');
  await screen.findByText('Meena Iyer');
});

test('shows a toast if a deletion is refused after the customer has left', async () => {
  const removal = '/managerecipients/actRemoveBene';
  const { tell, toasts } = await openList();
  service().answer(removal, { status: 'fail', message: 'A transfer is under way.' }, { times: 1 });
  // Keeps the answer back until `answer` is called, so that the customer can leave in between.
  const answer = service().hold(removal);
  await openMenu('Meena Iyer');
  await press('Delete', 'Confirm');
  // Without this wait, the page could lose focus before the deletion has been sent.
  await waitFor(() => expect(service().requests.at(-1)?.path).toBe(removal));
  await tell('blur');
  answer();
  await waitFor(() => expect(toasts()).toEqual(['A transfer is under way.']));
});

test('removes a deleted recipient even if the list fails to reload', async () => {
  const { toasts } = await openList();
  const list = '/managerecipients/myRecipientList';
  await openMenu('Meena Iyer');
  // Set once the menu is open, and so after the first load; earlier, that load would have used up
  // the failure.
  service().refuse(list, 500, { times: 1 });
  await press('Delete', 'Confirm');
  // The row can only vanish through the page's own removal here, as the reload brings no new list.
  await waitFor(() => expect(screen.queryByText('Meena Iyer')).toBeNull());
  await screen.findByText('Vikram Rao');
  // The failed reload must not look like a failed deletion.
  await waitFor(() => expect(service().requests.at(-1)?.path).toBe(list));
  // The absence of a toast can't be awaited, so a wrong one gets a tenth of a second to appear.
  await act(() => new Promise((resolve) => setTimeout(resolve, 100)));
  expect(toasts()).toEqual(['Deleted successfully']);
});

test('shows a change that a page made after the customer had left it', async () => {
  const { asha } = await openList();
  await screen.findByText('Meena Iyer');
  const [vikram] = asha.recipients;
  // Adds a recipient at the service alone. The page can't know of it until it loads the list
  // again.
  if (vikram) asha.recipients.push({ ...vikram, id: 'P9', name: 'Nisha Shah' });
  await invalidateFromLeftPage();
  await screen.findByText('Nisha Shah');
});

test('shows the current status of a request if the response is lost', async () => {
  const { asha } = await openList('1');
  await openMenu('Meena Iyer');
  service().refuse(answerRequest, 500, { times: 1 });
  const [request] = asha.recipientRequests;
  // The service has accepted the request although its answer is an error, so the page has to load
  // the list again to learn the status.
  if (request) request.status = 'ACCEPTED';
  await press('Accept');
  await screen.findByText('ACCEPTED');
});

test('rejects a request only after confirmation, and offers no actions for an expired one', async () => {
  const { asha } = await openList('1');
  await screen.findByText('Expired');
  // The wait for "Expired" proves that the rows are there, so a missing menu isn't just a list
  // that is still loading.
  expect(screen.queryByLabelText('Actions for Vikram Rao')).toBeNull();

  await openMenu('Meena Iyer');
  await press('Reject', 'Cancel');
  expect(asha.recipientRequests[0]?.status).toBe('PENDING');
  await openMenu('Meena Iyer');
  await press('Reject', 'Confirm');
  await screen.findByText('REJECTED');
});

test('requires every relationship before saving, and then removes the pickers', async () => {
  signInAsha(service());
  const asha = service().bank.findCustomer('asha');
  // Leaves the first recipient's relationship in place and clears the others, so two remain to be
  // chosen.
  for (const recipient of asha?.recipients.slice(1) ?? []) recipient.relationship = undefined;
  service().refuse('/managerecipients/relationshipList', 500, { times: 1 });
  const { toasts } = await openList();
  // The failed load of the relationships makes toast 0, which is why the two presses of Submit
  // below are checked as toasts 1 and 2.
  await waitFor(() => expect(toasts()).toHaveLength(1));
  const choose = async (name: string) => {
    await userEvent.press(await screen.findByLabelText(`Relationship with ${name}: none`));
    await userEvent.press(await screen.findByRole('menuitem', { name: 'Sister' }));
  };
  await choose('Meena Iyer');
  await press('Submit');
  expect(toasts()[1]).toBe('Please update relationship for all the recipients');
  await choose('Lotus Textiles');
  await press('Submit');
  await waitFor(() => expect(screen.queryByText('Submit')).toBeNull());
  expect(toasts()[2]).toBe('Updated successfully');
  // Reads the service's records, not the screen: "Brother" was there before, and both choices were
  // saved together.
  expect(asha?.recipients.map(({ relationship }) => relationship)).toEqual([
    ...['Brother', 'Sister', 'Sister'],
  ]);
});
