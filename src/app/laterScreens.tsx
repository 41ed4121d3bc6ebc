/*
 * Turns a page name into a component at once, without a promise to await. The screens are imported
 * statically and gathered in one record, where `laterScreen` looks the name up. A name without an
 * entry gets a small component around `Placeholder`, so the caller has something to render either
 * way.
 */
import type { ComponentType } from 'react';
import AllNotificationsPage from '#/chrome/AllNotificationsPage';
import ModelNotification from '#/chrome/ModelNotification';
import Logout from '#/credentials/Logout';
import ModeOfTransfer from '#/payment/method/ModeOfTransfer';
import ThankYouPage from '#/payment/result/ThankYouPage';
import TrustlyFailure from '#/payment/result/TrustlyFailure';
import QuickwireProduct from '#/receipts/QuickwireProduct';
import Confirmation from '#/payment/summary/Confirmation';
import MyRecipientList from '#/recipients/list/MyRecipientList';
import MyRecipients from '#/recipients/add/MyRecipients';
import AddRecipientDetails from '#/recipients/wizard/AddRecipientDetails';
import RecipientAddress from '#/recipients/wizard/RecipientAddress';
import RecipientBankDetails from '#/recipients/wizard/RecipientBankDetails';
import RecipientInfoBusiness from '#/recipients/wizard/RecipientInfoBusiness';
import RecipientInfoIndividual from '#/recipients/wizard/RecipientInfoIndividual';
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
  AddRecipientDetails,
  AllNotificationsPage,
  Confirmation,
  HighValueTransaction,
  Logout,
  ModeOfTransfer,
  ModelNotification,
  MyRecipientList,
  MyRecipientRequest: MyRecipientList,
  MyRecipients,
  RecipientAddress,
  RecipientBankDetails,
  RecipientInfoBusiness,
  RecipientInfoIndividual,
  SelectAccountDetails,
  SendMoneyForRegUser,
  QuickwireProduct,
  ThankYouPage,
  TransactionDetails,
  TrustlyFailure,
  ViewBreakup,
};

/** A screen that a visitor does not see at once, or what stands in for it until it is built. */
export function laterScreen<Name extends PageName>(
  name: Name,
): ComponentType<AppScreenProps<Name>> {
  // Indexing with `Name` ties the screen's props to the page asked for. `MyRecipientRequest`, for
  // example, finds `MyRecipientList`, while `ChangePassword` has no entry in this record and gives
  // undefined.
  const Screen: Screens[Name] = screens[name];
  // Each call for a page without an entry creates a new component type, and React remounts
  // whatever changes its type. Keep the result instead of calling this during a render.
  return Screen ?? (({ navigation }) => <Placeholder name={name} navigation={navigation} />);
}
