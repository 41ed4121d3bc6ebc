import { createContext, useContext } from 'react';

export const MenuChoice = createContext((action?: () => void) => action?.());

/**
 * For the rows of a menu: closes the menu and runs the chosen action. A menu accepts one choice
 * each time it opens.
 */
export const useMenuChoice = () => useContext(MenuChoice);
