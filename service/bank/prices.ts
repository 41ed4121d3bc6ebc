/** What a transfer costs; a test may change the prices of its own service. */
export const makePrices = () => ({
  /** INR for one unit of the currency. The fixed rate is held until the money has arrived. */
  rates: {
    EUR: { floating: 90.25, fixed: 89.8 },
    SEK: { floating: 7.95, fixed: 7.9 },
  },
  /** The fee for amounts up to a limit, in the customer's currency. */
  fees: [
    { upTo: 1000, fee: 5 },
    { upTo: Infinity, fee: 2 },
  ],
  limits: { least: 10, most: 15_000 },
  /** What a promo code or the customer's category adds to the rate, in paise. */
  promoCodes: { WELCOME50: 50, DIWALI25: 25 },
  benefits: { BLUE: 0, SILVER: 10, GOLD: 25, PLATINUM: 40 },
});
