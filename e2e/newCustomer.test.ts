/*
 * Takes a new customer from the login through the two dialogs that come up once, the terms and the
 * question about the occupation. The answers are checked in the bank's record, and then a transfer
 * is started to see that neither dialog returns.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { checkAccessibility } from './accessibility';
import { field, openApp, passToast, until } from './browser';

test('a new customer accepts the terms and answers the question about their occupation, only once', async (t) => {
  const { page, service } = await openApp(t, { width: 390, path: '/login' });
  // The service changes this same object, so the assertions further down read the new values from
  // it.
  const customer = service.bank.findCustomer('ravi');
  assert(customer);
  await (await field(page, 'User ID / Email ID')).pressSequentially(customer.userId);
  await (await field(page, 'Password')).pressSequentially(customer.password);
  await page.keyboard.press('Enter');
  const code = page.getByRole('dialog').getByRole('textbox');
  await code.pressSequentially(service.bank.oneTimePassword);

  const terms = page.getByRole('dialog', { name: 'Terms & Conditions Update' });
  await terms.getByRole('button', { name: 'Submit' }).click();
  await terms.getByText('Please select the checkbox to proceed').waitFor();
  await checkAccessibility(page);
  await terms.getByRole('checkbox').check();
  await terms.getByRole('button', { name: 'Submit' }).click();

  const risk = page.getByRole('dialog', { name: 'Occupation / Profession' });
  await risk.getByRole('button', { name: 'More information' }).click();
  await checkAccessibility(page);
  await page.getByText('Type/Select NO for any other').click();
  await risk.getByRole('radio', { name: 'No' }).check();
  // Only one toast shows at a time.
  await passToast(page.getByText('Login Successful'));
  await risk.getByRole('button', { name: 'Submit' }).click();
  await page.getByText('Updated Successfully').waitFor();
  await until(() => assert(customer.hasAcceptedTerms));
  await until(() => assert.equal(customer.riskFlag, 'N'));

  // Neither question comes up again.
  const amount = await field(page, 'You Send');
  // Changing the amount and leaving the field makes the page ask for the customer's category
  // again. The wait is set up before the Tab key, so that a quick response isn't missed, and
  // Proceed is pressed only once the answer is in.
  await amount.focus();
  await page.keyboard.press('Backspace');
  const standing = page.waitForResponse(/getCustCategory/);
  await amount.press('Tab');
  await standing;
  await page.getByRole('button', { name: 'Proceed' }).click();
  // Arriving here shows that no dialog stood in the way.
  await page.waitForURL(/select_account_details/);
});
