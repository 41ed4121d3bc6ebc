import { useState, type RefObject } from 'react';
import type { Menu } from 'react-native-popup-menu';

interface Events {
  onMenuOpen?: () => void;
  onMenuClose?: () => void;
}

/** Tracks whether a menu is open. The result holds event props for its `Menu`. */
export function useMenuOpening(menu: RefObject<Menu | null>, { onMenuOpen, onMenuClose }: Events) {
  const [isOpen, setOpen] = useState(false);
  return {
    isOpen,
    onOpen() {
      setOpen(true);
      onMenuOpen?.();
    },
    onClose() {
      // This can fire late, when the menu is already opening again.
      setOpen(menu.current?.isOpen() ?? false);
      onMenuClose?.();
    },
  };
}
