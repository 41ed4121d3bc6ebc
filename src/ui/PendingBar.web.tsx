import { StyleSheet, View } from 'react-native';
import { wantsLessMotion } from './motion';
import type { PendingBarProps } from './PendingBar';
import { pendingBarStyle } from './pendingBarStyle';

/** Uses a CSS animation, so that nothing else has to wait for it. */
export const PendingBar = ({ style }: PendingBarProps) => (
  <View style={[styles.bar, !wantsLessMotion() && styles.breath, style]} />
);

const breath: object = {
  animationKeyframes: { '0%': { opacity: 1 }, '50%': { opacity: 0.4 }, '100%': { opacity: 1 } },
  animationDuration: '1600ms',
  animationIterationCount: 'infinite',
};

const styles = StyleSheet.create({ bar: pendingBarStyle, breath });
