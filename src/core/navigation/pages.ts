/** The two sides of the app; the one that shows is all that is mounted. */
export type Side = 'SignedOutNavigator' | 'SignedInNavigator';

interface Page {
  side: 'signedOut' | 'signedIn' | 'both';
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
  HomePage: { side: 'signedOut', path: '/' },
  Registration: { side: 'signedOut', path: '/registration', aliases: ['/login'], isPane: true },
  // The panes of the registration page have addresses of their own; the phone has no such pages.
  RegistrationIndividual: {
    side: 'signedOut',
    path: '/registration/sign-up',
    aliases: ['/sign-up', '/registrationIndv'],
    isPane: true,
  },
  RegistrationBusiness: {
    side: 'signedOut',
    path: '/registration/business',
    aliases: ['/registrationbiz'],
    isPane: true,
  },
  ForgotPassword: { side: 'signedOut', path: '/login/forgot-password', isPane: true },
  UserIdLocked: { side: 'signedOut', path: '/login/user-id-locked', isPane: true },
  ForgotUserId: { side: 'signedOut', path: '/login/forgot-userid', isPane: true },
  PersonalDetail: { side: 'signedOut', path: '/personal-detail', needs: 'signUpCode' },
  PersonalDetailAddress: { side: 'signedOut', path: '/personal-address', needs: 'signUpCode' },
  PersonalDetailReview: {
    side: 'signedOut',
    path: '/personal-detail-review',
    needs: 'signUpCode',
  },
  ForgetMpinPersonalDetail: { side: 'signedOut', path: '/forget-mpin-personal-detail' },
  ForgetMpinUserId: { side: 'signedOut', path: '/forget-mpin-user-id' },
  SignupSSO: { side: 'signedOut', path: '/signup-sso' },
  FeedBack: { side: 'signedOut', path: '/feedback' },
  Logout: { side: 'signedOut', path: '/logout' },

  ContactUs: { side: 'both', path: '/contact-us' },
  TrackTransfer: { side: 'both', path: '/track-Transfer' },
  TrackConnection: { side: 'both', path: '/track-connection' },
  ResetPasswordLink: { side: 'both', path: '/:country/resetPasswordLink' },
  SetMpin: { side: 'both', path: '/:country/set-Mpin', needs: 'signIn' },

  SendMoneyForRegUser: {
    side: 'signedIn',
    path: '/:country/send-money-promo',
    aliases: ['/SendMoney'],
  },
  MyTransaction: {
    side: 'signedIn',
    path: '/:country/my-transactions',
    aliases: ['/my-transaction'],
  },
  MyRecipientList: { side: 'signedIn', path: '/:country/manage-recipients' },
  MyRecipientRequest: { side: 'signedIn', path: '/:country/my-recipients' },
  ManageMyAccounts: { side: 'signedIn', path: '/manage-my-account' },
  Reverification: { side: 'signedIn', path: '/:country/reverification' },
  YodleeThankYouPage: { side: 'signedIn', path: '/:country/yodlee-thank-you-page' },
  UploadDocument: { side: 'signedIn', path: '/:country/upload-document' },
  UploadDocumentLN: { side: 'signedIn', path: '/:country/upload-document-ln' },
  TidalDocuments: { side: 'signedIn', path: '/:country/tidal-document' },
  // One address serves both profiles; the account's type decides.
  MyProfile: { side: 'signedIn', path: '/:country/profile' },
  MyProfileBusiness: { side: 'signedIn', path: '/:country/profile' },
  MyProfileD2D: { side: 'signedIn', path: '/:country/my-profile-d2d' },
  D2dChangePassword: { side: 'signedIn', path: '/:country/d2d-change-password' },
  ChangePassword: {
    side: 'signedIn',
    path: '/:country/change-password',
    aliases: ['/changePassword'],
  },
  ChangeMpin: { side: 'signedIn', path: '/:country/change-Mpin' },
  AllNotificationsPage: { side: 'signedIn', path: '/:country/all-notifications' },
  ModelNotification: { side: 'signedIn', path: '/:country/ModelNotification' },
  MyRewards: { side: 'signedIn', path: '/:country/my-rewards' },
  ReferAFriend: { side: 'signedIn', path: '/:country/refer-friend' },
  SelectAccountDetails: { side: 'signedIn', path: '/:country/select_account_details' },
  TransactionDetails: { side: 'signedIn', path: '/:country/transaction-details' },
  Confirmation: { side: 'signedIn', path: '/:country/confirmation' },
  ModeOfTransfer: { side: 'signedIn', path: '/:country/mode-of-transfer' },
  QuickwireProduct: { side: 'signedIn', path: '/:country/quickwire-product' },
  ThankYouPage: { side: 'signedIn', path: '/:country/thankYouPage' },
  TrustlyFailure: { side: 'signedIn', path: '/:country/failureTrustly' },
  TidalProduct: { side: 'signedIn', path: '/:country/tidalProduct' },
  ViewBreakup: { side: 'signedIn', path: '/:country/view-breakup' },
  HighValueTransaction: { side: 'signedIn', path: '/:country/highValueTransaction' },
  Popup: { side: 'signedIn', path: '/:country/popup' },
  Confirm: { side: 'signedIn', path: '/:country/confirm' },
  NewOtp: { side: 'signedIn', path: '/:country/otpPopUp' },
  MyRecipients: { side: 'signedIn', path: '/:country/add-recipients' },
  RecipientBankDetails: { side: 'signedIn', path: '/:country/recipientBank-details' },
  RecipientInfoIndividual: { side: 'signedIn', path: '/:country/recipientInfo-individual' },
  RecipientInfoBusiness: { side: 'signedIn', path: '/:country/recipientInfo-business' },
  RecipientAddress: { side: 'signedIn', path: '/:country/recipient-address' },
  AddRecipientDetails: { side: 'signedIn', path: '/:country/add-recipientDetails' },
  NewAddAccount: { side: 'signedIn', path: '/:country/new_add_account' },
  AccountDetails: { side: 'signedIn', path: '/:country/account_details' },
  SenderReceipt: { side: 'signedIn', path: '/:country/sender_receipt' },
  AddAccount: { side: 'signedIn', path: '/:country/add-account' },
  SubDollarVerification: { side: 'signedIn', path: '/:country/subDollar-verification' },
  UserIdentification: { side: 'signedIn', path: '/:country/user-identification' },
  LNSuccessBusiness: { side: 'signedIn', path: '/:country/ln-success-business' },
  LNFailureBusiness: { side: 'signedIn', path: '/:country/ln-failure-business' },
} as const satisfies Record<string, Page>;

export type PageName = keyof typeof pages;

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
