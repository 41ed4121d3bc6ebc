import { inCurrency } from '#/core/amounts';
import {
  hasAllDetails,
  hasDetailsToRepeat,
  type CustomerDetails,
} from '#/sendmoney/customerDetails';
import type { PastTransfer } from '#/sendmoney/sendMoneyRequests';
import { getParsedFullDate } from '#/ui/dateFormat';

export type PastTransferList = 'recent' | 'favourite';

/** The number of transfers shown in each list. */
const SHOWN = 5;

/**
 * Returns the rows to show. An empty response keeps recent transfers, but not favourites, as the
 * customer may have removed the last one.
 */
export const shownTransfers = (
  list: PastTransferList,
  rows: PastTransfer[],
  earlier?: PastTransfer[] | null,
) => (rows.length > 0 || list === 'favourite' ? rows.slice(0, SHOWN) : (earlier ?? []));

/** Returns the line below the name: amount, date and payment method, as far as known. */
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

/** Whether the customer's details are sufficient to repeat a transfer from this list. */
export const mayRepeat = (list: PastTransferList, details: CustomerDetails) =>
  (list === 'recent' ? hasDetailsToRepeat : hasAllDetails)(details);
