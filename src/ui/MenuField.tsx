import { useLayoutEffect, useRef, type ReactNode } from 'react';
import { View } from 'react-native';
import { skipControls } from './menuFocus';

/** What stands in a menu's trigger. It only shows: every press and key goes to the trigger itself. */
export function MenuField({ children }: { children: ReactNode }) {
  const view = useRef<View>(null);
  useLayoutEffect(() => skipControls(view.current));
  return (
    <View ref={view} style={{ pointerEvents: 'none' }}>
      {children}
    </View>
  );
}
