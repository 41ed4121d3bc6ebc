import type { Page } from 'playwright-core';
import type { Service } from '../service/startService';
import { choose, field, pickDay, type } from './browser';
import { enterCode } from './signIn';

/** Fills in the first form as Nina Bose and submits it. */
export async function askForCode(page: Page, email = 'nina.bose@example.com'): Promise<void> {
  await type(page, 'First Name', 'Nina');
  await type(page, 'Last Name', 'Bose');
  await type(page, 'Mobile Number', '15112349876');
  await type(page, 'Email Address', email);
  await page.locator('#sign_up_verify_otp').click();
}

/** Enters the code and a password, which leads to the last form. */
export async function setFirstPassword(page: Page, service: Service): Promise<void> {
  await enterCode(page, service.bank.oneTimePassword);
  // All at once, as a password manager does.
  for (const label of ['Enter Password', 'Confirm Password']) {
    await (await field(page, label)).fill('Nina@2024');
  }
  await page.keyboard.press('Enter');
  await page.waitForURL(/personal-detail/);
}

export async function fillLastForm(page: Page): Promise<void> {
  await pickDay(page, 'Date Of Birth', new Date(1990, 2, 5));
  await page.getByRole('button', { name: 'Female' }).click();
  await choose(page, 'Occupation', 'Employed');
  await type(page, 'Employer name', 'Rhine Engineering');
  await choose(page, 'Number of years', '1-10 yrs');
  await choose(page, 'Annual Income', '10k-25k');
  await type(page, 'Address line 1', '4 Garden Street');
  await type(page, 'ZIP code', '60311');
  await type(page, 'City', 'Neustadt');
  await type(page, 'Citizenship', 'ind');
  await page.getByRole('option', { name: 'India', exact: true }).click();
  for (const consent of await page.getByRole('checkbox').all()) await consent.check();
}

/** Submits the last form. */
export const register = (page: Page) =>
  page.getByRole('button', { name: 'Sign Up', exact: true }).click();
