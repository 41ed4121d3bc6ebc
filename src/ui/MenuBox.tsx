import { useEffectEvent, useLayoutEffect, useRef, type ReactNode, type RefObject } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import type { Menu } from 'react-native-popup-menu';
import { MenuChoice } from './menuChoice';
import { trapFocus } from './menuFocus';

interface Props {
  menu: RefObject<Menu | null>;
  children: ReactNode;
  /** `note` is for a list without choices. Text and custom views have no role. */
  role?: 'menu' | 'listbox' | 'note';
  id?: string;
  label?: string;
  style?: StyleProp<ViewStyle>;
}

/** The content of every open menu. Takes the focus when it opens and returns it when it closes. */
export function MenuBox({ menu, children, role, id, label, style }: Props) {
  const box = useRef<View>(null);
  const close = () => void menu.current?.close();
  const leave = useEffectEvent(close);
  const focusTrap = useRef<ReturnType<typeof trapFocus>>(undefined);
  useLayoutEffect(() => {
    focusTrap.current = trapFocus(box.current, () => leave());
    return focusTrap.current.end;
  }, []);

  const choose = (action?: () => void) => {
    // A closing menu can still be pressed for a moment.
    if (!menu.current?.isOpen()) return;
    close();
    // Done first: a dialog opened by the choice returns the focus to where it was, which must not
    // be a row that disappears.
    focusTrap.current?.endAfterChoice();
    action?.();
  };
  // React Native's types lack some of the browser's roles.
  const description: object = { id, role, 'aria-label': label };
  return (
    <View
      ref={box}
      {...description}
      style={[styles.box, style]}
      tabIndex={-1}
      onAccessibilityEscape={close}
    >
      <MenuChoice value={choose}>{children}</MenuChoice>
    </View>
  );
}

const styles = StyleSheet.create({
  // Forced colours remove the shadow of an open menu, but make this transparent outline visible.
  box: { outlineWidth: 1, outlineStyle: 'solid', outlineColor: 'transparent', outlineOffset: -1 },
});
