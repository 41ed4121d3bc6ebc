/*
 * Pins the countdown at its boundaries. After the first second, one second less counts as passed
 * than was given: 20.9 counts as 19, which leaves a wait of "01".
 */
import { readCodeClock } from './codeClock';

test.each([
  ['at opening', 0, '05:00', '20', false],
  ['in the first second', 1.9, '05:00', '20', false],
  ['after two seconds', 2, '04:59', '19', false],
  ['a moment before a resend', 20.9, '04:41', '01', false],
  ['when a resend is free', 21, '04:40', undefined, false],
  ['a moment before the end', 300.9, '00:01', undefined, false],
  ['at the end', 301, '00:00', undefined, true],
  ['after a night in the background', 40_000, '00:00', undefined, true],
])('the clock of a code %s', (_when, seconds, validity, resendWait, isOver) => {
  expect(readCodeClock(seconds * 1000)).toEqual({ validity, resendWait, isOver });
});
