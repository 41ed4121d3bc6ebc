const months = ['Jan', 'Feb', 'Mar', 'Apr', 'May', 'Jun', 'Jul', 'Aug', 'Sep', 'Oct', 'Nov', 'Dec'];

export type DateLike = Date | number | string | null | undefined;

/** Midnight of a day in local time; undefined if the calendar has no such day. */
function localDate(year: number, month: number, day: number): Date | undefined {
  const date = new Date(year, month - 1, day);
  const exists =
    date.getFullYear() === year && date.getMonth() === month - 1 && date.getDate() === day;
  return exists ? date : undefined;
}

/**
 * Reads a date in any format that the app encounters. Without a time zone, a string means that day
 * in local time. `new Date()` would read a bare date as midnight UTC, which further west is still
 * the day before.
 */
export function readDate(date: DateLike): Date | undefined {
  if (date == null || date === '') return undefined;
  if (typeof date === 'string') {
    const hasZone = /\d:\d.*(Z|[+-]\d{2}:?\d{2})$/i.test(date);
    const numbers = /^\s*(\d{4})-(\d{1,2})-(\d{1,2})(?!\d)/.exec(date);
    if (numbers && !hasZone)
      return localDate(Number(numbers[1]), Number(numbers[2]), Number(numbers[3]));
    const dayFirst = /^\s*(\d{1,2})([./-])(\d{1,2})\2(\d{4})(?!\d)/.exec(date);
    if (dayFirst) return localDate(Number(dayFirst[4]), Number(dayFirst[3]), Number(dayFirst[1]));
    const named = /^\s*(\d{1,2})[- ]([a-z]{3})[a-z]*[- ](\d{4})(?!\d)/i.exec(date);
    if (named) {
      const month = months.findIndex((name) => name.toLowerCase() === named[2]?.toLowerCase()) + 1;
      return localDate(Number(named[3]), month, Number(named[1]));
    }
  }
  const read = new Date(date);
  return Number.isNaN(read.getTime()) ? undefined : read;
}

type Pattern = 'DD-MMM-YYYY' | 'DD MMM YYYY' | 'DD-MM-YYYY' | 'DD/MM/YYYY' | 'YYYY-MM-DD';

/** Returns an empty string if the date can't be read. */
export function formatDate(date: DateLike, pattern: Pattern): string {
  const read = readDate(date);
  if (!read) return '';
  const twoDigits = (value: number) => String(value).padStart(2, '0');
  return pattern
    .replace('YYYY', String(read.getFullYear()).padStart(4, '0'))
    .replace('DD', twoDigits(read.getDate()))
    .replace('MMM', months[read.getMonth()] ?? '')
    .replace('MM', twoDigits(read.getMonth() + 1));
}

/**
 * The app keeps days as YYYY-MM-DD: strings that sort by date and don't depend on the device's time
 * zone. An empty string means no day.
 */
export const dayOf = (date: DateLike) => formatDate(date, 'YYYY-MM-DD');

export const today = () => dayOf(new Date());

/** Adds days, and optionally years, to a day. Returns an empty string if there is no day. */
export function daysAfter(day: DateLike, days: number, years = 0): string {
  const date = readDate(day);
  return dayOf(
    date && new Date(date.getFullYear() + years, date.getMonth(), date.getDate() + days),
  );
}

/** For example 05-Jan-2024; an empty string if the date can't be read. */
export const getParsedDate = (date: DateLike) => formatDate(date, 'DD-MMM-YYYY');

export const getParsedFullDate = getParsedDate;
