/*
 * Supplies the drop-down menu of the wide headers and the rows inside it. `HeaderMenu` follows the
 * pointer, draws its trigger accordingly and wraps it in an `InfoTipMenu`, which receives the
 * children as its options. `HeaderMenuRow` runs its action through `useMenuChoice`, so it is meant
 * for the inside of such a menu.
 */
import type { ReactElement, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AnalyticsTouchable } from '#/ui/AnalyticsTouchable';
import { AppText } from '#/ui/AppText';
import { Hoverable } from '#/ui/Hoverable';
import { InfoTipMenu } from '#/ui/InfoTipMenu';
import { useMenuChoice } from '#/ui/menuChoice';
import { innerRing, palette } from '#/ui/styles/palette';
import { currentPage } from './currentPage';

interface HeaderMenuProps {
  label: string;
  /** Renders the control that opens the menu. */
  trigger: (isHovered: boolean) => ReactNode;
  width: number;
  /**
   * Passed on unchanged together with `onMenuClose`, so the owner can keep the trigger marked
   * while the menu is open.
   */
  onMenuOpen: () => void;
  onMenuClose: () => void;
  /**
   * A single element, handed over as the menu's options; several rows need a wrapping view.
   */
  children: ReactElement;
}

export function HeaderMenu({ label, trigger, width, children, ...events }: HeaderMenuProps) {
  return (
    <Hoverable>
      {(isHovered) => (
        <View>
          <InfoTipMenu
            {...events}
            isHeader
            accessibilityLabel={label}
            preferredPlacement="bottom"
            placement="bottom"
            anchorStyle={menuStyles.anchor}
            styleMenuOptions={[menuStyles.box, { width }]}
            OptionsField={children}
          >
            {trigger(isHovered)}
          </InfoTipMenu>
        </View>
      )}
    </Hoverable>
  );
}

interface RowProps {
  label: string;
  /** The id by which presses are counted. */
  nativeID?: string;
  /**
   * Goes on the text inside the row, whereas `nativeID` goes on the row itself.
   */
  labelID?: string;
  isCurrent?: boolean;
  /** Opens an external page in a new tab. */
  href?: string;
  onPress?: () => void;
}

/** A menu row that closes the menu when pressed. */
export function HeaderMenuRow({ label, nativeID, labelID, isCurrent, href, onPress }: RowProps) {
  // Called while rendering, as hooks must be; the press only uses the function it returned. That
  // function also receives an undefined `onPress`, as with the help links, which rely on `href`.
  const choose = useMenuChoice();
  return (
    <Hoverable>
      {(isHovered) => (
        <AnalyticsTouchable
          {...currentPage(isCurrent)}
          nativeID={nativeID}
          href={href}
          target={href ? '_blank' : undefined}
          style={[styles.row, isHovered && styles.hovered]}
          onPress={() => choose(onPress)}
        >
          <AppText nativeID={labelID} style={[styles.label, isCurrent && styles.current]}>
            {label}
          </AppText>
        </AnalyticsTouchable>
      )}
    </Hoverable>
  );
}

/** The styles that the headers' menus share. */
export const menuStyles = StyleSheet.create({
  box: {
    paddingVertical: 8,
    borderRadius: 4,
    marginTop: 18,
    backgroundColor: 'white',
    boxShadow: '0 4px 16px rgba(24, 35, 64, 0.24)',
  },
  /** Hides the popover's arrow, as the menu is detached from the header. */
  anchor: { opacity: 0 },
});

/**
 * `innerRing` is spread last, so its values win over equal names before it.
 */
const styles = StyleSheet.create({
  row: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 20, ...innerRing },
  hovered: { backgroundColor: '#f5f5f5' },
  label: { fontSize: 15, color: '#333333' },
  current: { color: palette.orange },
});
