import { BackHandler } from 'react-native';
import type { ScreenNavigation } from '#/core/navigation/types';

interface Visits {
  /** The page comes to the front; it may show what an earlier visit left. */
  onEnter?: () => void;
  onLeave?: () => void;
  /** Takes the back key, which then does not leave the page; an answer of false lets it through. */
  onBackKey?: () => unknown;
}

/** Tells a page of the customer's visits. The result stops it. */
export function followVisits(
  { addListener }: Pick<ScreenNavigation, 'addListener'>,
  { onEnter, onLeave, onBackKey }: Visits,
) {
  const takeBackKey = () => onBackKey !== undefined && onBackKey() !== false;
  let backKey: ReturnType<typeof BackHandler.addEventListener> | undefined;
  const releaseBackKey = () => backKey?.remove();
  const stops = [
    releaseBackKey,
    addListener('focus', () => {
      backKey = BackHandler.addEventListener('hardwareBackPress', takeBackKey);
      onEnter?.();
    }),
    addListener('blur', () => {
      releaseBackKey();
      onLeave?.();
    }),
  ];
  return () => stops.forEach((stop) => stop());
}
