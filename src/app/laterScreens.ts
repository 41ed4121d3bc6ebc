import type { ComponentType } from 'react';
import type { AppScreenProps, PageName } from '#/core/navigation/types';
import type { Screens } from './screens';
import { loadSharedScript } from './sharedScript';

const accounts = () => import('./features/accounts');
const sendmoney = () => import('./features/sendmoney');
const payment = () => import('./features/payment');
const recipients = () => import('./features/recipients');
const tracking = () => import('./features/tracking');
const transactions = () => import('./features/transactions');
const notifications = () => import('./features/notifications');
const credentials = () => import('./features/credentials');

/**
 * Where the screens stand that a visitor does not see at once. In the browser each feature is a file,
 * fetched when the first of its pages is opened.
 */
const features: { [Name in PageName]?: () => Promise<{ screens: Screens }> } = {
  AddRecipientDetails: recipients,
  AllNotificationsPage: notifications,
  Confirmation: payment,
  HighValueTransaction: sendmoney,
  Logout: credentials,
  ManageMyAccounts: accounts,
  ModeOfTransfer: payment,
  ModelNotification: notifications,
  MyRecipientList: recipients,
  MyRecipientRequest: recipients,
  MyRecipients: recipients,
  MyTransaction: transactions,
  QuickwireProduct: payment,
  RecipientAddress: recipients,
  RecipientBankDetails: recipients,
  RecipientInfoBusiness: recipients,
  RecipientInfoIndividual: recipients,
  Reverification: accounts,
  SelectAccountDetails: sendmoney,
  SendMoneyForRegUser: sendmoney,
  SubDollarVerification: accounts,
  ThankYouPage: payment,
  TrackConnection: tracking,
  TrackTransfer: tracking,
  TransactionDetails: sendmoney,
  TrustlyFailure: payment,
  ViewBreakup: sendmoney,
  YodleeThankYouPage: accounts,
};

/** A screen that a visitor does not see at once, or what stands in for it until it is built. */
export async function laterScreen<Name extends PageName>(
  name: Name,
): Promise<{ default: ComponentType<AppScreenProps<Name>> }> {
  await loadSharedScript();
  const load = features[name];
  const Screen = load && screenOf((await load()).screens, name);
  return { default: Screen ?? (await import('./features/unbuilt')).placeholderOf(name) };
}

function screenOf<Name extends PageName>(
  screens: Screens,
  name: Name,
): ComponentType<AppScreenProps<Name>> | undefined {
  const Screen: Screens[Name] = screens[name];
  return Screen;
}
