import { useEffectEvent, useLayoutEffect, useRef, type ReactNode, type RefObject } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import type { Menu } from 'react-native-popup-menu';
import { MenuChoice } from './menuChoice';
import { holdKeys } from './menuFocus';

interface Props {
  menu: RefObject<Menu | null>;
  children: ReactNode;
  /** A list of choices, or a note in the place of one; none for a text or a view of its own. */
  role?: 'menu' | 'listbox' | 'note';
  id?: string;
  /** What a screen reader calls it. */
  label?: string;
  style?: StyleProp<ViewStyle>;
}

/** The content of every open menu: it takes the keyboard and the screen reader in, and lets them go. */
export function MenuBox({ menu, children, role, id, label, style }: Props) {
  const box = useRef<View>(null);
  const close = () => void menu.current?.close();
  const leave = useEffectEvent(close);
  const keys = useRef<ReturnType<typeof holdKeys>>(undefined);
  useLayoutEffect(() => {
    keys.current = holdKeys(box.current, () => leave());
    return keys.current.end;
  }, []);

  const choose = (action?: () => void) => {
    // A menu that closes can still be pressed for a moment.
    if (!menu.current?.isOpen()) return;
    close();
    // A dialog that the choice opens returns the focus to where it finds it: not to a row that goes.
    keys.current?.giveBackChosen();
    action?.();
  };
  // The toolkit's types do not know all of the browser's roles.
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
  // Forced colours leave an open menu no shadow, but show this line around it.
  box: { outlineWidth: 1, outlineStyle: 'solid', outlineColor: 'transparent', outlineOffset: -1 },
});
