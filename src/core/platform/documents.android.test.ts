/*
 * Follows a receipt from the permission request to the download folder, with printing, alerts and
 * storage replaced. The set `files` shows where the PDF ended up, and the recorded alerts show
 * what the customer was told.
 */
import { printToFileAsync } from 'expo-print';
import { Alert, PermissionsAndroid, Platform } from 'react-native';
import { deliverDocument } from './documents';
import { files } from './filesForTests';

jest.mock('expo-print', () => ({
  printToFileAsync: jest.fn(async () => ({ uri: 'file:///data/app/cache/Print/1.pdf' })),
}));
jest.mock('expo-file-system', () => jest.requireActual('./filesForTests'));

const alert = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
const permission = jest.spyOn(PermissionsAndroid, 'request');
const make = () => ({ name: 'G2N1', html: '<p>Receipt</p>' });

beforeEach(() => {
  // Clears the recorded calls but keeps the implementations, so alerts stay silent and printing
  // still works.
  jest.clearAllMocks();
  files.clear();
});

test.each([
  ['granted', 30, true],
  ['denied', 30, false],
  ['never_ask_again', 33, true],
] as const)(
  'with the write permission %s on API level %s, a receipt is saved: %s',
  async (answer, version, isSaved) => {
    permission.mockResolvedValue(answer);
    jest.spyOn(Platform, 'Version', 'get').mockReturnValue(version);
    // The second receipt replaces the first.
    await deliverDocument(make, 'Failed: ');
    // Without `overwrite`, the move into the download folder would throw here, as the name is
    // taken.
    await deliverDocument(make, 'Failed: ');
    const path = '/storage/emulated/0/Download/G2N1.pdf';
    // The printed `1.pdf` is renamed in the cache before it moves, so one file is left, named
    // after the document. A refusal ends the delivery before anything is printed.
    expect([...files]).toEqual(isSaved ? [`file://${path}`] : []);
    const told = isSaved ? [`Successfully saved in ${path}`] : [];
    expect(alert.mock.calls.flat()).toEqual([...told, ...told]);
  },
);

test('an alert says why a document could not be created', async () => {
  permission.mockResolvedValue('granted');
  jest.mocked(printToFileAsync).mockRejectedValueOnce(new Error('no paper'));
  await deliverDocument(make, 'Write permission err');
  // The two texts are joined without a separator, so a caller's text has to bring its own, like
  // the colon and blank in "Failed: ".
  expect(alert).toHaveBeenCalledWith('Write permission errno paper');
});
