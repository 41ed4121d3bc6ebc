import { getParsedFullDate } from '#/ui/dateFormat';
import type { PastTransfer, PastTransfersReply } from './sendMoneyRequests';

/** As many of the recent and of the favourite transfers show on the home. */
const SHOWN = 5;

/** The rows of a list's answer; the customer's earlier ones stay when it has none. */
export const shownTransfers = ({ result = [] }: PastTransfersReply, earlier: PastTransfer[]) =>
  result.length > 0 ? result.slice(0, SHOWN) : earlier;

/** The line under the recipient's name: amount, day and way of payment. */
export function pastTransferSummary(transfer: PastTransfer, currency: string): string {
  const { AMOUNT1 = '', ACTDATE = '', PAYMENTNAME } = transfer;
  const summary = `${currency} ${AMOUNT1} on ${getParsedFullDate(ACTDATE.split(' ')[0])}`;
  if (!PAYMENTNAME) return summary;
  const name = PAYMENTNAME.toUpperCase();
  return `${summary} using ${name.includes('SOFORT') ? 'SOFORT' : name}`;
}

export const pastTransferStatus = ({ STATDESC = '' }: PastTransfer) => ({
  text: STATDESC === 'Request Received' ? 'Funds awaited' : STATDESC,
  isCancelled: STATDESC === 'Request Cancelled',
});
