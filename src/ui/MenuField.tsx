import { createContext, type ReactNode } from 'react';
import { View } from 'react-native';

/** Whether a field stands in a button, where it only shows its text. */
export const IsInButton = createContext(false);

/** What stands in a menu's trigger: every press goes to the trigger itself. */
export const MenuField = ({ children }: { children: ReactNode }) => (
  <IsInButton value>
    <View style={{ pointerEvents: 'none' }}>{children}</View>
  </IsInButton>
);
