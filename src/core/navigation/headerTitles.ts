/*
 * Finds the title of a route from its name and what the page is currently showing. One table
 * covers the pages, another the navigators and remaining names, and both are merged into a single
 * lookup; a small third table holds the titles that depend on a mode. `getHeaderName` asks the
 * table of modes first, then the merged one, and ends with the default, so every name gets a
 * string. The page table is typed by `PageName`, so a page added there without a title fails to
 * compile.
 */
import type { HeaderMode } from '#/core/AppContext';
import type { PageName } from './pages';

/**
 * Both the title of many pages and the answer for unknown names. `SendMoneyForRegUser` and
 * `SendMoneyForNewUser` spell out the same text themselves, so they don't follow a change made
 * here.
 */
const defaultTitle = 'Send Money';

/** The titles of all pages. Browsers don't show them, so they are not in the shared `pages.ts`. */
const titles: Record<PageName, string> = {
  HomePage: '',
  Registration: defaultTitle,
  RegistrationIndividual: defaultTitle,
  RegistrationBusiness: defaultTitle,
  FirstPassword: defaultTitle,
  ForgotPassword: defaultTitle,
  UserIdLocked: defaultTitle,
  ForgotUserId: defaultTitle,
  PersonalDetail: defaultTitle,
  PersonalDetailAddress: defaultTitle,
  PersonalDetailReview: defaultTitle,
  ForgetMpinPersonalDetail: 'Forgot MPIN',
  ForgetMpinUserId: 'Forgot MPIN',
  FeedBack: 'Feedback',
  Logout: 'Logout',
  ContactUs: 'Contact Us',
  SetMpin: 'Set MPIN',
  SendMoneyForRegUser: 'Send Money',
  MyTransaction: 'My Transactions',
  MyRecipientList: 'Manage Recipients',
  UploadDocument: 'Upload Document',
  UploadDocumentLN: defaultTitle,
  MyProfile: 'My Profile',
  MyProfileBusiness: 'My Profile',
  MyProfileD2D: 'My Profile',
  D2dChangePassword: 'Change Password',
  ChangePassword: 'Change Password',
  ChangeMpin: 'Change MPIN',
  SelectAccountDetails: 'Transaction Details',
  Confirmation: 'Confirmation',
  ModeOfTransfer: 'Mode Of Transfer',
  QuickwireProduct: 'Floating Rate Transfer',
  ThankYouPage: defaultTitle,
  TrustlyFailure: 'Transaction Unsuccessful',
  MyRecipients: 'Add Recipient',
  UserIdentification: 'User Identification',
  LNSuccessBusiness: defaultTitle,
  LNFailureBusiness: defaultTitle,
  ResetPasswordLink: defaultTitle,
  SignupSSO: defaultTitle,
  TrackTransfer: 'Track Transaction',
  TrackConnection: 'Track Transaction',
  ManageMyAccounts: 'Manage My Accounts',
  NewAddAccount: 'Add Bank Account',
  AccountDetails: 'Add Bank Account',
  SenderReceipt: 'My bank account review',
  Reverification: 'Reverification',
  YodleeThankYouPage: defaultTitle,
  SubDollarVerification: 'Subdollar Verification',
  AddAccount: defaultTitle,
  MyRecipientRequest: 'Manage Recipients',
  RecipientBankDetails: 'Add Recipient',
  RecipientInfoIndividual: 'Add Recipient',
  RecipientInfoBusiness: 'Add Recipient',
  RecipientAddress: 'Add Recipient',
  AddRecipientDetails: 'Recipient Details',
  TransactionDetails: 'Transaction Details',
  ViewBreakup: defaultTitle,
  HighValueTransaction: defaultTitle,
  TidalProduct: defaultTitle,
  TidalDocuments: 'Tidal Document',
  Confirm: defaultTitle,
  NewOtp: defaultTitle,
  Popup: defaultTitle,
  ModelNotification: defaultTitle,
  AllNotificationsPage: 'Notifications',
  MyRewards: 'My TVO Rewards',
  ReferAFriend: 'Refer a Friend',
};

/** Titles of navigators, and of names without a page. */
const otherTitles = {
  IndividualSignUp: 'Sign Up',
  BusinessSignUp: 'Sign Up',
  SendMoneyForNewUser: 'Send Money',
  Recipient: 'Add Recipients',
  PayBills: 'Pay Bills',
  ManageBiller: 'Manage Billers',
  Insurance: 'Insurance',
  LandlineServiceProvider: 'Manage Biller',
  AddLandline: 'Manage Biller',
  PolicyDetails: 'Quorlan Orlo Life Insurance',
  AddInsurance: 'Quorlan Orlo Life Insurance',
  BillingStatus: 'Pay Bill',
  GasAgency: 'Gas',
  ElectricityBill: 'Electricity',
  AddElectricity: 'Electricity Provider',
  AddGasAgency: 'Gas Provider',
  PrepaidMobile: 'Prepaid Mobile',
  AddPrepaidMobile: 'Prepaid Mobile Provider',
  PostpaidMobile: 'PostPaid Mobile',
  AddPostpaidMobile: 'PostPaid Mobile Provider',
  TidalProductMain: 'Complete your transaction',
  BillPayments: 'Bill Payments',
  PayBillConfirm: 'Confirmation',
};

/**
 * A `Map` finds only its own entries, so a name such as `constructor` is a miss rather than an
 * inherited function. `otherTitles` is spread last and would win if a name were in both tables.
 */
const allTitles = new Map(Object.entries({ ...titles, ...otherTitles }));

/** Titles that depend on what the page is showing. */
const titlesByMode = new Map<string, Partial<Record<NonNullable<HeaderMode>, string>>>([
  ['Registration', { LOGIN: 'Login', REGISTRATION: 'Sign Up' }],
  ['ThankYouPage', { SUCCESS: 'Money Sent', FAILURE: 'Transaction Unsuccessful' }],
]);

/**
 * Accepts any string, as navigators have titles too. The result can be empty, as for `HomePage`,
 * so a caller that needs visible text must bring its own fallback.
 */
export function getHeaderName(routeName: string, mode?: HeaderMode): string {
  // Undefined without a mode, for a page that has no titles by mode, and for a mode that the page
  // doesn't list. `Registration` gives `Login` for `LOGIN`, but nothing for `SUCCESS`.
  const byMode = mode ? titlesByMode.get(routeName)?.[mode] : undefined;
  // With `||` instead of `??`, the deliberately empty title of `HomePage` would turn into `Send
  // Money`.
  return byMode ?? allTitles.get(routeName) ?? defaultTitle;
}
