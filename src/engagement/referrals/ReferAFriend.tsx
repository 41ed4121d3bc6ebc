import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SignedInPage } from '#/chrome/SignedInPage';
import type { AppScreenProps } from '#/core/navigation/types';
import { hocComponentFetcherWithLoader, type ScreenWrapperProps } from '#/core/screen/hoc';
import { messages } from '#/core/tables/messages';
import { AppText } from '#/ui/AppText';
import { GradientToggleButton } from '#/ui/GradientToggleButton';
import { contentStyles } from '#/ui/styles/contentStyles';
import { fontSizes, palette } from '#/ui/styles/palette';
import { responsive } from '#/ui/styles/responsive';
import { ReferralStatus } from './ReferralStatus';
import { SendReferrals } from './SendReferrals';

type Props = AppScreenProps<'ReferAFriend'> & ScreenWrapperProps;

/** The page where customers invite friends, and see the status of their invitations. */
function ReferAFriend({ navigation, makeAPICall, measure }: Props) {
  const [showsStatus, showStatus] = useState(false);
  return (
    <SignedInPage
      title={messages.REFER_A_FRIEND}
      hasOwnScroll={showsStatus}
      navigation={navigation}
      makeAPICall={makeAPICall}
    >
      <View style={[responsive(contentStyles, 'page', measure), styles.page]}>
        <View style={styles.panes}>
          <Pane label="Send Referrals" isShown={!showsStatus} onPress={() => showStatus(false)} />
          <Pane label="Referrals Status" isShown={showsStatus} onPress={() => showStatus(true)} />
        </View>
        {showsStatus ? (
          <ReferralStatus makeAPICall={makeAPICall} />
        ) : (
          <SendReferrals makeAPICall={makeAPICall} measure={measure} />
        )}
      </View>
    </SignedInPage>
  );
}

interface PaneProps {
  label: string;
  isShown: boolean;
  onPress: () => void;
}

const Pane = ({ label, isShown, onPress }: PaneProps) => (
  <GradientToggleButton
    selected={isShown}
    style={styles.pane}
    containerStyle={styles.ground}
    onPress={onPress}
  >
    <AppText style={[styles.label, isShown && styles.shown]}>{label}</AppText>
  </GradientToggleButton>
);

const styles = StyleSheet.create({
  // Keeps the list within the phone's screen, so that it scrolls.
  page: { flexShrink: 1 },
  panes: { flexDirection: 'row', alignSelf: 'center', gap: 16, width: '100%', maxWidth: 480 },
  pane: { flex: 1 },
  ground: { minHeight: 50, alignItems: 'center', justifyContent: 'center' },
  label: { fontSize: fontSizes.body },
  shown: { color: palette.white },
});

export default hocComponentFetcherWithLoader()(ReferAFriend);
