import { Component } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { Logo } from '#/chrome/Logo';
import type { ScreenWrapperProps } from '#/core/screen/hoc';
import { getPrefData } from '#/core/store/deviceStore';
import { StorageKey } from '#/core/store/storageKeys';
import { INSTANCE_ID_EUROPE } from '#/core/tables/appConstants';
import { AnalyticsTouchable } from '#/ui/AnalyticsTouchable';
import { AppText } from '#/ui/AppText';
import { fontSizes, palette } from '#/ui/styles/palette';
import type { TokenOwner } from '#/core/transport/csrfToken';
import { LoginTabPages } from './LoginTabPages';
import { MpinLogin } from './MpinLogin';
import { PasswordLogin } from './PasswordLogin';
import type { RegistrationPanes } from './registrationPanes';

interface Props extends Pick<ScreenWrapperProps, 'makeAPICall' | 'measure'> {
  updateParentState: (panes: Partial<RegistrationPanes>) => void;
}

const tabs = ['Password', 'MPIN'] as const;

interface State {
  tab?: (typeof tabs)[number];
  rememberedUserId?: string;
  /** Who can sign in with an MPIN on this device. */
  mpinOwner?: TokenOwner;
}

/** The login pane of the registration page: by password and, where one is set, by MPIN. */
export class Login extends Component<Props, State> {
  override state: State = {};

  override componentDidMount() {
    void this.readDevice();
  }

  async readDevice() {
    const rememberedUserId = await getPrefData(StorageKey.PREF_EMAIL_ID);
    const hasMpin =
      (await getPrefData(StorageKey.MPIN_EXIST)) === true &&
      (await getPrefData(StorageKey.PREF_MPIN_CHECK)) === true;
    // In the browser a sign-out removes the user id; the e-mail id does as well.
    const userId = (await getPrefData(StorageKey.USER_ID)) ?? rememberedUserId;
    const instanceId = (await getPrefData(StorageKey.INSTID)) ?? INSTANCE_ID_EUROPE;
    const mpinOwner = hasMpin && userId ? { userId, instanceId } : undefined;
    this.setState({ rememberedUserId, mpinOwner, tab: mpinOwner ? 'MPIN' : 'Password' });
  }

  override render() {
    const { tab, rememberedUserId, mpinOwner } = this.state;
    if (!tab) return null;
    const passwordLogin = <PasswordLogin {...this.props} rememberedUserId={rememberedUserId} />;
    return (
      <View>
        {Platform.OS !== 'web' && (
          <View style={styles.logo}>
            <Logo width={220} height={60} />
          </View>
        )}
        {mpinOwner ? (
          <>
            <View role="tablist" style={styles.tabs}>
              {tabs.map((name) => (
                <AnalyticsTouchable
                  key={name}
                  accessibilityRole="tab"
                  aria-selected={name === tab}
                  style={[styles.tab, name === tab && styles.selectedTab]}
                  onPress={() => this.setState({ tab: name })}
                >
                  <AppText style={[styles.label, name === tab && styles.selectedLabel]}>
                    {name}
                  </AppText>
                </AnalyticsTouchable>
              ))}
            </View>
            <LoginTabPages
              selected={tabs.indexOf(tab)}
              onSelect={(place) => this.setState({ tab: tabs[place] ?? tab })}
            >
              {passwordLogin}
              <MpinLogin {...this.props} owner={mpinOwner} />
            </LoginTabPages>
          </>
        ) : (
          passwordLogin
        )}
      </View>
    );
  }
}

const styles = StyleSheet.create({
  // In the browser it stands in the page's header.
  logo: { alignItems: 'center', marginTop: 16 },
  tabs: { flexDirection: 'row', marginTop: 12 },
  tab: {
    flex: 1,
    alignItems: 'center',
    paddingVertical: 12,
    borderBottomWidth: 2,
    borderBottomColor: palette.fieldBorder,
  },
  selectedTab: { borderBottomColor: palette.orange },
  label: { fontSize: fontSizes.body, fontWeight: 'bold' },
  selectedLabel: { color: palette.orange },
});
