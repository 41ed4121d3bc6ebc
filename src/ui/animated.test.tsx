/*
 * Runs the animated values and motions against a fake clock and checks both what a wrapped view
 * shows and what the end callbacks report. The cases go from a single timing through parallel
 * motions that replace each other to loops of sequences.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Easing, StyleSheet } from 'react-native';
import animated from './animated';

// Motions compute their progress from the clock, so a test has to move it by hand to get the same
// frames on each run.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * With linear easing, the value is proportional to the time passed, which makes halfway points
 * easy to predict.
 */
const steadily = (toValue: number, duration = 100) => ({
  toValue,
  duration,
  easing: Easing.linear,
});
/**
 * Frames redraw components through React state, so the clock moves inside act.
 */
const pass = (time: number) => act(() => jest.advanceTimersByTime(time));

test('a style follows its animated values and keeps the rest', async () => {
  const styles = StyleSheet.create({ still: { width: 5 } });
  const value = new animated.Value(0);
  const rotate = value.interpolate({ inputRange: [0, 1], outputRange: ['10deg', '-10deg'] });
  const look = { opacity: value, transform: [{ rotate }] } as object;
  await render(<animated.View testID="box" style={[styles.still, look]} />);
  const shown = () => screen.getByTestId('box').props.style;
  expect(shown()).toEqual([{ width: 5 }, { opacity: 0, transform: [{ rotate: '10deg' }] }]);
  // The still style must be the very same object, not an equal copy.
  expect(shown()[0]).toBe(styles.still);

  const onEnd = jest.fn();
  animated.timing(value, steadily(1)).start(onEnd);
  await pass(50);
  // Frames need not fall exactly on 50 ms, so the value is only close to one half.
  expect(shown()[1].opacity).toBeCloseTo(0.5, 1);
  expect(onEnd).not.toHaveBeenCalled();
  await pass(100);
  expect(shown()[1]).toEqual({ opacity: 1, transform: [{ rotate: '-10deg' }] });
  expect(onEnd.mock.calls).toEqual([[{ finished: true }]]);
});

test('a new animation replaces the running one, which reports that it did not finish', async () => {
  const [one, other] = [new animated.Value(0), new animated.Value(0)];
  const [onFirst, onSecond] = [jest.fn(), jest.fn()];
  const both = (to: number) =>
    animated.parallel([
      animated.timing(one, steadily(to)),
      animated.timing(other, steadily(to, 200)),
    ]);
  both(1).start(onFirst);
  await pass(50);
  both(0).start(onSecond);
  // Replacing one motion stops its whole group, yet the group reports a single time.
  expect(onFirst.mock.calls).toEqual([[{ finished: false }]]);
  await pass(150);
  // After 150 ms the 100 ms motion is done, but its 200 ms partner still holds back the callback.
  expect([one.read(), onSecond.mock.calls.length]).toEqual([0, 0]);
  await pass(100);
  expect([other.read(), onSecond.mock.calls]).toEqual([0, [[{ finished: true }]]]);
});

test('a looped sequence runs until it is stopped, or for the given number of iterations', async () => {
  const value = new animated.Value(0);
  const there = () => animated.timing(value, steadily(1));
  const back = () => animated.timing(value, steadily(0));
  const endless = animated.loop(animated.sequence([there(), back()]));
  endless.start();
  await pass(1050);
  endless.stop();
  const stopped = value.read();
  expect(stopped).toBeGreaterThan(0);
  await pass(50);
  expect(value.read()).toBe(stopped);

  const onEnd = jest.fn();
  value.setValue(0);
  // Two rounds of two 100 ms legs take about 400 ms: still running after 300, over after 600.
  animated.loop(animated.sequence([there(), back()]), { iterations: 2 }).start(onEnd);
  await pass(300);
  expect(onEnd).not.toHaveBeenCalled();
  await pass(300);
  expect([value.read(), onEnd.mock.calls]).toEqual([0, [[{ finished: true }]]]);
});
