/*
 * Renders a framed, one-line trigger and lets `choiceList` turn the choices into props for
 * `DropdownMenu`. The caller owns `value`: choosing an entry calls `onSelect`, and the box shows
 * the new text only once the caller passes it back. The menu tells the header whether it is open,
 * which picks the arrow.
 */
import { Image, StyleSheet, View } from 'react-native';
import arrowDown from '#/assets/images/arrowDown.png';
import arrowUp from '#/assets/images/arrowUp.png';
import { AppText } from './AppText';
import { choiceList } from './choiceList';
import { DropdownMenu } from './DropdownMenu';
import { fontSizes, palette } from './styles/palette';

interface Props {
  /** The accessible name. */
  label: string;
  /**
   * Null and undefined count as nothing chosen: the placeholder shows, the border turns orange and
   * the accessible name ends in "none", as in "State: none".
   */
  value?: string | null;
  /** Shown until something is chosen; the box is highlighted meanwhile. */
  placeholder?: string;
  /**
   * Each text is both what the list shows and what `onSelect` receives, as `renderChoice` returns
   * it unchanged.
   */
  choices: readonly string[];
  isLoading?: boolean;
  emptyText?: string;
  onSelect: (choice: string) => void;
  onOpen?: () => void;
}

/** A box for choosing one of a few texts in a bar or a row; forms use `SelectField`. */
export function SelectBox({ label, value, placeholder, onSelect, onOpen, ...list }: Props) {
  // The spread comes first, so the props written after it win over any of the same name from
  // `choiceList`.
  return (
    <DropdownMenu
      {...choiceList(
        { ...list, renderChoice: (choice: string) => choice },
        { label, value: value ?? '' },
      )}
      accessibilityLabel={`${label}: ${value ?? 'none'}`}
      menuOptionHeader={(isOpen) => (
        <View style={[styles.field, !value && styles.emptyField]}>
          <AppText numberOfLines={1} style={[styles.text, !value && styles.placeholder]}>
            {value ?? placeholder}
          </AppText>
          <Image source={isOpen ? arrowUp : arrowDown} style={styles.arrow} />
        </View>
      )}
      onSelectionOption={onSelect}
      onMenuOpen={onOpen}
    />
  );
}

const styles = StyleSheet.create({
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 44,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: palette.fieldBorder,
    backgroundColor: palette.field,
  },
  emptyField: { borderColor: palette.orange },
  text: { flex: 1, fontSize: fontSizes.information },
  placeholder: { color: palette.secondaryText },
  arrow: { width: 12, height: 7 },
});
