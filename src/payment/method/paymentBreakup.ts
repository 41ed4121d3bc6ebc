/*
 * Translates a priced transfer into the fields that the breakup popup displays, taking the
 * currency and account type from the customer.
 */
import type { AppContextValue } from '#/core/AppContext';
import type { Customer } from '#/core/customer';
import { gainIn, type LandingInfoBean } from '#/core/transfer/landingInfoBean';
import type { PricingBreakup } from '#/sendmoney/pricingBreakup';

/**
 * `??` replaces only null and undefined, so a real charge of 0 stays as it is.
 */
export const breakupOfPayment = (
  { currency = '', accountType }: Customer,
  bean: LandingInfoBean,
  { promoCodeData: benefit }: Pick<AppContextValue, 'promoCodeData'>,
): PricingBreakup => ({
  sendMoney: bean.l_fcyAmtWtChrgs ?? 0,
  serviceCharge: bean.l_commissionVal ?? 0,
  totalSendingAmount: bean.l_transferAmt ?? 0,
  exchangeRate: bean.l_exchangeRt ?? 0,
  youSendinINR: Number(bean.l_lcyAmtWtChrgs),
  recieverPromoCode: gainIn(bean),
  remitterCurrency: currency,
  recipientCurrency: 'INR',
  hasBetterRate: benefit?.kind === 'betterRate',
  accountType,
});
