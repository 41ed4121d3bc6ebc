/*
 * Drives the re-verification screen through a whole statement upload, with a fake service and a
 * faked file picker. A first request is refused, a second succeeds, and then the form data is
 * compared field by field. The order matters: the customer's values are stored and the spies are
 * set before the screen opens.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { screen, userEvent, waitFor } from '@testing-library/react-native';
import { ActionSheetIOS } from 'react-native';
import { openScreen } from '#/app/screenForTests';
import { storeValues } from '#/core/store/deviceStore';
import { encodeBase64 } from '#/core/transport/encodeBase64';
import { FakeService } from '#/core/transport/fakeServiceForTests';
import { formatDate } from '#/ui/dateFormat';
import { pickDocument } from '#/ui/pickFile';
import Reverification from './Reverification';

jest.mock('#/ui/pickFile', () => ({ pickDocument: jest.fn(), pickPhoto: jest.fn() }));
// The web view needs a real phone.
jest.mock('react-native-webview', () => ({ WebView: () => null }));

const statement = { name: 's.pdf', size: 9, type: 'application/pdf', uri: 'file:///s.pdf' };
const account = {
  achacnid: 2003,
  accno: '700123',
  remBankName: 'First Harbor Bank',
  abaRTNo: '900000011',
  yodleeFlag: 'Y',
  yodCustType: 'olduser',
};

// The account has no date or mode of its own, so the expected details also pin down the values
// that are filled in for it.
test('uploads a statement by its URI on phones, with all the details that the service reads', async () => {
  await AsyncStorage.clear();
  storeValues({ cust_id: '7', user_id: 'asha' });
  jest.mocked(pickDocument).mockResolvedValue(statement);
  // Answers the native action sheet at once with the option at index 1, since no one can tap it in
  // a test.
  jest
    .spyOn(ActionSheetIOS, 'showActionSheetWithOptions')
    .mockImplementation((_options, choose) => choose(1));
  // The spy has no replacement, so the real append still runs while its arguments are recorded.
  const append = jest.spyOn(FormData.prototype, 'append');
  const service = new FakeService({
    YodleeNewAccBankstmtStatusService: { status: 'fail' },
    verifyAccountStatement: { displayaction: 'YODsuccess', message: 'Thank you.' },
  });
  const { navigate, toasts } = await openScreen((props) => (
    <Reverification {...props} params={{ yodPostRes: account }} makeAPICall={service.makeAPICall} />
  ));
  const askForStatement = async () =>
    userEvent.press(screen.getByLabelText(/bank statement upload/));

  await askForStatement();
  await waitFor(() => expect(toasts()).toEqual(['Unable to process your request']));
  // Changes the answer between two presses: the refusal must give only a toast, and the second
  // press must open the upload dialog.
  service.answers.YodleeNewAccBankstmtStatusService = { status: 'success' };
  await askForStatement();
  await userEvent.press(await screen.findByText('Upload'));
  await screen.findByText('s.pdf');
  await userEvent.press(screen.getByText('Submit'));
  await screen.findByText('Thank you.');

  // Relies on the order of the appends: the file comes first, then the JSON details.
  const [file, details] = append.mock.calls;
  expect(file).toEqual(['file', statement]);
  const number = encodeBase64('700123');
  expect(details).toEqual([
    'kycDetails',
    JSON.stringify({
      login: encodeBase64('asha'),
      custId: '7',
      achacnId: '2003',
      viewBankAcNonew: number,
      viewBankNamenew: 'First Harbor Bank',
      viewBankRotNonew: encodeBase64('900000011'),
      viewBankDatenew: formatDate(new Date(), 'DD-MMM-YYYY'),
      viewBankStatusnew: 'Statement Submission Pending',
      viewBankAcNonew1: null,
      accountNo: null,
      yodMode: 'rejectFrmYodlee',
      viewBankAcNonew2: number,
    }),
  ]);

  await userEvent.press(screen.getByText('Close'));
  await waitFor(() => expect(screen.queryByText('Thank you.')).toBeNull());
  // Closing the success message only removes the dialog; the customer stays on the screen.
  expect(navigate).not.toHaveBeenCalled();
});
