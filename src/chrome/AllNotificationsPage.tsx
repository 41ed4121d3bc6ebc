/*
 * Shows the customer's notifications in a list inside the signed-in page frame. Mounting starts a
 * load through `makeAPICall`, and its outcome goes into the state. From that state `render` picks
 * a retry notice, a line saying that there is nothing, or the rows. The retry notice runs the same
 * load again.
 */
import { Component } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import type { AppScreenProps } from '#/core/navigation/types';
import { hocComponentFetcherWithLoader, type ScreenWrapperProps } from '#/core/screen/hoc';
import { AppText } from '#/ui/AppText';
import { InfiniteList } from '#/ui/InfiniteList';
import { RetryNotice } from '#/ui/RetryNotice';
import { contentStyles } from '#/ui/styles/contentStyles';
import { responsive } from '#/ui/styles/responsive';
import { AllNotificationsStyles as sheet } from './AllNotificationsStyles';
import { loadNotifications } from './loadNotifications';
import { SignedInPage } from './SignedInPage';

type Props = AppScreenProps<'AllNotificationsPage'> & ScreenWrapperProps;

interface State {
  /** Undefined until they have loaded. */
  messages?: string[];
  /**
   * True when `loadNotifications` gave no array. An empty array counts as success, since `![]` is
   * false.
   */
  hasFailed: boolean;
}

class AllNotificationsPage extends Component<Props, State> {
  /**
   * No messages and no failure together mean that the first load is still running.
   */
  override state: State = { hasFailed: false };

  override componentDidMount() {
    void this.load();
  }

  /**
   * Clearing `hasFailed` first takes the retry notice away while the new request runs. Afterwards
   * both fields are set in one update, so the notice never appears together with messages from the
   * same load.
   */
  load = async () => {
    this.setState({ hasFailed: false });
    const messages = await loadNotifications(this.props.makeAPICall);
    this.setState({ messages, hasFailed: !messages });
  };

  override render() {
    const { navigation, makeAPICall, measure } = this.props;
    // The test `messages?.length === 0` is false while `messages` is undefined. A page that is
    // loading or has failed therefore gets a list without rows, not the claim that there are no
    // notifications.
    const { messages, hasFailed } = this.state;
    return (
      <SignedInPage
        title="Notifications"
        hasOwnScroll
        navigation={navigation}
        makeAPICall={makeAPICall}
      >
        <View
          style={[
            sheet.area,
            Platform.OS === 'web' ? responsive(contentStyles, 'page', measure) : styles.phoneArea,
          ]}
        >
          {hasFailed && <RetryNotice onPress={() => void this.load()} />}
          {messages?.length === 0 ? (
            <View style={sheet.notMsg}>
              <AppText style={sheet.notMsgTxt}>You do not have any notification</AppText>
            </View>
          ) : (
            <InfiniteList
              rows={messages ?? []}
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

/**
 * Outside the browser the area takes the free height of its parent; in the browser `contentStyles`
 * sizes it instead.
 */
const styles = StyleSheet.create({ phoneArea: { flex: 1 } });

export default hocComponentFetcherWithLoader()(AllNotificationsPage);
