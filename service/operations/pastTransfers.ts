/*
 * Lists a signed-in customer's past transfers and lets the customer cancel one or prepare to
 * repeat it. The lists come in two shapes: transferRow makes the short row, and historyOf the
 * longer one with rate and payout. Requests about a single transfer first go through findTransfer,
 * which turns trackNo into the customer's own Transfer object or ends the request with a Refusal.
 * Repeating is spread over three requests, for the price, the details and the validation, and none
 * of them changes the old transfer.
 */
import type { Bank } from '../bank/bank';
import type { Customer, Transfer } from '../bank/customer';
import { priceTransfer, type TransferPrice } from '../bank/prices';
import { encoded, filled, id, is, like } from '../fields';
import { instance, residence } from '../knownIds';
import { signedIn, type Operations } from '../operation';
import type { Payload } from '../payload';
import { Refusal } from '../refusal';
import { findPurpose, purposeRow, subPurpose } from './purposes';
import { deliveryModeOf, findRecipient, recipientAccount } from './recipients';

const day = like(/^\d\d\/\d\d\/\d{4}$/, '05/03/2024');

/**
 * LastFiveTransactionService takes the front of customer.transfers, so that list has to stay
 * newest first; the payment test expects a transfer just confirmed at index 0. With fewer than
 * five transfers, slice returns what there is.
 */
export const pastTransferOperations: Operations = {
  '/commons/LastFiveTransactionService': signedIn(
    { custId: id, resCountryId: residence, instanceId: instance, loginId: encoded },
    (_payload, { customer }) => ({
      status: 'success',
      result: customer.transfers.slice(0, 5).map((transfer) => transferRow(customer, transfer)),
    }),
  ),

  '/commons/FavourateTransactionListService': signedIn(
    { custId: id, instanceId: instance },
    (_payload, { customer }) => ({
      status: 'success',
      result: customer.transfers
        .filter(({ isFavourite }) => isFavourite)
        .map((transfer) => transferRow(customer, transfer)),
    }),
  ),

  '/managetransactions/myAllTransList': signedIn(
    { instanceId: instance, custId: id },
    (_payload, { bank, customer }) => ({ status: 'success', result: historyOf(bank, customer) }),
  ),

  '/managetransactions/myFavouritesTransList': signedIn(
    { custId: id, instanceId: instance, loginId: encoded, countryId: residence },
    (_payload, { bank, customer }) => ({
      status: 'success',
      result: historyOf(bank, customer).filter(({ FAVOURITETXN }) => FAVOURITETXN === 'Y'),
    }),
  ),

  '/managetransactions/cancelTransaction': signedIn(
    { trackNo: filled, custId: id, instId: instance, mailSetupFlag: is(true), type: is('') },
    (payload, { customer }) => {
      const transfer = findTransfer(payload, customer);
      // Cancelling is possible only from the first status. A transfer that is cancelled already
      // also fails here, so a second request gets the fail message.
      if (transfer.status !== 'Request Received') {
        return { status: 'fail', message: 'This transfer can no longer be cancelled.' };
      }
      // find returned the element itself, so this changes the customer's stored transfer. Lists
      // built later show the new status with the code ONCANCEL, and the payment operations refuse
      // the transfer from now on.
      transfer.status = 'Request Cancelled';
      return { status: 'success', message: 'Transaction cancelled successfully.' };
    },
  ),

  '/submitTransaction/submitTrans': signedIn(
    { fromDate: day, toDate: day, custId: id, instId: instance, userId: encoded, emailId: encoded },
    () => ({ status: 'success', message: 'Your e-statement is on its way.' }),
  ),

  '/managetransactions/repeatTransaction': signedIn(
    { trackNo: filled, custId: id, login: encoded, instId: instance },
    (payload, { bank, customer }) => {
      // The lookup comes before the promo code is cleared, so an unknown trackNo ends the request
      // with the code still in place.
      const transfer = findTransfer(payload, customer);
      const recipient = findRecipient(customer, transfer.recipientId);
      // The promo code was for another transfer.
      customer.promoCode = undefined;
      // The amount is the one paid before, but the price is worked out anew from the bank's
      // present prices. priceTransfer is given the customer, which is why the promo code has to be
      // gone by this point.
      return {
        status: 'success',
        obj: priceTransfer(bank.prices, customer, { amount: transfer.paid }),
        deliverymodeId: recipient && deliveryModeOf(recipient),
      };
    },
  ),

  '/managetransactions/repeatTransactionDetails': signedIn(
    { trackNo: filled, custId: id },
    (payload, { customer }) => {
      const transfer = findTransfer(payload, customer);
      const recipient = findRecipient(customer, transfer.recipientId);
      const purpose = findPurpose(transfer.purposeId);
      // A recipient or purpose that is no longer found is no error here: its fields simply carry
      // no row. The validation request is the one that tells the customer about it.
      return {
        status: 'success',
        recipientAccount: recipient && recipientAccount(recipient),
        purposeOfTransfer: purpose && purposeRow(purpose),
        subPurposeOfTransfer: purpose && subPurpose(purpose, 0),
        sourceDescription: { SOURCEDESCRIPTION: 'Salary', sourceFundText: '' },
      };
    },
  ),

  '/managetransactions/repeatTransactionValidation': signedIn(
    { trackNo: filled, custId: id },
    (payload, { customer }) => {
      const { recipientId, purposeId } = findTransfer(payload, customer);
      // The status is success even when something needs changing, so the caller has to read the
      // messages, where an empty one means no objection. A lost recipient with a known purpose
      // gives one text and four empty strings.
      return {
        status: 'success',
        message: {
          recipientAccountMessage: findRecipient(customer, recipientId)
            ? ''
            : 'The recipient account selected is not active. Please select a different recipient.',
          purposeMessage: findPurpose(purposeId)
            ? ''
            : 'Please select a valid Purpose of Transfer.',
          subPurposeMessage: '',
          sourceMessage: '',
          sourceAccountMessage: '',
        },
      };
    },
  ),
};

/**
 * Searches only the given customer's list, so another customer's tracking number ends in the same
 * 404 as one that doesn't exist. Since it throws instead of returning undefined, callers use the
 * result without a check.
 */
function findTransfer(payload: Payload, { transfers }: Customer): Transfer {
  const trackingNumber = payload.text('trackNo');
  const transfer = transfers.find((one) => one.trackingNumber === trackingNumber);
  if (transfer) return transfer;
  throw new Refusal(404, 'We could not find this transfer.');
}

/**
 * historyOf indexes this with transfer.status, so a status added to Transfer needs an entry here
 * too.
 */
export const statusCodes = {
  'Request Received': 'ONREQUEST',
  'Funds Received': 'ONFUNDS',
  Paid: 'ONMATCHING',
  'Request Cancelled': 'ONCANCEL',
} as const;

/**
 * Partial on purpose of the fallback in historyOf: a payment without an entry, such as Trustly, is
 * shown as 'Online Transfer'.
 */
const productNames: Partial<Record<Transfer['payment'], string>> = {
  Quickwire: 'Quickwire',
  Tidal: 'Tidal Transfer',
};

/**
 * A price stored with the transfer wins. Without one, the transfer is priced at the present rates,
 * so its payout may differ from one request to the next. AMOUNT is text with two decimals: 1000
 * paid from a residence with EUR becomes '1000.00 EUR'.
 */
const historyOf = (bank: Bank, customer: Customer) =>
  customer.transfers.map((transfer) => ({
    ...payoutOf(transfer.price ?? priceTransfer(bank.prices, customer, { amount: transfer.paid })),
    TRACKNO: transfer.trackingNumber,
    NAME: findRecipient(customer, transfer.recipientId)?.name,
    AMOUNT: `${transfer.paid.toFixed(2)} ${customer.residence.currency}`,
    STATDESC: transfer.status,
    STATCODE: statusCodes[transfer.status],
    PRODUCTDESC: productNames[transfer.payment] ?? 'Online Transfer',
    REFTRACKNO: null,
    FAVOURITETXN: transfer.isFavourite ? 'Y' : 'N',
    BENEID: transfer.recipientId,
  }));

/** What arrives in India, and the rate, for the list of transfers. */
const payoutOf = ({ l_lcyAmtWtChrgs, l_exchangeRt }: TransferPrice) => ({
  BENEAMOUNT: l_lcyAmtWtChrgs,
  EXCHRATE: l_exchangeRt,
});

/**
 * ACTDATE is in UTC and cut to the minute: '2024-03-05T14:07:09.000Z' becomes '2024-03-05 14:07'.
 * AMOUNT1 stays a number without a currency, unlike AMOUNT in historyOf.
 */
const transferRow = (customer: Customer, transfer: Transfer) => ({
  NAME: findRecipient(customer, transfer.recipientId)?.name,
  AMOUNT1: transfer.paid,
  ACTDATE: transfer.date.toISOString().slice(0, 16).replace('T', ' '),
  PAYMENTNAME: transfer.payment,
  TRACKNO: transfer.trackingNumber,
  STATDESC: transfer.status,
  BENEID: transfer.recipientId,
});
