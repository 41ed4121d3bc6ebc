/**
 * The fields of the app context that belong to a transfer. Features add theirs with
 * `declare module '#/core/transfer/newTransfer'`.
 */
export interface TransferChoices {
  /** Tracking number of the transfer that was registered last, for the pages that report on it. */
  trackNo?: string;
}

/** Clears the app context for a new transfer. The compiler requires every field to be listed. */
export const newTransfer = {
  senderAmt: undefined,
  acceptReqAmount: undefined,
  conversionMode: undefined,
  landingInfoBeanObj: undefined,
  fromPage: undefined,
  fromPageRepeat: undefined,
  from: undefined,
  transType: undefined,
  messageError: undefined,

  promoCodeData: undefined,
  // Null, not undefined, as the request that confirms a transfer includes it.
  userPromoCodes: null,

  selectedRecipientAccount: undefined,
  selectedSenderAccount: undefined,
  deliveryModeId: undefined,
  selectedPurposeForTransfer: undefined,
  selectedSubPurposeCode: undefined,
  purposeId: undefined,
  isUnreviewed: undefined,
  selectedSourceOfFunds: undefined,
  sourceOfFundText: undefined,
  selectedRadioBtnState: undefined,
  selectedRemittance: undefined,
  isCheckedTermsAndCondtions: undefined,
  isCheckedSecondTermsAndCondtions: undefined,

  selectedFrequency: undefined,
  selectedMethod: undefined,
  selectedRecurringTab: undefined,
  selectedSendLaterTab: undefined,
  startDate: undefined,
  endDate: undefined,
  noOfTrans: undefined,

  confirmation: undefined,
  trackNo: undefined,
} satisfies { [Field in keyof Required<TransferChoices>]: TransferChoices[Field] };
