import type { ReactNode } from 'react';
import {
  Keyboard,
  Platform,
  StyleSheet,
  View,
  type LayoutChangeEvent,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { useInsets } from '#/core/screen/useInsets';
import { hiddenOnClose } from './hiddenOnClose';
import { placeList, type Layout, type Side } from './listPlacement';
import { palette } from './styles/palette';

interface Props {
  /** Measured by the menu host: the window, the field that the list belongs to, and the list. */
  layouts: { windowLayout: Layout; triggerLayout: Layout; optionsLayout: Layout };
  onLayout: (event: LayoutChangeEvent) => void;
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
  anchorStyle?: StyleProp<ViewStyle>;
  preferredPlacement?: Side;
}

/** Draws a list of choices attached to its field, as wide as the field unless its style says otherwise. */
export const ListPopover = hiddenOnClose(function ListPopover({
  layouts,
  onLayout,
  children,
  style,
  anchorStyle,
  preferredPlacement = 'top',
}: Props) {
  const { windowLayout: window, triggerLayout: field, optionsLayout } = layouts;
  const { top, bottom } = useInsets();
  const width = StyleSheet.flatten(style)?.width ?? field.width;
  const size = { ...optionsLayout, width: typeof width === 'number' ? width : optionsLayout.width };
  const covered = { top, bottom: Math.max(bottom, underKeyboard(window)) };
  const { side, ...place } = placeList(window, field, size, preferredPlacement, covered);
  const direction = side === 'top' ? 'column-reverse' : 'column';
  return (
    <View
      onLayout={onLayout}
      style={[styles.list, style, { width, flexDirection: direction, position: 'absolute' }, place]}
    >
      <View style={[styles.anchor, anchorStyle]} />
      {children}
    </View>
  );
});

/** How much of the window an on-screen keyboard covers. */
function underKeyboard({ y, height }: Layout): number {
  const keyboard = Platform.OS === 'web' ? undefined : Keyboard.metrics();
  return keyboard ? y + height - keyboard.screenY : 0;
}

const styles = StyleSheet.create({
  list: {
    backgroundColor: palette.white,
    borderRadius: 4,
    overflow: 'hidden',
    boxShadow: '0 4px 16px rgba(24, 35, 64, 0.24)',
  },
  anchor: { height: 2 },
});
