/*
 * Shows the customer's recipients and lets the customer search them, view or delete one, and fill
 * in missing relationships. Each visit loads the list and the relationships into the state, from
 * which `render` derives the filtered rows, the warning and the Submit button. Relationship
 * choices collect in `chosen` and reach the service, merged into the full list, only on Submit. A
 * deletion runs from the row through a confirmation dialog to the service, then updates the rows
 * and reloads them. Viewing, deleting and saving share one guard, `once`.
 */
import { Component } from 'react';
import { Platform, View } from 'react-native';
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
import { messages } from '#/core/tables/messages';
import { isSuccess, type ApiResponse } from '#/core/transport/request';
import { relationshipsOf } from '#/recipients/relationships';
import { DeleteConfirmPopup } from '#/ui/DeleteConfirmPopup';
import { EmptyList } from '#/ui/EmptyList';
import { StandaloneButton } from '#/ui/StandaloneButton';
import { AlertDialog } from '#/ui/AlertDialog';
import { contentStyles } from '#/ui/styles/contentStyles';
import { responsive } from '#/ui/styles/responsive';
import { RecipientDetailsView } from './RecipientDetailsView';
import {
  deleteDetails,
  GetMyRecipientList,
  GetUpdateReceipent,
  GetViewDetails,
  type RecipientDetailsRecord,
  type RecipientListRow,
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

type Props = Pick<AppScreenProps, 'navigation'> & ScreenWrapperProps;

/**
 * The rows and the failure flag come from `LoadedList`. `rows` stays undefined until a list has
 * arrived, which keeps "not loaded" apart from "no recipients".
 */
interface State extends LoadedList<RecipientListRow> {
  /** Undefined while loading. */
  relationships?: string[];
  /**
   * Unsaved choices by recipient ID. They are kept apart from `rows`, so a reload of the list
   * doesn't discard them.
   */
  chosen: Relationships;
  searched: string;
  /**
   * While set, the details are shown in place of the list.
   */
  details?: RecipientDetailsRecord;
  /**
   * While set, the confirmation dialog is open for this recipient.
   */
  toDelete?: RecipientListRow;
  isNoticeOpen: boolean;
}

const relationshipsMissing = 'Please update relationship for all the recipients';

class RecipientsPage extends Component<Props, State> {
  static override contextType = AppContext;
  /**
   * Only gives the inherited field its type; `declare` creates no field of its own.
   */
  declare context: AppContextValue;

  override state: State = { hasFailed: false, chosen: {}, searched: '', isNoticeOpen: false };

  stopVisits?: () => void;
  relationships = relationshipsOf(this);
  /**
   * Field initialisers run after the constructor of `Component`, so `props` can be read here.
   */
  lists = new LatestRequest(this.props.makeAPICall);
  once = oneAtATime();

  override componentDidMount() {
    this.context.setContext({ lastLoginTime: undefined });
    // Loading hangs on visits rather than on mounting, so a customer who returns from adding a
    // recipient gets a fresh list. An invalidation reloads the list alone, with `silentReload`,
    // and leaves the relationships as they are.
    this.stopVisits = subscribeToVisits(this.props.navigation, {
      onEnter: () => {
        void this.load();
        void this.relationships.load();
      },
      onInvalidate: () => void this.load(silentReload),
      onBackKey: this.closeDetails,
    });
  }

  override componentWillUnmount() {
    this.stopVisits?.();
  }

  /**
   * An arrow function, because it is also handed to `reloadAfterChange` as a plain function and
   * would otherwise lose `this`.
   */
  load = async (options?: AskOptions) => {
    const { custId, instId } = await readCustomer();
    const texts = [
      ...(['BENENAME', 'NICKNAME', 'BANK', 'ACCNO', 'MASKEDACCNO'] as const),
      ...(['BENE_STATUS', 'BENESTATUS'] as const),
    ];
    const list = await loadList(this, GetMyRecipientList(custId, instId), texts, options);
    // Without a result, the state stays as it is, so rows that are already shown aren't wiped.
    if (list) this.setState(list);
    // On Android, each loaded list decides anew whether the notice is open: one recipient without
    // a relationship opens it, and an empty list closes it.
    if (list?.rows && Platform.OS === 'android') {
      this.setState({ isNoticeOpen: list.rows.some(lacksRelationship) });
    }
  };

  /**
   * Typing filters the loaded rows in `renderList` without a request. Clearing the text also loads
   * the list again.
   */
  search = (searched: string) => {
    this.setState({ searched });
    if (!searched) void this.load();
  };

  showDetails = (recipient: RecipientListRow) =>
    this.once(async () => {
      const request = GetViewDetails(await readCustomer(), recipient);
      const details = await tryAsk(this.props.makeAPICall, request);
      // Without details, the list simply stays in view.
      if (details) this.setState({ details });
    });

  closeDetails = () => this.setState({ details: undefined });

  deleteRecipient = () =>
    this.once(async () => {
      // The recipient is taken out of the state before the dialog closes, as clearing `toDelete`
      // would otherwise lose it. The dialog closes before the request is sent, not after the
      // answer.
      const { toDelete } = this.state;
      this.setState({ toDelete: undefined });
      if (!toDelete) return;
      const request = deleteDetails(await readCustomer(), toDelete);
      const reply = await ignoreRequestFailure(sendChange(this.props.makeAPICall, request));
      // A failed request leaves no reply, so there is no message from the service to show here.
      if (reply) this.tell(reply, messages.RECIPIENT_DELETE);
      if (isSuccess(reply?.status)) {
        this.context.setContext(transferWithout(toDelete));
        // Removes the row right away, so that it disappears even if the reload below fails. The
        // update works on the current rows, as they may have changed while the request was under
        // way.
        this.setState(({ rows }) => ({
          rows: rows?.filter(({ BENEID }) => BENEID !== toDelete.BENEID),
        }));
      }
      // Runs for a refused or lost reply too, since the customer then needs to see whether the
      // recipient still exists.
      await reloadAfterChange(reply, this.load);
    });

  /**
   * Builds on the current choices, so two quick choices for different recipients both survive: `{
   * P1: 'Brother' }` becomes `{ P1: 'Brother', P2: 'Sister' }`. A second choice for the same
   * recipient replaces the first.
   */
  chooseRelationship = ({ BENEID }: RecipientListRow, relationship: string) =>
    this.setState(({ chosen }) => ({ chosen: { ...chosen, [String(BENEID)]: relationship } }));

  saveRelationships = () =>
    this.once(async () => {
      // Takes all loaded rows, not those that match the search, because the service expects the
      // complete list.
      const rows = withRelationships(this.state.rows ?? [], this.state.chosen);
      // A single gap stops the whole save: with two of three relationships filled in, the toast
      // appears and nothing is sent.
      if (rows.some(lacksRelationship)) {
        this.context.ShowToast(errorToast(relationshipsMissing));
        return;
      }
      const request = GetUpdateReceipent(rows);
      const reply = await ignoreRequestFailure(sendChange(this.props.makeAPICall, request));
      // The choices stay in the state, so the customer can press Submit again without repeating
      // them.
      if (!reply) return;
      // A reply without a status counts as a success here. The status comes after the spread,
      // since an undefined one in the reply would otherwise overwrite it.
      this.tell({ ...reply, status: reply.status ?? 'success' }, 'Updated successfully');
      // The merged rows become the saved ones without a reload, which removes the warning and,
      // outside the browser, the pickers and the button. After a refusal, the rows and choices
      // stay as they were.
      if (isSuccess(reply.status ?? 'success')) this.setState({ rows, chosen: {} });
    });

  /**
   * The service's message is shown only for a refusal; a success shows the caller's text.
   */
  tell({ status, message }: ApiResponse, done: string) {
    this.context.ShowToast(isSuccess(status) ? { message: done } : errorToast(message));
  }

  navigateToAddRecipient = () => {
    this.context.setContext({ from: 'MyRecipientsList' });
    this.props.navigation.navigate('MyRecipients');
  };

  override render() {
    const { navigation, makeAPICall, measure } = this.props;
    const { details, toDelete, isNoticeOpen } = this.state;
    return (
      <SignedInPage
        title="Manage Recipients"
        navigation={navigation}
        makeAPICall={makeAPICall}
        hasOwnScroll
        detail={
          details && (
            <View style={responsive(contentStyles, 'page', measure)}>
              <RecipientDetailsView viewDetail={details} onPressCancel={this.closeDetails} />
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
        {isNoticeOpen && (
          <AlertDialog
            measure={measure}
            text={relationshipsMissing}
            onClose={() => this.setState({ isNoticeOpen: false })}
          />
        )}
      </SignedInPage>
    );
  }

  renderList() {
    const { rows = [], searched, chosen, relationships } = this.state;
    // Looks at the saved relationships, not at `chosen`. Otherwise, choosing the last missing one
    // would remove the pickers and the Submit button before anything was saved.
    const isIncomplete = rows.some(lacksRelationship);
    // In the browser, relationships can be changed at any time.
    const takesRelationships = Platform.OS === 'web' || isIncomplete;
    // The search narrows only the rows shown. The warning and the Submit button depend on all
    // rows, so they remain even if the search finds nobody.
    return (
      <RecipientRows
        style={responsive(contentStyles, 'page', this.props.measure)}
        rows={findRecipients(rows, searched)}
        source={searched}
        header={
          <RecipientTools
            searched={searched}
            warning={isIncomplete ? `${relationshipsMissing}.` : undefined}
            onSearch={this.search}
            onAdd={this.navigateToAddRecipient}
          />
        }
        empty={
          <EmptyList
            list={this.state}
            text={searched ? messages.NO_RECIPIENTS : messages.NO_RECIPIENT_MSG}
            onTryAgain={() => void this.load()}
          />
        }
        footer={
          rows.length > 0 && takesRelationships ? (
            <StandaloneButton nativeID="my_profile_contact_edit" onPress={this.saveRelationships}>
              Submit
            </StandaloneButton>
          ) : undefined
        }
        chosen={chosen}
        relationships={relationships}
        takesRelationships={takesRelationships}
        onOpenRelationships={this.relationships.onOpen}
        onRelationship={this.chooseRelationship}
        onDetails={this.showDetails}
        onDelete={(toDelete) => this.setState({ toDelete })}
      />
    );
  }
}

export default hocComponentFetcherWithLoader()(RecipientsPage);
