/*
 * Tests the rules behind the upload pages without rendering them: which files are accepted, what
 * each kind of page reports as missing, which business documents are due, and how rows become the
 * form that is sent. The cases call the functions directly with small rows built by one file
 * helper. Content comparison is mocked, so whether two files are duplicates depends on the name,
 * size and address given to that helper.
 */
import type { PickedFile } from '#/ui/pickFile';
import {
  companyDocuments,
  flagOf,
  missingFiles,
  remediesFor,
  withStatuses,
} from './businessDocuments';
import { fileError, type DocumentRow } from './documentRows';
import {
  chooseKind,
  freeDocuments,
  freeDocumentsError,
  identityDocuments,
  kindsFor,
  withIdentityErrors,
} from './identityDocuments';
import { namedDocuments, withNamingErrors } from './namedDocuments';
import { byDocumentName, byFileName, byRow, documentForm } from './uploadRequests';

// Here, files with the same address have the same content.
jest.mock('#/core/platform/sameContent', () => ({
  haveSameContent: async (one: PickedFile, other: PickedFile) => one.uri === other.uri,
}));

/**
 * The defaults matter: an empty type makes the extension decide the kind, and the shared address
 * makes two files with equal names and sizes count as duplicates.
 */
const file = (name: string, type = '', size = 9, uri = 'x'): PickedFile => ({
  name,
  type,
  size,
  uri,
});
/**
 * This is 3,145,728 bytes. The limit itself is already too large, so the table below tries one
 * byte less as the biggest accepted file.
 */
const LIMIT = 3 * 1024 * 1024;
const wrongKind = 'You can upload only PDF / JPG / JPEG / TIFF / PNG / OXPS';
const tooLarge = 'You can upload file below 3MB';

// A known type overrides the extension, so a.pdf with type image/heic is refused. A type without a
// slash, or a name without a dot when there is no type, yields no kind at all. The duplicate check
// comes before size and kind, which is why own.exe is reported as already uploaded.
test.each<[PickedFile, string | undefined]>([
  [file('IMG.JPG'), undefined],
  [file('scan.final.pdf'), undefined],
  [file('scan', 'application/octet-stream'), undefined],
  [file('a.pdf', 'image/heic'), wrongKind],
  [file('a.pdf', 'pdf'), wrongKind],
  [file('pdf'), wrongKind],
  [file('a.png', 'image/png', LIMIT - 1), undefined],
  [file('a.png', 'image/png', LIMIT), tooLarge],
  [file('passport.pdf'), 'passport.pdf already upload for dob. Please upload different document'],
  [file('passport.pdf', '', 10), undefined],
  [file('passport.pdf', '', 9, 'other'), undefined],
  [file('own.exe'), 'own.exe already uploaded. Please upload different document'],
])('the error for the file %j is %j', async (picked, objection) => {
  // The first row has a label for the message to mention; the second has none, so its message is
  // the shorter one.
  const rows = [
    { name: 'Passport', label: 'dob', file: file('passport.pdf') },
    { name: 'typed', file: file('own.exe') },
  ];
  await expect(fileError(picked, rows, 3)).resolves.toBe(objection);
});

test('documents named by the customer need both a name and a file', () => {
  // Lays the given parts over the three empty rows, so rows that aren't passed stay empty.
  const errorsOf = (...rows: Partial<DocumentRow>[]) =>
    withNamingErrors(namedDocuments.map((row, index) => ({ ...row, ...rows[index] }))).map(
      ({ error }) => error,
    );
  const a = file('a.pdf');
  // With nothing filled in, only the first row gets an error, as one document is enough.
  expect(errorsOf()).toEqual(['Please upload document', undefined, undefined]);
  expect(errorsOf({ file: a }, { name: 'Tax Return' }, { file: a })).toEqual([
    'Please enter document name',
    'Please upload file for tax return',
    'Please enter document name',
  ]);
  // A single space passes as a name, and the check replaces the old error instead of keeping it.
  expect(errorsOf({ name: ' ', file: a, error: 'old' })).toEqual([undefined, undefined, undefined]);
});

test('identity documents report what is missing and offer only the kinds that are left', () => {
  const a = file('a.pdf');
  // Starts from rows that all have errors, to show that choosing an address kind clears the errors
  // of its neighbours too.
  const chosen = chooseKind(withIdentityErrors(identityDocuments), 1, 'Gas bill');
  expect(chosen.map(({ error }) => error)).toEqual([undefined, undefined, undefined]);
  const [first, second, third] = chosen.map((row) => ({ ...row }));
  if (!first || !second || !third) throw new Error('There are three documents');
  // A missing file is reported before a missing kind. The message uses the chosen kind in lower
  // case, as with the gas bill.
  expect(
    withIdentityErrors([{ ...first, file: a }, second, third]).map((row) => row.error),
  ).toEqual([
    'Please select file type',
    'Please upload file for gas bill',
    'Please upload file for social security card',
  ]);
  expect(kindsFor(chosen, first)).toEqual(['Driving license', 'Passport']);
  // There are five address kinds, and the row's own choice, "Gas bill", is left out as well, which
  // leaves four.
  expect(kindsFor(chosen, second)).toHaveLength(4);

  const free = freeDocuments.map((row) => ({ ...row, file: a }));
  expect(freeDocumentsError(freeDocuments, '123456789')).toMatch(/^Please upload document for/);
  expect(freeDocumentsError(free, '')).toBe('Please enter social security number');
  expect(freeDocumentsError(free, '12345678')).toMatch('9-digit');
  expect(freeDocumentsError(free, '123456789')).toBeUndefined();
});

test('a business uploads only the documents due, and the flag tells whether more will follow', () => {
  const a = file('a.pdf');
  const full = (rows: readonly DocumentRow[]) => rows.map((row) => ({ ...row, file: a }));
  // One status for each company document, in the same order. Both values used here mean that the
  // document is due.
  const due = ['REJECTED', '', '', '', 'REJECTED', ''];
  const shown = (statuses: unknown, ownersFlag?: string) => {
    const rows = withStatuses(companyDocuments, statuses, ownersFlag);
    return [rows.length, rows.filter(({ isHidden }) => !isHidden).length];
  };
  // Without a list of statuses the rows come back as they are, so even the owners flag "N" removes
  // nothing.
  expect(shown(undefined, 'N')).toEqual([6, 6]);
  expect(shown(due, 'Y')).toEqual([6, 6]);
  expect(shown(due, 'N')).toEqual([5, 5]);
  // The first and fourth documents are due. "APPROVED", null and the two positions past the end of
  // the list hide the rest. The owners document is among the hidden ones, so it stays in the list
  // despite the flag "N" and the length remains six.
  expect(shown(['', 'APPROVED', null, ''], 'N')).toEqual([6, 2]);

  // Files that were chosen before the response came are kept.
  expect(withStatuses(full(companyDocuments), due, 'N').every((row) => row.file)).toBe(true);

  // Leaves out the first document, not the owners' one: flagOf only counts files, so five with "N"
  // are complete whichever is absent.
  const [, ...five] = full(companyDocuments);
  expect(flagOf(full(companyDocuments), 'Y')).toBe('now');
  expect(flagOf(five, 'N')).toBe('now');
  expect([flagOf(five, 'Y'), flagOf(full(companyDocuments), 'N'), flagOf(five)]).toEqual([
    'later',
    'later',
    'later',
  ]);
});

test('a business that failed its check is asked for the documents still needed', () => {
  const met = { FILE11: 'true', FILE12: 'true', FILE13: 'true', FILE3: 'true' };
  const all = { ...met, FILE41: 'true', FILE42: 'true', FILE5: 'true' };
  const names = (reply: object) => remediesFor(reply).map(({ name }) => name);
  expect(names(all)).toEqual([]);
  expect(names({ ...all, FILE12: 'false' })).toEqual(['W8/W9 Certificate']);
  expect(names({ ...all, FILE41: 'false', FILE5: 'false' })).toEqual([
    'SSN Copy',
    'Driving Licence or Passport Copy',
  ]);
  // An absent or otherwise falsy flag makes the reply incomplete, so all four documents are
  // requested. The boolean false belongs here too; only the string "false" marks a single document
  // as needed.
  for (const missing of [undefined, null, false, '']) {
    expect(names({ ...all, FILE3: missing })).toHaveLength(4);
  }

  const rows = remediesFor({});
  expect(missingFiles(rows.slice(1, 3))).toBe('Please upload Phone Bill, SSN Copy documents');
  expect(missingFiles(rows.slice(1, 2))).toBe('Please upload Phone Bill document');
  expect(missingFiles([])).toBeUndefined();
});

test('files are sent in the order of their rows, followed by their details', () => {
  const rows = [
    { name: 'Tax return 2024', file: file('a.pdf', 'application/pdf') },
    { name: 'empty' },
    { name: 'Rent', file: file('b.pdf') },
  ];
  // byFileName skips the row without a file and numbers on, so b.pdf becomes file2. byRow keeps
  // the positions, so the same file is file3 and the gap stays visible.
  expect(byFileName(rows)).toEqual({ file1: 'a.pdf', file2: 'b.pdf' });
  expect(byRow(rows)).toEqual({ file1: 'a.pdf', file2: '', file3: 'b.pdf' });
  expect(byDocumentName(rows)).toEqual({ doc1: 'Tax_return_2024', doc2: 'Rent' });
  // The third photo finds image.jpg taken, then image-2.jpg taken by the second row, and ends as
  // image-3.jpg. A name without an extension gets its number at the end.
  const photos = ['image.jpg', 'image-2.jpg', 'image.jpg', 'scan', 'scan'];
  expect(Object.values(byRow(photos.map((name) => ({ name, file: file(name) }))))).toEqual([
    ...['image.jpg', 'image-2.jpg', 'image-3.jpg', 'scan', 'scan-2'],
  ]);

  const append = jest.spyOn(FormData.prototype, 'append');
  documentForm(rows, { ...byDocumentName(rows, 'Text'), login: 'x' });
  expect(append.mock.calls).toEqual([
    ['file', rows[0]?.file],
    // Android doesn't send a file without a type.
    ['file', { ...rows[2]?.file, type: 'application/octet-stream' }],
    ['uploadDetails', '{"doc1Text":"Tax_return_2024","doc2Text":"Rent","login":"x"}'],
  ]);
});
