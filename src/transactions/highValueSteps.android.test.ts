/*
 * Saves two sample documents through the real delivery code, with printing and the file system
 * replaced, and checks the files, the alert and the printed pages.
 */
import { printToFileAsync } from 'expo-print';
import { Alert, PermissionsAndroid } from 'react-native';
import { deliverDocument } from '#/core/platform/documents';
import { files } from '#/core/platform/filesForTests';
import { highValueDocument } from '#/receipts/printing/highValueDocument';
import { saveHighValueSteps } from './highValueSteps';

jest.mock('expo-print', () => ({
  printToFileAsync: jest.fn(async () => ({ uri: 'file:///data/app/cache/Print/1.pdf' })),
}));
// The factory loads the replacement itself because Jest moves mocks above the imports. The files
// set imported above belongs to the same module, so it shows what was saved.
jest.mock('expo-file-system', () => jest.requireActual('#/core/platform/filesForTests'));

test('saves both sample instructions, but shows the location of only one', async () => {
  jest.spyOn(PermissionsAndroid, 'request').mockResolvedValue('granted');
  const alert = jest.spyOn(Alert, 'alert').mockImplementation();
  await saveHighValueSteps();
  await deliverDocument(() => highValueDocument('quickwire'), '');
  const folder = '/storage/emulated/0/Download';
  // Comparing the full list of calls also proves that the second document raised no alert.
  expect(alert.mock.calls).toEqual([[`Successfully saved in ${folder}/highValueViewReciept.pdf`]]);
  expect([...files]).toContain(`file://${folder}/quickwire.pdf`);
  const pages = jest.mocked(printToFileAsync).mock.calls.map(([options]) => options?.html);
  expect(pages).toEqual([
    expect.stringContaining('Take the print-out to your local branch'),
    expect.stringContaining('Account Number:'),
  ]);
});
