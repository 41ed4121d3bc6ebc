/*
 * Checks the limits that `senderAmountError` sets for each currency and mode, and the product that
 * `nonLoginCalculation` asks a price for. Both take the amount as typed text.
 */
import {
  nonLoginCalculation,
  senderAmountError,
  type Currency,
  type ModeOfTransfer,
} from './publicPrice';

const transfer = (
  senderAmount: string,
  selectedCurrency: Currency,
  selectedModeOfTransfer: ModeOfTransfer,
) => ({ senderAmount, selectedCurrency, selectedModeOfTransfer });

// The limits themselves are allowed, since the comparisons are strict: 350 euros pass at a fixed
// rate and 349.99 do not. At the floating rate the least is 10. Text such as '.5' counts as 0.5.
test.each<
  [Currency, ModeOfTransfer, least: string, most: string, tooLittle: string, tooMuch: string]
>([
  ['EUR', 'Fixed Rate', '350', '10000', '349.99', '10000.01'],
  ['EUR', 'Floating Rate', '10', '10000', '9.99', '10001'],
  ['DKK', 'Fixed Rate', '2500', '70000', '1000', '70000.5'],
  ['NOK', 'Fixed Rate', '3000', '90000', '.5', '90001'],
  ['SEK', 'Fixed Rate', '3000', '90000', '2999', '100000'],
])(
  'a transfer in %s at a %s must be between %s and %s',
  (currency, mode, least, most, tooLittle, tooMuch) => {
    const errorOf = (amount: string) => senderAmountError(transfer(amount, currency, mode));
    expect(errorOf(least)).toBeUndefined();
    expect(errorOf(most)).toBeUndefined();
    expect(errorOf(tooLittle)).toBe(`Transfer amount cannot be less than ${least} ${currency}`);
    expect(errorOf(tooMuch)).toBe(`Transfer amount cannot be more than ${most} ${currency}`);
  },
);

test.each<[Currency, ModeOfTransfer, string]>([
  ['EUR', 'Floating Rate', '100005'],
  ['EUR', 'Fixed Rate', '100026'],
  ['NOK', 'Fixed Rate', '100005'],
])('a transfer in %s at a %s is priced as product %s', (currType, modeOfTransfer, mode) => {
  // The trailing point is what a half-typed amount looks like; `Number` turns '5000.' into 5000.
  const { payload } = nonLoginCalculation(transfer('5000.', currType, modeOfTransfer));
  expect(payload).toEqual({ amount: 5000, currType, mode });
});
