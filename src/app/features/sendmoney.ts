import HighValueTransaction from '#/sendmoney/HighValueTransactionPage';
import SelectAccountDetails from '#/sendmoney/details/SelectAccountDetails';
import SendMoneyForRegUser from '#/sendmoney/home/SendMoneyForRegUser';
import TransactionDetails from '#/sendmoney/details/TransactionDetails';
import ViewBreakup from '#/sendmoney/ViewBreakupPage';
import type { Screens } from '../screens';

export const screens: Screens = {
  HighValueTransaction,
  SelectAccountDetails,
  SendMoneyForRegUser,
  TransactionDetails,
  ViewBreakup,
};
