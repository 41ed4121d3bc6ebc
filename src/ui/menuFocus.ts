import { AccessibilityInfo, BackHandler, type View } from 'react-native';

/** Longer than a menu takes to open. */
const OPENING = 300;

/** How to close each open menu, the uppermost last. */
const openMenus = new Set<() => void>();

/** Closes the uppermost menu; false when none is open. */
export function closeOpenMenu(): boolean {
  const close = [...openMenus].at(-1);
  close?.();
  return close !== undefined;
}

/** A phone's lists are gone through by scrolling alone. */
export const beforeKeys = (_run: () => void) => () => {};

/**
 * Leads the screen reader into a menu that has opened, and has Android's back button close it before the
 * page hears of the press. The menu gives them back when something is chosen, or at its end.
 */
export function holdKeys(box: View | null, close: () => void) {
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
  return { giveBackChosen: end, end };
}
