import type { AppContextValue } from '#/core/AppContext';

const noTransfer = {
  senderAmt: undefined,
  selectedRecipientAccount: undefined,
  selectedSenderAccount: undefined,
  selectedSubPurposeCode: undefined,
  selectedPurposeForTransfer: undefined,
  selectedSourceOfFunds: undefined,
  acceptReqAmount: undefined,
  promoCodeData: undefined,
  sourceOfFundText: undefined,
  landingInfoBeanObj: undefined,
} satisfies Partial<AppContextValue>;

/** Takes the transfer in progress out of the context, for a page that the header opens. */
export const clearedTransfer = {
  ...noTransfer,
  lastLoginTime: undefined,
} satisfies Partial<AppContextValue>;

/** Takes all of it out, so that the next customer does not find it. */
export const clearedCustomer = {
  ...noTransfer,
  messageError: undefined,
  conversionMode: undefined,
  fromPage: undefined,
  selectedFrequency: undefined,
  selectedMethod: undefined,
  selectedRecurringTab: undefined,
  selectedSendLaterTab: undefined,
  startDate: undefined,
  endDate: undefined,
  noOfTrans: undefined,
} satisfies Partial<AppContextValue>;
