import { StyleSheet, View } from 'react-native';
import { prefersReducedMotion } from './motion';
import type { SkeletonProps } from './Skeleton';
import { skeletonStyle } from './skeletonStyle';

/** Uses a CSS animation, as `Animated` would re-render the placeholder on every frame. */
export const Skeleton = ({ style }: SkeletonProps) => (
  <View style={[styles.bar, !prefersReducedMotion() && styles.breath, style]} />
);

const breath: object = {
  animationKeyframes: { '0%': { opacity: 1 }, '50%': { opacity: 0.4 }, '100%': { opacity: 1 } },
  animationDuration: '1600ms',
  animationIterationCount: 'infinite',
};

const styles = StyleSheet.create({ bar: skeletonStyle, breath });
