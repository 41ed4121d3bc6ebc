import { createContext, type ReactNode } from 'react';
import { View } from 'react-native';

/** Whether a field is inside a button, where it only shows its text. */
export const IsInButton = createContext(false);

/** The content of a menu's trigger. All presses go to the trigger itself. */
export const MenuField = ({ children }: { children: ReactNode }) => (
  <IsInButton value>
    <View style={{ pointerEvents: 'none' }}>{children}</View>
  </IsInButton>
);
