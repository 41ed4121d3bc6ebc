import { followLateChanges } from './changes';
import type { followVisits as followPhoneVisits } from './followVisits';

/** In the browser every visit mounts the page anew, and its Back belongs to the browser. */
export const followVisits: typeof followPhoneVisits = (_navigation, { onEnter, onLateChange }) => {
  onEnter?.();
  return onLateChange ? followLateChanges(onLateChange) : () => {};
};
