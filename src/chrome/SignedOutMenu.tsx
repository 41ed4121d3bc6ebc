/*
 * Draws the visitors' drawer from two facts in the device store: the page that is showing and
 * whether a sign-up is under way. `readFacts` copies them into the state after mounting and
 * whenever new props arrive, and the state decides which rows appear. Presses open a web page,
 * toggle the Help group, or close the drawer and go to a pane of the registration page.
 */
import { Component } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import type { DrawerMenuProps } from '#/core/navigation/types';
import { openUrl } from '#/core/platform/openUrl';
import { getPrefData, isSet } from '#/core/store/deviceStore';
import { StorageKey } from '#/core/store/storageKeys';
import { webPages } from '#/core/tables/links';
import { OrangeGradientButton } from '#/ui/OrangeGradientButton';
import { WhiteOrangeButton } from '#/ui/WhiteOrangeButton';
import { MenuGroup } from './MenuGroup';
import { helpItems, type MenuItem } from './menuItems';
import { MenuRow } from './MenuRow';
import { openLogin, openSignUp } from './openRegistration';

interface State {
  /** The current page; undefined until it has been read. */
  route?: string;
  /** A sign-up is in progress, which the other entries would abandon. */
  showOnlyHelp: boolean;
  isHelpExpanded: boolean;
}

/** The drawer for visitors. */
export class SignedOutMenu extends Component<DrawerMenuProps, State> {
  /**
   * Until the first read ends, all entries show and no row is marked as current.
   */
  override state: State = { showOnlyHelp: false, isHelpExpanded: false };

  override componentDidMount() {
    void this.readFacts();
  }

  /**
   * `setState` in `readFacts` leads back here with the same props object. Comparing the objects
   * ends that round; without it, the reads would repeat endlessly.
   */
  override componentDidUpdate(earlier: DrawerMenuProps) {
    // The drawer passes new props when it opens and when another page shows.
    if (earlier !== this.props) void this.readFacts();
  }

  async readFacts() {
    const route = await getPrefData(StorageKey.ROUTER);
    const showOnlyHelp = isSet(await getPrefData(StorageKey.SIGNUP_OTP_VERIFIED));
    // Both facts change in one update. A missing route keeps the last known one, but a missing
    // flag counts as no sign-up, which brings the other entries back.
    this.setState((state) => ({ route: route ?? state.route, showOnlyHelp }));
  }

  onPressHelp = () => this.setState(({ isHelpExpanded }) => ({ isHelpExpanded: !isHelpExpanded }));

  onClickChild = (item: MenuItem) => {
    // A selected row does nothing, as its page is already showing. Targets other than `Faq` lead
    // to the contact page, so a further help row needs its own case here.
    if (!item.isSelected) openUrl(item.target === 'Faq' ? webPages.faq : webPages.contact);
  };

  onPressLogin = () => {
    this.props.navigation.closeDrawer();
    openLogin();
  };

  onPressSignUp = () => {
    this.props.navigation.closeDrawer();
    openSignUp();
  };

  override render() {
    const { route, showOnlyHelp, isHelpExpanded } = this.state;
    return (
      <SafeAreaView edges={['top', 'right', 'bottom']} style={styles.menu}>
        <ScrollView contentContainerStyle={styles.rows}>
          {!showOnlyHelp && (
            <MenuRow
              label="How it works"
              glyph="zoom"
              nativeID="header_how_it_works"
              onPress={() => openUrl(webPages.howItWorks)}
            />
          )}
          <MenuGroup
            label="Help"
            glyph="help1"
            nativeID="header_help"
            isCurrent={route === 'ContactUs'}
            isExpanded={isHelpExpanded}
            items={helpItems(route)}
            onToggle={this.onPressHelp}
            onClickChild={this.onClickChild}
          />
          {!showOnlyHelp && (
            <View style={styles.buttons}>
              <OrangeGradientButton nativeID="header_login" onPress={this.onPressLogin}>
                Login
              </OrangeGradientButton>
              <WhiteOrangeButton nativeID="header_signup" onPress={this.onPressSignUp}>
                Sign Up
              </WhiteOrangeButton>
            </View>
          )}
        </ScrollView>
      </SafeAreaView>
    );
  }
}

const styles = StyleSheet.create({
  menu: { flex: 1, backgroundColor: 'white' },
  rows: { paddingVertical: 8 },
  buttons: { gap: 12, paddingVertical: 24, paddingHorizontal: 20 },
});
