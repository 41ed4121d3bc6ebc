import { Component } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import type { AppScreenProps } from '#/core/navigation/types';
import { hocComponentFetcherWithLoader, type ScreenWrapperProps } from '#/core/screen/hoc';
import { AppText } from '#/ui/AppText';
import { GrowingList } from '#/ui/GrowingList';
import { responsive } from '#/ui/styles/responsive';
import { AllNotificationsStyles as sheet } from './AllNotificationsStyles';
import { loadNotifications } from './loadNotifications';
import { SignedInPage } from './SignedInPage';

type Props = AppScreenProps<'AllNotificationsPage'> & ScreenWrapperProps;

interface State {
  resData: string[];
  /** Says that there are no messages, once that is known. */
  notMessage: string;
}

/** All messages that the service keeps for the customer. */
class AllNotificationsPage extends Component<Props, State> {
  override state: State = { resData: [], notMessage: '' };

  override componentDidMount() {
    void loadNotifications(this.props.makeAPICall, this.onMessages);
  }

  onMessages = (resData: string[]) =>
    this.setState({
      resData,
      notMessage: resData.length ? '' : 'You do not have any notification',
    });

  override render() {
    const { navigation, makeAPICall, measure } = this.props;
    const { resData, notMessage } = this.state;
    return (
      <SignedInPage
        title="Notifications"
        hasOwnScroll
        navigation={navigation}
        makeAPICall={makeAPICall}
      >
        <View style={[sheet.area, Platform.OS === 'web' ? styles.webArea : styles.phoneArea]}>
          {notMessage ? (
            <View style={sheet.notMsg}>
              <AppText style={sheet.notMsgTxt}>{notMessage}</AppText>
            </View>
          ) : (
            <GrowingList
              rows={resData}
              renderRow={(message) => (
                <View style={responsive(sheet, 'row', measure)}>
                  <View style={sheet.cell}>
                    <AppText style={responsive(sheet, 'notifyDetailText', measure)}>
                      {message}
                    </AppText>
                  </View>
                </View>
              )}
            />
          )}
        </View>
      </SignedInPage>
    );
  }
}

const styles = StyleSheet.create({
  phoneArea: { flex: 1 },
  webArea: { marginHorizontal: '10%', marginVertical: '3%' },
});

export default hocComponentFetcherWithLoader()(AllNotificationsPage);
