/*
 * Animates styles by re-rendering React components. A timing writes a number to its Value on each
 * animation frame, the Value calls its followers, and these redraw the wrapped components, which
 * settle the style into plain numbers and strings. Timings, groups, sequences and loops share one
 * small interface, so they can be nested, and each passes on whether it finished. A Value has at
 * most one running motion, and starting another stops it first.
 */
import { createElement, useLayoutEffect, useReducer, type ComponentType } from 'react';
import { Easing, Image, Text, View, type Animated } from 'react-native';

/**
 * The callback receives `finished: false` after a stop or a replacement, which keeps a sequence or
 * loop from going on.
 */
interface Motion {
  start: (onEnd?: Animated.EndCallback) => void;
  stop: () => void;
}

/** A style value that changes while it shows: a number, with or without a unit. */
abstract class Moving {
  /**
   * The Value to follow for changes: a Value names itself, a Between the one it is computed from.
   */
  abstract readonly source: Value;
  abstract read(): number | string;
}

class Value extends Moving {
  readonly source = this;
  readonly followers = new Set<() => void>();
  motion?: Motion;

  constructor(public number: number) {
    super();
  }

  read() {
    return this.number;
  }

  /**
   * Leaves the running motion alone, as the motion itself calls this on each frame. setValue stops
   * it first, or the next frame would overwrite the new number.
   */
  show(number: number) {
    this.number = number;
    this.followers.forEach((redraw) => redraw());
  }

  setValue(number: number) {
    this.motion?.stop();
    this.show(number);
  }

  interpolate(ranges: Ranges) {
    return new Between(this, ranges);
  }
}

interface Ranges {
  inputRange: [number, number];
  outputRange: [number, number] | [string, string];
}

class Between extends Moving {
  constructor(
    readonly source: Value,
    private ranges: Ranges,
  ) {
    super();
  }

  read() {
    const { inputRange, outputRange } = this.ranges;
    // The share is not clamped, so numbers outside the input range extrapolate. With input 0 to 1
    // and output "10deg" to "-10deg", 0.25 gives 10 + (-20 * 0.25) = 5, so "5deg".
    const share = (this.source.number - inputRange[0]) / (inputRange[1] - inputRange[0]);
    const [from, to] = [parseFloat(`${outputRange[0]}`), parseFloat(`${outputRange[1]}`)];
    // Only the first output is searched for a unit, so both must use the same one.
    const unit = `${outputRange[0]}`.replace(/[-\d.]/g, '');
    const number = from + (to - from) * share;
    return unit ? number + unit : number;
  }
}

/**
 * Looks into nested arrays and objects. The null check is needed because null also has the type
 * "object", and Object.values would throw on it.
 */
const moves = (part: unknown): part is object =>
  part instanceof Moving ||
  (typeof part === 'object' && part !== null && Object.values(part).some(moves));

/**
 * Replaces the animated values in a style with their current ones, and adds their sources to
 * `sources`. All other parts stay the same objects, by which react-native-web finds their classes.
 */
function settle(part: unknown, sources: Set<Value>): unknown {
  if (!moves(part)) return part;
  if (part instanceof Moving) {
    sources.add(part.source);
    return part.read();
  }
  if (Array.isArray(part)) return part.map((inner) => settle(inner, sources));
  const settled = Object.entries(part).map(([name, inner]) => [name, settle(inner, sources)]);
  return Object.fromEntries(settled);
}

/** Wraps a component so that it re-renders whenever a value in its style changes. */
function moving<Props extends { style?: unknown }>(Part: ComponentType<Props>) {
  return function MovingPart(props: Props) {
    const [, redraw] = useReducer((count: number) => count + 1, 0);
    // Collected afresh on each render, since the new style may hold other values. As a set, it
    // lists a value once even if the style uses it twice.
    const sources = new Set<Value>();
    const style = settle(props.style, sources);
    // Has no dependency list because `sources` is new each time: the cleanup unfollows the
    // previous render's values before the current ones are followed.
    useLayoutEffect(() => {
      sources.forEach(({ followers }) => followers.add(redraw));
      return () => sources.forEach(({ followers }) => followers.delete(redraw));
    });
    return createElement(Part, { ...props, style });
  };
}

const usualEasing = Easing.inOut(Easing.ease);

interface Course {
  toValue: number;
  duration?: number;
  easing?: (share: number) => number;
}

function timing(value: Value, { toValue, duration = 500, easing = usualEasing }: Course): Motion {
  let frame = 0;
  let tell: Animated.EndCallback | undefined;
  // Clears `tell` before calling it. The callback may start this same motion again, as a loop
  // does, and must not lose its new callback; a second stop then reports nothing.
  const end = (finished: boolean) => {
    cancelAnimationFrame(frame);
    if (value.motion === motion) value.motion = undefined;
    const told = tell;
    tell = undefined;
    told?.({ finished });
  };
  const motion: Motion = {
    start(onEnd) {
      // Must come before `tell` is replaced: if this very motion is still running, its earlier
      // callback is told that it did not finish.
      value.motion?.stop();
      value.motion = motion;
      tell = onEnd;
      const from = value.number;
      const begin = performance.now();
      const draw = () => {
        // A duration of 0 goes straight to the end without a division by zero. Otherwise 125 of
        // 500 ms gives 0.25, and a late frame is capped at 1.
        const share = duration ? Math.min((performance.now() - begin) / duration, 1) : 1;
        value.show(from + (toValue - from) * easing(share));
        if (share < 1) frame = requestAnimationFrame(draw);
        else end(true);
      };
      draw();
    },
    stop: () => end(false),
  };
  return motion;
}

/** Ends with the last motion. If one is stopped, so are the others. */
function parallel(motions: Motion[]): Motion {
  const stop = () => motions.forEach((motion) => motion.stop());
  return {
    start(onEnd) {
      let moving = motions.length;
      let finished = true;
      const onOneEnd: Animated.EndCallback = (result) => {
        moving -= 1;
        finished &&= result.finished;
        // Stopping the others brings each of them back here at once, and the last one reports.
        // Motions that have already ended ignore the stop, so none is counted twice.
        if (!moving) onEnd?.({ finished });
        else if (!result.finished) stop();
      };
      motions.forEach((motion) => motion.start(onOneEnd));
    },
    stop,
  };
}

function sequence(motions: Motion[]): Motion {
  let current: Motion | undefined;
  return {
    start(onEnd) {
      const go = (index: number) => {
        // Past the last motion this is undefined, which ends the sequence and turns a later stop
        // into a no-op.
        current = motions[index];
        if (!current) onEnd?.({ finished: true });
        else current.start((result) => (result.finished ? go(index + 1) : onEnd?.(result)));
      };
      go(0);
    },
    stop: () => current?.stop(),
  };
}

function loop(motion: Motion, { iterations = Infinity } = {}): Motion {
  return {
    start(onEnd) {
      const go = (left: number) => {
        // Infinity minus 1 is still Infinity, so the default never gets to 0, while 2 iterations
        // count 2, 1, 0.
        if (!left) onEnd?.({ finished: true });
        else motion.start((result) => (result.finished ? go(left - 1) : onEnd?.(result)));
      };
      go(iterations);
    },
    stop: () => motion.stop(),
  };
}

/**
 * The parts of React Native's `Animated` that the app and its menu library use. In the browser, the
 * bundler replaces the original with this, which is 9 KB smaller.
 */
export default {
  Value,
  timing,
  parallel,
  sequence,
  loop,
  View: moving(View),
  Text: moving(Text),
  Image: moving(Image),
};
