/*
 * Joins the page frame, the loader and the profile cards for a signed-in individual. LoadedProfile
 * gets the request for the personal details and hands the profile, the customer and a reload
 * function to ProfileCards, where the editing takes place. An objection travels the other way: a
 * card reports the part concerned, and the page scrolls to it through its ref.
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
import { AppText } from '#/ui/AppText';
import { contentStyles } from '#/ui/styles/contentStyles';
import { fontSizes } from '#/ui/styles/palette';
import { responsive } from '#/ui/styles/responsive';
import { LoadedProfile } from '../LoadedProfile';
import { getPersonalDetails } from '../profileRequests';
import { ProfileCards } from './ProfileCards';

type Props = AppScreenProps<'MyProfile'> & ScreenWrapperProps;

/** The profile page of an individual customer. */
class MyProfile extends Component<Props> {
  static override contextType = AppContext;
  /**
   * Only gives the inherited field a type; `declare` creates no field on the instance.
   */
  declare context: AppContextValue;

  /**
   * Null until the frame is mounted, hence the optional call where a part is scrolled to.
   */
  page = createRef<PageHandle>();
  stopVisits?: () => void;

  override componentDidMount() {
    // Disables the back key, which would lose what was typed. The menu still leads to other pages.
    this.stopVisits = subscribeToVisits(this.props.navigation, { onBackKey: () => {} });
  }

  override componentWillUnmount() {
    // Ends the subscription made on mounting.
    this.stopVisits?.();
  }

  override render() {
    const { navigation, makeAPICall, measure } = this.props;
    // Goes to the frame on every platform, but below the cards only outside the web and once there
    // is a time to show.
    const { lastLoginTime } = this.context;
    return (
      <SignedInPage
        ref={this.page}
        title={messages.MY_PROFILE}
        navigation={navigation}
        makeAPICall={makeAPICall}
        lastLoginTime={lastLoginTime}
      >
        <View style={responsive(contentStyles, 'page', measure)}>
          <LoadedProfile makeAPICall={makeAPICall} request={getPersonalDetails}>
            {(profile, customer, reload) => (
              <ProfileCards
                customer={customer}
                profile={profile}
                navigation={navigation}
                makeAPICall={makeAPICall}
                reload={reload}
                onObjection={(part) => this.page.current?.scrollTo(part)}
              />
            )}
          </LoadedProfile>
          {Platform.OS !== 'web' && lastLoginTime && (
            <AppText style={styles.lastLogin}>{`Last Login: ${lastLoginTime}`}</AppText>
          )}
        </View>
      </SignedInPage>
    );
  }
}

const styles = StyleSheet.create({
  lastLogin: { fontSize: fontSizes.note, textAlign: 'center' },
});

/**
 * The class relies on the wrapper's props, such as `makeAPICall`, so other code gets the wrapped
 * component.
 */
export default hocComponentFetcherWithLoader()(MyProfile);
