/*
 * Maps the page names of the `sendmoney` script to their components, with the keys checked against
 * `pages.ts`.
 */
import HighValueTransaction from '#/sendmoney/HighValueTransactionPage';
import SendMoneyForRegUser from '#/sendmoney/home/SendMoneyForRegUser';
import ViewBreakup from '#/sendmoney/ViewBreakupPage';
import type { ScreensOf } from '../screens';

export const screens: ScreensOf<'sendmoney'> = {
  HighValueTransaction,
  SendMoneyForRegUser,
  ViewBreakup,
};
