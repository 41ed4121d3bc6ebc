import { createElement, useLayoutEffect, useReducer, type ComponentType } from 'react';
import { Easing, Image, Text, View, type Animated } from 'react-native';

interface Motion {
  start: (onEnd?: Animated.EndCallback) => void;
  stop: () => void;
}

/** Stands in a style for a number, or a number with its unit, that changes while it shows. */
abstract class Moving {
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
    const share = (this.source.number - inputRange[0]) / (inputRange[1] - inputRange[0]);
    const [from, to] = [parseFloat(`${outputRange[0]}`), parseFloat(`${outputRange[1]}`)];
    const unit = `${outputRange[0]}`.replace(/[-\d.]/g, '');
    const number = from + (to - from) * share;
    return unit ? number + unit : number;
  }
}

const moves = (part: unknown): part is object =>
  part instanceof Moving ||
  (typeof part === 'object' && part !== null && Object.values(part).some(moves));

/**
 * A style with what its moving parts show now; they are noted in `sources`. The others stay the objects that
 * they are, by which the toolkit finds their classes.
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

/** Draws a part of the toolkit anew whenever something moves in its style. */
function moving<Props extends { style?: unknown }>(Part: ComponentType<Props>) {
  return function MovingPart(props: Props) {
    const [, redraw] = useReducer((count: number) => count + 1, 0);
    const sources = new Set<Value>();
    const style = settle(props.style, sources);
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
  const end = (finished: boolean) => {
    cancelAnimationFrame(frame);
    if (value.motion === motion) value.motion = undefined;
    const told = tell;
    tell = undefined;
    told?.({ finished });
  };
  const motion: Motion = {
    start(onEnd) {
      value.motion?.stop();
      value.motion = motion;
      tell = onEnd;
      const from = value.number;
      const begin = performance.now();
      const draw = () => {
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

/** All at once; it ends with the last of them, and one that is stopped stops the others. */
function parallel(motions: Motion[]): Motion {
  const stop = () => motions.forEach((motion) => motion.stop());
  return {
    start(onEnd) {
      let moving = motions.length;
      let finished = true;
      const onOneEnd: Animated.EndCallback = (result) => {
        moving -= 1;
        finished &&= result.finished;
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
        if (!left) onEnd?.({ finished: true });
        else motion.start((result) => (result.finished ? go(left - 1) : onEnd?.(result)));
      };
      go(iterations);
    },
    stop: () => motion.stop(),
  };
}

/**
 * What the app and its menu kit use of the toolkit's `Animated`. In the browser the bundler puts it in the place
 * of that one, which weighs 9 KB more.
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
