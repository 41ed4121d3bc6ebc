import { pastTransferStatus } from '#/sendmoney/home/pastTransferRows';
import type { TransactionRecord } from './historyRequests';

/** Returns the transfers whose tracking number or recipient contains the text. */
export function findTransactions(transactions: TransactionRecord[], searched: string) {
  const text = searched.trim().toLowerCase();
  if (!text) return transactions;
  return transactions.filter(({ TRACKNO, NAME }) =>
    [TRACKNO, NAME].some((value) => value?.toLowerCase().includes(text)),
  );
}

/** Returns the amount and the status on one line. */
export const summaryOf = ({ AMOUNT, STATDESC }: TransactionRecord) =>
  AMOUNT && [AMOUNT, pastTransferStatus({ STATDESC }).text].filter(Boolean).join(' - ');

/** A transfer can be cancelled only until its funds have been received. */
export const mayCancel = ({ TRACKNO, STATDESC }: TransactionRecord) =>
  Boolean(TRACKNO?.includes('G2N')) && STATDESC === 'Request Received';

/** Whether the customer wires the money, with a form for their own bank. */
export const isWired = ({ PRODUCTDESC }: TransactionRecord) => PRODUCTDESC === 'Tidal Transfer';

/** Whether the customer still has to pay for the transfer manually, and needs the instructions. */
export const awaitsWire = ({ PRODUCTDESC, STATDESC }: TransactionRecord) =>
  PRODUCTDESC?.toUpperCase() === 'QUICKWIRE' && STATDESC?.toUpperCase() === 'REQUEST RECEIVED';
