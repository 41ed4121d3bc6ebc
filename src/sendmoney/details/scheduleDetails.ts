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
  /** The sub-purposes to choose from. Some purposes have none. */
  subPurposeCodeList: SubPurpose[];
  selectedSubPurposeCode?: SubPurpose;
  selectedSourceOfFunds?: ListEntry;
  /** Describes a source that isn't in the list. */
  sourceOfFundText: string;
}

/** Returns the choices from an earlier visit. */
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

/** The errors below the fields of the page. Each stays until its field changes. */
export interface ScheduledDetailsErrors extends ScheduleErrors {
  purpose?: string;
  subPurpose?: string;
  source?: string;
  sourceText?: string;
}

export const isOtherSource = (source?: ListEntry) => source?.value?.toUpperCase() === 'OTHER';

/** Accepts letters and spaces as the description of a source. Anything else empties the field. */
export function typeSource(text: string) {
  const isTaken = /^[a-z][a-z ]*$/i.test(text);
  return {
    sourceOfFundText: isTaken ? text : '',
    error: isTaken ? undefined : 'Field can contain only alphabets',
  };
}

/** Returns the objections to a repeated transfer. Those to the recipient belong on another page. */
export function reasonObjections(objections?: RepeatObjections): ScheduledDetailsErrors {
  const { purpose, subPurpose, source } = objectionsByField(objections);
  return { purpose, subPurpose, source };
}

/** The changes after a press of Review. The customer can go on if there are no errors. */
type Reviewed = Pick<ScheduledDetails, 'endDate'> & { errors: ScheduledDetailsErrors };

/**
 * Checks the page. The schedule comes last: it isn't checked while the sub-purpose or the
 * description of another source is missing.
 */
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
    // An error about a rejected letter doesn't block Review.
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
    // The end date depends on the start date, which has to change.
    endDate: startDate && schedule.startDate ? '' : endDate,
  };
}

/** Returns the parameters for the next or previous page: the choices, and this page's own. */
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
