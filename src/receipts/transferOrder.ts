import { inCurrency } from '#/core/amounts';
import { operatorDetails } from '#/core/tables/operatorDetails';
import type { ReceiptData } from './receiptRequests';

/** The page and the downloadable steps word the last labels differently. */
const lastLabels = {
  page: ['Recipient IBAN:', 'Reference / Message / Remark:'],
  steps: ['Recipient IBAN :', 'Reference/Message/Remark :'],
} as const;

/** Returns what the customer has to enter in their own online banking. */
export const transferOrder = (
  { txnAmount, corrBankName, ibanNO }: ReceiptData,
  trackingNumber = '',
  currency = '',
  place: keyof typeof lastLabels = 'steps',
): [label: string, value: string][] => [
  // The page leaves out the currency if there is no amount.
  ['Transfer Amount:', txnAmount || place === 'steps' ? inCurrency(currency, txnAmount ?? '') : ''],
  ['Recipient Name:', operatorDetails.collectionAccountHolder],
  ['Recipient Bank:', corrBankName ?? ''],
  [lastLabels[place][0], ibanNO ?? ''],
  [lastLabels[place][1], trackingNumber],
];
