import { Refusal } from '../refusal';
import type { Customer } from './customer';

/** The prices of transfers; a test may change those of its own service. */
export const makePrices = () => ({
  /** INR for one unit of the currency. The fixed rate is guaranteed until the money has arrived. */
  rates: {
    EUR: { floating: 90.25, fixed: 90.1 },
    DKK: { floating: 12.1, fixed: 12.02 },
    NOK: { floating: 7.75, fixed: 7.69 },
    SEK: { floating: 7.95, fixed: 7.9 },
  } satisfies Record<Currency, object>,
  /** The fee for amounts up to a limit, in the customer's currency. */
  fees: [
    { upTo: 1000, fee: 5 },
    { upTo: Infinity, fee: 2 },
  ],
  limits: { least: 10, most: 15_000 },
  /** The amounts for which the fixed rate is available. */
  fixedRateLimits: { least: 350, most: 10_000 },
  /** What a promo code or the customer's category adds to the rate, in paise. */
  promoCodes: new Map([
    ['WELCOME', 50],
    ['DIWALI', 25],
  ]),
  benefits: { BLUE: 0, SILVER: 10, GOLD: 25, PLATINUM: 40 },
  /** The amounts for which the category's benefit is available. */
  benefitLimits: { least: 100, most: 4000 },
});

export type Prices = ReturnType<typeof makePrices>;
export type Currency = 'EUR' | 'DKK' | 'NOK' | 'SEK';

export const products = { floatingRate: 100005, fixedRate: 100026 };
export const categoryIds = { BLUE: '1', SILVER: '2', GOLD: '3', PLATINUM: '4' };
export const currencyIds = { EUR: 7, DKK: 11, NOK: 12, SEK: 13 };
/** The ids of the same currencies in the table of countries. */
export const countryCurrencyIds = { EUR: 107, DKK: 111, NOK: 112, SEK: 113 };

/** Ids in the bank's own tables. All are different, so that a mix-up is noticed. */
export const transferNumbers = {
  rateCard: 301,
  baseRateCard: 302,
  baseRate: 303,
  remitterAccount: 304,
  limit: 305,
  status: 1131,
  paymentStatus: 6,
  remitType: 2,
  collectingBank: 307,
  euroDeal: 308,
  rupeeDeal: 309,
};

/** The amount that the app suggests until the customer enters one. */
export const PROPOSED_AMOUNT = 1000;

/** Rounds to two decimals. The small addition keeps halves such as 1.005 from rounding down. */
export const round = (amount: number) => Math.round((amount + 1e-9) * 100) / 100;

/** Reads an amount, which the app sends as a number or a string. */
export function readAmount(value: unknown): number {
  const amount = typeof value === 'string' && value.trim() ? Number(value) : value;
  if (typeof amount === 'number' && Number.isFinite(amount) && amount >= 0) return amount;
  throw new Refusal(400, 'The amount is not a number.');
}

export function quote(prices: Prices, currency: Currency, amount: number, isFixed: boolean) {
  const fee = prices.fees.find(({ upTo }) => amount <= upTo)?.fee ?? 0;
  const rate = prices.rates[currency][isFixed ? 'fixed' : 'floating'];
  const converted = round(Math.max(amount - fee, 0));
  return { fee, rate, converted, received: round(converted * rate) };
}

interface Wish {
  /** What the customer pays, including the fee. */
  amount: number;
  isFixed?: boolean;
  /** What a promo code or the category adds to the rate. */
  paise?: number;
}

/** Prices a transfer, in the format that the app stores and sends back. */
export function priceTransfer(prices: Prices, { residence }: Customer, wish: Wish) {
  const { amount, isFixed = false, paise = 0 } = wish;
  const { fee, rate, converted, received } = quote(prices, residence.currency, amount, isFixed);
  const benefit = round((converted * paise) / 100);
  return {
    categoryMsg: '',
    categoryRate: benefit,
    checkPromo: '',
    exchangeRatePromo: paise ? round(rate + paise / 100) : 0,
    commPromo: 0,
    oldExchangeRate: rate,
    l_fcyAmt: converted,
    l_lcyAmt: received,
    l_fcyAmtWtChrgs: amount,
    l_lcyAmtWtChrgs: round(received + benefit),
    l_countryID: Number(residence.id),
    l_currCD: residence.currency,
    l_transferAmt: converted,
    l_remitamoutwithoutcommision: converted,
    l_country: residence.id,
    l_countryNew: residence.code,
    l_ccyID: currencyIds[residence.currency],
    l_countryCcyID: countryCurrencyIds[residence.currency],
    l_remType: 1,
    l_prodID: isFixed ? products.fixedRate : products.floatingRate,
    l_dualFlag: true,
    l_serviceTax: 0,
    l_fccServiceTax: 0,
    l_commissionVal: fee,
    l_exchangeRt: rate,
    exchangeRt4deci: Number((rate + 0.0004).toFixed(4)),
    couponPaise: paise,
    cardID: transferNumbers.rateCard,
    prefRateFlag: paise ? 'Y' : 'N',
    promoCode: '',
  };
}

export type TransferPrice = ReturnType<typeof priceTransfer>;
