import { subscribeToInvalidation } from './changes';
import type { subscribeToVisits as subscribeToPhoneVisits } from './subscribeToVisits';

/** In the browser each visit mounts the page afresh, and the browser handles Back. */
export const subscribeToVisits: typeof subscribeToPhoneVisits = (
  _navigation,
  { onEnter, onInvalidate },
) => {
  onEnter?.();
  return onInvalidate ? subscribeToInvalidation(onInvalidate) : () => {};
};
