/*
 * Uploads documents through the app's forms and then looks at what reached the service. `pick`
 * gives a document its file, `lastUpload` finds the latest request with files, and `arrivedWith`
 * compares names and bytes and returns the details for the test to check. Some tests force
 * failures, delays and double clicks, to show that picked files survive a refusal and that nothing
 * is sent twice. The waits for the page must come before the look at the requests, since only then
 * has the upload ended.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import type { Service } from '../service/startService';
import { checkAccessibility } from './accessibility';
import { choose, openSignedIn, press, readToast, until } from './browser';

/**
 * The bytes include a zero and values above 0x7f, so an upload that treated the file as text would
 * change them.
 */
const content = Buffer.from([0x25, 0x50, 0x44, 0x46, 0x00, 0xff, 0x0d, 0x0a, 0x80]);
/**
 * `reverse` works in place, so without the copy both names would stand for the same reversed
 * bytes.
 */
const otherContent = Buffer.from(content).reverse();

async function pick(page: Page, document: string, name: string, buffer = content) {
  // The wait must begin before the button is pressed, since the chooser opens in answer to it. It
  // is awaited only after the press, because awaiting it here would keep the press from ever
  // happening.
  const chooser = page.waitForEvent('filechooser');
  await press(page, `Upload: ${document}`);
  await (await chooser).setFiles({ name, mimeType: 'application/pdf', buffer });
}

/**
 * Later requests without files are passed over: their `files.length` of 0 counts as false.
 */
const lastUpload = ({ requests }: Service) => requests.findLast(({ files }) => files.length);

/** Checks that the last upload's files arrived intact, and returns the details sent with them. */
async function arrivedWith(service: Service, path: string, names: string[]) {
  const upload = lastUpload(service);
  assert.equal(upload?.path, path);
  assert(upload && !upload.isEnciphered);
  assert.deepEqual(
    upload.files.map(({ name }) => name),
    names,
  );
  for (const file of upload.files) {
    const arrived = Buffer.from(await file.arrayBuffer());
    assert([content, otherContent].some((sent) => sent.equals(arrived)));
  }
  assert.deepEqual(Object.keys(upload.fields), ['uploadDetails']);
  return JSON.parse(String(upload.fields.uploadDetails));
}

/** Checks that the customer can send money once the documents are done. */
async function proceed(page: Page) {
  await page.waitForURL(/send-money-promo/);
  await press(page, 'Proceed');
  await page.waitForURL(/select_account_details/);
}

test('identity documents arrive once, despite a failed upload and a double press', async (t) => {
  const path = '/usa/upload-document-ln';
  const upload = '/signup/ActLnKycUploadService';
  const { page, service } = await openSignedIn(t, {
    userId: 'divya',
    path,
    width: 390,
    expected: /status of 500/,
  });
  await press(page, 'Submit');
  await page.getByText('Please upload file for address proof').waitFor();
  await choose(page, 'Date Of Birth', 'Passport');
  await choose(page, 'Address Proof', 'Gas bill');
  await page.getByText('Please upload file for').first().waitFor({ state: 'detached' });

  await pick(page, 'Passport', 'Führerschein.pdf');
  // The same file can't serve two documents, so "Gas bill" stays without one and the next "Submit"
  // still asks for it.
  await pick(page, 'Gas bill', 'Führerschein.pdf');
  await readToast(page, 'Führerschein.pdf already upload for dob');
  await press(page, 'Submit');
  await page.getByText('Please upload file for gas bill').waitFor();
  await checkAccessibility(page);
  await pick(page, 'Gas bill', 'gas.pdf');
  await pick(page, 'Social Security Card', 'card.pdf');

  service.refuse(upload, 500, { times: 1 });
  await press(page, 'Submit');
  await readToast(page, 'We are not sure we received your upload');
  // The failed upload must leave the files in the form, because they aren't picked again before
  // the next attempt.
  await page.getByText('gas.pdf').waitFor();
  // The delay keeps the upload running while the second click arrives.
  service.delay(upload, 300);
  const pagesBefore = await page.evaluate(() => history.length);
  await page.getByRole('button', { name: 'Submit' }).dblclick();
  await page.waitForURL(/send-money-promo/);
  // The form leaves the history, so Back doesn't open it again.
  assert.equal(await page.evaluate(() => history.length), pagesBefore);
  await proceed(page);

  const files = ['Führerschein.pdf', 'gas.pdf', 'card.pdf'];
  const details = await arrivedWith(service, upload, files);
  assert.deepEqual(Object.keys(details), [
    ...['file1', 'file2', 'file3', 'login', 'custId', 'srNumber'],
  ]);
  // The refused upload and one more make 2; a double click that sent twice would make it 3.
  assert.equal(service.requests.filter((request) => request.path === upload).length, 2);
});

test('a customer uploads documents under names of their own', async (t) => {
  const path = '/usa/upload-document';
  const { page, service } = await openSignedIn(t, { path });
  const names = page.getByRole('textbox');
  await press(page, 'Submit');
  await page.getByText('Please upload document', { exact: true }).waitFor();
  // The hyphen isn't kept, so the document is called "Taxreturn 2024", and the details carry it as
  // "Taxreturn_2024".
  await names.first().pressSequentially('Tax-return 2024');
  // Exactly 3 MB is already too much: the file must be smaller.
  await pick(page, 'Taxreturn 2024', 'large.pdf', Buffer.alloc(3 * 1024 * 1024));
  await readToast(page, 'You can upload file below 3MB');
  // Phones give all their photos the same name.
  await pick(page, 'Taxreturn 2024', 'image.pdf');
  await pick(page, 'document 3', 'image.pdf', otherContent);
  await press(page, 'Submit');
  await page.getByText('Please enter document name').waitFor();
  // The second document stays empty, so this third one moves up and is sent as `doc2Text`. Its
  // file, named like the first, arrives as "image-2.pdf".
  await names.nth(2).pressSequentially('Rent');
  await names.nth(2).press('Enter');
  const thanks = 'We have received your documents.';
  await readToast(page, thanks);
  await page.getByText('image.pdf').first().waitFor({ state: 'detached' });
  const files = ['image.pdf', 'image-2.pdf'];
  const details = await arrivedWith(service, '/profile/uploadDocuments', files);
  assert.deepEqual(Object.entries(details).slice(0, 2), [
    ['doc1Text', 'Taxreturn_2024'],
    ['doc2Text', 'Rent'],
  ]);

  // Customers who leave during an upload still learn its result.
  await page.getByText('Send Money', { exact: true }).click();
  await page.waitForURL(/send-money-promo/);
  await page.getByText('Upload Documents', { exact: true }).click();
  await names.first().pressSequentially('Lease');
  await pick(page, 'Lease', 'lease.pdf');
  service.delay('/profile/uploadDocuments', 500);
  await press(page, 'Submit');
  // The progress bar shows that the upload has begun; going back earlier would test nothing.
  await page.getByRole('progressbar').waitFor();
  await page.goBack();
  await page.getByText(thanks).waitFor();
  assert.match(page.url(), /send-money-promo/);
});

test('a small phone shows which document is missing', async (t) => {
  const { page } = await openSignedIn(t, { path: '/usa/upload-document', width: 360 });
  await page.setViewportSize({ width: 360, height: 560 });
  await press(page, 'Submit');
  const objection = page.getByText('Please upload document', { exact: true });
  await until(async () => {
    // An element that isn't displayed has no box; its `y` then becomes 0 and the check fails until
    // it appears.
    const { y = 0 } = (await objection.boundingBox()) ?? {};
    assert(y > 60 && y < 540, 'out of sight');
  });
});

test('a business uploads some documents and leaves the rest for later', async (t) => {
  const path = '/usa/ln-success-business';
  const { page, service } = await openSignedIn(t, {
    userId: 'farah',
    path,
    stored: { ln_success_file_status: ['', 'APPROVED', 'APPROVED', 'REJECTED', '', 'APPROVED'] },
  });
  await page.getByText('Beneficial Ownership Details').waitFor({ state: 'detached' });
  await press(page, 'Submit');
  await readToast(page, 'Please upload atleast one document');
  await press(page, 'Submit Later');
  await page.waitForURL(/send-money-promo/);
  await page.goBack();
  await press(page, 'Submit Later');
  await proceed(page);

  await page.goto(new URL(path, page.url()).href);
  await pick(page, 'Board Resolution', 'board.pdf');
  await checkAccessibility(page);
  await press(page, 'Submit');
  await page.getByText('Files uploaded Successfully').waitFor();
  await page.waitForURL(/send-money-promo/);
  // Back leads to the page before the form, since the form has left the history.
  await page.goBack();
  await page.waitForURL(/select_account_details/);
  const details = await arrivedWith(service, '/signup/lnSuccessKYC', ['board.pdf']);
  // `login` is only checked for being there, so it is taken out before the exact comparison.
  const { login, ...rest } = details;
  assert.deepEqual(rest, {
    ...{ file1: '', file2: '', file3: '', file4: 'board.pdf', file5: '' },
    custId: Number(service.bank.findCustomer('farah')?.custId),
    flag: 'later',
  });
  assert(login);
  // The board resolution is no longer due, and the document left out still is.
  assert.deepEqual(service.bank.findCustomer('farah')?.documentsDue, ['Article of Incorporation']);
});

test('a business that failed its check uploads the documents asked for', async (t) => {
  const path = '/usa/ln-failure-business';
  const expected = /status of 500/;
  const { page, service } = await openSignedIn(t, { userId: 'gopal', path, width: 390, expected });
  await page.getByText('Phone Bill').waitFor();
  // The page has loaded once already, so the refusal hits the reload; "Try again" succeeds because
  // it applies only once.
  service.refuse('/signup/BusLNFailureFileCheck', 500, { times: 1 });
  await page.reload();
  await readToast(page, 'Unable to process the request');
  await page.getByText('Try again').click();
  await pick(page, 'Phone Bill', 'phone.pdf');
  await press(page, 'Submit');
  await readToast(page, 'Please upload Driving Licence or Passport Copy document');
  await pick(page, 'Driving Licence or Passport Copy', 'passport.pdf');
  const refusal = { status: 'fail', message: 'It cannot be read.' };
  // This refusal comes in the answer's own `status` field, and the passport must stay picked after
  // it.
  service.answer('/signup/lnFailureKYC', refusal, { times: 1 });
  await press(page, 'Submit');
  await readToast(page, refusal.message);
  await checkAccessibility(page);
  // The second click lands on the control that picks a file, but doesn't open the file chooser.
  let choices = 0;
  page.on('filechooser', () => (choices += 1));
  await page.getByRole('button', { name: 'Remove phone.pdf' }).dblclick({ delay: 0 });
  await pick(page, 'Phone Bill', 'phone2.pdf');
  // The one chooser is the one that `pick` opened for phone2.pdf.
  assert.equal(choices, 1);
  await press(page, 'Submit');
  await proceed(page);
  // The files come in the order of the form, not in the order of picking: the passport was picked
  // before phone2.pdf.
  await arrivedWith(service, '/signup/lnFailureKYC', ['phone2.pdf', 'passport.pdf']);
});

test('a customer uploads proof of their source of funds', async (t) => {
  const { page, service } = await openSignedIn(t, { path: '/usa/my-transactions', width: 390 });
  // This page has to be in the history first, as the last steps check that Back returns to it.
  await page.waitForURL(/my-transactions/);
  await page.goto(new URL('/usa/tidal-document', page.url()).href);
  await press(page, 'Submit');
  await readToast(page, 'Please upload document');
  const document = 'Source of Funds document';
  await pick(page, document, 'empty.pdf', Buffer.alloc(0));
  await press(page, 'Submit');
  await readToast(page, 'Each file must be below 5 MB and not empty.');
  await press(page, 'Remove empty.pdf');
  // Quotation marks also delimit file names in an upload's headers, so the name must be escaped
  // there to arrive whole.
  await pick(page, document, 'payslip "May".pdf');
  await press(page, 'Submit');
  await page.getByText('Thank you for submitting documents.').waitFor();
  await page.waitForURL(/send-money-promo/);
  await page.goBack();
  await page.waitForURL(/my-transactions/);
  const names = ['payslip "May".pdf'];
  const details = await arrivedWith(service, '/profile/uploadTidalDocuments', names);
  assert.deepEqual(Object.keys(details), ['file1', 'login', 'custId']);
});
