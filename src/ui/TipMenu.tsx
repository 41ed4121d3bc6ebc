import { isValidElement, useRef, type ComponentProps, type ReactNode } from 'react';
import {
  Image,
  Pressable,
  ScrollView,
  StyleSheet,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { Menu, MenuOption, MenuOptions, MenuTrigger } from 'react-native-popup-menu';
import info from '#/assets/images/info.png';
import { AnalyticsTouchable } from './AnalyticsTouchable';
import { AppText } from './AppText';
import { MenuBox } from './MenuBox';
import { MenuField } from './MenuField';
import { useMenuOpening } from './menuOpening';
import { tipStyles } from './tipBox';
import { TipPopover, type TipSide } from './TipPopover';

/** The props that tips and the menus built on them have in common. */
export interface TipMenuProps {
  /** The trigger; by default, an info icon. */
  children?: ReactNode;
  preferredPlacement?: TipSide;
  placement?: 'auto' | TipSide;
  /** One of the menu library's `renderers`; by default, `TipPopover`. */
  propRenderer?: ComponentProps<typeof Menu>['renderer'];
  anchorStyle?: StyleProp<ViewStyle>;
  styleMenuOptions?: StyleProp<ViewStyle>;
  menuStyle?: StyleProp<ViewStyle>;
  onSelect?: (value: unknown) => void;
  onMenuOpen?: () => void;
  onMenuClose?: () => void;
  /** The trigger's accessible name; by default, its texts. A custom icon has none. */
  accessibilityLabel?: string;
}

interface Props extends TipMenuProps {
  content: ReactNode;
  boxStyle: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<ViewStyle>;
  hasControls?: boolean;
}

/** A trigger that opens a box beside it; the base of tips and header menus. */
export function TipMenu({
  children,
  preferredPlacement = 'top',
  placement,
  propRenderer = TipPopover,
  anchorStyle,
  styleMenuOptions,
  menuStyle,
  onSelect,
  onMenuOpen,
  onMenuClose,
  accessibilityLabel = children ? undefined : 'More information',
  content,
  boxStyle,
  contentStyle,
  hasControls = false,
}: Props) {
  const menu = useRef<Menu>(null);
  const { isOpen, ...events } = useMenuOpening(menu, { onMenuOpen, onMenuClose });
  return (
    <Menu
      ref={menu}
      renderer={propRenderer}
      rendererProps={{
        preferredPlacement,
        placement,
        anchorStyle: [tipStyles.anchor, anchorStyle],
      }}
      style={menuStyle}
      onSelect={onSelect}
      {...events}
    >
      <MenuTrigger
        accessibilityLabel={accessibilityLabel}
        customStyles={triggerStyles(isOpen, !children)}
      >
        <MenuField>{children ?? <Image source={info} style={styles.icon} />}</MenuField>
      </MenuTrigger>
      <MenuOptions
        optionsContainerStyle={[boxStyle, styleMenuOptions]}
        customStyles={{ optionsWrapper: styles.content }}
      >
        <MenuBox menu={menu} style={styles.content}>
          <MenuOption
            style={[styles.row, contentStyle]}
            customStyles={hasControls ? controlsStyles : textStyles}
          >
            {content}
          </MenuOption>
        </MenuBox>
      </MenuOptions>
    </Menu>
  );
}

interface ScrollProps {
  maxHeight?: number;
  /** The keyboard moves through the controls inside, which scrolls them. */
  hasControls?: boolean;
  children: ReactNode;
}

/** The part of a tip that may be longer than its box. The keyboard can scroll it too. */
export const TipScroll = ({ maxHeight, hasControls, children }: ScrollProps) => (
  <ScrollView tabIndex={hasControls ? undefined : 0} style={[styles.scroll, { maxHeight }]}>
    {children}
  </ScrollView>
);

/** Makes text scroll; a view is rendered as it is. */
export const TipContent = ({ children }: { children: ReactNode }) =>
  isValidElement(children) ? (
    children
  ) : (
    <TipScroll>
      <TipText>{children}</TipText>
    </TipScroll>
  );

/** Styles text; a view is rendered as it is. */
export function TipText({ children }: { children: ReactNode }) {
  return typeof children === 'object' ? (
    children
  ) : (
    <AppText style={tipStyles.text}>{children}</AppText>
  );
}

const triggerStyles = (isOpen: boolean, isIcon: boolean) => ({
  TriggerTouchableComponent: AnalyticsTouchable,
  triggerTouchable: {
    accessibilityRole: 'button',
    'aria-haspopup': 'true',
    'aria-expanded': isOpen,
    hitSlop: 12,
  },
  // Makes the tip point at the icon, however wide the space around it is.
  triggerOuterWrapper: isIcon && ({ alignSelf: 'flex-start' } as const),
});

/** Pressing a tip closes it. */
const textStyles = {
  OptionTouchableComponent: Pressable,
  optionTouchable: { role: 'tooltip', tabIndex: -1, style: { flexShrink: 1 } },
};

/** A press beside the controls closes the menu; keys and screen readers reach only the controls. */
const controlsStyles = {
  OptionTouchableComponent: Pressable,
  optionTouchable: { tabIndex: -1, accessible: false, style: { flexShrink: 1 } },
};

const styles = StyleSheet.create({
  icon: { width: 20, height: 20, margin: 2 },
  // The box has no room for a focus ring.
  scroll: { outlineStyle: 'solid', outlineColor: 'transparent' },
  content: { flexShrink: 1, overflow: 'hidden', borderRadius: 4 },
  // Lets text that is longer than the box scroll.
  row: { flexShrink: 1, padding: 8 },
});
