import { useEffect, useState } from 'react';
import { Animated, type StyleProp, type ViewStyle } from 'react-native';
import { wantsLessMotion } from './motion';
import { pendingBarStyle } from './pendingBarStyle';

export interface PendingBarProps {
  /** The size of what is coming. */
  style?: StyleProp<ViewStyle>;
}

/** Breathes calmly in the place of a text that is on its way, and lies still for who wants less movement. */
export function PendingBar({ style }: PendingBarProps) {
  const [opacity] = useState(() => new Animated.Value(1));
  useEffect(() => {
    if (wantsLessMotion()) return;
    const fade = (toValue: number) =>
      Animated.timing(opacity, { toValue, duration: 800, useNativeDriver: true });
    const breath = Animated.loop(Animated.sequence([fade(0.4), fade(1)]));
    breath.start();
    return () => breath.stop();
  }, [opacity]);
  return <Animated.View style={[pendingBarStyle, style, { opacity }]} />;
}
