import { withMenuContext as withKitContext, type MenuContext } from 'react-native-popup-menu';
import type { ComponentType } from 'react';

export interface MenuContextProps {
  /** Opens a menu by its name and closes the one that is open: `ctx.menuActions.openMenu(name)`. */
  ctx: MenuContext;
}

/** Gives a component the actions of the menu host around it, as the property `ctx`. */
export function withMenuContext<Props extends MenuContextProps>(
  Inner: ComponentType<Props>,
): ComponentType<Omit<Props, 'ctx'>> {
  return withKitContext(Inner);
}
