/*
 * Drives the timer with a fake clock and a limit of ten minutes, and counts its reports.
 */
import { InactivityTimer } from './InactivityTimer';

const minute = 60_000;

function start() {
  const report = jest.fn();
  const timer = new InactivityTimer(10 * minute, report);
  return { timer, report };
}

// Must be in place before `start`, since the constructor reads the clock and sets its timeout at
// once.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('reports when the time runs out, and again at the next activity', () => {
  const { timer, report } = start();
  jest.advanceTimersByTime(9 * minute);
  timer.onActivity();
  // Now it's minute 18: the timeout of minute 10 found only one idle minute and was set again for
  // minute 19.
  jest.advanceTimersByTime(9 * minute);
  expect(report).toHaveBeenCalledTimes(0);
  jest.advanceTimersByTime(minute);
  expect(report).toHaveBeenCalledTimes(1);
  jest.advanceTimersByTime(60 * minute);
  timer.onActivity();
  expect(report).toHaveBeenCalledTimes(2);
  timer.onActivity();
  expect(report).toHaveBeenCalledTimes(2);
  jest.advanceTimersByTime(10 * minute);
  expect(report).toHaveBeenCalledTimes(3);
});

test('counts the time that passes while its timer is suspended in the background', () => {
  const { timer, report } = start();
  // Moves the clock without firing timeouts, as if the phone had suspended them.
  jest.setSystemTime(Date.now() + 11 * minute);
  timer.check();
  expect(report).toHaveBeenCalledTimes(1);
  timer.onActivity();
  jest.setSystemTime(Date.now() + 11 * minute);
  // No check ran this time, so the late activity reports once, not twice.
  timer.onActivity();
  expect(report).toHaveBeenCalledTimes(3);
});

test('setting the clock back only restarts the countdown', () => {
  const { timer, report } = start();
  jest.setSystemTime(Date.now() - 300 * minute);
  timer.onActivity();
  expect(report).toHaveBeenCalledTimes(0);
  // The one report comes after 10 minutes; the other 10 add none.
  jest.advanceTimersByTime(20 * minute);
  expect(report).toHaveBeenCalledTimes(1);
});
