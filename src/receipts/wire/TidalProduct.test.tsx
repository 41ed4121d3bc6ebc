/*
 * Walks through the wire instructions as a signed-in customer, against the test service. The first
 * attempt to print is made to fail and has to show a toast; the second opens the form, and
 * cancelling it brings back the steps.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { screen, userEvent, waitFor } from '@testing-library/react-native';
import { openScreen } from '#/app/screenForTests';
import { beginSession } from '#/core/session';
import { serviceForTests } from '../../../service/serviceForTests';
import { storedLogin } from '../../../service/storedLogin';
import TidalProduct from './TidalProduct';

const service = serviceForTests();
// Clears the device storage, so that nothing stored by an earlier test carries over.
beforeEach(() => AsyncStorage.clear());

test('shows the wire transfer form, or a toast if it fails to load', async () => {
  const karan = service().bank.findCustomer('karan');
  if (!karan) throw new Error('The demo bank has no Karan');
  // The session has to exist before the screen opens, as the page is for signed-in customers.
  beginSession(storedLogin(service(), karan));
  const { toasts } = await openScreen((props) => (
    <TidalProduct {...props} params={{ trackingNo: 'G2N10000041' }} />
  ));
  const print = () => userEvent.press(screen.getByText('Print Receipt'));
  // Applies to one request only, so the second press gets the regular answer.
  service().answer('/managetransactions/viewReceipt', { status: 'fail' }, { times: 1 });
  await print();
  await waitFor(() => expect(toasts()).toEqual([expect.stringMatching(/technical issue/)]));
  await print();
  await screen.findByText('Wire Transfer Form');
  expect(screen.getAllByText(/^EUR \d+$/)).toHaveLength(2);
  // The note writes currency and amount without a space, unlike the two amounts matched above.
  screen.getByText(/exact foreign currency amount of EUR\d+ on or before/);
  await userEvent.press(screen.getByText('Cancel'));
  screen.getByText('Make another Transfer');
});
