import type { HeaderMode } from '#/core/AppContext';

const defaultTitle = 'Send Money';

const titles = new Map<string, string>(
  Object.entries({
    TrustlyFailure: 'Transaction Unsuccessful',
    IndividualSignUp: 'Sign Up',
    BusinessSignUp: 'Sign Up',
    HomePage: '',
    MyTransaction: 'My Transactions',
    ModeOfTransfer: 'Mode Of Transfer',
    UserIdentification: 'User Identification',
    MyRecipientList: 'Manage Recipients',
    MyRecipientRequest: 'Manage Recipients',
    ManageMyAccounts: 'Manage My Accounts',
    ContactUs: 'Contact Us',
    TrackConnection: 'Track Transaction',
    TrackTransfer: 'Track Transaction',
    ReferAFriend: 'Refer a Friend',
    MyRecipients: 'Add Recipient',
    MyProfile: 'My Profile',
    MyProfileD2D: 'My Profile',
    MyProfileBusiness: 'My Profile',
    MyRewards: 'My TVO Rewards',
    SubDollarVerification: 'Subdollar Verification',
    AllNotificationsPage: 'Notifications',
    UploadDocument: 'Upload Document',
    ChangePassword: 'Change Password',
    D2dChangePassword: 'Change Password',
    SendMoneyForRegUser: 'Send Money',
    SendMoneyForNewUser: 'Send Money',
    TransactionDetails: 'Transaction Details',
    SelectAccountDetails: 'Transaction Details',
    RecipientAddress: 'Add Recipient',
    RecipientInfoBusiness: 'Add Recipient',
    RecipientInfoIndividual: 'Add Recipient',
    RecipientBankDetails: 'Add Recipient',
    AddRecipientDetails: 'Recipient Details',
    NewAddAccount: 'Add Bank Account',
    AccountDetails: 'Add Bank Account',
    SenderReceipt: 'My bank account review',
    Logout: 'Logout',
    SetMpin: 'Set MPIN',
    ChangeMpin: 'Change MPIN',
    ForgetMpinPersonalDetail: 'Forgot MPIN',
    ForgetMpinUserId: 'Forgot MPIN',
    FeedBack: 'Feedback',
    Recipient: 'Add Recipients',
    Reverification: 'Reverification',
    Confirmation: 'Confirmation',
    QuickwireProduct: 'Floating Rate Transfer',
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
    TidalDocuments: 'Tidal Document',
    BillPayments: 'Bill Payments',
    PayBillConfirm: 'Confirmation',
  }),
);

/** Pages whose title depends on what they show. */
const titlesByMode = new Map<string, Partial<Record<NonNullable<HeaderMode>, string>>>([
  ['Registration', { LOGIN: 'Login', REGISTRATION: 'Sign Up' }],
  ['ThankYouPage', { SUCCESS: 'Money Sent', FAILURE: 'Transaction Unsuccessful' }],
]);

/** The title of a route's page header. */
export function getHeaderName(routeName: string, mode?: HeaderMode): string {
  const byMode = mode ? titlesByMode.get(routeName)?.[mode] : undefined;
  return byMode ?? titles.get(routeName) ?? defaultTitle;
}
