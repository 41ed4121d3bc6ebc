import type { RefObject } from 'react';
import { Keyboard, type View } from 'react-native';
import { useInsets } from '#/core/screen/useInsets';
import type { Layout } from './listPlacement';

/** The menu host's measurements of the window and of an open list's field. */
export interface Layouts {
  windowLayout: Layout;
  triggerLayout: Layout;
}

/**
 * Where the field of an open list is in the window, and how much of the window is covered at the
 * top and bottom. Only `fieldPlace.web.ts` measures the two views.
 */
export function useFieldPlace(
  { windowLayout: window, triggerLayout: field }: Layouts,
  _fieldArea: RefObject<View | null>,
  _list: RefObject<View | null>,
) {
  const { top, bottom } = useInsets();
  return { window, field, covered: { top, bottom: Math.max(bottom, underKeyboard(window)) } };
}

function underKeyboard({ y, height }: Layout): number {
  const keyboard = Keyboard.metrics();
  return keyboard ? y + height - keyboard.screenY : 0;
}
