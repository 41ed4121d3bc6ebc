import { messages } from '#/core/tables/messages';
import { formatDate, readDate, type DateLike } from './dateFormat';

export interface DayLimits {
  minimumDate?: Date;
  maximumDate?: Date;
}

/** As a browser's date input holds it. */
export const asText = (date?: DateLike) => formatDate(date, 'YYYY-MM-DD');

/**
 * The day of a date input, such as 0090-05-03, with the century that was left out. A field with a latest day
 * asks for one of the past.
 */
export function withCentury(day: string, { maximumDate }: DayLimits, today = new Date()): string {
  if (!day.startsWith('00')) return day;
  const near = `20${day.slice(2)}`;
  return maximumDate && near > asText(today) ? `19${day.slice(2)}` : near;
}

/** The day that a copied text names in a usual way, such as 5.3.1990, as YYYY-MM-DD; else the empty text. */
export function pastedDay(text: string): string {
  const day = text.trim().replace(/^(\d\d?)([/.-])(\d\d?)\2(\d{4})$/, '$4-$3-$1');
  return /^\d{4}-\d\d?-\d\d?$/.test(day) ? asText(day) : '';
}

/** Why the day that was typed, as YYYY-MM-DD, cannot be chosen. */
export function objectionTo(day: string, { minimumDate, maximumDate }: DayLimits, isHalf = false) {
  if (isHalf || (day && (!readDate(day) || day < '1900' || day > '9999-12-31')))
    return messages.DOB_INCORRECT_ERROR;
  if (!day) return undefined;
  if (minimumDate && day < asText(minimumDate))
    return `The first possible day is ${formatDate(minimumDate, 'DD/MM/YYYY')}`;
  if (maximumDate && day > asText(maximumDate))
    return `The last possible day is ${formatDate(maximumDate, 'DD/MM/YYYY')}`;
  return undefined;
}
