type Amount = number | string;

/** Formats an amount of money: 5 becomes "5.00", a missing or invalid amount "0.00". */
export const twoDecimals = (amount: Amount = 0): string => (Number(amount) || 0).toFixed(2);

/** Puts the currency, if it is known, before an amount, as in "EUR 5.00". */
export const inCurrency = (currency: string | null | undefined, amount: Amount): string =>
  `${currency ?? ''} ${amount}`.trim();

/** Rounds to the three decimals of exchange rates, without trailing zeros. */
export const threeDecimals = (amount: Amount): number => Number(Number(amount).toFixed(3));

/** Returns a whole amount as a number, and any other as text with two decimals. */
export function checkZeroInDecimal(amount: Amount): Amount {
  const value = Number(amount);
  return Number.isInteger(value) ? value : twoDecimals(value);
}

/** The highest amount that a field accepts. The service decides how much can be sent. */
const MOST = 14_430_014;

const currency = /^([€£$₹]|[A-Z]{3})|([€£$₹]|[A-Z]{3})$/g;

const thousands = /^\d{1,3}([.,])(\d{2,3}\1)*\d{3}(?!\d|\1)/;

/** Removes thousands separators, as in 1.000,50 and 1,00,000, but not from the ambiguous 1.000. */
function withoutThousands(figure: string): string {
  const [whole, mark = '', further] = thousands.exec(figure) ?? [];
  return further || whole !== figure ? figure.replaceAll(mark, '') : figure;
}

/**
 * Returns typed or pasted text as an amount with a decimal point and at most two decimals; much of
 * Europe types a comma. Undefined if the field refuses the text, such as the ambiguous 1.000.
 */
export function typedAmount(text: string): string | undefined {
  const figure = text
    .replace(/[\s'’]/g, '')
    .replace(currency, '')
    .replace('٫', ',');
  const amount = withoutThousands(figure).replaceAll(',', '.').replace(/^\./, '0.');
  return /^\d*(\.\d{0,2})?$/.test(amount) && Number(amount) <= MOST ? amount : undefined;
}

/** Returns the value if it is empty or has a match, otherwise the fallback. No field uses it. */
export function getRegex(value: string, pattern: RegExp, fallback: string): string {
  return value === '' || value.search(pattern) >= 0 ? value : fallback;
}
