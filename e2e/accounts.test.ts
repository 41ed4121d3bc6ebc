/*
 * Plays a customer's work with bank accounts in a browser and checks both what the page shows and
 * what the service has stored or received. Each test gets its page and service from
 * `openSignedIn`. Failures are scripted with `answer`, `refuse`, `delay` or `damage` before the
 * press that sends the request, and `times` lets later requests through again. Steps within a test
 * build on each other, as an account's status decides which button or text its entry shows next.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import type { Service } from '../service/startService';
import { checkAccessibility } from './accessibility';
import {
  choose as chooseFrom,
  count,
  field,
  openSignedIn,
  passToast,
  press,
  readToast,
  retype,
  type,
  until,
} from './browser';

const path = '/manage-my-account';
/**
 * Its requests are counted to show how often the app asks for the outcome of a partner's
 * verification.
 */
const result = '/moneytransfer/YodleePostService';

/** Opens an account's menu and picks an entry. */
async function choose(page: Page, account: string, action: string) {
  // The button's name includes the account, so the right menu opens although the list holds
  // several.
  await press(page, `Actions for ${account}`);
  await page.getByRole('menuitem', { name: action }).click();
}

/**
 * Looks into the service's own records at the moment of the call, and gives undefined once the
 * account is gone. The comparison is exact: the page shows "Salary", but the stored nickname is
 * "salary".
 */
const account = ({ bank }: Service, nickname: string) =>
  bank.findCustomer('asha')?.accounts.find((one) => one.nickname === nickname);

/**
 * The content isn't valid UTF-8, because of bytes such as 0xff, so handling it as text on the way
 * would change it. The umlaut does the same for the file's name.
 */
const statement = {
  name: 'März.pdf',
  mimeType: 'application/pdf',
  buffer: Buffer.from([0x25, 0x50, 0x44, 0x46, 0x00, 0xff, 0x0d, 0x0a, 0x80]),
};

async function pickStatement(page: Page) {
  // Listening starts before the click, or the chooser could open unnoticed. Awaiting it here
  // already would block forever, as only the click opens it.
  const chooser = page.waitForEvent('filechooser');
  await page.getByText('Upload', { exact: true }).click();
  await (await chooser).setFiles(statement);
  // Once the name shows, the page has taken the file, and a test may press Submit.
  await page.getByText(statement.name).waitFor();
}

test('a customer views and deletes an account, and validates another with its test deposits', async (t) => {
  const { page, service } = await openSignedIn(t, { path, width: 390 });
  await choose(page, 'Salary', 'View Details');
  const details = page.getByRole('dialog', { name: 'View Bank Account Details' });
  await details.getByText('05 Mar 2024').waitFor();
  await checkAccessibility(page);
  await page.getByText('Close', { exact: true }).click();
  await choose(page, 'Salary', 'Delete');
  await press(page, 'Cancel');
  // Cancel must leave the account in the service, not just in the list.
  assert(account(service, 'salary'));
  await choose(page, 'Salary', 'Delete');
  await press(page, 'Confirm');
  const toast = page.getByText('Account deleted successfully');
  await toast.waitFor();
  await page.getByText('Salary').waitFor({ state: 'detached' });
  // The other tab lists other accounts. The test returns to the first one, as the account to
  // validate is there.
  await page.getByRole('tab', { name: 'Offline(Tidal) Transfer' }).click();
  await page.getByText('Reserve').waitFor();
  await page.getByRole('tab', { name: 'Online Transfer' }).click();

  await press(page, 'Validate Your Account');
  await press(page, 'Confirm');
  await page.getByText('Please fill the sub dollar amount 1').waitFor();
  // The field must drop the stray comma and the second dot: "0,.12." becomes 0.12, which the
  // locator below waits for. The second amount shows that a leading zero isn't needed.
  await type(page, 'Amount 1', '0,.12.');
  await type(page, 'Amount 2', '.34');
  await page.locator('input[value="0.12"]').waitFor();
  await checkAccessibility(page);
  await passToast(toast);
  await press(page, 'Confirm');
  await page.getByText('Your bank account has been validated.').waitFor();
  await page.waitForURL(/manage-my-account/);
  assert.equal(account(service, 'savings')?.status, 'Active');
});

test('a bank statement is uploaded intact after an earlier one was refused', async (t) => {
  const { page, service } = await openSignedIn(t, { path });
  await press(page, 'Statement Submission Pending');
  await press(page, 'Submit');
  await page.getByText('Please upload bank statement').waitFor();
  const upload = '/managemyaccounts/verifyAccountStatement';
  // Only the first submission is refused; the second gets the service's normal answer.
  service.answer(upload, { displayaction: 'no', message: 'It cannot be read.' }, { times: 1 });
  await pickStatement(page);
  await checkAccessibility(page);
  await press(page, 'Submit');
  await page.getByText('It cannot be read.').waitFor();
  await pickStatement(page);
  // Picking another file must clear the old refusal, before anything is sent again.
  await page.getByText('It cannot be read.').waitFor({ state: 'detached' });
  await press(page, 'Submit');
  await page.getByText('Thank you for uploading your bank account statement.').waitFor();
  await page.getByRole('dialog').getByText('Close', { exact: true }).click();
  // `nth` counts from 0, so this waits for a second account that offers validation, next to the
  // one that did so before.
  await page.getByText('Validate Your Account').nth(1).waitFor();

  // The search runs from the end, as the refused submission went to the same path.
  const sent = service.requests.findLast((request) => request.path === upload);
  const [file] = sent?.files ?? [];
  assert(file && !sent?.isEnciphered);
  assert.deepEqual([file.name, file.type], [statement.name, statement.mimeType]);
  // Strict comparison also looks at the type, so the received `ArrayBuffer` is wrapped in a
  // `Buffer` first.
  assert.deepEqual(Buffer.from(await file.arrayBuffer()), statement.buffer);
  // The list of names must match exactly, so an additional form field would fail the test too.
  assert.deepEqual(Object.keys(sent?.fields ?? {}), ['kycDetails']);
});

test("a customer verifies an account on the partner's pages and is still signed in afterwards", async (t) => {
  const { page, service } = await openSignedIn(t, { path, expected: /500|Failed to load/ });
  // Chooses the first method, then a finding on the partner's page, and waits until the browser is
  // back in the app. The finding decides which of the three pages that is.
  const visitPartner = async (finding: string) => {
    await page.getByRole('radio').first().click();
    await page.getByText(finding).click();
    await page.waitForURL(/manage-my-account|reverification|thank-you/);
  };
  await press(page, 'Verify Your Account');
  // Either text may introduce the choice of methods, so the test accepts both.
  await page.getByText('Which method').or(page.getByText('As the verification')).waitFor();
  await checkAccessibility(page);
  const announcement = '/managemyaccounts/YodleeNewAccBankstmtStatusService';
  // Makes the last method fail once, so that the customer has to turn to the first one.
  service.answer(announcement, { status: 'fail' }, { times: 1 });
  await page.getByRole('radio').last().click();
  await page.getByText('Unable to process your request').waitFor();
  // The customer stops the browser on its way; the next attempt leads to the same address.
  const baseUrl = new URL('/partner/page?id=6001', service.address).href;
  // Keeps the service's usual answer and replaces only the account's number and the partner's
  // address.
  const toSamePage = (answer: object) => ({
    ...answer,
    transferAccId: '6001',
    urlDetails: { baseUrl },
  });
  // Two answers are needed: one for the visit that is aborted below, and one for the visit right
  // after it.
  service.answer('/managemyaccounts/ActSimpleYodleeRedirectService', toSamePage, { times: 2 });
  await page.route(baseUrl, (route) => route.abort('aborted'), { times: 1 });
  const stopped = page.waitForEvent('requestfailed');
  await page.getByRole('radio').first().click();
  await stopped;
  await visitPartner('The account is locked');
  await page.waitForURL(/reverification/);
  await page.getByText('please unlock your account').waitFor();

  // The result can't be loaded: the list shows anyway, and the next visit requests it once more.
  service.refuse(result, 500, { times: 1 });
  await visitPartner('The account is mine');
  await page.getByText('Verify Your Account').waitFor();
  // The count is 2 here and 3 after the reload, so the reload adds exactly one request, which
  // repeats the failed one.
  assert.equal(count(service, result), 2);
  await page.reload();
  // The reload starts the request that activates the account, so the status may change only a
  // moment later.
  await until(() => assert.equal(account(service, 'travel')?.status, 'Active'));
  await page.getByText('Travel').waitFor();
  await page.getByText('Verify Your Account').waitFor({ state: 'detached' });
  assert.equal(count(service, result), 3);

  // The other tab leaves the result to this one, which would otherwise be too late to get it.
  await press(page, 'Re-Verify');
  const finding = page.getByText('The account is in someone else’s name');
  await finding.waitFor();
  // A page in the same context shares cookies and local storage with the first, as a real second
  // tab does. It must have loaded its list before the finding is clicked, or it wouldn't compete
  // for the result.
  const otherTab = await page.context().newPage();
  await otherTab.goto(new URL(path, service.address).href);
  await otherTab.getByText('Travel').waitFor();
  await finding.click();
  await page.getByText('Thank you for initiating the sub dollar verification').waitFor();
  await checkAccessibility(page);
  await press(page, 'Continue');
  await page.getByText('Validate Your Account').nth(1).waitFor();
});

test('a new account goes on to the kind of verification that its bank requires', async (t) => {
  const stored = { currencyConverter: { senderAmt: 100, currencyId: 458751 } };
  const expected = /500|Failed to load/;
  const { page, service } = await openSignedIn(t, { path, stored, width: 820, expected });
  const register = '/moneytransfer/verifyData';
  await press(page, 'Add Bank Account');
  await press(page, 'Account Details >');
  await page.getByText('Please enter bank ABA number').waitFor();
  await page.getByText('Please select account type').waitFor();
  // This number has the nine digits of a routing number, so it isn't refused for its length.
  await type(page, 'ABA Routing Number', '123456789');
  await page.getByText('The routing number entered is invalid.').waitFor();
  await retype(page, 'ABA Routing Number', '');
  // The bank's name is still loading when the customer continues.
  service.delay('/moneytransfer/RetrieveBankNameByRtnoService', 400, { times: 1 });
  await chooseFrom(page, 'Account Type', 'Saving');
  // By the standard check-digit formula, this number gives 27 + 14 + 2 = 43, which isn't a
  // multiple of 10. The test therefore relies on the app accepting numbers that fail that formula.
  await type(page, 'ABA Routing Number', '900000022');
  await press(page, 'Account Details >');

  await page.waitForURL(/account_details/);
  await checkAccessibility(page);
  await type(page, 'Account Number', '400155550022');
  await type(page, 'Confirm Account Number', '4001');
  await page.getByText('Confirmed account number doesn’t match').waitFor();
  await page.getByText('already exists on Tarvelo').waitFor();
  // Replaces the last digit, so 400155550022, which is already registered, becomes 400155550027.
  // The confirmation still holds "4001", and typing "55550027" after it completes the same number.
  await (await field(page, 'Account Number')).press('End');
  await page.keyboard.press('Backspace');
  await page.keyboard.type('7');
  await type(page, 'Confirm Account Number', '55550027');
  await type(page, 'Nick Name', 'holi#');
  await page.getByText('Nick name cannot contain special characters.').waitFor();
  // The refused "#" doesn't stay in the field: "holi#" and "days" give "holidays", the nickname
  // looked up at the end.
  await page.keyboard.type('days');
  await page.keyboard.press('Enter');

  // The bank's name must still arrive here, although the customer left the form before it was
  // loaded.
  await page.getByText('Cedar Savings Bank').waitFor();
  await press(page, 'Verify Account >');
  await page.getByText('Please accept terms and conditions').waitFor();
  await page.getByRole('checkbox').click();
  await checkAccessibility(page);
  service.refuse(register, 500, { times: 1 });
  await press(page, 'Verify Account >');
  await page
    .getByText(/unable to process|technical issue/i)
    .first()
    .waitFor();
  // A double click must register the account only once. With the refused attempt before it, that
  // makes the 2 requests counted below.
  await page.getByRole('button', { name: 'Verify Account >' }).dblclick();
  await pickStatement(page);
  assert.equal(count(service, register), 2);
  // The statement was picked but not submitted, so the account still waits for it.
  assert.equal(account(service, 'holidays')?.status, 'Statement Submission Pending');

  await page.goBack();
  await page.getByText('Holidays', { exact: true }).waitFor();
});

test('the partner verifies a new account, which is registered only once despite retries', async (t) => {
  const stored = { currencyConverter: { senderAmt: 100, currencyId: 458751 } };
  const { page, service } = await openSignedIn(t, { path, stored, width: 390 });
  await press(page, 'Add Bank Account');
  await type(page, 'ABA Routing Number', '900000011');
  await chooseFrom(page, 'Account Type', 'Current / Checking');
  await press(page, 'Account Details >');
  await type(page, 'Account Number', '77001122');
  await type(page, 'Confirm Account Number', '77001122');
  await type(page, 'Nick Name', 'garden');
  // The first check reports the nickname as taken. The second press must ask again rather than
  // remember that answer, as the same name then passes.
  service.answer('/moneytransfer/ChkDuplicateNick', { status: 'fail' }, { times: 1 });
  await press(page, 'Review >');
  await page.getByText('Entered nick name already exists.').waitFor();
  await press(page, 'Review >');
  await page.getByRole('checkbox').click();
  // The service registers the account, but the app can't read the response.
  service.damage('/moneytransfer/verifyData', 'part1', { times: 1 });
  await press(page, 'Verify Account >');
  await readToast(page, /unable to process|technical issue/i);
  // The app recognises the registered account as this one, not as a duplicate.
  await press(page, 'Back');
  await press(page, 'Review >');
  // After going back, the customer has to accept the terms again.
  await page.getByRole('checkbox').click();
  await press(page, 'Verify Account >');

  const details = '/moneytransfer/verifyBankDetails';
  // Fails the check of the bank details once, after the account is registered. The retry has to go
  // on with that account.
  service.answer(details, { status: 'fail' }, { times: 1 });
  await press(page, 'NEXT');
  await page.getByText('Your account was failed to validate').waitFor();
  await press(page, 'Verify Account >');
  await press(page, 'NEXT');
  // After Back from the partner's pages, the customer verifies this account, not a second one.
  await page.getByText('The account is mine').waitFor();
  await page.goBack();
  await page.waitForURL(/reverification/);
  await page.getByRole('radio').first().click();
  await page.getByText('The account is mine').click();
  await page.waitForURL(/manage-my-account/);
  await page.getByText('Garden').waitFor();
  // "Verify Account >" was pressed three times, after an unreadable response and a failed check
  // among others, yet only the first press may have sent a registration.
  assert.equal(count(service, '/moneytransfer/verifyData'), 1);
  await until(() => assert.equal(account(service, 'garden')?.status, 'Active'));
});
