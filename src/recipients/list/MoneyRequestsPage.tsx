/*
 * Shows the requests for money that a customer has received and lets each be accepted or rejected.
 * Entering the page loads the rows into the state, and an invalidation loads them again silently.
 * Accepting sends the answer at once and moves on to sending money, while rejecting first stores
 * the row in `toReject`, which opens a popup for confirmation. Both answers end in a reload if the
 * response is lost, since the service may have handled them anyway.
 */
import { Component } from 'react';
import { SignedInPage } from '#/chrome/SignedInPage';
import { AppContext, type AppContextValue } from '#/core/AppContext';
import { readCustomer } from '#/core/customer';
import type { AppScreenProps } from '#/core/navigation/types';
import { tryAsk, ignoreRequestFailure, type AskOptions } from '#/core/screen/ask';
import { silentReload, reloadAfterChange, sendChange } from '#/core/screen/changes';
import { errorToast } from '#/core/screen/failures';
import { subscribeToVisits } from '#/core/screen/subscribeToVisits';
import { hocComponentFetcherWithLoader, type ScreenWrapperProps } from '#/core/screen/hoc';
import { LatestRequest } from '#/core/screen/LatestRequest';
import { loadList, type LoadedList } from '#/core/screen/loadList';
import { oneAtATime } from '#/core/screen/oneAtATime';
import { storePrefData } from '#/core/store/deviceStore';
import { StorageKey } from '#/core/store/storageKeys';
import { messages } from '#/core/tables/messages';
import { isSuccess } from '#/core/transport/request';
import { fetchRelationships } from '#/recipients/relationships';
import { DeleteConfirmPopup } from '#/ui/DeleteConfirmPopup';
import { EmptyList } from '#/ui/EmptyList';
import { contentStyles } from '#/ui/styles/contentStyles';
import { responsive } from '#/ui/styles/responsive';
import {
  acceptDetails,
  GetMyRecipienRequesttList,
  type RecipientRequestRow,
} from './recipientListRequests';
import { RequestRows } from './RequestRows';

type Props = Pick<AppScreenProps, 'navigation'> & ScreenWrapperProps;

/**
 * The popup is visible exactly while `toReject` is set, so there is no separate flag to keep in
 * step.
 */
interface State extends LoadedList<RecipientRequestRow> {
  toReject?: RecipientRequestRow;
}

/** Lists the people in India who ask the customer for money. */
class MoneyRequestsPage extends Component<Props, State> {
  static override contextType = AppContext;
  declare context: AppContextValue;

  override state: State = { hasFailed: false };

  stopVisits?: () => void;
  lists = new LatestRequest(this.props.makeAPICall);
  /**
   * Accepting and rejecting share this one instance, so that it covers both kinds of answer
   * together and not each on its own.
   */
  once = oneAtATime();

  override componentDidMount() {
    this.context.setContext({ lastLoginTime: undefined });
    // The first load comes from onEnter too, so mounting doesn't load the list itself. The
    // returned function has to be kept for unmounting.
    this.stopVisits = subscribeToVisits(this.props.navigation, {
      onEnter: () => {
        void this.load();
        // The result isn't used here, but the request goes out with either of the two lists.
        void fetchRelationships(this.props.makeAPICall);
      },
      onInvalidate: () => void this.load(silentReload),
      // The back key does nothing on this page.
      onBackKey: () => true,
    });
  }

  override componentWillUnmount() {
    this.stopVisits?.();
  }

  load = async (options?: AskOptions) => {
    const { userId, resCountryId } = await readCustomer();
    // `as const` keeps the column names as literal types. Plain arrays would widen them to string.
    const texts = [
      ...(['SRNO', 'NAME', 'AMOUNT', 'BANKNAME', 'ACCNO', 'ACCOUNTNUMBER'] as const),
      ...(['PURPOSE', 'TVOSTATUS'] as const),
    ];
    const request = GetMyRecipienRequesttList(userId, resCountryId);
    const list = await loadList(this, request, texts, options);
    // Without a result the state stays as it is, so rows that are already showing aren't lost.
    if (list) this.setState(list);
  };

  acceptRequest = (request: RecipientRequestRow) =>
    this.once(async () => {
      const acceptance = acceptDetails(await readCustomer(), request, 'A');
      const reply = await tryAsk(this.props.makeAPICall, acceptance);
      if (!reply) {
        // The request may have been accepted although the response was lost.
        await this.load();
        return;
      }
      // A refusal ends here with a toast. The customer stays on the page, and nothing is stored.
      if (!isSuccess(reply.status)) {
        this.context.ShowToast(errorToast(reply.message));
        return;
      }
      // Stored before leaving for the next page, and only if the row has an id. Otherwise an
      // earlier stored value stays.
      if (request.TVORIBID) storePrefData(StorageKey.TVORIBID, request.TVORIBID);
      this.props.navigation.navigate('SendMoneyForRegUser', {
        acceptReqAmount: request.AMOUNT,
        beneId: reply.tvoribBeneid,
      });
    });

  rejectRequest = () =>
    this.once(async () => {
      // The row is read before the state is cleared, as clearing closes the popup straight away.
      // If no row is left to reject, nothing is sent.
      const { toReject } = this.state;
      this.setState({ toReject: undefined });
      if (!toReject) return;
      const request = acceptDetails(await readCustomer(), toReject, 'R');
      // A failed request gives no reply instead of throwing. Both the toast and the change to the
      // row are then skipped, but the reload below still runs.
      const reply = await ignoreRequestFailure(sendChange(this.props.makeAPICall, request));
      if (reply && !isSuccess(reply.status)) {
        this.context.ShowToast(errorToast(reply.message));
        return;
      }
      if (reply) {
        // Marks the row as rejected without waiting for the reload. Rows are compared by identity,
        // so if a load has replaced them in the meantime, none matches and the newer rows stay
        // unchanged.
        this.setState(({ rows }) => ({
          rows: rows?.map((other) =>
            other === toReject ? { ...other, TVOSTATUS: 'REJECTED' } : other,
          ),
        }));
      }
      await reloadAfterChange(reply, this.load);
    });

  override render() {
    const { navigation, makeAPICall, measure } = this.props;
    // `rows` is undefined until a load succeeds. The default suits RequestRows, while EmptyList
    // gets the whole state and can tell a list that hasn't loaded from an empty one.
    const { rows = [], toReject } = this.state;
    return (
      <SignedInPage
        title="Manage Recipients"
        navigation={navigation}
        makeAPICall={makeAPICall}
        hasOwnScroll
      >
        <RequestRows
          style={responsive(contentStyles, 'page', measure)}
          rows={rows}
          source="requests"
          empty={
            <EmptyList
              list={this.state}
              text={messages.NO_RECIPIENT_REQUEST}
              onTryAgain={() => void this.load()}
            />
          }
          onAccept={this.acceptRequest}
          onReject={(toReject) => this.setState({ toReject })}
        />
        <DeleteConfirmPopup
          visible={Boolean(toReject)}
          heading="Reject Request"
          message="Are you sure you want to reject this request?"
          subject={[toReject?.NAME, toReject?.AMOUNT]}
          onDeleteClose={() => this.setState({ toReject: undefined })}
          onDeleteConfirm={this.rejectRequest}
        />
      </SignedInPage>
    );
  }
}

export default hocComponentFetcherWithLoader()(MoneyRequestsPage);
