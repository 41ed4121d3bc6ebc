import { useLayoutEffect, useRef, type ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { holdKeys } from './menuFocus';
import { withMenuContext, type MenuContextProps } from './withMenuContext';

interface Props extends MenuContextProps {
  children: ReactNode;
  /** The box is a list of choices, not a text or a view of its own. */
  isList?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** The content of every open menu: it takes the keyboard and the screen reader in, and lets them go. */
export const MenuBox = withMenuContext(function MenuBox({ ctx, children, isList, style }: Props) {
  const box = useRef<View>(null);
  const { closeMenu } = ctx.menuActions;
  useLayoutEffect(() => holdKeys(box.current, () => void closeMenu()), [closeMenu]);
  return (
    <View
      ref={box}
      style={style}
      tabIndex={-1}
      accessibilityRole={isList ? 'menu' : undefined}
      onAccessibilityEscape={() => void closeMenu()}
    >
      {children}
    </View>
  );
});
