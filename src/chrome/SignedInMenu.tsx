/*
 * Shows the menu of a signed-in customer and carries out what its rows ask for. Most of what it
 * displays comes from the device's storage: readFacts copies the route, the MPIN values and the
 * Touch ID setting into the state, and render derives the rows and their marks from that. The
 * facts are read on mounting, whenever new props arrive, and after Touch ID has changed. Presses
 * either navigate, open a web page, show the account-opening question, switch Touch ID or sign
 * out.
 */
import { Component } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import accountPicture from '#/assets/images/OpenNRIAccount.png';
import accountPictureOrange from '#/assets/images/OpenNRIAccountOrange.png';
import { AppContext, type AppContextValue } from '#/core/AppContext';
import { readCustomer } from '#/core/customer';
import type { DrawerMenuProps, PageName } from '#/core/navigation/types';
import { openUrl } from '#/core/platform/openUrl';
import { hocComponentFetcherWithLoader, type ScreenWrapperProps } from '#/core/screen/hoc';
import { channel } from '#/core/serviceIds';
import { getPrefData, readAccountType, removePrefData } from '#/core/store/deviceStore';
import { StorageKey } from '#/core/store/storageKeys';
import { INSTANCE_ID_EUROPE } from '#/core/tables/appConstants';
import { webPages } from '#/core/tables/links';
import { askAs } from '#/core/transport/csrfToken';
import { encodeBase64 } from '#/core/transport/encodeBase64';
import { AccountOpeningQuestion } from './AccountOpeningQuestion';
import { checkTouchIdExist } from './chromeRequests';
import { MenuGroup } from './MenuGroup';
import { helpItems, isProfilePage, type MenuItem } from './menuItems';
import { MenuRow } from './MenuRow';
import { drawerProfileItems, type MenuFacts } from './signedInMenuItems';
import { signOut } from './signOut';
import { disableTouchId, enableTouchId, forgetTouchId, isTouchIdOn } from './touchId';

/**
 * Adds the key to the store's own types, so that reading and storing it is checked like the other
 * values.
 */
declare module '#/core/store/deviceStore' {
  interface StoredValues {
    /** An MPIN was set on this device. */
    'pref mpin check': boolean;
  }
}

declare module '#/core/navigation/types' {
  interface RouteParams {
    /** "1" shows the requests for money, anything else the recipients. */
    MyRecipientList: { showScreen?: string };
  }
}

type Props = DrawerMenuProps & ScreenWrapperProps;

interface State {
  facts: MenuFacts;
  /**
   * One field for both groups, so at most one of them is open.
   */
  expanded?: 'help' | 'profile';
  /** The question before leaving for the account-opening form is open. */
  nrinroAcc: boolean;
}

/** The drawer for signed-in customers. */
class Menu extends Component<Props, State> {
  static override contextType = AppContext;
  /**
   * Only a type. A plain field would be set to undefined when the component is created.
   */
  declare context: AppContextValue;

  /**
   * Until readFacts has finished there is no route, so the usual rows are shown and none is marked
   * as current.
   */
  override state: State = { facts: { isTouchIdOn: false }, nrinroAcc: false };

  override componentDidMount() {
    void this.readFacts();
    // Without a response, the device's own setting counts.
    this.checkTouchId().catch(() => {});
  }

  override componentDidUpdate(earlier: Props) {
    // The drawer passes new props when it opens and when another page shows.
    if (earlier !== this.props) void this.readFacts();
  }

  readFacts = async () => {
    const route = await getPrefData(StorageKey.ROUTER);
    const mpinStatus = await getPrefData(StorageKey.CHECK_MPIN);
    const isMpinSetHere = await getPrefData(StorageKey.PREF_MPIN_CHECK);
    const hasMpin = await getPrefData(StorageKey.MPIN_EXIST);
    const facts = { route, mpinStatus, isMpinSetHere, hasMpin, isTouchIdOn: await isTouchIdOn() };
    // Set together after the last value has been read, so the rows do not change one by one.
    this.setState({ facts });
  };

  /**
   * Compares the service's record with this device. It can only switch Touch ID off here, never
   * on, because the device needs a saved password for that.
   */
  async checkTouchId() {
    const { makeAPICall } = this.props;
    const { userId = '', instId = INSTANCE_ID_EUROPE } = await readCustomer();
    // Read before the request is sent, so it tells how the device stood when the check began.
    const wasOn = await isTouchIdOn();
    const request = checkTouchIdExist({ emailId: encodeBase64(userId) });
    const { touchId } = await askAs(makeAPICall, { userId, instanceId: instId }, request, {
      valueType: 'E',
      isSilent: true,
    });
    // Any answer but N changes nothing, and neither does N if the device was off already.
    if (touchId !== 'N' || !wasOn) return;
    // It was switched off on another device, so this one can't use it to log in any more either.
    await forgetTouchId();
    // The facts read on mounting may still say that Touch ID is on, and the row would go on
    // offering to disable it.
    await this.readFacts();
  }

  /**
   * An arrow function, because setTimeout calls it without the component.
   */
  clearContextData = () => this.context.setContext({ lastLoginTime: undefined });

  /**
   * With help open, toggling help closes it, while toggling profile closes help and opens profile.
   */
  toggle = (group: State['expanded']) =>
    this.setState(({ expanded }) => ({ expanded: expanded === group ? undefined : group }));

  /**
   * For pages that need no parameters. The recipients do, so onPressRecipients navigates by
   * itself.
   */
  open(page: PageName) {
    this.props.navigation.closeDrawer();
    this.props.navigation.navigate(page);
  }

  onPressSend = () => {
    void removePrefData(StorageKey.TRANSACTION_DETAILS);
    this.clearContextData();
    // Navigate even from the home page: for a repeated transfer, it may only show the fixed amount.
    this.open('SendMoneyForRegUser');
  };

  onPressTransactions = () => {
    void removePrefData(StorageKey.TRANSACTION_DETAILS);
    this.clearContextData();
    this.open('MyTransaction');
  };

  onPressRecipients = () => {
    this.props.navigation.closeDrawer();
    // Any value but "1" selects the recipients, so this does not open the requests for money.
    this.props.navigation.navigate('MyRecipientList', { showScreen: '0' });
  };

  /**
   * The question belongs to this component and has no route, so nrinroAcc also marks the row while
   * it is open.
   */
  onPressNriNroAcc = () => {
    this.props.navigation.closeDrawer();
    this.setState({ nrinroAcc: true });
    this.clearContextData();
  };

  closeQuestion = () => this.setState({ nrinroAcc: false });

  onPressLogout = () => {
    const { makeAPICall, navigation } = this.props;
    void removePrefData(StorageKey.TRANSACTION_DETAILS);
    // The drawer closes without waiting for the service. If the sign-out fails, the customer stays
    // on the same page and sees a toast.
    navigation.closeDrawer();
    void signOut({ makeAPICall, context: this.context, channel });
  };

  onClickChild = (item: MenuItem) => {
    // The row of the current page does nothing and leaves the drawer open. The context is cleared
    // three seconds later in either case.
    if (!item.isSelected) void this.follow(item);
    setTimeout(this.clearContextData, 3000);
  };

  async follow({ target }: MenuItem) {
    switch (target) {
      case 'ContactUs':
        return openUrl(webPages.contact);
      case 'Faq':
        return openUrl(webPages.faq);
      case 'MyProfile': {
        // Read at the time of the press, as the account type is not among the facts.
        const accountType = readAccountType(await getPrefData(StorageKey.ACCOUNT_TYPE));
        return this.open(accountType === 'BUSINESS' ? 'MyProfileBusiness' : 'MyProfile');
      }
      case 'EnableTouchId':
        return this.switchTouchId(enableTouchId);
      case 'DisableTouchId':
        return this.switchTouchId(disableTouchId);
      // The targets left over are page names, which the compiler checks through open. A new target
      // that is not a page needs a case of its own.
      default:
        return this.open(target);
    }
  }

  /**
   * Enabling and disabling take the same arguments, so one method serves both. The facts are read
   * only after the change has ended, so that the row shows the result, including a refusal.
   */
  async switchTouchId(change: typeof enableTouchId) {
    this.props.navigation.closeDrawer();
    await change({ makeAPICall: this.props.makeAPICall, context: this.context });
    await this.readFacts();
  }

  override render() {
    // MenuLabel colours a glyph but not a picture, so the account row below swaps in an orange
    // picture while its question is open.
    const { facts, expanded, nrinroAcc } = this.state;
    const { route } = facts;
    // A migrated customer must confirm the profile before anything else.
    const isConfirming = route === 'MyProfileD2D';
    return (
      <SafeAreaView edges={['top', 'right', 'bottom']} style={styles.menu}>
        <ScrollView contentContainerStyle={styles.rows}>
          {!isConfirming && (
            <>
              <MenuRow
                label="Send Money"
                glyph="pay-money"
                nativeID="header_send_money"
                isCurrent={route === 'SendMoneyForRegUser'}
                onPress={this.onPressSend}
              />
              <MenuRow
                label="My Transactions"
                glyph="online-pay"
                nativeID="header_my_transaction"
                isCurrent={route === 'MyTransaction'}
                onPress={this.onPressTransactions}
              />
              <MenuRow
                label="Recipients"
                glyph="user"
                nativeID="header_manage"
                isCurrent={route === 'MyRecipientList'}
                onPress={this.onPressRecipients}
              />
              <MenuRow
                label="Open NRI/NRO Account?"
                picture={nrinroAcc ? accountPictureOrange : accountPicture}
                nativeID="header_manage"
                isCurrent={nrinroAcc}
                onPress={this.onPressNriNroAcc}
              />
              <View style={styles.divider} />
            </>
          )}
          <MenuGroup
            label="Help"
            glyph="help1"
            nativeID="header_help"
            isCurrent={route === 'ContactUs'}
            isExpanded={expanded === 'help'}
            items={helpItems(route)}
            onToggle={() => this.toggle('help')}
            onClickChild={this.onClickChild}
          />
          {!isConfirming && (
            <MenuGroup
              label="Profile"
              glyph="user"
              nativeID="header_profile"
              isCurrent={isProfilePage(route) || route === 'SetMpin' || route === 'ChangeMpin'}
              isExpanded={expanded === 'profile'}
              items={drawerProfileItems(facts, this.context.iphoneX)}
              onToggle={() => this.toggle('profile')}
              onClickChild={this.onClickChild}
            />
          )}
          <MenuRow
            label="Logout"
            glyph="logout"
            nativeID="header_logout"
            onPress={this.onPressLogout}
          />
        </ScrollView>
        {nrinroAcc && (
          <AccountOpeningQuestion measure={this.props.measure} onClose={this.closeQuestion} />
        )}
      </SafeAreaView>
    );
  }
}

const styles = StyleSheet.create({
  menu: { flex: 1, backgroundColor: 'white' },
  rows: { paddingVertical: 8 },
  divider: { height: 1, marginVertical: 8, backgroundColor: '#e3e3e3' },
});

/**
 * The wrapper supplies makeAPICall and measure, so users of the drawer pass only the drawer's own
 * props.
 */
export const SignedInMenu = hocComponentFetcherWithLoader()(Menu);
