import type { Bank } from './bank';
import type { Customer } from './customer';
import { priceTransfer, products, type Prices } from './prices';

/** A priced transfer as the app sends it back. */
export type Bean = Record<string, unknown>;

export const fail = (message: string) => ({ status: 'fail', message });

/** Why an amount can't be sent. If it's too small, the app expects the message with a success. */
export function limitObjection({ limits }: Prices, { residence }: Customer, amount: number) {
  if (amount > limits.most) {
    const most = `${limits.most} ${residence.currency}`;
    return fail(`You can send up to ${most} in one transfer. Please enter a lower amount.`);
  }
  if (amount >= limits.least) return undefined;
  const message = `Transfer amount cannot be less than ${limits.least} ${residence.currency}`;
  return { status: 'success', message };
}

export const hasFixedRate = ({ fixedRateLimits }: Prices, amount: number) =>
  amount >= fixedRateLimits.least && amount <= fixedRateLimits.most;

export const wantsFixedRate = (prices: Prices, bean: Bean, amount: number) =>
  Number(bean.l_prodID) === products.fixedRate && hasFixedRate(prices, amount);

export const categoryPaise = (
  { benefits, benefitLimits }: Prices,
  { category }: Customer,
  sum: number,
) => (sum >= benefitLimits.least && sum <= benefitLimits.most ? benefits[category] : 0);

/**
 * Prices a transfer that the app has sent back. Only the customer's choices count: the rate, the
 * benefit and the promo code. The bank decides what they are worth.
 */
export function reprice(bank: Bank, customer: Customer, bean: Bean, amount: number, code?: string) {
  const { prices } = bank;
  const promoCode = String(bean.promoCode || code || '');
  const hasBenefit = bean.prefRateFlag === 'Y';
  const paise =
    prices.promoCodes.get(promoCode) ?? (hasBenefit ? categoryPaise(prices, customer, amount) : 0);
  const isFixed = wantsFixedRate(prices, bean, amount);
  return { ...priceTransfer(prices, customer, { amount, isFixed, paise }), promoCode };
}
