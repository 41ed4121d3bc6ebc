/*
 * Drives the page as a customer would, against the test service: first with empty fields, then
 * with a complete set of details. The requests recorded by the service then show what the page
 * sent.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { screen, userEvent, waitFor } from '@testing-library/react-native';
import { openScreen } from '#/app/screenForTests';
import { serviceForTests, signInAsha } from '../../../service/serviceForTests';
import { INPUT_NAME } from '#/ui/PlainTextInput';
import AddAccount from './AddAccount';

const service = serviceForTests();
// Storage is emptied before signing in, as the reverse order could wipe what signing in has
// stored.
beforeEach(async () => {
  await AsyncStorage.clear();
  signInAsha(service());
});

test('lets the customer submit once the details are valid, without registering an account', async () => {
  const { navigate } = await openScreen((props) => <AddAccount {...props} />);
  const press = (name: string) => userEvent.press(screen.getByText(name));
  await press('Verify Bank Account');
  await screen.findByText('Please enter bank ABA number');
  await press('Submit');
  expect(navigate).not.toHaveBeenCalled();

  // The four inputs share one label, so they are told apart by their order on the page.
  const [routing, number, repeated, nickname] = screen.getAllByLabelText(INPUT_NAME);
  if (!routing || !number || !repeated || !nickname) throw new Error('A field is missing');
  await userEvent.type(routing, '900000011');
  await screen.findByText('First Harbor Bank');
  await userEvent.type(number, '5501a');
  await userEvent.type(repeated, '5501a');
  await userEvent.type(nickname, 'rent');
  await userEvent.press(screen.getByRole('button', { name: /^Account Type/ }));
  await userEvent.press(await screen.findByRole('menuitem', { name: 'Saving' }));
  await press('Verify Bank Account');
  await screen.findByText(/verification successful/);
  await press('Submit');
  await waitFor(() => expect(navigate).toHaveBeenCalledWith('ManageMyAccounts'));
  // The comparison is with a list of exactly one request, the bank look-up, so a registration
  // under the same path would fail the test.
  const asked = service().requests.filter(({ path }) => path.startsWith('/moneytransfer/'));
  expect(asked.map(({ fields }) => fields)).toEqual([
    expect.objectContaining({ abaRoutingNo: '900000011' }),
  ]);
});
