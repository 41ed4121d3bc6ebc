import type { AppContextValue } from '#/core/AppContext';
import type { Customer } from '#/core/customer';
import type { LandingInfoBean } from '#/core/transfer/landingInfoBean';
import type { PricingBreakup } from '#/sendmoney/pricingBreakup';

type Benefit = Pick<AppContextValue, 'promoReceiverDiscount' | 'categoryBenifitApplied'>;

/** The pricing breakup of the transfer that is to be paid. */
export const breakupOfPayment = (
  { currency = '', accountType }: Customer,
  bean: LandingInfoBean,
  { promoReceiverDiscount, categoryBenifitApplied }: Benefit,
): PricingBreakup => ({
  sendMoney: bean.l_fcyAmtWtChrgs ?? 0,
  serviceCharge: bean.l_commissionVal ?? 0,
  totalSendingAmount: bean.l_transferAmt ?? 0,
  exchangeRate: bean.l_exchangeRt ?? 0,
  youSendinINR: Number(bean.l_lcyAmtWtChrgs),
  recieverPromoCode: promoReceiverDiscount,
  remitterCurrency: currency,
  recipientCurrency: 'INR',
  hasBetterRate: categoryBenifitApplied,
  accountType,
});
