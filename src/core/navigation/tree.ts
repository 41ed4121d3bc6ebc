/*
 * Describes as plain data how navigators nest: objects are navigators, strings are pages. The root
 * switch chooses between two drawers, one for each side, and the drawers hold stacks. Following
 * first routes gives the start page: `signOutStack` leads to `HomePage`, while `signedInStack`
 * leads through the tabs to `SendMoneyForRegUser`. Some pages occur in several places, such as
 * `ContactUs` on both sides, so a page name alone does not tell where in the tree it is.
 */
import type { PageName } from './pages';

/** A navigator and its routes in order: pages and further navigators. */
export interface NavigatorNode {
  /**
   * `switch` keeps only the current route, so the others mount afresh; `stack` keeps those below
   * it; `tabs` and `drawer` keep all; `history` keeps what the browser's Back returns to.
   */
  type: 'switch' | 'stack' | 'tabs' | 'drawer' | 'history';
  /**
   * The order of the keys is the order of the routes, so moving an entry to the front changes
   * where its navigator starts. Keys are plain strings that the compiler does not check, but the
   * groups in `firstPages` use the names of navigators here, and their first pages must agree:
   * `Recipient` starts on `MyRecipients` in both.
   */
  routes: Readonly<Record<string, NavigatorNode | PageName>>;
}

/**
 * Names each route after its page: `screens('Logout', 'FeedBack')` gives `{ Logout: 'Logout',
 * FeedBack: 'FeedBack' }`. The order of the arguments survives spreading, so `IndividualSignUp`
 * comes sixth in its stack, after the five pages spread before it. A name repeated within one
 * navigator would not add a second route, as both would share a key.
 */
const screens = (...names: PageName[]): NavigatorNode['routes'] =>
  Object.fromEntries(names.map((name) => [name, name]));

/** The phone apps' navigators. Each starts on its first route. */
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
