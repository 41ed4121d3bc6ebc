const months = ['Jan', 'Feb', 'Mar', 'Apr', 'May', 'Jun', 'Jul', 'Aug', 'Sep', 'Oct', 'Nov', 'Dec'];

export type DateLike = Date | number | string | null | undefined;

/** The day of these numbers at midnight here; nothing when the calendar has no such day. */
function localDate(year: number, month: number, day: number): Date | undefined {
  const date = new Date(year, month - 1, day);
  const exists =
    date.getFullYear() === year && date.getMonth() === month - 1 && date.getDate() === day;
  return exists ? date : undefined;
}

/** This day at midnight here. */
export const startOfDay = (date: Date) =>
  new Date(date.getFullYear(), date.getMonth(), date.getDate());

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

/** The date as DD-MMM-YYYY, such as 05-Jan-2024; the empty text when it cannot be read. */
export const getParsedDate = (date: DateLike) => formatDate(date, 'DD-MMM-YYYY');

export const getParsedFullDate = getParsedDate;
