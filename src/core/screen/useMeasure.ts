import { useSyncExternalStore } from 'react';
import { Dimensions } from 'react-native';
import { getMeasure, getWidth } from '#/core/measure';

function subscribe(onChange: () => void) {
  const subscription = Dimensions.addEventListener('change', onChange);
  return () => subscription.remove();
}

const currentMeasure = () => getMeasure(getWidth());

/** The size class of the window. Re-renders only when the class changes. */
export const useMeasure = () => useSyncExternalStore(subscribe, currentMeasure, currentMeasure);
