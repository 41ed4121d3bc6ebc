/*
 * Draws the web header for visitors: a logo, help, and buttons to log in or sign up. `usePageName`
 * and `withMenuContext` feed a class, which measures its own width to choose between a row of
 * links and a compact menu. Both variants share the two buttons and their handlers, which close an
 * open menu before acting and prefer a caller's callback to the default navigation.
 */
import { Component } from 'react';
import { Dimensions, Image, type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import arrowDown from '#/assets/images/arrowDown.png';
import arrowUp from '#/assets/images/arrowUp.png';
import { getWidth } from '#/core/measure';
import { openUrl } from '#/core/platform/openUrl';
import { webPages } from '#/core/tables/links';
import { AnalyticsTouchable } from '#/ui/AnalyticsTouchable';
import { AppText } from '#/ui/AppText';
import { DarkBlueButton } from '#/ui/DarkBlueButton';
import { palette } from '#/ui/styles/palette';
import { WhiteButton } from '#/ui/WhiteButton';
import { withMenuContext, type MenuContextProps } from '#/ui/withMenuContext';
import { CompactGroup, CompactMenu, CompactRow } from './CompactMenu';
import { HeaderLink } from './HeaderLink';
import { HeaderMenu } from './HeaderMenu';
import { landingLogo, layoutOf } from './headerRules';
import { HelpLinks } from './HelpLinks';
import type { LandingHeaderProps } from './LandingHeader';
import { Logo } from './Logo';
import { helpItems, type MenuItem } from './menuItems';
import { usePageName } from './usePageName';

interface State {
  width: number;
  /**
   * Used only as the `top` of the compact menu; 0 until the first layout.
   */
  height: number;
  /**
   * Tracks the help menu of the wide row; `isHelpExpanded` belongs to the group in the compact
   * menu.
   */
  menuOpened: boolean;
  isHelpExpanded: boolean;
}

type Props = LandingHeaderProps & MenuContextProps & { page: string };

/** The header of the pages for visitors. */
export const LandingHeader = (props: LandingHeaderProps) => (
  <LandingBar page={usePageName()} {...props} />
);

class Bar extends Component<Props, State> {
  override state: State = {
    width: getWidth(),
    height: 0,
    menuOpened: false,
    isHelpExpanded: false,
  };

  /**
   * The measured width replaces the starting value from `getWidth()`, and a change across 768
   * swaps the links for the compact menu or back.
   */
  onLayout = ({ nativeEvent }: LayoutChangeEvent) => {
    const { width, height } = nativeEvent.layout;
    this.setState({ width, height });
  };

  onPressLogo = () => {
    const { page, navigation } = this.props;
    if (page !== 'HomePage') navigation.navigate('HomePage');
  };

  onPressHowItWorks = () => {
    const { onPressHowItWorks = () => openUrl(webPages.howItWorks) } = this.props;
    onPressHowItWorks();
  };

  /**
   * A field rather than a method, as it is passed on as a bare function and still needs `this`.
   */
  openLogin = () => this.props.navigation.navigate('Registration', { showScreen: false });

  onPressLogin = () => {
    const { onPressLogin = this.openLogin } = this.props;
    // The same button also stands inside the compact menu, so that is closed before the page
    // changes.
    this.closeMenu();
    onPressLogin();
  };

  onPressSignUp = () => {
    const { onPressSignUp, navigation } = this.props;
    this.closeMenu();
    if (onPressSignUp) onPressSignUp();
    else {
      const params = { showScreen: true, cstType: 'individual' } as const;
      navigation.navigate('RegistrationIndividual', params);
    }
  };

  /**
   * Serves the help rows of the compact menu. Any target other than 'ContactUs' opens the FAQ, so
   * a further help item needs its own branch. The wide row uses `HelpLinks` instead, whose contact
   * link leads to the website.
   */
  onClickChild = (item: MenuItem) => {
    if (item.isSelected) return;
    if (item.target === 'ContactUs') this.props.navigation.navigate('ContactUs');
    else openUrl(webPages.faq);
  };

  closeMenu = () => void this.props.ctx.menuActions.closeMenu();

  override render() {
    const { hideIcons = false } = this.props;
    // A header 600 wide gets the `narrow` style and the compact menu; one 1000 wide gets `wide`
    // and the row of links. Later styles in the list win, so where `desktop` joins `wide` it
    // raises the minimum height from 72 to 96 and keeps the padding of 32.
    const { width } = this.state;
    return (
      <View style={styles.header} onLayout={this.onLayout}>
        <View
          style={[
            styles.row,
            width > 768 ? styles.wide : styles.narrow,
            layoutOf(width) === 'desktop' && styles.desktop,
          ]}
        >
          {this.renderIconsLeft()}
          {!hideIcons && (width < 768 ? this.renderIconsRight() : this.renderIconsCenter())}
        </View>
      </View>
    );
  }

  renderIconsLeft() {
    return (
      <AnalyticsTouchable
        nativeID="landing_page-header"
        accessibilityLabel="Tarvelo home"
        onPress={this.onPressLogo}
      >
        <Logo {...landingLogo(this.state.width, Dimensions.get('window'))} />
      </AnalyticsTouchable>
    );
  }

  /**
   * The help menu takes 14% of the header's width but at least 140: at 800 that would be 112, so
   * 140 is used; at 1200 it is 168.
   */
  renderIconsCenter() {
    return (
      <View role="navigation" aria-label="Main" style={styles.centre}>
        <HeaderLink label="How it works" nativeID="how_it_works" href={webPages.howItWorks} />
        <HeaderMenu
          label="Help"
          width={Math.max(140, this.state.width * 0.14)}
          trigger={this.renderHelp}
          onMenuOpen={() => this.setState({ menuOpened: true })}
          onMenuClose={() => this.setState({ menuOpened: false })}
        >
          <HelpLinks page={this.props.page} isCounted />
        </HeaderMenu>
        <View style={styles.buttons}>{this.renderButtons()}</View>
      </View>
    );
  }

  /**
   * An arrow field, as `HeaderMenu` calls it without `this`. Hovering only colours the text; an
   * open menu or the `ContactUs` page also makes it bold.
   */
  renderHelp = (isHovered: boolean) => {
    const isMarked = this.state.menuOpened || this.props.page === 'ContactUs';
    return (
      <View style={styles.help}>
        <AppText
          style={[
            styles.helpText,
            (isMarked || isHovered) && styles.marked,
            isMarked && styles.bold,
          ]}
        >
          Help
        </AppText>
        <Image source={isMarked ? arrowUp : arrowDown} style={styles.arrow} />
      </View>
    );
  };

  /**
   * Returns a fragment, so the parent lays the buttons out: `styles.buttons` in the wide row,
   * `styles.menuButtons` in the compact menu.
   */
  renderButtons() {
    return (
      <>
        <WhiteButton
          nativeID="landing_login"
          containerStyle={styles.login}
          onPress={this.onPressLogin}
        >
          Login
        </WhiteButton>
        <DarkBlueButton
          nativeID="landing_signup"
          containerStyle={styles.signUp}
          onPress={this.onPressSignUp}
        >
          Sign Up
        </DarkBlueButton>
      </>
    );
  }

  renderIconsRight() {
    return (
      <View style={styles.right}>
        <AppText style={styles.loginLink} onPress={this.openLogin}>
          Login
        </AppText>
        <CompactMenu top={this.state.height}>{this.optionsFieldMenu()}</CompactMenu>
      </View>
    );
  }

  /**
   * Help expands inside the menu, driven by `isHelpExpanded`. `closeMenu` does not reset that, so
   * the group keeps its state while the header stays mounted.
   */
  optionsFieldMenu() {
    const { isHelpExpanded } = this.state;
    return (
      <>
        <CompactRow label="How it works" glyph="zoom" onPress={this.onPressHowItWorks} />
        <CompactGroup
          label="Help"
          glyph="help1"
          items={helpItems(this.props.page)}
          isExpanded={isHelpExpanded}
          isCurrent={this.props.page === 'ContactUs'}
          onToggle={() => this.setState({ isHelpExpanded: !isHelpExpanded })}
          onClickChild={this.onClickChild}
        />
        <View style={styles.menuButtons}>{this.renderButtons()}</View>
      </>
    );
  }
}

/**
 * Wrapped once, at module level, because wrapping during a render would make a new component type
 * each time and lose the state. The wrapper supplies `ctx`, which `closeMenu` needs.
 */
const LandingBar = withMenuContext(Bar);

const styles = StyleSheet.create({
  header: { backgroundColor: 'white', boxShadow: '0 1px 6px rgba(24, 35, 64, 0.12)' },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  narrow: { minHeight: 60, paddingHorizontal: 16, paddingVertical: 8 },
  wide: { minHeight: 72, paddingHorizontal: 32 },
  // Leaves room around the logo in tall windows.
  desktop: { minHeight: 96 },
  centre: { flexDirection: 'row', alignItems: 'center' },
  help: { flexDirection: 'row', alignItems: 'center', minHeight: 44, paddingHorizontal: 12 },
  helpText: { fontSize: 15 },
  marked: { color: palette.orange },
  bold: { fontWeight: 'bold' },
  arrow: { width: 12, height: 7, marginLeft: 8 },
  buttons: { flexDirection: 'row', gap: 12, marginLeft: 16 },
  login: { width: 100 },
  signUp: { width: 120 },
  right: { flexDirection: 'row', alignItems: 'center' },
  loginLink: { padding: 12, fontSize: 16, fontWeight: 'bold', color: palette.orange },
  menuButtons: { flexDirection: 'row', gap: 12, paddingHorizontal: 20, paddingVertical: 12 },
});
