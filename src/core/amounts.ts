type Amount = number | string;

/** An amount as money is written: 5 is "5.00". What is missing counts as nothing. */
export const twoDecimals = (amount: Amount = 0): string => (Number(amount) || 0).toFixed(2);

/** An amount behind its currency, such as "EUR 5.00"; alone where the service has named no currency. */
export const inCurrency = (currency: string | null | undefined, amount: Amount): string =>
  `${currency ?? ''} ${amount}`.trim();

/** Rounded to three decimals, as rates and their parts are, without zeros at the end. */
export const threeDecimals = (amount: Amount): number => Number(Number(amount).toFixed(3));

/** Writes an amount with a fraction as text with two decimals; a whole one stays a number. */
export function checkZeroInDecimal(amount: Amount): Amount {
  const value = Number(amount);
  return Number.isInteger(value) ? value : twoDecimals(value);
}

/** The most that a field for an amount takes. What may be sent is the service's to say. */
const MOST = 14_430_014;

const currency = /^([€£$₹]|[A-Z]{3})|([€£$₹]|[A-Z]{3})$/g;

const thousands = /^\d{1,3}([.,])(\d{2,3}\1)*\d{3}(?!\d|\1)/;

/** A figure without the marks of its thousands: 1.000,50 and 1,00,000 have some, 1.000 may mean one. */
function withoutThousands(figure: string): string {
  const [whole, mark = '', further] = thousands.exec(figure) ?? [];
  return further || whole !== figure ? figure.replaceAll(mark, '') : figure;
}

/**
 * What a field for an amount takes of a typed or pasted text: two decimals at most, after a point or, as in
 * much of Europe, a comma. Nothing when it refuses the text, such as 1.000, which may be either.
 */
export function typedAmount(text: string): string | undefined {
  const figure = text
    .replace(/[\s'’]/g, '')
    .replace(currency, '')
    .replace('٫', ',');
  const amount = withoutThousands(figure).replaceAll(',', '.').replace(/^\./, '0.');
  return /^\d*(\.\d{0,2})?$/.test(amount) && Number(amount) <= MOST ? amount : undefined;
}

/** The typed value if it is empty or has a part that matches the pattern, else the fallback. No field uses it. */
export function getRegex(value: string, pattern: RegExp, fallback: string): string {
  return value === '' || value.search(pattern) >= 0 ? value : fallback;
}
