/*
 * Draws the web header for signed-in customers and carries out what its links do. A function
 * component supplies the page name and the measuring function through hooks, which the class below
 * cannot call. On mount the class reads the account type, session and news from the device store;
 * after a layout it keeps its measured size, from which `layoutOf` picks the arrangement of links,
 * icons and compact menu. Handlers that leave a transfer remove its stored details, and in several
 * cases reset the shared context, before they navigate.
 */
import { Component } from 'react';
import { Dimensions, type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import accountPicture from '#/assets/images/OpenNRIAccount.png';
import accountPictureOrange from '#/assets/images/OpenNRIAccountOrange.png';
import { AppContext, type AccountType, type AppContextValue } from '#/core/AppContext';
import { getWidth, type Measure } from '#/core/measure';
import { isPageName, type PageName } from '#/core/navigation/pages';
import { pushCustomEvent } from '#/core/platform/dataLayer';
import { openUrl } from '#/core/platform/openUrl';
import { useMeasure } from '#/core/screen/useMeasure';
import {
  getPrefData,
  isSet,
  readAccountType,
  removePrefData,
  storePrefData,
} from '#/core/store/deviceStore';
import { channel } from '#/core/serviceIds';
import { StorageKey } from '#/core/store/storageKeys';
import { externalLinks, webPages } from '#/core/tables/links';
import { newTransfer } from '#/core/transfer/newTransfer';
import { AnalyticsTouchable } from '#/ui/AnalyticsTouchable';
import { AppText } from '#/ui/AppText';
import type { GlyphName } from '#/ui/Icon';
import { palette } from '#/ui/styles/palette';
import { AccountOpeningQuestion } from './AccountOpeningQuestion';
import { CompactGroup, CompactMenu, CompactRow } from './CompactMenu';
import type { HeaderProps } from './Header';
import { HeaderIcons } from './HeaderIcons';
import { HeaderLink } from './HeaderLink';
import { layoutOf, wideLogo } from './headerRules';
import { Logo } from './Logo';
import { helpItems, isProfilePage, profileItems, type MenuItem } from './menuItems';
import { NewsBar } from './NewsBar';
import { signOut } from './signOut';
import { usePageName } from './usePageName';

declare module '#/core/AppContext' {
  interface AppContextValue {
    /** A customer has signed out since the app started. */
    customerLoginType?: boolean;
  }
}

declare module '#/core/store/deviceStore' {
  interface StoredValues {
    /** News for signed-in customers. */
    login_ticker_text: string;
  }
}

interface State {
  width: number;
  /**
   * 0 until the first layout. It includes the news bar, as it is measured on the outermost view.
   */
  height: number;
  accountType: AccountType;
  /** The device store holds a session. */
  isSignedIn: boolean;
  tickerText?: string;
  /** The question before leaving for the account-opening form is open. */
  nrinroAcc: boolean;
  expanded?: 'help' | 'profile';
}

type Props = HeaderProps & { page: string; measure: Measure };

/** The header of every page for signed-in customers. */
export const Header = (props: HeaderProps) => (
  <HeaderBar page={usePageName()} measure={useMeasure()} {...props} />
);

class HeaderBar extends Component<Props, State> {
  /**
   * Makes React fill `this.context` from `AppContext`; the `declare` below only gives it a type
   * and creates no field.
   */
  static override contextType = AppContext;
  declare context: AppContextValue;

  override state: State = {
    width: getWidth(),
    height: 0,
    accountType: 'INDIVIDUAL',
    isSignedIn: false,
    nrinroAcc: false,
  };

  /**
   * Starts the reads without waiting, so the first render uses the defaults: an individual
   * account, not signed in, no news.
   */
  override componentDidMount() {
    void this.getData();
  }

  /**
   * Reads the store one value after another and sets the state once, so the header changes in a
   * single step. A news text whose closing flag is set is dropped here.
   */
  async getData() {
    const accountType = readAccountType(await getPrefData(StorageKey.ACCOUNT_TYPE));
    const isSignedIn = await hasSession();
    const text = await getPrefData(StorageKey.LOGIN_TICKER_TEXT);
    const isClosed = await getPrefData(StorageKey.CLOSE_TICKER_LOGIN_FLAG);
    this.setState({ accountType, isSignedIn, tickerText: isSet(isClosed) ? undefined : text });
  }

  onLayout = ({ nativeEvent }: LayoutChangeEvent) => {
    const { width, height } = nativeEvent.layout;
    this.setState({ width, height });
  };

  /**
   * Puts the values of `newTransfer` into the shared context and blanks the last login time. The
   * stored transaction details are separate; `forgetTransaction` removes those.
   */
  clearContextData = () => this.context.setContext({ ...newTransfer, lastLoginTime: undefined });

  /** Keeps data from an earlier transfer off the next page. */
  forgetTransaction = () => removePrefData(StorageKey.TRANSACTION_DETAILS);

  /** Opens a page unless it is already showing. */
  open(page: PageName) {
    if (this.props.page !== page) this.props.navigation.navigate(page);
  }

  onPressSend = async () => {
    // Waits for the removal before navigating, so that the next page does not find the old
    // details.
    await this.forgetTransaction();
    this.clearContextData();
    // Navigate even from the home page: for a repeated transfer, it may only show the fixed amount.
    this.props.navigation.navigate('SendMoneyForRegUser');
  };

  onPressTransactions = async () => {
    await this.forgetTransaction();
    this.clearContextData();
    this.props.navigation.navigate('MyTransaction');
  };

  onPressRecipents = async () => {
    await this.forgetTransaction();
    this.setState({ nrinroAcc: false });
    this.props.navigation.navigate('MyRecipientList', { showScreen: '0' });
  };

  /**
   * Closing the question matters even on the upload page itself: `open` then does nothing, but the
   * link is marked as current again.
   */
  onPressUploadDoc = async () => {
    await this.forgetTransaction();
    this.setState({ nrinroAcc: false });
    this.open('UploadDocument');
  };

  onPressMyProfile = async () => {
    this.clearContextData();
    await this.forgetTransaction();
    this.setState({ nrinroAcc: false });
    const { page, navigation } = this.props;
    if (page === 'MyProfile') return;
    // The state says 'INDIVIDUAL' until `getData` has finished, so `MyProfileBusiness` is chosen
    // only once a business account has been read.
    const isBusiness = this.state.accountType === 'BUSINESS';
    navigation.navigate(isBusiness ? 'MyProfileBusiness' : 'MyProfile');
  };

  /**
   * Handles the rows of both compact groups, and those of the wide header through
   * `onPressProfileItem`. The profile is taken out first because its page depends on the account
   * type, which `follow` does not look at.
   */
  onClickChild = (item: MenuItem) => {
    if (item.target === 'MyProfile') void this.onPressMyProfile();
    else if (!item.isSelected) this.follow(item);
  };

  /** In narrow headers only "My Profile" abandons a started transfer; in wide ones all rows do. */
  onPressProfileItem = async (item: MenuItem) => {
    await this.forgetTransaction();
    this.clearContextData();
    this.onClickChild(item);
  };

  /**
   * The two help targets are tested first and open on the website. Any other page name opens in
   * the app, and an unknown target does nothing.
   */
  follow({ target }: MenuItem) {
    if (target === 'ContactUs') openUrl(webPages.contactForm);
    else if (target === 'Faq') openUrl(webPages.faq);
    else if (isPageName(target)) {
      if (target === 'UploadDocument') {
        const transfer = { lnStatus: 'defaultTransfer', loginType: 'direct' } as const;
        storePrefData(StorageKey.TRANSFER_TYPE, transfer);
      }
      this.open(target);
    }
  }

  onPressNriNroAcc = () => this.setState({ nrinroAcc: true });

  closeNriNroAcc = () => this.setState({ nrinroAcc: false });

  onPressLogout = async () => {
    await this.forgetTransaction();
    pushCustomEvent('profile', 'logout_clicked');
    await signOut({ makeAPICall: this.props.makeAPICall, context: this.context, channel });
  };

  /**
   * A caller's action comes first. Otherwise the session is read afresh, as it may have changed
   * since `getData` ran: with a session and no sign-out the logo leads to the send page, else to
   * `HomePage`.
   */
  onPressLogo = async () => {
    const { onPressLogo, navigation } = this.props;
    if (onPressLogo) onPressLogo();
    else if ((await hasSession()) && !this.context.customerLoginType) {
      navigation.navigate('SendMoneyForRegUser');
    } else navigation.navigate('HomePage', { allowLandingPage: true });
  };

  /**
   * Hides the news at once, and stores the flag by which `getData` leaves it out when a header
   * mounts later.
   */
  closeTicker = () => {
    this.setState({ tickerText: undefined });
    storePrefData(StorageKey.CLOSE_TICKER_LOGIN_FLAG, true);
  };

  /**
   * Uses the updater form, as the new value depends on the old. With 'help' open, 'help' gives
   * undefined and 'profile' gives 'profile', so at most one group is expanded.
   */
  toggle = (group: 'help' | 'profile') =>
    this.setState(({ expanded }) => ({ expanded: expanded === group ? undefined : group }));

  override render() {
    const { hideIcons = false, lastLoginTime, measure } = this.props;
    const { width, tickerText, nrinroAcc } = this.state;
    // The page links sit in the middle except in the 'mobile' layout, where the compact menu takes
    // them over.
    const layout = layoutOf(width);
    return (
      <View style={styles.header} onLayout={this.onLayout}>
        {tickerText && (
          <NewsBar text={tickerText} color={palette.news} onClose={this.closeTicker} />
        )}
        <View
          style={[
            styles.row,
            styles[layout],
            lastLoginTime && layout !== 'desktop' && styles.aboveLastLogin,
          ]}
        >
          {this.renderIconsLeft()}
          {!hideIcons && layout !== 'mobile' && this.renderIconsCenter()}
          {!hideIcons && this.renderIconsRight()}
          {lastLoginTime && (
            <AppText style={styles.lastLogin}>{`Last Login: ${lastLoginTime}`}</AppText>
          )}
        </View>
        {nrinroAcc && <AccountOpeningQuestion measure={measure} onClose={this.closeNriNroAcc} />}
      </View>
    );
  }

  renderIconsLeft() {
    const layout = layoutOf(this.state.width);
    // Read on each render rather than subscribed to; the render that follows `onLayout` picks up a
    // new window size.
    const window = Dimensions.get('window');
    // These are bounds into which `Logo` fits the picture. In a mobile layout with a window 400
    // wide, the box is 160 by 40; the ratio 1050 / 285 allows about 40 × 3.68 = 147, so the logo
    // becomes 147 wide.
    const size = {
      mobile: { width: window.width * 0.4, height: 40 },
      tablet: { width: window.width * 0.22, height: 30 },
      desktop: wideLogo(window),
    }[layout];
    const isHome = this.state.isSignedIn && !this.context.customerLoginType;
    // Either a press handler or an external link in a new tab. Until `getData` finishes,
    // `isSignedIn` is false, so the link is used unless the caller gave `onPressLogo`.
    const target =
      isHome || this.props.onPressLogo
        ? { nativeID: 'quorlan_logo', onPress: this.onPressLogo }
        : { href: externalLinks.DAZAROVEZAZ_EUROPE, target: '_blank' as const };
    return (
      <AnalyticsTouchable {...target} accessibilityLabel="Tarvelo home">
        <Logo {...size} />
      </AnalyticsTouchable>
    );
  }

  renderIconsCenter() {
    const { nrinroAcc, width } = this.state;
    // Tested in ascending order on the header's width: 800 gives 'narrow', 1000 'small' and 1200
    // 'large'.
    const size = width < 860 ? 'narrow' : width < 1200 ? 'small' : 'large';
    // While the account question is open, its own link is marked and no page link is.
    const link = (page: PageName, label: string, nativeID: string, onPress: () => void) => (
      <HeaderLink
        label={label}
        nativeID={nativeID}
        isCurrent={!nrinroAcc && this.props.page === page}
        size={size}
        onPress={onPress}
      />
    );
    return (
      <View role="navigation" aria-label="Main" style={styles.centre}>
        {link('SendMoneyForRegUser', 'Send Money', 'header_send_money', this.onPressSend)}
        {link(
          'MyTransaction',
          'My Transactions',
          'header_my_transactions',
          this.onPressTransactions,
        )}
        {link('MyRecipientList', 'Recipients', 'header_recipients', this.onPressRecipents)}
        {link('UploadDocument', 'Upload Documents', 'upload_documents', this.onPressUploadDoc)}
        <HeaderLink
          label="Open NRI/NRO Account?"
          nativeID="nri_nro_account"
          isCurrent={nrinroAcc}
          size={size}
          onPress={this.onPressNriNroAcc}
        />
      </View>
    );
  }

  renderIconsRight() {
    if (layoutOf(this.state.width) !== 'desktop') return this.optionsFieldMenu();
    return (
      <HeaderIcons
        page={this.props.page}
        onPressItem={this.onPressProfileItem}
        onPressLogout={this.onPressLogout}
      />
    );
  }

  /**
   * The page rows appear only in the mobile layout, since the tablet layout still shows those
   * links in the middle. In the mobile layout the menu also gets the header's height as its `top`.
   */
  optionsFieldMenu() {
    const { width, height, accountType, expanded, nrinroAcc } = this.state;
    const isMobile = layoutOf(width) === 'mobile';
    const row = (page: PageName, label: string, glyph: GlyphName, onPress: () => void) => (
      <CompactRow
        label={label}
        glyph={glyph}
        isCurrent={this.props.page === page}
        onPress={onPress}
      />
    );
    return (
      <CompactMenu top={isMobile ? height : undefined}>
        {isMobile && (
          <>
            {row('SendMoneyForRegUser', 'Send Money', 'pay-money', this.onPressSend)}
            {row('MyTransaction', 'My Transactions', 'online-pay', this.onPressTransactions)}
            {row('MyRecipientList', 'Recipients', 'online-pay', this.onPressRecipents)}
            <CompactRow
              label="Open NRI/NRO Account?"
              picture={nrinroAcc ? accountPictureOrange : accountPicture}
              isCurrent={nrinroAcc}
              onPress={this.onPressNriNroAcc}
            />
          </>
        )}
        <CompactGroup
          label="Help"
          glyph="help1"
          items={helpItems(this.props.page)}
          isExpanded={expanded === 'help'}
          isCurrent={this.props.page === 'ContactUs'}
          onToggle={() => this.toggle('help')}
          onClickChild={this.onClickChild}
        />
        <CompactGroup
          label="Profile"
          glyph="user"
          items={profileItems(this.props.page, accountType)}
          isExpanded={expanded === 'profile'}
          isCurrent={isProfilePage(this.props.page)}
          onToggle={() => this.toggle('profile')}
          onClickChild={this.onClickChild}
        />
        <CompactRow label="Logout" glyph="logout" onPress={this.onPressLogout} />
      </CompactMenu>
    );
  }
}

/**
 * Needs both a customer id and a session id; the second is not read when the first is missing.
 */
async function hasSession() {
  const customer = await getPrefData(StorageKey.CUST_ID);
  return isSet(customer) && isSet(await getPrefData(StorageKey.SESSION_ID));
}

/**
 * `mobile`, `tablet` and `desktop` must keep the names that `layoutOf` returns, because `render`
 * looks the style up by that name. `aboveLastLogin` adds room at the bottom for the last login,
 * which is placed absolutely and takes up no space itself.
 */
const styles = StyleSheet.create({
  header: { backgroundColor: 'white', boxShadow: '0 1px 6px rgba(24, 35, 64, 0.12)' },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  mobile: { minHeight: 60, paddingHorizontal: 16 },
  tablet: { minHeight: 64, paddingHorizontal: 24 },
  // Leaves room around the logo in tall windows.
  desktop: { minHeight: 96, paddingHorizontal: 32 },
  centre: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    marginHorizontal: 8,
  },
  aboveLastLogin: { minHeight: 76, paddingBottom: 14 },
  lastLogin: { position: 'absolute', right: 24, bottom: 6, fontSize: 10, textAlign: 'center' },
});
