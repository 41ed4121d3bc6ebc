/*
 * Takes transfers from the price to the payment, and checks both what customers are told and what
 * the service recorded. `reachPayment` leads to the choice of a method, and `pickMethod` picks one
 * together with the amount that the recipient should get. The latest transfer is read from
 * `transfers[0]`, and the count of requests to `confirmation` proves that nothing was sent twice.
 * Prepared delays, answers and refusals must be set before the press that triggers the request.
 * With `times` they end by themselves, otherwise they last until `service.reset()` or the end of
 * the test.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { checkAccessibility } from './accessibility';
import { count, field, openSignedIn, press, readToast, until } from './browser';
import { confirmation, home as path, pickMethod, pricing, reachPayment } from './transferSteps';

/**
 * Requested before `confirmation`: when this one is refused, the transfer isn't sent at all.
 */
const check = '/signup/confirmOnetimeTransaction';
const trustlyAddress = '/paymentGateway/getTrustlyPaymentUrl';

test('a customer pays through each gateway, and by manual bank transfer', async (t) => {
  const { page, service } = await openSignedIn(t, { path });
  // The service keeps adding to this array, with the newest transfer first, so index 0 refers to a
  // different transfer as the test goes on.
  const transfers = service.bank.findCustomer('asha')?.transfers ?? [];
  const startAgain = () => page.getByRole('link', { name: 'Send Money' }).click();

  // 25 paise are INR 0.25 for each euro, and 995 × 0.25 = 248.75, so 995 of the EUR 1000 are
  // converted.
  await page.getByRole('radio', { name: 'Get extra 25 paise pref rate' }).click();
  await page.getByText('Wow! INR 248.75 extra on this transfer.').waitFor();
  await reachPayment(page);
  await checkAccessibility(page);
  // The extra comes on top of the usual amount: 89798.75 + 248.75 = 90047.5, the three figures
  // that the breakup lists.
  await pickMethod(page, 'Pay Manually Using Bank', '90047.5');
  await press(page, 'View Breakup');
  for (const part of ['89798.75 INR', '+ 248.750 INR', '90047.5 INR']) {
    await page.getByText(part, { exact: true }).waitFor();
  }
  await press(page, 'Close');
  // The gateways use another rate: 89649.5, the amount without the extra in later steps, + 248.75
  // = 89898.25.
  await pickMethod(page, 'Pay Using Sofort', '89898.25');
  await press(page, 'Send Money');
  // Closing the dialog cancels the sending. Only OK confirms the transfer, which the count of 0
  // below makes certain.
  await press(page, 'Close');
  await press(page, 'Send Money');
  assert.equal(count(service, confirmation), 0);
  await press(page, 'OK');
  await page.getByLabel('Country of your bank').selectOption('Germany');
  await press(page, 'pay');
  await page.waitForURL(/thankYouPage/);
  await until(() =>
    assert.deepEqual([transfers[0]?.payment, transfers[0]?.status], ['Sofort', 'Funds Received']),
  );
  await page.getByText('Transfer initiated to Vikram Rao').waitFor();
  await checkAccessibility(page);
  await press(page, 'Print Receipt');
  await page.getByText('89898.25 INR').first().waitFor();
  await checkAccessibility(page);
  await press(page, 'Cancel');
  await press(page, 'Home');
  // The extra isn't chosen this time, so the Trustly amount is the plain 89649.5.
  await reachPayment(page);
  await pickMethod(page, 'Pay Using Trustly', '89649.5');
  await press(page, 'Send Money');
  await press(page, 'OK');
  await page.getByRole('link', { name: 'refuse' }).click();
  await page.waitForURL(/failureTrustly/);
  // A refusal at the gateway leaves the transfer registered but unpaid, so its status stays at the
  // first stage.
  await until(() =>
    assert.deepEqual(
      [transfers[0]?.payment, transfers[0]?.status],
      ['Trustly', 'Request Received'],
    ),
  );
  await page.getByText('The transfer of EUR 1000 on Trustly was unsuccessful').waitFor();

  // The transfer was paid by hand in the end, so the page of the refusal no longer offers it.
  await press(page, 'Retry Payment');
  await page.waitForURL(/confirmation/);
  await press(page, 'Confirm');
  await page.waitForURL(/mode-of-transfer/);
  await pickMethod(page, 'Pay Manually Using Bank', '89798.75');
  await press(page, 'Send Money');
  await page.waitForURL(/quickwire-product/);
  // Three entries back from the bank details: the choice of method, the confirmation, then the
  // page of the refusal.
  await page.evaluate(() => window.history.go(-3));
  await page.waitForURL(/failureTrustly/);
  await page.getByText('There is no payment to show here.').waitFor();

  await startAgain();
  // The first round leaves the gateway with Back without paying, and the second pays. Waiting for
  // the link matters in both: once the gateway is open, the transfer is registered.
  for (const isPaid of [false, true]) {
    await reachPayment(page);
    await pickMethod(page, 'Pay Using iDEAL', '89649.5');
    await press(page, 'Send Money');
    await press(page, 'OK');
    const pay = page.getByRole('link', { name: 'pay' });
    await pay.waitFor();
    if (isPaid) {
      await pay.click();
    } else {
      await page.goBack();
      await page.getByText('Your last transfer is registered.').waitFor();
    }
  }
  await page.waitForURL(/thankYouPage/);
  await until(() =>
    assert.deepEqual([transfers[0]?.payment, transfers[0]?.status], ['iDEAL', 'Funds Received']),
  );

  await startAgain();
  await reachPayment(page);
  await pickMethod(page, 'Pay Manually Using Bank', '89798.75');
  await press(page, 'Send Money');
  await page.waitForURL(/quickwire-product/);
  await until(() => assert.equal(transfers[0]?.payment, 'Quickwire'));
  await page.getByText('DE02120300000000202051').waitFor();
  // Sofort, the refused Trustly payment, its retry by hand, iDEAL twice and the last manual
  // transfer. The dialog that was closed added none.
  assert.equal(count(service, confirmation), 6);
  // After a reload, the page no longer knows the transfer, but the list does.
  await page.reload();
  await press(page, 'My Transactions');
  await page.waitForURL(/my-transactions/);
});

test('other tabs show a payment as unconfirmed while the customer is at the gateway', async (t) => {
  const { page, service } = await openSignedIn(t, { path });
  const [transfers, other] = [
    service.bank.findCustomer('asha')?.transfers ?? [],
    await page.context().newPage(),
  ];
  const openResult = (result: string) => other.goto(new URL(result, service.address).href);
  // Waits for the text first, because `count` looks at the page only once and would also find no
  // button on a page that is still loading. A retry offered now could lead to a second payment
  // while the first is still open at the gateway.
  const isUnconfirmed = async () => {
    await other.getByText(/The payment of EUR 1000 is not confirmed yet/).waitFor();
    assert.equal(await other.getByRole('button', { name: 'Retry Payment' }).count(), 0);
  };
  await reachPayment(page);
  await pickMethod(page, 'Pay Using Trustly', '89649.5');
  await press(page, 'Send Money');
  await press(page, 'OK');
  const refuse = page.getByRole('link', { name: 'refuse' });
  await refuse.waitFor();

  // Any page can open these addresses, so they prove nothing.
  await openResult('/failureTrustly?id=x');
  await other.waitForURL(/thankYouPage/);
  await isUnconfirmed();
  await openResult('/thankYouPage?id=x');
  await isUnconfirmed();
  await refuse.click();
  await page.getByText('The transfer of EUR 1000 on Trustly was unsuccessful').waitFor();

  // A banking app may return to another tab, which shows what the service confirms.
  if (transfers[0]) transfers[0].status = 'Funds Received';
  await openResult('/failureTrustly?id=x');
  await other.getByText('Transfer initiated to Vikram Rao').waitFor();
});

test('a transfer is sent only once, at the price shown', async (t) => {
  const { page, service } = await openSignedIn(t, { width: 390, path });
  await reachPayment(page);
  const send = page.getByRole('button', { name: 'Send Money', exact: true });
  await send.click();
  await page.getByText('Please select at least any one payment method').waitFor();

  // The price at the fixed rate arrives after the floating rate was chosen, and is ignored.
  service.delay(pricing, 1000, { times: 1 });
  // Set up before the two choices, so that the response can't slip by. Sofort asks for the delayed
  // price, and the manual transfer then asks for its own, which overtakes it.
  const latePrice = page.waitForResponse((response) => response.url().endsWith(pricing));
  await page.getByRole('radio', { name: 'Pay Using Sofort' }).press('Space');
  await page.getByRole('radio', { name: 'Pay Manually Using Bank' }).press('Space');
  await page.getByText('Beneficiary will get INR 89798.75').waitFor();
  await latePrice;
  await press(page, 'Got it!');
  const received = await field(page, 'Receiver Gets');
  // Checked only after the late price is in: had it been applied, the field would show 89649.5.
  await until(async () => assert.equal(await received.inputValue(), '₹ 89798.75'));

  // The response to the confirmation arrives after the customer has gone back and sends again.
  service.delay(confirmation, 3000, { times: 1 });
  // Going back before the request has left would leave nothing to register, so the test waits for
  // it first. The delay of three seconds then keeps the answer away until the customer is on the
  // previous page.
  const isSent = page.waitForRequest((request) => request.url().endsWith(confirmation));
  await send.dblclick();
  await isSent;
  await page.goBack();
  await page.getByText('Your transfer is being registered.').waitFor();
  const selected = await page.evaluate(() => String(getSelection()));
  assert.equal(selected, '', 'a double press has selected text');
  await press(page, 'Continue');
  const byHand = page.getByRole('radio', { name: 'Pay Manually Using Bank' });
  await byHand.click();
  await press(page, 'Continue');
  await page.waitForURL(/quickwire-product/);

  // The transfer is registered at the floating rate, at which the gateways accept no payments.
  await page.goBack();
  await byHand.click();
  assert.equal(await page.getByRole('radio').count(), 1);
  await press(page, 'Continue');
  await page.waitForURL(/quickwire-product/);
  // The double click and the three presses of Continue still add up to one confirmation.
  assert.equal(count(service, confirmation), 1);
});

test('a customer is told what happened to a transfer after a refused or failed request', async (t) => {
  const { page, service } = await openSignedIn(t, { path, expected: /status of 500/ });
  const send = page.getByRole('button', { name: 'Send Money', exact: true });
  const trustly = page.getByRole('radio', { name: 'Pay Using Trustly' });
  const sendThroughTrustly = async () => {
    await pickMethod(page, 'Pay Using Trustly', '89649.5');
    await send.click();
    await press(page, 'OK');
  };
  // The name of the button depends on the state of the transfer, so both are accepted.
  const comeAgain = async () => {
    await page.goBack();
    await page.getByRole('button', { name: /^(Confirm|Continue)$/ }).click();
  };
  await reachPayment(page);

  service.answer(check, { status: 'fail', message: 'Not today.' }, { times: 1 });
  await sendThroughTrustly();
  await page.getByText('Not today.').waitFor();
  await page.getByText('This transfer was not sent.').waitFor();
  // After a refusal, this page can't send any more. The customer has to go back and confirm anew.
  await until(async () => assert(await send.isDisabled()));

  // Customers who have gone back meanwhile also learn of the refusal, and can send again.
  await page.getByRole('link', { name: 'Go back' }).click();
  await press(page, 'Confirm');
  // The delay and the refusal apply to the same request, so the bad news arrives when the customer
  // has already left the payment page.
  service.delay(confirmation, 3000, { times: 1 });
  service.answer(confirmation, { status: 'fail', message: 'Not now.' }, { times: 1 });
  await sendThroughTrustly();
  await until(() => assert.equal(count(service, confirmation), 1));
  await page.goBack();
  await page.getByText('Your transfer is being registered.').waitFor();
  await readToast(page, 'Your transfer was declined. Not now.');
  // The button says Confirm and not Continue, since a declined transfer leaves nothing to
  // continue.
  await press(page, 'Confirm');
  // The service reports success, but the address isn't one of a web page, so the customer can't be
  // sent to it. The transfer is then registered and unpaid. Without `times`, the answer also meets
  // the first retry, until the reset.
  service.answer(trustlyAddress, { status: 'success', redirectTrustlyUrl: 'javascript:alert(1)' });
  await sendThroughTrustly();
  await page.getByText('Your transfer is registered but has not been paid.').waitFor();
  await checkAccessibility(page);

  // The transfer isn't confirmed again: only its payment restarts, now or later.
  const payAgain = async () => {
    await trustly.click();
    await press(page, 'Continue');
    await press(page, 'OK');
  };
  await payAgain();
  // The text awaited next is already on the page from the first attempt. Counting the requests
  // makes sure that the second one has really been made.
  await until(() => assert.equal(count(service, trustlyAddress), 2));
  await page.getByText('Your transfer is registered but has not been paid.').waitFor();
  // Lifts the prepared answers but keeps the recorded requests, so the counts below still include
  // the earlier ones.
  service.reset();
  await comeAgain();
  await payAgain();
  await page.getByRole('link', { name: 'wait for the bank' }).click();
  await page.waitForURL(/thankYouPage/);
  // One was declined with `Not now.` and one was registered. Restarting the payment twice added
  // none.
  assert.equal(count(service, confirmation), 2);

  await page.getByRole('link', { name: 'Send Money' }).click();
  await reachPayment(page);
  // A failed confirmation may or may not have registered the transfer. Sending it again could pay
  // twice, so coming back shows the same message and Continue stays disabled even with a method
  // chosen.
  service.refuse(confirmation, 500);
  await sendThroughTrustly();
  const unknown = page.getByText('We could not find out whether your transfer was registered.');
  await unknown.waitFor();
  await comeAgain();
  await unknown.waitFor();
  await trustly.click();
  assert(await page.getByRole('button', { name: 'Continue' }).isDisabled());
  assert.equal(count(service, confirmation), 3);
});

test('a transfer can be confirmed with a one-time password', async (t) => {
  const { page, service } = await openSignedIn(t, { path, expected: /status of 500/ });
  const transfers = service.bank.findCustomer('asha')?.transfers ?? [];
  const confirmUrl = new URL('/usa/confirm', service.address).href;
  const askForCode = async (tab = page) => {
    // Matches the button only while it is enabled, so the click waits until the page is ready to
    // ask for a code.
    await tab.getByRole('button', { name: 'Confirm with OTP', disabled: false }).click();
    await tab.getByLabel('Enter 6-digit OTP').waitFor();
  };
  const code = page.getByLabel('Enter 6-digit OTP');
  await reachPayment(page);
  // Loads the page afresh, yet the transfer must still be known, with its amount.
  await page.goto(confirmUrl);
  const sent = await field(page, 'You Send');
  // When the price arrives, it rewrites the stored amount, which clears the selection.
  await until(async () => assert.equal(await sent.inputValue(), '1000.00'));
  // Selects the whole amount, so that 505 replaces `1000.00`. Tab then leaves the field, and the
  // price is worked out for the new amount.
  await sent.selectText();
  await page.keyboard.type('505');
  await page.keyboard.press('Tab');

  await askForCode();
  const received = await field(page, 'Receiver Gets');
  // 500 × 90.25 = 45125, just as 995 × 90.25 = 89798.75 in the tests above: in both cases, EUR 5
  // less than the amount sent is converted.
  await until(async () => assert.equal(await received.inputValue(), '45125.00'));
  await code.pressSequentially('111111');
  await press(page, 'Submit');
  await page.getByText('OTP not verified.').waitFor();
  await press(page, 'Resend OTP');
  await page.getByText('OTP sent successfully').waitFor();
  await checkAccessibility(page);
  // The cells have the focus.
  await page.keyboard.type('246810');
  // The code is right this time, but the check before the confirmation refuses the transfer, so
  // the count below stays at 0.
  service.answer(check, { status: 'fail', message: 'Not today.' }, { times: 1 });
  await press(page, 'Submit');
  await page.getByText('Not today.').waitFor();
  assert.equal(count(service, confirmation), 0);

  // The refused attempt has used up its code, and the customer asks for another.
  await askForCode();
  await code.pressSequentially('246810');
  await page.keyboard.press('Enter');
  await page.getByText('Your transfer is registered.').waitFor();
  await until(() => assert.deepEqual([transfers[0]?.paid, transfers[0]?.purposeId], [505, '3']));

  // Nothing is left that could be sent again.
  await page.reload();
  await press(page, 'Confirm with OTP');
  await page.getByText('There is no transfer to confirm.').waitFor();

  // A narrow window has no room for changing the amount, so the price is that of the payment page.
  await page.setViewportSize({ width: 390, height: 800 });
  await reachPayment(page);
  await pickMethod(page, 'Pay Using Sofort', '89649.5');
  // A tab opened by `window.open` starts with a copy of the opener's `sessionStorage`, so both
  // tabs hold the same transfer. The wait for the tab has to begin before it opens, and `void`
  // keeps the window object from being returned.
  const [copy] = await Promise.all([
    page.context().waitForEvent('page'),
    page.evaluate(() => void window.open()),
  ]);
  await copy.setViewportSize({ width: 390, height: 800 });
  await copy.goto(confirmUrl);
  // Leaves the second tab unsure whether the transfer was registered, which is the hardest case
  // for the first tab: it must not try again.
  service.refuse(confirmation, 500);
  await askForCode(copy);
  await copy.getByText(/The recipient gets INR 89649.50/).waitFor();
  await copy.getByLabel('Enter 6-digit OTP').pressSequentially('246810');
  await press(copy, 'Submit');
  await copy.getByText('We could not find out whether your transfer was registered.').waitFor();

  // The first tab still has the transfer, but doesn't send it again.
  const sentBefore = page.getByText('This transfer has already been sent.');
  await page.bringToFront();
  await press(page, 'Send Money');
  await press(page, 'OK');
  await sentBefore.waitFor();
  await page.goto(confirmUrl);
  await press(page, 'Confirm with OTP');
  await sentBefore.waitFor();
  // The transfer of 505 and the failed attempt in the second tab. The first tab sent nothing,
  // neither from the payment page nor with a code.
  assert.equal(count(service, confirmation), 2);
});
