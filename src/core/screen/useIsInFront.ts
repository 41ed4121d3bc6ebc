import { useEffect, useState } from 'react';
import type { ScreenNavigation } from '#/core/navigation/types';

/** Whether the page is the one that the customer sees; pages below it stay mounted on the phone. */
export function useIsInFront({ addListener }: Pick<ScreenNavigation, 'addListener'>) {
  const [isInFront, setInFront] = useState(true);
  useEffect(() => {
    const stops = [
      addListener('focus', () => setInFront(true)),
      addListener('blur', () => setInFront(false)),
    ];
    return () => stops.forEach((stop) => stop());
  }, [addListener]);
  return isInFront;
}
