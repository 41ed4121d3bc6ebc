/*
 * Draws a menu row that opens in place to show its items. The parent owns the state: it passes
 * isExpanded and the items, and decides what changes when onToggle or onClickChild reports a
 * press. The arrow, the colours and the bold label follow from these props alone.
 */
import { Image, StyleSheet } from 'react-native';
import arrowDown from '#/assets/images/arrowDown.png';
import arrowUp from '#/assets/images/arrowUp.png';
import { ExpandableMenuItem } from '#/ui/ExpandableMenuItem';
import type { GlyphName } from '#/ui/Icon';
import { fontSizes, palette } from '#/ui/styles/palette';
import type { MenuItem } from './menuItems';
import { MenuLabel } from './MenuRow';

export interface MenuGroupProps {
  label: string;
  glyph: GlyphName;
  nativeID?: string;
  /** One of the group's pages is showing. */
  isCurrent: boolean;
  isExpanded: boolean;
  items: MenuItem[];
  onToggle: () => void;
  onClickChild: (item: MenuItem) => void;
}

/** A menu row that expands to show further rows. */
export function MenuGroup({
  label,
  glyph,
  nativeID,
  isCurrent,
  isExpanded,
  items,
  onToggle,
  onClickChild,
}: MenuGroupProps) {
  // An open group is orange even if none of its pages is showing, and a closed one stays orange
  // while one is. Only opening makes the label bold.
  const isMarked = isCurrent || isExpanded;
  return (
    <ExpandableMenuItem
      nativeID={nativeID}
      item={items}
      isChildVisible={isExpanded}
      onClickMain={onToggle}
      onClickChild={onClickChild}
      containerstyle={isExpanded && styles.expanded}
      childContainerStyle={styles.expanded}
      childTouchableStyle={styles.child}
      childSelectedStyle={[styles.childText, styles.selected]}
      childUnSelectedStyle={styles.childText}
    >
      <MenuLabel label={label} glyph={glyph} isMarked={isMarked} isBold={isExpanded}>
        <Image
          source={isExpanded ? arrowUp : arrowDown}
          tintColor={isMarked ? palette.orange : palette.text}
          style={styles.chevron}
        />
      </MenuLabel>
    </ExpandableMenuItem>
  );
}

/**
 * MenuLabel puts 20 of padding, an icon box of 25 and a margin of 16 before its text, which add up
 * to the 61 here. A change there needs the same change here.
 */
const styles = StyleSheet.create({
  expanded: { backgroundColor: '#e5e5e5' },
  // Aligns the rows with the group's label.
  child: { justifyContent: 'center', minHeight: 44, paddingLeft: 61, paddingRight: 20 },
  childText: { fontSize: fontSizes.body },
  selected: { color: palette.orange },
  chevron: { width: 15, height: 9, marginLeft: 12 },
});
