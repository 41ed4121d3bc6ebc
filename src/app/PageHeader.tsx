import { useContext } from 'react';
import { Image, Platform, Pressable, StyleSheet, View } from 'react-native';
import back from '#/assets/images/back.png';
import backWhite from '#/assets/images/backWhite.png';
import logo from '#/assets/images/quorlan.png';
import { AppContext } from '#/core/AppContext';
import { useInsets } from '#/core/screen/useInsets';
import { AppText } from '#/ui/AppText';
import { Icon } from '#/ui/Icon';
import { LARGEST_SCALE, palette } from '#/ui/styles/palette';
import { getHeaderName } from '#/core/navigation/headerTitles';
import { appNavigation } from '#/core/navigation/NavigationService';

interface HeaderRules {
  /** A white header, which is dark only on the tracking pages. */
  isLight?: true;
  /** The title depends on what the page shows. */
  followsMode?: true;
  /** Only these titles are shown. */
  titles?: string[];
  /** The titles that have a back button. */
  backBeside?: string[];
  /** Keeps the menu button even when the app hides it elsewhere. */
  keepsMenu?: true;
}

const signedOutTitles = ['Track Transaction', 'Sign Up', 'Registration', 'Contact Us', 'Logout'];

/** The navigators that show a header above their pages. */
const headers = {
  signOutStack: {
    isLight: true,
    followsMode: true,
    titles: [...signedOutTitles, 'Forgot MPIN', 'Set MPIN', 'Login', 'Send Money'],
    backBeside: ['Forgot MPIN'],
  },
  LogoutStack: {
    isLight: true,
    titles: [...signedOutTitles, 'Feedback', 'Send Money'],
    keepsMenu: true,
  },
  homeBottomNavigator: {},
  signedInStack: { followsMode: true, backBeside: ['Set MPIN', 'Change MPIN'] },
} satisfies Record<string, HeaderRules>;

export type HeaderOwner = keyof typeof headers;

export const hasHeader = (navigator: string): navigator is HeaderOwner =>
  Object.hasOwn(headers, navigator);

interface Props {
  owner: HeaderOwner;
  routeName: string;
  /** The page showing inside the route. */
  page?: string;
}

/** The header of a phone page: its title, a back button where there is one, and the menu button. */
export function PageHeader({ owner, routeName, page }: Props) {
  const { toolbarHeaderName, hideMenu } = useContext(AppContext);
  const { top, left, right } = useInsets();
  const rules: HeaderRules = headers[owner];

  const title = getHeaderName(routeName, rules.followsMode && toolbarHeaderName);
  const isDark = !rules.isLight || title === 'Track Transaction';
  const isCentred = title === 'Forgot MPIN';
  const ink = isDark ? 'white' : palette.header;

  return (
    <View style={{ paddingTop: top }}>
      <View
        style={[
          styles.bar,
          { paddingLeft: SIDE + left, paddingRight: SIDE + right },
          isDark && styles.dark,
        ]}
      >
        {rules.backBeside?.includes(title) && (
          <Pressable role="button" aria-label="Back" hitSlop={12} onPress={appNavigation.goBack}>
            <Image source={isDark ? backWhite : back} style={styles.back} />
          </Pressable>
        )}
        {page === 'PersonalDetail' && <Image source={logo} style={styles.logo} />}
        <AppText
          role="heading"
          numberOfLines={1}
          maxFontSizeMultiplier={LARGEST_SCALE}
          style={[styles.title, { color: ink }, isCentred && styles.centred]}
        >
          {!rules.titles || rules.titles.includes(title) ? title : ''}
        </AppText>
        {(rules.keepsMenu || hideMenu !== true) && (
          <Pressable
            role="button"
            aria-label="Menu"
            hitSlop={12}
            onPress={appNavigation.toggleDrawer}
          >
            <Icon name="menu-toggle" size={23} color={isDark ? 'white' : 'black'} />
          </Pressable>
        )}
      </View>
    </View>
  );
}

const SIDE = 16;

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    height: Platform.select({ ios: 44, default: 56 }),
    backgroundColor: 'white',
  },
  dark: { backgroundColor: palette.header },
  title: { flex: 1, fontSize: 18, fontWeight: 'bold' },
  centred: { textAlign: 'center' },
  back: { width: 20, height: 20, marginRight: 16 },
  logo: { width: 27, height: 30, marginRight: 8 },
});
