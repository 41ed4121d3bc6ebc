import type { ReactNode } from 'react';
import {
  Image,
  type LayoutChangeEvent,
  StyleSheet,
  type StyleProp,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import menu from '#/assets/images/menu.png';
import { hiddenOnClose } from '#/ui/hiddenOnClose';
import { InfoTipMenu } from '#/ui/InfoTipMenu';
import { useMenuChoice } from '#/ui/menuChoice';
import { menuStyles } from './HeaderMenu';
import { MenuGroup, type MenuGroupProps } from './MenuGroup';
import { MenuRow, type MenuRowProps } from './MenuRow';

/** The height that the header and the menu's own edges take from the window, in points. */
const POPOVER_TOP = 110;

interface Props {
  /** The header's bottom edge, for a menu as wide as the window; by default, it is a popover. */
  top?: number;
  children: ReactNode;
}

/** The menu of narrow headers, opened by a single icon. */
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
      styleMenuOptions={[
        menuStyles.box,
        { maxHeight },
        isPanel ? { top } : { width: width * 0.35 },
      ]}
      OptionsField={<View>{children}</View>}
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

/** Renders a menu across the whole window. */
const Panel = hiddenOnClose(function Panel({ style, onLayout, children }: PanelProps) {
  return (
    <View style={[style, styles.panel]} onLayout={onLayout}>
      {children}
    </View>
  );
});

/** A menu row that closes the menu when pressed. */
export function CompactRow({ onPress, ...row }: MenuRowProps) {
  const choose = useMenuChoice();
  return <MenuRow {...row} onPress={() => choose(onPress)} />;
}

/** A menu group that closes the menu when one of its items is pressed. */
export function CompactGroup({ onClickChild, ...group }: MenuGroupProps) {
  const choose = useMenuChoice();
  return <MenuGroup {...group} onClickChild={(item) => choose(() => onClickChild(item))} />;
}

const styles = StyleSheet.create({
  trigger: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  menu: { width: 25, height: 25 },
  panel: { position: 'absolute', left: 0, right: 0, width: 'auto', marginTop: 0, borderRadius: 0 },
});
