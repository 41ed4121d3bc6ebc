import type { ComponentType } from 'react';
import type { AppScreenProps, PageName } from '#/core/navigation/types';
import { loadSharedScript } from '#/core/sharedScript';
import type { Screens } from './screens';

const accounts = () => import('./features/accounts');
const sendmoney = () => import('./features/sendmoney');
const payment = () => import('./features/payment');
const recipients = () => import('./features/recipients');
const onboarding = () => import('./features/onboarding');
const profile = () => import('./features/profile');
const kyc = () => import('./features/kyc');
const engagement = () => import('./features/engagement');
const tracking = () => import('./features/tracking');
const notifications = () => import('./features/notifications');
const credentials = () => import('./features/credentials');

/**
 * Where the screens stand that a visitor does not see at once. In the browser each feature is a file,
 * fetched when the first of its pages is opened.
 */
const features: { [Name in PageName]?: () => Promise<{ screens: Screens }> } = {
  AccountDetails: accounts,
  AddAccount: accounts,
  AddRecipientDetails: recipients,
  AllNotificationsPage: notifications,
  ChangeMpin: credentials,
  ChangePassword: credentials,
  Confirm: payment,
  Confirmation: payment,
  ContactUs: engagement,
  D2dChangePassword: profile,
  FeedBack: engagement,
  ForgetMpinPersonalDetail: credentials,
  ForgetMpinUserId: credentials,
  HighValueTransaction: sendmoney,
  LNFailureBusiness: kyc,
  LNSuccessBusiness: kyc,
  Logout: credentials,
  ManageMyAccounts: accounts,
  ModeOfTransfer: payment,
  ModelNotification: notifications,
  MyProfile: profile,
  MyProfileBusiness: profile,
  MyProfileD2D: profile,
  MyRecipientList: recipients,
  MyRecipientRequest: recipients,
  MyRecipients: recipients,
  MyRewards: engagement,
  MyTransaction: payment,
  NewAddAccount: accounts,
  NewOtp: payment,
  PersonalDetail: onboarding,
  PersonalDetailAddress: onboarding,
  PersonalDetailReview: onboarding,
  Popup: payment,
  QuickwireProduct: payment,
  RecipientAddress: recipients,
  RecipientBankDetails: recipients,
  RecipientInfoBusiness: recipients,
  RecipientInfoIndividual: recipients,
  ReferAFriend: engagement,
  ResetPasswordLink: credentials,
  Reverification: accounts,
  SelectAccountDetails: payment,
  SendMoneyForRegUser: sendmoney,
  SenderReceipt: accounts,
  SetMpin: credentials,
  SignupSSO: profile,
  SubDollarVerification: accounts,
  ThankYouPage: payment,
  TidalDocuments: kyc,
  TidalProduct: payment,
  TrackConnection: tracking,
  TrackTransfer: tracking,
  TransactionDetails: payment,
  TrustlyFailure: payment,
  UploadDocument: kyc,
  UploadDocumentLN: kyc,
  UserIdentification: kyc,
  ViewBreakup: sendmoney,
  YodleeThankYouPage: accounts,
};

/** A screen that a visitor does not see at once. */
export async function laterScreen<Name extends PageName>(
  name: Name,
): Promise<{ default: ComponentType<AppScreenProps<Name>> }> {
  await loadSharedScript();
  const load = features[name];
  const Screen = load && screenOf((await load()).screens, name);
  if (!Screen) throw new Error(`No feature has the page ${name}.`);
  return { default: Screen };
}

function screenOf<Name extends PageName>(
  screens: Screens,
  name: Name,
): ComponentType<AppScreenProps<Name>> | undefined {
  const Screen: Screens[Name] = screens[name];
  return Screen;
}
