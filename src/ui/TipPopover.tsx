import type { ComponentType } from 'react';
import { renderers } from 'react-native-popup-menu';
import { placeList, type Layout } from './listPlacement';

export type TipSide = 'top' | 'bottom' | 'left' | 'right';

interface Props {
  /** Measured by the menu host. */
  layouts: { windowLayout: Layout; triggerLayout: Layout; optionsLayout: Layout };
  preferredPlacement?: TipSide;
  placement?: 'auto' | TipSide;
}

// The menu kit says no more of its renderers than that they are functions.
const Popover = renderers.Popover as ComponentType<Props>;

/**
 * The kit's popover, above or below its trigger. Left to itself the kit puts a wide box beside a
 * trigger near the window's edge, where the box is cut off.
 */
export function TipPopover({ placement, preferredPlacement = 'top', ...props }: Props) {
  const { windowLayout, triggerLayout, optionsLayout } = props.layouts;
  const side =
    preferredPlacement === 'top' || preferredPlacement === 'bottom'
      ? placeList(windowLayout, triggerLayout, optionsLayout, preferredPlacement).side
      : 'auto';
  return (
    <Popover {...props} preferredPlacement={preferredPlacement} placement={placement ?? side} />
  );
}
