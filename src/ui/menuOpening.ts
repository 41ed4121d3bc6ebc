import { useState, type RefObject } from 'react';
import type { Menu } from 'react-native-popup-menu';

interface Events {
  onMenuOpen?: () => void;
  onMenuClose?: () => void;
}

/** Whether a menu is open, and what its `Menu` calls when that changes. */
export function useMenuOpening(menu: RefObject<Menu | null>, { onMenuOpen, onMenuClose }: Events) {
  const [isOpen, setOpen] = useState(false);
  return {
    isOpen,
    onOpen() {
      setOpen(true);
      onMenuOpen?.();
    },
    onClose() {
      // It may be told late, when the menu opens once more.
      setOpen(menu.current?.isOpen() ?? false);
      onMenuClose?.();
    },
  };
}
