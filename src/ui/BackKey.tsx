import { useEffect, useEffectEvent } from 'react';
import { BackHandler } from 'react-native';
import { useIsInFront } from '#/core/screen/useIsInFront';

/**
 * Render this next to anything that covers a page without being a dialog: Android's back button
 * then closes it instead of leaving the page.
 */
export function BackKey({ onPress }: { onPress: () => void }) {
  const isInFront = useIsInFront();
  const press = useEffectEvent(onPress);
  useEffect(() => {
    if (!isInFront) return;
    const key = BackHandler.addEventListener('hardwareBackPress', () => {
      press();
      return true;
    });
    return () => key.remove();
  }, [isInFront]);
  return null;
}
