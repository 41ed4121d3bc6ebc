import { Component } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { Logo } from '#/chrome/Logo';
import { getPrefData } from '#/core/store/deviceStore';
import { StorageKey } from '#/core/store/storageKeys';
import { INSTANCE_ID_EUROPE } from '#/core/tables/appConstants';
import type { TokenOwner } from '#/core/transport/csrfToken';
import { resumeSignUp } from '#/onboarding/begunSignUp';
import { TabPages } from '#/ui/TabPages';
import { MpinLogin } from './panes';
import PasswordLogin from './PasswordLogin';

interface State {
  /** The device store has been read. */
  isReady: boolean;
  rememberedUserId?: string;
  /** The user id of a sign-up in progress, which the customer continues by logging in. */
  newUserId?: string;
  /** The customer who can sign in with an MPIN on this device. */
  mpinOwner?: TokenOwner;
}

/** The login pane of the registration page: by password and, if one is set, by MPIN. */
export class Login extends Component<object, State> {
  override state: State = { isReady: false };

  override componentDidMount() {
    void this.readDevice();
  }

  async readDevice() {
    const signUp = await resumeSignUp();
    const newUserId = signUp?.values.user_detail?.emailId;
    const rememberedUserId = await getPrefData(StorageKey.PREF_EMAIL_ID);
    const hasMpin =
      (await getPrefData(StorageKey.MPIN_EXIST)) === true &&
      (await getPrefData(StorageKey.PREF_MPIN_CHECK)) === true;
    // In the browser a sign-out removes the user id; the email id works as well.
    const userId = (await getPrefData(StorageKey.USER_ID)) ?? rememberedUserId;
    const instanceId = (await getPrefData(StorageKey.INSTID)) ?? INSTANCE_ID_EUROPE;
    const mpinOwner = hasMpin && userId ? { userId, instanceId } : undefined;
    this.setState({ rememberedUserId, newUserId, mpinOwner, isReady: true });
  }

  override render() {
    const { isReady, rememberedUserId, newUserId, mpinOwner } = this.state;
    if (!isReady) return null;
    const passwordLogin = (
      <PasswordLogin rememberedUserId={rememberedUserId} newUserId={newUserId} />
    );
    return (
      <View>
        {Platform.OS !== 'web' && (
          <View style={styles.logo}>
            <Logo width={220} height={60} />
          </View>
        )}
        {mpinOwner ? (
          <View style={styles.tabs}>
            <TabPages
              initial={1}
              pages={[
                { label: 'Password', content: passwordLogin },
                { label: 'MPIN', content: <MpinLogin owner={mpinOwner} /> },
              ]}
            />
          </View>
        ) : (
          passwordLogin
        )}
      </View>
    );
  }
}

const styles = StyleSheet.create({
  // Phone apps only: in the browser, the page's header has the logo.
  logo: { alignItems: 'center', marginTop: 16 },
  tabs: { marginTop: 12 },
});
