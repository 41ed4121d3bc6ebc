/**
 * What a transfer leaves in the app context. Features add their fields with
 * `declare module '#/core/transfer/newTransfer'`.
 */
export interface TransferChoices {
  /** The transfer that was registered last, for the pages that tell of it. */
  trackNo?: string;
}

/** Empties the app context for a new transfer; the compiler asks for the line of each field. */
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
  // It travels in the request that confirms a transfer.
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
