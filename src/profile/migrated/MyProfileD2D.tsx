/*
 * Loads a migrated customer's profile and has it confirmed before anything else can be done.
 * LoadedProfile fetches the profile and passes it with the customer to ProfileConfirmation, which
 * reports back either a card with an objection, to scroll to, or the confirmed record. That record
 * goes into the app context, where D2dChangePassword picks it up and sends it, so nothing is saved
 * on this page.
 */
import { Component, createRef } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import type { PageHandle } from '#/chrome/PageFrame';
import { SignedInPage } from '#/chrome/SignedInPage';
import { AppContext, type AppContextValue } from '#/core/AppContext';
import type { AppScreenProps } from '#/core/navigation/types';
import { subscribeToVisits } from '#/core/screen/subscribeToVisits';
import { hocComponentFetcherWithLoader, type ScreenWrapperProps } from '#/core/screen/hoc';
import { messages } from '#/core/tables/messages';
import { LoadedProfile } from '#/profile/LoadedProfile';
import { getPersonalDetails } from '#/profile/profileRequests';
import { AppText } from '#/ui/AppText';
import { contentStyles } from '#/ui/styles/contentStyles';
import { fontSizes } from '#/ui/styles/palette';
import { responsive } from '#/ui/styles/responsive';
import type { Entries } from './confirmationRules';
import type { D2dProfileRecord } from './confirmedProfile';
import { ProfileConfirmation } from './ProfileConfirmation';

type Props = AppScreenProps<'MyProfileD2D'> & ScreenWrapperProps;

/**
 * The page where migrated customers must confirm their profile, right after their first login.
 * Migrated customers were registered by the bank's staff; the service calls this "D2D".
 */
class MyProfileD2D extends Component<Props> {
  static override contextType = AppContext;
  declare context: AppContextValue;

  /**
   * Gives access to the page's scrollTo, which brings the card with an objection into view. The
   * call is skipped while the page isn't mounted.
   */
  page = createRef<PageHandle>();
  stopVisits?: () => void;

  override componentDidMount() {
    // Disables the back key, as the confirmation can't be skipped.
    this.stopVisits = subscribeToVisits(this.props.navigation, { onBackKey: () => {} });
  }

  /**
   * Ends the subscription made on mounting, so that the back key isn't held after this page is
   * gone.
   */
  override componentWillUnmount() {
    this.stopVisits?.();
  }

  /**
   * Navigates from the callback of setContext and not straight after the call. D2dChangePassword
   * looks for the record as it mounts and returns here if there is none. The entries are stored
   * too, and are handed to ProfileConfirmation as `confirmed` if the customer comes back.
   */
  onConfirmed = (payloadChangePasswordD2D: D2dProfileRecord, confirmedEntries: Entries) =>
    this.context.setContext({ payloadChangePasswordD2D, confirmedEntries }, () =>
      this.props.navigation.navigate('D2dChangePassword'),
    );

  override render() {
    const { navigation, makeAPICall, measure } = this.props;
    // Passed to the page frame on all platforms, and also shown as a line below the profile,
    // except on the web.
    const { lastLoginTime } = this.context;
    return (
      <SignedInPage
        ref={this.page}
        title={messages.MY_PROFILE}
        hideIcons
        navigation={navigation}
        makeAPICall={makeAPICall}
        lastLoginTime={lastLoginTime}
      >
        <View style={responsive(contentStyles, 'page', measure)}>
          <LoadedProfile makeAPICall={makeAPICall} request={getPersonalDetails}>
            {(profile, customer) => (
              <ProfileConfirmation
                customer={customer}
                profile={profile}
                confirmed={this.context.confirmedEntries}
                makeAPICall={makeAPICall}
                onObjection={(card) => this.page.current?.scrollTo(card)}
                onConfirmed={this.onConfirmed}
              />
            )}
          </LoadedProfile>
          {Platform.OS !== 'web' && lastLoginTime && (
            <AppText style={styles.lastLogin}>{`Last Login : ${lastLoginTime}`}</AppText>
          )}
        </View>
      </SignedInPage>
    );
  }
}

const styles = StyleSheet.create({
  lastLogin: { fontSize: fontSizes.note, textAlign: 'center' },
});

export default hocComponentFetcherWithLoader()(MyProfileD2D);
