import { AccessibilityInfo, type View } from 'react-native';

/** Longer than a menu takes to open. */
const OPENING = 300;

/** Leads the screen reader into a menu that has opened; returns what to do when it closes. */
export function holdKeys(box: View | null, _close: () => void): () => void {
  const timer = setTimeout(() => {
    if (box) AccessibilityInfo.sendAccessibilityEvent(box, 'focus');
  }, OPENING);
  return () => clearTimeout(timer);
}
