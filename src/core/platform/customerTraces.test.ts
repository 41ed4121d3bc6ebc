/*
 * Runs the deletion of customer files against a set of addresses that stands in for the phone's
 * storage. The test fills the set, calls both functions in turn and compares what is left.
 */
import { files } from './filesForTests';
import { forgetTraces, forgetUploaded } from './customerTraces';

// The mock hands out the same module that the test imports, so deletions show up in `files`.
jest.mock('expo-file-system', () => jest.requireActual('./filesForTests'));

// On phones, a form refers to files by their addresses.
global.FormData = jest.requireActual('react-native/Libraries/Network/FormData').default;

const cache = 'file:///data/app/cache';
const passport = `${cache}/DocumentPicker/7.pdf`;
const photo = `${cache}/ImagePicker/8.jpg`;
const receipt = `${cache}/Print/9.pdf`;
const own = 'file:///storage/emulated/0/Download/passport.pdf';

const formOf = (...addresses: string[]) => {
  const form = new FormData();
  const parts: { append(name: string, value: object | string): void } = form;
  for (const uri of addresses)
    parts.append('file', { uri, name: 'a.pdf', type: 'application/pdf' });
  // Not under the name `file`, so `forgetUploaded` never looks at it.
  parts.append('uploadDetails', '{}');
  return form;
};

test('copies of chosen files are deleted after their upload, the rest and receipts at sign-out', () => {
  for (const address of [passport, photo, receipt, own]) files.add(address);
  // Only the passport goes: the photo isn't in this form, and `own` lies in no picker's folder.
  forgetUploaded(formOf(passport, own));
  expect([...files]).toEqual([photo, receipt, own]);
  forgetTraces();
  expect([...files]).toEqual([own]);
});
