import { useEffect, useState } from 'react';
import { Animated, type StyleProp, type ViewStyle } from 'react-native';
import { pendingBarStyle } from './pendingBarStyle';

export interface PendingBarProps {
  /** The size of what is coming. */
  style?: StyleProp<ViewStyle>;
}

/** Breathes calmly in the place of a text that is on its way. */
export function PendingBar({ style }: PendingBarProps) {
  const [opacity] = useState(() => new Animated.Value(1));
  useEffect(() => {
    const fade = (toValue: number) =>
      Animated.timing(opacity, { toValue, duration: 800, useNativeDriver: true });
    const breath = Animated.loop(Animated.sequence([fade(0.4), fade(1)]));
    breath.start();
    return () => breath.stop();
  }, [opacity]);
  return <Animated.View style={[pendingBarStyle, style, { opacity }]} />;
}
