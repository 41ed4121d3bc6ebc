import { AccessibilityInfo } from 'react-native';

let isCalm = false;
const follow = (isReduced: boolean) => {
  isCalm = isReduced;
};
void AccessibilityInfo.isReduceMotionEnabled().then(follow);
AccessibilityInfo.addEventListener('reduceMotionChanged', follow);

export const prefersReducedMotion = () => isCalm;

/** An animation's duration: 0 if the device is set to reduced motion. */
export const motionTime = (duration: number) => (isCalm ? 0 : duration);
