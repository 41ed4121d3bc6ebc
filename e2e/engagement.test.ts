/*
 * Drives the feedback form, the contact page and the referral page as a user would, finding
 * controls mostly by role, label or text. A test opens its page together with the service behind
 * it, then checks what the page shows and, where it matters, which requests the service received.
 * Failures are set up for a single request, so that repeating the action succeeds.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { checkAccessibility } from './accessibility';
import { field, openApp, openSignedIn, passToast, press, readToast, until } from './browser';

test('a visitor gives feedback and is taken to the login', async (t) => {
  const { page, service } = await openApp(t, { path: '/feedback', width: 390 });
  const saved = () => service.requests.filter(({ path }) => path.endsWith('/saveFeedback'));
  await press(page, 'Submit');
  // Starts on the first star, so that one arrow press selects the second. That is why "Poor"
  // appears and `stars` is 2 at the end.
  await page.getByRole('radio', { name: '1 of 5' }).focus();
  // The stars form a radio group, in which the arrow keys move.
  await page.keyboard.press('ArrowRight');
  await page.getByText('Poor', { exact: true }).waitFor();
  await press(page, 'Submit');
  await page.getByText('Please select specific reason').waitFor();
  await page.getByText('Rates Related').click();
  await page.getByText('Difficult to transact').click();
  await page.getByText('Other').click();
  await press(page, 'Submit');
  await page.getByText('Please enter specific reason').waitFor();
  await checkAccessibility(page);

  // The field drops the full stop and the digit. Both spaces around the digit remain, which gives
  // "No  is slow" in the stored feedback.
  await (await field(page, 'Please give us a specific reason')).pressSequentially('No. 1 is slow');
  service.answer('/feedback/saveFeedback', { status: 'fail', message: 'Not now.' }, { times: 1 });
  await press(page, 'Submit');
  await readToast(page, 'Not now.');

  // A double click may send only one request. Together with the one that failed above, that makes
  // two.
  await page.getByRole('button', { name: 'Submit' }).dblclick();
  await page.getByText('Thank you for your feedback.').waitFor();
  await page.waitForURL(/registration/);
  assert.equal(saved().length, 2);
  const reasons = ['Rates Related', 'Difficult to transact', 'Other'];
  const expected = { customer: undefined, stars: 2, reasons, description: 'No  is slow' };
  // Holds a single entry, as the failed request stored nothing. There is no customer, because the
  // visitor isn't signed in.
  assert.deepEqual(service.bank.feedback, [expected]);
});

test('a customer stays signed in on the contact page', async (t) => {
  const { page } = await openSignedIn(t, { path: '/contact-us' });
  const card = (name: RegExp, expanded: boolean) => page.getByRole('button', { name, expanded });
  const mail = page.getByRole('link', { name: 'customer.care@quorlan.example' });
  assert.equal(await mail.getAttribute('href'), 'mailto:customer.care@quorlan.example');
  // Finding the card by its expanded state also checks that it is open before the click.
  await card(/India related/, true).click();
  await card(/India related/, false).waitFor();
  await card(/New York related/, true).waitFor();
  await page.getByText('Send Money').first().click();
  await page.waitForURL(/send-money-promo/);
});

test('a customer invites friends and sends one a reminder', async (t) => {
  const { page, service } = await openSignedIn(t, {
    path: '/usa/refer-friend',
    width: 390,
    expected: /status of 500/,
  });
  const sent = () => service.requests.filter(({ path }) => path.endsWith('/sendReferal'));
  await page.getByText('TVO700101').waitFor();
  await press(page, 'Send Referral');
  await page.getByText('Please enter email ID').waitFor();
  const entry = await field(page, 'Enter Email Address');
  await entry.click();
  await page.context().grantPermissions(['clipboard-read', 'clipboard-write']);
  await page.evaluate(() => navigator.clipboard.writeText('tara.bose@example.com'));
  // Pasting an address is enough to add it, without Enter. The focus stays in the entry, so typing
  // can go on at once.
  await page.keyboard.press('Control+v');
  await page.getByRole('button', { name: 'Remove tara.bose@example.com' }).waitFor();
  await page.keyboard.type('nisha@example.com');
  await page.keyboard.press('Enter');
  await page.keyboard.type('ravi@');
  await press(page, 'Send Referral');
  await page.getByText('Please enter valid email address').waitFor();
  await entry.press('End');
  await page.keyboard.type('example.com');
  await checkAccessibility(page);
  await press(page, 'Send Referral');
  await readToast(page, 'You have already invited tara.bose@example.com.');
  await press(page, 'Remove tara.bose@example.com');
  await page.getByRole('button', { name: 'Send Referral', exact: true }).dblclick();
  await readToast(page, 'Referral successfully sent');
  // One request was turned down because of the address already invited, and the double click added
  // just one more.
  assert.equal(sent().length, 2);

  service.refuse('/referralsStatusList/myTxnReferralsStatusList', 500, { times: 1 });
  await press(page, 'Referrals Status');
  await page.getByText('Try again').click();
  await page.getByText('anil.kumar@example.com').waitFor();
  const invited = ['ravi', 'nisha', 'tara.bose', 'priya.das', 'anil.kumar'];
  // The addresses just sent come first, the last one entered at the top. The check is repeated, as
  // the list may still be loading.
  await until(async () =>
    assert.deepEqual(
      await page.getByText(/@example\.com$/).allTextContents(),
      invited.map((name) => `${name}@example.com`),
    ),
  );
  assert.equal(await page.getByRole('button', { name: 'priya.das' }).count(), 0);
  await passToast(page.getByText('Unable to process'));
  await press(page, 'Send Reminder to anil.kumar@example.com');
  await readToast(page, 'Reminder successfully sent to anil.kumar@example.com');
});
