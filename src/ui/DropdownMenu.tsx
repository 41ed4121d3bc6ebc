import {
  Fragment,
  useEffect,
  useEffectEvent,
  useId,
  useImperativeHandle,
  useRef,
  useState,
  type ComponentProps,
  type ReactNode,
  type Ref,
} from 'react';
import {
  Platform,
  ScrollView,
  StyleSheet,
  View,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ScrollViewProps,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { Menu, MenuOption, MenuOptions, MenuTrigger } from 'react-native-popup-menu';
import { AnalyticsTouchable } from './AnalyticsTouchable';
import { textOf } from './elementText';
import { useInfiniteRows } from './infiniteRows';
import { ListPopover } from './ListPopover';
import { MenuBox } from './MenuBox';
import { useMenuChoice } from './menuChoice';
import { beforeKeys } from './menuFocus';
import { MenuField } from './MenuField';
import { useMenuOpening } from './menuOpening';
import { palette } from './styles/palette';

export interface DropdownMenuProps<Entry> {
  /** For opening the list from elsewhere. */
  ref?: Ref<Menu>;
  /** Renders the closed field that opens the list. Without one, only `ref` or `menuName` can. */
  menuOptionHeader: (isOpen: boolean) => ReactNode;
  menuOptionComponent: (entry: Entry) => ReactNode;
  menuOptionDataArray?: readonly Entry[];
  /** Names a list of values to choose from; without it the entries are actions. */
  listLabel?: string;
  isChosen?: (entry: Entry) => boolean;
  /** The open list's id, for the field that refers to it. */
  listId?: string;
  /** Shown in the list while it has no entries. */
  emptyList?: ReactNode;
  onSelectionOption: (entry: Entry, index: number) => void;
  /** The name by which `openMenu` of the menu host finds the list. */
  menuName?: string;
  /** Replaces the list attached to the field, for example by one of the library's `renderers`. */
  propRenderer?: ComponentProps<typeof Menu>['renderer'];
  preferredPlacement?: 'top' | 'bottom' | 'left' | 'right';
  placement?: 'auto' | 'top' | 'bottom' | 'left' | 'right';
  anchorStyle?: StyleProp<ViewStyle>;
  styleMenuOptions?: StyleProp<ViewStyle>;
  scrollStyle?: StyleProp<ViewStyle>;
  optionStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  /** The style of the button around the closed field. */
  triggerStyle?: StyleProp<ViewStyle>;
  onMenuOpen?: () => void;
  onMenuClose?: () => void;
  /** The field's accessible name; by default, its texts. */
  accessibilityLabel?: string;
}

export function DropdownMenu<Entry>({
  ref,
  menuOptionHeader,
  menuOptionComponent,
  menuOptionDataArray: latestEntries = [],
  listLabel,
  isChosen,
  listId,
  emptyList,
  onSelectionOption,
  menuName,
  propRenderer = ListPopover,
  preferredPlacement = 'top',
  placement,
  anchorStyle,
  styleMenuOptions,
  scrollStyle,
  optionStyle,
  style,
  triggerStyle,
  onMenuOpen,
  onMenuClose,
  accessibilityLabel,
}: DropdownMenuProps<Entry>) {
  const menu = useRef<Menu>(null);
  const fieldArea = useRef<View>(null);
  /**
   * Without a key, React would reuse the box of a list that closes as this one opens, along with
   * the key handling for that list's field.
   */
  const boxKey = useId();
  useImperativeHandle<Menu | null, Menu | null>(ref, () => menu.current);
  const { isOpen, ...events } = useMenuOpening(menu, { onMenuOpen, onMenuClose });
  const header = menuOptionHeader(isOpen);
  // On phones, only the menu roles exist.
  const boxLabel = Platform.OS === 'web' ? listLabel : undefined;
  const roles = boxLabel ? listRoles : menuRoles;

  /** The entries shown when a press began: if the row moved away, the press would be lost. */
  const [heldEntries, setHeldEntries] = useState<readonly Entry[]>();
  const entries = heldEntries ?? latestEntries;
  const hold = () => setHeldEntries(entries);
  // The browser fires the click after the release.
  const release = () => void setTimeout(() => setHeldEntries(undefined));
  const pressEvents: object =
    Platform.OS === 'web'
      ? { onPointerDown: hold, onPointerUp: release, onPointerLeave: release }
      : { onTouchStart: hold, onTouchEnd: release, onTouchCancel: release };

  return (
    <Menu
      ref={menu}
      name={menuName}
      renderer={propRenderer}
      rendererProps={{
        fieldArea,
        preferredPlacement,
        placement,
        anchorStyle: [styles.anchor, anchorStyle],
      }}
      style={style}
      {...events}
    >
      <View ref={fieldArea} style={styles.fieldArea} />
      <MenuTrigger
        disabled={!header}
        accessibilityLabel={accessibilityLabel ?? (textOf(header) || undefined)}
        customStyles={header ? fieldStyles(triggerStyle, isOpen, roles.box) : hiddenStyles}
      >
        {header ? <MenuField>{header}</MenuField> : null}
      </MenuTrigger>
      <MenuOptions
        optionsContainerStyle={styleMenuOptions}
        customStyles={{ optionsWrapper: styles.box }}
      >
        <MenuBox
          key={boxKey}
          menu={menu}
          id={listId}
          role={entries.length ? roles.box : 'note'}
          label={boxLabel}
          style={styles.box}
        >
          <Choices
            entries={entries}
            empty={emptyList}
            style={[styles.scroll, scrollStyle]}
            {...pressEvents}
          >
            {(entry, index, choose) => (
              <MenuOption
                onSelect={() => {
                  choose(() => onSelectionOption(entry, index));
                  // The menu library would close whichever menu is open by now.
                  return false;
                }}
                style={[styles.option, optionStyle]}
                customStyles={{
                  optionTouchable: {
                    accessibilityRole: roles.row,
                    'aria-selected': isChosen?.(entry),
                  },
                }}
              >
                {menuOptionComponent(entry)}
              </MenuOption>
            )}
          </Choices>
        </MenuBox>
      </MenuOptions>
    </Menu>
  );
}

interface ChoicesProps<Entry> extends Omit<ScrollViewProps, 'children'> {
  entries: readonly Entry[];
  empty?: ReactNode;
  children: (entry: Entry, index: number, choose: ReturnType<typeof useMenuChoice>) => ReactNode;
}

/**
 * Renders more choices as the list is scrolled: hundreds at once would block a slow phone when the
 * list opens and closes. Each choice keeps its row, as a finger may be on it.
 */
function Choices<Entry>({ entries, empty, children, ...scroll }: ChoicesProps<Entry>) {
  const choose = useMenuChoice();
  const { shown, grow, showAll } = useInfiniteRows({
    rows: entries,
    first: 30,
    step: 30,
    source: null,
  });
  // A letter or End can jump to any choice.
  const showAllForKeys = useEffectEvent(showAll);
  useEffect(() => beforeKeys(() => showAllForKeys()), []);
  const keys = keysOf(shown);
  const growNearEnd = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
    const left = contentSize.height - contentOffset.y - layoutMeasurement.height;
    if (left < 3 * layoutMeasurement.height) grow();
  };
  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      scrollEventThrottle={16}
      onScroll={growNearEnd}
      {...scroll}
    >
      {entries.length === 0 && empty}
      {shown.map((entry, index) => (
        <Fragment key={keys[index]}>{children(entry, index, choose)}</Fragment>
      ))}
    </ScrollView>
  );
}

/** Builds keys from the content of the choices; equal ones are numbered. */
function keysOf(entries: readonly unknown[]): string[] {
  const twins = new Map<string, number>();
  return entries.map((entry) => {
    const content = JSON.stringify(entry);
    const count = twins.get(content) ?? 0;
    twins.set(content, count + 1);
    return `${content} ${count}`;
  });
}

const menuRoles = { box: 'menu', row: 'menuitem' } as const;
const listRoles = { box: 'listbox', row: 'option' } as const;

const fieldStyles = (style: StyleProp<ViewStyle>, isOpen: boolean, popup: string) => ({
  TriggerTouchableComponent: AnalyticsTouchable,
  triggerTouchable: {
    activeOpacity: 0.7,
    accessibilityRole: 'button',
    'aria-haspopup': popup,
    'aria-expanded': isOpen,
    style: [styles.trigger, style],
  },
});

/** Hides the trigger but keeps its place, to which the list is attached. */
const hiddenStyles = {
  triggerOuterWrapper: { flexGrow: 1 },
  triggerTouchable: { focusable: false, accessible: false },
};

const styles = StyleSheet.create({
  fieldArea: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  trigger: { outlineOffset: 4, outlineColor: palette.focusRing },
  anchor: { backgroundColor: '#000000' },
  box: { flexShrink: 1 },
  scroll: { maxHeight: 250 },
  option: { paddingVertical: 12, paddingHorizontal: 12 },
});
