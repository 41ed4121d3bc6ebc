/*
 * Shows the customer's rewards tier and asks the service for it again whenever the page is
 * entered. `load` sends the request, `onAnswer` sorts the reply into a summary or a failure text,
 * and `renderContent` picks the view from what the state holds. A failure never erases an earlier
 * summary, so the state can hold both, and the order of the tests in `renderContent` settles which
 * one shows.
 */
import { Component } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import noTier from '#/assets/images/No-tier.png';
import { SignedInPage } from '#/chrome/SignedInPage';
import { readCustomer } from '#/core/customer';
import type { AppScreenProps } from '#/core/navigation/types';
import { USUAL_FAILURE } from '#/core/screen/failures';
import { subscribeToVisits } from '#/core/screen/subscribeToVisits';
import { hocComponentFetcherWithLoader, type ScreenWrapperProps } from '#/core/screen/hoc';
import { LatestRequest } from '#/core/screen/LatestRequest';
import { PageLeftError } from '#/core/screen/PageVisits';
import { messages } from '#/core/tables/messages';
import { isSuccess } from '#/core/transport/request';
import { AppText } from '#/ui/AppText';
import { RetryNotice } from '#/ui/RetryNotice';
import { fontSizes } from '#/ui/styles/palette';
import { Confetti } from './Confetti';
import { getMyRewards, type RewardsSummary } from './rewardsRequests';
import { RewardsTierStrip } from './RewardsTierStrip';
import { TierFacts } from './TierFacts';
import { classOf } from './tiers';
import { TitaniumTierView } from './TitaniumTierView';

type Props = AppScreenProps<'MyRewards'> & ScreenWrapperProps;

interface State {
  /** The latest summary from the service. */
  summary?: RewardsSummary;
  /** Why the latest response had no summary. */
  failure?: string;
  /**
   * Set when a request brought no answer at all, as opposed to an answer that reports a failure.
   * Any later answer clears it.
   */
  isLost: boolean;
}

/** Shows the customer's tier in the rewards programme, and what the next one takes. */
class MyRewards extends Component<Props, State> {
  override state: State = { isLost: false };

  /**
   * One instance serves the whole life of the page, so that it sees successive requests together.
   * It keeps the `makeAPICall` of the first props.
   */
  rewards = new LatestRequest(this.props.makeAPICall);
  stopVisits?: () => void;

  override componentDidMount() {
    // Mounting doesn't load by itself; the request waits for the visit to be announced. Calling
    // `load` here as well would ask twice.
    this.stopVisits = subscribeToVisits(this.props.navigation, { onEnter: this.load });
  }

  override componentWillUnmount() {
    this.stopVisits?.();
  }

  load = async () => {
    const { custId } = await readCustomer();
    try {
      const answer = await this.rewards.ask(getMyRewards(custId));
      // Without an answer, the state stays as it was.
      if (answer) this.onAnswer(answer);
    } catch (failure) {
      // If the customer has left the page, it loads again when they are back.
      if (!(failure instanceof PageLeftError)) this.setState({ isLost: true });
    }
  };

  onAnswer(answer: RewardsSummary) {
    const { status, message, description } = answer;
    // Success replaces the summary and drops the old failure. Failure leaves the summary alone and
    // takes the first text that isn't empty: `message`, then `description`, then the usual one.
    if (isSuccess(status)) this.setState({ summary: answer, failure: undefined, isLost: false });
    else this.setState({ failure: message || description || USUAL_FAILURE, isLost: false });
  }

  override render() {
    const { navigation, makeAPICall } = this.props;
    return (
      <SignedInPage
        title={messages.My_TVO_REWARDS}
        navigation={navigation}
        makeAPICall={makeAPICall}
      >
        {this.renderContent()}
      </SignedInPage>
    );
  }

  renderContent() {
    const { summary, failure, isLost } = this.state;
    const tier = summary && classOf(summary);
    // Comes first, so a Titanium customer keeps this view even after a failed answer. In another
    // tier, a failure text replaces the strip until an answer succeeds.
    if (tier === 'Titanium') return <TitaniumTierView measure={this.props.measure} />;
    // Without a tier, the page stays even if a later response is a failure.
    if (summary && (!tier || !failure)) return this.renderTiers(summary);
    if (failure) return <AppText style={styles.failure}>{failure}</AppText>;
    // Reached only while no answer has ever come, since each answer leaves a summary or a failure
    // behind. During the first load it renders nothing.
    return isLost && <RetryNotice onPress={this.load} />;
  }

  /**
   * The strip's key changes only when the customer gains or loses a tier. The strip then mounts
   * afresh, which it needs in order to scroll again, because it works out its scroll position on
   * mount.
   */
  renderTiers(summary: RewardsSummary) {
    const hasTier = classOf(summary) !== undefined;
    return (
      <>
        <Confetti>
          {!hasTier && (
            <View style={styles.noTier}>
              <Image source={noTier} style={styles.picture} />
              <AppText style={styles.invitation}>
                Complete 2 successful transaction to be a part of our TVO program
              </AppText>
            </View>
          )}
          <RewardsTierStrip key={String(hasTier)} summary={summary} />
        </Confetti>
        {hasTier && <TierFacts summary={summary} measure={this.props.measure} />}
      </>
    );
  }
}

const styles = StyleSheet.create({
  failure: { padding: '15%', fontSize: fontSizes.body, textAlign: 'center' },
  noTier: { alignItems: 'center', gap: 16, paddingTop: 20, paddingHorizontal: 16 },
  picture: { width: 160, height: 160 },
  invitation: { fontSize: fontSizes.body, fontWeight: 'bold', textAlign: 'center' },
});

export default hocComponentFetcherWithLoader()(MyRewards);
