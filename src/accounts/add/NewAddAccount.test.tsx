/*
 * Tests the first step of adding an account when the bank look-up goes wrong or is slow. Both
 * tests share `goOn`, which presses the primary button right after typing the number, so the press
 * meets a look-up that has only just begun.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { screen, userEvent, waitFor } from '@testing-library/react-native';
import { openScreen } from '#/app/screenForTests';
import { getPrefData, storeValues } from '#/core/store/deviceStore';
import { INPUT_NAME } from '#/ui/PlainTextInput';
import { serviceForTests, signInAsha } from '../../../service/serviceForTests';
import NewAddAccount from './NewAddAccount';

const service = serviceForTests();
beforeEach(() => AsyncStorage.clear());

const lookUp = '/moneytransfer/RetrieveBankNameByRtnoService';

/** Fills in the first step and presses its primary button. */
async function goOn(routingNumber: string) {
  signInAsha(service());
  // Without an amount to send, the page would replace itself with another screen on mounting.
  storeValues({ currencyConverter: { senderAmt: 100, currencyId: 458751 } });
  const phone = await openScreen((props) => <NewAddAccount {...props} />);
  await userEvent.press(screen.getByRole('button', { name: /^Account Type/ }));
  await userEvent.press(await screen.findByRole('menuitem', { name: 'Saving' }));
  const [number] = screen.getAllByLabelText(INPUT_NAME);
  if (!number) throw new Error('The field is missing');
  await userEvent.type(number, routingNumber);
  await userEvent.press(screen.getByText(/^Account Details/));
  return phone;
}

test('retries a failed bank look-up before going to the next step', async () => {
  // Only the first look-up fails, so the one repeated by the button press can succeed.
  service().refuse(lookUp, 500, { times: 1 });
  const { navigate } = await goOn('900000022');
  await waitFor(() => expect(navigate).toHaveBeenCalledWith('AccountDetails'));
  expect(await getPrefData('new_account')).toMatchObject({
    remitterBankName: 'Cedar Savings Bank',
  });
});

test('stays on the page if a pending bank look-up finds no bank', async () => {
  // The delay keeps the look-up pending while the button is pressed, so the page has to wait for
  // its result.
  service().delay(lookUp, 200, { times: 1 });
  const { navigate } = await goOn('123456789');
  await screen.findByText(/routing number entered is invalid/);
  // The limit is requested only after the form's check has passed, so its absence shows that the
  // step stopped there.
  expect(service().requests.map(({ path }) => path)).not.toContain('/commons/AchAccLimit');
  expect(navigate).not.toHaveBeenCalled();
});
