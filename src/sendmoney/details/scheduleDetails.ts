import type {
  ListEntry,
  PurposeSelection,
  TransferDetailsParams,
} from '#/sendmoney/sendMoneyContext';
import type { RepeatObjections } from '#/sendmoney/sendMoneyRequests';
import { restoreSchedule, scheduleErrors, type Schedule, type ScheduleErrors } from './schedule';
import type { SubPurpose } from './transactionDetailsRequests';
import { objectionsByField } from './transferDetails';

/** What the customer chooses on the scheduling page. */
export interface ScheduledDetails extends Schedule {
  selectedPurposeForTransfer?: PurposeSelection;
  /** The parts of the purpose, of which one is to be chosen. Some purposes have none. */
  subPurposeCodeList: SubPurpose[];
  selectedSubPurposeCode?: SubPurpose;
  selectedSourceOfFunds?: ListEntry;
  /** Names a source that the list lacks. */
  sourceOfFundText: string;
}

/** The choices of an earlier visit. */
export function restoreDetails(earlier: TransferDetailsParams): ScheduledDetails {
  const { selectedPurposeForTransfer: purpose, selectedSourceOfFunds } = earlier;
  return {
    ...restoreSchedule(earlier),
    ...(purpose?.key &&
      purpose.value && {
        selectedPurposeForTransfer: purpose,
        selectedSubPurposeCode: earlier.selectedSubPurposeCode,
      }),
    subPurposeCodeList: [],
    selectedSourceOfFunds,
    sourceOfFundText: (selectedSourceOfFunds && earlier.sourceOfFundText) ?? '',
  };
}

/** The errors under the fields of the page. Each stands until its field changes. */
export interface ScheduledDetailsErrors extends ScheduleErrors {
  purpose?: string;
  subPurpose?: string;
  source?: string;
  sourceText?: string;
}

export const isOtherSource = (source?: ListEntry) => source?.value?.toUpperCase() === 'OTHER';

/** Takes the description of a source when it has letters and blanks only. */
export function typeSource(text: string) {
  const isTaken = /^[a-z][a-z ]*$/i.test(text);
  return {
    sourceOfFundText: isTaken ? text : '',
    error: isTaken ? undefined : 'Field can contain only alphabets',
  };
}

/** What the service objects to in a repeated transfer; the recipient was chosen on another page. */
export function reasonObjections(objections?: RepeatObjections): ScheduledDetailsErrors {
  const { purpose, subPurpose, source } = objectionsByField(objections);
  return { purpose, subPurpose, source };
}

/** What a press of Review changes. The customer goes on when no error is left. */
type Reviewed = Pick<ScheduledDetails, 'endDate'> & { errors: ScheduledDetailsErrors };

/** Looks at the schedule once the fields above it are in order. */
export function review(
  details: ScheduledDetails,
  standing: ScheduledDetailsErrors,
  { hasSource, today }: { hasSource: boolean; today?: string },
): Reviewed {
  const { selectedPurposeForTransfer, selectedSourceOfFunds, startDate, endDate } = details;
  const hasParts = details.subPurposeCodeList.length > 0;
  const sourceError = selectedSourceOfFunds ? standing.source : 'Please select an source of funds';
  const errors = {
    ...standing,
    purpose: selectedPurposeForTransfer ? standing.purpose : 'Please select Purpose of transfer',
    source: hasSource ? sourceError : undefined,
    // What it says of a lost letter holds nothing back.
    sourceText: undefined,
    subPurpose: hasParts ? standing.subPurpose : undefined,
  };
  if (hasSource && isOtherSource(selectedSourceOfFunds) && !details.sourceOfFundText) {
    const sourceText = 'Please enter customized source of funds';
    return { errors: { ...errors, sourceText }, endDate };
  }
  if (selectedPurposeForTransfer && hasParts && !details.selectedSubPurposeCode?.USSUBPURPOSEDESC) {
    const subPurpose = 'Please select Sub Purpose of transfer';
    return { errors: { ...errors, subPurpose }, endDate };
  }
  const schedule = scheduleErrors(details, today);
  return {
    errors: { ...errors, ...schedule },
    // The end is chosen anew for another start.
    endDate: startDate && schedule.startDate ? '' : endDate,
  };
}

/** What the page hands to the one before or after it: the choices, and what it was opened with. */
export const handedOn = (
  opened: TransferDetailsParams,
  details: ScheduledDetails,
): TransferDetailsParams => ({
  selectedRecipientAccount: opened.selectedRecipientAccount,
  selectedSenderAccount: opened.selectedSenderAccount,
  selectedPurposeForTransfer: details.selectedPurposeForTransfer,
  selectedSourceOfFunds: details.selectedSourceOfFunds,
  noOfTrans: details.noOfTrans,
  selectedFrequency: details.selectedFrequency,
  selectedMethod: details.selectedMethod,
  startDate: details.startDate,
  endDate: details.endDate,
  selectedSendLaterTab: details.selectedSendLaterTab,
  selectedRecurringTab: details.selectedRecurringTab,
  selectedSubPurposeCode: details.selectedSubPurposeCode,
  senderAmt: opened.senderAmt,
  acceptReqAmount: opened.acceptReqAmount,
  promoCodeData: isSavedBenefit(opened.promoCodeData) ? opened.promoCodeData : '',
  fromPage: opened.fromPage,
  conversionMode: opened.conversionMode,
  sourceOfFundText: details.sourceOfFundText,
});

const isSavedBenefit = (benefit: TransferDetailsParams['promoCodeData']) =>
  Boolean(benefit && (benefit.kind === 'betterRate' || benefit.isSaved));
