/*
 * Drives the page of accounts against a test service and counts the requests that reach it. The
 * cases concern timing: leaving while the partner's result is pending, a reload while the
 * partner's pages are open, and a deletion whose response is lost. Storage is cleared before each
 * test because a stored visit makes the page request a result.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { screen, userEvent, waitFor } from '@testing-library/react-native';
import { openScreen } from '#/app/screenForTests';
import { invalidateFromLeftPage } from '#/core/screen/invalidateForTests';
import { getPrefData, storePrefData } from '#/core/store/deviceStore';
import { serviceForTests, signInAsha } from '../../../service/serviceForTests';
import ManageMyAccounts from './ManageMyAccounts';

// The web view needs a real phone.
jest.mock('react-native-webview', () => ({ WebView: () => null }));

const service = serviceForTests();
beforeEach(() => AsyncStorage.clear());

const list = '/managemyaccounts/myAccountsList';
const result = '/moneytransfer/YodleePostService';
/**
 * Reads the requests anew at each call, so `waitFor` can poll it.
 */
const asked = (path: string) => service().requests.filter((request) => request.path === path);

test("requests the partner's result only once, even if the customer leaves and returns", async () => {
  signInAsha(service());
  const visit = { achacnid: 1, transferAccId: 6001, accntNo: '700123', abaRTNo: '900000011' };
  // Stands for a customer who is back from the partner, with the result not yet requested.
  storePrefData('partner_visit', { ...visit, remBankName: 'First Harbor Bank' });
  service().answer(result, { status: 'success', findForward: 'iavFailure1' });
  // Keeps the result pending while the page is left and entered again; an instant answer would not
  // test the overlap.
  service().delay(result, 400, { times: 1 });
  const { tell, navigate } = await openScreen((props) => <ManageMyAccounts {...props} />);
  await tell('focus');
  await waitFor(() => expect(asked(result)).toHaveLength(1));
  await tell('blur');
  await tell('focus');
  await waitFor(() => expect(navigate).toHaveBeenCalledTimes(1));
  expect(navigate).toHaveBeenCalledWith('Reverification', expect.anything());
  await waitFor(async () => expect(await getPrefData('partner_visit')).toBeUndefined());
  expect(asked(result)).toHaveLength(1);
});

test("does not request the partner's result while the customer is still there", async () => {
  signInAsha(service());
  const { tell } = await openScreen((props) => <ManageMyAccounts {...props} />);
  await tell('focus');
  await userEvent.press(await screen.findByText('Re-Verify'));
  // The row disappears once the partner's pages have taken over, so the reload below happens
  // during the visit.
  await waitFor(() => expect(screen.queryByText('Salary')).toBeNull());
  await invalidateFromLeftPage();
  await waitFor(() => expect(asked(list)).toHaveLength(2));
  // Gives an unwanted request time to appear; checking at once could pass too early.
  await new Promise((resolve) => setTimeout(resolve, 100));
  expect(asked(result)).toHaveLength(0);
});

test('reloads the list if the response to a deletion is lost', async () => {
  const asha = signInAsha(service());
  const { tell } = await openScreen((props) => <ManageMyAccounts {...props} />);
  await tell('focus');
  await userEvent.press(await screen.findByLabelText('Actions for Salary'));
  await userEvent.press(await screen.findByText('Delete'));
  // The service still deletes the account; just the first response is spoiled.
  service().damage('/managetransactions/deleteAccount', 'part1', { times: 1 });
  await userEvent.press(await screen.findByText('Confirm'));
  await waitFor(() => expect(screen.queryByText('Salary')).toBeNull());
  expect(asha.accounts.map(({ nickname }) => nickname)).not.toContain('salary');
  // One request on entering, one after the lost response.
  expect(asked(list)).toHaveLength(2);
});
