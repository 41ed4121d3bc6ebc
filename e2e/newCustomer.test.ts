import assert from 'node:assert/strict';
import { test } from 'node:test';
import { openApp } from './browser';

test('a new customer accepts the terms and says what the income comes from, once', async (t) => {
  const { page, service } = await openApp(t, { width: 390, path: '/login' });
  const customer = service.bank.findCustomer('ravi');
  assert(customer);
  await page.getByRole('textbox').first().click();
  await page.keyboard.type(customer.userId);
  await page.keyboard.press('Enter');
  await page.keyboard.type(customer.password);
  await page.keyboard.press('Enter');
  await page.getByLabel(/OTP/).first().click();
  await page.keyboard.type(service.bank.oneTimePassword);

  const terms = page.getByRole('dialog', { name: 'Terms & Conditions Update' });
  await terms.getByRole('checkbox').check();
  await terms.getByRole('button', { name: 'Submit' }).click();

  const risk = page.getByRole('dialog', { name: 'Occupation / Profession' });
  await risk.getByRole('button', { name: 'More information' }).click();
  await page.getByText('Type/Select NO for any other').click();
  await risk.getByRole('radio', { name: 'No' }).check();
  await risk.getByRole('button', { name: 'Submit' }).click();
  await page.getByText('Updated Successfully').waitFor();
  assert(customer.hasAcceptedTerms);
  assert.equal(customer.riskFlag, 'N');
});
