/*
 * Lets the customer choose a recipient and a purpose, and takes a checked transfer on to the
 * Confirmation page. Each entry runs loadData, which reads the transfer, shows earlier choices and
 * requests both lists. A choice goes to the component state for display, to the shared context for
 * other pages and to the device store, and a new purpose also starts a check for a required
 * declaration. Review passes only if both fields are filled, that check is settled and the service
 * accepts the transfer. Requests can overlap with new choices, so late answers are compared with
 * the current selection before they count.
 */
import { Component } from 'react';
import { View } from 'react-native';
import { SignedInPage } from '#/chrome/SignedInPage';
import { AppContext, type AppContextValue } from '#/core/AppContext';
import type { AppScreenProps } from '#/core/navigation/types';
import { trackAnalytics } from '#/core/platform/analytics';
import { pushCustomEvent, pushPageView } from '#/core/platform/dataLayer';
import { tryAsk, type AskOptions } from '#/core/screen/ask';
import { silentReload } from '#/core/screen/changes';
import { errorToast } from '#/core/screen/failures';
import { hocComponentFetcherWithLoader, type ScreenWrapperProps } from '#/core/screen/hoc';
import type { ServiceId } from '#/core/store/deviceStore';
import { messages } from '#/core/tables/messages';
import { isSuccess } from '#/core/transport/request';
import { confirmationOf } from '#/payment/confirmation';
import { FixedRupeeAlert } from '#/sendmoney/FixedRupeeAlert';
import { subscribeToVisits } from '#/core/screen/subscribeToVisits';
import type { PurposeSelection } from '#/sendmoney/sendMoneyContext';
import { AppText } from '#/ui/AppText';
import { contentStyles } from '#/ui/styles/contentStyles';
import { responsive } from '#/ui/styles/responsive';
import { WhiteButton } from '#/ui/WhiteButton';
import { DetailsButtons } from './DetailsButtons';
import { DidYouKnow } from './DidYouKnow';
import { declarationOf, noDeclaration, type DeclarationAnswers } from './purposeDeclaration';
import { PurposeDeclarationPopup } from './PurposeDeclarationPopup';
import { PurposeField } from './PurposeField';
import { forgetPurpose, PurposeCheck, purposesOf, storeDeclared, storePurpose } from './purposes';
import { RecipientField } from './RecipientField';
import {
  preOneTimeConfirmTransaction,
  recipientsOf,
  selectRecipientList,
  type PreTransactionAnswer,
  type RecipientAccount,
  type RecipientListReply,
} from './transactionDetailsRequests';
import { TransactionDetailsStyles as styles } from './TransactionDetailsStyles';
import {
  checkRequest,
  detailsObjections,
  findRecipient,
  isFixedRupeeRefusal,
  priceByCheck,
  purposeListFor,
  readTransfer,
  recipientListProduct,
  recipientText,
  reviewErrors,
  storeRecipient,
  type DraftTransfer,
  type DetailsErrors,
} from './transferDetails';

type Props = AppScreenProps<'SelectAccountDetails'> & ScreenWrapperProps;

interface State {
  /** Undefined until they have loaded. */
  recipients?: RecipientAccount[];
  /** Undefined while loading. */
  purposes?: PurposeSelection[];
  /**
   * What the fields show. The context holds its own copy for other pages, and the two can differ:
   * dismissing a declaration clears the purpose here but not there.
   */
  selectedRecipientAccount?: RecipientAccount;
  selectedPurposeForTransfer?: PurposeSelection;
  /**
   * Errors found on this page. Where a field has none, render falls back to the objection in the
   * context's messageError.
   */
  errors: DetailsErrors;
  /** The service's code for the purpose whose declaration is open. */
  selectedPurposePopup?: ServiceId;
  didYouKnowPopup: boolean;
}

/** Asks who gets the money and what it's for. */
class SelectAccountDetails extends Component<Props, State> {
  static override contextType = AppContext;
  /**
   * Only gives the type of the context that React assigns; declare creates no field.
   */
  declare context: AppContextValue;

  override state: State = {
    errors: {},
    didYouKnowPopup: true,
  };

  /**
   * Set by loadData once the transfer has been read. Until then the methods that need it return
   * without sending a request.
   */
  transfer?: DraftTransfer;
  /** The customer has chosen since the last load. Nothing from an earlier visit replaces that. */
  hasChosen = false;
  /** The latest request for purposes. */
  purposeList?: object;
  /**
   * Gives the service's code for a purpose to onSuccessPurposePopUp, whose result says whether a
   * declaration is still to be made. The arrow function keeps this bound to the page.
   */
  purposeCheck = new PurposeCheck(this.props.makeAPICall, (code) =>
    this.onSuccessPurposePopUp(code),
  );
  /** A declaration made since the page opened also counts for other purposes. */
  hasDeclared = false;
  stopVisits?: () => void;
  /**
   * Set on unmounting, so that loadData doesn't go on to navigate or request lists after its wait.
   */
  isGone = false;

  override componentDidMount() {
    pushPageView('send-money02-Transaction Details');
    // Disables the back key, which could lose the transfer. The page's own Back button keeps it.
    this.stopVisits = subscribeToVisits(this.props.navigation, {
      onEnter: () => void this.loadData(),
      // Refreshes the recipients without replacing a recipient chosen on this visit. If none was
      // chosen, the new list may still preselect the stored one.
      onInvalidate: () => void this.getRecipientList(silentReload),
      onBackKey: () => {},
    });
  }

  override componentWillUnmount() {
    this.stopVisits?.();
    this.purposeCheck.stop();
    this.isGone = true;
  }

  /**
   * Runs at each entry, also when the customer returns to a page that stayed mounted. It clears
   * hasChosen, so that stored values may fill the fields again, and requests nothing until the
   * transfer is known to be open. A missing or already sent transfer leads back to the start page,
   * by replace, so that this page doesn't stay in the history.
   */
  loadData = async () => {
    const { selectedRecipientAccount, selectedPurposeForTransfer } = this.context;
    this.hasChosen = false;
    const transfer = await readTransfer(this.context);
    if (this.isGone) return;
    // After a reload the page no longer knows the transfer, and a transfer that was sent can't be
    // changed.
    if (!transfer || confirmationOf(this.context)) {
      this.props.navigation.replace('SendMoneyForRegUser');
      return;
    }
    this.transfer = transfer;
    trackAnalytics(transfer.sender.custId);

    this.setState({ errors: {} });
    if (selectedRecipientAccount?.BENENAME) this.showRecipient(selectedRecipientAccount);
    // Neither list waits for the other. A remembered recipient is already visible by now, so a
    // slow or failed list doesn't empty the field.
    void this.getRecipientList();
    // The explicit false says that this recipient wasn't picked just now. Without it, isPicked
    // would default to true whenever a recipient is passed.
    void this.getPurposeList(selectedRecipientAccount, false);
    // Both parts are needed: the value for the field and the key for the check. The check starts
    // with a delay, and a choice made in the meantime replaces it.
    if (selectedPurposeForTransfer?.value && selectedPurposeForTransfer.key) {
      this.choose({ selectedPurposeForTransfer }, { purpose: undefined });
      this.purposeCheck.startLater(selectedPurposeForTransfer.key);
    }
  };

  /** Applies a choice and updates the errors of the fields that it affects. */
  choose(choice: Partial<State>, changed: DetailsErrors) {
    // Builds on the latest state, so calls in quick succession don't undo each other. Only the
    // errors named in changed are touched: with errors for both fields, { recipient: undefined }
    // clears the first and leaves the purpose error.
    this.setState((state) => ({ ...state, ...choice, errors: { ...state.errors, ...changed } }));
  }

  showRecipient(selectedRecipientAccount: RecipientAccount) {
    this.choose({ selectedRecipientAccount }, { recipient: undefined });
  }

  async getRecipientList(options?: AskOptions) {
    if (!this.transfer) return;
    const { sender, bean } = this.transfer;
    const request = selectRecipientList(recipientListProduct(bean.l_prodID), sender);
    const reply = await tryAsk(this.props.makeAPICall, request, options);
    // Without a reply the list stays as it was. If it is still undefined, opening the field asks
    // again.
    if (reply) this.onReceiveRecipientListSuccess(reply);
  }

  onReceiveRecipientListSuccess = ({ status, result }: RecipientListReply) => {
    // A result is shown even if the status reports a failure, but then nothing is preselected. A
    // failure without a result gives undefined, the same as not loaded, and success without a
    // result still goes through recipientsOf.
    const recipients = result || isSuccess(status) ? recipientsOf(result) : undefined;
    this.setState({ recipients });
    if (!recipients || !isSuccess(status)) return;
    // Both conditions are needed. A customer who has only chosen a purpose still gets the stored
    // recipient, while a recipient chosen on this visit stays.
    if (this.hasChosen && this.state.selectedRecipientAccount) return;
    const stored = findRecipient(recipients, this.transfer?.recipientId);
    if (!stored) return;
    this.showRecipient(stored);
    // The preselected recipient is also saved for the other pages, as a choice would be.
    // isUnreviewed is left alone, since the customer changed nothing.
    this.context.setContext({ selectedRecipientAccount: stored });
    storeRecipient(stored);
  };

  /**
   * Loads the purposes for a recipient, or for none. The request object doubles as a ticket: each
   * call puts its own into purposeList, and after the wait only the call whose ticket is still
   * there may write. If Vikram's reply comes after Lotus was chosen, it is dropped.
   */
  async getPurposeList(recipient?: RecipientAccount, isPicked = Boolean(recipient)) {
    if (!this.transfer) return;
    const { cCodeId: countryId } = this.context;
    const request = purposeListFor(this.transfer, recipient, { isPicked, countryId });
    this.purposeList = request;
    const reply = request && (await tryAsk(this.props.makeAPICall, request, { isSilent: true }));
    // Too late: the customer has chosen another recipient, whose purposes may differ.
    if (request !== this.purposeList) return;
    // On failure, or if there was nothing to ask, a loaded list stays and undefined becomes an
    // empty list. That ends the loading display and lets onOpenPurposes recognise a list to retry.
    this.setState(({ purposes = [] }) => ({
      purposes: reply ? purposesOf(reply, 'PURPOSEDESCRIPTION') : purposes,
    }));
  }

  /** Retries a list that failed to load. */
  onOpenRecipients = () => {
    // Both undefined and an empty list count as failed here, so isLoading has to prevent a second
    // request while the first is running.
    if (!this.state.recipients?.length && !this.props.isLoading) void this.getRecipientList();
  };

  onOpenPurposes = () => {
    const { purposes, selectedRecipientAccount } = this.state;
    // Goes on only for an empty list. Undefined means that a request is running, and a filled list
    // needs no retry.
    if (purposes?.length !== 0) return;
    // Shows the field as loading again, and makes a second opening return early while the retry
    // runs.
    this.setState({ purposes: undefined });
    void this.getPurposeList(selectedRecipientAccount);
  };

  /**
   * Changing the recipient also discards the purpose, because another recipient may have other
   * purposes. The list is emptied at once, so that an old purpose can't be picked while the new
   * ones load.
   */
  onSelectRecipientAccount = (recipient: RecipientAccount) => {
    const { messageError, setContext } = this.context;
    this.hasChosen = true;
    // Marks the transfer as changed since the last Review, and removes the objection to the old
    // recipient, which would otherwise still block verifyDetails.
    setContext({
      selectedRecipientAccount: recipient,
      isUnreviewed: true,
      messageError: { ...messageError, recipientAccountMessage: undefined },
    });
    this.choose(
      {
        selectedRecipientAccount: recipient,
        selectedPurposeForTransfer: undefined,
        purposes: undefined,
      },
      { recipient: undefined },
    );
    // Without this, the answer about the old purpose could open a declaration although no purpose
    // is selected any more.
    this.purposeCheck.stop();
    storeRecipient(recipient);
    void forgetPurpose();
    void this.getPurposeList(recipient);
  };

  onSelectPurposeForTransfer = (purpose: PurposeSelection) => {
    const { messageError, setContext } = this.context;
    this.hasChosen = true;
    // Also drops the objection to the sub-purpose, since it was raised about the purpose that is
    // being replaced.
    setContext({
      selectedPurposeForTransfer: purpose,
      purposeId: purpose.key,
      isUnreviewed: true,
      messageError: { ...messageError, purposeMessage: undefined, subPurposeMessage: undefined },
    });
    // The purpose has to be in the state before its check is answered, because
    // onSuccessPurposePopUp reads it from there.
    this.choose({ selectedPurposeForTransfer: purpose }, { purpose: undefined });
    storePurpose(purpose);
    this.purposeCheck.start(purpose.key);
  };

  /** Returns whether the customer has to make a declaration first. */
  onSuccessPurposePopUp(selectedPurposePopup?: ServiceId): boolean {
    // Three cases. No code means that no declaration is needed, and the purpose is stored. With a
    // code and an earlier declaration, the answers in the context are stored again under the new
    // code. Otherwise the popup opens, and the true returned here tells the check that the purpose
    // hasn't passed.
    const { selectedPurposeForTransfer: purpose = {} } = this.state;
    if (!selectedPurposePopup) {
      this.context.setContext(noDeclaration);
      // Goes together with resetting the answers just above. If it stayed true, the next purpose
      // with a code would be stored with the reset answers instead of asking. So after declaring
      // for one purpose and switching to one that needs nothing, going back asks again.
      this.hasDeclared = false;
      // A purpose from an earlier visit may have been removed from the store with its recipient.
      storePurpose(purpose);
    } else if (this.hasDeclared) {
      storeDeclared(purpose, declarationOf(this.context, selectedPurposePopup));
    } else {
      this.setState({ selectedPurposePopup });
      return true;
    }
    return false;
  }

  submitDeclaration = (answers: DeclarationAnswers) => {
    const { selectedPurposeForTransfer: purpose, selectedPurposePopup } = this.state;
    // Uses the answers handed over by the popup and the code that opened it. This comes before the
    // code is cleared, because that closes the popup.
    storeDeclared(purpose, declarationOf(answers, selectedPurposePopup));
    this.hasDeclared = true;
    this.setState({ selectedPurposePopup: undefined });
  };

  /** Also deselects the purpose, which isn't valid without its declaration. */
  dismissPopupView = () =>
    this.setState({ selectedPurposePopup: undefined, selectedPurposeForTransfer: undefined });

  /**
   * Checks the fields first and the service last. An objection still standing in the context
   * counts as an error too, even if both fields are filled.
   */
  verifyDetails = async () => {
    const { selectedRecipientAccount, selectedPurposeForTransfer } = this.state;
    const errors = reviewErrors(
      selectedRecipientAccount,
      selectedPurposeForTransfer,
      detailsObjections(this.context.messageError),
    );
    // Set before the loading check, so that messages appear or disappear at once even while a
    // request is running.
    this.setState({ errors: errors ?? {} });
    if (errors || this.props.isLoading) return;
    // Waits for the service's word on the declaration. If one is still due, Review ends here and
    // the customer has to press it again after submitting.
    if (await this.purposeCheck.isPassed()) await this.callPreTransaction();
  };

  /**
   * Asks the service to accept the transfer, and uses the answer only if the selection is still
   * the one that was sent.
   */
  callPreTransaction = async () => {
    const { selectedRecipientAccount, selectedPurposeForTransfer } = this.state;
    if (!this.transfer || !selectedRecipientAccount) return;
    const request = preOneTimeConfirmTransaction(
      checkRequest(this.transfer, selectedRecipientAccount),
    );
    const answer = await tryAsk(this.props.makeAPICall, request);
    // The loader stops the pointer, but not the keyboard: the customer may have chosen again.
    const { selectedRecipientAccount: recipient, selectedPurposeForTransfer: purpose } = this.state;
    // Compares ids and not objects, since a reloaded list can supply a new object for the same
    // recipient. If Review was pressed with purpose 3 and the customer has switched to 5, the
    // answer is ignored, whether it accepts or refuses.
    const isCurrent =
      recipient?.BENEID === selectedRecipientAccount.BENEID &&
      purpose?.key === selectedPurposeForTransfer?.key;
    if (answer && isCurrent) this.onDataReceivedPreTransactions(answer);
  };

  /**
   * An accepted transfer goes on to Confirmation. A refusal about fixed rupees sets showNoopPopUp,
   * and other refusals show their message as a toast; both leave the customer on this page with
   * the choices kept.
   */
  onDataReceivedPreTransactions = (answer: PreTransactionAnswer) => {
    const { setContext, ShowToast, landingInfoBeanObj: bean = {} } = this.context;
    if (isSuccess(answer.status)) {
      pushCustomEvent('transaction_details', 'review_clicked');
      // The mode becomes text whether it arrives as a number or a string, and a missing one
      // becomes an empty string.
      const deliveryModeId = String(answer.deliveryMode ?? '');
      const landingInfoBeanObj = priceByCheck(bean, answer);
      // Navigates in the callback, once the context has the new price and delivery mode, so that
      // Confirmation doesn't start with the old ones. Clearing isUnreviewed is the counterpart of
      // setting it at each choice.
      setContext({ deliveryModeId, landingInfoBeanObj, isUnreviewed: false }, () =>
        this.props.navigation.navigate('Confirmation'),
      );
    } else if (isFixedRupeeRefusal(answer)) {
      setContext({ showNoopPopUp: true });
    } else {
      ShowToast(errorToast(answer.message));
    }
  };

  /**
   * Clears the choices and the declaration in the context first, so that loadData finds no earlier
   * selection there on the next visit.
   */
  goBack = () =>
    this.context.setContext(
      {
        ...noDeclaration,
        selectedRecipientAccount: undefined,
        selectedPurposeForTransfer: undefined,
      },
      () => this.props.navigation.navigate('SendMoneyForRegUser', { fromSelectDetailsPage: true }),
    );

  /**
   * Records in the context where the customer came from before MyRecipients opens.
   */
  addRecipientAccount = () =>
    this.context.setContext({ from: 'selectAccountDetails' }, () =>
      this.props.navigation.navigate('MyRecipients', {
        SelectAccountDetails: 'SelectAccountDetails',
      }),
    );

  onClickCancel = () => this.setState({ didYouKnowPopup: false });

  override render() {
    const { navigation, makeAPICall, measure } = this.props;
    const { recipients, purposes, errors } = this.state;
    const { selectedRecipientAccount, selectedPurposeForTransfer } = this.state;
    const displayRecipientAccount =
      selectedRecipientAccount && recipientText(selectedRecipientAccount);
    // Read at each render, so an objection disappears as soon as a choice removes it from the
    // context. An error found by this page takes precedence in the same field.
    const objections = detailsObjections(this.context.messageError);
    return (
      <SignedInPage
        title={messages.TRANSACTION_DETAIL}
        navigation={navigation}
        makeAPICall={makeAPICall}
      >
        <View style={[responsive(contentStyles, 'page', measure), styles.page]}>
          {this.state.didYouKnowPopup && <DidYouKnow onClose={this.onClickCancel} />}
          <View style={[contentStyles.card, responsive(styles, 'card', measure)]}>
            <View style={styles.fieldWithButton}>
              <RecipientField
                recipients={recipients}
                isLoading={this.props.isLoading}
                value={displayRecipientAccount}
                error={errors.recipient ?? objections.recipient}
                onSelect={this.onSelectRecipientAccount}
                onOpen={this.onOpenRecipients}
                style={styles.field}
              />
              <WhiteButton
                nativeID="erv_add_recipients"
                accessibilityLabel="Add recipient"
                containerStyle={styles.buttonBesideField}
                onPress={this.addRecipientAccount}
              >
                Add
              </WhiteButton>
            </View>
            <PurposeField
              purposes={purposes}
              emptyText={
                selectedRecipientAccount ? undefined : messages.SELECT_RECIPIENT_ACCOUNT_ERROR_MSG
              }
              value={selectedPurposeForTransfer?.value}
              error={errors.purpose ?? objections.purpose}
              onSelect={this.onSelectPurposeForTransfer}
              onOpen={this.onOpenPurposes}
            />
            {objections.source && (
              <AppText role="alert" style={styles.objection}>
                {objections.source}
              </AppText>
            )}
            <DetailsButtons
              reviewId="select_recipient_remitter_account_next"
              onBack={this.goBack}
              onReview={this.verifyDetails}
            />
          </View>
        </View>
        {this.state.selectedPurposePopup && (
          <PurposeDeclarationPopup
            measure={measure}
            onClose={this.dismissPopupView}
            submitDeclaration={this.submitDeclaration}
          />
        )}
        <FixedRupeeAlert />
      </SignedInPage>
    );
  }
}

export default hocComponentFetcherWithLoader()(SelectAccountDetails);
