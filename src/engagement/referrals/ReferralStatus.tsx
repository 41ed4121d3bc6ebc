/*
 * Loads the customer's invited friends as two lists, those yet to register and those who have, and
 * shows them as one. On mount, `load` sends both requests side by side, and each reply fills its
 * own half of the state, so rows can appear before the other reply is in. `render` joins the
 * halves and chooses between rows, an empty notice and a retry notice. A row's button leads to
 * `remind`, which reports the outcome in a toast and leaves the lists as they are.
 */
import { Component } from 'react';
import { StyleSheet } from 'react-native';
import { AppContext, type AppContextValue } from '#/core/AppContext';
import { readCustomer } from '#/core/customer';
import { tryAsk } from '#/core/screen/ask';
import { errorToast } from '#/core/screen/failures';
import type { ScreenWrapperProps } from '#/core/screen/hoc';
import { isSuccess } from '#/core/transport/request';
import { AppText } from '#/ui/AppText';
import { InfiniteList } from '#/ui/InfiniteList';
import { RetryNotice } from '#/ui/RetryNotice';
import { fontSizes } from '#/ui/styles/palette';
import { ReferralItem } from './ReferralItem';
import {
  myRegReferralsStatusList,
  myTxnReferralsStatusList,
  referralSendReminder,
  type Referral,
} from './referralRequests';
import { newestFirst, referralsOf } from './referralRows';

type Props = Pick<ScreenWrapperProps, 'makeAPICall'>;

interface State {
  /** The friends as listed by the service; undefined while loading, null if that failed. */
  registrations?: Referral[] | null;
  transactions?: Referral[] | null;
}

/** Shows the status of the customer's invitations. */
export class ReferralStatus extends Component<Props, State> {
  static override contextType = AppContext;
  declare context: AppContextValue;

  override state: State = {};

  override componentDidMount() {
    void this.load();
  }

  load = async () => {
    const { makeAPICall } = this.props;
    const { custId } = await readCustomer();
    // Neither request waits for the other, and a missing reply sets only its own half to null. A
    // retry asks for both again, and the earlier rows stay until the new replies replace them.
    void tryAsk(makeAPICall, myRegReferralsStatusList(custId)).then((reply) =>
      this.setState({ registrations: reply ? newestFirst(referralsOf(reply)) : null }),
    );
    void tryAsk(makeAPICall, myTxnReferralsStatusList(custId)).then((reply) =>
      this.setState({ transactions: reply ? referralsOf(reply) : null }),
    );
  };

  remind = async ({ REFEMAIL = '' }: Referral) => {
    const request = referralSendReminder(await readCustomer(), REFEMAIL);
    const reply = await tryAsk(this.props.makeAPICall, request, { outlivesPage: true });
    // Without a reply there is no status to judge, so no toast is shown from here.
    if (!reply) return;
    const { status, emailId } = reply;
    this.context.ShowToast(
      isSuccess(status)
        ? { message: `Reminder successfully sent to ${emailId || REFEMAIL}`, align: 'center' }
        : errorToast('Reminder not sent'),
    );
  };

  override render() {
    const { registrations, transactions } = this.state;
    const referrals = [...(registrations ?? []), ...(transactions ?? [])];
    // Compares with null strictly, because undefined means that the list is still loading.
    const isLost = registrations === null || transactions === null;
    // An empty array is truthy, so this needs both lists to have arrived. With [] and null, the
    // retry notice shows without "No Records Found".
    const isEmpty = registrations && transactions && !referrals.length;
    return (
      <InfiniteList
        rows={referrals}
        renderRow={(referral) => (
          <ReferralItem referral={referral} onRemind={() => this.remind(referral)} />
        )}
        empty={isEmpty ? <AppText style={styles.none}>No Records Found</AppText> : undefined}
        footer={isLost ? <RetryNotice onPress={this.load} /> : undefined}
      />
    );
  }
}

const styles = StyleSheet.create({
  none: { paddingVertical: 40, fontSize: fontSizes.body, textAlign: 'center' },
});
