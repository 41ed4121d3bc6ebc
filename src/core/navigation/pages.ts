/** The two sides of the app, only one of which is mounted at a time. */
export type Side = 'SignedOutNavigator' | 'SignedInNavigator';

interface Page {
  side: 'signedOut' | 'signedIn' | 'both';
  /** The script with the page's screen: one in `src/app/scripts`, or `login`, the first page's. */
  script: string;
  /** The page's address in the browser; `:country` stands for the customer's country segment. */
  path: string;
  /** Other paths that lead to the page, without a country segment. */
  aliases?: readonly string[];
  /** What opening the page by its address requires, besides what its side does. */
  needs?: 'signIn' | 'signUpCode';
  /** A pane of the registration page: it keeps its address's query and opens afresh each time. */
  isPane?: true;
}

/** All pages of the app. For the navigators that hold them on phones, see `tree.ts`. */
export const pages = {
  HomePage: { side: 'signedOut', script: 'login', path: '/' },
  Registration: {
    side: 'signedOut',
    script: 'login',
    path: '/registration',
    aliases: ['/login'],
    isPane: true,
  },
  // In the browser, the panes of the registration page have addresses of their own. Phones have
  // only `Registration`.
  RegistrationIndividual: {
    side: 'signedOut',
    script: 'login',
    path: '/registration/sign-up',
    aliases: ['/sign-up', '/registrationIndv'],
    isPane: true,
  },
  RegistrationBusiness: {
    side: 'signedOut',
    script: 'login',
    path: '/registration/business',
    aliases: ['/registrationbiz'],
    isPane: true,
  },
  FirstPassword: {
    side: 'signedOut',
    script: 'login',
    path: '/registration/password',
    needs: 'signUpCode',
    isPane: true,
  },
  ForgotPassword: {
    side: 'signedOut',
    script: 'login',
    path: '/login/forgot-password',
    isPane: true,
  },
  UserIdLocked: {
    side: 'signedOut',
    script: 'login',
    path: '/login/user-id-locked',
    isPane: true,
  },
  ForgotUserId: { side: 'signedOut', script: 'login', path: '/login/forgot-userid', isPane: true },
  PersonalDetail: {
    side: 'signedOut',
    script: 'onboarding',
    path: '/personal-detail',
    needs: 'signUpCode',
  },
  PersonalDetailAddress: {
    side: 'signedOut',
    script: 'onboarding',
    path: '/personal-address',
    needs: 'signUpCode',
  },
  PersonalDetailReview: {
    side: 'signedOut',
    script: 'onboarding',
    path: '/personal-detail-review',
    needs: 'signUpCode',
  },
  ForgetMpinPersonalDetail: {
    side: 'signedOut',
    script: 'credentials',
    path: '/forget-mpin-personal-detail',
  },
  ForgetMpinUserId: { side: 'signedOut', script: 'credentials', path: '/forget-mpin-user-id' },
  FeedBack: { side: 'signedOut', script: 'engagement', path: '/feedback' },
  Logout: { side: 'signedOut', script: 'credentials', path: '/logout' },

  ContactUs: { side: 'both', script: 'engagement', path: '/contact-us' },
  SetMpin: { side: 'both', script: 'credentials', path: '/:country/set-Mpin', needs: 'signIn' },

  SendMoneyForRegUser: {
    side: 'signedIn',
    script: 'sendmoney',
    path: '/:country/send-money-promo',
    aliases: ['/SendMoney'],
  },
  MyTransaction: {
    side: 'signedIn',
    script: 'payment',
    path: '/:country/my-transactions',
    aliases: ['/my-transaction'],
  },
  MyRecipientList: { side: 'signedIn', script: 'recipients', path: '/:country/manage-recipients' },
  UploadDocument: { side: 'signedIn', script: 'kyc', path: '/:country/upload-document' },
  UploadDocumentLN: { side: 'signedIn', script: 'kyc', path: '/:country/upload-document-ln' },
  // Both profiles share an address; the account type decides which one opens.
  MyProfile: { side: 'signedIn', script: 'profile', path: '/:country/profile' },
  MyProfileBusiness: { side: 'signedIn', script: 'profile', path: '/:country/profile' },
  MyProfileD2D: { side: 'signedIn', script: 'profile', path: '/:country/my-profile-d2d' },
  D2dChangePassword: {
    side: 'signedIn',
    script: 'profile',
    path: '/:country/d2d-change-password',
  },
  ChangePassword: {
    side: 'signedIn',
    script: 'credentials',
    path: '/:country/change-password',
    aliases: ['/changePassword'],
  },
  ChangeMpin: { side: 'signedIn', script: 'credentials', path: '/:country/change-Mpin' },
  SelectAccountDetails: {
    side: 'signedIn',
    script: 'payment',
    path: '/:country/select_account_details',
  },
  Confirmation: { side: 'signedIn', script: 'payment', path: '/:country/confirmation' },
  ModeOfTransfer: { side: 'signedIn', script: 'payment', path: '/:country/mode-of-transfer' },
  QuickwireProduct: { side: 'signedIn', script: 'payment', path: '/:country/quickwire-product' },
  ThankYouPage: { side: 'signedIn', script: 'payment', path: '/:country/thankYouPage' },
  TrustlyFailure: { side: 'signedIn', script: 'payment', path: '/:country/failureTrustly' },
  MyRecipients: { side: 'signedIn', script: 'recipients', path: '/:country/add-recipients' },
  UserIdentification: { side: 'signedIn', script: 'kyc', path: '/:country/user-identification' },
  LNSuccessBusiness: { side: 'signedIn', script: 'kyc', path: '/:country/ln-success-business' },
  LNFailureBusiness: { side: 'signedIn', script: 'kyc', path: '/:country/ln-failure-business' },

  // Nothing in the pages above leads to those below: customers reach these only by address.
  ResetPasswordLink: { side: 'both', script: 'credentials', path: '/:country/resetPasswordLink' },
  SignupSSO: { side: 'signedOut', script: 'profile', path: '/signup-sso' },
  TrackTransfer: { side: 'both', script: 'tracking', path: '/track-Transfer' },
  TrackConnection: { side: 'both', script: 'tracking', path: '/track-connection' },
  ManageMyAccounts: { side: 'signedIn', script: 'accounts', path: '/manage-my-account' },
  NewAddAccount: { side: 'signedIn', script: 'accounts', path: '/:country/new_add_account' },
  AccountDetails: { side: 'signedIn', script: 'accounts', path: '/:country/account_details' },
  SenderReceipt: { side: 'signedIn', script: 'accounts', path: '/:country/sender_receipt' },
  Reverification: { side: 'signedIn', script: 'accounts', path: '/:country/reverification' },
  YodleeThankYouPage: {
    side: 'signedIn',
    script: 'accounts',
    path: '/:country/yodlee-thank-you-page',
  },
  SubDollarVerification: {
    side: 'signedIn',
    script: 'accounts',
    path: '/:country/subDollar-verification',
  },
  AddAccount: { side: 'signedIn', script: 'accounts', path: '/:country/add-account' },
  MyRecipientRequest: { side: 'signedIn', script: 'recipients', path: '/:country/my-recipients' },
  RecipientBankDetails: {
    side: 'signedIn',
    script: 'recipients',
    path: '/:country/recipientBank-details',
  },
  RecipientInfoIndividual: {
    side: 'signedIn',
    script: 'recipients',
    path: '/:country/recipientInfo-individual',
  },
  RecipientInfoBusiness: {
    side: 'signedIn',
    script: 'recipients',
    path: '/:country/recipientInfo-business',
  },
  RecipientAddress: {
    side: 'signedIn',
    script: 'recipients',
    path: '/:country/recipient-address',
  },
  AddRecipientDetails: {
    side: 'signedIn',
    script: 'recipients',
    path: '/:country/add-recipientDetails',
  },
  TransactionDetails: {
    side: 'signedIn',
    script: 'payment',
    path: '/:country/transaction-details',
  },
  ViewBreakup: { side: 'signedIn', script: 'sendmoney', path: '/:country/view-breakup' },
  HighValueTransaction: {
    side: 'signedIn',
    script: 'sendmoney',
    path: '/:country/highValueTransaction',
  },
  TidalProduct: { side: 'signedIn', script: 'payment', path: '/:country/tidalProduct' },
  TidalDocuments: { side: 'signedIn', script: 'kyc', path: '/:country/tidal-document' },
  Confirm: { side: 'signedIn', script: 'payment', path: '/:country/confirm' },
  NewOtp: { side: 'signedIn', script: 'payment', path: '/:country/otpPopUp' },
  Popup: { side: 'signedIn', script: 'payment', path: '/:country/popup' },
  ModelNotification: {
    side: 'signedIn',
    script: 'notifications',
    path: '/:country/ModelNotification',
  },
  AllNotificationsPage: {
    side: 'signedIn',
    script: 'notifications',
    path: '/:country/all-notifications',
  },
  MyRewards: { side: 'signedIn', script: 'engagement', path: '/:country/my-rewards' },
  ReferAFriend: { side: 'signedIn', script: 'engagement', path: '/:country/refer-friend' },
} as const satisfies Record<string, Page>;

export type PageName = keyof typeof pages;

export type Script = (typeof pages)[PageName]['script'];

/** Names for groups of pages, each of which stands for the group's first page. */
export const firstPages = {
  IndividualSignUp: 'PersonalDetail',
  SendMoney: 'SendMoneyForRegUser',
  MyTransactions: 'MyTransaction',
  Manage: 'MyRecipientList',
  Recipient: 'MyRecipients',
} as const satisfies Record<string, PageName>;

/** Names without a page that menus and screens still navigate to; nothing happens then. */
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

/** In the order of the table, which decides between pages that share a path. */
export const pageNames = Object.keys(pages) as PageName[];

export const pageOf = (name: PageName): Page => pages[name];

export const isPageName = (name: string): name is PageName => Object.hasOwn(pages, name);

export const isPane = (name: string) => isPageName(name) && pageOf(name).isPane === true;
