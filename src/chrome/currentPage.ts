import { Platform } from 'react-native';

/** Tells a screen reader which control leads to the page that shows. */
export function currentPage(isCurrent = false): object {
  if (Platform.OS === 'web') return isCurrent ? { 'aria-current': 'page' } : {};
  return { accessibilityState: { selected: isCurrent } };
}
