import type { ComponentType } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { renderers } from 'react-native-popup-menu';
import { useInsets } from '#/core/screen/useInsets';
import { hiddenOnClose } from './hiddenOnClose';
import { placeList, type Layout } from './listPlacement';
import { prefersReducedMotion } from './motion';

export type TipSide = 'top' | 'bottom' | 'left' | 'right';

interface Props {
  /** Measured by the menu host. */
  layouts: { windowLayout: Layout; triggerLayout: Layout; optionsLayout: Layout };
  preferredPlacement?: TipSide;
  placement?: 'auto' | TipSide;
  style?: StyleProp<ViewStyle>;
  openAnimationDuration?: number;
  closeAnimationDuration?: number;
}

/** The space that the menu library leaves around the box for its arrow. */
const MARGIN = 14;

// The menu library types its renderers only as functions.
const LibraryPopover = renderers.Popover as ComponentType<Props>;

function Popover(props: Props) {
  const duration = prefersReducedMotion() ? 0 : undefined;
  return (
    <LibraryPopover {...props} openAnimationDuration={duration} closeAnimationDuration={duration} />
  );
}

/**
 * The menu library's popover, above or below its trigger. By default, the library puts a wide box
 * beside a trigger near the window's edge, where the box is cut off.
 */
export const TipPopover = hiddenOnClose(function TipPopover({
  placement,
  preferredPlacement = 'top',
  style,
  ...props
}: Props) {
  const { windowLayout, triggerLayout, optionsLayout } = props.layouts;
  const insets = useInsets();
  if (preferredPlacement !== 'top' && preferredPlacement !== 'bottom') {
    return (
      <Popover {...props} {...{ style, preferredPlacement }} placement={placement ?? 'auto'} />
    );
  }
  const place = placeList(windowLayout, triggerLayout, optionsLayout, preferredPlacement, insets);
  const ownHeight = StyleSheet.flatten(style)?.maxHeight;
  const room = Math.max(place.maxHeight - MARGIN, 0);
  const maxHeight = typeof ownHeight === 'number' ? Math.min(ownHeight, room) : room;
  return (
    <Popover
      {...props}
      preferredPlacement={preferredPlacement}
      placement={placement ?? place.side}
      style={[style, { maxHeight }]}
    />
  );
});
