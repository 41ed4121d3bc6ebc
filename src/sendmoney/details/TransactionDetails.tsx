import { Component } from 'react';
import { StyleSheet, View } from 'react-native';
import { SignedInPage } from '#/chrome/SignedInPage';
import { AppContext, type AppContextValue } from '#/core/AppContext';
import type { AppScreenProps } from '#/core/navigation/types';
import { trackAnalytics } from '#/core/platform/analytics';
import { tryAsk } from '#/core/screen/ask';
import { errorToast } from '#/core/screen/failures';
import { hocComponentFetcherWithLoader, type ScreenWrapperProps } from '#/core/screen/hoc';
import { trackRejectedCharacter, type RejectedCharacter } from '#/core/screen/rejectedCharacters';
import { oneAtATime } from '#/core/screen/oneAtATime';
import { waitForCheck } from '#/core/screen/waitForCheck';
import type { ServiceId } from '#/core/store/deviceStore';
import { messages } from '#/core/tables/messages';
import { isSuccess, type ApiResponse, type Request } from '#/core/transport/request';
import { rowsOf } from '#/core/transport/rows';
import { isProduct } from '#/core/transfer/landingInfoBean';
import type { ListEntry, PurposeSelection } from '#/sendmoney/sendMoneyContext';
import { contentStyles } from '#/ui/styles/contentStyles';
import { laptop, responsive, variants } from '#/ui/styles/responsive';
import { DetailsButtons } from './DetailsButtons';
import { ExpressDeliveryCard } from './ExpressDeliveryCard';
import { declarationOf, type DeclarationAnswers } from './purposeDeclaration';
import { PurposeDeclarationPopup } from './PurposeDeclarationPopup';
import { PurposeCheck, purposesOf, storeDeclared, storePurpose } from './purposes';
import { ReasonFields } from './ReasonFields';
import { emptySchedule, noScheduleErrors, startDateError, type Schedule } from './schedule';
import {
  handedOn,
  reasonObjections,
  restoreDetails,
  review,
  typeSource,
  type ScheduledDetails,
  type ScheduledDetailsErrors,
} from './scheduleDetails';
import { ScheduleFields } from './ScheduleFields';
import {
  purposeListToSchedule,
  readTransferToSchedule,
  sourcesOf,
  type TransferToSchedule,
} from './scheduleLists';
import {
  getSubPurposeCode,
  lastTransPurposeCode,
  purposeDeclaration,
  sourceOfFundsList,
  type SubPurpose,
} from './transactionDetailsRequests';
import { TransactionDetailsStyles as styles } from './TransactionDetailsStyles';

type Props = AppScreenProps<'TransactionDetails'> & ScreenWrapperProps;

interface State extends ScheduledDetails {
  /** Undefined until it has been read from the device store. */
  transfer?: TransferToSchedule;
  /** Both lists are undefined while loading. */
  purposes?: PurposeSelection[];
  sources?: ListEntry[];
  /** The service's code for the purpose whose declaration is open. */
  selectedPurposePopup?: ServiceId;
  errors: ScheduledDetailsErrors;
}

const silent = { isSilent: true };

/** Asks what the money is for and when to send it: now, later or repeatedly. */
class TransactionDetails extends Component<Props, State> {
  static override contextType = AppContext;
  declare context: AppContextValue;

  override state: State = {
    ...restoreDetails(this.props.params),
    errors: reasonObjections(this.props.params.messageError),
  };

  purposeCheck = new PurposeCheck(this.props.makeAPICall, (selectedPurposePopup) => {
    this.setState({ selectedPurposePopup });
    return Boolean(selectedPurposePopup);
  });
  once = oneAtATime();
  subPurposes?: Promise<void>;
  isGone = false;
  /** A letter that the field for the source of funds has rejected. */
  rejected?: RejectedCharacter;

  isDeclaring = false;

  override componentDidMount() {
    void this.loadData();
  }

  override componentWillUnmount() {
    this.isGone = true;
    this.purposeCheck.stop();
  }

  loadData = async () => {
    const transfer = await readTransferToSchedule();
    if (this.isGone) return;
    if (!transfer) {
      this.props.navigation.replace('SendMoneyForRegUser');
      return;
    }
    trackAnalytics(transfer.custId);
    this.setState({ transfer }, () => {
      const earlierPurpose = this.state.selectedPurposeForTransfer?.key;
      if (earlierPurpose) this.askAboutPurpose(earlierPurpose);
      void this.loadPurposes();
      void this.loadSources();
    });
  };

  /** Returns the response, or undefined if the request fails, as the page can do without it. */
  async get<Answer extends ApiResponse>(request: Request<Answer>, options?: { isSilent: boolean }) {
    const answer = await tryAsk(this.props.makeAPICall, request, options);
    return answer && isSuccess(answer.status) ? answer : undefined;
  }

  loadPurposes = async () => {
    const { transfer, selectedPurposeForTransfer } = this.state;
    if (!transfer) return;
    const { custId: customerId, recipientId } = transfer;
    const lastTransfer = lastTransPurposeCode({ customerId, beneId: Number(recipientId) || '' });
    const [last, list] = await Promise.all([
      selectedPurposeForTransfer ? undefined : this.get(lastTransfer, silent),
      this.get(purposeListToSchedule(transfer), silent),
    ]);
    if (this.isGone) return;
    const purposes = list ? purposesOf(list, 'USMAINPURPOSEDESC') : [];
    this.setState({ purposes });
    const usual = purposes.find(({ key }) => key && String(key) === String(last?.PURPOSECODE));
    if (usual && !this.state.selectedPurposeForTransfer) this.onSelectPurposeForTransfer(usual);
  };

  loadSources = async () => {
    const { transfer } = this.state;
    if (!transfer?.hasSource) return;
    const list = await this.get(sourceOfFundsList(transfer.instId), silent);
    this.setState({ sources: list ? sourcesOf(list) : [] });
  };

  /** Retries a list that failed to load. */
  onOpenPurposes = () => {
    if (this.state.purposes?.length !== 0) return;
    this.setState({ purposes: undefined });
    void this.loadPurposes();
  };

  onOpenSources = () => {
    if (this.state.sources?.length !== 0) return;
    this.setState({ sources: undefined });
    void this.loadSources();
  };

  askAboutPurpose(purposeId: ServiceId) {
    this.purposeCheck.start(purposeId);
    this.subPurposes = this.loadSubPurposes(purposeId);
  }

  /** Whether a purpose is still selected. If not, responses about it are too late. */
  isChosen(purposeId: ServiceId) {
    return !this.isGone && purposeId === this.state.selectedPurposeForTransfer?.key;
  }

  async loadSubPurposes(purposeId: ServiceId) {
    const { transfer } = this.state;
    if (!transfer) return;
    const list = await this.get(getSubPurposeCode(transfer.instId, purposeId), silent);
    const subPurposeCodeList = rowsOf(list?.result, ['PURPOSEDESCRIPTION', 'USSUBPURPOSEDESC']);
    if (subPurposeCodeList.length === 0 || !this.isChosen(purposeId)) return;
    this.setState({ subPurposeCodeList });
    if (this.props.params.selectedPurposeForTransfer) return;

    const { custId: customerId, recipientId: beneId } = transfer;
    const last = await this.get(lastTransPurposeCode({ customerId, beneId }), silent);
    const USSUBPURPOSEDESC = last?.USSUBPURPOSEDESC;
    // The last transfer may have had a different purpose.
    const isPart = subPurposeCodeList.some((part) => part.USSUBPURPOSEDESC === USSUBPURPOSEDESC);
    const isOpen = this.isChosen(purposeId) && !this.state.selectedSubPurposeCode;
    if (USSUBPURPOSEDESC && isPart && isOpen)
      this.onSelectSubPurposeForTransfer({ USSUBPURPOSEDESC });
  }

  /** Applies a choice and updates the errors of the fields that it affects. */
  choose(choice: Partial<ScheduledDetails>, changed: ScheduledDetailsErrors) {
    this.setState((state) => ({ ...state, ...choice, errors: { ...state.errors, ...changed } }));
  }

  onSelectPurposeForTransfer = (selectedPurposeForTransfer: PurposeSelection) => {
    this.choose(
      { selectedPurposeForTransfer, selectedSubPurposeCode: undefined, subPurposeCodeList: [] },
      { purpose: undefined, subPurpose: undefined },
    );
    storePurpose(selectedPurposeForTransfer);
    const { key } = selectedPurposeForTransfer;
    if (key) this.askAboutPurpose(key);
  };

  onSelectSubPurposeForTransfer = (selectedSubPurposeCode: SubPurpose) =>
    this.choose({ selectedSubPurposeCode }, { subPurpose: undefined });

  onSelectSourceOfTransfer = (selectedSourceOfFunds: ListEntry) =>
    this.choose(
      { selectedSourceOfFunds, sourceOfFundText: '' },
      { source: undefined, sourceText: undefined },
    );

  onChangeSourceText = (typed: string) => {
    const { sourceOfFundText, error } = typeSource(typed);
    const { sourceOfFundText: before } = this.state;
    this.rejected = trackRejectedCharacter(this.rejected, {
      before,
      typed,
      taken: sourceOfFundText,
      error,
    });
    this.choose({ sourceOfFundText }, { sourceText: error ?? this.rejected?.error });
  };

  toggleOneTimeState = () => this.startAgain({ selectedRecurringTab: false });
  toggleTabState = () => this.startAgain({ selectedRecurringTab: true });
  toggleTabSendNowMoneyTransState = () => this.startAgain({ selectedSendLaterTab: false });
  toggleTabMoneyTransState = () => this.startAgain({ selectedSendLaterTab: true });

  /** Switches to another kind of schedule, which starts empty. */
  startAgain = (kind: Partial<Schedule>) =>
    this.choose({ ...emptySchedule, ...kind }, noScheduleErrors);

  onSelectFrequency = (selectedFrequency: ListEntry) =>
    this.choose({ selectedFrequency }, { frequency: undefined });

  onSelectMethod = (selectedMethod: ListEntry) =>
    this.choose(
      { selectedMethod, noOfTrans: '', endDate: '' },
      { method: undefined, noOfTrans: undefined, endDate: undefined },
    );

  updateStartDate = (startDate: string) =>
    this.choose({ startDate }, { startDate: startDateError(startDate) });

  updateEndDate = (endDate: string) => this.choose({ endDate }, { endDate: undefined });

  onChangeNoOfTrans = (noOfTrans: string) =>
    this.choose(/^\d*$/.test(noOfTrans) ? { noOfTrans } : {}, { noOfTrans: undefined });

  submitDeclaration = async (answers: DeclarationAnswers) => {
    if (this.isDeclaring) return;
    this.isDeclaring = true;
    const declaration = declarationOf(answers, this.state.selectedPurposePopup);
    storeDeclared(this.state.selectedPurposeForTransfer, declaration);
    const request = purposeDeclaration(declaration);
    const answer = await tryAsk(this.props.makeAPICall, request, silent);
    this.isDeclaring = false;
    if (isSuccess(answer?.status)) this.setState({ selectedPurposePopup: undefined });
    else if (answer) this.context.ShowToast(errorToast(answer.message));
  };

  /** Also deselects the purpose, which isn't valid without its declaration. */
  dismissPopupView = () => {
    this.setState({
      selectedPurposePopup: undefined,
      selectedPurposeForTransfer: undefined,
      selectedSubPurposeCode: undefined,
      subPurposeCodeList: [],
    });
  };

  reviewDetails = () => this.once(this.goOn);

  goOn = async () => {
    await waitForCheck(this, this.subPurposes);
    const { transfer, errors: standing } = this.state;
    if (!transfer) return;
    const reviewed = review(this.state, standing, transfer);
    this.setState(reviewed);
    if (Object.values(reviewed.errors).some(Boolean)) return;
    if (!(await this.purposeCheck.isPassed())) return;
    this.props.navigation.navigate('Confirmation', {
      ...handedOn(this.props.params, this.state),
      transType: this.state.selectedRecurringTab ? 'selectedRecurringTab' : 'selectedOneTimeTab',
      standardCheck: true,
    });
  };

  goBack = () =>
    this.props.navigation.navigate('SelectAccountDetails', {
      ...handedOn(this.props.params, this.state),
      from: 'TransactionDetails',
    });

  override render() {
    const { navigation, makeAPICall, measure } = this.props;
    const { transfer, selectedPurposePopup } = this.state;
    return (
      <SignedInPage
        title={messages.TRANSACTION_DETAIL}
        navigation={navigation}
        makeAPICall={makeAPICall}
      >
        {transfer && (
          <View style={[responsive(contentStyles, 'page', measure), styles.page]}>
            <View style={responsive(layout, 'columns', measure)}>
              <View style={[contentStyles.card, responsive(styles, 'card', measure), layout.form]}>
                {this.renderFields(transfer)}
              </View>
              {isProduct(transfer.productId, 'express') && (
                <View style={responsive(layout, 'side', measure)}>
                  <ExpressDeliveryCard measure={measure} />
                </View>
              )}
            </View>
          </View>
        )}
        {selectedPurposePopup && (
          <PurposeDeclarationPopup
            measure={measure}
            onClose={this.dismissPopupView}
            submitDeclaration={this.submitDeclaration}
          />
        )}
      </SignedInPage>
    );
  }

  renderFields({ hasSource, productId }: TransferToSchedule) {
    const { measure } = this.props;
    const { errors, purposes, sources } = this.state;
    return (
      <>
        <ReasonFields
          measure={measure}
          details={this.state}
          errors={errors}
          purposes={purposes}
          sources={sources}
          hasSource={hasSource}
          onOpenPurposes={this.onOpenPurposes}
          onOpenSources={this.onOpenSources}
          onSelectPurposeForTransfer={this.onSelectPurposeForTransfer}
          onSelectSubPurposeForTransfer={this.onSelectSubPurposeForTransfer}
          onSelectSourceOfTransfer={this.onSelectSourceOfTransfer}
          onChangeSourceText={this.onChangeSourceText}
          onSubmit={this.reviewDetails}
        />
        <ScheduleFields
          measure={measure}
          schedule={this.state}
          errors={errors}
          canWait={!isProduct(productId, 'tidal')}
          toggleOneTimeState={this.toggleOneTimeState}
          toggleTabState={this.toggleTabState}
          toggleTabSendNowMoneyTransState={this.toggleTabSendNowMoneyTransState}
          toggleTabMoneyTransState={this.toggleTabMoneyTransState}
          onSelectFrequency={this.onSelectFrequency}
          onSelectMethod={this.onSelectMethod}
          updateStartDate={this.updateStartDate}
          updateEndDate={this.updateEndDate}
          onChangeNoOfTrans={this.onChangeNoOfTrans}
          onSubmit={this.reviewDetails}
        />
        <DetailsButtons
          reviewId="trnsaction_details_review"
          onBack={this.goBack}
          onReview={this.reviewDetails}
        />
      </>
    );
  }
}

export default hocComponentFetcherWithLoader()(TransactionDetails);

const layout = StyleSheet.create({
  columns: { flexDirection: 'column-reverse', gap: 24 },
  ...variants('columns', laptop, { flexDirection: 'row', alignItems: 'flex-start' }),
  form: { flexGrow: 1, flexShrink: 1 },
  side: {},
  ...variants('side', laptop, { width: 260 }),
});
