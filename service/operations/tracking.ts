/*
 * Shows the state of a transfer to someone who has its tracking number. In both operations the
 * userId of the request is that tracking number, not a customer's id. The first checks that the
 * transfer belongs to the customer with the given email address, and the second looks it up among
 * all customers and describes its progress.
 */
import type { Bank } from '../bank/bank';
import type { Transfer } from '../bank/customer';
import { products } from '../bank/prices';
import { showDay } from '../bank/showTime';
import { encoded, filled } from '../fields';
import { identified, type Operations } from '../operation';
import { statusCodes } from './pastTransfers';
import { arrivalOf } from './receipts';

/** What a visitor sees of a transfer; the icon's name tells how many of its five steps are done. */
const states = {
  'Request Received': ['ICON_1', '"We are waiting for your money."'],
  'Funds Received': ['ICON_2', '"We have received your money and are sending it to India."'],
  Paid: ['ICON_5', '"The money is in your recipient’s account."'],
  'Request Cancelled': ['EXCEPTION_ICON', '"This transfer has been cancelled."'],
} as const;

export const trackingOperations: Operations = {
  '/tracking/TrackPreStatus': identified(
    { trackNo: filled, email: encoded },
    (payload, { bank, userId }) => {
      // An unknown address leaves isOwn undefined, so it gets the same reply as a number that
      // belongs to someone else.
      const customer = bank.findCustomer(payload.decoded('email'));
      const isOwn = customer?.transfers.some((transfer) => hasNumber(transfer, userId));
      return isOwn
        ? { status: 'success' }
        : { status: 'fail', message: 'No transfer matches this tracking ID and user ID.' };
    },
  ),

  '/tracking/TrackPostStatus': identified({ trackNo: filled }, (payload, { bank, userId }) => {
    const transfer = findTransfer(bank, userId);
    // The token was issued for one transfer.
    if (!transfer || payload.text('trackNo') !== userId) {
      return { status: 'fail', message: 'Invalid Track No' };
    }
    // Indexing by status makes a new status without an entry in `states` a type error here.
    const [pictograph, description] = states[transfer.status];
    return {
      status: 'success',
      TRACKNO: transfer.trackingNumber,
      STATDESC: transfer.status,
      STATCODE: statusCodes[transfer.status],
      STATUSDESCRIPTION: description,
      estiDays: transfer.status === 'Request Cancelled' ? null : showDay(arrivalOf(transfer)),
      PICTOGRAPH: pictograph,
      TVOPRODID: transfer.price?.l_prodID ?? products.floatingRate,
    };
  }),
};

/**
 * Only the number asked for is put into capitals, so 'ab12' finds a stored 'AB12'. Stored numbers
 * must therefore be in capitals.
 */
const hasNumber = ({ trackingNumber }: Transfer, number: string) =>
  trackingNumber === number.toUpperCase();

/**
 * Searches the transfers of all customers and returns the first match, or undefined. This relies
 * on tracking numbers being unique across customers.
 */
const findTransfer = ({ customers }: Bank, number: string) =>
  customers.flatMap(({ transfers }) => transfers).find((transfer) => hasNumber(transfer, number));
