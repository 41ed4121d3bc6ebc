import { followLateChanges } from './changes';
import type { followVisits as followPhoneVisits } from './followVisits';

/** In the browser each visit mounts the page afresh, and the browser handles Back. */
export const followVisits: typeof followPhoneVisits = (_navigation, { onEnter, onLateChange }) => {
  onEnter?.();
  return onLateChange ? followLateChanges(onLateChange) : () => {};
};
