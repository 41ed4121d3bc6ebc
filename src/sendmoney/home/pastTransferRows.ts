import { inCurrency } from '#/core/amounts';
import {
  hasAllDetails,
  hasDetailsToRepeat,
  type CustomerDetails,
} from '#/sendmoney/customerDetails';
import type { PastTransfer } from '#/sendmoney/sendMoneyRequests';
import { getParsedFullDate } from '#/ui/dateFormat';

/** The two lists of past transfers on the home. */
export type PastTransferList = 'recent' | 'favourite';

/** As many of the recent and of the favourite transfers show on the home. */
const SHOWN = 5;

/** The rows that a list shows. Transfers stay when an answer lacks them, but a favourite can be none any more. */
export const shownTransfers = (
  list: PastTransferList,
  rows: PastTransfer[],
  earlier?: PastTransfer[] | null,
) => (rows.length > 0 || list === 'favourite' ? rows.slice(0, SHOWN) : (earlier ?? []));

/** The line under the recipient's name: amount, day and way of payment, as far as they are known. */
export function pastTransferSummary(transfer: PastTransfer, currency: string): string {
  const { AMOUNT1, ACTDATE, PAYMENTNAME } = transfer;
  const payment = PAYMENTNAME?.toUpperCase();
  return [
    inCurrency(currency, AMOUNT1 ?? ''),
    ACTDATE && `on ${getParsedFullDate(ACTDATE.split(' ')[0])}`,
    payment && `using ${payment.includes('SOFORT') ? 'SOFORT' : payment}`,
  ]
    .filter(Boolean)
    .join(' ');
}

export const pastTransferStatus = ({ STATDESC = '' }: PastTransfer) => ({
  text: STATDESC === 'Request Received' ? 'Funds awaited' : STATDESC,
  isCancelled: STATDESC === 'Request Cancelled',
});

/** Whether the customer's details allow a transfer of this list to be repeated. */
export const mayRepeat = (list: PastTransferList, details: CustomerDetails) =>
  (list === 'recent' ? hasDetailsToRepeat : hasAllDetails)(details);
