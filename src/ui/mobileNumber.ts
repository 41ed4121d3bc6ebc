/** What people write between the digits of a number. */
const marks = /[\s()/.-]/g;

/**
 * The digits of a typed or pasted mobile number behind the country code that stands beside its field, and behind the
 * zero that is dialled at home. Nothing for a text that is no such number; an empty one while it only begins.
 */
export function readMobileNumber(text: string, countryCode = ''): string | undefined {
  const typed = text.replace(marks, '');
  const codes = countryCode ? [`+${countryCode}`, `00${countryCode}`] : [];
  for (const code of codes) {
    if (code.startsWith(typed)) return '';
    if (typed.startsWith(code)) return withoutZero(typed.slice(code.length));
  }
  return withoutZero(typed);
}

const withoutZero = (digits: string) => /^0?((?:[1-9]\d*)?)$/.exec(digits)?.[1];
