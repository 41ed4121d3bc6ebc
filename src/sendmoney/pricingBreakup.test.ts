/*
 * Checks the text of the breakup lines, for a plain price object and for one rebuilt from a stored
 * snapshot. The order of the lines matters, as the tests pick them by position.
 */
import { snapshotOf } from '#/core/transfer/conversionSnapshot';
import { breakupLines, breakupOfSnapshot } from './pricingBreakup';
import { priceOf } from './transferForTests';

/**
 * Without recieverPromoCode there is no benefit line. The sending side adds up: 1000 - 5 = 995.
 */
const price = {
  sendMoney: 1000,
  serviceCharge: 5,
  totalSendingAmount: 995,
  exchangeRate: 89.12345,
  youSendinINR: 500,
  remitterCurrency: 'EUR',
  recipientCurrency: 'INR',
  accountType: 'INDIVIDUAL',
};

const valuesOf = (lines: { value: string }[]) => lines.map(({ value }) => value);

test('shows six lines for a transfer without a benefit', () => {
  const { sending, receiving } = breakupLines(price);
  expect(valuesOf(sending)).toEqual(['1000 EUR', '- 5 EUR', '995 EUR']);
  expect(valuesOf(receiving)).toEqual(['1 EUR = 89.123 INR', '500 INR', '500 INR']);
});

// The benefit is taken out of the rupee line and shown separately: 500 - 2.5 = 497.5. The text
// "0.00" is not empty, so it still gets its line.
test.each([
  [2.5, '497.5 INR', '+ 2.500 INR'],
  ['0.00', '500 INR', '+ 0.000 INR'],
])('shows a benefit of %s on a line of its own', (recieverPromoCode, inRupees, benefit) => {
  const { receiving } = breakupLines({ ...price, recieverPromoCode });
  expect(valuesOf(receiving).slice(1)).toEqual([inRupees, benefit, '500 INR']);
});

test('includes the benefit of a stored price', () => {
  // The total already contains the benefit: 89800 - 250 = 89550.
  const bean = { ...priceOf(1000), l_lcyAmtWtChrgs: 89800, categoryRate: 250 };
  const { receiving } = breakupLines(breakupOfSnapshot(snapshotOf(bean), 'INDIVIDUAL'));
  expect(valuesOf(receiving).slice(1)).toEqual(['89550 INR', '+ 250.000 INR', '89800 INR']);
});

test.each([
  ['BUSINESS', false, 'Preferential Rate Benefit:'],
  ['INDIVIDUAL', false, 'Promo Code Benefit:'],
  ['INDIVIDUAL', true, 'Promotion Amount:'],
])('labels the benefit of %s (better rate: %s) as "%s"', (accountType, hasBetterRate, label) => {
  const benefit = { accountType, hasBetterRate, recieverPromoCode: 1 };
  // Index 2 is the benefit, between the rupee amount and the total.
  expect(breakupLines({ ...price, ...benefit }).receiving[2]?.label).toBe(label);
});
