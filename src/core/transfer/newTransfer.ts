import type { AppContextValue } from '#/core/AppContext';

/**
 * Empties the app context for a new transfer. Every choice that a transfer leaves in the context has its
 * line here, the progress of its payment included.
 */
export const newTransfer = {
  senderAmt: undefined,
  acceptReqAmount: undefined,
  conversionMode: undefined,
  landingInfoBeanObj: undefined,
  fromPage: undefined,
  fromPageRepeat: undefined,
  from: undefined,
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
} satisfies Partial<AppContextValue>;
