import { BackHandler } from 'react-native';
import type { ScreenNavigation } from '#/core/navigation/types';
import { subscribeToInvalidation } from './changes';

interface Visits {
  /** The page comes to the front, perhaps with state from an earlier visit. */
  onEnter?: () => void;
  onLeave?: () => void;
  /**
   * A page that was left meanwhile, or another tab, has changed the customer's records: what is on
   * screen may be stale.
   */
  onInvalidate?: () => void;
  /** Handles Android's back button, which then doesn't leave the page unless this returns false. */
  onBackKey?: () => unknown;
}

/** Subscribes a page to the customer's visits. Returns the function that unsubscribes. */
export function subscribeToVisits(
  { addListener }: Pick<ScreenNavigation, 'addListener'>,
  { onEnter, onLeave, onInvalidate, onBackKey }: Visits,
) {
  const takeBackKey = () => onBackKey !== undefined && onBackKey() !== false;
  let backKey: ReturnType<typeof BackHandler.addEventListener> | undefined;
  let stopChanges: (() => void) | undefined;
  const release = () => {
    backKey?.remove();
    stopChanges?.();
  };
  const stops = [
    release,
    addListener('focus', () => {
      backKey = BackHandler.addEventListener('hardwareBackPress', takeBackKey);
      stopChanges = onInvalidate && subscribeToInvalidation(onInvalidate);
      onEnter?.();
    }),
    addListener('blur', () => {
      release();
      onLeave?.();
    }),
  ];
  return () => stops.forEach((stop) => stop());
}
