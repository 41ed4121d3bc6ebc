/*
 * Puts the page together: `LoadedProfile` fetches the details and passes them to the function
 * inside it, which renders the cards. `reload` goes down with them, so that the cards can ask for
 * a fresh profile, which then arrives through the same function as new `details`.
 */
import { View } from 'react-native';
import { SignedInPage } from '#/chrome/SignedInPage';
import type { AppScreenProps } from '#/core/navigation/types';
import { hocComponentFetcherWithLoader, type ScreenWrapperProps } from '#/core/screen/hoc';
import { messages } from '#/core/tables/messages';
import { contentStyles } from '#/ui/styles/contentStyles';
import { responsive } from '#/ui/styles/responsive';
import { LoadedProfile } from '../LoadedProfile';
import { ProfileHeading } from '../ProfileHeading';
import { BusinessCards } from './BusinessCards';
import { getBusinessDetails } from './businessRequests';

type Props = AppScreenProps<'MyProfileBusiness'> & ScreenWrapperProps;

/**
 * The cards are first mounted with a loaded profile, which they rely on, as they copy their
 * starting values from `details`. They stay mounted during a reload, so an edit in progress isn't
 * lost.
 */
const MyProfileBusiness = ({ navigation, makeAPICall, measure }: Props) => (
  <SignedInPage title={messages.MY_PROFILE} navigation={navigation} makeAPICall={makeAPICall}>
    <View style={responsive(contentStyles, 'page', measure)}>
      <ProfileHeading>Please ensure your profile info is up to date</ProfileHeading>
      <LoadedProfile makeAPICall={makeAPICall} request={getBusinessDetails}>
        {(details, customer, reload) => (
          <BusinessCards
            customer={customer}
            details={details}
            reload={reload}
            makeAPICall={makeAPICall}
          />
        )}
      </LoadedProfile>
    </View>
  </SignedInPage>
);

export default hocComponentFetcherWithLoader()(MyProfileBusiness);
