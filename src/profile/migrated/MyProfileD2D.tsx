import { Component, createRef } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import type { PageHandle } from '#/chrome/PageFrame';
import { SignedInPage } from '#/chrome/SignedInPage';
import { AppContext, type AppContextValue } from '#/core/AppContext';
import { type Customer, readCustomer } from '#/core/customer';
import type { AppScreenProps } from '#/core/navigation/types';
import { ask } from '#/core/screen/ask';
import { errorToast } from '#/core/screen/failures';
import { followVisits } from '#/core/screen/followVisits';
import { hocComponentFetcherWithLoader, type ScreenWrapperProps } from '#/core/screen/hoc';
import { PageLeft } from '#/core/screen/PageVisits';
import { messages } from '#/core/tables/messages';
import { encodeBase64 } from '#/core/transport/encodeBase64';
import { isSuccess } from '#/core/transport/request';
import { getProfileDetails, type ProfileDetails } from '#/profile/profileRequests';
import { AppText } from '#/ui/AppText';
import { RetryNotice } from '#/ui/RetryNotice';
import { contentStyles } from '#/ui/styles/contentStyles';
import { fontSizes } from '#/ui/styles/palette';
import { responsive } from '#/ui/styles/responsive';
import type { D2dProfileRecord } from './confirmedProfile';
import { ProfileConfirmation } from './ProfileConfirmation';

type Props = AppScreenProps<'MyProfileD2D'> & ScreenWrapperProps;

interface State {
  customer?: Customer;
  profile?: ProfileDetails;
  isLost: boolean;
}

/** Where customers of the earlier service confirm their profile, right after the first login. */
class MyProfileD2D extends Component<Props, State> {
  static override contextType = AppContext;
  declare context: AppContextValue;

  override state: State = { isLost: false };

  page = createRef<PageHandle>();
  stopVisits?: () => void;

  override componentDidMount() {
    void this.loadProfile();
    // There is no way round the confirmation.
    const visits = { onEnter: () => {}, onBackKey: () => {} };
    this.stopVisits = followVisits(this.props.navigation, visits);
  }

  override componentWillUnmount() {
    this.stopVisits?.();
  }

  loadProfile = async () => {
    this.setState({ isLost: false });
    const customer = await readCustomer();
    const wish = getProfileDetails({ submitValue: '', login: encodeBase64(customer.userId) });
    try {
      const profile = await ask(this.props.makeAPICall, wish);
      if (isSuccess(profile.status)) this.setState({ customer, profile });
      else this.offerRetry('something went wrong');
    } catch (failure) {
      if (!(failure instanceof PageLeft)) this.offerRetry('Not able to load Profile Details');
    }
  };

  /** Nothing can be confirmed that did not come: it would be saved empty. */
  offerRetry(message: string) {
    this.context.ShowToast(errorToast(message));
    this.setState({ isLost: true });
  }

  onConfirmed = (payloadChangePasswordD2D: D2dProfileRecord) =>
    this.context.setContext({ payloadChangePasswordD2D }, () =>
      this.props.navigation.navigate('D2dChangePassword'),
    );

  override render() {
    const { navigation, makeAPICall, measure } = this.props;
    const { customer, profile, isLost } = this.state;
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
          {customer && profile && (
            <ProfileConfirmation
              customer={customer}
              profile={profile}
              makeAPICall={makeAPICall}
              measure={measure}
              onObjection={() => this.page.current?.scrollToTop()}
              onConfirmed={this.onConfirmed}
            />
          )}
          {isLost && <RetryNotice onPress={this.loadProfile} />}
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
