import AsyncStorage from '@react-native-async-storage/async-storage';
import { screen, userEvent } from '@testing-library/react-native';
import { openScreen } from '#/app/screenForTests';
import { storeValues } from '#/core/store/deviceStore';
import { INPUT_NAME } from '#/ui/PlainTextInput';
import { serviceForTests, signInAsha } from '../../../service/serviceForTests';
import NewAddAccount from './NewAddAccount';

const service = serviceForTests();
beforeEach(() => AsyncStorage.clear());

test('whoever goes on before the bank is known is held back when there is none', async () => {
  signInAsha(service());
  storeValues({ currencyConverter: { senderAmt: 100, currencyId: 458751 } });
  const { navigate } = await openScreen((props) => <NewAddAccount {...props} />);
  await userEvent.press(screen.getByRole('button', { name: /^Account Type/ }));
  await userEvent.press(await screen.findByRole('menuitem', { name: 'Saving' }));
  const [number] = screen.getAllByLabelText(INPUT_NAME);
  if (!number) throw new Error('The field is missing');
  service().delay('/moneytransfer/RetrieveBankNameByRtnoService', 200, { times: 1 });
  await userEvent.type(number, '123456789');
  await userEvent.press(screen.getByText(/^Account Details/));
  await screen.findByText(/routing number entered is invalid/);
  expect(service().requests.map(({ path }) => path)).not.toContain('/commons/AchAccLimit');
  expect(navigate).not.toHaveBeenCalled();
});
