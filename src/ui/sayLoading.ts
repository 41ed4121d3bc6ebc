/*
 * Has the phone's screen reader announce the start of loading; the end stays silent.
 */
import { AccessibilityInfo } from 'react-native';

export function sayLoading(isLoading: boolean) {
  if (isLoading) AccessibilityInfo.announceForAccessibility('Loading');
}
