import { StyleSheet, View } from 'react-native';
import { wantsLessMotion } from './motion';
import type { PendingBarProps } from './PendingBar';
import { pendingBarStyle } from './pendingBarStyle';

/** The browser moves it by itself, so that nothing else waits for it. */
export const PendingBar = ({ style }: PendingBarProps) => (
  <View style={[styles.bar, !wantsLessMotion() && styles.breath, style]} />
);

const breath: object = {
  animationKeyframes: { '0%': { opacity: 1 }, '50%': { opacity: 0.4 }, '100%': { opacity: 1 } },
  animationDuration: '1600ms',
  animationIterationCount: 'infinite',
};

const styles = StyleSheet.create({ bar: pendingBarStyle, breath });
