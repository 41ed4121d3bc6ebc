import { useEffect, useState } from 'react';
import { Animated, type StyleProp, type ViewStyle } from 'react-native';
import { prefersReducedMotion } from './motion';
import { skeletonStyle } from './skeletonStyle';

export interface SkeletonProps {
  /** Sets the size of the placeholder. */
  style?: StyleProp<ViewStyle>;
}

/** A pulsing placeholder for text that is loading; static with reduced motion. */
export function Skeleton({ style }: SkeletonProps) {
  const [opacity] = useState(() => new Animated.Value(1));
  useEffect(() => {
    if (prefersReducedMotion()) return;
    const fade = (toValue: number) =>
      Animated.timing(opacity, { toValue, duration: 800, useNativeDriver: true });
    const breath = Animated.loop(Animated.sequence([fade(0.4), fade(1)]));
    breath.start();
    return () => breath.stop();
  }, [opacity]);
  return <Animated.View style={[skeletonStyle, style, { opacity }]} />;
}
