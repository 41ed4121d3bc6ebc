/*
 * Carries a transfer through its last two steps, the check and the confirmation. checkTransfer
 * prices the request and keeps the price with the recipient in customer.checkedTransfer;
 * confirmTransfer accepts an order only if it agrees with that record, and then builds the
 * transfer from it. The check must therefore come first, and be repeated after each confirmed
 * transfer.
 */
import type { Bank } from '../bank/bank';
import type { Customer, Transfer } from '../bank/customer';
import { currencyIds, transferNumbers, readAmount } from '../bank/prices';
import { showDay } from '../bank/showTime';
import { fail, limitObjection, reprice, type Bean } from '../bank/transferRules';
import { RUPEE_ID } from '../knownIds';
import { deliveryModeOf, findRecipient } from './recipients';

/** Checks and prices a transfer before the customer confirms it, and remembers it. */
export function checkTransfer(bank: Bank, customer: Customer, beneId: string, bean: Bean) {
  const recipient = findRecipient(customer, beneId);
  if (!recipient) {
    return fail(
      'The recipient account selected is not active. Please select a different recipient.',
    );
  }
  const amount = readAmount(bean.l_fcyAmtWtChrgs);
  const objection = limitObjection(bank.prices, customer, amount);
  if (objection) return fail(objection.message);
  // The promo code is the one '/signup/sendMoney' stored on the customer, not one from this
  // request.
  const price = reprice(bank, customer, bean, amount, customer.promoCode);
  // Replaces any earlier check, so only the latest price can be confirmed. It's reached only once
  // the recipient and the amount have passed.
  customer.checkedTransfer = { recipientId: recipient.id, price };
  return {
    status: 'success',
    deliveryMode: String(deliveryModeOf(recipient)),
    landingInfoBean: price,
    receName: recipient.name,
    txnInrAmount: String(price.l_lcyAmtWtChrgs),
    inrAmountStep6: price.l_lcyAmtWtChrgs,
    cardRate: price.l_exchangeRt,
    baseRateId: transferNumbers.baseRate,
    baseCardRateId: transferNumbers.baseRateCard,
    cardId: price.cardID,
    productId: String(price.l_prodID),
    transDate: showDay(new Date()),
    remitAmount: price.l_transferAmt,
    commission: price.l_commissionVal,
    product: {
      statusId: transferNumbers.status,
      convsrvtaxamt: 0,
      productId: price.l_prodID,
      beneId: recipient.id,
      countryCcyId: price.l_countryCcyID,
      destCurrency: Number(RUPEE_ID),
      remitterCountryId: Number(customer.residence.id),
      remAccountNumber: '',
      remBankName: '',
      remBankSortNumber: '',
      remitAccDetId: transferNumbers.remitterAccount,
    },
  };
}

/**
 * Asks the app to start again from the check, for an order that doesn't match it.
 */
export const reviewAgain = { status: 'fail', message: 'Please review your transfer again.' };

/** What the customer confirms. */
interface Order extends Pick<Transfer, 'recipientId' | 'purposeId' | 'payment'> {
  bean: Bean;
  /** The rupees that arrive, with or without the benefit. */
  received: string;
}

/** Creates a transfer if the order still matches the last check, which is valid only once. */
export function confirmTransfer(bank: Bank, customer: Customer, order: Order) {
  const { checkedTransfer: checked } = customer;
  const { bean, received, purposeId, payment } = order;
  const recipient = findRecipient(customer, order.recipientId);
  // The order of these conditions matters. Without a check, checked?.recipientId is undefined and
  // differs from the recipient's id, so the lines after it don't read a missing price. Amount and
  // product are converted because the app may send them as text. The rupees are compared as text:
  // for a price of 9000.5, '9000.5' matches but '9000.50' doesn't.
  const isSame =
    recipient &&
    recipient.id === checked?.recipientId &&
    readAmount(bean.l_fcyAmtWtChrgs) === checked.price.l_fcyAmtWtChrgs &&
    Number(bean.l_prodID) === checked.price.l_prodID &&
    [checked.price.l_lcyAmt, checked.price.l_lcyAmtWtChrgs].map(String).includes(received);
  // A mismatch leaves the check in place, so a corrected order can still be confirmed.
  if (!isSame) return reviewAgain;
  // Cleared before the transfer is made, so sending the same order twice creates one transfer and
  // the second gets reviewAgain.
  customer.checkedTransfer = undefined;
  // The sums come from the stored check and not from the order, so the transfer records what the
  // bank worked out.
  const transfer: Transfer = {
    trackingNumber: bank.payments.nextTrackingNumber(),
    date: new Date(),
    recipientId: recipient.id,
    paid: checked.price.l_fcyAmtWtChrgs,
    price: checked.price,
    purposeId,
    payment,
    status: 'Request Received',
    isFavourite: false,
  };
  // Goes to the front, which keeps the newest transfer first.
  customer.transfers.unshift(transfer);
  return confirmationOf(transfer, customer);
}

/**
 * Builds the reply to a confirmed transfer, including what the customer needs to pay. A transfer
 * may lack a price, in which case the sums are undefined.
 */
function confirmationOf({ trackingNumber, price, purposeId }: Transfer, customer: Customer) {
  const { firstName, lastName, email, residence } = customer;
  // Drops a prefix of three characters and reads the rest as a number: 'ABC1234567' gives 1234567,
  // and PayOnRemitxnid below becomes 51234567.
  const serialNumber = Number(trackingNumber.slice(3));
  return {
    status: 'success',
    trackNo: trackingNumber,
    trackingID: trackingNumber,
    swiftCode: 'QUORDEFF',
    cardId: transferNumbers.rateCard,
    objTxn: {
      noopLimitId: transferNumbers.limit,
      status: transferNumbers.paymentStatus,
      remtype: transferNumbers.remitType,
    },
    purposeIdSixStep: purposeId,
    TransactionId: serialNumber,
    mstrmaker: customer.userId,
    accnumber: '0012345678',
    ibanNO: 'DE02120300000000202051',
    corrBankName: 'Quorlan Bank, Germany',
    transDate: new Date().toISOString(),
    remitAmount: price?.l_transferAmt,
    FCurrency: residence.currency,
    TRNAMTREVAMP: price?.l_fcyAmtWtChrgs,
    remaccnumber: '',
    remName: `${firstName} ${lastName}`,
    e_U_DealId: transferNumbers.euroDeal,
    u_I_DealId: transferNumbers.rupeeDeal,
    PayOnCurrId: currencyIds[residence.currency],
    PayOnCorrBankId: transferNumbers.collectingBank,
    PayOnAmount: price?.l_fcyAmtWtChrgs,
    PayOnRemitxnid: serialNumber + 50_000_000,
    PayOnExchRate: price?.l_exchangeRt,
    reqpayon: {
      address_street: 'Hauptstrasse 1',
      city: 'Frankfurt',
      emailid: email,
      firstname: firstName,
      lastname: lastName,
      state: 'Hessen',
      zip: '60311',
    },
  };
}
