import type { PageName } from './pages';

/** A navigator and, by route name in their order, what it holds: pages and further navigators. */
export interface NavigatorNode {
  /**
   * `switch` keeps only the route that shows, so the others mount afresh; `stack` keeps what lies under
   * it; `tabs` and `drawer` keep every route; `history` keeps what the browser's Back returns to.
   */
  type: 'switch' | 'stack' | 'tabs' | 'drawer' | 'history';
  routes: Readonly<Record<string, NavigatorNode | PageName>>;
}

const screens = (...names: PageName[]): NavigatorNode['routes'] =>
  Object.fromEntries(names.map((name) => [name, name]));

/** The phone's navigators. The first route of each is the one it starts on. */
export const tree: NavigatorNode = {
  type: 'switch',
  routes: {
    SignedOutNavigator: {
      type: 'drawer',
      routes: {
        signOutStack: {
          type: 'stack',
          routes: {
            ...screens('HomePage', 'Registration', 'ContactUs', 'TrackConnection', 'TrackTransfer'),
            IndividualSignUp: {
              type: 'switch',
              routes: screens('PersonalDetail', 'PersonalDetailAddress', 'PersonalDetailReview'),
            },
            ...screens(
              'ForgetMpinPersonalDetail',
              'ForgetMpinUserId',
              'SetMpin',
              'SignupSSO',
              'FeedBack',
            ),
          },
        },
        LogoutStack: { type: 'stack', routes: screens('Logout', 'FeedBack') },
      },
    },
    SignedInNavigator: {
      type: 'drawer',
      routes: {
        signedInStack: {
          type: 'stack',
          routes: {
            homeNavigator: {
              type: 'switch',
              routes: {
                homeBottomNavigator: {
                  type: 'tabs',
                  routes: {
                    SendMoney: { type: 'switch', routes: screens('SendMoneyForRegUser') },
                    MyTransactions: { type: 'switch', routes: screens('MyTransaction') },
                    Manage: {
                      type: 'switch',
                      routes: screens(
                        'MyRecipientList',
                        'ManageMyAccounts',
                        'Reverification',
                        'YodleeThankYouPage',
                      ),
                    },
                    ...screens('UploadDocument'),
                  },
                },
              },
            },
            ...screens(
              'SendMoneyForRegUser',
              'UserIdentification',
              'SelectAccountDetails',
              'Confirmation',
              'ModeOfTransfer',
              'QuickwireProduct',
              'TrackConnection',
              'TrackTransfer',
              'MyRecipientRequest',
            ),
            Recipient: {
              type: 'stack',
              routes: screens(
                'MyRecipients',
                'RecipientBankDetails',
                'RecipientInfoIndividual',
                'RecipientInfoBusiness',
                'RecipientAddress',
                'AddRecipientDetails',
              ),
            },
            ...screens(
              'AddAccount',
              'ViewBreakup',
              'MyRewards',
              'ContactUs',
              'Confirm',
              'NewOtp',
              'Popup',
              'ReferAFriend',
              'SubDollarVerification',
              'MyProfile',
              'MyProfileBusiness',
              'MyProfileD2D',
              'D2dChangePassword',
              'ChangePassword',
              'ModelNotification',
              'AllNotificationsPage',
              'ResetPasswordLink',
              'NewAddAccount',
              'AccountDetails',
              'SenderReceipt',
              'TransactionDetails',
              'HighValueTransaction',
              'ThankYouPage',
              'TidalProduct',
              'LNFailureBusiness',
              'LNSuccessBusiness',
              'TrustlyFailure',
              'SetMpin',
              'ChangeMpin',
              'UploadDocumentLN',
            ),
          },
        },
      },
    },
  },
};
