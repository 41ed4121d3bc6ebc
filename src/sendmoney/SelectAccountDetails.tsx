/*
 * Lets the customer pick a recipient and a purpose for a transfer stored earlier, then has the
 * service check it before moving on to Confirmation. Each visit reloads the stored transfer,
 * requests both lists and restores earlier choices unless the customer has already made new ones.
 * Choices live in component state for display and in the app context for other pages. Requests in
 * flight are remembered as instance fields, which lets late replies be recognised and repeated
 * requests be avoided. A purpose may call for a declaration, and that question has to be settled
 * before the check is sent.
 */
import { Component } from 'react';
import { View } from 'react-native';
import { SignedInPage } from '#/chrome/SignedInPage';
import { AppContext, type AppContextValue } from '#/core/AppContext';
import type { AppScreenProps } from '#/core/navigation/types';
import { trackAnalytics } from '#/core/platform/analytics';
import { pushCustomEvent, pushPageView } from '#/core/platform/dataLayer';
import { hocComponentFetcherWithLoader, type ScreenWrapperProps } from '#/core/screen/hoc';
import { removePrefData, storePrefData, type ServiceId } from '#/core/store/deviceStore';
import { StorageKey } from '#/core/store/storageKeys';
import { messages } from '#/core/tables/messages';
import { OrangeGradientButton } from '#/ui/OrangeGradientButton';
import { responsive } from '#/ui/styles/responsive';
import { WhiteButton } from '#/ui/WhiteButton';
import { WhiteOrangeButton } from '#/ui/WhiteOrangeButton';
import { DidYouKnow } from './DidYouKnow';
import { errorToast } from './errorToast';
import { FixedRupeeAlert } from './FixedRupeeAlert';
import { followVisits } from './homeVisits';
import {
  declarationCode,
  declarationOf,
  isAnswered,
  noDeclaration,
  type DeclarationAnswers,
} from './purposeDeclaration';
import { PurposeDeclarationPopup } from './PurposeDeclarationPopup';
import { PurposeField } from './PurposeField';
import { RecipientField } from './RecipientField';
import type { PurposeSelection } from './sendMoneyContext';
import {
  GetPurposePopup,
  preOneTimeConfirmTransaction,
  selectRecipientList,
  type PreTransactionAnswer,
  type PurposeListReply,
  type PurposePopupReply,
  type RecipientAccount,
  type RecipientListReply,
} from './transactionDetailsRequests';
import { TransactionDetailsStyles as styles } from './TransactionDetailsStyles';
import {
  findRecipient,
  isFixedRupeeRefusal,
  keptRecipientText,
  objectionsByField,
  pickedRecipientText,
  purposeListFor,
  purposesOf,
  readTransfer,
  recipientListProduct,
  reviewErrors,
  reviewRequest,
  storeRecipient,
  type DetailsErrors,
  type StoredTransfer,
} from './transferDetails';

type Props = AppScreenProps<'SelectAccountDetails'> & ScreenWrapperProps;

interface State {
  /** Absent until the service has told them. */
  recipients?: RecipientAccount[];
  purposes: PurposeSelection[];
  selectedRecipientAccount?: RecipientAccount;
  /**
   * Kept apart from the recipient because its wording depends on the route: keptRecipientText for
   * a restored recipient, pickedRecipientText for one just selected.
   */
  displayRecipientAccount?: string;
  selectedPurposeForTransfer?: PurposeSelection;
  errors: DetailsErrors;
  /** The service's code of the purpose for which the declaration is open. */
  selectedPurposePopup?: ServiceId;
  /** What was declared since the page opened. */
  declaration: DeclarationAnswers;
  didYouKnowPopup: boolean;
}

/**
 * Goes to makeAPICall as its fourth argument for the purpose list and for declaration checks that
 * start without a goOn callback.
 */
const inSilence = () => {};

/** Who gets the money, and what it is for. */
class SelectAccountDetails extends Component<Props, State> {
  static override contextType = AppContext;
  /**
   * The declare keyword gives the inherited context its type without creating a new field on the
   * instance.
   */
  declare context: AppContextValue;

  override state: State = {
    purposes: [],
    errors: {},
    declaration: {},
    didYouKnowPopup: true,
  };

  /**
   * Set by loadData. The list requests and the final check return early while it is undefined.
   */
  transfer?: StoredTransfer;
  /** Since the last load the customer has chosen, and nothing from an earlier visit replaces it. */
  hasChosen = false;
  purposeTimer?: ReturnType<typeof setTimeout>;
  /** The lists that are on their way. */
  recipientList?: object;
  purposeList?: object;
  /** Whether the purpose needs a declaration is not known yet. */
  openQuestion?: object;
  stopVisits?: () => void;
  /**
   * Set on unmount and tested after waits, so that a late result does not navigate or restore
   * anything.
   */
  isGone = false;

  override componentDidMount() {
    pushPageView('send-money02-Transaction Details');
    // The back key would lose the choices; the page has a button of its own.
    const visits = { onEnter: () => void this.loadData(), onBackKey: () => {} };
    this.stopVisits = followVisits(this.props.navigation, visits);
  }

  override componentWillUnmount() {
    this.stopVisits?.();
    clearTimeout(this.purposeTimer);
    this.isGone = true;
  }

  loadData = async () => {
    const { navigation } = this.props;
    const { selectedRecipientAccount, selectedPurposeForTransfer, messageError } = this.context;
    // Each load starts afresh. The flag turns true as soon as the customer picks something, which
    // stops the delayed restores below from overwriting that pick.
    this.hasChosen = false;
    this.transfer = await readTransfer(this.context.landingInfoBeanObj);
    // The page may have been unmounted during the await; going on would navigate or start requests
    // for a page that no longer exists.
    if (this.isGone) return;
    // Without a stored transfer there is nothing to complete, so the customer goes back to the
    // start of the flow.
    if (!this.transfer) {
      navigation.navigate('SendMoneyForRegUser');
      return;
    }
    trackAnalytics(this.transfer.sender.custId);

    this.setState({ errors: objectionsByField(messageError) });
    // A recipient without a BENENAME is not restored from the context; the recipient list may
    // still supply one through transfer.recipientId.
    if (selectedRecipientAccount?.BENENAME) this.showRecipient(selectedRecipientAccount);
    this.getRecipientList();
    this.getPurposeList();
    // The declaration that may be due opens once the page has come to rest.
    clearTimeout(this.purposeTimer);
    // The purpose was read from the context before the await and is handed over as it was then.
    // Clearing the previous timer first keeps two quick visits from restoring twice.
    this.purposeTimer = setTimeout(() => this.restorePurpose(selectedPurposeForTransfer), 600);
  };

  showRecipient(selectedRecipientAccount: RecipientAccount) {
    // The objection is read again because selecting a recipient clears it in the context. Only the
    // recipient's entry is replaced, so an error on the purpose survives.
    const { recipient } = objectionsByField(this.context.messageError);
    this.setState(({ errors }) => ({
      selectedRecipientAccount,
      displayRecipientAccount: keptRecipientText(selectedRecipientAccount),
      errors: { ...errors, recipient },
    }));
  }

  restorePurpose(selected: PurposeSelection | undefined) {
    // A purpose needs both its text to be displayed and its key to ask about a declaration, so one
    // lacking either is not restored.
    if (this.hasChosen || !selected?.value || !selected.key) return;
    const { purpose } = objectionsByField(this.context.messageError);
    this.setState(({ errors }) => ({
      selectedPurposeForTransfer: selected,
      errors: { ...errors, purpose },
    }));
    this.getPurposePopup(selected.key);
  }

  getRecipientList() {
    if (!this.transfer) return;
    const { sender, snapshot } = this.transfer;
    const request = selectRecipientList(recipientListProduct(snapshot.productId), sender);
    this.recipientList = request;
    // Clearing the marker after a failure lets onOpenRecipients ask again.
    const onError = () => (this.recipientList = undefined);
    this.props.makeAPICall(request, this.onReceiveRecipientListSuccess, onError);
  }

  onReceiveRecipientListSuccess = ({ status, result }: RecipientListReply) => {
    const isSuccess = status === messages.SUCCESS_RESPONSE;
    // A successful reply without a result counts as an empty list, which makes the field show its
    // hint. An unsuccessful one leaves recipients undefined, so opening the field requests the
    // list again.
    const recipients = result ?? (isSuccess ? [] : undefined);
    this.recipientList = undefined;
    this.setState({ recipients });
    // A list that came with another status is still shown, but no stored recipient is selected
    // from it.
    if (!recipients || !isSuccess || this.hasChosen || this.isGone) return;
    const stored = findRecipient(recipients, this.transfer?.recipientId);
    if (!stored) return;
    this.showRecipient(stored);
    // The restored recipient is written to the context and to storage as well, just as when the
    // customer picks one.
    this.context.setContext({ selectedRecipientAccount: stored });
    storeRecipient(stored);
  };

  getPurposeList(recipient?: RecipientAccount) {
    if (!this.transfer) return;
    const request = purposeListFor(this.transfer, this.context.cCodeId, recipient);
    if (!request) return;
    // The request object doubles as a ticket. If recipient A is chosen and then B, the field holds
    // B's request, so A's late reply fails the comparison in onEnd and is dropped.
    this.purposeList = request;
    const onEnd = (reply?: PurposeListReply) => {
      // The purposes belong to the recipient that was chosen last.
      if (request !== this.purposeList) return;
      this.purposeList = undefined;
      if (reply) this.setState({ purposes: purposesOf(reply) });
    };
    // The error path calls onEnd without a reply: the marker is cleared and the purposes already
    // shown stay.
    this.props.makeAPICall(request, onEnd, () => onEnd(), inSilence);
  }

  /** A list that did not come is asked for again when the customer opens it. */
  onOpenRecipients = () => {
    if (!this.state.recipients && !this.recipientList) this.getRecipientList();
  };

  onOpenPurposes = () => {
    const { purposes, selectedRecipientAccount } = this.state;
    // Nothing is requested when purposes are present or already on their way.
    if (purposes.length > 0 || this.purposeList) return;
    // Purposes are requested here for the chosen recipient; with none chosen, the recipient field
    // gets the error instead, and this replaces all other errors.
    if (selectedRecipientAccount) this.getPurposeList(selectedRecipientAccount);
    else this.setState({ errors: { recipient: messages.SELECT_RECIPIENT_ACCOUNT_ERROR_MSG } });
  };

  onSelectRecipientAccount = (recipient: RecipientAccount) => {
    const { messageError, setContext } = this.context;
    this.hasChosen = true;
    // The service's objection concerned the previous recipient. It has to leave the context too,
    // because verifyDetails reads the objections from there again.
    setContext({
      selectedRecipientAccount: recipient,
      messageError: { ...messageError, recipientAccountMessage: undefined },
    });
    this.setState(({ errors }) => ({
      selectedRecipientAccount: recipient,
      displayRecipientAccount: pickedRecipientText(recipient),
      selectedPurposeForTransfer: undefined,
      errors: { ...errors, recipient: undefined },
    }));
    storeRecipient(recipient);
    // Purposes can depend on the recipient, so they are requested anew, and the purpose chosen
    // before has been cleared from the state above.
    this.getPurposeList(recipient);
  };

  onSelectPurposeForTransfer = (purpose: PurposeSelection) => {
    const { messageError, setContext } = this.context;
    this.hasChosen = true;
    // Both purpose objections are cleared, since the new choice answers them; otherwise the next
    // press of Review would find them again.
    setContext({
      selectedPurposeForTransfer: purpose,
      purposeId: purpose.key,
      messageError: { ...messageError, purposeMessage: undefined, subPurposeMessage: undefined },
    });
    this.setState(({ errors }) => ({
      selectedPurposeForTransfer: purpose,
      errors: { ...errors, purpose: undefined },
    }));
    void removePrefData(StorageKey.PURPOSE_POPUP_DETAIL);
    storePrefData(StorageKey.PURPOSEID, purpose.key);
    if (purpose.key) this.getPurposePopup(purpose.key);
  };

  /** Asks whether a purpose needs a declaration, and opens it; goes on when none is due. */
  getPurposePopup(purposeId: ServiceId, goOn?: () => void) {
    const request = GetPurposePopup(purposeId);
    // Only the latest question counts: a reply to an earlier one fails the comparison below and
    // neither opens the popup nor goes on.
    this.openQuestion = request;
    const onSuccess = (reply: PurposePopupReply) => {
      if (request !== this.openQuestion || this.isGone) return;
      this.openQuestion = undefined;
      if (!this.onSuccessPurposePopUp(reply)) goOn?.();
    };
    // No error handler is passed, so after a failure openQuestion stays set and the next press of
    // Review repeats the question.
    this.props.makeAPICall(request, onSuccess, undefined, goOn ? undefined : inSilence);
  }

  /** Tells whether the customer has to declare something first. */
  onSuccessPurposePopUp(reply: PurposePopupReply): boolean {
    const selectedPurposePopup = declarationCode(reply);
    // No code means no declaration is due. Earlier answers are reset in the context and the state,
    // and returning false lets the caller's goOn run.
    if (!selectedPurposePopup) {
      this.context.setContext(noDeclaration);
      this.setState({ declaration: {} });
      return false;
    }
    if (isAnswered(this.state.declaration)) return false;
    // Setting the code opens the popup. Returning true holds goOn back, so after submitting the
    // declaration the customer presses Review again.
    this.setState({ selectedPurposePopup });
    return true;
  }

  submitDeclaration = (declaration: DeclarationAnswers) => {
    const { selectedPurposePopup } = this.state;
    // The answers are stored together with the code of the open declaration, which was read before
    // the next step clears it and closes the popup.
    storePrefData(
      StorageKey.PURPOSE_POPUP_DETAIL,
      declarationOf(declaration, selectedPurposePopup),
    );
    this.setState({ declaration, selectedPurposePopup: undefined });
  };

  /** Without the declaration the purpose does not count. */
  dismissPopupView = () =>
    this.setState({ selectedPurposePopup: undefined, selectedPurposeForTransfer: undefined });

  verifyDetails = () => {
    const { selectedRecipientAccount, selectedPurposeForTransfer } = this.state;
    const objections = objectionsByField(this.context.messageError);
    const errors = reviewErrors(selectedRecipientAccount, selectedPurposeForTransfer, objections);
    // A missing result from reviewErrors means there is nothing to object to, so old messages are
    // wiped; a press while the page is loading stops just after this.
    this.setState({ errors: errors ?? {} });
    if (errors || this.props.isLoading) return;
    const purposeId = selectedPurposeForTransfer?.key;
    // If Review is pressed before the declaration check has been answered, the check is sent again
    // with callPreTransaction as its continuation. The first reply is then ignored, and the
    // transfer is checked only if no declaration has to be opened.
    if (this.openQuestion && purposeId) this.getPurposePopup(purposeId, this.callPreTransaction);
    else this.callPreTransaction();
  };

  callPreTransaction = () => {
    const { selectedRecipientAccount } = this.state;
    if (!this.transfer || !selectedRecipientAccount) return;
    const { landingInfoBeanObj } = this.context;
    const check = reviewRequest(this.transfer, selectedRecipientAccount, landingInfoBeanObj);
    this.props.makeAPICall(preOneTimeConfirmTransaction(check), this.onDataReceivedPreTransactions);
  };

  onDataReceivedPreTransactions = (answer: PreTransactionAnswer) => {
    if (this.isGone) return;
    const { setContext, ShowToast } = this.context;
    if (answer.status === messages.SUCCESS_RESPONSE) {
      pushCustomEvent('transaction_details', 'review_clicked');
      const { deliveryMode: deliveryModeId, landingInfoBean: landingInfoBeanObj } = answer;
      // Navigation runs as the callback of setContext, which ties the move to Confirmation to the
      // delivery mode and landing details being handed over.
      setContext({ deliveryModeId, landingInfoBeanObj }, () =>
        this.props.navigation.navigate('Confirmation'),
      );
    } else if (isFixedRupeeRefusal(answer)) {
      // FixedRupeeAlert, rendered at the end of this page, reads this flag from the context and
      // opens.
      setContext({ showNoopPopUp: true });
    } else {
      ShowToast(errorToast(answer.message));
    }
  };

  /**
   * Going back abandons the choices, so they are removed from the context; otherwise loadData
   * would restore them on the next visit.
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

  addRecipientAccount = () =>
    this.context.setContext({ from: 'selectAccountDetails' }, () =>
      this.props.navigation.navigate('MyRecipients'),
    );

  onClickCancel = () => this.setState({ didYouKnowPopup: false });

  override render() {
    const { navigation, makeAPICall, measure } = this.props;
    const { recipients, purposes, errors, selectedPurposeForTransfer } = this.state;
    return (
      <SignedInPage
        title={messages.TRANSACTION_DETAIL}
        navigation={navigation}
        makeAPICall={makeAPICall}
      >
        <View style={responsive(styles, 'page', measure)}>
          {this.state.didYouKnowPopup && <DidYouKnow onClose={this.onClickCancel} />}
          <View style={responsive(styles, 'card', measure)}>
            <View style={styles.fieldWithButton}>
              <RecipientField
                recipients={recipients}
                value={this.state.displayRecipientAccount}
                error={errors.recipient}
                onSelect={this.onSelectRecipientAccount}
                onOpen={this.onOpenRecipients}
                style={styles.field}
              />
              <WhiteButton
                nativeID="erv_add_recipients"
                accessibilityLabel="Add a recipient"
                containerStyle={styles.buttonBesideField}
                onPress={this.addRecipientAccount}
              >
                Add
              </WhiteButton>
            </View>
            <PurposeField
              purposes={purposes}
              value={selectedPurposeForTransfer?.value}
              error={errors.purpose}
              onSelect={this.onSelectPurposeForTransfer}
              onOpen={this.onOpenPurposes}
            />
            <View style={styles.buttons}>
              <WhiteOrangeButton
                nativeID="trnsaction_details_back"
                containerStyle={styles.button}
                onPress={this.goBack}
              >
                Back
              </WhiteOrangeButton>
              <OrangeGradientButton
                nativeID="select_recipient_remitter_account_next"
                containerStyle={styles.button}
                onPress={this.verifyDetails}
              >
                {'Review  >'}
              </OrangeGradientButton>
            </View>
          </View>
        </View>
        {this.state.selectedPurposePopup && (
          <PurposeDeclarationPopup
            measure={measure}
            dismissPopupView2={this.dismissPopupView}
            submitDeclaration={this.submitDeclaration}
          />
        )}
        <FixedRupeeAlert navigation={navigation} />
      </SignedInPage>
    );
  }
}

export default hocComponentFetcherWithLoader()(SelectAccountDetails);
