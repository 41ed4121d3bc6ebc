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

export interface SelectFieldProps<Entry> extends ChoiceListProps<Entry> {
  label: string;
  /** Names what was chosen. A long text takes as many lines as it needs. */
  value?: string;
  /** Stands before the value. */
  flag?: ImageSourcePropType;
  /** The message below the field. */
  error?: string;
  /** Stands in the place of an error. */
  hint?: string;
  onSelect: (choice: Entry) => void;
  onOpen?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** A form field whose value is chosen from a list that opens below it. */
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

const styles = StyleSheet.create({
  // The browser draws its frame where that of the typed fields stands, clear of the message below.
  trigger: {
    marginTop: 10,
    marginHorizontal: -6,
    paddingHorizontal: 6,
    borderRadius: 4,
    outlineOffset: 0,
    overflow: 'hidden',
  },
  face: { marginTop: -10 },
  // It ends before the arrow.
  chosen: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingRight: 32 },
  flag: { width: 24, height: 16 },
  value: { flexShrink: 1, fontSize: fontSizes.body },
  arrow: { position: 'absolute', right: 4, bottom: 18, width: 12, height: 7 },
});
