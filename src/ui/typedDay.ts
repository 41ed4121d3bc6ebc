import { messages } from '#/core/tables/messages';
import { dayOf, formatDate, readDate, today as currentDay } from './dateFormat';

/** The first and the last day that can be chosen, as YYYY-MM-DD. */
export interface DayLimits {
  minimumDate?: string;
  maximumDate?: string;
}

/**
 * Adds the missing century to the day of a date input, such as 0090-05-03. A field with a latest
 * day asks for one in the past.
 */
export function withCentury(day: string, { maximumDate }: DayLimits, today = currentDay()): string {
  if (!day.startsWith('00')) return day;
  const near = `20${day.slice(2)}`;
  return maximumDate && near > today ? `19${day.slice(2)}` : near;
}

/**
 * Converts a pasted date in a common format, such as 5.3.1990, to YYYY-MM-DD. Returns an empty
 * string for any other text.
 */
export function pastedDay(text: string): string {
  const day = text.trim();
  return /^(\d{4}-\d\d?-\d\d?|\d\d?([/.-])\d\d?\2\d{4})$/.test(day) ? dayOf(day) : '';
}

/** Why a typed day (YYYY-MM-DD) can't be chosen. `isHalf` means that part of it is missing. */
export function dateError(day: string, { minimumDate, maximumDate }: DayLimits, isHalf = false) {
  if (isHalf || (day && (!readDate(day) || day < '1900' || day > '9999-12-31')))
    return messages.DOB_INCORRECT_ERROR;
  if (!day) return undefined;
  if (minimumDate && day < minimumDate)
    return `The earliest possible date is ${formatDate(minimumDate, 'DD/MM/YYYY')}`;
  if (maximumDate && day > maximumDate)
    return `The latest possible date is ${formatDate(maximumDate, 'DD/MM/YYYY')}`;
  return undefined;
}
