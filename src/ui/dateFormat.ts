const months = ['Jan', 'Feb', 'Mar', 'Apr', 'May', 'Jun', 'Jul', 'Aug', 'Sep', 'Oct', 'Nov', 'Dec'];

export type DateLike = Date | number | string | null | undefined;

/** The day of these numbers at midnight here; nothing when the calendar has no such day. */
function localDate(year: number, month: number, day: number): Date | undefined {
  const date = new Date(year, month - 1, day);
  const exists =
    date.getFullYear() === year && date.getMonth() === month - 1 && date.getDate() === day;
  return exists ? date : undefined;
}

/**
 * Reads a date in any form that the app meets. A text that names a day means this day here; read by
 * the platform it would be midnight in Greenwich, which west of there is the day before.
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

/** The date as text; the empty text when it cannot be read. */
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
 * A day as the app holds it, YYYY-MM-DD: a text that compares by the calendar, and that no change of the
 * device's time zone makes another day. The empty text stands for none.
 */
export const dayOf = (date: DateLike) => formatDate(date, 'YYYY-MM-DD');

export const today = () => dayOf(new Date());

/** The day so many days later, or years where they are given; the empty text without a day. */
export function daysAfter(day: DateLike, days: number, years = 0): string {
  const date = readDate(day);
  return dayOf(
    date && new Date(date.getFullYear() + years, date.getMonth(), date.getDate() + days),
  );
}

/** The date as DD-MMM-YYYY, such as 05-Jan-2024; the empty text when it cannot be read. */
export const getParsedDate = (date: DateLike) => formatDate(date, 'DD-MMM-YYYY');

export const getParsedFullDate = getParsedDate;
