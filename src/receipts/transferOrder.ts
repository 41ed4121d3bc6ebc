import { inCurrency } from '#/core/amounts';
import { operatorDetails } from '#/core/tables/operatorDetails';
import type { ReceiptData } from './receiptRequests';

/** Two places word the last labels each in its own way. */
const lastLabels = {
  page: ['Recipient IBAN:', 'Reference / Message / Remark:'],
  steps: ['Recipient IBAN :', 'Reference/Message/Remark :'],
} as const;

/** What a customer who pays by hand has to enter at the own bank. */
export const transferOrder = (
  { txnAmount, corrBankName, ibanNO }: ReceiptData,
  trackingNumber = '',
  currency = '',
  place: keyof typeof lastLabels = 'steps',
): [label: string, value: string][] => [
  // The page leaves out a currency without an amount.
  ['Transfer Amount:', txnAmount || place === 'steps' ? inCurrency(currency, txnAmount ?? '') : ''],
  ['Recipient Name:', operatorDetails.collectionAccountHolder],
  ['Recipient Bank:', corrBankName ?? ''],
  [lastLabels[place][0], ibanNO ?? ''],
  [lastLabels[place][1], trackingNumber],
];
