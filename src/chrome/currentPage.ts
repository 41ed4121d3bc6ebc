import { Platform } from 'react-native';

/** Returns the props that tell screen readers which control leads to the current page. */
export function currentPage(isCurrent = false): object {
  if (Platform.OS === 'web') return isCurrent ? { 'aria-current': 'page' } : {};
  return { accessibilityState: { selected: isCurrent } };
}
