/** Writes an amount with a fraction as text with two decimals; a whole one stays a number. */
export function checkZeroInDecimal(amount: number | string): number | string {
  const value = Number(amount);
  return Number.isInteger(value) ? value : value.toFixed(2);
}

/** The typed value if it is empty or has a part that matches the pattern, else the fallback. */
export function getRegex(value: string, pattern: RegExp, fallback: string): string {
  return value === '' || value.search(pattern) >= 0 ? value : fallback;
}
