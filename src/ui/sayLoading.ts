import { AccessibilityInfo } from 'react-native';

/** Has the screen reader say that something loads. */
export function sayLoading(isLoading: boolean) {
  if (isLoading) AccessibilityInfo.announceForAccessibility('Loading');
}
