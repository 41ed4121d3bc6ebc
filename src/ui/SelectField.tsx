/*
 * Builds a form field that opens a list: a `FieldFace` is the trigger inside a `DropdownMenu`,
 * with a `FieldNote` below for the error or hint. `choiceList` turns the remaining props into menu
 * props. The field doesn't store the choice: the caller takes the entry from `onSelect` and passes
 * its name back as `value`.
 */
import {
  Image,
  StyleSheet,
  View,
  type ImageSourcePropType,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import arrowDown from '#/assets/images/arrowDown.png';
import arrowUp from '#/assets/images/arrowUp.png';
import { AppText } from './AppText';
import { choiceList, type ChoiceListProps } from './choiceList';
import { DropdownMenu } from './DropdownMenu';
import { FieldFace, FieldNote } from './FieldFace';
import { fontSizes } from './styles/palette';

/**
 * The component doesn't pick out the inherited props; they travel to `choiceList` together, so an
 * addition to `ChoiceListProps` needs no change here.
 */
export interface SelectFieldProps<Entry> extends ChoiceListProps<Entry> {
  label: string;
  /** The name of the chosen entry. Long names wrap. */
  value?: string;
  /** Shown before the value. */
  flag?: ImageSourcePropType;
  /**
   * Also part of the trigger's accessible name, so that screen readers tell it together with the
   * field.
   */
  error?: string;
  /** Shown while there is no error. */
  hint?: string;
  onSelect: (choice: Entry) => void;
  onOpen?: () => void;
  style?: StyleProp<ViewStyle>;
}

export function SelectField<Entry>({
  label,
  value = '',
  flag,
  error,
  hint,
  onSelect,
  onOpen,
  style,
  ...list
}: SelectFieldProps<Entry>) {
  // `filter(Boolean)` drops missing parts of the accessible name: "State" with no value or error
  // stays "State", without stray commas. An empty `value` gives `FieldFace` `false` instead of an
  // empty row, so a flag shows only beside a value.
  return (
    <View style={style}>
      <DropdownMenu
        {...choiceList(list, { label, value })}
        accessibilityLabel={[label, value, error].filter(Boolean).join(', ')}
        triggerStyle={styles.trigger}
        menuOptionHeader={(isOpen) => (
          <View style={styles.face}>
            <FieldFace
              label={label}
              isActive={isOpen}
              value={
                value !== '' && (
                  <View style={styles.chosen}>
                    {flag && <Image source={flag} style={styles.flag} />}
                    <AppText style={styles.value}>{value}</AppText>
                  </View>
                )
              }
            >
              <Image source={isOpen ? arrowUp : arrowDown} style={styles.arrow} />
            </FieldFace>
          </View>
        )}
        onSelectionOption={onSelect}
        onMenuOpen={onOpen}
      />
      <FieldNote error={error} hint={hint} />
    </View>
  );
}

/**
 * The trigger's side margins of -6 and paddings of 6 cancel out, which makes room for the focus
 * ring while the face keeps its width. The arrow is positioned absolutely, so it takes no space
 * from the value by itself.
 */
const styles = StyleSheet.create({
  // Aligns the browser's focus ring with that of text fields, clear of the error below.
  trigger: {
    marginTop: 10,
    marginHorizontal: -6,
    paddingHorizontal: 6,
    borderRadius: 4,
    outlineOffset: 0,
    overflow: 'hidden',
  },
  face: { marginTop: -10 },
  // Keeps the value clear of the arrow.
  chosen: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingRight: 32 },
  flag: { width: 24, height: 16 },
  value: { flexShrink: 1, fontSize: fontSizes.body },
  arrow: { position: 'absolute', right: 4, bottom: 18, width: 12, height: 7 },
});
