import { Component } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { SignedInPage } from '#/chrome/SignedInPage';
import { AppContext, type AppContextValue } from '#/core/AppContext';
import { readCustomer } from '#/core/customer';
import type { AppScreenProps } from '#/core/navigation/types';
import { askOrNothing, orNothing, type AskOptions } from '#/core/screen/ask';
import { afterChange, loadAfter, sendChange } from '#/core/screen/changes';
import { errorToast } from '#/core/screen/failures';
import { followVisits } from '#/core/screen/followVisits';
import { hocComponentFetcherWithLoader, type ScreenWrapperProps } from '#/core/screen/hoc';
import { LatestRequest } from '#/core/screen/LatestRequest';
import { oneAtATime } from '#/core/screen/oneAtATime';
import { storePrefData } from '#/core/store/deviceStore';
import { StorageKey } from '#/core/store/storageKeys';
import { messages } from '#/core/tables/messages';
import { isSuccess, type ApiResponse, type Request } from '#/core/transport/request';
import { refusesList, rowsOf } from '#/core/transport/rows';
import { relationshipsOf } from '#/recipients/relationships';
import { AppText } from '#/ui/AppText';
import { DeleteConfirmPopup } from '#/ui/DeleteConfirmPopup';
import { LoneButton } from '#/ui/LoneButton';
import { Question } from '#/ui/Question';
import { RetryNotice } from '#/ui/RetryNotice';
import { contentStyles } from '#/ui/styles/contentStyles';
import { fontSizes } from '#/ui/styles/palette';
import { responsive } from '#/ui/styles/responsive';
import { RecipientDetailsView } from './RecipientDetailsView';
import {
  acceptDetails,
  deleteDetails,
  GetMyRecipienRequesttList,
  GetMyRecipientList,
  GetUpdateReceipent,
  GetViewDetails,
  type ListReply,
  type RecipientDetailsRecord,
  type RecipientListRow,
  type RecipientRequestRow,
} from './recipientListRequests';
import {
  findRecipients,
  lacksRelationship,
  transferWithout,
  withRelationships,
  type Relationships,
} from './recipientRules';
import { RecipientRows } from './RecipientRows';
import { RecipientTools } from './RecipientTools';
import { RequestRows } from './RequestRows';

declare module '#/core/navigation/types' {
  interface RouteParams {
    MyRecipientRequest: RouteParams['MyRecipientList'];
  }
}

type Props = AppScreenProps<'MyRecipientList' | 'MyRecipientRequest'> & ScreenWrapperProps;

interface State {
  /** Absent until they have come. */
  recipients?: RecipientListRow[];
  requests?: RecipientRequestRow[];
  /** The last attempt to load the list that shows has failed. */
  hasFailed: boolean;
  /** Absent while they are on their way. */
  relationships?: string[];
  chosen: Relationships;
  searched: string;
  details?: RecipientDetailsRecord;
  toDelete?: RecipientListRow;
  toReject?: RecipientRequestRow;
  isNoticeOpen: boolean;
}

const relationshipsMissing = 'Please update relationship for all the recipients';

/** The customer's recipients, and the people in India who ask the customer for money. */
class MyRecipientList extends Component<Props, State> {
  static override contextType = AppContext;
  declare context: AppContextValue;

  override state: State = {
    hasFailed: false,
    chosen: {},
    searched: '',
    isNoticeOpen: false,
  };

  stopVisits?: () => void;
  relationships = relationshipsOf(this);
  lists = new LatestRequest(this.props.makeAPICall);
  once = oneAtATime();

  override componentDidMount() {
    this.context.setContext({ lastLoginTime: undefined });
    this.stopVisits = followVisits(this.props.navigation, {
      onEnter: () => this.loadAll(),
      onLateChange: () => void this.loadList(afterChange),
      onBackKey: this.closeDetails,
    });
  }

  override componentDidUpdate({ params }: Props) {
    if (params.showScreen === this.props.params.showScreen) return;
    this.setState({ hasFailed: false, details: undefined });
    void this.loadList();
  }

  override componentWillUnmount() {
    this.stopVisits?.();
  }

  get showsRequests() {
    return this.props.params.showScreen === '1';
  }

  /** The answer, or nothing without one; the usual toast has told why. */
  get = <Answer extends ApiResponse>(request: Request<Answer>) =>
    askOrNothing(this.props.makeAPICall, request);

  /** The answer with a list, or nothing when it is lost, overtaken or a refusal. */
  async getList<Answer extends ListReply<object>>(request: Request<Answer>, options?: AskOptions) {
    try {
      const reply = await this.lists.ask(request, options);
      if (!reply) return undefined;
      const hasFailed = refusesList(reply);
      if (hasFailed && !options?.isUntold) this.context.ShowToast(errorToast(reply.message));
      this.setState({ hasFailed });
      return hasFailed ? undefined : reply;
    } catch {
      this.setState({ hasFailed: true });
      return undefined;
    }
  }

  loadAll() {
    void this.loadList();
    void this.relationships.load();
  }

  loadList = (options?: AskOptions) =>
    this.showsRequests ? this.loadRequests(options) : this.loadRecipients(options);

  async loadRecipients(options?: AskOptions) {
    const { custId, instId } = await readCustomer();
    const reply = await this.getList(GetMyRecipientList(custId, instId), options);
    if (!reply) return;
    const recipients = rowsOf(reply.result, [
      ...(['BENENAME', 'NICKNAME', 'BANK', 'ACCNO', 'MASKEDACCNO'] as const),
      ...(['BENE_STATUS', 'BENESTATUS'] as const),
    ]);
    const isNoticeOpen = Platform.OS === 'android' && recipients.some(lacksRelationship);
    this.setState({ recipients, isNoticeOpen });
  }

  async loadRequests(options?: AskOptions) {
    const { userId, resCountryId } = await readCustomer();
    const reply = await this.getList(GetMyRecipienRequesttList(userId, resCountryId), options);
    if (!reply) return;
    const requests = rowsOf(reply.result, [
      ...(['SRNO', 'NAME', 'AMOUNT', 'BANKNAME', 'ACCNO', 'ACCOUNTNUMBER'] as const),
      ...(['PURPOSE', 'TVOSTATUS'] as const),
    ]);
    this.setState({ requests });
  }

  search = (searched: string) => {
    this.setState({ searched });
    if (!searched) void this.loadRecipients();
  };

  showDetails = (recipient: RecipientListRow) =>
    this.once(async () => {
      const details = await this.get(GetViewDetails(await readCustomer(), recipient));
      if (details) this.setState({ details });
    });

  closeDetails = () => this.setState({ details: undefined });

  deleteRecipient = () =>
    this.once(async () => {
      const { toDelete } = this.state;
      this.setState({ toDelete: undefined });
      if (!toDelete) return;
      const request = deleteDetails(await readCustomer(), toDelete);
      const reply = await orNothing(sendChange(this.props.makeAPICall, request));
      if (reply) this.tell(reply, messages.RECIPIENT_DELETE);
      if (isSuccess(reply?.status)) {
        this.context.setContext(transferWithout(toDelete));
        this.setState(({ recipients }) => ({
          recipients: recipients?.filter(({ BENEID }) => BENEID !== toDelete.BENEID),
        }));
      }
      await loadAfter(reply, this.loadList);
    });

  chooseRelationship = ({ BENEID }: RecipientListRow, relationship: string) =>
    this.setState(({ chosen }) => ({ chosen: { ...chosen, [String(BENEID)]: relationship } }));

  saveRelationships = () =>
    this.once(async () => {
      const recipients = withRelationships(this.state.recipients ?? [], this.state.chosen);
      if (recipients.some(lacksRelationship)) {
        this.context.ShowToast(errorToast(relationshipsMissing));
        return;
      }
      const request = GetUpdateReceipent(recipients);
      const reply = await orNothing(sendChange(this.props.makeAPICall, request));
      if (!reply) return;
      this.tell({ ...reply, status: reply.status ?? 'success' }, 'Updated successfully');
      if (isSuccess(reply.status ?? 'success')) this.setState({ recipients, chosen: {} });
    });

  acceptRequest = (request: RecipientRequestRow) =>
    this.once(async () => {
      const reply = await this.get(acceptDetails(await readCustomer(), request, 'A'));
      if (!reply) {
        // It may have been accepted all the same.
        await this.loadRequests();
        return;
      }
      if (!isSuccess(reply.status)) {
        this.tell(reply);
        return;
      }
      if (request.TVORIBID) storePrefData(StorageKey.TVORIBID, request.TVORIBID);
      this.props.navigation.navigate('SendMoneyForRegUser', {
        acceptReqAmount: request.AMOUNT,
        beneId: reply.tvoribBeneid,
      });
    });

  rejectRequest = () =>
    this.once(async () => {
      const { toReject } = this.state;
      this.setState({ toReject: undefined });
      if (!toReject) return;
      const request = acceptDetails(await readCustomer(), toReject, 'R');
      const reply = await orNothing(sendChange(this.props.makeAPICall, request));
      if (reply && !isSuccess(reply.status)) {
        this.tell(reply);
        return;
      }
      if (reply) {
        this.setState(({ requests }) => ({
          requests: requests?.map((other) =>
            other === toReject ? { ...other, TVOSTATUS: 'REJECTED' } : other,
          ),
        }));
      }
      await loadAfter(reply, this.loadList);
    });

  tell({ status, message }: ApiResponse, done?: string) {
    this.context.ShowToast(isSuccess(status) ? { message: done } : errorToast(message));
  }

  navigateToAddRecipient = () => {
    this.context.setContext({ from: 'MyRecipientsList' });
    this.props.navigation.navigate('MyRecipients');
  };

  override render() {
    const { navigation, makeAPICall, measure } = this.props;
    const { details, toDelete, toReject, isNoticeOpen } = this.state;
    return (
      <SignedInPage
        title="Manage Recipients"
        navigation={navigation}
        makeAPICall={makeAPICall}
        hasOwnScroll
        detail={
          details && (
            <View style={responsive(contentStyles, 'page', measure)}>
              <RecipientDetailsView
                viewDetail={details}
                onPressCancel={this.closeDetails}
                measure={measure}
              />
            </View>
          )
        }
      >
        {this.renderList()}
        <DeleteConfirmPopup
          visible={Boolean(toDelete)}
          heading="Delete Recipient"
          message="Are you sure you want to delete this recipient?"
          subject={[toDelete?.BENENAME, toDelete?.BANK, toDelete?.MASKEDACCNO]}
          onDeleteClose={() => this.setState({ toDelete: undefined })}
          onDeleteConfirm={this.deleteRecipient}
        />
        <DeleteConfirmPopup
          visible={Boolean(toReject)}
          heading="Reject Request"
          message="Are you sure you want to reject this request?"
          subject={[toReject?.NAME, toReject?.AMOUNT]}
          onDeleteClose={() => this.setState({ toReject: undefined })}
          onDeleteConfirm={this.rejectRequest}
        />
        {isNoticeOpen && (
          <Question
            measure={measure}
            text={relationshipsMissing}
            onClose={() => this.setState({ isNoticeOpen: false })}
          />
        )}
      </SignedInPage>
    );
  }

  renderList() {
    const { recipients, requests, searched, chosen, relationships } = this.state;
    const { showsRequests } = this;
    const list = {
      header: this.renderAbove(),
      empty: this.renderEmpty(),
      footer: this.renderBelow(),
      // On the phone, as the list is scrolled.
      first: 8,
      step: 4,
      source: showsRequests ? 'requests' : searched,
      style: [responsive(contentStyles, 'page', this.props.measure), styles.list],
    };
    if (showsRequests) {
      return (
        <RequestRows
          {...list}
          rows={requests ?? []}
          onAccept={this.acceptRequest}
          onReject={(toReject) => this.setState({ toReject })}
        />
      );
    }
    return (
      <RecipientRows
        {...list}
        rows={findRecipients(recipients ?? [], searched)}
        chosen={chosen}
        relationships={relationships}
        takesRelationships={this.takesRelationships}
        onOpenRelationships={this.relationships.onOpen}
        onRelationship={this.chooseRelationship}
        onDetails={this.showDetails}
        onDelete={(toDelete) => this.setState({ toDelete })}
      />
    );
  }

  get lacksRelationships() {
    return Boolean(this.state.recipients?.some(lacksRelationship));
  }

  /** In the browser relationships can be changed at any time. */
  get takesRelationships() {
    return Platform.OS === 'web' || this.lacksRelationships;
  }

  renderAbove() {
    if (this.showsRequests) return undefined;
    return (
      <RecipientTools
        searched={this.state.searched}
        warning={this.lacksRelationships ? `${relationshipsMissing}.` : undefined}
        onSearch={this.search}
        onAdd={this.navigateToAddRecipient}
      />
    );
  }

  renderEmpty() {
    const { recipients, requests, searched, hasFailed } = this.state;
    if (hasFailed) return <RetryNotice onPress={() => void this.loadList()} />;
    if (!(this.showsRequests ? requests : recipients)) return undefined;
    const text = searched ? messages.NO_RECIPIENTS : messages.NO_RECIPIENT_MSG;
    return (
      <AppText aria-live="polite" style={styles.empty}>
        {this.showsRequests ? messages.NO_RECIPIENT_REQUEST : text}
      </AppText>
    );
  }

  renderBelow() {
    const hasRows = Boolean(this.state.recipients?.length);
    if (this.showsRequests || !hasRows || !this.takesRelationships) return undefined;
    return (
      <LoneButton nativeID="my_profile_contact_edit" onPress={this.saveRelationships}>
        Submit
      </LoneButton>
    );
  }
}

const styles = StyleSheet.create({
  list: { gap: 16 },
  empty: { paddingVertical: 48, textAlign: 'center', fontSize: fontSizes.body },
});

export default hocComponentFetcherWithLoader()(MyRecipientList);
