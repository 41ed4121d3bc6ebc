/*
 * Animates the opacity from 0 to 1 over 300 ms, once per mount. Rendering again doesn't replay it,
 * so a parent that wants a new fade has to change the `key`.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Platform, StyleSheet } from 'react-native';

/** Fades in its content when it mounts. */
export function FadeIn({ children }: { children: ReactNode }) {
  // The initializer function keeps one animated value for the life of the component.
  const [opacity] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const fade = Animated.timing(opacity, {
      toValue: 1,
      duration: 300,
      useNativeDriver: Platform.OS !== 'web',
    });
    fade.start();
    return () => fade.stop();
  }, [opacity]);
  return <Animated.View style={[styles.content, { opacity }]}>{children}</Animated.View>;
}

const styles = StyleSheet.create({ content: { gap: 16 } });
