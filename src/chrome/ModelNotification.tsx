/*
 * Asks for the customer's notifications once, when the list mounts, and shows at most five of them
 * under a heading. ModelNotification can be placed inside another page, while the default export
 * puts the same list into a signed-in page with a title. Both need makeAPICall for loading and
 * measure for the width.
 */
import { Component } from 'react';
import { StyleSheet, View } from 'react-native';
import type { AppNavigation, AppScreenProps } from '#/core/navigation/types';
import { hocComponentFetcherWithLoader, type ScreenWrapperProps } from '#/core/screen/hoc';
import { AppText } from '#/ui/AppText';
import { PageMeta } from '#/ui/PageMeta';
import { contentStyles } from '#/ui/styles/contentStyles';
import { palette } from '#/ui/styles/palette';
import { responsive } from '#/ui/styles/responsive';
import { loadNotifications } from './loadNotifications';
import { SignedInPage } from './SignedInPage';

interface Props extends Pick<ScreenWrapperProps, 'makeAPICall' | 'measure'> {
  navigation: AppNavigation;
}

/** The customer's first five notifications, with a link to all of them. */
export class ModelNotification extends Component<Props, { resData: string[] }> {
  /**
   * Empty until the response arrives, so the first render shows the heading and the link without
   * rows.
   */
  override state: { resData: string[] } = { resData: [] };

  override componentDidMount() {
    void this.load();
  }

  async load() {
    const messages = await loadNotifications(this.props.makeAPICall);
    // No result from loadNotifications counts as an empty list. Of seven messages the first five
    // are kept in their order, and of three all three.
    this.setState({ resData: messages?.slice(0, 5) ?? [] });
  }

  /**
   * An arrow function, so that it still finds the props when AppText calls it on its own.
   */
  openAll = () => this.props.navigation.navigate('AllNotificationsPage');

  override render() {
    // These two measures shrink the list to 95% of the width and centre it; with any other the
    // style is left out.
    const isNarrow = ['LDPI', 'MDPI'].includes(this.props.measure);
    return (
      <View style={isNarrow && styles.narrow}>
        <View style={styles.head}>
          <AppText role="heading" style={styles.title}>
            Notifications
          </AppText>
          <AppText style={styles.link} onPress={this.openAll}>
            View All
          </AppText>
        </View>
        {this.state.resData.map((message, index) => (
          <View key={index} style={styles.row}>
            <AppText style={styles.message}>{message}</AppText>
          </View>
        ))}
      </View>
    );
  }
}

/** The same list as a page of its own. */
const NotificationsScreen = (props: AppScreenProps<'ModelNotification'> & ScreenWrapperProps) => (
  <SignedInPage navigation={props.navigation} makeAPICall={props.makeAPICall}>
    <PageMeta title="Notifications" />
    <View style={responsive(contentStyles, 'page', props.measure)}>
      <ModelNotification {...props} />
    </View>
  </SignedInPage>
);

export default hocComponentFetcherWithLoader()(NotificationsScreen);

const styles = StyleSheet.create({
  narrow: { width: '95%', alignSelf: 'center' },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 60,
    paddingLeft: 20,
    paddingRight: 8,
    backgroundColor: '#FCFCFC',
  },
  title: { fontSize: 16 },
  link: { padding: 12, color: palette.orange },
  row: {
    padding: '4%',
    borderBottomWidth: 1,
    borderColor: '#e7e7e7',
    backgroundColor: '#FCF2EC',
  },
  message: { width: '90%', fontSize: 14, lineHeight: 20 },
});
