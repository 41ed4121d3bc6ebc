import type { RefObject } from 'react';
import { Keyboard, type View } from 'react-native';
import { useInsets } from '#/core/screen/useInsets';
import type { Layout } from './listPlacement';

/** The window and the field of an open list, as the menu host has measured them. */
export interface Layouts {
  windowLayout: Layout;
  triggerLayout: Layout;
}

/**
 * Where the field of an open list stands in the window, and how much of that is covered from above and from
 * below. The browser measures the two views itself: see `fieldPlace.web.ts`.
 */
export function useFieldPlace(
  { windowLayout: window, triggerLayout: field }: Layouts,
  _fieldArea: RefObject<View | null>,
  _list: RefObject<View | null>,
) {
  const { top, bottom } = useInsets();
  return { window, field, covered: { top, bottom: Math.max(bottom, underKeyboard(window)) } };
}

/** How much of the window an on-screen keyboard covers. */
function underKeyboard({ y, height }: Layout): number {
  const keyboard = Keyboard.metrics();
  return keyboard ? y + height - keyboard.screenY : 0;
}
