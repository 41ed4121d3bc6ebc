import { AccessibilityInfo } from 'react-native';

let isCalm = false;
const follow = (isReduced: boolean) => {
  isCalm = isReduced;
};
void AccessibilityInfo.isReduceMotionEnabled().then(follow);
AccessibilityInfo.addEventListener('reduceMotionChanged', follow);

/** Whether the customer has asked the device for less movement. */
export const wantsLessMotion = () => isCalm;

/** How long something moves: no time at all for a customer who wants less movement. */
export const motionTime = (duration: number) => (isCalm ? 0 : duration);
