import type { ReactNode } from 'react';
import {
  Image,
  type ImageSourcePropType,
  type LayoutChangeEvent,
  ScrollView,
  StyleSheet,
  type StyleProp,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import menu from '#/assets/images/menu.png';
import { AnalyticsTouchable } from '#/ui/AnalyticsTouchable';
import { AppText } from '#/ui/AppText';
import { ExpandableMenuItem } from '#/ui/ExpandableMenuItem';
import { Icon, type GlyphName } from '#/ui/Icon';
import { InfoTipMenu } from '#/ui/InfoTipMenu';
import { palette } from '#/ui/styles/palette';
import { withMenuContext, type MenuContextProps } from '#/ui/withMenuContext';
import { currentPage } from './HeaderLink';
import { menuStyles } from './HeaderMenu';
import type { ChildItem } from './headerRules';

/** The height that the header and the box's own edges take of the window. */
const POPOVER_TOP = 110;

interface Props {
  /** Where the header ends; the menu then takes the window's width below it. Otherwise it hangs on its icon. */
  top?: number;
  children: ReactNode;
}

/** The menu of narrow headers, behind one icon. */
export function CompactMenu({ top, children }: Props) {
  const { width, height } = useWindowDimensions();
  const isPanel = top !== undefined;
  const maxHeight = Math.min(height * 0.9, height - (top ?? POPOVER_TOP));
  return (
    <InfoTipMenu
      isHeader
      accessibilityLabel="Menu"
      preferredPlacement="bottom"
      placement="bottom"
      propRenderer={isPanel ? Panel : undefined}
      anchorStyle={menuStyles.anchor}
      styleMenuOptions={[menuStyles.box, isPanel ? { top } : { width: width * 0.35 }]}
      OptionsField={<ScrollView style={{ maxHeight }}>{children}</ScrollView>}
    >
      <View style={styles.trigger}>
        <Image source={menu} style={styles.menu} />
      </View>
    </InfoTipMenu>
  );
}

interface PanelProps {
  style?: StyleProp<ViewStyle>;
  onLayout: (event: LayoutChangeEvent) => void;
  children: ReactNode;
}

/** Draws a menu across the whole window. */
function Panel({ style, onLayout, children }: PanelProps) {
  return (
    <View style={[style, styles.panel]} onLayout={onLayout}>
      {children}
    </View>
  );
}

interface RowProps {
  label: string;
  glyph?: GlyphName;
  /** Stands in the glyph's place. */
  picture?: ImageSourcePropType;
}

interface RowContentProps extends RowProps {
  isMarked?: boolean;
  isBold?: boolean;
  children?: ReactNode;
}

function RowContent({ label, glyph, picture, isMarked, isBold, children }: RowContentProps) {
  return (
    <View style={styles.row}>
      <View style={styles.glyph}>
        {glyph && <Icon name={glyph} size={22} color={isMarked ? palette.orange : palette.text} />}
        {picture && <Image source={picture} style={styles.picture} />}
      </View>
      <AppText style={[styles.label, isMarked && styles.marked, isBold && styles.bold]}>
        {label}
      </AppText>
      {children}
    </View>
  );
}

interface CompactRowProps extends RowProps, MenuContextProps {
  /** Its page is the one that shows. */
  isCurrent?: boolean;
  onPress: () => void;
}

/** A row that leads to a page and closes the menu. */
export const CompactRow = withMenuContext(function CompactRow({
  ctx,
  isCurrent,
  onPress,
  ...row
}: CompactRowProps) {
  return (
    <AnalyticsTouchable
      {...currentPage(isCurrent)}
      onPress={() => {
        void ctx.menuActions.closeMenu();
        onPress();
      }}
    >
      <RowContent {...row} isMarked={isCurrent} isBold={isCurrent} />
    </AnalyticsTouchable>
  );
});

interface ExpanderProps {
  label: string;
  glyph: GlyphName;
  items: ChildItem[];
  isExpanded: boolean;
  /** One of its pages shows. */
  isCurrent: boolean;
  onToggle: () => void;
  onPressItem: (item: ChildItem, index: number) => void;
}

/** A row that opens further rows below it. */
export const CompactExpander = withMenuContext(function CompactExpander({
  ctx,
  label,
  glyph,
  items,
  isExpanded,
  isCurrent,
  onToggle,
  onPressItem,
}: ExpanderProps & MenuContextProps) {
  const isMarked = isExpanded || isCurrent;
  return (
    <ExpandableMenuItem
      item={items}
      isChildVisible={isExpanded}
      onClickMain={onToggle}
      onClickChild={(item, index) => {
        void ctx.menuActions.closeMenu();
        onPressItem(item, index);
      }}
      childTouchableStyle={styles.child}
      childSelectedStyle={styles.selectedChild}
      childUnSelectedStyle={styles.childLabel}
    >
      <RowContent label={label} glyph={glyph} isMarked={isMarked} isBold={isExpanded}>
        <View
          style={[
            styles.arrow,
            { borderColor: isMarked ? palette.orange : palette.secondaryText },
            isExpanded ? styles.arrowUp : styles.arrowDown,
          ]}
        />
      </RowContent>
    </ExpandableMenuItem>
  );
});

const styles = StyleSheet.create({
  trigger: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  menu: { width: 25, height: 25 },
  panel: { position: 'absolute', left: 0, right: 0, marginTop: 0, borderRadius: 0 },
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 52, paddingHorizontal: 20 },
  glyph: { width: 40 },
  picture: { width: 25, height: 25 },
  label: { flex: 1, fontSize: 16 },
  marked: { color: palette.orange },
  bold: { fontWeight: 'bold' },
  child: { minHeight: 44, justifyContent: 'center', paddingLeft: 60, paddingRight: 20 },
  childLabel: { fontSize: 15, color: '#333333' },
  selectedChild: { fontSize: 15, color: palette.orange },
  arrow: { width: 9, height: 9, borderRightWidth: 1.5, borderBottomWidth: 1.5 },
  arrowDown: { transform: [{ translateY: -2 }, { rotate: '45deg' }] },
  arrowUp: { transform: [{ translateY: 3 }, { rotate: '225deg' }] },
});
