import { pastTransferStatus } from '#/sendmoney/home/pastTransferRows';
import type { TransactionRecord } from './historyRequests';

/** The transfers whose tracking number or recipient contains the text. */
export function findTransactions(transactions: TransactionRecord[], searched: string) {
  const text = searched.trim().toLowerCase();
  if (!text) return transactions;
  return transactions.filter(({ TRACKNO, NAME }) =>
    [TRACKNO, NAME].some((value) => value?.toLowerCase().includes(text)),
  );
}

/** Amount and status in one line. */
export const summaryOf = ({ AMOUNT, STATDESC }: TransactionRecord) =>
  AMOUNT && [AMOUNT, pastTransferStatus({ STATDESC }).text].filter(Boolean).join(' - ');

/** Only a transfer whose money has not come in can be cancelled. */
export const mayCancel = ({ TRACKNO, STATDESC }: TransactionRecord) =>
  Boolean(TRACKNO?.includes('G2N')) && STATDESC === 'Request Received';

/** Whether the customer wires the money, with a form for the own bank. */
export const isWired = ({ PRODUCTDESC }: TransactionRecord) => PRODUCTDESC === 'Tidal Transfer';

/** Whether the customer still has to pay for the transfer by hand, and needs instructions for it. */
export const awaitsWire = ({ PRODUCTDESC, STATDESC }: TransactionRecord) =>
  PRODUCTDESC?.toUpperCase() === 'QUICKWIRE' && STATDESC?.toUpperCase() === 'REQUEST RECEIVED';
