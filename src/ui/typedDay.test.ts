/*
 * Covers the three steps for a date that is typed or pasted: completing the century, reading the
 * clipboard and checking the limits.
 */
import { messages } from '#/core/tables/messages';
import { dateError, pastedDay, withCentury } from './typedDay';

/**
 * Passed in as the current day, so the results don't depend on the clock.
 */
const today = '2026-12-24';
const past = { maximumDate: today };
const future = { minimumDate: today };

// 0026-12-25 would become 2026-12-25, one day after `today`, so a field for past days gets 1926.
it.each([
  ['0090-05-03', past, '1990-05-03'],
  ['0005-05-03', past, '2005-05-03'],
  ['0026-12-25', past, '1926-12-25'],
  ['0027-01-02', future, '2027-01-02'],
  ['1990-05-03', past, '1990-05-03'],
  ['0199-05-03', past, '0199-05-03'],
  ['', past, ''],
])('adds the century to %p if it is missing', (typed, limits, day) => {
  expect(withCentury(typed, limits, today)).toBe(day);
});

// Both separators must match, which rules out 5.3/1990.
it.each([
  ['05/03/1990', '1990-03-05'],
  [' 5.3.1990\n', '1990-03-05'],
  ['1990-03-05', '1990-03-05'],
  ['31.02.1990', ''],
  ['5.3/1990', ''],
  ['12345678', ''],
])('reads %p from the clipboard as %p', (text, day) => {
  expect(pastedDay(text)).toBe(day);
});

// The limits themselves can be chosen.
it.each([
  ['2026-12-24', past, undefined],
  ['2026-12-25', past, 'The latest possible date is 24/12/2026'],
  ['2026-12-24', future, undefined],
  ['2026-12-23', future, 'The earliest possible date is 24/12/2026'],
  ['0199-05-03', past, messages.DOB_INCORRECT_ERROR],
  ['', past, undefined],
])('returns the error for %p, if any', (day, limits, objection) => {
  expect(dateError(day, limits)).toBe(objection);
});
