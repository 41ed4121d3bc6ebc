import type { ComponentType } from 'react';
import AllNotificationsPage from '#/chrome/AllNotificationsPage';
import ModelNotification from '#/chrome/ModelNotification';
import Logout from '#/credentials/Logout';
import ModeOfTransfer from '#/payment/method/ModeOfTransfer';
import Confirmation from '#/payment/summary/Confirmation';
import HighValueTransaction from '#/sendmoney/HighValueTransactionPage';
import SelectAccountDetails from '#/sendmoney/details/SelectAccountDetails';
import SendMoneyForRegUser from '#/sendmoney/home/SendMoneyForRegUser';
import TransactionDetails from '#/sendmoney/details/TransactionDetails';
import ViewBreakup from '#/sendmoney/ViewBreakupPage';
import Placeholder from './Placeholder';
import type { Screens } from './screens';
import type { AppScreenProps, PageName } from '#/core/navigation/types';

/** In the browser they are one file, fetched when the first of them is opened. */
const screens: Screens = {
  AllNotificationsPage,
  Confirmation,
  HighValueTransaction,
  Logout,
  ModeOfTransfer,
  ModelNotification,
  SelectAccountDetails,
  SendMoneyForRegUser,
  TransactionDetails,
  ViewBreakup,
};

/** A screen that a visitor does not see at once, or what stands in for it until it is built. */
export function laterScreen<Name extends PageName>(
  name: Name,
): ComponentType<AppScreenProps<Name>> {
  const Screen: Screens[Name] = screens[name];
  return Screen ?? (({ navigation }) => <Placeholder name={name} navigation={navigation} />);
}
