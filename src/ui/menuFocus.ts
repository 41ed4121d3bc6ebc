import { AccessibilityInfo, BackHandler, type View } from 'react-native';

/** Milliseconds; longer than a menu takes to open. */
const OPENING = 300;

/** The functions that close each open menu, the topmost last. */
const openMenus = new Set<() => void>();

/** Closes the topmost menu. Returns false if none is open. */
export function closeOpenMenu(): boolean {
  const close = [...openMenus].at(-1);
  close?.();
  return close !== undefined;
}

/** On phones, lists are only scrolled. */
export const beforeKeys = (_run: () => void) => () => {};

/**
 * Moves the screen reader into a menu that has opened, and makes Android's back button close it
 * before the page gets the press. Ends when something is chosen, or when the menu unmounts.
 */
export function trapFocus(box: View | null, close: () => void) {
  const timer = setTimeout(() => {
    if (box) AccessibilityInfo.sendAccessibilityEvent(box, 'focus');
  }, OPENING);
  openMenus.add(close);
  const backKey = BackHandler.addEventListener('hardwareBackPress', closeOpenMenu);
  const end = () => {
    clearTimeout(timer);
    openMenus.delete(close);
    backKey.remove();
  };
  return { endAfterChoice: end, end };
}
