/*
 * Gives prices without signing in: a quote for one amount and currency, the floating rate for
 * euros and the table of fixed rates. All of them come from bank.prices, and nothing is stored.
 */
import { currencyIds, products, quote, readAmount, type Currency } from '../bank/prices';
import { amount, filled, is } from '../fields';
import { instance } from '../knownIds';
import { open, type Operations } from '../operation';
import { Refusal } from '../refusal';

export const priceOperations: Operations = {
  '/signup/NonLoginCalculation': open(
    { amount, currType: filled, mode: is('100005', '100026') },
    (payload, { bank }) => {
      const amount = readAmount(payload.fields.amount);
      // The field rule only asks for some text, so this is where an unknown currency is refused,
      // before quote could look it up.
      const currency = readCurrency(payload.text('currType'));
      // Visitors can choose the rate only for euros; other currencies always use the fixed one.
      const isFixed = currency !== 'EUR' || payload.text('mode') === String(products.fixedRate);
      // For euros the mode decides between the two rates; for another currency isFixed is true
      // whatever the mode says.
      const { fee, rate, received } = quote(bank.prices, currency, amount, isFixed);
      return {
        status: 'success',
        Rates: [{ F_Amount: received, ExchangeRate: rate, Transfer_Fees: fee }],
      };
    },
  ),

  '/signup/ExRateAPIEUR': open({}, (_payload, { bank }) => ({
    status: 'success',
    ExchangeRate: bank.prices.rates.EUR.floating,
  })),

  /** Each field of the response is a row in the table of rates. */
  '/commons/getExchangeRates': open({ instanceId: instance }, (_payload, { bank }) =>
    Object.fromEntries(Object.entries(bank.prices.rates).map(([code, { fixed }]) => [code, fixed])),
  ),
};

/**
 * hasOwn ignores inherited names, so 'toString' isn't taken for a currency as it would be with the
 * in operator.
 */
const isCurrency = (code: string): code is Currency => Object.hasOwn(currencyIds, code);

function readCurrency(code: string): Currency {
  if (isCurrency(code)) return code;
  throw new Refusal(400, `There is no price for ${code}.`);
}
