/** What people write between the digits of a number. */
const marks = /[\s()/.-]/g;

/**
 * The digits of a typed or pasted mobile number, without the country code shown beside its field
 * and without the leading zero for domestic calls. Undefined if the text is no such number; empty
 * if only its beginning has been typed.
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
