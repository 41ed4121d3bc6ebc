/*
 * Shows a customer the receipt of a transfer, marks transfers as favourites and tells the payment
 * page whether the money has come in. The handlers find a transfer by its tracking number among
 * the signed-in customer's own, so a number that belongs to somebody else gets the same failure as
 * an unknown one. The receipt joins the transfer with its price, recipient, purpose and the
 * customer's first account, and repeats some values under several names. Only the favourite route
 * changes anything.
 */
import type { Customer, Transfer } from '../bank/customer';
import { priceTransfer, transferNumbers } from '../bank/prices';
import { showDay } from '../bank/showTime';
import { all, filled, flag, is, like, optional, anything, id, record } from '../fields';
import { instance, sendingCurrency } from '../knownIds';
import { signedIn, type Operations } from '../operation';
import type { Payload } from '../payload';
import { findPurpose, purposeRow } from './purposes';
import { findRecipient } from './recipients';

const digits = like(/^\d+$/, '700101');

/**
 * The keys are the values of transfer.payment, so a new payment method needs an entry here. The
 * receipt also picks its productId by comparing that value with "Tidal".
 */
const paymentNames = {
  Sofort: 'SOFORTUEBERWEISUNG',
  Trustly: 'TRUSTLY',
  iDEAL: 'IDEAL',
  Quickwire: 'QUICKWIRE',
  Tidal: 'TIDAL',
};

/** The account to which customers transfer money by hand. */
const collectionAccount = {
  corrBankName: 'Quorlan Bank, Germany',
  corrBankAddress: 'Hauptstrasse 1, Frankfurt',
  corrBankaccNumber: '0012345678',
  clearingCode: '50120000',
  swiftCode: 'QUORDEFF',
  ibanNO: 'DE02120300000000202051',
};

/**
 * Handlers use helpers such as isoDay that are declared below, which is possible because they run
 * only after the module has loaded.
 */
export const receiptOperations: Operations = {
  '/managetransactions/viewReceipt': signedIn(
    {
      instId: digits,
      custId: digits,
      // One page spells these names differently.
      trackNo: optional(filled),
      trackno: optional(filled),
      remiAccId: optional(is('')),
      remiAccountId: optional(is('')),
    },
    ({ fields }, { bank, customer }) => {
      // Both spellings are optional in the form, so a request may have neither. The number is then
      // undefined, and the search should end in the failure below.
      const number = fields.trackNo ?? fields.trackno;
      const transfer = customer.transfers.find(({ trackingNumber }) => trackingNumber === number);
      if (!transfer) return { status: 'fail', message: 'We could not find this transfer.' };
      // A transfer that has its own price keeps it on the receipt. Only one without a price is
      // calculated now, from the amount paid and the bank's present prices.
      const price =
        transfer.price ?? priceTransfer(bank.prices, customer, { amount: transfer.paid });
      // The customer may have deleted the recipient since the transfer. The receipt must still
      // open then, so the fields below read it with "?." and stay undefined.
      const recipient = findRecipient(customer, transfer.recipientId);
      const purpose = findPurpose(transfer.purposeId);
      // Undefined if the customer has no account. The description then becomes the string 'null',
      // and the account number is left undefined.
      const [account] = customer.accounts;
      const arrival = arrivalOf(transfer);
      // Only a paid transfer has a delivery date, and it is the calculated arrival. For other
      // states it is null, while estiDays shows the expected day in either case.
      const delivered = transfer.status === 'Paid' ? isoDay(arrival) : null;
      // In transDate, characters 11 to 18 of the ISO string are the time: 2024-01-05T09:30:15.000Z
      // becomes "2024-01-05 09:30:15", in UTC.
      return {
        status: 'success',
        productId: transfer.payment === 'Tidal' ? '100001' : String(price.l_prodID),
        transDate: `${isoDay(transfer.date)} ${transfer.date.toISOString().slice(11, 19)}`,
        estiDays: showDay(arrival),
        DELIVEREDDATE: delivered,
        txnAmount: price.l_fcyAmtWtChrgs,
        remitAmount: price.l_fcyAmtWtChrgs,
        amount: price.l_fcyAmtWtChrgs,
        currCode: customer.residence.currency,
        trackNo: transfer.trackingNumber,
        trackNPDF: '',
        product: {
          trackNo: transfer.trackingNumber,
          beneamount: price.l_lcyAmtWtChrgs,
          commision: price.l_commissionVal,
          exchrate: price.l_exchangeRt,
        },
        receName: recipient?.name,
        remiAccountDesc: account ? `${account.bank} ${account.number.slice(-4)}` : 'null',
        RemAccountNumber: account?.number,
        BANKNAMEVAR: recipient?.bank,
        BANKACCNUM: recipient?.accountNumber,
        ...collectionAccount,
        beneAddress: [{ BENENAME: recipient?.name, ADDRESS: recipient?.city }],
        resValidityDate: [{ VDATE: isoDay(arrival) }],
        // The customer's payment, then the payout, each with its own details.
        rsPaymentDetails: [
          {
            ...{ CARDRATENEW: 0, MARGIN_LATEST: 0, BENEAMOUNT: 0, PROMOTIONAMTINRNET: 0 },
            DELIVEREDDATE: delivered,
            PAYMENTNAME: paymentNames[transfer.payment],
          },
          {
            CARDRATENEW: price.l_exchangeRt,
            MARGIN_LATEST: price.l_commissionVal,
            BENEAMOUNT: price.l_lcyAmtWtChrgs,
            PROMOTIONAMTINRNET: price.categoryRate,
            DELIVEREDDATE: null,
            PAYMENTNAME: 'NEFT',
          },
        ],
        rsPurposePayment: [purpose ? purposeRow(purpose) : {}],
      };
    },
  ),

  '/moneytransfer/AddToFavourate': signedIn(
    { trackNo: filled, addToFavourate: flag },
    (payload, { customer }) => {
      const transfer = findOwnTransfer(payload, customer);
      if (!transfer) return { status: 'fail', message: 'We could not find this transfer.' };
      // Sets the mark to what the request says instead of toggling it, so a repeated request has
      // the same result. A value other than the boolean true removes the mark.
      transfer.isFavourite = payload.fields.addToFavourate === true;
      const change = transfer.isFavourite ? 'added to' : 'removed from';
      return { status: 'success', message: `${change} favourite` };
    },
  ),

  '/paymentGateway/paymentGatewayCallback': signedIn(
    {
      instId: instance,
      payOninstId: instance,
      trackNo: filled,
      payOnDirect: is('sofort'),
      processingCharge: is(0),
      checkoutId: anything,
      ...all(is(''), 'categoryMsg', 'reciName', 'remBankName', 'bankName'),
      ...all(anything, 'transDate', 'remitAmount', 'fCurrency', 'transferAmount', 'remName'),
      ...all(anything, 'accNumber', 'payOnAmount', 'payOnRemitxnid', 'payOnExchRate'),
      payOnCurrId: sendingCurrency,
      payOnCorrBankId: is(transferNumbers.collectingBank),
      e_U_DealId: is(transferNumbers.euroDeal),
      u_I_DealId: is(transferNumbers.rupeeDeal),
      remAccNum: optional(anything),
      obj: record({ l_fcyAmtWtChrgs: anything, l_prodID: id, l_dualFlag: flag }),
    },
    (payload, { customer }) => {
      // Reads the state and doesn't change it: the callback can't itself mark a transfer as
      // funded. An unknown tracking number leaves transfer undefined, which also ends in 'fail'.
      const transfer = findOwnTransfer(payload, customer);
      const status = transfer?.status === 'Funds Received' ? 'success' : 'fail';
      return { status, trackNo: payload.text('trackNo') };
    },
  ),
};

/** When the money arrives in India: within a day, as the app's payment page promises. */
export const arrivalOf = ({ date }: Transfer) => new Date(date.getTime() + 24 * 60 * 60 * 1000);

/**
 * The day is in UTC, whatever the time zone of the server, so it fits the time in transDate.
 */
const isoDay = (date: Date) => date.toISOString().slice(0, 10);

/**
 * Reads trackNo from the payload, so a route that calls this must have that field in its form. The
 * receipt route doesn't use it because its number may come under another spelling.
 */
const findOwnTransfer = (payload: Payload, { transfers }: Customer): Transfer | undefined =>
  transfers.find(({ trackingNumber }) => trackingNumber === payload.text('trackNo'));
