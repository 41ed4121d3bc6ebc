/*
 * Draws a picture and rocks it by animating one number between 0 and 1, which is translated into
 * an angle.
 */
import { useEffect, useState } from 'react';
import { Animated, Platform, StyleSheet } from 'react-native';
import picture from '#/assets/images/thumbsUp.png';
import { prefersReducedMotion } from '#/ui/motion';

/** A thumbs-up that waves a few times when it appears. */
export function ThumbsUp() {
  // The initializer function creates the value once, so re-rendering does not restart the
  // movement.
  const [turn] = useState(() => new Animated.Value(0));
  useEffect(() => {
    // The value then stays at 0 and the picture upright.
    if (prefersReducedMotion()) return undefined;
    const to = (toValue: number) =>
      Animated.timing(turn, { toValue, duration: 250, useNativeDriver: Platform.OS !== 'web' });
    // One wave takes 2 × 250 ms, so four last two seconds. Each ends at 0, where the next begins,
    // so there is no jump.
    const wave = Animated.loop(Animated.sequence([to(1), to(0)]), { iterations: 4 });
    wave.start();
    return () => wave.stop();
  }, [turn]);

  // Values in between are interpolated: 0.5 gives -7 degrees, a tilt to the left.
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '-14deg'] });
  return (
    <Animated.Image
      source={picture}
      resizeMode="contain"
      style={[styles.picture, { transform: [{ rotate }] }]}
    />
  );
}

const styles = StyleSheet.create({ picture: { width: 200, height: 240 } });
