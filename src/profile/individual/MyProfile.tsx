import { Component } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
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
import { AppText } from '#/ui/AppText';
import { RetryNotice } from '#/ui/RetryNotice';
import { contentStyles } from '#/ui/styles/contentStyles';
import { fontSizes } from '#/ui/styles/palette';
import { responsive } from '#/ui/styles/responsive';
import { getProfileDetails, type ProfileDetails } from '../profileRequests';
import { OccupationNotice, type Notice } from './OccupationNotice';
import { ProfileCards } from './ProfileCards';
import { lacksOccupation, profileOf, type ProfileValues } from './profileValues';

type Props = AppScreenProps<'MyProfile'> & ScreenWrapperProps;

interface State {
  customer?: Customer;
  profile?: ProfileDetails;
  isLost: boolean;
  notice?: Notice;
}

/** What the bank knows of an individual customer, for the customer to keep up to date. */
class MyProfile extends Component<Props, State> {
  static override contextType = AppContext;
  declare context: AppContextValue;

  override state: State = { isLost: false };

  stopVisits?: () => void;

  override componentDidMount() {
    this.stopVisits = followVisits(this.props.navigation, {
      onEnter: () => {
        if (!this.state.profile) void this.loadProfile();
      },
      // The menu leads away from here; the back key would lose what is typed.
      onBackKey: () => {},
    });
  }

  override componentWillUnmount() {
    this.stopVisits?.();
  }

  loadProfile = async () => {
    this.setState({ isLost: false });
    const customer = await readCustomer();
    const request = getProfileDetails({ submitValue: '', login: encodeBase64(customer.userId) });
    try {
      const answer = await ask(this.props.makeAPICall, request);
      if (isSuccess(answer.status)) this.showProfile(customer, profileOf(answer));
      else this.offerRetry('something went wrong');
    } catch (failure) {
      if (!(failure instanceof PageLeft)) this.offerRetry('Not able to load Profile Details');
    }
  };

  showProfile(customer: Customer, profile: ProfileDetails) {
    this.setState({ customer, profile });
    if (lacksOccupation(profile)) this.setState({ notice: 'occupationDue' });
  }

  /** Nothing can be changed that did not come: it would be saved empty. */
  offerRetry(message: string) {
    this.context.ShowToast(errorToast(message));
    this.setState({ isLost: true });
  }

  onSaved = ({ occupId }: ProfileValues) => {
    const isOccupationNew = this.state.profile?.OCCUPATION_ID == null && occupId != null;
    if (isOccupationNew) this.setState({ notice: 'occupationSaved' });
    this.context.ShowToast({ message: messages.PROFILE_INFO_SUCCESS_MSG });
    void this.loadProfile();
  };

  override render() {
    const { navigation, makeAPICall, measure } = this.props;
    const { customer, profile, isLost, notice } = this.state;
    const { lastLoginTime } = this.context;
    return (
      <SignedInPage
        title={messages.MY_PROFILE}
        navigation={navigation}
        makeAPICall={makeAPICall}
        lastLoginTime={lastLoginTime}
      >
        <View style={responsive(contentStyles, 'page', measure)}>
          {customer && profile && (
            <ProfileCards
              customer={customer}
              profile={profile}
              makeAPICall={makeAPICall}
              onSaved={this.onSaved}
            />
          )}
          {isLost && <RetryNotice onPress={this.loadProfile} />}
          {Platform.OS !== 'web' && lastLoginTime && (
            <AppText style={styles.lastLogin}>{`Last Login: ${lastLoginTime}`}</AppText>
          )}
        </View>
        <OccupationNotice
          notice={notice}
          navigation={navigation}
          onClose={() => this.setState({ notice: undefined })}
        />
      </SignedInPage>
    );
  }
}

const styles = StyleSheet.create({
  lastLogin: { fontSize: fontSizes.note, textAlign: 'center' },
});

export default hocComponentFetcherWithLoader()(MyProfile);
