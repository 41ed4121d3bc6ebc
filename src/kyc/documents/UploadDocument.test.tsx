/*
 * Drives the upload page as a customer would: name a document, pick a file, submit it, then submit
 * again. The picker is a mock, and FakeService takes the place of the transport and records the
 * name of each call. The first call finds no answer, so the form keeps its file. The second is
 * held open while the button is pressed twice, and its answer empties the form.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { ActionSheetIOS } from 'react-native';
import { openScreen } from '#/app/screenForTests';
import { storeValues } from '#/core/store/deviceStore';
import { FakeService } from '#/core/transport/fakeServiceForTests';
import { pickDocument } from '#/ui/pickFile';
import { INPUT_NAME } from '#/ui/PlainTextInput';
import UploadDocument from './UploadDocument';

jest.mock('#/ui/pickFile', () => ({ pickDocument: jest.fn(), pickPhoto: jest.fn() }));

const passport = { name: 'p.pdf', size: 9, type: 'application/pdf', uri: 'file:///p.pdf' };

test('a phone uploads a file by its URI, only once, and can retry after a lost response', async () => {
  await AsyncStorage.clear();
  storeValues({ cust_id: 7, user_detail: { emailId: 'a@b.example' } });
  jest.mocked(pickDocument).mockResolvedValue(passport);
  jest
    .spyOn(ActionSheetIOS, 'showActionSheetWithOptions')
    .mockImplementation((_options, choose) => choose(1));
  const append = jest.spyOn(FormData.prototype, 'append');
  const service = new FakeService({});
  const { toasts } = await openScreen((props) => (
    <UploadDocument
      {...props}
      params={{ lnStatus: 'tidalTransfer' }}
      makeAPICall={service.makeAPICall}
    />
  ));

  const [name] = screen.getAllByLabelText(INPUT_NAME);
  if (!name) throw new Error('There is no field for the name');
  await fireEvent.changeText(name, 'Passport');
  await userEvent.press(screen.getByRole('button', { name: 'Upload: Passport' }));
  await screen.findByText('p.pdf');

  const submit = screen.getByText('Submit');
  await userEvent.press(submit);
  await waitFor(() => expect(service.names).toEqual(['ActLnKycUploadService']));
  screen.getByText('p.pdf');

  service.answers.ActLnKycUploadService = { status: 'documents.review.files.Success' };
  const answer = service.hold();
  await fireEvent.press(submit);
  // This press arrives while the upload before it still waits for its answer, so it must not add a
  // third call.
  await fireEvent.press(submit);
  await waitFor(() => expect(service.names).toHaveLength(2));
  answer(0);
  await waitFor(() => expect(toasts()).toEqual(['Files uploaded Successfully']));
  expect(service.names).toHaveLength(2);
  expect(screen.queryByText('p.pdf')).toBeNull();
  // Both submissions append to a form, so only the last two calls belong to the retry. The
  // lnStatus parameter makes the details start with file1 rather than with a document name.
  expect(append.mock.calls.slice(-2)).toEqual([
    ['file', passport],
    ['uploadDetails', expect.stringMatching(/^{"file1":"p.pdf","login":".+","custId":7,"srN/)],
  ]);
});
