/*
 * Loads the customer's accounts on each visit and shows them in two tabs, with dialogs for
 * details, deletion and statements. On entering, it first loads the list and then, if a partner
 * visit is open, hides the list and requests the result, which leads to another page, a statement
 * upload or a fresh list. Three fields outside the React state steer this: `isResultDue`,
 * `isResultOnItsWay` and the shared guard `once`. Changes to an account end in a reload, so that
 * the list shows what the service has.
 */
import { Component } from 'react';
import { StyleSheet, View } from 'react-native';
import type { AccountVerificationTarget } from '#/accounts/accountTarget';
import { forgetNewAccount } from '#/accounts/add/newAccount';
import {
  forgetVisit,
  partnerAddress,
  readOpenVisit,
  storeHandOff,
  type OpenVisit,
} from '#/accounts/proof/handOff';
import { PartnerPages } from '#/accounts/proof/PartnerPages';
import { accountOfResult, nextStepOf } from '#/accounts/proof/partnerResult';
import {
  actYodleeVerifyCheckService,
  addYodleeFlag,
  subDollarVerification,
  yodleePostService,
  type CheckReply,
  type PartnerVerificationResult,
} from '#/accounts/proof/proofRequests';
import { StatementUpload } from '#/accounts/proof/StatementUpload';
import { SignedInPage } from '#/chrome/SignedInPage';
import { AppContext, type AppContextValue } from '#/core/AppContext';
import { type Customer, readCustomer } from '#/core/customer';
import type { PartnerHandOff } from '#/core/navigation/start';
import type { AppScreenProps } from '#/core/navigation/types';
import { tryAsk, ignoreRequestFailure, type AskOptions } from '#/core/screen/ask';
import { silentReload, reloadAfterChange, sendChange } from '#/core/screen/changes';
import { errorToast } from '#/core/screen/failures';
import { subscribeToVisits } from '#/core/screen/subscribeToVisits';
import { hocComponentFetcherWithLoader, type ScreenWrapperProps } from '#/core/screen/hoc';
import { LatestRequest } from '#/core/screen/LatestRequest';
import { oneAtATime } from '#/core/screen/oneAtATime';
import { PageLeftError } from '#/core/screen/PageVisits';
import { settings } from '#/core/settings';
import { storePrefData } from '#/core/store/deviceStore';
import { StorageKey } from '#/core/store/storageKeys';
import { messages } from '#/core/tables/messages';
import { isSuccess, type ApiResponse, type Request } from '#/core/transport/request';
import { DeleteConfirmPopup } from '#/ui/DeleteConfirmPopup';
import { EmptyList } from '#/ui/EmptyList';
import { contentStyles } from '#/ui/styles/contentStyles';
import { responsive } from '#/ui/styles/responsive';
import { TabPages } from '#/ui/TabPages';
import { WhiteButton } from '#/ui/WhiteButton';
import {
  accountsOf,
  deleteMyAccounts,
  isDeleted,
  MyBankAccountList,
  type SenderAccountRow,
} from './accountListRequests';
import { AccountRows, capitalised } from './AccountRows';
import { customerTypeOf, targetOf, type StatusAction } from './accountStatus';
import { ViewBankDetailsPopup } from './ViewBankDetailsPopup';

declare module '#/core/store/deviceStore' {
  interface StoredValues {
    /** Set when the customer starts to add an account from the list, to return there. */
    from_screen: 'manage-my-account';
  }
}

type Props = AppScreenProps<'ManageMyAccounts'> & ScreenWrapperProps;

interface State {
  /** The two kinds of accounts; undefined until loaded. */
  online?: SenderAccountRow[];
  offline?: SenderAccountRow[];
  /**
   * Passed to the empty list alone. Rows from an earlier load stay in the state when a reload
   * fails.
   */
  hasFailed: boolean;
  /** Hides the list until the partner's result is known, as it may lead to another page. */
  isHidden: boolean;
  details?: SenderAccountRow;
  /**
   * Opens the confirmation; undefined closes it.
   */
  toDelete?: SenderAccountRow;
  /** The account for which a bank statement is needed. */
  statement?: AccountVerificationTarget;
  /**
   * Opens the partner's pages while set. `onCloseWebView` clears it and then asks for the result.
   */
  partnerVisit?: PartnerHandOff;
}

const REVERIFY_AT_PARTNER =
  'Kindly reverify your account. You will be redirected to our partner website through 128 bit encrypted secure channel.It may take some time to verify your account at partners  website. Please wait and do not close the browser.';

/**
 * Lists the customer's own accounts, from which transfers are paid. Every way to verify an account
 * ends here: after a visit to the verification partner, the page first requests the result.
 */
class ManageMyAccounts extends Component<Props, State> {
  static override contextType = AppContext;
  /**
   * `declare` gives the context a type without creating a field.
   */
  declare context: AppContextValue;

  override state: State = { hasFailed: false, isHidden: false };

  /**
   * One instance for all loads of the list, so that they are compared with each other. `load`
   * changes nothing if it hands back no reply.
   */
  lists = new LatestRequest(this.props.makeAPICall);
  stopVisits?: () => void;
  /** Whether the next load requests the partner's result. After a failure, the next visit does. */
  isResultDue = false;
  /**
   * True from just before the result is requested until the answer or its loss. A customer who
   * returns in between must not cause a second request.
   */
  isResultOnItsWay = false;
  /**
   * Shared by `register`, `verifyAgain` and `deleteAccount`, so that they are kept apart from each
   * other and not just from themselves.
   */
  once = oneAtATime();

  override componentDidMount() {
    this.stopVisits = subscribeToVisits(this.props.navigation, {
      onEnter: this.loadWithResult,
      // Doesn't go through `loadWithResult`: the list can be invalidated while the customer is
      // still at the partner, when there is no result to request yet.
      onInvalidate: () => void this.load(silentReload),
    });
  }

  override componentWillUnmount() {
    this.stopVisits?.();
  }

  /** Returns undefined if the response is lost, which the usual toast reports. */
  get = <Answer extends ApiResponse>(request: Request<Answer>, options?: AskOptions) =>
    tryAsk(this.props.makeAPICall, request, options);

  loadWithResult = () => {
    // Assigned on each entry, so it can also switch the request off: if the result is still on its
    // way, this load just refreshes the list.
    this.isResultDue = !this.isResultOnItsWay;
    void this.load();
  };

  load = async (options?: AskOptions) => {
    const customer = await readCustomer();
    // Read before the list is requested, so a visit that is stored while the list is loading isn't
    // mistaken for a finished one.
    const visit = await readOpenVisit();
    try {
      const reply = await this.lists.ask(MyBankAccountList(customer), options);
      if (!reply) return;
      // If the list is refused or fails, the flag stays set, and a later load still requests the
      // result.
      if (isSuccess(reply.status) && this.isResultDue) {
        // Later loads of the list must not request the result again.
        this.isResultDue = false;
        if (visit) {
          // `finishVisit` ends by leaving the page or loading the list again, so the rows of this
          // reply aren't shown.
          await this.finishVisit(customer, visit);
          return;
        }
      }
      // Also reveals the list that `finishVisit` or `onCloseWebView` has hidden.
      this.setState({ isHidden: false, hasFailed: !isSuccess(reply.status) });
      if (isSuccess(reply.status)) {
        this.setState({ online: accountsOf(reply.achAcc), offline: accountsOf(reply.bankAcc) });
      }
    } catch (failure) {
      // A customer who has left sees no error; the next entry loads the list again. Other failures
      // reveal the page so that the empty list can offer another try.
      if (!(failure instanceof PageLeftError)) this.setState({ isHidden: false, hasFailed: true });
    }
  };

  async finishVisit(customer: Customer, visit: OpenVisit) {
    // Set before the request is awaited, because the page can be left and entered again in the
    // meantime.
    this.isResultOnItsWay = true;
    this.setState({ isHidden: true });
    // The request continues if the customer leaves the page, so its answer can still close the
    // visit.
    const result = await this.get(yodleePostService(customer, visit), { outlivesPage: true });
    // Reached after a lost response too, since `get` then returns undefined. The visit stays
    // stored in that case, and the next entry requests the result again.
    this.isResultOnItsWay = false;
    // Otherwise the next visit to the page would request the result again.
    if (result) await forgetVisit();
    // Customers who have left the page find the outcome in the list.
    if (this.props.makeAPICall.visits?.isAway) return;
    // With no result, or one that keeps the customer here, the reload below shows the list. It
    // can't request the result again, as `isResultDue` is already false.
    if (result && this.leaveAfter(result, visit)) return;
    await this.load();
  }

  /** Acts on the partner's result. Returns true if that leads to another page. */
  leaveAfter(result: PartnerVerificationResult, visit: OpenVisit) {
    const { navigate } = this.props.navigation;
    const { leadsTo, complaint } = nextStepOf(result);
    const account = accountOfResult(result, visit);
    // Shown whatever the next step is, so a complaint may accompany a move to another page.
    if (complaint) this.context.ShowToast(errorToast(complaint));
    if (leadsTo === 'Reverification') navigate('Reverification', { yodPostRes: account });
    if (leadsTo === 'YodleeThankYouPage') navigate('YodleeThankYouPage');
    // The upload opens on top of this page, so this case returns false and the list is reloaded
    // behind it.
    if (leadsTo === 'statement') this.setState({ statement: account });
    return leadsTo === 'Reverification' || leadsTo === 'YodleeThankYouPage';
  }

  onStatus = (action: StatusAction, account: SenderAccountRow, status?: string) => {
    const { navigate } = this.props.navigation;
    // The first two actions open another page, `uploadStatement` opens a dialog here, and the last
    // two send requests and are guarded by `once`.
    switch (action) {
      case 'typeDeposits':
        return navigate('SubDollarVerification', { achid: account.ACHACNID });
      case 'verify':
        return navigate('Reverification', { yodPostRes: targetOf(account, status) });
      case 'uploadStatement':
        return this.askForStatement(account, customerTypeOf(account, status));
      case 'register':
        return void this.register(account);
      case 'verifyAgain':
        return void this.verifyAgain(account);
    }
  };

  askForStatement(account: SenderAccountRow, yodCustType: string) {
    const nickName = account.NICKNAME ?? '';
    // Setting the state opens the upload. The spread comes first so that the nickname and customer
    // type given here win over those from `targetOf`.
    this.setState({ statement: { ...targetOf(account), nickName, yodCustType } });
  }

  /** Registers an account again that was disabled after wrong entries. */
  register = ({ ACHACNID }: SenderAccountRow) =>
    this.once(async () => {
      const { details, custId, instId } = await readCustomer();
      // The values after the action are positional, so their order matters: account id, email,
      // customer id, instance id.
      const request = subDollarVerification(
        'reregister',
        ...[ACHACNID, details?.emailId, custId, instId],
      );
      // A failure is absorbed here, so the reload below runs either way and shows whether the
      // account was registered again.
      await ignoreRequestFailure(sendChange(this.props.makeAPICall, request));
      await this.load();
    });

  verifyAgain = (account: SenderAccountRow) =>
    this.once(async () => {
      const { ShowToast } = this.context;
      const check = await this.get(actYodleeVerifyCheckService(account.ACHACNID));
      if (!check) return;
      // Turned into text so that 8 and '8' are treated alike. An unsuccessful status gives
      // undefined, which ends in the error message below.
      const dueStep = isSuccess(check.status) ? String(check.yodleeFlag) : undefined;
      // '8' leads to the partner, 'N' to a bank statement, and 'V' needs nothing from the
      // customer, so no message appears. Any other value is reported as an error.
      if (dueStep === '8') {
        ShowToast({ message: REVERIFY_AT_PARTNER });
        // A lost response stops here, before the customer is sent to the partner.
        if (await this.get(addYodleeFlag(account.ACHACNID, account.YODLEEFLAG))) {
          await this.leaveForPartner(check, account);
        }
      } else if (dueStep === 'N') {
        ShowToast({ message: 'Kindly reverify your account' });
        this.askForStatement(account, 'newuser');
      } else if (dueStep !== 'V') {
        ShowToast(errorToast('SOMETHING WENT WRONG'));
      }
    });

  async leaveForPartner(check: CheckReply, account: SenderAccountRow) {
    // Awaited before the partner's pages open, because closing them makes the page look for the
    // stored visit.
    await storeHandOff(check, targetOf(account));
    this.context.ShowToast({ message: messages.VERIFIED_ADDED_SUCCESS });
    if (partnerAddress(check)) {
      // The result is due when the customer is back, not if the list reloads before.
      this.setState({ partnerVisit: check });
    } else {
      // Without an address there are no partner pages whose closing would request the result, so
      // it is marked as due here. The load after the statement dialog closes then requests it.
      this.isResultDue = true;
      this.askForStatement(account, 'newuser');
    }
  }

  onCloseWebView = () => {
    // Closing the pages and hiding the list happen in one update, so the old rows don't appear
    // before the result is known.
    this.setState({ partnerVisit: undefined, isHidden: true });
    this.loadWithResult();
  };

  /**
   * Serves for cancelling, success and failure of the upload alike. It calls `load` directly,
   * which respects a result marked as due but doesn't mark one itself.
   */
  closeStatement = () => {
    this.setState({ statement: undefined });
    void this.load();
  };

  deleteAccount = () =>
    this.once(async () => {
      const { toDelete } = this.state;
      // Closes the dialog before the request starts. The account was taken from the state first,
      // and a second confirmation finds none and stops.
      this.setState({ toDelete: undefined });
      if (!toDelete) return;
      const request = deleteMyAccounts(await readCustomer(), toDelete);
      // Undefined if the request failed. Then neither message below appears, and the reload shows
      // whether the account is still there.
      const reply = await ignoreRequestFailure(sendChange(this.props.makeAPICall, request));
      if (reply && isDeleted(reply)) {
        this.context.ShowToast({ message: 'Account deleted successfully' });
        // Compares the row objects themselves, as `ACHACNID` may be missing.
        const stays = (account: SenderAccountRow) => account !== toDelete;
        // Filters the rows the state holds at that moment, which a reload may have replaced since
        // the dialog opened. Lists that were never loaded stay undefined.
        this.setState(({ online, offline }) => ({
          online: online?.filter(stays),
          offline: offline?.filter(stays),
        }));
      } else if (reply) {
        this.context.ShowToast(errorToast(reply.message));
      }
      // Follows a deletion, a refusal and a lost response; in the last case the account may be
      // gone although no reply said so.
      await reloadAfterChange(reply, this.load);
    });

  addAccount = () => {
    // Comes before the navigation because the first step reads the stored account when it opens;
    // entries from an earlier attempt would otherwise fill it.
    forgetNewAccount();
    storePrefData(StorageKey.FROM_SCREEN, 'manage-my-account');
    this.props.navigation.navigate('NewAddAccount');
  };

  override render() {
    const { navigation, makeAPICall, measure } = this.props;
    const { isHidden, details, toDelete, statement } = this.state;
    return (
      <PartnerPages visit={this.state.partnerVisit} onClose={this.onCloseWebView}>
        <SignedInPage
          title="Manage My Accounts"
          navigation={navigation}
          makeAPICall={makeAPICall}
          hasOwnScroll
        >
          <View style={[responsive(contentStyles, 'page', measure), styles.page]}>
            {!isHidden && this.renderAccounts()}
          </View>
          {details && (
            <ViewBankDetailsPopup
              viewDetail={details}
              onPressClose={() => this.setState({ details: undefined })}
              measure={measure}
            />
          )}
          <DeleteConfirmPopup
            visible={Boolean(toDelete)}
            heading={messages.DELETE_BANK_ACCOUNT}
            message={messages.DELETE_CONFIRM_MSG}
            subject={[capitalised(toDelete?.NICKNAME), toDelete?.BANKNAME, toDelete?.MASKEDACCNO]}
            onDeleteClose={() => this.setState({ toDelete: undefined })}
            onDeleteConfirm={this.deleteAccount}
          />
          {statement && (
            <StatementUpload
              account={statement}
              customerType={statement.yodCustType}
              date={statement.regDate}
              loginOf={({ details }) => details?.emailId ?? settings.statementLogin}
              onCancel={this.closeStatement}
              onDone={this.closeStatement}
              onFail={this.closeStatement}
              makeAPICall={makeAPICall}
              measure={measure}
            />
          )}
        </SignedInPage>
      </PartnerPages>
    );
  }

  /**
   * Called while the list is not hidden, so the button for adding an account is hidden along with
   * the rows.
   */
  renderAccounts() {
    const { ONLINE_TRANSFER, OFFLINE_TRANSFER } = messages.BUTTON_TITLE.MANAGE_MY_ACC;
    return (
      <>
        <WhiteButton
          nativeID="manage_add_new_account"
          containerStyle={styles.add}
          onPress={this.addAccount}
        >
          {messages.BUTTON_TITLE.ADD_BANK_ACCOUNT}
        </WhiteButton>
        <TabPages
          pages={[
            { label: ONLINE_TRANSFER, content: this.renderRows(this.state.online) },
            { label: OFFLINE_TRANSFER, content: this.renderRows(this.state.offline) },
          ]}
        />
      </>
    );
  }

  /**
   * The list needs an array, but `EmptyList` gets the original value: undefined means not loaded
   * yet, and an empty array means that there are no accounts. Both tabs share `hasFailed`, since
   * one request fills them.
   */
  renderRows = (rows?: SenderAccountRow[]) => (
    <AccountRows
      rows={rows ?? []}
      empty={
        <EmptyList
          list={{ rows, hasFailed: this.state.hasFailed }}
          text="No bank account added"
          onTryAgain={() => void this.load()}
        />
      }
      onStatus={this.onStatus}
      onDetails={(details) => this.setState({ details })}
      onDelete={(toDelete) => this.setState({ toDelete })}
    />
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, flexShrink: 1 },
  add: { alignSelf: 'flex-end', width: 200 },
});

export default hocComponentFetcherWithLoader()(ManageMyAccounts);
