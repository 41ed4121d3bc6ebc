import type { ReactNode } from 'react';
import { MenuProvider } from 'react-native-popup-menu';

/**
 * Lets the menus in a modal open above it; the host at the app's root is below every modal. It must
 * fill the window, or menus open away from their fields.
 */
export function MenuHost({ children }: { children: ReactNode }) {
  return <MenuProvider skipInstanceCheck>{children}</MenuProvider>;
}
