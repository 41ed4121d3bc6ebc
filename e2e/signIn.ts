/*
 * Types the login details and the one-time code through the visible forms. The steps can be used
 * singly, for a login that already knows the user id, or together through logIn.
 */
import type { Page } from 'playwright-core';
import type { Service } from '../service/startService';
import { field } from './browser';

export const submit = (page: Page) => page.locator('#login_withpassword_submit').click();

export async function enterPassword(page: Page, password: string) {
  // The click puts the focus in the field, which is where the keyboard types.
  await (await field(page, 'Password')).click();
  await page.keyboard.type(password);
  await submit(page);
}

/**
 * The default password follows the spelling of the user id, so Asha becomes Asha@2024 with its
 * capital letter.
 */
export async function enterLogin(page: Page, userId: string, password = `${userId}@2024`) {
  await (await field(page, 'User ID / Email ID')).click();
  await page.keyboard.type(userId);
  await enterPassword(page, password);
}

export const enterCode = (page: Page, code: string) =>
  page.getByRole('dialog').getByRole('textbox').pressSequentially(code);

/** Signs in a customer with nothing due, from the login to the home page. */
export async function logIn(
  page: Page,
  service: Service,
  userId: string,
  password?: string,
): Promise<void> {
  await enterLogin(page, userId, password);
  await enterCode(page, service.bank.oneTimePassword);
  // Callers can use the signed-in page at once, because this waits until it is reached.
  await page.waitForURL(/send-money-promo/);
}
