/*
 * Lists three send-money screens; two of the modules end in `Page`, but the keys do not.
 */
import HighValueTransaction from '#/sendmoney/HighValueTransactionPage';
import SendMoneyForRegUser from '#/sendmoney/home/SendMoneyForRegUser';
import ViewBreakup from '#/sendmoney/ViewBreakupPage';
import type { Screens } from '../screens';

export const screens: Screens = {
  HighValueTransaction,
  SendMoneyForRegUser,
  ViewBreakup,
};
