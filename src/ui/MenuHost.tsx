import type { ReactNode } from 'react';
import { MenuProvider } from 'react-native-popup-menu';

/**
 * Lets the menus in a modal open above it; the host at the app's root lies below every modal. It
 * has to fill the window, or its menus open beside their fields.
 */
export function MenuHost({ children }: { children: ReactNode }) {
  return <MenuProvider skipInstanceCheck>{children}</MenuProvider>;
}
