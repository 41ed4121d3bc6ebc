/*
 * Shows the customer's transfers, filters them by view and search text, and carries out the
 * actions of each row. Entering the page, choosing a view or emptying the search leads to load,
 * which puts the rows into the state; render then filters them without another request. Row
 * actions run through one shared guard. Cancelling and changing a favourite patch the row at once
 * and then reload, because the service has the final say. A receipt or a cancellation prompt is
 * open as long as its state field is set.
 */
import { Component, createRef } from 'react';
import { AppState, Platform, StyleSheet, View } from 'react-native';
import type { PageHandle } from '#/chrome/PageFrame';
import { SignedInPage } from '#/chrome/SignedInPage';
import { AppContext, type AppContextValue } from '#/core/AppContext';
import { readCustomer, type Customer } from '#/core/customer';
import type { AppScreenProps } from '#/core/navigation/types';
import { tryAsk, ignoreRequestFailure, type AskOptions } from '#/core/screen/ask';
import { silentReload, reloadAfterChange, sendChange } from '#/core/screen/changes';
import { errorToast, showFailure } from '#/core/screen/failures';
import { subscribeToVisits } from '#/core/screen/subscribeToVisits';
import { acknowledgeListedTransfers } from '#/payment/sentTransfers';
import { hocComponentFetcherWithLoader, type ScreenWrapperProps } from '#/core/screen/hoc';
import { LatestRequest } from '#/core/screen/LatestRequest';
import { loadList, type LoadedList } from '#/core/screen/loadList';
import { oneAtATime } from '#/core/screen/oneAtATime';
import { messages } from '#/core/tables/messages';
import { isSuccess, type ApiResponse, type Request } from '#/core/transport/request';
import { QuickwireTransferSteps } from '#/receipts/QuickwireTransferSteps';
import { withTrackNo } from '#/receipts/receiptFacts';
import { ReceiptPopup } from '#/receipts/ReceiptPopup';
import { addRemoveFavourite, viewReceipt, type ReceiptData } from '#/receipts/receiptRequests';
import { TidalReceiptPopup } from '#/receipts/wire/TidalReceiptPopup';
import { hasCompleteDetails } from '#/sendmoney/customerDetails';
import { FixedRupeeAlert } from '#/sendmoney/FixedRupeeAlert';
import { doRepeatTransaction } from '#/sendmoney/repeatTransfer';
import { DeleteConfirmPopup } from '#/ui/DeleteConfirmPopup';
import { EmptyList } from '#/ui/EmptyList';
import { SearchField } from '#/ui/SearchField';
import { SelectBox } from '#/ui/SelectBox';
import { contentStyles } from '#/ui/styles/contentStyles';
import { isBelow, responsive } from '#/ui/styles/responsive';
import { type MenuContextProps, withMenuContext } from '#/ui/withMenuContext';
import { EStatementForm } from './EStatementForm';
import {
  CancelTransactions,
  GetAllTransactionList,
  GetFavoriteTransactionList,
  type TransactionRecord,
} from './historyRequests';
import { TransactionListMobile } from './TransactionListMobile';
import { awaitsWire, findTransactions, isWired } from './transactionRows';

type Props = AppScreenProps<'MyTransaction'> & ScreenWrapperProps & MenuContextProps;

/**
 * Everything a receipt needs, kept together so that it stays the same while the list behind it
 * reloads.
 */
interface OpenReceipt {
  transaction: TransactionRecord;
  receipt: ReceiptData;
  customer: Customer;
}

interface State extends LoadedList<TransactionRecord> {
  /** "All", "Favourites" or "Statements". */
  selectedTab: string;
  /** The text in the search field. */
  searchVariable: string;
  /** The text that filters the list. Another view starts unfiltered, until the search changes. */
  searched: string;
  toCancel?: TransactionRecord;
  openReceipt?: OpenReceipt;
}

/**
 * The view names double as the values of selectedTab, which the code compares with All, Favourites
 * and Statements.
 */
const views = messages.TRANSACITION_TYPE.map(({ value }) => value);

/** The customer's past transfers, with the actions for each. */
class MyTransaction extends Component<Props, State> {
  static override contextType = AppContext;
  /**
   * Adds a type only. A real field would be initialised to undefined over the context that React
   * passes in.
   */
  declare context: AppContextValue;

  override state: State = {
    selectedTab: 'All',
    hasFailed: false,
    searchVariable: '',
    searched: '',
  };

  frame = createRef<PageHandle>();
  stopVisits?: () => void;
  /**
   * Cancelling, repeating, opening a receipt and changing a favourite share this one guard, so
   * they count as a single group.
   */
  once = oneAtATime();
  lists = new LatestRequest(this.props.makeAPICall);

  override componentDidMount() {
    this.context.setContext({ lastLoginTime: undefined });
    this.stopVisits = subscribeToVisits(this.props.navigation, {
      onEnter: () => {
        // Closes what was open on the last visit. The view and the search are left alone, so a
        // returning customer finds them as they were.
        this.setState({ toCancel: undefined, openReceipt: undefined });
        void this.load();
      },
      // Unlike entering, this leaves an open receipt or prompt in place while the rows are
      // refreshed.
      onInvalidate: () => void this.load(silentReload),
      onBackKey: () => {
        // Returns true only if there was a receipt to close, which tells the caller whether the
        // key has been used.
        if (!this.state.openReceipt) return false;
        this.closeReceipt();
        return true;
      },
    });
  }

  override componentWillUnmount() {
    this.stopVisits?.();
  }

  /** Returns the response, or undefined if the request failed, which a toast has then reported. */
  get = <Answer extends ApiResponse>(request: Request<Answer>) =>
    tryAsk(this.props.makeAPICall, request);

  /** Loads the list of the selected view. The current rows stay until it arrives. */
  load = async (options?: AskOptions) => {
    // Read before the first wait, so the rest of the method refers to the view that was requested,
    // even if the customer switches meanwhile.
    const { selectedTab } = this.state;
    if (selectedTab === 'Statements') return;
    const customer = await readCustomer();
    // Taken before the request leaves. A transfer sent after this moment may be missing from the
    // list without that meaning anything.
    const askedAt = Date.now();
    const request =
      selectedTab === 'All'
        ? GetAllTransactionList(customer)
        : GetFavoriteTransactionList(customer);
    // The fields that TransactionRecord declares as plain strings. REFTRACKNO may be null and
    // BENEID has its own type, so they aren't named here.
    const texts = [
      ...(['TRACKNO', 'NAME', 'AMOUNT', 'FAVOURITETXN'] as const),
      ...(['STATDESC', 'STATCODE', 'PRODUCTDESC'] as const),
    ];
    const list = await loadList(this, request, texts, options);
    if (list) this.setState(list);
    // A list that loads in a background tab hasn't been seen by the customer.
    if (list?.rows && selectedTab === 'All' && AppState.currentState !== 'background') {
      // Uses the rows as loaded, not as filtered by the search, since a filtered-out transfer is
      // still listed. Favourites are excluded above because a transfer missing from that view may
      // well exist.
      const trackNos = list.rows.map(({ TRACKNO }) => TRACKNO);
      void acknowledgeListedTransfers(customer.custId, trackNos, askedAt);
    }
  };

  clickOnTabs = (selectedTab: string) => {
    // Must come before the new load. A response still pending for the previous view would
    // otherwise fill the new one with the wrong rows.
    this.lists.discardPending();
    const none = { rows: undefined, searched: '', hasFailed: false };
    // The load waits for the state to be applied because it reads selectedTab from there; called
    // directly, it could request the previous view again. Dropping the rows keeps transfers of the
    // old view from showing under the new name.
    this.setState({ selectedTab, ...none }, () => void this.load());
  };

  search = (searchVariable: string) => {
    // Both fields change together here; elsewhere only searched is reset, which leaves the typed
    // text in the field. Typing "vik" filters the loaded rows three times and sends nothing.
    this.setState({ searchVariable, searched: searchVariable });
    // Blank text, spaces included, shows the whole list, so this is the moment to refresh it.
    if (!searchVariable.trim()) void this.load();
  };

  cancelTransaction = () =>
    this.once(async () => {
      const { toCancel } = this.state;
      // Closes the prompt before the request starts. A second confirmation then finds no transfer
      // and stops at the next line.
      this.setState({ toCancel: undefined });
      if (!toCancel) return;
      const request = CancelTransactions(await readCustomer(), toCancel.TRACKNO);
      const reply = await ignoreRequestFailure(sendChange(this.props.makeAPICall, request));
      // The exact text decides, not the status. Any other reply is shown in its own words and
      // doesn't touch the row.
      if (reply?.message === 'Transaction cancelled successfully.') {
        this.context.ShowToast({ message: 'Transaction has been cancelled successfully' });
        this.showChange(toCancel, { STATDESC: 'Request Cancelled' });
      } else if (reply) {
        this.context.ShowToast(errorToast(reply.message));
      }
      // Runs without a reply too: the service may have cancelled the transfer although its
      // response was lost, and only a fresh list can tell.
      await this.reloadAfter(reply);
    });

  /** Shows a change at once, even if reloading the list fails. */
  showChange(changed: TransactionRecord, change: TransactionRecord) {
    // Finds the row by object identity. If a reload has replaced the rows meanwhile, none matches
    // and the newer data stays as it is.
    this.setState(({ rows }) => ({
      rows: rows?.map((row) => (row === changed ? { ...row, ...change } : row)),
    }));
  }

  /** Reloads the list after a change. It's unfiltered until the search changes. */
  reloadAfter(reply?: ApiResponse) {
    this.setState({ searched: '' });
    return reloadAfterChange(reply, this.load);
  }

  repeatTransaction = ({ TRACKNO = '', BENEID }: TransactionRecord) =>
    this.once(async () => {
      const { props, context } = this;
      try {
        if (await hasCompleteDetails(props.makeAPICall, context)) {
          // The row's menu stays open for this action, so it has to be closed here, once the
          // details are known to be complete.
          void props.ctx.menuActions.closeMenu();
          await doRepeatTransaction(TRACKNO, BENEID, props, this.context);
        } else {
          context.ShowToast(
            errorToast(
              'Kindly update the Occupation and Beneficiary relationship details before proceeding with Transaction',
            ),
          );
        }
      } catch (failure) {
        showFailure(context, failure);
      }
    });

  showReceipt = (transaction: TransactionRecord) =>
    this.once(async () => {
      const customer = await readCustomer();
      const receipt = await this.get(viewReceipt(customer, transaction.TRACKNO));
      // The failed request has already been reported, so a second toast would be redundant.
      if (!receipt) return;
      if (!isSuccess(receipt.status)) {
        this.context.ShowToast(errorToast('something went wrong'));
        return;
      }
      // Stores the customer the receipt was requested for, which spares the render method from
      // reading it asynchronously.
      this.setState({
        openReceipt: { transaction, receipt: withTrackNo(receipt, transaction.TRACKNO), customer },
      });
    });

  closeReceipt = () => this.setState({ openReceipt: undefined });

  changeFavourite = (transaction: TransactionRecord) =>
    this.once(async () => {
      const { TRACKNO, FAVOURITETXN } = transaction;
      // The second argument is the wanted state: Y asks for removal, while N or a missing value
      // asks for addition.
      const request = addRemoveFavourite(TRACKNO, FAVOURITETXN !== 'Y');
      const reply = await ignoreRequestFailure(sendChange(this.props.makeAPICall, request));
      // A refusal means nothing changed, so there is no reload. A missing reply skips both
      // branches and reloads, since the change may have been made.
      if (reply && !isSuccess(reply.status)) {
        this.context.ShowToast(errorToast('something went wrong'));
        return;
      }
      if (reply) {
        // The reply tells which way the change went, so the star follows the service even if the
        // row was out of date. A success with any other message counts as a removal.
        const isAdded = reply.message === messages.ADD_FAV_MESSAGE;
        const change = isAdded ? messages.ADD_FAV : messages.REMOVE_FAV;
        this.context.ShowToast({ message: `Transaction ${change}` });
        this.showChange(transaction, { FAVOURITETXN: isAdded ? 'Y' : 'N' });
      }
      await this.reloadAfter(reply);
    });

  override render() {
    const { navigation, makeAPICall, measure } = this.props;
    const { selectedTab, toCancel, openReceipt } = this.state;
    // Selects the body and also who scrolls: the list scrolls itself, while the form relies on the
    // page.
    const isStatements = selectedTab === 'Statements';
    return (
      <SignedInPage
        ref={this.frame}
        title="My Transactions"
        navigation={navigation}
        makeAPICall={makeAPICall}
        hasOwnScroll={!isStatements}
        detail={openReceipt && this.renderReceipt(openReceipt)}
      >
        <View style={[responsive(contentStyles, 'page', measure), styles.content]}>
          {this.renderTools()}
          {isStatements ? <EStatementForm makeAPICall={makeAPICall} /> : this.renderList()}
        </View>
        <DeleteConfirmPopup
          visible={Boolean(toCancel)}
          heading="Cancel Transaction"
          message="Are you sure you want to cancel this transaction?"
          subject={[toCancel?.TRACKNO, toCancel?.AMOUNT, toCancel?.NAME]}
          onDeleteClose={() => this.setState({ toCancel: undefined })}
          onDeleteConfirm={this.cancelTransaction}
        />
        <FixedRupeeAlert />
      </SignedInPage>
    );
  }

  renderTools() {
    const { selectedTab, searchVariable } = this.state;
    return (
      <View style={styles.tools}>
        <View style={isBelow[480](this.props.measure) ? styles.wholeLine : styles.view}>
          <SelectBox label="Show" value={selectedTab} choices={views} onSelect={this.clickOnTabs} />
        </View>
        {selectedTab !== 'Statements' && (
          <View style={styles.search}>
            <SearchField
              placeholder="Track ID / Beneficiary name"
              value={searchVariable}
              onChangeText={this.search}
              onSearch={() => this.search(searchVariable)}
            />
          </View>
        )}
      </View>
    );
  }

  renderList() {
    // The state keeps all rows and the filter runs at each render. Missing rows become an empty
    // array for the list, while EmptyList gets the state itself, where rows that haven't loaded
    // differ from an empty result.
    const { rows = [], searched, selectedTab } = this.state;
    return (
      <TransactionListMobile
        transactions={findTransactions(rows, searched)}
        source={`${selectedTab} ${searched}`}
        empty={
          <EmptyList
            list={this.state}
            text={
              selectedTab === 'Favourites'
                ? 'No transaction set as favourite'
                : 'Currently there are no transactions'
            }
            onTryAgain={() => void this.load()}
          />
        }
        onPressCancel={(toCancel) => this.setState({ toCancel })}
        doRepeatTransaction={this.repeatTransaction}
        onClickReceipt={this.showReceipt}
        addRemoveFavourite={this.changeFavourite}
      />
    );
  }

  renderReceipt({ transaction, receipt, customer }: OpenReceipt) {
    // The order matters: a wired transfer gets its receipt, one still awaiting its wire gets the
    // steps to follow, and what remains gets the ordinary receipt.
    if (isWired(transaction)) {
      return (
        <TidalReceiptPopup
          tidalReciptData={receipt}
          onClickCancel={this.closeReceipt}
          scrollTop={() => this.frame.current?.scrollToTop()}
        />
      );
    }
    if (awaitsWire(transaction)) {
      return (
        <QuickwireTransferSteps
          quickwireReciptData={receipt}
          curValue={customer.currency}
          onClickCancel={this.closeReceipt}
        />
      );
    }
    return (
      <ReceiptPopup
        res={receipt}
        senderName={customer.name}
        selectedFrequency={transaction.REFTRACKNO == null ? undefined : 'Recurring'}
        statusCheck={transaction.STATCODE}
        onClickCancel={this.closeReceipt}
      />
    );
  }
}

/**
 * In a row 600 wide the selector takes 216 and the search starts at 300; with the gap of 16 that
 * makes 532, so both fit on one line and the search grows into the rest.
 */
const styles = StyleSheet.create({
  // In the phone app the list scrolls below the tools; in the browser the whole page scrolls.
  content: { flexGrow: 1, flexShrink: Platform.OS === 'web' ? 0 : 1 },
  tools: { flexDirection: 'row', flexWrap: 'wrap', gap: 16 },
  wholeLine: { width: '100%' },
  view: { width: '36%', maxWidth: 220 },
  search: { flexGrow: 1, flexBasis: '50%', minWidth: 0 },
});

/**
 * The inner wrapper provides the menu context that repeatTransaction uses to close a row's menu.
 */
export default hocComponentFetcherWithLoader()(withMenuContext(MyTransaction));
