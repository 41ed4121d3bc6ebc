/** The two sides of the app; the one that shows is all that is mounted. */
export type Side = 'SignedOutNavigator' | 'SignedInNavigator';

interface Page {
  side: 'signedOut' | 'signedIn' | 'both';
  /** Whose list in `src/app` has its screen: all of a feature's screens come in one script. */
  feature: string;
  /** The page's address in the browser; `:country` stands for the customer's country segment. */
  path: string;
  /** Other paths that lead to the page, without a country segment. */
  aliases?: readonly string[];
  /** What opening the page by its address takes, beside what its side says. */
  needs?: 'signIn' | 'signUpCode';
  /** A pane of the registration page: it keeps the address's query and opens anew each time. */
  isPane?: true;
}

/** Every page of the app. The phone's navigators that hold them stand in `tree.ts`. */
export const pages = {
  HomePage: { side: 'signedOut', feature: 'login', path: '/' },
  Registration: {
    side: 'signedOut',
    feature: 'login',
    path: '/registration',
    aliases: ['/login'],
    isPane: true,
  },
  // The panes of the registration page have addresses of their own; the phone has no such pages. Controls
  // open the first of them alone: the page itself changes to the others, and keeps its address.
  RegistrationIndividual: {
    side: 'signedOut',
    feature: 'login',
    path: '/registration/sign-up',
    aliases: ['/sign-up', '/registrationIndv'],
    isPane: true,
  },
  RegistrationBusiness: {
    side: 'signedOut',
    feature: 'login',
    path: '/registration/business',
    aliases: ['/registrationbiz'],
    isPane: true,
  },
  ForgotPassword: {
    side: 'signedOut',
    feature: 'login',
    path: '/login/forgot-password',
    isPane: true,
  },
  UserIdLocked: {
    side: 'signedOut',
    feature: 'login',
    path: '/login/user-id-locked',
    isPane: true,
  },
  ForgotUserId: { side: 'signedOut', feature: 'login', path: '/login/forgot-userid', isPane: true },
  PersonalDetail: {
    side: 'signedOut',
    feature: 'onboarding',
    path: '/personal-detail',
    needs: 'signUpCode',
  },
  PersonalDetailAddress: {
    side: 'signedOut',
    feature: 'onboarding',
    path: '/personal-address',
    needs: 'signUpCode',
  },
  PersonalDetailReview: {
    side: 'signedOut',
    feature: 'onboarding',
    path: '/personal-detail-review',
    needs: 'signUpCode',
  },
  ForgetMpinPersonalDetail: {
    side: 'signedOut',
    feature: 'credentials',
    path: '/forget-mpin-personal-detail',
  },
  ForgetMpinUserId: { side: 'signedOut', feature: 'credentials', path: '/forget-mpin-user-id' },
  FeedBack: { side: 'signedOut', feature: 'engagement', path: '/feedback' },
  Logout: { side: 'signedOut', feature: 'credentials', path: '/logout' },

  ContactUs: { side: 'both', feature: 'engagement', path: '/contact-us' },
  SetMpin: { side: 'both', feature: 'credentials', path: '/:country/set-Mpin', needs: 'signIn' },

  SendMoneyForRegUser: {
    side: 'signedIn',
    feature: 'sendmoney',
    path: '/:country/send-money-promo',
    aliases: ['/SendMoney'],
  },
  MyTransaction: {
    side: 'signedIn',
    feature: 'payment',
    path: '/:country/my-transactions',
    aliases: ['/my-transaction'],
  },
  MyRecipientList: { side: 'signedIn', feature: 'recipients', path: '/:country/manage-recipients' },
  UploadDocument: { side: 'signedIn', feature: 'kyc', path: '/:country/upload-document' },
  UploadDocumentLN: { side: 'signedIn', feature: 'kyc', path: '/:country/upload-document-ln' },
  // One address serves both profiles; the account's type decides.
  MyProfile: { side: 'signedIn', feature: 'profile', path: '/:country/profile' },
  MyProfileBusiness: { side: 'signedIn', feature: 'profile', path: '/:country/profile' },
  MyProfileD2D: { side: 'signedIn', feature: 'profile', path: '/:country/my-profile-d2d' },
  D2dChangePassword: {
    side: 'signedIn',
    feature: 'profile',
    path: '/:country/d2d-change-password',
  },
  ChangePassword: {
    side: 'signedIn',
    feature: 'credentials',
    path: '/:country/change-password',
    aliases: ['/changePassword'],
  },
  ChangeMpin: { side: 'signedIn', feature: 'credentials', path: '/:country/change-Mpin' },
  SelectAccountDetails: {
    side: 'signedIn',
    feature: 'payment',
    path: '/:country/select_account_details',
  },
  Confirmation: { side: 'signedIn', feature: 'payment', path: '/:country/confirmation' },
  ModeOfTransfer: { side: 'signedIn', feature: 'payment', path: '/:country/mode-of-transfer' },
  QuickwireProduct: { side: 'signedIn', feature: 'payment', path: '/:country/quickwire-product' },
  ThankYouPage: { side: 'signedIn', feature: 'payment', path: '/:country/thankYouPage' },
  TrustlyFailure: { side: 'signedIn', feature: 'payment', path: '/:country/failureTrustly' },
  MyRecipients: { side: 'signedIn', feature: 'recipients', path: '/:country/add-recipients' },
  UserIdentification: { side: 'signedIn', feature: 'kyc', path: '/:country/user-identification' },
  LNSuccessBusiness: { side: 'signedIn', feature: 'kyc', path: '/:country/ln-success-business' },
  LNFailureBusiness: { side: 'signedIn', feature: 'kyc', path: '/:country/ln-failure-business' },

  // No control leads from the pages above to those below: customers come to these by address alone.
  ResetPasswordLink: { side: 'both', feature: 'credentials', path: '/:country/resetPasswordLink' },
  SignupSSO: { side: 'signedOut', feature: 'profile', path: '/signup-sso' },
  TrackTransfer: { side: 'both', feature: 'tracking', path: '/track-Transfer' },
  TrackConnection: { side: 'both', feature: 'tracking', path: '/track-connection' },
  ManageMyAccounts: { side: 'signedIn', feature: 'accounts', path: '/manage-my-account' },
  NewAddAccount: { side: 'signedIn', feature: 'accounts', path: '/:country/new_add_account' },
  AccountDetails: { side: 'signedIn', feature: 'accounts', path: '/:country/account_details' },
  SenderReceipt: { side: 'signedIn', feature: 'accounts', path: '/:country/sender_receipt' },
  Reverification: { side: 'signedIn', feature: 'accounts', path: '/:country/reverification' },
  YodleeThankYouPage: {
    side: 'signedIn',
    feature: 'accounts',
    path: '/:country/yodlee-thank-you-page',
  },
  SubDollarVerification: {
    side: 'signedIn',
    feature: 'accounts',
    path: '/:country/subDollar-verification',
  },
  AddAccount: { side: 'signedIn', feature: 'accounts', path: '/:country/add-account' },
  MyRecipientRequest: { side: 'signedIn', feature: 'recipients', path: '/:country/my-recipients' },
  RecipientBankDetails: {
    side: 'signedIn',
    feature: 'recipients',
    path: '/:country/recipientBank-details',
  },
  RecipientInfoIndividual: {
    side: 'signedIn',
    feature: 'recipients',
    path: '/:country/recipientInfo-individual',
  },
  RecipientInfoBusiness: {
    side: 'signedIn',
    feature: 'recipients',
    path: '/:country/recipientInfo-business',
  },
  RecipientAddress: {
    side: 'signedIn',
    feature: 'recipients',
    path: '/:country/recipient-address',
  },
  AddRecipientDetails: {
    side: 'signedIn',
    feature: 'recipients',
    path: '/:country/add-recipientDetails',
  },
  TransactionDetails: {
    side: 'signedIn',
    feature: 'payment',
    path: '/:country/transaction-details',
  },
  ViewBreakup: { side: 'signedIn', feature: 'sendmoney', path: '/:country/view-breakup' },
  HighValueTransaction: {
    side: 'signedIn',
    feature: 'sendmoney',
    path: '/:country/highValueTransaction',
  },
  TidalProduct: { side: 'signedIn', feature: 'payment', path: '/:country/tidalProduct' },
  TidalDocuments: { side: 'signedIn', feature: 'kyc', path: '/:country/tidal-document' },
  Confirm: { side: 'signedIn', feature: 'payment', path: '/:country/confirm' },
  NewOtp: { side: 'signedIn', feature: 'payment', path: '/:country/otpPopUp' },
  Popup: { side: 'signedIn', feature: 'payment', path: '/:country/popup' },
  ModelNotification: {
    side: 'signedIn',
    feature: 'notifications',
    path: '/:country/ModelNotification',
  },
  AllNotificationsPage: {
    side: 'signedIn',
    feature: 'notifications',
    path: '/:country/all-notifications',
  },
  MyRewards: { side: 'signedIn', feature: 'engagement', path: '/:country/my-rewards' },
  ReferAFriend: { side: 'signedIn', feature: 'engagement', path: '/:country/refer-friend' },
} as const satisfies Record<string, Page>;

export type PageName = keyof typeof pages;

export type Feature = (typeof pages)[PageName]['feature'];

/** Groups of pages that are asked for by one name, which stands for their first page. */
export const firstPages = {
  IndividualSignUp: 'PersonalDetail',
  SendMoney: 'SendMoneyForRegUser',
  MyTransactions: 'MyTransaction',
  Manage: 'MyRecipientList',
  Recipient: 'MyRecipients',
} as const satisfies Record<string, PageName>;

/** Names that menus and screens ask for although no page bears them; asking changes nothing. */
type NameWithoutPage =
  | 'BillPayments'
  | 'Chat'
  | 'Faq'
  | 'HowItWorks'
  | 'ManageBiller'
  | 'PayBills'
  | 'SendMoneyForNewUser'
  | 'SetPasscode'
  | 'Thankyou'
  | 'TrackMyTransaction';

/** Every name that a screen may navigate to. */
export type RouteName = PageName | keyof typeof firstPages | NameWithoutPage;

/** The names of all pages, in the order of the table. */
export const pageNames = Object.keys(pages) as PageName[];

export const pageOf = (name: PageName): Page => pages[name];

export const isPageName = (name: string): name is PageName => Object.hasOwn(pages, name);

export const isPane = (name: string) => isPageName(name) && pageOf(name).isPane === true;
