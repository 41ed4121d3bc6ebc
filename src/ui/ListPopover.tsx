/*
 * Positions a menu's list next to its field. `useFieldPlace` turns the host's measurements and the
 * two views into the places of the window and the field, and `placeList` uses these and the list's
 * size to choose a side and a position. The list reports its own layout through `onLayout`.
 */
import { useRef, type ReactNode, type RefObject } from 'react';
import {
  StyleSheet,
  View,
  type LayoutChangeEvent,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { useFieldPlace, type Layouts } from './fieldPlace';
import { hiddenOnClose } from './hiddenOnClose';
import { placeList, type Layout, type Side } from './listPlacement';
import { palette } from './styles/palette';

interface Props {
  /** The menu host's measurements of the window, the field and the list. */
  layouts: Layouts & { optionsLayout: Layout };
  /** Covers the field and moves with it. */
  fieldArea: RefObject<View | null>;
  onLayout: (event: LayoutChangeEvent) => void;
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
  anchorStyle?: StyleProp<ViewStyle>;
  preferredPlacement?: Side;
}

/** A list attached to its field, as wide as the field unless `style` sets a width. */
export const ListPopover = hiddenOnClose(function ListPopover({
  layouts,
  fieldArea,
  onLayout,
  children,
  style,
  anchorStyle,
  preferredPlacement = 'top',
}: Props) {
  const { optionsLayout } = layouts;
  const list = useRef<View>(null);
  const { window, field, covered } = useFieldPlace(layouts, fieldArea, list);
  const width = StyleSheet.flatten(style)?.width ?? field.width;
  // A width in `style` can also be a string such as '80%', which can't be calculated with, so the
  // measured width is used for the placement instead.
  const size = { ...optionsLayout, width: typeof width === 'number' ? width : optionsLayout.width };
  // `place` is applied after `style`, so a position set there can't override it.
  const { side, ...place } = placeList(window, field, size, preferredPlacement, covered);
  // For 'top' the column is reversed, which moves the anchor, the first child, to the list's lower
  // edge. Several direct children would also run from bottom to top.
  const direction = side === 'top' ? 'column-reverse' : 'column';
  return (
    <View
      ref={list}
      onLayout={onLayout}
      style={[styles.list, style, { width, flexDirection: direction, position: 'absolute' }, place]}
    >
      <View style={[styles.anchor, anchorStyle]} />
      {children}
    </View>
  );
});

const styles = StyleSheet.create({
  list: {
    backgroundColor: palette.white,
    borderRadius: 4,
    overflow: 'hidden',
    boxShadow: '0 4px 16px rgba(24, 35, 64, 0.24)',
  },
  anchor: { height: 2 },
});
