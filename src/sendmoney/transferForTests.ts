/*
 * Supplies fixed data for tests of a transfer: a customer, a service reply with an offer, and a
 * price computed from an amount. homeWith merges the last two into one home transfer.
 */
import { offerBenefits, type HomeTransfer } from '#/sendmoney/home/benefits';
import { noPrice, showPrice } from '#/sendmoney/home/transferPrice';
import type { LandingInfoBean } from '#/core/transfer/landingInfoBean';
import type { Customer } from '#/core/customer';

export const sender: Customer = {
  custId: '501',
  userId: 'ANNA',
  accountType: 'INDIVIDUAL',
  instId: 1771601921,
  resCountryId: 80,
  resCountryCode: 'GER',
  custcatgid: '3',
  disbCurrency: 1,
};

/**
 * The fee is 5 and the rate 90 for any amount: 105 with charges leaves 100 to transfer, which is
 * 9000 at the other end.
 */
export const priceOf = (amount: number): LandingInfoBean => ({
  l_fcyAmtWtChrgs: amount,
  l_fcyAmt: amount - 5,
  l_transferAmt: amount - 5,
  l_commissionVal: 5,
  l_exchangeRt: 90,
  l_lcyAmt: (amount - 5) * 90,
  l_lcyAmtWtChrgs: (amount - 5) * 90,
  l_currCD: 'EUR',
  l_ccyID: 7,
  l_prodID: 100005,
  categoryRate: 0,
});

/** The service's response about a customer who is offered a better rate. */
export const category = {
  status: 'success',
  diffrate: '25',
  custCatgCode: 'GOLD',
  lowerSlab: '100',
  upperSlab: '4000',
};

/**
 * Later spreads win, so the price replaces fields of noPrice, and more can override any of them.
 */
export const homeWith = (amount: number, more?: Partial<HomeTransfer>): HomeTransfer => ({
  ...noPrice,
  offer: offerBenefits(category, amount),
  ...showPrice(priceOf(amount)),
  ...more,
});
