import { withMenuContext as withLibraryContext, type MenuContext } from 'react-native-popup-menu';
import type { ComponentType } from 'react';

export interface MenuContextProps {
  /** `ctx.menuActions.openMenu(name)` opens a menu and closes the one that is open. */
  ctx: MenuContext;
}

/** Passes the actions of the surrounding menu host to a component, as the prop `ctx`. */
export function withMenuContext<Props extends MenuContextProps>(
  Inner: ComponentType<Props>,
): ComponentType<Omit<Props, 'ctx'>> {
  return withLibraryContext(Inner);
}
