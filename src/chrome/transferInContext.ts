import type { AppContextValue } from '#/core/AppContext';

const transferFields = [
  ...['senderAmt', 'selectedRecipientAccount', 'selectedSenderAccount', 'selectedSubPurposeCode'],
  ...['selectedPurposeForTransfer', 'selectedSourceOfFunds', 'acceptReqAmount', 'promoCodeData'],
  ...['sourceOfFundText', 'landingInfoBeanObj'],
];

const emptied = (fields: string[]): Partial<AppContextValue> =>
  Object.fromEntries(fields.map((name) => [name, undefined]));

/** Takes the transfer in progress out of the context, for a page that the header opens. */
export const clearedTransfer = emptied([...transferFields, 'lastLoginTime']);

/** Takes all of it out, so that the next customer does not find it. */
export const clearedCustomer = emptied([
  ...transferFields,
  ...['messageError', 'conversionMode', 'fromPage', 'selectedFrequency', 'selectedMethod'],
  ...['selectedRecurringTab', 'selectedSendLaterTab', 'startDate', 'endDate', 'noOfTrans'],
]);
