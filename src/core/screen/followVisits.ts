import { BackHandler } from 'react-native';
import type { ScreenNavigation } from '#/core/navigation/types';
import { followLateChanges } from './changes';

interface Visits {
  /** The page comes to the front; it may show what an earlier visit left. */
  onEnter?: () => void;
  onLeave?: () => void;
  /** Another page has changed the customer's records after it was left: what shows may lack it. */
  onLateChange?: () => void;
  /** Takes the back key, which then does not leave the page; an answer of false lets it through. */
  onBackKey?: () => unknown;
}

/** Tells a page of the customer's visits. The result stops it. */
export function followVisits(
  { addListener }: Pick<ScreenNavigation, 'addListener'>,
  { onEnter, onLeave, onLateChange, onBackKey }: Visits,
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
      stopChanges = onLateChange && followLateChanges(onLateChange);
      onEnter?.();
    }),
    addListener('blur', () => {
      release();
      onLeave?.();
    }),
  ];
  return () => stops.forEach((stop) => stop());
}
