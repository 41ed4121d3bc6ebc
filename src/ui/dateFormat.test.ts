/*
 * Runs dates of each accepted type and notation through the formatter, and expects an empty string
 * for impossible days, which `Date` would roll into the next month.
 */
import { formatDate, getParsedDate, getParsedFullDate } from './dateFormat';

describe('getParsedDate', () => {
  // Noon UTC is shown in local time, so it stays on the 29th only in zones less than 12 hours
  // ahead.
  it.each([
    [new Date(2024, 0, 5, 23, 59), '05-Jan-2024'],
    [new Date(2024, 11, 31).getTime(), '31-Dec-2024'],
    ['2018-11-29', '29-Nov-2018'],
    ['2018-11-29 00:00:00.0', '29-Nov-2018'],
    ['2018-11-29T12:00:00Z', '29-Nov-2018'],
    ['29-Nov-2018', '29-Nov-2018'],
    ['5 March 2024', '05-Mar-2024'],
    ['2024-02-29', '29-Feb-2024'],
    // Day first, as in all of the service's countries.
    ['05-03-2024', '05-Mar-2024'],
    ['5.3.2024', '05-Mar-2024'],
    ['05/03/2024 10:15', '05-Mar-2024'],
    ['31.02.2024', ''],
    ['2023-02-29', ''],
    ['31-Jun-2024', ''],
    ['soon', ''],
    ['', ''],
    [undefined, ''],
    [null, ''],
  ])('formats %p as %p', (date, text) => {
    expect(getParsedDate(date)).toBe(text);
    expect(getParsedFullDate(date)).toBe(text);
  });

  it('supports the other formats that screens and requests need', () => {
    // Day and month differ and are both below 10, so swapped parts or missing zeros would show.
    const date = '2024-03-05';
    expect(formatDate(date, 'DD/MM/YYYY')).toBe('05/03/2024');
    expect(formatDate(date, 'DD-MM-YYYY')).toBe('05-03-2024');
    expect(formatDate(date, 'DD MMM YYYY')).toBe('05 Mar 2024');
  });
});
